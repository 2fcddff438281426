using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The start of a road: entering it advances the map chain.</summary>
public sealed class RoadStart : RoadTriggerOnce
{
    /// <summary>The exit of this road at which the next one is joined.</summary>
    public int type = 1;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // A trigger named "Start" is enabled by its road, and only where that follows another one.
        if (Owner.Name != "Start") Owner.Get<Collider>()?.Enabled = true;
    }

    protected override bool Ignores(PlayerControl runner) => IsPassed(runner);

    protected override void MeetOnce(PlayerControl runner)
    {
        Lead(runner, Owner, null);
        MapManager.Instance!.ChangeMap(Road, type, true);
        Owner.Get<Collider>()?.Enabled = false;
    }
}
