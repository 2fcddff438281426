using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Turns the runner to this object's heading when any collider enters.</summary>
public sealed class SplineEnd : Component
{
    protected override void OnEntered(Collider other) => PlayerControl.self?.Owner.Rotation = Owner.Rotation;
}
