using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Gives the runner its own heading.</summary>
public sealed class SplineEnd : Component
{
    protected override void OnEntered(Collider other)
    {
        if (PlayerControl.self is { } runner) runner.Owner.Rotation = Owner.Rotation;
    }
}
