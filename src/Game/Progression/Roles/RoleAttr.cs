using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A row of "RoleAttrConfig": a playable role. Its level is the number of lives in a run.</summary>
public sealed class RoleAttr : PricedByLevel
{
    /// <summary>The families: the first lead's roles, the second lead's, and the chaser's.</summary>
    public const string FirstLead = "mobble1", SecondLead = "mobble2", Chaser = "srk";

    /// <summary>1 opens every run with a free start flight.</summary>
    public int skillId;

    public int starNum;
    public string roleTag = "";
    public int shoesID;

    public int Index => itemId - RoleManager.FirstRole;

    /// <summary>The football roles show a shot bonus in place of the power-up bonus.</summary>
    public bool IsShooter => itemId is >= 112 and <= 114;

    /// <summary>The first role's first upgrade is a gift.</summary>
    public bool IsNextLevelFree => itemId == RoleManager.FirstRole && Level == 1;

    /// <summary>Whether the hub or a run depends on the current role, also on the result screen.</summary>
    static bool IsSelectionHeld => Panels.IsOpen(UIPanelNames.ROLEUI) || !RunState.IsLeft;

    public int NextLevelPayId => IsNextLevelFree ? 0 : getPayConfigIDUpgradeByLevel(Level);

    public override void BuyLevel()
    {
        if (IsNextLevelFree) dealSuccess(DealReason.Upgrade, 2);
        else base.BuyLevel();
    }

    /// <summary>Buys all remaining levels, always for diamonds.</summary>
    public void BuyAllLevels()
    {
        if (!IsAtMaxLevel && PayConfigManager.getPayConfig(onekeyUpgradePayId) is { } row && new LocalPrice(ItemID.Diamond, row.priceInDiamond).Pay())
            dealSuccess(DealReason.QuickUpgrade, maxLevel);
    }

    protected override void Unlock(int toLevel)
    {
        Own();
        RaiseTo(toLevel);
        // A payment can be answered late.
        if (!IsSelectionHeld) RoleManager.instance!.cur_RoleId = itemId;
        ShowUnlockTip();
    }
}
