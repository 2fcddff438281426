using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Sells a role that the player wants to run with: the prompt that fits the role's prices, then the purchase flow.</summary>
static class RolePurchase
{
    public static bool HasNetwork => PaymentManager.instance.paymentSdk.isHaveInternet;

    public static bool IsCarrierBuild => VantoroManager.instance.vantoroSDK.isOperators();

    /// <summary>The payment layer then asks by itself, so the hub does not.</summary>
    static bool PaymentConfirms => PaymentManager.instance.IsNeedShowChargeGiftUI(false);

    public static bool HasTwoPrices(RoleAttr role) =>
        !PaymentConfirms && (SpecialRoleID)role.itemId is SpecialRoleID.Tobbin or SpecialRoleID.MonkeyKing or SpecialRoleID.KungfuMobble;

    public static void Offer(RoleAttr role, CallBack_Void bought)
    {
        if (PaymentConfirms) Pay(role, bought);
        else NeedBuyTipUI.Show(role.itemId, role.unlockPayconfigId, OnAnswer(role, bought), true);
    }

    /// <summary>The football button's prompt, which names the price that the purchase flow is going to take.</summary>
    public static void HandleTwoPriceRole(RoleAttr role, CallBack_Void bought)
    {
        if (PayConfigManager.getPayConfig(role.unlockPayconfigId) is not { } price) return;
        var isForCoins = role.itemId == (int)SpecialRoleID.KungfuMobble;
        if (isForCoins && !SDKManager.IsAndroid && !SDKManager.IsIos) return;
        var currency = ItemManager.instance!.GetItem(isForCoins ? (int)ItemID.Coin : price.buyInFragmentId);
        var amount = isForCoins && (SDKManager.IsAndroid || price.priceInFragment <= 0) ? price.priceInCoin : price.priceInFragment;
        var answer = OnAnswer(role, bought);
        if (currency.Count >= amount) NeedBuyTipUI.ShowSpecial(Question($"{amount}{currency.name}"), -1, answer, false);
        else if (isForCoins && SDKManager.IsAndroid) NeedBuyTipUI.ShowSpecial(Question($"{price.priceInMoney}元"), role.unlockPayconfigId, answer, false);
        else NeedBuyTipUI.Show(role.itemId, role.unlockPayconfigId, answer, false);

        string Question(string cost) => $"尚未购买{role.Iitem.name}，是否花费{cost}立即购买？";
    }

    static CallBack_Void_B OnAnswer(RoleAttr role, CallBack_Void bought) => isConfirmed =>
    {
        // An earlier payment can have brought the role while the prompt was open.
        if (isConfirmed && role.isGet()) bought();
        else if (isConfirmed) Pay(role, bought);
    };

    static void Pay(RoleAttr role, CallBack_Void bought) => GameHelper.dealPay(role, DealReason.Unlock, PayPosCustom.选人界面, bought, -1);
}
