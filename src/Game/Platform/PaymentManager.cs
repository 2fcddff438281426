namespace Scamper.Game.Platform;

/// <summary>Through this component runs every purchase for real money.</summary>
public sealed class PaymentManager : Component
{
    public static PaymentManager? instance;

    public PaymentSDK? paymentSdk;

    protected override void OnCreated() => instance = this;
}
