namespace Scamper.Game.Platform;

/// <summary>What the game asks of the payment SDK.</summary>
public sealed class PaymentSDK : Component
{
    /// <summary>Whether the SDK wants sound on. Without one nothing speaks against it.</summary>
    public bool isMusic() => true;
}
