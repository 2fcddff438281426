/*
 * Builds the cases that test pets, shoes, roles, cards and achievements with only the managers
 * loaded and no run played. Their WayIn calls Stock, which gives the player known counts and pets
 * in known states for the trades and checks to rely on. A monkey case opens a random screen
 * whenever no panel is on top, and its MustHold looks for a fault. A kill case makes one trade,
 * and its MustHold compares the goods with the balance. What a check has to remember lives in
 * locals that the case's lambdas share, and WayIn sets them anew.
 */
using Scamper.Game.Activities;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

public static class ProgressionCases
{
    const int Coins = 500_000, Diamonds = 400, Food = 30;

    /// <summary>
    /// Looked up at each use, because the managers exist only once a game has started.
    /// </summary>
    static ItemManager Items => ItemManager.instance!;
    static PetManager Pets => PetManager.instance!;

    public static IEnumerable<MonkeyCase> Screens => ((string[])["default", "ios", "tv"]).Select(Screen).Append(Spending());

    /// <summary>
    /// Each goods test has to be false after Stock: a kill before the trade leaves the balance as
    /// it was, and the check then expects no goods.
    /// </summary>
    public static IEnumerable<KillCase> Trades =>
    [
        Trade("a role", ItemID.Coin, () => ItemManager.CountOf(101) > 0, () => RoleManager.instance!.Find(101)!.Buy()),
        Trade("all levels of a pair", ItemID.Diamond, () => Items.GetItem(1500).Level == 5, () => ShoesManager.instance!.Find(1500)!.BuyAllLevels()),
        Trade("a pet", ItemID.Coin, () => Pets.GetPetHatchState(33) == HatchState.BoughtNotHatching, () => Care(33).Buy()),
        Trade("a quick hatch", ItemID.Diamond, () => Pets.GetPetHatchState(32) == HatchState.StageOneDone, () => Care(32).BuyStageOne()),
        Trade("a pet's last apple", ItemID.Apple, () => Items.GetItem(31).Level == 2, () => Care(31).FeedApple(() => { })),
        Trade("a reward pack", ItemID.Coin, () => AchievementManager.instance!.IsGotReward(0), () => AchievementManager.instance!.GetReward(0)),
    ];

    /// <summary>The monkey opens one screen after another. Coins and diamonds run out now and then, so that payments are asked for.</summary>
    static MonkeyCase Screen(string phone)
    {
        Action[] screens =
        [
            () => PetUI.Show(0), () => PetUI.Show(0), () => ShoesUI.Show(Dice.Range(0, 15)), () => CardUI.Show(null, 0), TreasureChestUI.Show,
            () => FragmentBuyTipUI.Show(new((int)ItemID.SnowMan, 107, Dice.Range(1, 30))), () => RoleUpgradeUI.Show(100, null), LightMobblePanel.Show,
        ];
        // The last hatch state seen of each pet, by item id. Setback reads and updates it.
        var states = new Dictionary<int, HatchState>();
        return new($"Pets, shoes, cards and achievements on {phone}")
        {
            Setup = folder => Setups.Managers(folder, phone),
            WayIn = host =>
            {
                // States left from an earlier game would make the pets of a new one seem to have
                // gone back.
                states.Clear();
                Stock(host);
            },
            Steer = _ =>
            {
                if (UIManager.instance!.GetTopPanel() is not null) return;
                // The two balances are drawn apart, so the player can have 400 diamonds and no
                // coins. They change only while no panel is open.
                Wallet.Set(ItemID.Coin, Dice.Range(0, 2) * Coins);
                Wallet.Set(ItemID.Diamond, Dice.Range(0, 2) * Diamonds);
                Dice.Pick(screens)();
            },
            MustHold = () => Wallet.FindDebt() ?? Setback(states),
        };
    }

