using Scamper.Game;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Sees to it that neither coins nor mushrooms bring anybody up against something, and that whatever comes along a lane finds that free until
/// it meets the runner: it is not to drive through anything before his eyes.</summary>
static class LaneCheck
{
    /// <summary>Whoever comes down needs so many seconds to see what is next.</summary>
    const float Breath = 0.4f;

    /// <summary>What is in the way takes up some room, and whoever steps onto a mushroom from the side takes off a little late.</summary>
    const float Depth = 5, Late = Depth + 5;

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
                if (mushroom is not null && obstacles.Exists(obstacle => Meets(mushroom, obstacle, along - thrown.Along, map.Speed)))
                    EngineLog.Error($"{map.Name}, line {row.Line}: whoever is thrown from line {thrown.Line} in obstacle plan {plan} can't get past this");
                last = (row.Line, along);
                if (obstacles.Find(obstacle => obstacle.triggerResult == TriggerResult.弹跳) is { } next) (mushroom, thrown) = (next.triggerData, last);
            }
    }

    static ObstacleComponent? Find(string name) => Content.Load<Template>($"{ObstaclePlans.Folder}/{name}")?.Prototype.Get<ObstacleComponent>();

    /// <summary>Whether neither a jump nor a slide leads past it.</summary>
    static bool IsWall(ObstacleComponent obstacle) => SpeedOf(obstacle) == 0 && obstacle.triggerType == TriggerType.普通 && obstacle.CheckPlayerHurt();

    static float SpeedOf(ObstacleComponent obstacle) => obstacle.type == ObstacleType.两点移动 ? obstacle.moveObstacleAttribute.Speed : 0;

    static float TopOf(ObstacleComponent obstacle) => obstacle.ObstacleTrans.Get<BoxCollider>() is { } body ? body.Centre.Y + body.Size.Y / 2 : 0;

    /// <summary>How far it comes until it meets a runner.</summary>
    static float WayOf(ObstacleComponent obstacle, float pace) => obstacle.moveObstacleAttribute.ActiveDistance * SpeedOf(obstacle) / (SpeedOf(obstacle) + pace);

    /// <summary>Whether somebody whom a mushroom throws is low, or has only just come down, when he comes to an obstacle.</summary>
    /// <param name="distance">From the mushroom to where the obstacle stands at first.</param>
    static bool Meets(TriggerResultData mushroom, ObstacleComponent obstacle, float distance, float pace)
    {
        if (!obstacle.CheckPlayerHurt()) return false;
        var speed = SpeedOf(obstacle);
        // It may have set out before he takes off.
        distance -= speed * MathF.Max(0, obstacle.moveObstacleAttribute.ActiveDistance - distance) / pace;
        var (length, closing) = (mushroom.bounceTarget!.LocalPosition.Z, mushroom.flySpeed + speed);
        var flight = length / mushroom.flySpeed;
        return distance < closing * flight
            ? MathF.Min(HeightAfter((distance - Late) / closing), HeightAfter((distance + Depth) / closing)) < TopOf(obstacle)
            : (distance - closing * flight) / (pace + speed) < Breath;

        float HeightAfter(float time) => mushroom.gravity / 2 * time * (flight - time);
    }
}
