/*
 * Turns what the player lacks into priced offers, and presses through the cheapest again and
 * again. Offers reads the roles, shoes and pets as they stand, Price gives the coins, and an offer
 * carries the presses that fulfil it. InHub builds the offers anew after each purchase, because a
 * purchase changes both the coins and what is left to buy. When the coins no longer suffice, it
 * picks the role to run with, and CoinBonus breaks ties.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>Buys the cheapest next thing for as long as the coins last, and then picks the role with the most lives: among
/// equals, the one that brings the most coins.</summary>
public sealed class Shopping : Habit
{
    public override string Source => "shopping";

    /// <summary>
    /// Comes after TendingPets, whose order is 10, so food bought here is eaten on a later visit to
    /// the hub.
    /// </summary>
    public override int Order => 20;

    public override void InHub(Round round)
    {
        // If the cheapest is too dear, so is the rest. With 300 coins and offers at 200 and 250,
        // the first is bought and the loop ends with 100 left. A purchase has to lower the coins
        // or take away its offer, or the loop would not end.
        while (Offers(round).MinBy(offer => offer.Coins) is { } cheapest && cheapest.Coins <= Owned(ItemID.Coin))
        {
            cheapest.Buy();
            round.CloseAllAbove(UIPanelNames.ROLEUI);
        }
        // The level decides, and the coin bonus counts only between equal levels. At least one
        // role must be owned, or there is nothing to pick.
        round.ToRole(RoleManager.instance!.Rows.Where(role => role.isGet()).MaxBy(role => (role.Level, CoinBonus(role)))!.itemId);
    }

    /// <summary>
    /// The role's shoes add their bonus only once they are owned.
    /// </summary>
    static float CoinBonus(RoleAttr role)
    {
        var bonus = AdditionManager.instance!.GetRoleADD(role.itemId, AdditionType.金币);
        return ShoesManager.instance!.Find(role.shoesID) is { } pair && pair.isGet()
            ? bonus + AdditionManager.instance.GetShoesADD(pair.itemId, AdditionType.金币)
            : bonus;
    }

    static IEnumerable<Offer> Offers(Round round)
    {
        foreach (var role in RoleManager.instance!.Rows)
        {
            if (!role.isGet()) yield return RoleOffer(round, role);
            else if (!role.IsAtMaxLevel) yield return new(Price(role.NextLevelPayId), () => RaiseRole(round, role));
        }
        // Shoes are on offer only when their role is owned.
        foreach (var pair in ShoesManager.instance!.Rows.Where(pair => RoleManager.instance.Find(pair.roleId)!.isGet()))
        {
            if (!pair.isGet()) yield return new(Price(pair.unlockPayconfigId), () => round.ToShoes(pair).Press(nameof(ShoesUI.OnClickBuyBtn)));
            else if (!pair.IsAtMaxLevel)
                yield return new(Price(pair.getPayConfigIDUpgradeByLevel(pair.Level)), () => round.ToShoes(pair).Press(nameof(ShoesUI.OnClickUpgradeBtn)));
        }
        foreach (var pet in PetManager.instance!.Rows)
        {
            // Food is offered only while none is left. Several pets may ask for the same pack, but
            // once it is in stock the next round of offers leaves it out.
            var state = new PetCare(pet).State;
            if (!pet.isGet()) yield return new(Price(pet.unlockPayconfigId), () => round.PressOnCard(pet.itemId, nameof(PetUIItem.OnClickBuyPetBtn)));
            else if (state == HatchState.HatchingStageTwo && Owned(ItemID.Honey) == 0)
                yield return Food(round, ItemID.HoneyGift, nameof(PetFoodShopUI.OnClickBuyHoneyGift));
            else if (state == HatchState.HatchConfirmed && !pet.IsAtMaxLevel && Owned(ItemID.Apple) == 0)
                yield return Food(round, ItemID.AppleGift, nameof(PetFoodShopUI.OnClickBuyAppleGift));
        }
    }

    /// <summary>Fruit pays only through the start button's prompt, which begins a run that the bot then leaves.</summary>
    static Offer RoleOffer(Round round, RoleAttr role) =>
        PayConfigManager.getPayConfig(role.unlockPayconfigId) is { priceInFragment: > 0 } row && Owned((ItemID)row.buyInFragmentId) >= row.priceInFragment
            ? new(0, () => round.ToRole(role.itemId).Press(nameof(RoleUI.OnClickStartEndlessGame)).Press(nameof(NeedBuyTipUI.OnClickConfirmBtn))
                .WaitFor("the run", () => Master.gameState == GameState.Running).Die().GiveUp().Again())
            : new(Price(role.unlockPayconfigId), () => round.ToRole(role.itemId).Press(nameof(RoleUI.OnClickBuyBtn)));

    static void RaiseRole(Round round, RoleAttr role) =>
        round.ToRole(role.itemId).Press(nameof(RoleUI.OnClickUpgradeBtn)).Press(nameof(RoleUpgradeUI.OnClickUpgradeBtn));

    /// <summary>
    /// The price is read when the offer is made; the presses wait until it is bought.
    /// </summary>
    static Offer Food(Round round, ItemID pack, string operation) => new(
        Price(GiftManager.instance!.GetGiftAttrBuyItemID((int)pack)!.unlockPayID),
        () => round.Press(nameof(HubEntries.OnClickPetBtn)).CloseAllAbove(UIPanelNames.PETUI).Press(nameof(PlayerHoneyAndAppleUI.OnClickAdd)).Press(operation));

    /// <summary>The bot spends no diamonds.</summary>
    static int Price(int payId) => PayConfigManager.getPayConfig(payId) is { priceInDiamond: 0 } row ? row.priceInCoin : int.MaxValue;

    sealed record Offer(int Coins, Action Buy);
}
