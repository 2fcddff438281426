using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A request to buy missing fragments: their item, the price row of one, and how many.</summary>
public sealed record FragmentBuyData(int buyItemId, int FragmentPayconfigId, int FragmentCount)
{
    PayConfigItem? UnitPrice => PayConfigManager.getPayConfig(FragmentPayconfigId);

    /// <summary>0 where the row has neither a coin nor a diamond price.</summary>
    public int TotalPrice => FragmentCount * (UnitPrice?.CurrencyPrice?.Amount ?? 0);

    /// <summary>Buys the fragments for diamonds, which are topped up with money first when they are short.</summary>
    /// <param name="bought">Runs after the grant, however late a payment is answered.</param>
    public void Buy(Action bought)
    {
        if (UnitPrice is not { } row || TotalPrice <= 0) return;
        var currency = row.priceInDiamond > 0 ? ItemID.Diamond : ItemID.Coin;
        if (ItemManager.CountOf(currency) < TotalPrice) TopUp.Start(currency, TotalPrice, currency == ItemID.Diamond ? Exchange : null);
        else Exchange();

        void Exchange()
        {
            if (!ItemManager.instance!.UseItem(currency, TotalPrice)) return;
            Panels.Tip("购买成功！");
            ItemManager.instance.AddItem(buyItemId, FragmentCount);
            bought();
        }
    }
}
