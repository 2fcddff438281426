using Scamper.Game.LevelData;
using Scamper.Game.Runner;
using Scamper.Game.Track;

namespace Scamper.Game.Obstacles;

/// <summary>Draws guides for authors: the obstacle's path, and the flights that it causes.</summary>
public sealed partial class ObstacleComponent
{
    const float GuideStep = 0.01f;

    static readonly Colour Red = new(1, 0, 0);

    void DrawGuides()
    {
        Mover?.DrawGizmos(Owner);
        if (Owner.GetAbove<DataSerializableBehavior>()?.GetDataSerializable() is SegmentSequence road)
            (Mover as KeyframedMover)?.KeyFrameAnimLogic(Owner, anim, road);
        Meeting?.DrawGizmosSelected(Owner);
        if (triggerResult is TriggerResult.碰撞击飞 or TriggerResult.上跳击飞加不上跳角色受伤) DrawFlight();
        else if (triggerResult == TriggerResult.弹跳 && triggerData is { bounceStart: { } start, bounceTarget: { } target })
            DrawBounce(start.Position, target.Position);
    }

    /// <summary>The runner comes from the front: it flies off backwards.</summary>
    void DrawFlight()
    {
        var velocity = Maths.Euler(0, triggerData.shiftAngle, 0).Turn(-Owner.Forward) * triggerData.flySpeed + Maths.Up * triggerData.upSpeed;
        DrawArc(ObstacleTrans.Position, velocity, ObstacleResult.FlightTime);
    }

    void DrawBounce(Vector3 start, Vector3 target)
    {
        var way = (target - start) with { Y = 0 };
        var time = way.Length() / MathF.Max(triggerData.flySpeed, HighJumping.SlowestBounce);
        if (time > 0) DrawArc(start, way / time + Maths.Up * HighJumping.GetBounceSpeedY(target.Y - start.Y, time, triggerData.gravity), time);
    }

    void DrawArc(Vector3 from, Vector3 velocity, float seconds)
    {
        for (var time = 0f; time < seconds; time += GuideStep)
        {
            velocity -= Maths.Up * triggerData.gravity * GuideStep;
            var to = from + velocity * GuideStep;
            DebugLines.Line(from, to, Red);
            from = to;
        }
    }
}
