using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Turns a flat picture towards the follow camera.</summary>
public sealed class SlinkPlane : Component
{
    protected override void OnUpdate()
    {
        if (CameraFollow.self is { } camera) Owner.Rotation = Maths.Look(camera.Owner.Position - Owner.Position, -Maths.Forward);
    }
}
