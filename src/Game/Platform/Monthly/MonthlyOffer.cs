/*
 * Puts the monthly pack forward while another charge is being paid, and brings that charge's order
 * to an end whatever the player answers. IsNeedShowMonthGiftUI tells whether the offer applies,
 * and ShowMonthGiftUI hands the dialog its two ways back: OnChoice, or straight to the SDK. From
 * OnChoice the order is closed as paid with the pack, sent to the SDK, or passed to FallBack,
 * which may ask once more before GoOn sends or cancels it.
 */
using System.Globalization;
using static Scamper.Game.Platform.PaymentResultCode;

namespace Scamper.Game.Platform;

/// <summary>The offer of the monthly pack inside another payment. The pack is an order of its own; paying it grants the requested goods with it.</summary>
sealed class MonthlyOffer(PaymentManager manager, PayOffers offers, PayOrder order)
{
    /// <summary>
    /// Set by the first choice, so that a second click can neither buy the pack again nor send the
    /// order twice.
    /// </summary>
    bool answered;

    /// <summary>Whether a charge of that price gets the offer.</summary>
    public static bool IsNeedShowMonthGiftUI(float money)
    {
        var refusal = Refusal(money);
        if (Device.IsEditor || VantoroManager.instance.vantoroSDK.getChannelID() == Constants.TestChannel) EngineLog.Info(refusal ?? "可以开启包月礼包逻辑");
        return refusal is null;
    }

    public void ShowMonthGiftUI() => MonthGiftManager.CallGameMonthUI(new(
        order.RequestCode, order.Charge.chargeId, order.Charge.isGift > 0, order.Charge.desc, MonthGiftManager.MonthGiftPriceUse,
        MonthGiftManager.MonthGiftType, OnChoice, () => manager.SendToSdk(order)));

    /// <summary>
    /// Returns the first reason against the offer, or null if there is none. The pack's own state
    /// is tested before the price, so a reason about the price means that the pack itself could be
    /// sold.
    /// </summary>
    static string? Refusal(float money)
    {
        if (!MonthGiftManager.IsInitialized) return "没有调用包月初始化逻辑 MonthGiftManager.Initialize";
        var type = MonthGiftManager.MonthGiftType;
        var chargeId = MonthGiftManager.GetMonthGiftChargeId(type, -1);
        if (!MonthGiftManager.GetHasMonthGift())
            return type == MonthGiftTypeEnum.无 ? "当前包没有包月礼包"
                : chargeId <= 0 ? "没有设置包月礼包计费点ID:MonthGiftManager.SetMonthGiftChargeId" : "服务器没有控制开启";
        if (MonthGiftManager.GetIsMonthGiftHasBuy()) return "包月礼包已经超过购买了";
        if (PaymentManager.instance.getChargeItem(chargeId) is null) return "配置表没有配置包月计费点Id:" + chargeId;
        // Both the Latin and the Chinese comma separate the bounds, and text that is no number
        // counts as 0. "6,30" admits prices from 6 to 30, both included.
        var bounds = Array.ConvertAll(
            ServerData.GetStringParam("monthGiftPriceRange", "").Split(',', '，'),
            text => float.TryParse(text, CultureInfo.InvariantCulture, out var yuan) ? yuan : 0);
        var min = bounds[0];
        // A single bound serves as both ends: "10" admits a price of exactly 10.
        var max = bounds[Math.Min(1, bounds.Length - 1)];
        return money >= min && money <= max ? null : "价格不在" + min + " - " + max + " 之间，不需要展示包月礼包";
    }

    void OnChoice(bool ordersPack)
    {
        if (answered || order.Closed) return;
        answered = true;
        // The dialog may have stood long enough for the pack to be ordered elsewhere; a click would then claim instead.
        if (MonthGiftManager.GetIsMonthGiftHasBuy()) manager.SendToSdk(order);
        else if (!ordersPack) FallBack();
        else
        {
            // Cleared before the pack is bought, because that purchase is a payment of its own
            // which starts while this order is still open.
            manager.isStartPaying = false;
            MonthGiftManager.OnBuyMonthGiftButtonClick((granted, fromPurchase) =>
            {
                // A grant that did not come from a purchase has not paid for this order, so it
                // falls back like a failed one.
                if (granted && fromPurchase) manager.Close(order, PAYMENT_SUCCESS);
                else FallBack();
            }, order.Goods);
        }
    }

    void FallBack()
    {
        // Special users skip the question: a gift charge is cancelled, and another goes to the SDK
        // unless ShowChargeGiftUI takes it over.
        if (!manager.paymentSdk.IsSpecialUser)
        {
            var type = MonthGiftManager.MonthGiftType;
            var packId = MonthGiftManager.GetMonthGiftChargeId(type, -1);
            MonthGiftManager.CallBuyOriChargeConfirm(order.RequestCode, type, order.Charge, manager.getChargeItem(packId) ?? new() { chargeId = packId }, GoOn);
        }
        else if (order.Charge.isGift > 0) GoOn(false);
        else if (!offers.ShowChargeGiftUI(order)) GoOn(true);
    }

    void GoOn(bool confirmed)
    {
        if (confirmed) manager.SendToSdk(order);
        else manager.Cancel(order, PAYMENT_FAILED);
    }
}
