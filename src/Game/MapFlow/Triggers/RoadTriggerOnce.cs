using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A trigger that works once each time its road is laid.</summary>
public abstract class RoadTriggerOnce : RoadTrigger
{
    bool isTriggered;

    /// <summary>Whether the trigger has to let this runner pass, and waits on.</summary>
    protected virtual bool Ignores(PlayerControl runner) => false;

    protected abstract void MeetOnce(PlayerControl runner);

    protected override void OnEnabled() => isTriggered = false;

    protected sealed override void Meet(PlayerControl runner)
    {
        if (isTriggered || Ignores(runner)) return;
        isTriggered = true;
        MeetOnce(runner);
    }

    /// <summary>Whether the road has already let the chain advance. On a loop, only where a road begins may it do so.</summary>
    protected bool IsPassed(PlayerControl runner) =>
        MapManager.Instance!.isGeneredCurMap(Road) || (runner.isRecycleRoad && Owner.Name != "Start");
}
