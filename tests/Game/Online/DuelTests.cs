using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Online;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class DuelTests : OnlineGame
{
    static Duels Duel => Challenge.duels;

    [Theory]
    [InlineData("default", DiamondDuel, true, ItemID.Diamond, 10, 18), InlineData("default", CoinDuel, false, ItemID.Coin, 600, 1100)]
    [InlineData("ios", DiamondDuel, false, ItemID.Diamond, 10, 18)]
    public void AWinLeadsFromTheFeeToThePrize(string phone, ChallengeType type, bool withIntro, ItemID currency, int fee, int prize)
    {
        Begin(phone).ToChallenges();
        AssetManager.self!.isShowStartScene = withIntro;
        var before = CountOf(currency);
        Round.Enter(type).CloseAllAbove(UIPanelNames.ROLEUI).Press(nameof(RoleUI.OnClickStartEndlessGame));
        Assert.Equal(before - fee, CountOf(currency));

        Round.WaitFor("the reel to stop", () => VSUI.instance!.objImageVS.Active);
        var opponent = Duel.singleEnemyPKInfo;
        var inWindow = Assert.Single(VSUI.instance!.reel.m_EnemyIcons, icon => MathF.Abs(icon.Owner.LocalPosition.Y) < 5);
        Assert.EndsWith(Portraits.Of(opponent.imageIndex), inWindow.Picture!.Name);
        Assert.InRange(opponent.score, 350, 650);

        Round.WaitFor("the run", () => Master.gameState == GameState.Running && GameUI.instnce is { Owner.Active: true });
        Assert.Equal((opponent.nickName, "GameUI"), (GameUI.instnce!.tracker.textEnemyName.Text, Top));
        Assert.False(DemoSceneManager.Instance.m_Camera.Active);
        Round.WaitFor("the run's camera", () => DataController.instance!.m_MainCamera!.Running);

        Round.Die();
        PlayerControl.self!.Score = opponent.score + 1;
        Round.GiveUp();
        Assert.Equal(("VSUI", VSState.Win), (Top, Duel.vsUIState));
        // The run itself brings some coins, too.
        Assert.InRange(CountOf(currency) - (before - fee + prize), 0, currency == ItemID.Coin ? 500 : 0);
        Assert.Equal(1, AchievementManager.instance!.GetPetProgress(AchievementType.累计参加单挑赛));
    }

    [Theory]
    [InlineData(true, VSState.Lose), InlineData(false, VSState.Wait)]
    public void ARunThatFallsShortPaysNothing(bool hasOpponentFinished, VSState page)
    {
        Begin().ToChallenges().StartDuel(DiamondDuel);
        Duel.loseOnceIn = int.MaxValue;
        if (hasOpponentFinished)
        {
            Duel.leastGain = Duel.mostGain = 1000;
            Round.WaitFor("the opponent to finish", () => GameUI.instnce!.tracker.objDefeat.Active);
        }
        else Duel.leastGain = Duel.mostGain = 0;
        Round.FinishWith(100);
        Assert.Equal(("VSUI", page, 10, false), (Top, Duel.vsUIState, CountOf(ItemID.Diamond), Duel.Current!.IsPaid));
    }

    [Theory]
    [InlineData("again"), InlineData("rank"), InlineData("back"), InlineData("pause")]
    public void HoweverAPKIsLeftTheNextOneCostsAFee(string way)
    {
        Begin().ToChallenges().StartDuel(DiamondDuel);
        if (way == "pause")
        {
            Round.Press(nameof(GameUI.OnClickPause)).Press(nameof(PauseUI.OnClickBackMenu)).Host.Run(0.4f);
            Game.Player.KeyTwice(Key.Escape);
            Assert.Equal(("PauseUI", true), (Top, Duel.Current!.IsPaid));
            Round.Press(nameof(PauseUI.OnClickBackMenu)).Press(nameof(PauseUI.OnClickPKTipsSureBtn));
        }
        else Round.FinishWith(5000).CloseAllAbove(UIPanelNames.RESULTUI);
        var diamonds = CountOf(ItemID.Diamond);

        if (way == "back") Round.Press(nameof(ResultUI.OnClose));
        if (way == "again") Round.Again().Press(nameof(RoleUI.OnClickStartEndlessGame));
        else if (way == "rank") Round.Press(nameof(ResultUI.OnClickRankBtn));
        else Round.CloseAllAbove(UIPanelNames.MAINUI).ToChallenges();
        Assert.Equal((true, diamonds), (Panels.IsOpen(UIPanelNames.CHALLENGEUI), CountOf(ItemID.Diamond)));
        Round.StartDuel(DiamondDuel);
        Assert.Equal(diamonds - 10, CountOf(ItemID.Diamond));
    }

    [Fact]
    public void ATryOutAsksForThePKsFeeBeforeItsVideoAndEndsWithItsRun()
    {
        Begin("ios").ToChallenges().StartDuel(CoinDuel).FinishWith(10).CloseAllAbove(UIPanelNames.RESULTUI);
        Round.Again().ToRole(101).Press(nameof(RoleUI.OnClickOnTrialBtn));
        Assert.Equal((true, null), (Panels.IsOpen(UIPanelNames.CHALLENGEUI), Game.Phone.Screen.Page));

        SetCount(ItemID.Coin, 600);
        Round.Enter(CoinDuel).CloseAllAbove(UIPanelNames.ROLEUI).ToRole(101).Watch(nameof(RoleUI.OnClickOnTrialBtn));
        Round.WaitFor("the run", () => !Round.DeclineVideo() && Master.gameState == GameState.Running);
        Assert.Equal((1, true), (MobbleGameManager.getInstance().mInf!.GetRoleId(), RoleManager.instance!.Is_OnTrial));
        Round.FinishWith(10).CloseAllAbove(UIPanelNames.RESULTUI).Again();
        Assert.Equal((101, false), (RoleManager.instance.cur_RoleId, RoleManager.instance.Is_OnTrial));
    }

    [Fact]
    public void TheMenusNoticesComeBeforeTheEntryPanel()
    {
        Begin().ToChallenges().StartDuel(CoinDuel).FinishWith(10).CloseAllAbove(UIPanelNames.RESULTUI);
        ItemManager.instance!.AddItem(112, 1);
        Round.Press(nameof(ResultUI.OnClickRankBtn)).Answer(false).Host.Run(1);
        Assert.Equal(("ChallengeUI", 2), (Top, PanelHands.Stack.Length));
    }

    [Fact]
    public void AFeeIsTakenOnceAndAPoorPlayerIsOfferedTheCurrency()
    {
        Begin().ToChallenges().Enter(CoinDuel).CloseAllAbove(UIPanelNames.ROLEUI).Press(nameof(RoleUI.OnClose));
        Round.CloseAllAbove(UIPanelNames.MAINUI).ToHub().Start();
        Assert.False(GameUI.instnce!.tracker.objChallengeGroup.Active);
        Restart().ToChallenges().StartDuel(CoinDuel);
        Assert.Equal(400, CountOf(ItemID.Coin));

        Restart().ToChallenges();
        SetCount(ItemID.Diamond, 9);
        Round.Enter(DiamondDuel).Host.Run(1);
        Assert.Equal((9, false, false), (CountOf(ItemID.Diamond), Duel.Find(DiamondDuel)!.IsPaid, Panels.IsOpen(UIPanelNames.ROLEUI)));
        Assert.True(Top != "ChallengeUI" || Game.Page is not null);
    }

    [Fact]
    public void AnOpponentWhoArrivesAfterTheReelDoesNotCount()
    {
        Begin().ToChallenges();
        Duel.singleEnemyPKInfo = new("早到的", 300, 2);
        Game.Answer(new() { Delay = 7 });
        Round.StartDuel(CoinDuel).Play(Skill.Perfect, 3);
        Assert.Equal(new("早到的", 300, 2), Duel.singleEnemyPKInfo);
    }
}
