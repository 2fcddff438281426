using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A row of "FragmentExchangeConfig": a reward that is traded for fragments through the purchase flow.</summary>
public sealed class FragmentExchangeData : IPayData
{
    public int id, itemID;
    public string rewardIcon = "";
    public int rewardCount, fragmentID;
    public string fragmentIcon = "";

    /// <summary>The fragments that the exchange screen shows. The price row holds those that are taken.</summary>
    public int exchangePrice;

    /// <summary>1 where the row can be exchanged only once.</summary>
    public int isOnce;

    public int unlockPayconfigId;

    public Item Iitem => ItemManager.instance!.GetItem(itemID);

    public void dealSuccess(DealReason reason, int toLevel)
    {
        if (reason is DealReason.Upgrade or DealReason.QuickUpgrade) EngineLog.Error("wrong  ");
        if (reason != DealReason.Unlock) return;
        ItemManager.instance!.AddItem(itemID, rewardCount);
        Panels.Tip($"恭喜获得：{Iitem.name} x{rewardCount}");
    }

    public int getPayConfigIDUnlock() => unlockPayconfigId;

    public int getPayConfigIDUpgradeByLevel(int level) => 0;

    public int getPayConfigIDQuickUpgrade() => 0;

    public int getMaxLevel() => 1;

    public int getMinLevel() => 1;

    public bool isGet() => Iitem.Count > 0;
}
