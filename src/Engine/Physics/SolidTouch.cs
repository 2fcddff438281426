namespace Scamper.Engine;

/// <summary>A solid collider that a controller touches.</summary>
/// <param name="Normal">Points from what is touched to who touches it; none where he already stood inside.</param>
public readonly record struct SolidTouch(Collider Collider, Vector3 Point, Vector3 Normal)
{
    public SceneObject Object => Collider.Owner;

    /// <summary>Tells all components of who touches it, disabled ones too, until one of them has switched him off.</summary>
    internal void TellTo(SceneObject toucher) => toucher.Tell(this, static (component, touch) =>
    {
        if (component.Owner.ActiveInTree) component.OnTouched(touch);
    });
}
