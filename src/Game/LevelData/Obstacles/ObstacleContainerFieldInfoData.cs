namespace Scamper.Game.LevelData;

/// <summary>Carries several obstacles and moves them together.</summary>
public sealed class ObstacleContainerFieldInfoData : IDataSerializable
{
    /// <summary>The number by which obstacles name the container.</summary>
    public int containerId;

    /// <summary>0 moves between two points, 1 along a curve.</summary>
    public int type;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public bool openDistanceMode;
    public Vector3 center, size;

    /// <summary>The activation: 0 by the runner's distance, 1 by a volume, 2 by a keyframe.</summary>
    public int activeType;
    public float activeDistance, moveSpeed;
    public Vector3 moveStart, moveEnd, PointB;
    public float rotationSmooth;
    public bool isLoop, AutoClose;
    public Vector3[]? splineNodePos;
    public Quaternion[]? splineNodeRot;
}

public sealed class ObstacleContainerFieldInfoFactory : DefaultDataSerializableFactory<ObstacleContainerFieldInfoData>;
