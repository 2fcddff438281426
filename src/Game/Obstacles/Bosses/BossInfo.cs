namespace Scamper.Game.Obstacles;

/// <summary>What a road asks of the boss manager: to lay boss roads, to create the boss, or nothing.</summary>
public enum BossState { EnterScene, BossFly, BossBehind }

/// <summary>The flying boss or the one in the car.</summary>
public enum BossType { ForestBoss, CityBoss }

/// <summary>A row of the boss table.</summary>
public sealed class BossInfo
{
    /// <summary>The scene of the level order in which the row applies.</summary>
    public int createBossSceneId = 1;

    /// <summary>The row is taken when a random integer from 0 to 99 is no greater than this.</summary>
    public int createBossProbability = 50;

    public BossType bossType;
}
