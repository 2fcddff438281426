using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>A small and a large pack of one item, each with its price row in coins or diamonds.</summary>
public sealed record ChooseBuyData(int buyItemId, string describe, int cheapPayconfigId, int cheapCount, int expensivePayconfigId, int expensiveCount)
{
    /// <summary>Buys a pack. A player who is short is sold the currency instead, and has to ask for the pack again.</summary>
    /// <returns>Whether the pack has been bought.</returns>
    public bool DoBuy(int paycfgID, bool isCheap)
    {
        if (PayConfigManager.getPayConfig(paycfgID) is not { } row) EngineLog.Error("找不到计费点");
        else if (row.CurrencyPrice is not var (currency, price)) EngineLog.Error($"Wrong: the price row {paycfgID} has neither coins nor diamonds");
        else if (ItemManager.instance!.UseItem(currency, price))
        {
            Panels.Tip("购买成功！");
            ItemManager.instance.AddItem(buyItemId, isCheap ? cheapCount : expensiveCount);
            return true;
        }
        else TopUp.Start(currency, row.priceInLess, null);
        return false;
    }
}
