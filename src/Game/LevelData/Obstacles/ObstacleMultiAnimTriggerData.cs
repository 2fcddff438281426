namespace Scamper.Game.LevelData;

/// <summary>Sets off the parts of an obstacle after a while.</summary>
public sealed class ObstacleMultiAnimTriggerData : IDataSerializable
{
    public float activeTime = 2;

    public void SetData(ObstacleMultiAnimTriggerData other) => RecordFields.Copy(other, this);
}

public sealed class ObstacleMultiAnimTriggerDataFactory : DefaultDataSerializableFactory<ObstacleMultiAnimTriggerData>;
