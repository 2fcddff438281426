using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Sells a role that the player wants to run with: the prompt, then the purchase flow.</summary>
static class RolePurchase
{
    public static bool HasNetwork => PaymentManager.instance.paymentSdk.isHaveInternet;

    public static bool IsCarrierBuild => VantoroManager.instance.vantoroSDK.isOperators();

    /// <summary>The payment layer then asks by itself, so the hub does not.</summary>
    static bool PaymentConfirms => PaymentManager.instance.IsNeedShowChargeGiftUI(false);

    public static void Offer(RoleAttr role, CallBack_Void bought)
    {
        if (PaymentConfirms) Pay(role, bought);
        else NeedBuyTipUI.Show(role.itemId, role.unlockPayconfigId, isConfirmed =>
        {
            // An earlier payment can have brought the role while the prompt was open.
            if (isConfirmed && role.isGet()) bought();
            else if (isConfirmed) Pay(role, bought);
        });
    }

    static void Pay(RoleAttr role, CallBack_Void bought) => GameHelper.dealPay(role, DealReason.Unlock, PayPosCustom.选人界面, bought, -1);
}
