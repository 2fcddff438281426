using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Grants what a charge sells, for payments that no purchase on a screen waits for. What that is, the table "item_charge" says.</summary>
public static class ChargeGoods
{
    /// <summary>The packs of which one report can deliver several. Of any other pack it delivers one, whatever its count.</summary>
    static readonly ItemID[] CountedPacks = [ItemID.AppleGift, ItemID.HoneyGift, ItemID.ZhuanshuGift, ItemID.PropGift];

    static ItemManager Items => ItemManager.instance!;

    /// <summary>A charge that nothing sells brings nothing.</summary>
    public static void Deliver(int chargeId, int times)
    {
        if (PaymentManager.instance.Tables.SaleOf(chargeId) is not var (sale, row)) return;
        if (sale.type == ChargeType.ITEM) Deliver(row, times);
        else if (sale.type == ChargeType.UPGRADE) Upgrade(row, DealReason.Upgrade, times);
        else if (sale.type == ChargeType.ONEKEY_UPGRADE) Upgrade(row, DealReason.QuickUpgrade, times);
        else sale.content.ForEach(part => Items.AddItem(part.itemId, part.nums * times));
    }

    static void Deliver(ChargeItemContent row, int times)
    {
        if (row.itemId == IosSubscription.Pack) IosSubscription.Subscribe();
        if (row.itemId == (int)ItemID.VIP) VipManager.instance.GetVipDataByLevel(1)?.dealSuccess(DealReason.Unlock, -1);
        else if (MonthGiftMgr.instance!.IsPack(row.itemId)) MonthGiftMgr.instance.DeliverLate(row.itemId);
        else if (Items.GetItem(row.itemId).tag is TagString.Role or TagString.Pet or TagString.Shoes) Items.Own(row.itemId);
        else if (Items.GetItem(row.itemId).tag == TagString.Gift) DeliverPack(row.itemId, CountedPacks.Contains((ItemID)row.itemId) ? times : 1);
        else Items.AddItem(row.itemId, row.nums * times);
    }

    static void DeliverPack(int item, int times)
    {
        if (GiftManager.PackOf(item) is not { } pack) return;
        for (var i = 0; i < times; i++) pack.dealSuccess(DealReason.Unlock, -1);
    }

    /// <summary>An upgrade goes to the things that the player last tried to buy it for.</summary>
    static void Upgrade(ChargeItemContent row, DealReason reason, int times)
    {
        if (UpgradeRecord.KeyOf(reason, row.itemId, row.nums) is not { } record) return;
        var type = Items.GetItem(row.itemId).tag switch { TagString.Pet => ItemType.Pet, TagString.Shoes => ItemType.Shoes, _ => ItemType.Role };
        foreach (var id in UpgradeRecord.GetUpgradeItemId(record, times, type, reason, row.nums) ?? [])
            if (UpgradeRecord.RowOf(type, id) is { } thing) thing.dealSuccess(reason, reason == DealReason.Upgrade ? row.nums : thing.getMaxLevel());
    }
}
