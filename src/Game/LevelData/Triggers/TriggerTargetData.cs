namespace Scamper.Game.LevelData;

/// <summary>The volume that sets off an obstacle.</summary>
public sealed class TriggerTargetData : IDataSerializable
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 center, size;
}

public sealed class TriggerTargetFactory : DefaultDataSerializableFactory<TriggerTargetData>;
