namespace Scamper.Game.Progression;

/// <summary>What a row of the achievement table can ask for. The types without a kind are goals of pets.</summary>
/// <param name="Sprite">The picture of its rows.</param>
/// <param name="IsTotal">Whether it always counts all runs. Its rows show how far the player has come.</param>
/// <param name="InRun">The counter of the run in progress.</param>
/// <param name="InAll">The lifetime counter.</param>
public sealed record AchievementKind(string Sprite, bool IsTotal, Func<AchievementData, int> InRun, Func<AchievementData, int> InAll)
{
    static readonly Dictionary<AchievementType, AchievementKind> Table = new()
    {
        [AchievementType.单局达到积分] = new("Star", false, data => data.curScore, data => data.totalScore),
        [AchievementType.单局收集金币] = new("Coin", false, data => data.curCollectCoin, data => data.totalCollectCoin),
        [AchievementType.单局奔跑距离] = new("Flag", false, data => data.curDistance, data => data.totalDistance),
        [AchievementType.进行游戏次数] = new("Shoes1500", true, _ => 0, data => data.totalPlayGameCount),
        [AchievementType.拥有角色个数] = new("Role101", true, _ => 0, data => data.totalOwnRoleCount),
        [AchievementType.累计撞到小动物] = new("Pet32", true, data => data.curKickCount, data => data.totalKickCount),
        [AchievementType.累计使用道具] = new("Magnet", true, data => data.curUseItemCount, data => data.totalUseItemCount),
        [AchievementType.累计击败萨瑞克] = new("Role108", true, data => data.curKillBossCount, data => data.totalKillBossCount),
    };

    public static AchievementKind? Of(AchievementType type) => Table.GetValueOrDefault(type);
}
