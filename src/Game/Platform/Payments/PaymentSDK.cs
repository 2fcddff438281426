namespace Scamper.Game.Platform;

/// <summary>The facade of the payment SDK, which also knows the phone card, the help texts and the exit dialog.</summary>
public sealed class PaymentSDK : Component
{
    /// <summary>The answers that the editor gives in place of the SDK.</summary>
    public bool mIsSpecialUserPC, mNeedShowSmallGiftPushPC, mIsMonthlyStatusPC;

    public bool isHaveInternet => Device.HasNetwork();

    public bool CanCharge => Pay.CanCharge;

    public string BwcCode => Pay.GetBwcCode();

    public bool IsSpecialUser =>
        PaymentManager.keepSpecialFunc && ServerData.GetBoolParam("SpecialControl", true) && (Device.IsEditor ? mIsSpecialUserPC : BwcCode.Trim() == "1");

    public bool NeedShowSmallGiftPush =>
        PaymentManager.keepSpecialFunc && ServerData.GetBoolParam("issamllpaypush", false)
        && PaymentManager.instance.getChargeCount() <= 0 && (!Device.IsEditor || mNeedShowSmallGiftPushPC);

    public bool MonthlyStatus => Device.IsEditor ? mIsMonthlyStatusPC : Pay.GetMonthlyStatus();

    static IPay Pay => ServerLibControl.getPay();

    public void initPaymentSDK(Action<bool>? callback)
    {
        Owner.Survives = true;
        Pay.doInitPayment();
        callback?.Invoke(true);
    }

    public void InitOperator() => Pay.InitOperator();

    public void SetMobileNet(bool isOpen) => Pay.SetMobileNet(isOpen);

    /// <summary>Names what the next charge brings, for the report of an order that a restart has cut off.</summary>
    public void SetOrderGoods(string goods) => Pay.SetOrderGoods(goods);

    public void startPayment(int _chargeIndex)
    {
        PaymentManager.TellTriggered(_chargeIndex);
        Pay.startPayment(_chargeIndex);
    }

    public void StartLargePayment(int chargeId, string channel)
    {
        PaymentManager.TellTriggered(chargeId);
        Pay.StartLargePayment(chargeId, channel);
    }

    public bool HasLargeCharge() => Pay.HasLargeCharge();

    public void exitGame()
    {
        Settings.Save();
        Pay.exitGame();
    }

    public bool haveMoreGame() => Pay.haveMoreGame();

    public void startMoreGame() => Pay.startMoreGame();

    /// <summary>Whether the SDK wants the sound on.</summary>
    public bool isMusic() => Pay.isMusic();

    public string getAbout() => Pay.getAbout();

    public string getHelp() => Pay.getHelp();

    public bool isCTCard() => Pay.isCTCard();

    public bool IsCMUser() => Pay.IsCMUser();

    public bool isCUCard() => Pay.isCUCard();

    public string GetPhoneCardSymbol() => Pay.GetPhoneCardSymbol();
}
