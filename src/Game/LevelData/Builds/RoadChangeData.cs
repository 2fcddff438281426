namespace Scamper.Game.LevelData;

/// <summary>A volume in which the runner is to swipe to reach another road.</summary>
public sealed class RoadChangeData : IDataSerializable
{
    /// <summary>The expected gesture.</summary>
    public int swipeDir;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colliderCenter, colliderSize;
}

public sealed class RoadChangeFactory : DefaultDataSerializableFactory<RoadChangeData>;
