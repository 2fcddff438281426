namespace Scamper.Engine;

/// <summary>A solid collider that a controller touches.</summary>
/// <param name="Normal">Points from what is touched to who touches it; none where he already stood inside.</param>
public readonly record struct SolidTouch(Collider Collider, Vector3 Point, Vector3 Normal)
{
    public SceneObject Object => Collider.Owner;
}
