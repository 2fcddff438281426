using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>The fee of one kind of single PK, and the stored mark that it has been paid. One fee buys one run.</summary>
public sealed class DuelEntry
{
    public ChallengeType type;
    public ItemID currency;
    public int fee;

    /// <summary>The key of the mark.</summary>
    public string key = "";

    public bool IsPaid { get => Settings.GetInt(key) == (int)type; set => Settings.SetInt(key, value ? (int)type : 0); }

    /// <summary>Takes the fee unless it is paid. A player who lacks it is offered the currency, and has to press again.</summary>
    public bool Pay()
    {
        if (IsPaid) return true;
        LogSender.SaveIntentPayInfo(PayReason.Buy, (int)currency, 1, fee, (PayPos)PayPosCustom.选人界面, "");
        if (ItemManager.instance!.UseItem(currency, fee)) IsPaid = true;
        else PaymentManager.instance.StartBuyItem(-1, (int)currency, fee, null);
        return IsPaid;
    }
}
