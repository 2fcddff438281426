namespace Scamper.Game.Runner;

/// <summary>From here on the camera keeps other distances.</summary>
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
