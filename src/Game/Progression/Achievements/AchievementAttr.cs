namespace Scamper.Game.Progression;

/// <summary>The counter that an achievement or a pet's goal tests.</summary>
public enum AchievementType
{
    单局达到积分 = 1, 单局收集金币, 单局奔跑距离,
    进行游戏次数, 拥有角色个数, 累计撞到小动物, 累计使用道具, 累计击败萨瑞克,
    累计登陆天数, 拥有宠物个数, 累计奔跑距离, 累计参加单挑赛, 累计完成每日挑战,
}

/// <summary>A row of "AchievementConfig". Its flag is stored by its position.</summary>
public sealed class AchievementAttr
{
    public int id;

    /// <summary>An <see cref="AchievementType"/>.</summary>
    public int type;

    public int requireCount, achievementScore;

    /// <summary>1 tests the lifetime counter, any other value that of the run which has just ended.</summary>
    public int isTotal;

    public string describe = "";

    public bool isComplete { get; set; }
}
