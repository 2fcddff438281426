using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>When a moving obstacle sets out.</summary>
public sealed partial class ObstacleComponent
{
    void WakeUp()
    {
        if (Mover is not { activeType: ActiveType.距离激活 } mover || PlayerControl.self is not { } runner) return;
        if (mover.openDistanceMode ? CheckActive(mover.ActiveDistance) : AheadOf(runner) < mover.ActiveDistance) ActiveTriggerResult();
    }

    /// <summary>Sets it off, as a volume does that the runner has entered.</summary>
    public void ActiveTriggerResult()
    {
        if (IsAwake) return;
        IsAwake = true;
        StartMoveSound();
    }

    /// <summary>Whether it is ahead of the runner and nearer than this; below 0, whether it is behind him and further away.</summary>
    internal bool CheckActive(float distance)
    {
        if (PlayerControl.self is not { } runner) return false;
        var (ahead, apart) = (AheadOf(runner), Vector3.DistanceSquared(ObstacleTrans.Position, runner.Owner.Position));
        return distance > 0 ? ahead > 0 && apart < distance * distance : ahead < 0 && apart > distance * distance;
    }

    float AheadOf(PlayerControl runner) => Vector3.Dot(runner.Owner.Forward, ObstacleTrans.Position - runner.Owner.Position);
}
