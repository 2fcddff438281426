using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

/// <summary>The entries of the purchase flow. A callback is called once, after the grant, and not at all when the purchase fails.</summary>
public static partial class GameHelper
{
    const string NoIntent = "GameHelper:sendPayLog-----支付失败-----LogSender发送失败";

    /// <summary>Unlocks or upgrades a thing at the price that its row names for that.</summary>
    public static void dealPay(IPayData payData, DealReason reason, PayPosCustom pos, CallBack_Void? callback, int reqCode = -1)
    {
        EngineLog.Info("dealPay1");
        if (reason == DealReason.Other) EngineLog.Error(NoIntent);
        var (payID, toLevel) = reason switch
        {
            DealReason.QuickUpgrade => (payData.getPayConfigIDQuickUpgrade(), payData.getMaxLevel()),
            DealReason.Upgrade => (payData.getPayConfigIDUpgradeByLevel(payData.Iitem.Level), payData.Iitem.Level + 1),
            DealReason.Unlock => (payData.getPayConfigIDUnlock(), payData.getMinLevel()),
            _ => (-1, -1),
        };
        EngineLog.Info("payID" + payID);
        dealPay(payID, payData, toLevel, reason, pos, callback, reqCode);
    }

    /// <summary>Unlocks or upgrades a thing at a price row of the caller's choice.</summary>
    public static void dealPay(int payID, IPayData? payData, int toLevel, DealReason reason, PayPosCustom pos, CallBack_Void? callback, int reqCode = -1)
    {
        sendPayLog(payData, toLevel, reason, pos);
        dealPay(PayConfigManager.getPayConfig(payID), reqCode, payData, toLevel, reason, callback, false);
    }

    /// <summary>Pays a price row that belongs to no thing, such as a ticket's; the callback grants what was bought.</summary>
    public static void dealPay(int payID, int tolevel, int payLog1, int payLog2, PayReason reason, PayPosCustom payPos, CallBack_Void? callback)
    {
        LogSender.SaveIntentPayInfo(reason, tolevel, payLog1, payLog2, (PayPos)payPos, "");
        EngineLog.Info("dealPay2");
        dealPay(PayConfigManager.getPayConfig(payID), null, tolevel, DealReason.Other, callback, false);
    }

    /// <summary>Pays a price row without a record of the intent.</summary>
    public static void dealPay(PayConfigItem? payItem, IPayData? payData, int toLevel, DealReason reason, CallBack_Void? callback, bool force) =>
        dealPay(payItem, -1, payData, toLevel, reason, callback, force);

    /// <summary>Pays a price row without a record of the intent. All other entries end here.</summary>
    /// <param name="toLevel">The level that the thing gets; without a thing, or for <see cref="DealReason.Other"/>, the id of the item to buy.</param>
    /// <param name="force">A price in money counts as paid.</param>
    public static void dealPay(PayConfigItem? payItem, int retCode, IPayData? payData, int toLevel, DealReason reason, CallBack_Void? callback, bool force)
    {
        if (payItem is null) return;
        var itemId = payData is null || reason == DealReason.Other ? toLevel : payData.Iitem.itemId;
        new Purchase(payItem, payData, itemId, toLevel, reason, callback).dealPayLogic(retCode, force);
    }

    static void sendPayLog(IPayData? payData, int toLevel, DealReason reason, PayPosCustom pos)
    {
        if (payData is null || reason == DealReason.Other)
        {
            LogSender.SaveIntentPayInfo(PayReason.Buy, -1, -1, -1, (PayPos)PayPosCustom.UnDefine, "");
            EngineLog.Info(NoIntent);
            return;
        }
        var item = payData.Iitem;
        LogSender.SaveIntentPayInfo(
            reason == DealReason.Unlock ? PayReason.Buy : PayReason.Upgrade_Role,
            item.itemId, reason == DealReason.QuickUpgrade ? item.Level : toLevel, -1, (PayPos)pos, "");
    }
}
