namespace Scamper.Game.App;

/// <summary>What a new player is given, each gift once.</summary>
public sealed class FirstStartGifts : Component
{
    const string PartyGoodsKey = "WINTER_PARTY_DISPLAY_ITEM_INDEX";

    /// <summary>Gifts that share a key are granted together.</summary>
    public List<Gift> gifts = [];

    /// <summary>The exchange goods that the winter party shows first.</summary>
    public int[] partyGoods = [];

    public sealed class Gift
    {
        /// <summary>The stored flag that says that the gift was granted.</summary>
        public string key = "";
        public int itemId, count;
    }

    public void Grant()
    {
        foreach (var gift in gifts.FindAll(gift => Settings.GetInt(gift.key) == 0))
        {
            ItemManager.instance!.AddItem(gift.itemId, gift.count);
            Settings.SetInt(gift.key, 1);
        }
        if (Enumerable.Range(0, partyGoods.Length).Any(place => PlayerUtils.GetInt(PartyGoodsKey + place, -1) != -1)) return;
        foreach (var (place, goods) in partyGoods.Index()) PlayerUtils.Save(PartyGoodsKey + place, goods);
    }
}
