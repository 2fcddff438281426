using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A price that the role, shoes and pet screens take from the inventory themselves, without the purchase flow.</summary>
public readonly record struct LocalPrice(ItemID Currency, int Amount)
{
    /// <summary>The row's diamonds, else its coins; none where it has neither.</summary>
    public static LocalPrice? Of(int payId) => PayConfigManager.getPayConfig(payId) switch
    {
        { priceInDiamond: > 0 } row => new(ItemID.Diamond, row.priceInDiamond),
        { priceInCoin: > 0 } row => new(ItemID.Coin, row.priceInCoin),
        _ => null,
    };

    /// <summary>Takes the price and grants the thing in one step. A row without a local price does nothing.</summary>
    public static void Buy(IPayData thing, int payId, DealReason reason, int toLevel)
    {
        if (Of(payId)?.Pay() == true) thing.dealSuccess(reason, toLevel);
    }

    /// <summary>Takes the amount. A player who has less is offered the shop, and the result is false.</summary>
    public bool Pay()
    {
        if (ItemManager.instance!.UseItem(Currency, Amount)) return true;
        var question = Currency == ItemID.Diamond ? "钻石不足，是否打开商店购买钻石？" : "金币不足，是否打开商店购买金币？";
        GameHelper.ShowDialogPanel(UIManager.instance, question, OpenShopIf, false, DialogUI.NoPrice, "", true, ItemID.None);
        return false;
    }

    static void OpenShopIf(bool isConfirmed)
    {
        if (isConfirmed) ShopUI.Show(null, true);
    }
}
