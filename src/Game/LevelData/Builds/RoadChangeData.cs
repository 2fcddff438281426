namespace Scamper.Game.LevelData;

/// <summary>A volume that makes the runner act as if the player had swiped.</summary>
public sealed class RoadChangeData : IDataSerializable
{
    /// <summary>The gesture's number.</summary>
    public int swipeDir;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colliderCenter, colliderSize;
}

public sealed class RoadChangeFactory : DefaultDataSerializableFactory<RoadChangeData>;
