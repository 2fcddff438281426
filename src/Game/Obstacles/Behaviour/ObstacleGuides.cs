using Scamper.Game.LevelData;
using Scamper.Game.Runner;
using Scamper.Game.Track;

namespace Scamper.Game.Obstacles;

/// <summary>Draws guides for authors: an obstacle's path, and the flights that it causes.</summary>
static class ObstacleGuides
{
    const float Step = 0.01f;

    public static void Draw(ObstacleComponent obstacle)
    {
        var owner = obstacle.Owner;
        var data = obstacle.triggerData;
        obstacle.Mover?.DrawGizmos(owner);
        if (owner.GetAbove<DataSerializableBehavior>()?.GetDataSerializable() is SegmentSequence road)
            (obstacle.Mover as KeyframedMover)?.KeyFrameAnimLogic(owner, obstacle.anim, road);
        obstacle.Meeting?.DrawGizmosSelected(owner);
        if (obstacle.triggerResult is TriggerResult.碰撞击飞 or TriggerResult.上跳击飞加不上跳角色受伤) DrawFlight(obstacle, data);
        else if (obstacle.triggerResult == TriggerResult.弹跳 && data is { bounceStart: { } start, bounceTarget: { } target })
            DrawBounce(start.Position, target.Position, data);
    }

    /// <summary>The runner comes from the front, so the obstacle flies off backwards.</summary>
    static void DrawFlight(ObstacleComponent obstacle, TriggerResultData data)
    {
        var velocity = Maths.Euler(0, data.shiftAngle, 0).Turn(-obstacle.Owner.Forward) * data.flySpeed + Maths.Up * data.upSpeed;
        DrawArc(obstacle.ObstacleTrans.Position, velocity, data.gravity, ObstacleResult.FlightTime);
    }

    static void DrawBounce(Vector3 start, Vector3 target, TriggerResultData data)
    {
        var way = (target - start) with { Y = 0 };
        var time = way.Length() / MathF.Max(data.flySpeed, HighJumping.SlowestBounce);
        if (time > 0) DrawArc(start, way / time + Maths.Up * HighJumping.GetBounceSpeedY(target.Y - start.Y, time, data.gravity), data.gravity, time);
    }

    static void DrawArc(Vector3 from, Vector3 velocity, float gravity, float seconds)
    {
        for (var time = 0f; time < seconds; time += Step)
        {
            velocity -= Maths.Up * gravity * Step;
            var to = from + velocity * Step;
            DebugLines.Line(from, to, GuidePen.Red);
            from = to;
        }
    }
}
