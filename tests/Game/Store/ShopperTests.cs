using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>Presses every button that may cost something. <c>./bench soak</c> does so on all views, with an empty and with a full purse.</summary>
public sealed class ShopperTests
{
    /// <summary>A view of each way to spend coins and diamonds.</summary>
    static readonly string[] Spending =
    [
        "ChallengeUI", "ChooseBuyTipUI", "CompetitionUI", "FragmentBuyTipUI", "GiftSpecialRoleUI-monthly", "GiftWorldCupRoleUI", "LotteryUI",
        "PetFoodShopUI", "PetUI-offer2", "PlantingBuyUI", "RedPacketUI-role", "ResurrectionWorldCupUI", "RoleUpgradeUI", "ShoesUI-1500",
        "ShopUI-props-default", "WateringShopUI",
    ];

    public static TheoryData<string> Phones => [.. Case.All<ShoppingCase>().Select(row => row.Phone)];

    [Theory, Slow]
    [MemberData(nameof(Phones))]
    public void EveryPaymentBringsSomething(string phone) =>
        Assert.Empty(new ShoppingCase(phone).Views.SelectMany(view => Shopper.Visit(view, isRich: false)));

    [Fact]
    public void EverythingThatIsTakenWasNamedOnTheScreen() =>
        Assert.Empty(Spending.SelectMany(name => Shopper.Visit(Shopper.Views.Single(view => view.Name == name), isRich: true)));
}
