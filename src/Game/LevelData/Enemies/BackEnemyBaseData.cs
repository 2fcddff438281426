namespace Scamper.Game.LevelData;

/// <summary>The enemy rushes at the runner, runs away, or keeps its distance.</summary>
public enum BackEnemyAttackType { 冲向主角 = 0, 逃跑 = 1, 持续僵持 = 2 }

/// <summary>An enemy that runs ahead of the runner.</summary>
public sealed class BackEnemyBaseData : IDataSerializable
{
    public BackEnemyAttackType attackType;
    public float stopDistance, backtotalDistance;
    public float[]? backDistance = [40, 50];
    public float meetSpeed = 20;
}

public sealed class BackEnemyFactory : DefaultDataSerializableFactory<BackEnemyBaseData>;
