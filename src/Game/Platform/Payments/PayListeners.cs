namespace Scamper.Game.Platform;

/// <summary>The screens' hooks before a charge goes to the SDK. True means that the hook has taken over and will answer through its callback.</summary>
public interface OnStartPayListener
{
    /// <param name="callback">Takes whether to go on with the charge, and whether the goods count as paid without one.</param>
    bool OnStart(int chargeId, Action<bool, bool> callback);

    bool OnShowGift(int chargeId, string title, string message, Action<bool> callback);

    /// <summary>Offers a small gift after a charge was cancelled on the payment page.</summary>
    void ShowLittleChargeGift();
}

/// <summary>Shows the second confirmation before money buys coins or diamonds. It may never answer.</summary>
public interface OnCostCurrencyListener
{
    void OnCost(int reqCode, ItemID itemId, int requestCount, string message, CallBack_Void_B onResult);
}
