using Scamper.Game.Platform;

namespace Scamper.Game.Progression;

/// <summary>The table row of a role, a pet or a pair of shoes: an inventory item that is bought once and then raised level by level.</summary>
public abstract class Upgradable : IPayData
{
    public int itemId;
    public string name = "";
    public int minLevel = 1, maxLevel = 5;
    public string describe = "";

    /// <summary>The position of its rule in the bonus table.</summary>
    public int additionId;

    /// <summary>The price rows of the purchase, and of all levels at once.</summary>
    public int unlockPayconfigId, onekeyUpgradePayId;

    Item? m_Item;

    public Item Iitem => m_Item ??= ItemManager.instance!.GetItem(itemId);

    public int Level => Math.Max(minLevel, Math.Min(Iitem.Level, maxLevel));

    public bool IsAtMaxLevel => Level >= maxLevel;

    /// <summary>Parses the columns that hold lists.</summary>
    public abstract void Init();

    public void dealSuccess(DealReason reason, int toLevel)
    {
        if (reason == DealReason.Unlock) Unlock(toLevel);
        else if (reason != DealReason.Other) RaiseTo(toLevel);
    }

    public abstract int getPayConfigIDUpgradeByLevel(int level);

    public int getPayConfigIDUnlock() => unlockPayconfigId;

    public int getPayConfigIDQuickUpgrade() => onekeyUpgradePayId;

    public int getMaxLevel() => maxLevel;

    public int getMinLevel() => minLevel;

    public bool isGet() => Iitem.Count > 0;

    /// <summary>Sets the item's count to exactly 1, without a tip.</summary>
    public void Own() => ItemManager.instance!.Own(itemId);

    protected abstract void Unlock(int toLevel);

    /// <summary>A grant never lowers the level: a payment can be answered after later upgrades.</summary>
    protected void RaiseTo(int level) => ItemManager.instance!.UpgradeItemTo(itemId, Math.Max(level, Iitem.Level));
}
