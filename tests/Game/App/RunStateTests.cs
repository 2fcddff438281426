using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Phone;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

/// <summary>What is left open, or comes late, must not disturb a run.</summary>
public sealed class RunStateTests : AdvertGame
{
    static PlayerControl Runner => PlayerControl.self!;

    [Fact]
    public void NothingOpensUnaskedWhereARunWouldGoOnBeneath()
    {
        BootToHub("default");
        SetCount(ItemID.StartFly, 0);
        Assert.True(UnaskedPanels.MayOpen);
        AssetManager.self!.isShowStartScene = true;
        Round.Press(nameof(RoleUI.OnClickStartEndlessGame));
        for (; Master.gameState != GameState.Running; Game.Step()) Assert.False(UnaskedPanels.MayOpen);
        Game.Run(4);
        Assert.False(UnaskedPanels.MayOpen);
        Round.Press(nameof(GameUI.OnClickPause));
        Assert.True(UnaskedPanels.MayOpen);
        Round.Press(nameof(PauseUI.OnClickResume));

        Runner.StopPlayerBlink();
        Runner.SetDead(DeadMode.Hithead);
        for (; !Round.IsDead; Game.Step()) Assert.False(UnaskedPanels.MayOpen);
        Assert.True(UnaskedPanels.MayOpen);
        Round.GiveUp();
        Assert.Equal((true, -9999), (UnaskedPanels.MayOpen, LogSender.CurLevel));
    }

    [Theory]
    [InlineData(GAME_TYPE.EndLess)]
    [InlineData(GAME_TYPE.WorldCup)]
    public void ARunStartsWithNothingButItsHudOpenAndAnswersQuestionsWithNo(GAME_TYPE type)
    {
        BootToHub("default");
        List<string> answers = [];
        ShopUI.Show(null, true);
        GiftRoleUI.Show(null);
        foreach (var question in (string[])["a", "b"]) DialogUI.ShowDialog(question, yes => answers.Add($"{question} {yes}"));
        DialogUISpecial.Show("c", "", yes => answers.Add($"c {yes}"));
        if (type == GAME_TYPE.EndLess) RoleUI.instance!.StartGame();
        else KickOff.Start();
        Round.WaitFor("the run", () => Master.gameState == GameState.Running);
        Assert.Equal(["a False", "b False", "c False"], answers.Order());
        Assert.Equal(["GameUI"], PanelHands.Stack);
        Assert.Empty(Game.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APaymentAnsweredDuringATryOutsVideoStartsNoRunBeneathIt(bool watches)
    {
        BootToHub("ios");
        SetCount(ItemID.Coin, 1500);
        Round.ToRole(101).Press(nameof(RoleUI.OnClickStartEndlessGame)).Press(nameof(NeedBuyTipUI.OnClickConfirmBtn));
        Game.Answer(new() { Delay = 3 });
        Round.WaitFor("the payment", () => Game.Page is not null);
        Game.ConfirmPage();
        Round.Press(nameof(RoleUI.OnClickOnTrialBtn)).WaitFor("the role", () => CountOf((ItemID)101) == 1);
        Assert.True(Game.Phone.Screen.Page is AdvertPage);
        Assert.NotEqual(GameState.Running, Master.gameState);
        if (!watches) Round.Press(nameof(AdvertPage.Dismiss));
        Round.WaitFor("the end", () => Game.Phone.Screen.Page is null);
        Game.Step(5);
        Assert.Equal((watches, false), (!Panels.IsOpen(UIPanelNames.ROLEUI), RoleManager.instance!.Is_OnTrial));
    }

    [Theory]
    [InlineData(FootballDetour.Dribble)]
    [InlineData(FootballDetour.HitBall)]
    public void ThePauseMenuThatOpensInADetoursLastFlashStaysSilent(FootballDetour detour)
    {
        PlayDetourUntil(detour, () => Panels.IsOpen(UIPanelNames.WHITESCREENUI));
        Game.Player.HasFocus = false;
        Game.Run(1);
        Game.Player.HasFocus = true;
        Round.WaitFor("the way back", () => !MapManager.Instance!.IsWorldCupMode);
        Game.Step(2);
        Assert.Equal((true, false), (Panels.IsOpen(UIPanelNames.PAUSEUI), IsMusicPlaying));
        Round.Press(nameof(PauseUI.OnClickResume));
        Assert.True(IsMusicPlaying);
    }

    [Fact]
    public void AShotWaitsForTheFocusAndItsSlowMotionEndsWithTheRun()
    {
        PlayDetourUntil(FootballDetour.Dribble, () => Clock.Scale < 1);
        var ball = Runner.Footballer.football!.Position;
        Game.Player.HasFocus = false;
        Game.Run(3);
        Assert.Equal(ball, Runner.Footballer.football!.Position);
        Game.Player.HasFocus = true;
        Round.Press(nameof(PauseUI.OnClickResume));
        Assert.InRange(Clock.Scale, 0.01f, 0.99f);

        Runner.SetDead(DeadMode.Hithead);
        Assert.Equal(1, Clock.Scale);
    }

    void PlayDetourUntil(FootballDetour detour, Func<bool> condition)
    {
        BootToHub("default");
        SetCount(ItemID.StartFly, 0);
        FootballLessons.WorldCupTutorialEnd();
        FootballLessons.ShootGoalTutorialEnd();
        Round.Start();
        GoldenBall.Enter(detour);
        for (var bot = new Bot(Game.Player, Skill.Perfect); !condition(); bot.Step()) { }
    }
}
