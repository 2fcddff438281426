namespace Scamper.Game.LevelData;

/// <summary>A round volume that changes the camera.</summary>
public sealed class CameraParameterRecorderData : IDataSerializable
{
    public string? name;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public int type;
    public Vector3 colliderCenter;
    public float colliderRadius;
    public float distance, height, shiftAngle;
    public float rotationDamping, distanceDamping, heightDamping, shiftDamping;

    /// <summary>The volume restores the authored settings instead.</summary>
    public bool restoreParam;
}

public sealed class CameraParameterRecorderFactory : DefaultDataSerializableFactory<CameraParameterRecorderData>;
