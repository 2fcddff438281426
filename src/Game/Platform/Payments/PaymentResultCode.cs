namespace Scamper.Game.Platform;

/// <summary>The results of a payment. Every code but <see cref="PAYMENT_SUCCESS"/> is a failure.</summary>
public static class PaymentResultCode
{
    public const int PAYMENT_SUCCESS = 1, PAYMENT_FAILED = 2, PAYMENT_NORESULT = -1;

    /// <summary>The player declined the game's own confirmation.</summary>
    public const int PAYMENT_CANCEL = -9;

    /// <summary>The player cancelled on the payment page.</summary>
    public const int PAYMENT_OPERATORE_CANCEL = 4;
}
