namespace Scamper.Game.Platform;

/// <summary>Purchases that the operations SDK offers on its pages. Each keeps its own reward and callback.</summary>
sealed class Discounts
{
    sealed class Purchase(string goods, CallBack_Void_B? callback)
    {
        CallBack_Void_B? waiting = callback;

        public void OnPayResult(bool result, int chargeId, int count)
        {
            if (result) OrderGoods.Grant(goods);
            Report(result);
        }

        public void Report(bool result)
        {
            (var once, waiting) = (waiting, null);
            once?.Invoke(result);
        }
    }

    Purchase? latest;

    /// <summary>Starts the payment that a message with "chargeId" and "data" describes. One that can't be read is dropped. Without "data", the
    /// reward, it sells what the charge does.</summary>
    public void DealDiscount(string data, CallBack_Void_B? callback)
    {
        var offer = JsonExtension.ParseObject(data);
        if (offer?["chargeId"].AsInt() is not { } chargeId) return;
        if (offer["reqCode"] is { } reqCode && reqCode.AsInt() is null) return;
        var goods = offer.optString("data") is { Length: > 0 } reward ? reward : $"{chargeId}";
        var purchase = new Purchase(goods, callback);
        if (PaymentManager.instance.CheckCanPay())
        {
            latest = purchase;
            LogSender.SaveIntentPayInfo(PayReason.Buy, -1, -1, -1, PayPos.AD, "");
        }
        PaymentManager.instance.StartPayment(chargeId, -1, purchase.OnPayResult, goods);
    }

    /// <summary>Answers the caller of the latest discount now, without granting anything.</summary>
    public void FeedBackPayResult(bool result) => latest?.Report(result);
}
