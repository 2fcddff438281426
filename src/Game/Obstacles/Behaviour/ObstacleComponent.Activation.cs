using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>When a moving obstacle sets out.</summary>
public sealed partial class ObstacleComponent
{
    KeyframeAnimAttribute? Meeting => (Mover as KeyframedMover)?.Meeting;

    void WakeUp()
    {
        if (Meeting?.Update() ?? Mover?.IsDue(ObstacleTrans.Position) ?? false) ActiveTriggerResult();
    }

    /// <summary>Sets it off, as a volume does that the runner has entered.</summary>
    public void ActiveTriggerResult()
    {
        if (IsAwake) return;
        IsAwake = true;
        if (type == ObstacleType.折线移动) brokenLineAttribute.Reset();
        else StartMoveSound();
    }

    /// <summary>Whether it is ahead of the runner and nearer than this; below 0, whether it is behind him and further away.</summary>
    internal bool CheckActive(float distance) => ObstacleMover.IsInRange(ObstacleTrans.Position, distance);

    float AheadOf(PlayerControl runner) => Vector3.Dot(runner.Owner.Forward, ObstacleTrans.Position - runner.Owner.Position);
}