    /// <summary>The phone can't take payments and no run is played, so the only way to more coins is to spend diamonds on them.</summary>
    static MonkeyCase Spending()
    {
        Action[] screens =
        [
            () => PetUI.Show(0), () => ShoesUI.Show(Dice.Range(0, 15)), () => RoleUpgradeUI.Show(100, null), PetFoodShopUI.Show,
            () => FragmentBuyTipUI.Show(new((int)ItemID.SnowMan, 107, Dice.Range(1, 30))),
        ];
        // The tuple takes its element names from the two constants, so renaming either breaks
        // last.Coins and last.Diamonds below.
        var last = (Coins, Diamonds);
        return new("No circle of presses among pets, shoes, levels and fragments gains coins or diamonds")
        {
            Setup = folder => Setups.Managers(folder, PhoneProfile.Default with { MissingClasses = [JavaNames.Payments] }),
            WayIn = host =>
            {
                Stock(host);
                last = (Coins, Diamonds);
            },
            Steer = _ =>
            {
                // Nothing is refilled here, since the check would take a refill for a gain.
                if (UIManager.instance!.GetTopPanel() is null) Dice.Pick(screens)();
            },
            MustHold = () =>
            {
                var before = last;
                last = (ItemManager.CountOf(ItemID.Coin), ItemManager.CountOf(ItemID.Diamond));
                // Compares with the previous check, not with the start. From (500000, 400), a move
                // to (510000, 390) passes as an exchange, while (510000, 400) and (400000, 401)
                // are gains.
                var isGain = last.Diamonds > before.Diamonds || (last.Coins > before.Coins && last.Diamonds == before.Diamonds);
                return isGain ? $"coins and diamonds went from {before} to {last}" : null;
            },
        };
    }

    static string? Setback(Dictionary<int, HatchState> states)
    {
        foreach (var pet in Pets.Rows)
        {
            var (before, now) = (states.GetValueOrDefault(pet.itemId, HatchState.NotBought), Pets.GetPetHatchState(pet.itemId));
            // Compares the enum's numeric values, so HatchState must stay declared in order of
            // progress. A pet not seen before counts as NotBought.
            if (now < before) return $"pet {pet.itemId} went back from {before} to {now}";
            states[pet.itemId] = now;
        }
        return null;
    }

    static KillCase Trade(string what, ItemID balance, Func<bool> hasGoods, Action trade)
    {
        var before = 0;
        return new($"A kill leaves both price and goods of {what}, or neither")
        {
            Setup = folder => Setups.Managers(folder, "default"),
            WayIn = host =>
            {
                Stock(host);
                // Read after Stock, which itself sets the balances.
                before = ItemManager.CountOf(balance);
            },
            Scene = host =>
            {
                trade();
                host.Run(1);
            },
            MustHold = host =>
            {
                host.Step(2);
                var after = ItemManager.CountOf(balance);
                // Both or neither must have happened. With 500000 coins before and after, and no
                // role, false equals false and the case passes; fewer coins without the role fail.
                // The amount is not checked, so a reward that raises the balance fits too.
                return hasGoods() == (after != before) ? null : $"goods {hasGoods()}, {balance} from {before} to {after}";
            },
        };
    }

    /// <summary>A rich player, with a pet that lacks one apple for its level, an egg in the first stage, and two packs to collect.</summary>
    static void Stock(HeadlessHost host)
    {
        host.Step(3);
        foreach (var (item, count) in ((ItemID, int)[])[(ItemID.Coin, Coins), (ItemID.Diamond, Diamonds), (ItemID.Apple, Food), (ItemID.Honey, Food)])
            Wallet.Set(item, count);
        // Pet 33 is left out, so that a trade can still buy it.
        foreach (var id in (int[])[31, 32]) Pets.Find(id)!.dealSuccess(DealReason.Unlock, 1);
        Pets.SavePetHatchState(31, HatchState.HatchConfirmed);
        // One apple short of the need: for a need of 10 this stores 9, and a single feeding
        // completes the level.
        Pets.SavePetUpgradeAppleNum(31, Care(31).Meals(PetFeedType.LevelUp).Need - 1);
        Care(32).StartHatch();
        AchievementManager.instance!.m_AchievementData.achievementScore = 200;
        // Settings outlast a kill only once a frame has passed.
        host.Step();
    }

    static PetCare Care(int id) => new(Pets.Find(id)!);
}
