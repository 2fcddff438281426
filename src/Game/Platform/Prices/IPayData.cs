namespace Scamper.Game.Platform;

public enum DealReason { Unlock, Upgrade, QuickUpgrade, Other }

/// <summary>A table row that can be bought or upgraded. The ids that it returns are rows of <see cref="PayConfigManager"/>.</summary>
public interface IPayData
{
    /// <summary>The inventory item that holds the thing's count and level.</summary>
    Item Iitem { get; }

    /// <summary>Grants a purchase that has been paid for.</summary>
    void dealSuccess(DealReason reason, int toLevel);

    int getPayConfigIDUnlock();

    /// <param name="level">The level that the thing has before the upgrade.</param>
    int getPayConfigIDUpgradeByLevel(int level);

    int getPayConfigIDQuickUpgrade();

    int getMaxLevel();

    int getMinLevel();

    /// <summary>Whether the player owns the thing.</summary>
    bool isGet();
}
