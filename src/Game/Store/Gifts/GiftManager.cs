using Scamper.Game.Progression;

namespace Scamper.Game.Store;

/// <summary>The catalogue of gift packs. A reload replaces and adds rows, but drops none.</summary>
public sealed class GiftManager() : Catalogue<GiftAttr>(GIFTCONFIGNAME)
{
    public const string GIFTCONFIGNAME = "GiftConfig";

    public static GiftManager? instance;

    readonly Dictionary<int, GiftAttr> m_DicGiftAttr = [];

    protected override void OnCreated() => instance = this;

    protected override void Take(List<GiftAttr> rows)
    {
        foreach (var row in rows)
        {
            row.init();
            m_DicGiftAttr[row.itemID] = row;
        }
    }

    public GiftAttr? GetGiftAttrBuyItemID(int id)
    {
        if (m_DicGiftAttr.TryGetValue(id, out var pack)) return pack;
        EngineLog.Error($"Gift:{id}does not exit,please check your giftID");
        return null;
    }

    public static GiftAttr? PackOf(int item) => instance!.GetGiftAttrBuyItemID(item);

    public static GiftAttr? PackOf(ItemID item) => PackOf((int)item);

    public void CreateGiftXml() =>
        WriteSample(new GiftAttr { itemID = (int)ItemID.AppleGift, unlockPayID = 56, packageTag = "Gift_Apple", GiftContent = "9_60" });
}
