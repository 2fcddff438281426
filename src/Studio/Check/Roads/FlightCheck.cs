using Scamper.Game.Obstacles;
using Scamper.Studio.Maps;
using static Scamper.Studio.RoadRules;

namespace Scamper.Studio;

/// <summary>Checks that the flight from every mushroom, and its landing place, are on the road and free of obstacles.</summary>
public static class FlightCheck
{
    /// <summary>The seconds that the runner needs on the ground to see what is next.</summary>
    const float Breath = 0.4f;

    /// <summary>An obstacle's half depth, and the same with the margin for a runner who steps onto the mushroom from the side and takes off late.</summary>
    const float Depth = 5, Late = Depth + 5;

    public static void Run(IEnumerable<RoadMap> maps)
    {
        foreach (var lane in maps.SelectMany(Lane.Of))
            foreach (var start in lane.Squares)
                if (start.Obstacles.Find(obstacle => obstacle.triggerResult == TriggerResult.弹跳) is { triggerData: var mushroom })
                    Check(lane, start, mushroom);
    }

    static void Check(Lane lane, LaneSquare start, TriggerResultData mushroom)
    {
        if (IsBent(lane.Map, start.Along, start.Along + mushroom.bounceTarget!.LocalPosition.Z))
            lane.Complain(start, "throws the runner straight on where the road turns");
        var thrown = $"those who are thrown from line {start.Row.Line}";
        foreach (var square in lane.Squares.Where(square => square.Along > start.Along))
        {
            var distance = square.Along - start.Along;
            if (square.Obstacles.Exists(obstacle => Meets(mushroom, obstacle, distance, lane.Map.Speed))) lane.Complain(square, $"is in the way of {thrown}");
            if (UndersideOver(square.Row, lane.Map.Legend) < HeightAt(mushroom, distance) + RunnerHeight)
                lane.Map.Complain(square.Row.Line, $"{thrown} in obstacle plan {lane.Plan} fly through what spans the road");
        }
    }

    /// <summary>Whether the road turns away below a flight. On a template road, the path of a bend leads him in the air too.</summary>
    static bool IsBent(RoadMap map, float from, float to) => RoadSegment.IsFor(map) && map.Bends().Any(bend => bend.Start < to && bend.End > from);

    /// <summary>Whether somebody who is thrown is low, or has only just come down, when he comes to an obstacle.</summary>
    /// <param name="distance">From the mushroom to where the obstacle stands at first.</param>
    static bool Meets(TriggerResultData mushroom, ObstacleComponent obstacle, float distance, float pace)
    {
        if (!obstacle.CheckPlayerHurt()) return false;
        var mover = obstacle.moveObstacleAttribute;
        var speed = obstacle.type == ObstacleType.两点移动 ? mover.Speed : 0;
        // It may have set out before he takes off. Seen from it, he flies faster, and so less far until they meet.
        distance -= speed * MathF.Max(0, mover.ActiveDistance - distance) / pace;
        var share = mushroom.flySpeed / (mushroom.flySpeed + speed);
        var landing = mushroom.bounceTarget!.LocalPosition.Z / share;
        if (distance >= landing) return (distance - landing) / (pace + speed) < Breath;
        return MathF.Min(HeightAt(mushroom, (distance - Late) * share), HeightAt(mushroom, (distance + Depth) * share)) < TopOf(obstacle);
    }

    /// <summary>How high he is at this distance from the mushroom; below 0 he has come down before.</summary>
    static float HeightAt(TriggerResultData mushroom, float distance)
    {
        var (time, flight) = (distance / mushroom.flySpeed, mushroom.bounceTarget!.LocalPosition.Z / mushroom.flySpeed);
        return mushroom.gravity / 2 * time * (flight - time);
    }
}
