namespace Scamper.Game.LevelData;

/// <summary>How far an enemy is thrown back when it dies.</summary>
public sealed class EnemyDeadBackData : IDataSerializable
{
    public string? animationName;
    public float backDistance;
}

public sealed class EnemyDeadBackFactory : DefaultDataSerializableFactory<EnemyDeadBackData>;
