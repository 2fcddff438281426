namespace Scamper.Game.Core;

/// <summary>Items that the code names. Any row of the table "items" is an item, so other numbers are valid too; a name that ends in
/// "Start", like <see cref="Pet1"/> and <see cref="Role1"/>, is the first of a range.</summary>
public enum ItemID
{
    None = 0, Diamond = 1, Coin = 2, Shield = 3, DoubleCoin = 4, Melon = 5, Peach = 6, StartFly = 8, Apple = 9, Honey = 10,
    Pet_Skill = 11, Magnet = 20, RideShard = 21,

    PetXiaobai = 30, Pet1 = 31, Pet2, Pet3, PetMax = 49,
    Suipian1 = 51, Suipian2, Suipian3, Suipian4, Suipian5, Suipian6, Suipian7, Suipian8, Suipian9, Suipian10,
    PetNet = 70, Fish1, Fish2, Fish3, Fish4, Fish5, Fish6,

    Role1 = 100, Role2, Role3, Role4, Role5, Role6,
    RolePackage = 122, PetPackage = 123, RiderPackage = 130, WeaponPackage = 131, TimeLimitedPackage = 132,
    Skill = 150, ToyCard1 = 201, ToyCard2, ToyCard3, ToyCard4, Physical = 240,

    // Gift packs.
    AppleGift = 301, HoneyGift, ZhuanshuGift, FightGift, LimitGift, FeedPetGift, LuxuryFeedGift, ShoesGift, PropGift, RoleGift,
    CUPayMonthly, SuperFavorableGift = 315, CMPayMonthly = 317, WaterGift = 325, FertilizeGift,

    Resurrect = 800, Lottery, Free_Game, VIP, Level_Star, Car, Boomb, Grass, Time, Oil = 820,
    Equip_Start = 850, Skin_Start = 900, Rider_Start = 930, Snow_Board = 960,
    DoubleAttack = 1000, HpRecover, YiJiBiSha, PAOZHU, ReelStart = 1020,

    FragmentStart = 1040, SnowMan, Water, Fertilize, Hammer, whiteCard, RedCard, LotteryTicket, WorldCupTicket, ResurrectionTicket,
    WeaponStart = 1100, GameLevel = 1150, Egg = 1160, CollectAllCard = 1200, Coupon_5 = 1300, Coupon_15, Coupon_30, ShoesStart = 1500,
}
