using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Studio.Maps;
using static Scamper.Studio.RoadRules;

namespace Scamper.Studio;

/// <summary>Checks that a dash, a pad, a hoop, a monkey or a rope sends the runner into nothing, and that he has free ground where it ends.</summary>
public static class TakeOffCheck
{
    /// <summary>The room that an obstacle takes along the road, and the distance that the runner needs afterwards to see what is next.</summary>
    const float Depth = 6, Breath = 64;

    public static void Run(IEnumerable<RoadMap> maps)
    {
        foreach (var map in maps)
            foreach (var thing in map.Things)
            {
                if (!RoadSegment.IsFor(map) && thing.Along + Sight > map.Length && thing.Prototype?.Get<FlyerItem>() is not null)
                    map.Complain(thing.Line, "a flyer's pickup swaps the next road, which is in sight from here");
                // A flyer can't be hurt on his way up or down, and passes through what spans the road while that fades.
                if (Trajectory.Of(thing, map.Speed) is { IsFlight: false } way) Check(map, thing, way);
            }
    }

    static void Check(RoadMap map, RoadThing thing, Trajectory way)
    {
        var problem = $"is in the way of those who take off in line {thing.Line}";
        if (thing.Along + way.Length + Breath > map.Length) map.Complain(thing.Line, "who takes off here ends on the next road");
        // A rope is thrown from any lane.
        var isWide = thing.Prototype!.GetBelow<RopeFlapTrigger>(true) is not null;
        foreach (var lane in Lane.Of(map).Where(lane => !lane.IsBeside && (isWide || lane.Number == thing.Lane)))
            foreach (var square in lane.Squares)
            {
                var ahead = square.Along + MapRow.Length / 2 - thing.Along;
                if (ahead <= 0 || ahead > way.Length + Breath) continue;
                var lowest = MathF.Min(way.HeightAt(ahead - Depth) ?? 0, way.HeightAt(ahead + Depth) ?? 0);
                if (square.Obstacles.Exists(obstacle => obstacle.CheckPlayerHurt() && lowest < TopOf(obstacle))) lane.Complain(square, problem);
                if (UndersideOver(square.Row, map.Legend) < lowest + RunnerHeight)
                    map.Complain(square.Row.Line, $"what spans the road {problem}");
            }
    }
}
