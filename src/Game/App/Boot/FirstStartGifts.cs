using Scamper.Game.Activities;

namespace Scamper.Game.App;

/// <summary>What a new player is given, each gift once.</summary>
public sealed class FirstStartGifts : Component
{
    /// <summary>Gifts that share a key are granted together.</summary>
    public List<Gift> gifts = [];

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
        if (ExchangeOffers.AreUnset) ExchangeOffers.Reset();
    }
}
