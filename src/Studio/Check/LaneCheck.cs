using Scamper.Game;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Sees to it that coins lead nobody against something, and that whatever comes along a lane finds that free until it meets the runner: it
/// is not to drive through anything before his eyes.</summary>
static class LaneCheck
{
    public static void Run(IEnumerable<RoadMap> maps)
    {
        foreach (var map in maps)
            for (var plan = 1; plan <= map.Plans; plan++)
                for (var lane = 0; lane < 3; lane++)
                {
                    Check(map, static row => row.Lanes, plan, lane);
                    Check(map, static row => row.Beside, plan, lane);
                }
    }

    static void Check(RoadMap map, Func<MapRow, string[]> lanes, int plan, int lane)
    {
        var along = 0f;
        (int Line, float Along) last = (0, float.MinValue);
        foreach (var stretch in map.Stretches)
            foreach (var row in stretch.Rows)
            {
                along += MapRow.Length;
                var texts = lanes(row);
                if (texts.Length == 0 || texts[plan][lane] == '.') continue;
                var obstacles = map.Legend.ObstaclesOn(stretch, texts[plan][lane]).Select(Find).OfType<ObstacleComponent>().ToList();
                if (texts[0][lane] != '.' && obstacles.Exists(IsWall))
                    EngineLog.Error($"{map.Name}, line {row.Line}: obstacle plan {plan} has something in the way of those who take the coins");
                if (obstacles.Exists(obstacle => along - last.Along <= WayOf(obstacle, map.Speed)))
                    EngineLog.Error($"{map.Name}, line {row.Line}: what comes along in obstacle plan {plan} drives through what stands in line {last.Line}");
                last = (row.Line, along);
            }
    }

    static ObstacleComponent? Find(string name) => Content.Load<Template>($"{ObstaclePlans.Folder}/{name}")?.Prototype.Get<ObstacleComponent>();

    /// <summary>Whether neither a jump nor a slide leads past it.</summary>
    static bool IsWall(ObstacleComponent obstacle) => obstacle is { type: ObstacleType.静态障碍, triggerType: TriggerType.普通 } && obstacle.CheckPlayerHurt();

    /// <summary>How far it comes until it meets the runner.</summary>
    static float WayOf(ObstacleComponent obstacle, float pace) =>
        obstacle is { type: ObstacleType.两点移动, moveObstacleAttribute: var mover } ? mover.ActiveDistance * mover.Speed / (mover.Speed + pace) : 0;
}
