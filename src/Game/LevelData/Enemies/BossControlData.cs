namespace Scamper.Game.LevelData;

/// <summary>A boss and the odds of its attacks.</summary>
public sealed class BossControlData : IDataSerializable
{
    public Vector3 localPos;
    public Quaternion localRot;
    public Vector3 localScale;
    public int bossId;
    public int HP = 1;
    public float distance;
    public int curIndex;
    public float deltaDistance;
    public float trackLength, trackHeight;
    public BossAttackRandomData[]? bossAttackRandom, bossAngryAttackRandom;

    /// <summary>The share of its health below which it is angry.</summary>
    public float angryHpRate;
    public float playerDistance, showDelay;
}

public sealed class BossControlFactory : DefaultDataSerializableFactory<BossControlData>;
