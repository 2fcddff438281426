namespace Scamper.Game.Store;

/// <summary>The request codes that purchases pass to the payment layer.</summary>
public static class PayCodes
{
    public const int PAY_RESURRECT = 30, PAY_RESURRECT_DIAMOND = 34, PAY_BUY_PROP = 40, PAY_GIFT_BOX = 50, PAY_LOTTERY = 130, PAY_SKILL = 150;

    /// <summary>A purchase in a shop, which needs no confirmation of its cost.</summary>
    public const int PAY_SHOP = 100;

    public const int PAY_PET_MODULES = 170, PAY_PET_MODULES_END = 220;
    public const int PAY_BUY_EGG_NORMAL = 170, PAY_BUY_FOOD1 = 171, PAY_BUY_FOOD2 = 172, PAY_BUY_PET_NET = 173;
    public const int PAY_EVOLUE_PET = 174, PAY_EVOLUE_PET_SUPER = 175, PAY_BUY_EGG_Super = 176;

    public const int PAY_GAME_LEVEL_MODULES = 230, PAY_GAME_LEVEL_MODULES_END = 250;
    public const int PAY_GAME_LEVEL_PHYSIC_COIN = 230, PAY_GAME_LEVEL_PHYSIC_DIAMOND = 231;
}
