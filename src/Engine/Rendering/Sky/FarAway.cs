namespace Scamper.Engine;

/// <summary>Keeps its object centred on the main camera, as a skybox is, so that the horizon never comes nearer.</summary>
[Order(1000)]
public sealed class FarAway : Component
{
    protected internal override void OnLateUpdate()
    {
        if (Camera.Main is { } camera) Owner.Position = camera.Owner.Position;
    }
}
