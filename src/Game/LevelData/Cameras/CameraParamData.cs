namespace Scamper.Game.LevelData;

/// <summary>Camera settings under a name.</summary>
public sealed class CameraParamData : IDataSerializable
{
    public string? configName = "相机参数";
    public float distance, height, shiftAngle;
    public float distanceDamping, shiftDamping, heightDamping;
    public bool isFollowTarget = true;

    /// <summary>How fast these settings take over.</summary>
    public float lerpDamping;
    public bool isAutoRotate = true;
    public float fieldOfView, farClipPlane;

    /// <summary>The place of a camera that does not follow; the rotation is in degrees.</summary>
    public Vector3 targetPos, targetRot;
    public float targetPosDamping, targetRotDamping, fieldOfViewDamping, farDamping;
}

public sealed class CameraParamDataFactory : DefaultDataSerializableFactory<CameraParamData>;
