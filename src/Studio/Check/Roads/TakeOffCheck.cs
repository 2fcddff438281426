using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Sees to it that a dash, a pad, a hoop, a monkey or a rope sends the runner into nothing, and that he has free ground where it ends.</summary>
public static class TakeOffCheck
{
    /// <summary>How tall he is, how much room an obstacle takes along the road, and the units that he needs afterwards to see what is next.</summary>
    const float Tall = 12, Depth = 6, Breath = 64;

    /// <summary>The haze hides what is further away than this.</summary>
    const float Sight = 900;

    public static void Run(IEnumerable<RoadMap> maps)
    {
        foreach (var map in maps)
            foreach (var thing in map.Things)
            {
                if (!RoadSegment.IsFor(map) && thing.Along + Sight > map.Length && thing.Prototype?.Get<FlyerItem>() is not null)
                    EngineLog.Error($"{map.Name}, line {thing.Line}: a flyer's pickup swaps the next road, which is in sight from here");
                // A flyer can't be hurt on his way up or down, and passes through what spans the road while that fades.
                if (Trajectory.Of(thing, map.Speed) is { IsFlight: false } way) Check(map, thing, way);
            }
    }

    static void Check(RoadMap map, RoadThing thing, Trajectory way)
    {
        var problem = $"is in the way of those who take off in line {thing.Line}";
        if (thing.Along + way.Length + Breath > map.Length) EngineLog.Error($"{map.Name}, line {thing.Line}: who takes off here ends on the next road");
        // A rope is thrown from any lane.
        var isWide = thing.Prototype!.GetBelow<RopeFlapTrigger>(true) is not null;
        foreach (var lane in Lane.Of(map).Where(lane => !lane.IsBeside && (isWide || lane.Number == thing.Lane)))
            foreach (var square in lane.Squares)
            {
                var ahead = square.Along + MapRow.Length / 2 - thing.Along;
                if (ahead <= 0 || ahead > way.Length + Breath) continue;
                var lowest = MathF.Min(way.HeightAt(ahead - Depth) ?? 0, way.HeightAt(ahead + Depth) ?? 0);
                if (square.Obstacles.Exists(obstacle => obstacle.CheckPlayerHurt() && lowest < FlightCheck.TopOf(obstacle))) lane.Complain(square, problem);
                if (FlightCheck.UndersideOver(square.Row, map.Legend) < lowest + Tall)
                    EngineLog.Error($"{map.Name}, line {square.Row.Line}: what spans the road {problem}");
            }
    }
}
