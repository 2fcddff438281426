/*
 * Sends the requests of online play to a phone that answers late, twice, never or with damaged
 * text, and checks that nothing is paid wrongly and that the next try succeeds. In the main test
 * Badly wraps each request: it sets the bad manner, asks, waits, restores good answers and closes
 * what was opened. The other tests cover a phone that is offline, a damaged stored board and a
 * malformed reward.
 */
using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Online;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Phone;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

/// <summary>Every request of online play, on a phone that answers badly and then well again.</summary>
public sealed class BadServerTests : OnlineGame
{
    /// <summary>
    /// The keys are the test cases, so a new entry here is tested without any other change. The
    /// delay of 4 seconds is shorter than the 5 that Badly waits, so a late answer still arrives in
    /// time.
    /// </summary>
    static readonly Dictionary<string, AnswerManner> Manners = new()
    {
        ["late"] = new() { Delay = 4 },
        ["twice"] = new() { Twice = true },
        ["never"] = new() { Never = true },
        ["refusal"] = new() { Text = """{"status":0}""" },
        ["empty"] = new() { Text = "" },
        ["broken"] = new() { Text = """{"status":1,""" },
        ["cut off"] = new() { Text = """{"status":1,"time":9,"type":2,"gid":5,"data":{"time":9,"rank":[{"uid":1,"nickname":"甲","score":30,"rank":1},{"u""" },
        ["keys missing"] = new() { Text = """{"status":1,"baomin":{},"data":{"rank":[]}}""" },
    };

    public static TheoryData<string> Names => [.. Manners.Keys];

    [Theory, MemberData(nameof(Names))]
    public void NothingIsThrownOrPaidTwiceAndTheNextPressWorks(string manner)
    {
        // Only these two manners bring a proper reply in the end; with the others the request must
        // count as failed.
        var isAnswered = manner is "late" or "twice";
        Begin().Agree().Press(nameof(MainUI.OnClickAthleticsBtn)).TypeName("跑跑");
        Badly(UIPanelNames.JOINCHALLENGEUI, () => Round.Press(nameof(JoinChallengeUI.OnClickConfirmBtn)));
        Round.CloseAllAbove(UIPanelNames.MAINUI);
        // Where signing up failed, the name is set directly, so that the requests after it can be
        // tested for every manner.
        if (!Challenge.IsRegistered) Challenge.m_PlayerNickName = "跑跑";
        Game.Step(2);
        Round.ToChallenges();

        Badly(UIPanelNames.CHALLENGEUI, () => Round.Enter(CoinArena));
        Assert.Equal(isAnswered, Challenge.arenas.Find(CoinArena)!.IsJoined);
        Round.ToList(CoinArena);
        Badly(UIPanelNames.CHALLENGEUI, () => Round.Enter(CoinArena));
        Round.ToList(CoinArena);
        Assert.Equal(20, Challenge.arenas.rankChallengeUsersInfo.Count);

        Badly(UIPanelNames.RESULTUI, () => Round.StartDuel(DiamondDuel).FinishWith(5000));
        // He starts with 20 diamonds, stakes 10 and wins 18, which makes 28. The sum is the same
        // for every manner, so the prize is neither lost nor paid twice.
        Assert.Equal(20 - 10 + 18, CountOf(ItemID.Diamond));
        Badly(UIPanelNames.RESULTUI, () =>
        {
            ToyRewardUI.ShowIT();
            Sdk.GetPlayerBeatRat(5000, ResurrectionUI.instance!.hint.onGotBeatOver);
            ActivityIntroduceUI.Show();
        });
        Game.Player.Key(Key.Escape);

        Round.CloseAllAbove(UIPanelNames.MAINUI);
        Badly(UIPanelNames.MAINUI, () => Round.ToCompetition());
        // The reply buttons look disabled exactly when no proper answer came.
        Assert.All(CompetitionUI.instance!.replyButtons, button => Assert.NotEqual(isAnswered, button.LooksDisabled));
        // Works out beforehand what is left after the entry fee of 500, so that the check after
        // the run shows both the fee and the earnings booked once.
        var coins = CountOf(ItemID.Coin) - 500;
        Round.ToCompetition().StartCompetition();
        Badly(UIPanelNames.COMPETITIONRESULTUI, () => Round.FinishWith(5000));
        Assert.Equal(coins + AdditionManager.instance!.CoinTotalCalculation(), CountOf(ItemID.Coin));
        Round.Press(nameof(CompetitionResultUI.OnClose)).CloseAllAbove(UIPanelNames.ROLEUI).Start();

        // Good answers return before the panels are closed, so whatever the test does next meets a
        // phone that works.
        void Badly(string backTo, Action ask)
        {
            Game.Answer(Manners[manner]);
            ask();
            Game.Run(5, Clock.LongestFrame);
            Game.Answer(new());
            Round.CloseAllAbove(backTo);
        }
    }

    [Fact]
    public void OfflineEveryEntryTipsAndTakesNothing()
    {
        Begin().ToChallenges();
        Game.Phone.Profile = Game.Phone.Profile with { Online = false };
        foreach (var type in (ChallengeType[])[GoldArena, CoinArena, DiamondDuel, CoinDuel]) AssertTip("ChallengeUI", () => Round.Enter(type));
        AssertTip("ChallengeUI", Sdk.OpenScoreRank);
        Round.CloseAllAbove(UIPanelNames.MAINUI);
        AssertTip("MainUI", () => Round.Press(nameof(MainUI.OnClickAthleticsBtn)));
        AssertTip("MainUI", () => Round.Press(nameof(MainUI.OnClickCompetitionBtn)));
        Assert.Equal((1000, 20), (CountOf(ItemID.Coin), CountOf(ItemID.Diamond)));

        void AssertTip(string top, Action press)
        {
            // Tips stay for a while, so the old ones have to pass first; otherwise the check for a
            // single tip would find those of the press before.
            Round.WaitFor("the tips to pass", () => PanelHands.Tips.Length == 0, Clock.LongestFrame);
            press();
            Assert.Equal((top, "无网络连接！"), (Top, Assert.Single(PanelHands.Tips)));
        }
    }

    [Fact]
    public void ADamagedBoardStartsAfreshWithOneLogLine()
    {
        Begin().ToChallenges().ToList(CoinArena);
        var key = Assert.Single(Settings.Keys, key => key.EndsWith("board.2"));
        // Keeps only the first 40 characters of the stored board, which can then no longer be
        // read. The list must be filled with 20 again and the damage logged once.
        Settings.SetText(key, Settings.GetText(key)[..40]);
        var lines = new List<string>();
        EngineLog.Written += (text, _, _) => lines.Add(text);
        Round.ToList(CoinArena);
        Assert.Equal(20, Challenge.arenas.rankChallengeUsersInfo.Count);
        Assert.Single(lines, line => line.Contains("damaged"));
    }

    [Fact]
    public void TheRewardsPageNamesThePrizesAndAMalformedRewardPaysNothing()
    {
        Begin().ToChallenges();
        ChallengeUI.instance!.OnClickRankBtn();
        Game.Run(1);
        Assert.Contains(Game.Page!.Owner.GetAllBelow<Label>(), label => label.Text.Contains("第1名：3000金币"));

        // The amount is not a number, so giving this reward must leave the 20 diamonds as they are
        // and log one error.
        Challenge.m_ChallengeReward[2] = "1_many";
        Challenge.GiveReward(DiamondDuel);
        Assert.Equal((20, 1), (CountOf(ItemID.Diamond), Game.Errors.Count));
        Game.Errors.Clear();
    }
}
