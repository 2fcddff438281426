using static Scamper.Game.Platform.PaymentResultCode;

namespace Scamper.Game.Platform;

/// <summary>The questions that may stand between a request and the SDK. They are asked only while <see cref="PaymentManager.keepSpecialFunc"/> is on.</summary>
sealed class PayOffers(PaymentManager manager)
{
    /// <summary>The request code of a purchase that wants no second confirmation.</summary>
    public const int NoConfirmation = -999;

    /// <summary>A cancelled charge below this price in yuan brings no small gift.</summary>
    const float SmallGiftFrom = 1;

    public OnStartPayListener? mPayListener;
    public OnCostCurrencyListener? mCostCurrencyCallback;

    /// <summary>Asks before money buys coins or diamonds. True if the order now waits for the answer.</summary>
    public bool AskSecondConfirmation(PayOrder order, int wanted)
    {
        if (order.Entry is not { type: ChargeType.ITEM, itemId: (int)ItemID.Diamond or (int)ItemID.Coin } entry) return false;
        var serverSwitch = GameDataManager.getVali(G_DataType.Need_Confirm_Currency);
        if (serverSwitch == 0) Log.d("服务器控制不显示二次确认框");
        if (order.RequestCode == NoConfirmation) Log.d("请求吗为-999不显示二次确认框");
        if (mCostCurrencyCallback is null) Log.d("没有注册二次确认框回调");
        if (!PaymentManager.keepSpecialFunc || serverSwitch != 1 || manager.paymentSdk.IsSpecialUser) return false;
        if (order.RequestCode == NoConfirmation || mCostCurrencyCallback is null) return false;

        var name = Inventory.Items.GetItem(entry.itemId).name;
        var answered = false;
        var question = $"{name}不足，是否花费{order.Charge.money}元购买{order.Charge.count}{name}";
        mCostCurrencyCallback.OnCost(order.RequestCode, (ItemID)entry.itemId, wanted, question, yes =>
        {
            Log.d($"OnCost:{yes}");
            if (answered || order.Closed) return;
            answered = true;
            if (yes && manager.CheckCanPay()) manager.Begin(order);
            else manager.Cancel(order, PAYMENT_CANCEL);
        });
        return true;
    }

    /// <summary>True if the pay listener has taken the order over and will answer.</summary>
    public bool RunStartHooks(PayOrder order)
    {
        if (!PaymentManager.keepSpecialFunc || mPayListener is null) return false;
        if (IsNeedShowChargeGiftUI(order.Charge.isGift > 0)) return ShowChargeGiftUI(order);
        return mPayListener.OnStart(order.Charge.chargeId, (isContinue, isGet) =>
        {
            if (!isGet) GoOn(order, isContinue);
            else if (order.SentInFrame is null) manager.Close(order, PAYMENT_SUCCESS);
        });
    }

    public bool IsNeedShowChargeGiftUI(bool isGiftCharge) =>
        !isGiftCharge && manager.paymentSdk.IsSpecialUser && !VantoroManager.instance.vantoroSDK.IsForceValidateUIChannel;

    public void OfferSmallGift(chargeConfig cancelled)
    {
        if (cancelled.money >= SmallGiftFrom && manager.paymentSdk.NeedShowSmallGiftPush) mPayListener?.ShowLittleChargeGift();
    }

    /// <summary>True if the confirmation is shown.</summary>
    public bool ShowChargeGiftUI(PayOrder order)
    {
        var charge = order.Charge;
        return mPayListener?.OnShowGift(charge.chargeId, charge.desc, $"点击即为二次确认,花费{charge.money}元购买{charge.desc}", yes => GoOn(order, yes)) == true;
    }

    void GoOn(PayOrder order, bool yes)
    {
        if (yes) manager.SendToSdk(order);
        else manager.Cancel(order, PAYMENT_NORESULT);
    }
}
