using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Base of the panels that sell one pack. Where the carrier offers its monthly pack for the pack's charge, they show that offer.</summary>
/// <param name="isKept">Whether the panel stays pooled when it closes.</param>
public abstract class GiftPackUI(string panelName, PayPosCustom position, bool isKept) : IptvPanel
{
    public PackLook look = null!;

    /// <summary>What the monthly offer promises with it; empty for a pack that has no monthly look.</summary>
    public string present = "";

    CallBack_Void_B? m_CallBack;
    IPayData? goods;

    /// <summary>Whether only the price is shown, without the sentence about it.</summary>
    protected virtual bool IsPlain => SDKManager.IsIos && DataController.instance!.Is_NoCharge;

    public virtual void OnClickBuyBtn()
    {
        GameHelper.PlayClick();
        if (goods is not { } bought) return;
        // Coins that have come or gone since the panel opened change what the purchase would take.
        if (look.IsMonthly != (MonthlyTierFor(bought) is not null)) ShowOffer(bought);
        else GameHelper.dealPay(bought, DealReason.Unlock, position, () => OnBought(bought));
    }

    public void OnClickInfoButton() => Panels.ClickAnd(MonthGiftMgr.instance!.OnClickInfoButton);

    public void OnClose() => Close(false);

    /// <param name="callback">Is told, when the panel closes, whether the pack was bought.</param>
    protected void Refresh(IPayData? pack, CallBack_Void_B? callback)
    {
        goods = pack;
        m_CallBack = callback;
        if (pack is not null) ShowOffer(pack);
    }

    /// <summary>The answer may come after this showing has ended. It then closes only a panel that offers the same goods again.</summary>
    protected virtual void OnBought(IPayData bought)
    {
        if (Panels.Get(panelName)?.Get<GiftPackUI>() is { Running: true } open && open.goods == bought) open.Close(true);
    }

    void ShowOffer(IPayData pack)
    {
        if (MonthlyTierFor(pack) is { } tier) look.ShowMonthly(tier, present);
        else look.ShowPrice(pack.getPayConfigIDUnlock(), IsPlain);
    }

    /// <summary>The monthly pack that a purchase would order. Null also for a player who has the coins, since the purchase takes those first.</summary>
    MonthlyTier? MonthlyTierFor(IPayData pack)
    {
        if (present.Length == 0 || PayConfigManager.getPayConfig(pack.getPayConfigIDUnlock())?.PriceInInventory is not null) return null;
        var charge = PaymentManager.instance.getChargeConfig(ChargeType.ITEM, pack.Iitem.itemId, 1);
        return charge is not null && MonthGiftMgr.instance is { } monthly && monthly.IsNeedShowMonthGiftUI(charge.chargeId) ? monthly.CurrentTier : null;
    }

    void Close(bool Is_BuySuccess)
    {
        GameHelper.PlayClick();
        var closed = m_CallBack;
        m_CallBack = null;
        GameHelper.HidePanelCustom(UIManager.instance, panelName, !isKept);
        closed?.Invoke(Is_BuySuccess);
    }
}
