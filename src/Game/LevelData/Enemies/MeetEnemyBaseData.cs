namespace Scamper.Game.LevelData;

/// <summary>An enemy that runs towards the runner.</summary>
public sealed class MeetEnemyBaseData : IDataSerializable
{
    public float[]? backDistance = [40, 50];
    public float meetSpeed = 20;
}

public sealed class MeetEnemyFactory : DefaultDataSerializableFactory<MeetEnemyBaseData>;
