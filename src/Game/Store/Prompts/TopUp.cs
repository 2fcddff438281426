using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Buys missing coins or diamonds with money, for the prompts that take their price themselves.</summary>
public static class TopUp
{
    /// <param name="bought">Runs when the currency has arrived, however late.</param>
    public static void Start(ItemID currency, int amount, Action? bought)
    {
        LogSender.SaveIntentPayInfo(PayReason.Buy, (int)currency, 1, amount, (PayPos)PayPosCustom.选择购买提示界面, "");
        PaymentManager.instance.StartBuyItem(-1, (int)currency, amount, (isPaid, _, _) =>
        {
            if (isPaid) bought?.Invoke();
        });
    }
}
