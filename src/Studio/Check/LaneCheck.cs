using Scamper.Game;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Sees to it that whatever comes along a lane finds that free until it meets the runner, and drives through nothing before his eyes.</summary>
static class LaneCheck
{
    public static void Run(IEnumerable<RoadMap> maps)
    {
        foreach (var map in maps)
            for (var plan = 1; plan <= map.Plans; plan++)
                for (var lane = 0; lane < 3; lane++) Check(map, plan, lane);
    }

    static void Check(RoadMap map, int plan, int lane)
    {
        var along = 0f;
        (int Line, float Along) last = (0, float.MinValue);
        foreach (var stretch in map.Stretches)
            foreach (var row in stretch.Rows)
            {
                along += MapRow.Length;
                var letter = row.Lanes[plan][lane];
                if (letter == '.') continue;
                if (along - last.Along <= map.Legend.ObstaclesOn(stretch, letter).Max(name => WayOf(name, map.Speed)))
                    EngineLog.Error($"{map.Name}, line {row.Line}: what comes along in obstacle plan {plan} drives through what stands in line {last.Line}");
                last = (row.Line, along);
            }
    }

    /// <summary>How far an obstacle comes until it meets the runner.</summary>
    static float WayOf(string name, float pace) =>
        Content.Load<Template>($"{ObstaclePlans.Folder}/{name}")?.Prototype.Get<ObstacleComponent>() is { type: ObstacleType.两点移动, moveObstacleAttribute: var mover }
            ? mover.ActiveDistance * mover.Speed / (mover.Speed + pace)
            : 0;
}
