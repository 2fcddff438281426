using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A trigger that works once each time its road is laid.</summary>
public abstract class RoadTriggerOnce : RoadTrigger
{
    /// <summary>Whether it has worked since its road was laid.</summary>
    public bool IsTriggered { get; private set; }

    /// <summary>Whether to ignore this contact and stay armed.</summary>
    protected virtual bool Ignores(PlayerControl runner) => false;

    protected abstract void MeetOnce(PlayerControl runner);

    protected override void OnEnabled() => IsTriggered = false;

    protected sealed override void Meet(PlayerControl runner)
    {
        if (IsTriggered || Ignores(runner)) return;
        IsTriggered = true;
        MeetOnce(runner);
    }

    /// <summary>Whether the road has already let the chain advance. On a loop, only where a road begins may it do so.</summary>
    protected bool IsPassed(PlayerControl runner) =>
        MapManager.Instance!.isGeneredCurMap(Road) || (runner.Course.isRecycleRoad && Owner.Name != "Start");
}
