using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Sells VIP from another screen.</summary>
public sealed class VipPurchaseUI : IptvPanel
{
    public static VipPurchaseUI? instance;

    public VipBenefits benefits = null!;
    public PayPriceHelper m_Price = null!;

    CallBack_Void_B? m_CallBack;
    string m_FromPage = "";

    /// <param name="callBack">Is told, when the panel closes, whether VIP was bought.</param>
    public static void Show(string fromPage, CallBack_Void_B? callBack)
    {
        if (Panels.Open<VipPurchaseUI>(UIPanelNames.VIPPURCHASEUI) is not { } panel) return;
        panel.m_FromPage = fromPage;
        panel.m_CallBack = callBack ?? panel.m_CallBack;
        panel.Refresh();
    }

    public void Refresh()
    {
        var level = VipBenefits.Offered;
        benefits.UpdatePrivilage(level);
        if (level is not null) m_Price.SetPrice(level.unlockPayID, true);
    }

    public void OnClickBuy()
    {
        Panels.Click("VIP确认界面", "购买VIP按钮", m_FromPage);
        if (VipBenefits.Offered is { } level) GameHelper.dealPay(level, DealReason.Unlock, PayPosCustom.VIP确认界面, OnBuySuccess, PayCodes.PAY_SHOP);
    }

    public void OnClose()
    {
        GameHelper.PlayClick();
        Close(false);
    }

    protected override void OnCreated() => instance = this;

    /// <summary>An answer that comes after the panel has closed only grants.</summary>
    static void OnBuySuccess()
    {
        if (instance is { Running: true }) instance.Close(true);
    }

    void Close(bool Is_BuySuccess)
    {
        Panels.Close(UIPanelNames.VIPPURCHASEUI);
        m_CallBack?.Invoke(Is_BuySuccess);
    }
}
