/*
 * Tests the store: kill cases check that paid goods arrive exactly once, and monkey cases press
 * about in its panels and look for debts. Kill is the common frame: it notes the stock, places an
 * order, and after the kill compares the gain with the payments counted. Order picks the way to
 * pay for an item, while Monthly and the discount case bring their own way of ordering. The
 * phone's answers are set so that each payment gets its reply after a short delay.
 */
using System.Text.Json.Nodes;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

public static class StoreCases
{
    /// <summary>
    /// The stock before the order is kept in the settings, from which the check reads it back after
    /// the kill.
    /// </summary>
    const string StockKey = "stockBeforeTheOrder";
    /// <summary>
    /// The discount case below expects the 2000 from this text, so change both together.
    /// </summary>
    const string Discount = """{"chargeId":15,"data":"1_1_20,1_2_2000"}""";

    /// <summary>All that money buys and that a late order can deliver: the charge, the item that is ordered, and one thing that must arrive.</summary>
    static readonly (int Charge, int Ordered, int Item, int Count)[] Sold =
    [
        (15, 1, 1, 20), (17, 1, 1, 70), (18, 1, 1, 140), (19, 1, 1, 600), (26, 2, 2, 5000), (32, 2, 2, 50000),
        (31, 301, 9, 10), (30, 302, 10, 5), (16, 303, 1, 120), (41, 304, 2, 30000), (37, 305, 2, 2000), (39, 306, 9, 22), (40, 307, 10, 16),
        (51, 308, 1514, 1), (22, 309, 3, 7), (29, 310, 114, 1), (53, 315, 1, 80), (33, 803, 803, 1), (28, 104, 104, 1), (45, 108, 108, 1), (46, 109, 109, 1),
        (100, 327, 1, 60),
    ];

    /// <summary>
    /// The row (31, 301, 9, 10) orders 301 and expects 10 of item 9. The last two cases are renamed
    /// because charges 15 and 99 already have a case named after them.
    /// </summary>
    public static IEnumerable<KillCase> Kills =>
    [
        .. Sold.Select(sale => Kill(sale.Charge, Phone("default"), sale.Item, sale.Count, () => Order(sale.Ordered, sale.Count))),
        Monthly(99, "carrier", 0, 30), Monthly(102, "carrier", 1, 50), Monthly(103, "carrier", 2, 70), Monthly(101, "mobile", 0, 30),
        Kill(15, Phone("default"), (int)ItemID.Coin, 2000, static () => VantoroManager.instance.vantoroSDK.discount(Discount)) with
        {
            Name = "What a discount adds to its charge arrives once across a kill",
        },
        Kill(99, Phone("carrier"), (int)ItemID.VIP, 1, static () => Order((int)ItemID.VIP, 1, requestCode: -1)) with
        {
            Name = "What comes free with a monthly pack arrives once across a kill",
        },
    ];

    public static IEnumerable<MonkeyCase> Monkeys =>
    [
        .. ((string[])["carrier", "mobile", "ios"]).Select(phone => Shopping($"Shopping on {phone}", PhoneFiles.Packaged.Load(phone))),
        Shopping("Shopping offline", PhoneFiles.Packaged.Load("carrier") with { Online = false }),
    ];

    /// <summary>VIP counts by its level: the payment and the purchase each add its item.</summary>
    static int Owned(int item) => item == (int)ItemID.VIP ? VipManager.instance.m_VipLevel : ItemManager.CountOf(item);

    /// <summary>
    /// The delay of 0.1 leaves a gap between order and answer into which a kill can fall, yet it
    /// ends within the 0.3 that the scene runs.
    /// </summary>
    static PhoneProfile Phone(string name) => PhoneFiles.Packaged.Load(name) with { Answers = new() { Delay = 0.1f, ResultCode = "1" } };

    static KillCase Monthly(int charge, string phoneName, int tier, int diamonds)
    {
        var phone = Phone(phoneName);
        // The list is copied before the tier is set, so that the loaded profile keeps its own.
        // Monthly(103, "carrier", 2, 70) sets tier 2 and expects 70 diamonds.
        phone = phone with { ServerList = new(phone.ServerList) { ["MonthGiftPriceUse"] = JsonValue.Create(tier) } };
        return Kill(charge, phone, (int)ItemID.Diamond, diamonds, () => MonthGiftManager.OnBuyMonthGiftButtonClick());
    }

    static KillCase Kill(int charge, PhoneProfile phone, int item, int count, Action order) => new($"The goods of charge {charge} arrive once across a kill")
    {
        Setup = folder => Setups.Managers(folder, phone),
        WayIn = host =>
        {
            host.Run(0.3f);
            Settings.SetInt(StockKey, Owned(item));
            // Without this frame the noted stock might not outlast the kill.
            host.Step();
        },
        Scene = host =>
        {
            order();
            host.Run(0.3f);
        },
        MustHold = host =>
        {
            host.Run(0.3f);
            // Adds the orders still noted to the payments already completed. It has to come before
            // the next two lines, after which no order may be noted any more.
            var wasPaid = Cashier.PaidOrders.Count + PaymentManager.instance.GetPaySuccessTimes(charge);
            VantoroManager.instance.vantoroSDK.showInitAd();
            host.Step(2);
            var gained = Owned(item) - Settings.GetInt(StockKey);
            // For 20 diamonds, no payment with no gain passes, and so does one payment with 20.
            // One payment with 0 or 40 fails, and two payments fail whatever they gave.
            return wasPaid <= 1 && gained == wasPaid * count && Cashier.PaidOrders.Count == 0
                ? null
                : $"{wasPaid} payments gave {gained} of item {item}, and {Cashier.PaidOrders.Count} orders are still noted";
        },
    };

    static void Order(int item, int count, int requestCode = PayCodes.PAY_SHOP)
    {
        // Roles are looked up before gifts, so an id known to both would be sold as a role.
        IPayData? goods = (ItemID)item switch
        {
            ItemID.Diamond or ItemID.Coin => null,
            ItemID.VIP => VipManager.instance.GetVipDataByLevel(1),
            _ => RoleManager.instance!.Find(item) ?? (IPayData?)GiftManager.instance!.GetGiftAttrBuyItemID(item),
        };
        // Only this path uses the count; other goods bring their own contents.
        if (goods is null) PaymentManager.instance.StartBuyItem(requestCode, item, count, null);
        else GameHelper.dealPay(goods, DealReason.Unlock, PayPosCustom.商店界面, null, requestCode);
    }

    /// <summary>Whenever the monkey has closed everything, another of the store's panels opens.</summary>
    static MonkeyCase Shopping(string name, PhoneProfile phone) => new(name)
    {
        Setup = folder => Setups.Managers(folder, phone),
        WayIn = static host => host.Run(0.5f),
        Steer = _ =>
        {
            Action[] openers =
            [
                () => ShopUI.Show(null, true), () => ShopUI.Show(null, false), () => VipUI.Show(""), () => VipPurchaseUI.Show("", null),
                GiftWorldCupRoleUI.Show, () => GiftPushManager.instance!.ShowGiftUI(Dice.Range(1, 9), null), () => UIPackageIOSbaoyue.Show(null),
            ];
            // An open panel is left to the monkey until he has closed it.
            if (UIManager.instance!.GetTopPanel() is null) Dice.Pick(openers)();
        },
        MustHold = Wallet.FindDebt,
    };
}
