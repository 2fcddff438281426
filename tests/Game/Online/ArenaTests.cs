/*
 * Plays the arenas the way a player would, through the buttons of the panels, from signing up to
 * the prize mail. A round goes from Begin through ToChallenges and ToList to StartArena and
 * FinishWith, and each step needs the panel that the one before has opened. Restart begins the app
 * again on what was stored, and its days move the clock, which is how kept ranks and ended periods
 * are checked. The results are read from the shown panels and from Challenge.arenas.
 */
using Scamper.Game;
using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class ArenaTests : OnlineGame
{
    /// <summary>
    /// These look up the current objects on each use, so they can be read after a Restart without
    /// being fetched again.
    /// </summary>
    static ChallengeTracker Tracker => GameUI.instnce!.tracker;
    static IReadOnlyList<VantoroUserInfo> List => Challenge.arenas.rankChallengeUsersInfo;
    static VantoroUserInfo Own => Challenge.arenas.mChallengeUserInfo;

    [Fact]
    public void TheSignUpChecksTheNameFirstAndKeepsThePortrait()
    {
        Begin().Agree().Press(nameof(MainUI.OnClickAthleticsBtn)).Press(nameof(JoinChallengeUI.OnClickConfirmBtn));
        Assert.Contains("请输入用户名", PanelHands.Tips);
        // Eleven characters, one more than the limit that the tip speaks of.
        Round.TypeName("一二三四五六七八九十甲").Press(nameof(JoinChallengeUI.OnClickConfirmBtn));
        Assert.Contains("昵称不能超过十个字", PanelHands.Tips);
        JoinChallengeUI.instance!.textNickName.Text = "大笨蛋";
        Round.Press(nameof(JoinChallengeUI.OnClickConfirmBtn)).Host.Run(1);
        // This name is turned down only after the request: the panel stays open, nobody is
        // registered, and the text is kept so that it can be changed.
        Assert.Equal(("JoinChallengeUI", false, "大笨蛋"), (Top, Challenge.IsRegistered, JoinChallengeUI.instance.textNickName.Text));

        Round.Press(nameof(JoinChallengeUI.OnClickChangeIcon)).Press(nameof(ChangeIconUI.OnClickIconItem), "Tile4");
        Round.Press(nameof(ChangeIconUI.OnClickConfirmBtn));
        // Three backspaces delete the three characters of the refused name before the new one is
        // typed.
        Round.TypeName("\b\b\b跑跑").Press(nameof(JoinChallengeUI.OnClickConfirmBtn)).Host.Run(1);
        // The first press only registers and leaves the panel open; it takes a second one to go on
        // to the challenges.
        Assert.Equal(("JoinChallengeUI", true), (Top, Challenge.IsRegistered));
        Round.Press(nameof(JoinChallengeUI.OnClickConfirmBtn)).Host.Run(1);
        Assert.Equal("ChallengeUI", Top);

        Restart().Press(nameof(MainUI.OnClickAthleticsBtn)).Host.Run(1);
        Assert.Equal(("ChallengeUI", "跑跑", "portrait4"), (Top, ChallengeUI.instance!.textName.Text, Challenge.m_PlayerIcon));
    }

    [Theory]
    [InlineData("default", CoinArena), InlineData("default", GoldArena), InlineData("ios", CoinArena)]
    public void TheLadderIsClimbedAndTheRankIsKept(string phone, ChallengeType arena)
    {
        Begin(phone);
        // Only the gold arena is entered with a VIP item here; without one it makes an offer
        // instead, as a later test shows.
        SetCount(ItemID.VIP, arena == GoldArena ? 1 : 0);
        ItemManager.instance!.UpgradeItemTo(ItemID.VIP, 1);
        Round.ToChallenges().ToList(arena);
        Assert.Equal((20, 20, "0"), (List.Count, Own.rank, Own.score));
        // The list runs from best to worst, so turning it round puts the weakest rival with at
        // least 1000 points first, and that is the one the tracker names at the start.
        var ladder = List.Where(entry => int.Parse(entry.score) >= 1000).Reverse().ToArray();

        Round.StartArena();
        var (runner, first) = (PlayerControl.self!, int.Parse(ladder[0].score));
        Assert.Equal(ladder[0].nickName, Tracker.textEnemyName.Text);
        // The label shows the points still missing, followed by 分. The runner's score may move on
        // before the label does, hence the tolerance of 2.
        Assert.Equal(first - runner.Score, int.Parse(Tracker.textChallengeScore.Text.TrimEnd('分')), 2f);
        // Drawing level is enough to pass a rival: within half a second the tip appears, the next
        // name is up and the group has slid to the left.
        runner.Score = first;
        Game.Run(0.5f);
        Assert.Contains("超过一名玩家！", PanelHands.Tips);
        Assert.NotEqual(ladder[0].nickName, Tracker.textEnemyName.Text);
        Assert.True(Tracker.objChallengeGroup.LocalPosition.X < Tracker.m_ChallengeGroupStartPos.X - 20);

        Round.FinishWith(first + 100);
        // An advert may have come first.
        Launch.ClosePhonePage();
        var (rows, score) = (RankChangeUI.instance!, TotalScore);
        Assert.Equal("RankChangeUI", Top);
        // His row starts below the rival's and has changed places with it 0.8 seconds later, so
        // both checks depend on when they are made.
        Assert.True(rows.transPlayerRank.Owner.LocalPosition.Y < rows.transOtherRank.Owner.LocalPosition.Y);
        Game.Run(0.8f);
        Assert.True(rows.transPlayerRank.Owner.LocalPosition.Y > rows.transOtherRank.Owner.LocalPosition.Y);
        Assert.Equal("对战赛", ResultUI.instance!.textRankBtn.Text);

        // Rivals with the same score stay ahead of him. With three at or above his score he is
        // fourth. Those left out of the ladder have less than 1000 and cannot matter.
        var rank = 1 + ladder.Count(rival => int.Parse(rival.score) >= score);
        Round.CloseAllAbove(UIPanelNames.RESULTUI).Press(nameof(ResultUI.OnClickRankBtn)).ToList(arena);
        Assert.Equal((rank, $"{score}"), (Own.rank, Own.score));

        // A worse run changes nothing, and a better one after a restart still finds its group.
        Round.StartArena().FinishWith(10);
        // Without a better rank the panel for a change of rank is never made.
        Assert.Null(RankChangeUI.instance);
        Restart().ToChallenges().ToList(arena);
        Assert.Equal((rank, $"{score}"), (Own.rank, Own.score));
        Round.StartArena().FinishWith(score + 1);
        score = TotalScore;
        Restart().ToChallenges().ToList(arena);
        Assert.Equal($"{score}", Own.score);
    }

    [Fact]
    public void TheBestRivalIsPassedOnceAndTheComputerStrikesBack()
    {
        Begin().ToChallenges().ToList(CoinArena).StartArena();
        // More than any rival has, so the tracker runs out of targets and shows the player
        // himself, while the last one passed is the rival ranked first.
        PlayerControl.self!.Score = 50000;
        Game.Run(0.5f);
        Assert.Equal(("达到最高分", "跑跑", 1), (Tracker.textTitle.Text, Tracker.textEnemyName.Text, Tracker.prePassTarget!.rank));

        Round.FinishWith(50000).CloseAllAbove(UIPanelNames.RESULTUI).Press(nameof(ResultUI.OnClickRankBtn)).ToList(CoinArena);
        Assert.Equal(1, Own.rank);
        Round.Press(nameof(ChallengeRankUI.OnClose)).ToList(CoinArena);
        // Opening the list again puts a computer rival, known by an id below zero, ahead of the
        // player.
        Assert.Equal((2, true), (Own.rank, int.Parse(List[0].userId) < 0));
    }

    [Fact]
    public void APeriodThatEndsInARunTakesTheTrackerAway()
    {
        Begin().ToChallenges().ToList(CoinArena).StartArena();
        Assert.True(Tracker.objChallengeGroup.Active);
        // Ends the period in the middle of the run; a single step must be enough for the tracker
        // to notice.
        Challenge.ResetJoin();
        Game.Step();
        Assert.Equal((ChallengeType.无, false), (Challenge.m_ChallengeType, Tracker.objChallengeGroup.Active));
    }

    [Fact]
    public void TheGoldArenaMakesItsOfferToEveryoneElse()
    {
        Begin().ToChallenges().Enter(GoldArena).Host.Run(1);
        Assert.Equal((true, false), (Panels.IsTop(UIPanelNames.VIPPURCHASEUI), Challenge.arenas.Find(GoldArena)!.IsJoined));
    }

    [Theory]
    [InlineData("a\"b'c\\n"), InlineData("100%25 + %"), InlineData("<b>粗</b>"), InlineData("[ff0000]红"), InlineData("一二三四五六七八九十")]
    public void ANicknameComesBackAsTyped(string name)
    {
        // The names hold quotes, a backslash, percent signs and brackets, which could be changed
        // on the way through a request, the storage or a label. Each must come back character for
        // character.
        Begin().ToChallenges(name);
        Sdk.submitScore(90000);
        Restart().ToChallenges();
        AssertShown(1);
        Round.ToList(CoinArena);
        AssertShown(2);
        Round.CloseAllAbove(UIPanelNames.MAINUI).ToCompetition().StartCompetition().FinishWith(90000).Host.Run(1);
        AssertShown(1);
        ToyRewardUI.ShowIT();
        Game.Run(1);
        AssertShown(1);

        // Counts the labels on the top panel that show exactly this name, and makes sure that none
        // of them reads tags in it.
        void AssertShown(int times)
        {
            var labels = UIManager.instance!.GetTopPanel()!.GetAllBelow<Label>().Where(label => label.Text == name).ToList();
            Assert.Equal(times, labels.Count);
            Assert.DoesNotContain(labels, label => label.Tags);
        }
    }

    [Fact]
    public void APeriodEndsWithNewRivalsAndOneMail()
    {
        Begin().ToChallenges().ToList(CoinArena).StartArena().FinishWith(50000);
        var rivals = List.Select(entry => entry.nickName).ToHashSet();

        Restart(days: 1).ToChallenges();
        Assert.Contains("请保持网络通畅！", PanelHands.Tips);
        Assert.False(Challenge.arenas.Find(CoinArena)!.IsJoined);
        Round.ToList(CoinArena);
        Assert.Equal(("0", false), (Own.score, rivals.SetEquals(List.Select(entry => entry.nickName))));
        Assert.Contains("得了第1名，奖品是3000金币", ReadMail(out var gained));
        // The prize is 3000 and the range leaves room for some coins besides, but a prize paid
        // twice would come to 6000.
        Assert.InRange(gained, 3000, 3999);

        // Starting again on the same or a later day must not pay for the ended period once more.
        foreach (var days in (int[])[0, 1, 2])
        {
            Restart(days).ToChallenges().ToList(CoinArena);
            ReadMail(out gained);
            Assert.Equal(0, gained);
        }
    }

    /// <summary>
    /// Opens the mail, reads all its text before confirming closes the page, and works out the
    /// coins from the count before and after.
    /// </summary>
    string ReadMail(out int coins)
    {
        var before = CountOf(ItemID.Coin);
        Sdk.showMailDialogT("normal");
        Game.Run(1);
        var text = string.Concat(Game.Page!.Owner.GetAllBelow<Label>().Select(label => label.Text));
        Game.ConfirmPage();
        Game.Step(2);
        coins = CountOf(ItemID.Coin) - before;
        return text;
    }

    [Fact]
    public void AClockThatWasYearsAheadOnceHoldsUpNoPeriod()
    {
        Begin().ToChallenges();
        // A visit with the clock 1000 days ahead leaves its times in the storage. Back at day 0 a
        // new period is joined, and it must still end on day 1.
        Restart(days: 1000).ToChallenges().ToList(CoinArena);
        Restart(days: 0).ToChallenges().ToList(CoinArena).StartArena().FinishWith(50000);
        Restart(days: 1).ToChallenges();
        Assert.Contains("得了第1名", ReadMail(out _));
    }

    [Fact]
    public void AListWithoutThePlayerOrWithABadEntryIsFilledAnyway()
    {
        Begin().ToChallenges();
        const string reply = """
            {"status":1,"time":60,"type":2,"gid":5,"myrank":false,"rank":[{"uid":1,"nickname":"甲","score":3000,"rank":1},
            {"uid":2,"nickname":"乙","score":2000,"rank":2},{"uid":3,"nickname":"丙","score":1200,"rank":3},7]}
            """;
        // The reply has no rank for the player and ends with a bare 7 where an entry belongs. The
        // three good entries are kept and he is put fourth, behind them.
        Game.Answer(new() { Text = reply });
        Round.ToList(CoinArena);
        Assert.Equal((3, 4, true), (List.Count, Own.rank, Shows("丙")));
        Round.StartArena().FinishWith(1300);
        // 1300 beats the 1200 of the last rival but not the 2000 of the second, which makes him
        // third.
        Assert.Equal("3", RankChangeUI.instance!.transPlayerRank.textRank.Text);
    }
}
