namespace Scamper.Game.LevelData;

/// <summary>How likely a boss is to use an attack.</summary>
public sealed class BossAttackRandomData : IDataSerializable
{
    public int id, probability;
}

public sealed class BossAttackRandomFactory : DefaultDataSerializableFactory<BossAttackRandomData>;
