namespace Scamper.Game.Platform;

public enum PayReason { Buy = 1, Unlock_Level, Upgrade_Weapon, Upgrade_Role }

/// <summary>Where a purchase starts. The screens also pass numbers of their own.</summary>
public enum PayPos
{
    UnDefine = -2, None = -1, AD = 1,
    选人界面, 武器界面, 宠物界面, 坐骑界面, 换肤界面, 选关界面, 关前推送界面, 结算推送界面, 升级界面, 游戏中升级界面, 商店界面, 十连抽界面,
    大转盘界面, VIP界面, 运行界面, 死亡复活界面, 提升能力界面, 账号升级界面, 掉落礼包, 大礼包界面, 关卡结算界面, 翻牌界面, 结束重新开始游戏界面,
    游戏自定义开始 = 30,
}

/// <summary>The intent of the latest purchase, which consume and charge records carry.</summary>
public sealed class PayLogInfo
{
    /// <summary>A <see cref="PayReason"/>.</summary>
    public int type;

    /// <summary>What the purchase is for, and a free value of the caller's; -1 where they don't apply.</summary>
    public int itemId, level, pos;

    public string extra = "";

    /// <summary>Whole seconds since the game started.</summary>
    public int time;

    /// <summary>A <see cref="PayPos"/>.</summary>
    public int path;
}
