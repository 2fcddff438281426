using Scamper.Game.Platform;

namespace Scamper.Game.Progression;

/// <summary>A row of "ShoesConfig": the one pair of running shoes of a role. It works for that role whenever it is owned.</summary>
public sealed class ShoesAttr : PricedByLevel
{
    /// <summary>The bonus text while the pair is not owned.</summary>
    public string unlockAttributeDesc = "";

    public int roleId;
    public string roleImageName = "";

    public AdditionAttr? m_AdditionAttr => AdditionManager.instance!.GetAdditionAttr(additionId);

    public float GetAdditionNum(int level) => m_AdditionAttr?.GetAdditionValue(level) ?? 0;

    /// <summary>Names the one role that the pair works for.</summary>
    public string RoleText => ItemManager.instance!.GetItem(roleId).name + "专属";

    /// <summary>The bonus at the pair's level, in words.</summary>
    public string BonusText => m_AdditionAttr is not { } rule ? "" : (AdditionType)rule.type switch
    {
        AdditionType.积分 => $"结算分数加成+{rule.Percent(Level)}%",
        AdditionType.金币 => $"结算金币加成+{rule.Percent(Level)}%",
        AdditionType.吸铁石时间 => $"吸铁石道具持续时间+{GetAdditionNum(Level) * PropManager.instance!.MaxMagnetTime:0.##}秒",
        AdditionType.开场飞行时间 => $"开场飞行道具持续时间+{GetAdditionNum(Level):0.##}秒",
        _ => "",
    };

    /// <summary>Buys all remaining levels for coins or diamonds. A pair that is not owned comes with them.</summary>
    public void BuyAllLevels()
    {
        if (IsAtMaxLevel || LocalPrice.Of(onekeyUpgradePayId)?.Pay() != true) return;
        if (!isGet()) dealSuccess(DealReason.Unlock, minLevel);
        dealSuccess(DealReason.QuickUpgrade, maxLevel);
    }

    protected override void Unlock(int toLevel)
    {
        Own();
        ShowUnlockTip();
    }
}
