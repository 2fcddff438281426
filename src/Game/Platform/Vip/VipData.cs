namespace Scamper.Game.Platform;

public sealed class DailyRewardData
{
    public int itemID, count;
}

/// <summary>A VIP level: a row of the table "VipConfig".</summary>
public sealed class VipData : IPayData
{
    public int itemID = (int)ItemID.VIP, level = 1;
    public string name = "";
    public int unlockPayID;

    /// <summary>Entries of "item_count", joined by commas.</summary>
    public string dailyReward = "";

    /// <summary>The privilege texts, joined by "#".</summary>
    public string showAttribute = "";

    public readonly List<string> m_ShowAttribute = [];

    /// <summary>The daily rewards by their position in the list.</summary>
    public readonly SortedDictionary<int, DailyRewardData> m_DicDailyReward = [];

    Item? m_Item;

    public Item Iitem => m_Item ??= Inventory.Items.GetItem(itemID);

    public void Init()
    {
        m_ShowAttribute.AddRange(showAttribute.Split('#'));
        foreach (var (position, entry) in dailyReward.Split(',').Index())
            if (NumberText.ReadFields(entry) is [{ } item, { } count, ..])
                m_DicDailyReward[position] = new() { itemID = item, count = count };
            else EngineLog.Error($"VipConfig: the daily reward \"{entry}\" of level {level} can't be read and is skipped");
    }

    public void dealSuccess(DealReason reason, int toLevel)
    {
        if (reason != DealReason.Unlock) return;
        Inventory.Items.AddItem(itemID, 1);
        Inventory.Items.UpgradeItemTo(itemID, 1);
        foreach (var privilege in m_ShowAttribute) VantoroManager.UI?.ShowAlertTip(privilege);
    }

    public int getPayConfigIDUnlock() => unlockPayID;

    public int getPayConfigIDUpgradeByLevel(int level) => throw new NotSupportedException("not implemented: VIP has no upgrades");

    public int getPayConfigIDQuickUpgrade() => getPayConfigIDUpgradeByLevel(level);

    public int getMaxLevel() => 1;

    public int getMinLevel() => 1;

    public bool isGet() => VipManager.instance.IsVip();

    /// <summary>Null beyond the last reward, as is <see cref="GetShowAttribute"/> beyond the last text: the VIP screen then hides its slot.</summary>
    public DailyRewardData? GetDailyRewardData(int index)
    {
        if (!m_DicDailyReward.TryGetValue(index, out var reward)) Log.d($"wrong position {index} among the VIP rewards");
        return reward;
    }

    public string? GetShowAttribute(int index)
    {
        var text = m_ShowAttribute.ElementAtOrDefault(index);
        if (text is null) Log.d($"wrong position {index} among the VIP privileges");
        return text;
    }

    public void GetDailyReward()
    {
        foreach (var reward in m_DicDailyReward.Values) Inventory.Items.AddItem(reward.itemID, reward.count);
    }
}
