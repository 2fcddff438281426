namespace Scamper.Game.Ads;

/// <summary>The positions of the rewarded videos. The advert configuration and the records name them by these numbers.</summary>
public static class VideoPos
{
    public const int SuperGift = -1, TryOut = -1, HubDiamonds = -2, DailyDiamonds = -3, Shop = -4, Revive = -5, AllCards = -6, Hatching = -8;
    public const int Apples = -9, Honey = -10, ShopGifts = -11, Shortage = -12, QuickHatch = -13, LightUp = -15, PetGift = -16, ReviveGift = -17;
    public const int Hammer = -19, FreeShoes = -20, CoinBox = -21, Watering = -22, StartFlight = -23, LongerProp = -24;
}

/// <summary>The sites at which screens ask for an interstitial.</summary>
public static class AdSite
{
    public const int Menu = 1, Pause = 2, Hub = 3, Result = 4, Pets = 5, Shoes = 6;
}
