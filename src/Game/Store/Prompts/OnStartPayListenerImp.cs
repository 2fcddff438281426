using Scamper.Game.App;
using Scamper.Game.Platform;

namespace Scamper.Game.Store;

/// <summary>Words the second confirmation that the payment layer asks for before a special user's payment.</summary>
public sealed class OnStartPayListenerImp : OnStartPayListener
{
    /// <summary>The item for which the purchase flow is about to buy missing currency. It holds for the next confirmation only.</summary>
    static int? SpecialUser_BuyItemID;

    public static void SetShowSpecialUserBuyItem(int itemId, DealReason reason) => SpecialUser_BuyItemID = itemId;

    [GameStart]
    internal static void InitShowSpecialUserBuyItem() => SpecialUser_BuyItemID = null;

    public bool OnStart(int chargeId, Action<bool, bool> callback) => false;

    public bool OnShowGift(int chargeId, string title, string message, Action<bool> callback)
    {
        DataController.instance!.IsShowIOSPaymentLoading(false);
        if (PaymentManager.instance.getChargeItem(chargeId) is not { } charge) return false;
        var text = "";
        var goods = Goods.NamedIn(charge.desc);
        if (SpecialUser_BuyItemID is { } itemId)
        {
            var currency = Array.Find(["钻石", "金币"], (string word) => charge.desc.Contains(word));
            text = $"兑换{ItemManager.instance!.GetItem(itemId).name}{currency}不足\n";
        }
        else charge.desc = goods;
        DialogUISpecial.Show(title, $"{text}花费{PriceTexts.GetChinesePrice(charge.money)}购买{goods}", callback);
        InitShowSpecialUserBuyItem();
        return true;
    }

    public void ShowLittleChargeGift() { }
}
