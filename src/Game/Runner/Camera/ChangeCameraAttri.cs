namespace Scamper.Game.Runner;

/// <summary>A trigger that sets the follow camera's distance and height multipliers, and its side shift.</summary>
public sealed class ChangeCameraAttri : Component
{
    public float disMulti, heightMulti, shiftAngle = 360;

    protected override void OnEntered(Collider other)
    {
        if (!other.IsRunner() || CameraFollow.self is not { } camera) return;
        camera.SetCameraAttri(disMulti, heightMulti);
        camera.shiftAngle = shiftAngle;
    }
}
