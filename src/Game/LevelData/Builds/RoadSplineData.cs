namespace Scamper.Game.LevelData;

/// <summary>A volume with a curve on which the runner is led.</summary>
public sealed class RoadSplineData : IDataSerializable
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colliderCenter, colliderSize;
    public Vector3[]? splineNodesPos;
    public Quaternion[]? splineNodesRot;
    public float speed;
    public int trackId;
}

public sealed class RoadSplineFactory : DefaultDataSerializableFactory<RoadSplineData>;
