using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Turns the runner the way it looks, whoever comes by.</summary>
public sealed class SplineEnd : Component
{
    protected override void OnEntered(Collider other)
    {
        if (PlayerControl.self is { } runner) runner.Owner.Rotation = Owner.Rotation;
    }
}
