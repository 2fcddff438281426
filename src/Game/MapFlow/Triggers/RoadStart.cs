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
        // A road opens its "Start" itself, but only where it follows another one.
        if (Owner.Name != "Start") Open(true);
    }

    protected override bool Ignores(PlayerControl runner) => IsPassed(runner);

    protected override void MeetOnce(PlayerControl runner)
    {
        Lead(runner, Owner, null);
        MapManager.Instance!.ChangeMap(Road, type, true);
        Open(false);
    }

    void Open(bool open)
    {
        if (Owner.Get<Collider>() is { } collider) collider.Enabled = open;
    }
}
