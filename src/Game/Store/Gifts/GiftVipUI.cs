using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Sells the first VIP level as a pack.</summary>
public sealed class GiftVipUI() : GiftPackUI(UIPanelNames.GIFTVIPUI, PayPosCustom.VIP礼包界面, isKept: false)
{
    public VipBenefits benefits = null!;

    protected override bool IsPlain => SDKManager.IsIos;

    public static void Show(CallBack_Void_B? callBack)
    {
        if (Panels.OpenAbove<GiftVipUI>(UIPanelNames.GIFTVIPUI, 1000) is not { } panel) return;
        var level = VipManager.instance.GetVipDataByLevel(1);
        panel.benefits.UpdatePrivilage(level);
        panel.Refresh(level, callBack);
    }

    protected override void OnBought(IPayData bought)
    {
        Panels.Tip("购买成功！");
        base.OnBought(bought);
        VipUI.instance?.Refresh();
    }
}
