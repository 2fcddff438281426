using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>Cans or fertiliser, and the ways to get more: a pack for diamonds, or some for videos.</summary>
/// <param name="ShopPriceRow">The price row that the shop holds the player's diamonds against. It pays by the pack's own.</param>
/// <param name="VideoKey">The stored count of the videos watched towards the next reward.</param>
public sealed record TreeSupply(ItemID Item, string Name, ItemID PackItem, int ShopPriceRow, string VideoKey)
{
    public static readonly TreeSupply Water = new(ItemID.Water, "水壶", ItemID.WaterGift, 120, "WateringChangeTimes");
    public static readonly TreeSupply Fertilizer = new(ItemID.Fertilize, "化肥", ItemID.FertilizeGift, 121, "FertilizeChangeTimes");

    public static readonly TreeSupply[] Both = [Water, Fertilizer];

    public GiftAttr? Pack => GiftManager.PackOf(PackItem);

    public int VideosWatched => PlayerUtils.GetInt(VideoKey, 0);

    static int Diamonds => ItemManager.CountOf(ItemID.Diamond);

    public static int PriceOf(int priceRow) => PayConfigManager.getPayConfig(priceRow)?.priceInDiamond ?? 0;

    /// <summary>Counts a video, and grants the reward when enough have been watched.</summary>
    public void CountVideo(int videosNeeded, int reward)
    {
        var isDue = VideosWatched + 1 >= videosNeeded;
        PlayerUtils.Save(VideoKey, isDue ? 0 : VideosWatched + 1);
        if (!isDue) return;
        ItemManager.instance!.AddItem(Item, reward);
        Panels.Tip($"恭喜获得 {Name} x{reward}");
    }

    /// <summary>A player who is short is sold diamonds only, and has to ask for the pack again.</summary>
    public void BuyInShop(CallBack_Void bought)
    {
        var price = PriceOf(ShopPriceRow);
        if (Diamonds < price) TopUp.Start(ItemID.Diamond, price, null);
        else if (Pack is { } pack) Pay(pack, bought);
    }

    /// <summary>A player who is short is sold diamonds, which then pay for the pack.</summary>
    public static void BuyWithTopUp(GiftAttr pack, CallBack_Void bought)
    {
        var price = PriceOf(pack.unlockPayID);
        if (Diamonds >= price) Pay(pack, bought);
        else TopUp.Start(ItemID.Diamond, price, () =>
        {
            if (!ItemManager.instance!.UseItem(ItemID.Diamond, price)) return;
            Panels.Tip("购买成功！");
            pack.dealSuccess(DealReason.Unlock, -1);
            bought();
        });
    }

    static void Pay(GiftAttr pack, CallBack_Void bought) => GameHelper.dealPay(pack, DealReason.Unlock, PayPosCustom.宠物食品界面, bought, PayCodes.PAY_SHOP);
}
