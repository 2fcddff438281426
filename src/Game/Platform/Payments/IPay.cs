namespace Scamper.Game.Platform;

/// <summary>The seam between <see cref="PaymentSDK"/> and the payment SDK. The result of a charge comes as a message to <see cref="JavaInterface"/>.</summary>
public abstract class IPay
{
    /// <summary>Whether a charge would get a result at all.</summary>
    public abstract bool CanCharge { get; }

    public abstract void doInitPayment();

    public virtual void InitOperator() { }

    public virtual void SetMobileNet(bool isOpen) { }

    public virtual void startPayment(int _chargeIndex) { }

    public virtual void exitGame() { }

    public virtual bool haveMoreGame() => false;

    public virtual void startMoreGame() { }

    public virtual bool isMusic() => true;

    public virtual string getAbout() => "";

    public virtual string getHelp() => "";

    public virtual bool isCTCard() => false;

    public virtual bool IsCMUser() => false;

    public virtual bool isCUCard() => false;

    public virtual string GetPhoneCardSymbol() => "";

    public virtual void StartLargePayment(int chargeId, string channel) { }

    public virtual bool HasLargeCharge() => false;

    public virtual string GetBwcCode() => "0";

    public virtual bool GetMonthlyStatus() => false;

    public virtual void SetOrderGoods(string goods) { }
}
