using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Remembers which items the latest upgrades for money were meant for, so that an order that is delivered late finds its item.</summary>
public static class UpgradeRecord
{
    /// <summary>The record that a purchase belongs in; null where it is not recorded.</summary>
    public static string? KeyOf(DealReason reason, int itemId, int toLevel) => (reason, ItemManager.instance!.GetItem(itemId).tag) switch
    {
        (DealReason.QuickUpgrade, TagString.Shoes) => "QUICKUPGRADE_SHOES",
        (DealReason.QuickUpgrade, TagString.Role) => "QUICKUPGRADE_ROLE",
        (DealReason.QuickUpgrade, TagString.Pet) => "QUICKUPGRADE_PET",
        (DealReason.Upgrade, TagString.Role) when toLevel is >= 3 and <= 5 => "UPGRADE_ROLE_" + toLevel,
        _ => null,
    };

    /// <summary>Records a purchase for money. iOS delivers no order late.</summary>
    public static void SaveUpgradeItemId(DealReason reason, int itemId, int toLevel)
    {
        if (!SDKManager.IsIos && KeyOf(reason, itemId, toLevel) is { } key) DealUpgradeItemIdData(key, itemId);
    }

    /// <summary>Makes the item the newest entry of the record.</summary>
    public static void DealUpgradeItemIdData(string key, int itemId) =>
        PlayerUtils.Save(key, string.Join(',', Entries(key).Where(entry => NumberText.Read(entry) != itemId).Append(itemId.ToString())));

    /// <summary>The newest recorded items that the upgrade would still raise, newest first; null for an empty record.</summary>
    public static List<int>? GetUpgradeItemId(string key, int count, ItemType itemType, DealReason reason, int toLevel)
    {
        var entries = Entries(key);
        if (entries.Length > 0) return [.. entries.Reverse().Select(NumberText.Read).OfType<int>().Where(CanRise).Take(count)];
        Log.d("为空则表示出错，无存储的数据");
        return null;

        bool CanRise(int id) => ItemManager.instance!.GetItem(id).Level < reason switch
        {
            DealReason.Upgrade => toLevel,
            DealReason.QuickUpgrade => RowOf(itemType, id)?.getMaxLevel(),
            _ => null,
        };
    }

    public static IPayData? RowOf(ItemType itemType, int id) => itemType switch
    {
        ItemType.Role => RoleManager.instance!.GetRoleAttrsByItemID(id),
        ItemType.Shoes => ShoesManager.instance!.GetShoesAttr(id),
        ItemType.Pet => PetManager.instance!.GetPetAttribute(id),
        _ => null,
    };

    static string[] Entries(string key) => PlayerUtils.GetString(key, "").Split(',', StringSplitOptions.RemoveEmptyEntries);
}
