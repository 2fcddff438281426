namespace Scamper.Game.Runner;

/// <summary>Where the camera is to be, and how fast it gets there.</summary>
public sealed class CameraParam
{
    public float distance, height, shiftAngle;
    public float rotationDamping, distanceDamping, heightDamping;
}
