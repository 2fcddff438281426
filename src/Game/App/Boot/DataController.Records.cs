using Scamper.Game.Bridge;
using Scamper.Game.Platform;

namespace Scamper.Game.App;

/// <summary>The names under which screens reach the small rules.</summary>
public sealed partial class DataController
{
    /// <summary>The roles that videos unlock, each as role id, name and number of videos, joined by "_".</summary>
    public List<string> iosLightMobble = ["102_圣诞布兰_9", "104_功夫布兰_9"];

    public bool IsShowDeadGiftBox(int showTimes) => DeadGiftBox.FromServer().IsOffered(showTimes);

    public int ShowDeadGiftBoxClickTimes() => DeadGiftBox.FromServer().Clicks;

    public string GetAnnotateText(PayConfigItem? payItem, bool simple) => PriceTexts.Annotate(payItem, simple);

    public string GetChinesePrice(float price) => PriceTexts.InChinese(price);

    /// <summary>The next role that videos unlock; -1 when the player owns them all.</summary>
    public int GetIOSVideoCurrentRoleID() => NextVideoRole().Id;

    /// <summary>The videos that this role takes; -1 when the player owns them all.</summary>
    public int GetIOSVideoCurrentRoleCount() => NextVideoRole().Videos;

    public bool IsIOSVideoGetRole() => NextVideoRole().Id >= 0;

    public void SaveUpgradeItemId(DealReason reason, int itemId, int toLevel)
    {
        if (!SDKManager.IsIos && UpgradeRecord.KeyOf(reason, itemId, toLevel) is { } key) DealUpgradeItemIdData(key, itemId);
    }

    public void DealUpgradeItemIdData(string key, int value) => UpgradeRecord.Add(key, value);

    /// <inheritdoc cref="UpgradeRecord.Newest"/>
    public List<int>? GetUpgradeItemId(string key, int count, ItemType itemType, DealReason reason, int toLevel) =>
        UpgradeRecord.Newest(key, count, itemType, reason, toLevel);

    (int Id, int Videos) NextVideoRole()
    {
        foreach (var entry in iosLightMobble)
            if (NumberText.ReadFields(entry) is [{ } id, _, { } videos] && ItemManager.CountOf(id) <= 0) return (id, videos);
        return (-1, -1);
    }
}
