namespace Scamper.Engine;

/// <summary>A solid collider that a controller touches.</summary>
/// <param name="Normal">Points from the collider to the mover; zero if the mover started inside.</param>
public readonly record struct SolidTouch(Collider Collider, Vector3 Point, Vector3 Normal)
{
    public SceneObject Object => Collider.Owner;

    /// <summary>Reports the contact to all of the mover's components, disabled ones too, until one deactivates the object.</summary>
    internal void TellTo(SceneObject toucher) => toucher.Tell(this, static (component, touch) =>
    {
        if (component.Owner.ActiveInTree) component.OnTouched(touch);
    });
}
