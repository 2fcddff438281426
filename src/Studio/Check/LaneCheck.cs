using Scamper.Game;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Sees to it that neither coins nor mushrooms bring anybody up against something, and that whatever comes along a lane finds that free until
/// it meets the runner: it is not to drive through anything before his eyes.</summary>
static class LaneCheck
{
    /// <summary>No obstacle is higher.</summary>
    const float Tall = 18;

    /// <summary>Whoever comes down needs so many seconds to see what is next.</summary>
    const float Breath = 0.4f;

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
        (int Line, float Along) last = (0, float.MinValue), thrown = last;
        TriggerResultData? mushroom = null;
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
                if (mushroom is not null && obstacles.Exists(StandsAndHurts) && Meets(mushroom, along - thrown.Along, map.Speed))
                    EngineLog.Error($"{map.Name}, line {row.Line}: whoever is thrown from line {thrown.Line} in obstacle plan {plan} can't get past this");
                last = (row.Line, along);
                if (obstacles.Find(obstacle => obstacle.triggerResult == TriggerResult.弹跳) is { } next) (mushroom, thrown) = (next.triggerData, last);
            }
    }

    static ObstacleComponent? Find(string name) => Content.Load<Template>($"{ObstaclePlans.Folder}/{name}")?.Prototype.Get<ObstacleComponent>();

    static bool StandsAndHurts(ObstacleComponent obstacle) => obstacle.type == ObstacleType.静态障碍 && obstacle.CheckPlayerHurt();

    /// <summary>Whether neither a jump nor a slide leads past it.</summary>
    static bool IsWall(ObstacleComponent obstacle) => StandsAndHurts(obstacle) && obstacle.triggerType == TriggerType.普通;

    /// <summary>Whether somebody whom a mushroom throws is low, or has only just come down, at this distance from it.</summary>
    static bool Meets(TriggerResultData mushroom, float distance, float pace)
    {
        var (time, length) = (distance / mushroom.flySpeed, mushroom.bounceTarget!.LocalPosition.Z);
        return distance < length + Breath * pace && mushroom.gravity / 2 * time * (length / mushroom.flySpeed - time) < Tall;
    }

    /// <summary>How far it comes until it meets the runner.</summary>
    static float WayOf(ObstacleComponent obstacle, float pace) =>
        obstacle is { type: ObstacleType.两点移动, moveObstacleAttribute: var mover } ? mover.ActiveDistance * mover.Speed / (mover.Speed + pace) : 0;
}
