using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

sealed class StoreViews : IPanelViews
{
    static readonly string[] ShopPhones = ["default", "carrier", "ios"];

    static readonly (string Panel, Action Show)[] Packs =
    [
        ("GiftRoleUI", () => GiftRoleUI.Show(null)),
        ("GiftShoesUI", () => GiftShoesUI.Show(null)),
        ("GiftVipUI", () => GiftVipUI.Show(null)),
        ("GiftSpecialRoleUI", () => GiftSpecialRoleUI.Show((int)SpecialRoleID.SRK, null)),
    ];

    public IEnumerable<PanelView> Views =>
    [
        .. ShopPhones.Select(phone => new PanelView($"ShopUI-{phone}", () => ShowShopPage(0)) { Phone = phone }),
        .. ShopPhones.Select(phone => new PanelView($"ShopUI-props-{phone}", () => ShopUI.Show(null, false)) { Phone = phone }),
        new("ShopUI-page2", () => ShowShopPage(1)),
        new("ShopUI-page2-ios", () => ShowShopPage(1)) { Phone = "ios" },
        new("ShopUI-page3", () => ShowShopPage(2)),
        new("ShopUI-page3-carrier", () => ShowShopPage(2)) { Phone = "carrier" },
        new("ShopUI-page3-mobile", () => ShowShopPage(2)) { Phone = "mobile" },
        new("ShopUI_NoCharge", () =>
        {
            DataController.instance!.Is_NoCharge = true;
            ShopUI.Show(null, true);
        }) { Phone = "ios" },

        .. Packs.Select(pack => new PanelView(pack.Panel, pack.Show)),
        .. Packs.Select(pack => new PanelView(pack.Panel + "-monthly", pack.Show) { Phone = "carrier" }),
        new("GiftSpecialRoleUI-coins", () =>
        {
            ItemManager.instance!.AddItem(ItemID.Coin, 90000);
            GiftSpecialRoleUI.Show((int)SpecialRoleID.SRK, null);
        }) { Phone = "carrier" },
        new("GiftSpecialRoleUI-109-ios", () => GiftSpecialRoleUI.Show((int)SpecialRoleID.DynamicMobbleGift, null)) { Phone = "ios" },
        new("GiftLimitUI", GiftLimitUI.Show),
        new("GiftWorldCupRoleUI", GiftWorldCupRoleUI.Show),
        new("GiftTip-longest", () => GiftManager.PackOf(ItemID.RoleGift)!.dealSuccess(DealReason.Unlock, 1)) { Rest = 1.6f },

        new("VipUI", () => VipUI.Show("")),
        new("VipUI-member", () => ShowVipAsMember(hasCollected: false)),
        new("VipUI-collected", () => ShowVipAsMember(hasCollected: true)),
        new("VipPurchaseUI", () => VipPurchaseUI.Show("", null)),

        new("GiftCUPayMonthlyUI", GiftCUPayMonthlyUI.Show) { Phone = "carrier" },
        new("GiftCUPayMonthlyInfoUI", GiftCUPayMonthlyInfoUI.Show) { Phone = "carrier" },
        new("GiftCMPayMonthlyUI", GiftCMPayMonthlyUI.Show) { Phone = "mobile" },
        new("GiftCMPayMonthlyInfoUI", GiftCMPayMonthlyInfoUI.Show) { Phone = "mobile" },
        new("DialogUI_MonthGift", ShowMonthlyOffer) { Phone = "carrier" },
        new("UIPackageIOSbaoyue", () => UIPackageIOSbaoyue.Show(null)) { Phone = "ios" },
        new("UIPackageIOSbaoyue-subscribed", () =>
        {
            DataController.instance!.isSubscribeIosBaoyue = true;
            UIPackageIOSbaoyue.Show(null);
        }) { Phone = "ios" },

        new("ActivityIntroduceUI", ActivityIntroduceUI.Show),
        new("AlertDialogUI", AlertDialogUI.Show) { Phone = "ios" },
    ];

    static void ShowShopPage(int page)
    {
        Panels.Close(UIPanelNames.SHOPUI);
        ShopUI.Show(null, true);
        for (var i = 0; i < page; i++) ShopUI.instance!.OnClickNextPageBtn();
    }

    static void ShowVipAsMember(bool hasCollected)
    {
        ItemManager.instance!.Own((int)ItemID.VIP);
        ItemManager.instance.UpgradeItemTo(ItemID.VIP, 1);
        if (hasCollected) VipManager.instance.GetDailyReward();
        VipUI.Show("");
    }

    static void ShowMonthlyOffer()
    {
        var tier = MonthGiftMgr.instance!.CurrentTier!;
        DialogUI_MonthGift.Show("订购" + tier.Name, tier.OfferWith("70钻石") + "，点击确认立即购买", null);
    }
}
