/*
 * Holds a blur volume's settings and pose; the pose fields start with "local", so the proxy's
 * lookup of "position", "scale" and "rotation" misses them.
 */
namespace Scamper.Game.LevelData;

/// <summary>A volume that blurs the picture.</summary>
public sealed class CameraBlurTriggerData : IDataSerializable
{
    public bool open;
    public float dis, range;
    public Colour color;
    public float lerpTime;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colcenter, colsize;
}

public sealed class CameraBlurTriggerDataFactory : DefaultDataSerializableFactory<CameraBlurTriggerData>;
