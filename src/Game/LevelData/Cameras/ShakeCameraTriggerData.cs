/*
 * Holds the pose, box and shake values of a volume; no field has a DataSerializable attribute, so
 * ProxyField finds nothing below it.
 */
namespace Scamper.Game.LevelData;

/// <summary>A volume that shakes the camera.</summary>
public sealed class ShakeCameraTriggerData : IDataSerializable
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public float shakeTime, shakeIntensity;
    public Vector3 colCenter, colSize;
    public int containerId;
}

public sealed class ShakeCameraTriggerDataFactory : DefaultDataSerializableFactory<ShakeCameraTriggerData>;
