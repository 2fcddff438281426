using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The hub's buttons that lead to packs.</summary>
public sealed class HubOffers : Component
{
    const string BuildWithSubscription = "100000";

    public SceneObject objRoleGiftBtn = null!, objCUPayMonthlyBtn = null!, objCMPayMonthlyBtn = null!, objSubscriptionBtn = null!;

    /// <summary>Shows the pack of the price tier in use.</summary>
    public Image imgCUPay = null!;

    public void Refresh()
    {
        var card = PaymentManager.instance.paymentSdk;
        var monthly = MonthGiftMgr.instance!;
        objRoleGiftBtn.Active = GameHelper.isCTChaneel && !SDKManager.IsIos && !RoleManager.instance!.IsAllRoleUnLock();
        objCUPayMonthlyBtn.Active = monthly.IsShowMonthGiftBtn() && card.isCUCard();
        objCMPayMonthlyBtn.Active = monthly.IsShowMonthGiftBtn() && card.IsCMUser();
        if (objCUPayMonthlyBtn.Active && monthly.CurrentTier is { } tier) ImageUtil.SetSprite(imgCUPay, tier.Pack.Iitem.spriteName);
        if (Device.IsEditor || Device.Platform == DevicePlatform.IPhone)
            objSubscriptionBtn.Active = DataController.instance!.AppidForGift == BuildWithSubscription;
    }

    public void OnClickRoleGiftBtn()
    {
        Panels.Click(RoleUI.Page, "人物礼包按钮");
        if (ItemManager.CountOf(ItemID.RoleGift) <= 0) GiftRoleUI.Show(null);
    }

    public void OnClickVipBtn()
    {
        Panels.Click(RoleUI.Page, "VIP按钮");
        VipUI.ShowOrOffer("主界面");
    }

    public void OnClickCUPayMonthlyBtn()
    {
        Panels.Click(RoleUI.Page, "联通包月礼包");
        GiftCUPayMonthlyUI.Show();
    }

    public void OnClickCMPayMonthlyBtn()
    {
        Panels.Click(RoleUI.Page, "移动包月礼包");
        GiftCMPayMonthlyUI.Show();
    }

    public void OnClickUIPackagebaoyue() => UIPackageIOSbaoyue.Show(null);
}
