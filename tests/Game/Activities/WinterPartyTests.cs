/*
 * Checks the winter party from pickup to trade in a booted game: tokens and supplies gathered
 * during a run, the stall that takes tokens, and how its offers are drawn and kept. The tests
 * press the game's own buttons through Round, then read counts, manager fields and saved values.
 * Rows and Offers search the scene afresh at each use, so they follow a row that an exchange
 * replaces, but they need the stall to be open.
 */
using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Online;
using Scamper.Game.Progression;
using Scamper.Game.Spawning;
using Scamper.Game.UIKit;
using Scamper.Phone;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class WinterPartyTests : ProgressionGame
{
    /// <summary>
    /// The position is appended to form the key, so position 2 is stored under the name ending in
    /// 2.
    /// </summary>
    const string StoredOffer = "WINTER_PARTY_DISPLAY_ITEM_INDEX";

    static WinterPartyManager Party => WinterPartyManager.instance!;
    /// <summary>
    /// Sorted by X, so that an index means a place counted from the left, whatever order the search
    /// returns.
    /// </summary>
    static List<WinterPartyExchangeItem> Rows => [.. Scenes.FindAll<WinterPartyExchangeItem>().OrderBy(row => row.Owner.Position.X)];
    static int[] Offers => [.. Rows.Select(row => row.m_ExchangeData.id)];

    [Theory]
    [InlineData("2018-12-20", "PartySnowman", "Snowman")]
    [InlineData("2019-02-05", "GoldenPig", "GoldenPig")]
    public void ARunCarriesTheSeasonsTokenAndTheResultCreditsWhatWasPickedUp(string date, string model, string sprite)
    {
        // The first start date decides which season's token this case expects.
        Boot(PhoneFiles.Packaged.Load("winter") with { FirstStart = DateOnly.Parse(date) }, loadsGame: true);
        Party.m_ShowSnowManRate = 100;
        Round.ToMenu().Agree().Press(nameof(MenuActivities.OnClickWinterPartyBtn)).Host.Run(1);
        Assert.All(Rows, row => Assert.Equal(sprite, ImageUtil.NameOf(row.imgToken.Picture!)));
        Round.Press(nameof(WinterPartyUI.GoSelectedReward)).CloseAllAbove(UIPanelNames.ROLEUI).Start();
        HashSet<Mesh?> shown = [];
        // The product stays zero until both kinds have been picked up: 3 tokens and no supplies
        // give 0 and play goes on, 3 tokens and 1 can give 3 and it stops. Ninety passes of one
        // second bound the wait.
        for (var second = 0; second < 90 && Party.m_GetSnowManCountInGame * (Party.m_GetWaterCountInGame + Party.m_GetFertilizeCountInGame) == 0; second++)
        {
            Round.Play(Skill.Good, 1, 1 / 30f);
            // Meshes are gathered every second, because a token seen now may be gone when the run
            // ends.
            shown.UnionWith(Scenes.FindAll<SnowManItem>().Where(token => token.Owner.Position.Z > 0)
                .Select(token => token.Owner.GetBelow<MeshView>(true)!.Mesh));
        }
        // Showing the expected model on a sample object yields the mesh to look for among those
        // seen.
        var sample = new SceneObject("Sample");
        sample.Add<ModelView>().Show(Content.Load<Model>(model));
        Assert.Contains(sample.GetBelow<MeshView>()!.Mesh, shown);
        var (tokens, cans, bags) = (Party.m_GetSnowManCountInGame, Party.m_GetWaterCountInGame, Party.m_GetFertilizeCountInGame);
        Assert.True(tokens > 0 && cans + bags > 0);
        var hud = GameUI.instnce!.pickups;
        Round.WaitFor("the token to land", () => hud.textSnowMan.Text == $"{tokens}");
        Assert.Equal(sprite, ImageUtil.NameOf(hud.objSnowManCount.GetBelow<Image>()!.Picture!));

        // The counts are read again after the death, since waiting for the display may have
        // brought more pickups, and before giving up, which sets the run's water count back to 0.
        Round.Die();
        (tokens, cans, bags) = (Party.m_GetSnowManCountInGame, Party.m_GetWaterCountInGame, Party.m_GetFertilizeCountInGame);
        Round.GiveUp();
        // Water alone holds five that the run did not bring: 2 cans picked up make 7.
        Assert.Equal((tokens, 5 + cans, bags), (CountOf(ItemID.SnowMan), CountOf(ItemID.Water), CountOf(ItemID.Fertilize)));
        // Cans and bags share one daily counter, so 2 cans and 1 bag raise it to 3.
        Assert.Equal((cans + bags, 0), (CommonDefine.MaxPlantingTreeItemOneDay, Party.m_GetWaterCountInGame));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void NothingIsLaidOutsideThePartyInAContestOrBeyondTheLimits()
    {
        BootToHub("winter");
        SetCount(ItemID.SnowMan, 51);
        Round.Start();
        Assert.Equal(10, Party.cur_ShowSnowManRate);
        (Action<bool> Set, bool Tokens, bool Supplies)[] conditions =
        [
            (on => DataController.instance!.isOpenWinterParty = !on, false, false),
            (on => ChallengeManager.instance!.m_ChallengeType = on ? ChallengeType.对战赢金币 : ChallengeType.无, false, false),
            (on => CompetitionUI.Is_JoinCompetition = on, false, false),
            (on => Party.m_GetSnowManCountInGame = on ? 10 : 9, false, true),
            (on => Party.m_GetWaterCountInGame = Party.m_GetFertilizeCountInGame = on ? 10 : 9, true, false),
            (on => CommonDefine.MaxPlantingTreeItemOneDay = on ? 26 : 25, true, false),
        ];
        // Each condition is imposed and then lifted, which shows that it alone stopped the items.
        // The numeric ones step between a limit and the value just below it, such as 10 and 9
        // tokens, or 26 and 25 supplies for the day.
        foreach (var (set, tokens, supplies) in conditions)
        {
            set(true);
            // Supplies stand for both water and fertilizer: with 10 tokens picked up the expected
            // answer is (false, true, true).
            Assert.Equal((tokens, supplies, supplies), Laid());
            set(false);
            Assert.Equal((true, true, true), Laid());
        }

        static (bool, bool, bool) Laid() => (Ever(Party.IsShowSnowMan), Ever(Party.IsShowWater), Ever(Party.IsShowFertilize));

        // Laying is a matter of chance, so one refusal proves nothing. At a chance of one in ten,
        // 200 misses in a row come about 7 times in ten billion.
        static bool Ever(Func<bool> isLaid) => Enumerable.Range(0, 200).Any(_ => isLaid());
    }

    [Fact]
    public void AnExchangeTakesTokensAndReplacesItsRow()
    {
        ShowStall();
        Assert.Equal([7, 6, 3], Offers);
        // Three tokens short with 6 diamonds in hand: both end at 0, so a missing token costs two
        // diamonds.
        SetCount(ItemID.SnowMan, Rows[1].m_ExchangeData.exchangePrice - 3);
        SetCount(ItemID.Diamond, 6);
        // The last press falls within the two seconds that the exchange is given below, hence the
        // tip asking to wait.
        Round.Press(Rows[1].btnExchange).Press(nameof(FragmentBuyTipUI.OnClickBuy)).Press(Rows[1].btnExchange).Press(Rows[2].btnExchange);
        Assert.Contains("正在兑换，请稍后", Tips);
        Assert.Equal((0, 0, HatchState.BoughtNotHatching), (CountOf(ItemID.SnowMan), CountOf(ItemID.Diamond), Pets.GetPetHatchState(36)));
        Game.Run(2);

        // The last offer is for item 1509. Already owned, it gives way to another offer although
        // no tokens are left.
        Own(1509);
        Round.Press(Rows[2].btnExchange).Host.Run(2);
        var offers = Offers;
        // Only 7 was left alone; the offers 6 and 3 have both been replaced.
        Assert.Equal([7], offers.Intersect([7, 6, 3]));
        Restart();
        WinterPartyUI.Show();
        Game.Run(1);
        // The same offers after a restart show that the drawn choice is saved.
        Assert.Equal(offers, Offers);
    }

    [Fact]
    public void BetweenTwoPartiesTheStallTradesTokensAndNeitherSellsAnyNorSendsForThem()
    {
        ShowStall();
        // Exactly the price of the last row, which is too little for the first one.
        SetCount(ItemID.SnowMan, Rows[2].m_ExchangeData.exchangePrice);
        RestartOn(20);
        WinterPartyUI.Show();
        Game.Run(1);
        Assert.Equal(("Snowman", false), (ImageUtil.NameOf(Rows[2].imgToken.Picture!), WinterPartyUI.instance!.runButton.Active));
        Round.Press(Rows[0].btnExchange);
        // The stall stays on top: the shortage brings a tip and no dialog that sells tokens.
        Assert.Equal(("WinterPartyUI", true), (Top, Tips.Contains("派对结束了，收藏不够换它")));
        Round.Press(Rows[2].btnExchange);
        Assert.Equal((0, 1), (CountOf(ItemID.SnowMan), CountOf((ItemID)1509)));
    }

    [Fact]
    public void NoOfferStandsTwiceAndAnUnknownOneIsDrawnAnew()
    {
        Boot("winter");
        for (var opening = 0; opening < 60; opening++)
        {
            // Neither -1 nor 99 is a known offer, while 3 is. They are saved again on each pass
            // because the draw is random and one good result would prove little.
            foreach (var (position, id) in ((int[])[-1, 99, 3]).Index()) PlayerUtils.Save(StoredOffer + position, id);
            var offers = new ExchangeOffers();
            Assert.Equal((3, 3), (ExchangeOffers.Positions.Select(position => offers[position]!.id).Distinct().Count(), offers[2]!.id));
        }
    }

    [Fact]
    public void WithAnEmptyPoolATakenOneTimeOfferStaysButRefusesThePress()
    {
        Boot("winter");
        // Leaves only offers 0 and 3, so nothing can replace one that is taken. This has to happen
        // before the stall opens, and the list is made first so that the map does not change while
        // its keys are read.
        foreach (var id in FragmentExchangeManager.instance!.m_FragmentExchangeMap.Keys.Except([0, 3]).ToList())
            FragmentExchangeManager.instance.m_FragmentExchangeMap.Remove(id);
        SetCount(ItemID.SnowMan, 1000);
        WinterPartyUI.Show();
        Game.Run(1);
        Round.Press(Rows[1].btnExchange).Host.Run(2);
        var left = CountOf(ItemID.SnowMan);
        // With the count back at 0, a second grant would show as 1.
        SetCount((ItemID)1509, 0);
        // Calls the exchange directly, since the button is disabled by now and a press could not
        // test the refusal.
        WinterPartyUI.instance!.Exchange(2);
        Assert.Equal([0, 3], Offers);
        Assert.Equal((left, 0, false), (CountOf(ItemID.SnowMan), CountOf((ItemID)1509), Rows[1].btnExchange.Enabled));
    }

    void ShowStall()
    {
        Boot("winter");
        WinterPartyUI.Show();
        Game.Run(1);
    }
}
