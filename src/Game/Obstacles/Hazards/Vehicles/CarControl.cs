namespace Scamper.Game.Obstacles;

/// <summary>A car that drives against its forward direction and takes its parent along, with all that stands below that.</summary>
public sealed class CarControl : ItemControl
{
    protected override SceneObject Mover => Owner.Parent ?? Owner;
    protected override Vector3 Heading => -Owner.Forward;

    protected override void Step() => Approach();
}
