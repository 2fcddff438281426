namespace Scamper.Engine;

/// <summary>Keeps its object around the main camera, so that what hangs below it seems too far off to be ever reached.</summary>
[Order(1000)]
public sealed class FarAway : Component
{
    protected internal override void OnLateUpdate()
    {
        if (Camera.Main is { } camera) Owner.Position = camera.Owner.Position;
    }
}
