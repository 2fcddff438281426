using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Asks the player before the payment manager buys missing coins or diamonds for money. Every request is answered once.</summary>
public sealed class CostCurrencyListener : OnCostCurrencyListener
{
    public void OnCost(int reqCode, ItemID itemId, int requestCount, string message, CallBack_Void_B onResult)
    {
        var app = DataController.instance!;
        if (!app.IsShowCostCurrencyConfirm()) onResult(true);
        else if (string.IsNullOrEmpty(message)) onResult(false);
        else if (reqCode == PayCodes.PAY_SHOP) onResult(true);
        else if (SDKManager.IsIos)
        {
            if (app.Is_NoCharge || itemId is ItemID.Diamond or ItemID.Coin) DialogUI_NoCharge.Show(itemId, null);
            onResult(false);
        }
        else Ask(itemId, message, onResult);
    }

    /// <summary>Only a China Telecom card pays from the dialog; everyone else is sent to the shop.</summary>
    static void Ask(ItemID itemId, string message, CallBack_Void_B onResult)
    {
        var paysHere = GameHelper.isCTChaneel;
        if (!paysHere) message = itemId == ItemID.Coin ? "金币不足，是否进入钻石商店购买？" : "钻石不足，是否进入钻石商店购买？";
        else if (message.IndexOf('费') is >= 0 and var at) message = message.Insert(at + 1, "\n");
        GameHelper.ShowDialogPanel(UIManager.instance, message, OnAnswer, true, DialogUI.OwnText, "去商店", true, itemId);

        void OnAnswer(bool isConfirmed)
        {
            onResult(isConfirmed && paysHere);
            if (isConfirmed && !paysHere) ShopUI.Show(null, true);
        }
    }
}
