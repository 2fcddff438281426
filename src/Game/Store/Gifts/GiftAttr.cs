using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>A row of "GiftConfig": a pack that the purchase flow sells and that grants its own contents.</summary>
public sealed class GiftAttr : IPayData
{
    const int FootballPack = 324;

    /// <summary>The pack's own item, which counts its purchases.</summary>
    public int itemID;

    public int unlockPayID;
    public string packageTag = "";

    /// <summary>1 where the contents are bare item ids, each owned exactly once afterwards; otherwise they are pairs such as "9_60".</summary>
    public int isGiftItemOnce;

    /// <summary>The contents, joined by ",", and those of the first purchase of a carrier's monthly pack.</summary>
    public string GiftContent = "", GiftFirstBuy = "";

    public int isBuyOnce;

    public Item Iitem => ItemManager.instance!.GetItem(itemID);

    public (int Id, int Count)[] m_GiftContents { get; private set; } = [];

    public void init() => m_GiftContents =
        isGiftItemOnce == 1 ? [.. NumberText.Fields(GiftContent, fallback: -1, ',').Select(id => (id, 1))] : NumberText.Pairs(GiftContent, fallback: -1);

    public void dealSuccess(DealReason reason, int toLevel)
    {
        if (reason != DealReason.Unlock || m_GiftContents.Length == 0) return;
        var items = ItemManager.instance!;
        var tip = Goods.TipFor(m_GiftContents);
        foreach (var (id, count) in m_GiftContents)
            if (isGiftItemOnce == 1) items.Own(id);
            else items.AddItem(id, count);
        items.AddItem(itemID, 1);
        if (itemID == FootballPack) UIManager.instance?.ShowAlertTip(tip, 1, 1, new(0, -200, 0), Vector3.Zero, new(0, 400, 0));
        else Panels.Tip(tip);
    }

    public int getPayConfigIDUnlock() => unlockPayID;

    public int getPayConfigIDUpgradeByLevel(int level) => throw new NotSupportedException("A gift pack has no levels");

    public int getPayConfigIDQuickUpgrade() => throw new NotSupportedException("A gift pack has no levels");

    public int getMaxLevel() => 2;

    public int getMinLevel() => 1;

    public bool isGet() => Iitem.Count > 0;
}
