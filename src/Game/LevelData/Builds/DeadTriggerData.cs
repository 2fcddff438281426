namespace Scamper.Game.LevelData;

/// <summary>A volume in which the runner dies.</summary>
public sealed class DeadTriggerData : IDataSerializable
{
    public string? name;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colliderCenter, colliderSize;

    /// <summary>The position at which the runner is revived.</summary>
    public Vector3 resurrectPosition;
}

public sealed class DeadTriggerFactory : DefaultDataSerializableFactory<DeadTriggerData>;
