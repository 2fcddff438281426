/*
 * Plays World Cup matches through the real screens and checks lessons, pauses, obstacles, cameras,
 * shots and the power meter. Most tests go to the bracket and into a match, let the bot run until
 * a state is reached, then take over with keys or taps. HUD, match, tournament and clock are
 * reached through statics, so they are read when needed. Some tests change the setup or game state
 * directly to pin a shot or hold the match still.
 */
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Studio;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;
using static Scamper.Tests.FootballGame;

namespace Scamper.Tests;

public sealed class MatchTests
{
    /// <summary>
    /// Read from the current GameUI on every call, since the HUD arrives only with the pitch.
    /// </summary>
    static bool LooksPauseDisabled => GameUI.instnce!.pauseButton.LooksDisabled;

    [Fact]
    public void TheLessonCostsNoShotSurvivesAPauseAndIsTaughtOnce()
    {
        using var game = new FootballGame(withLessons: true);
        game.Round.ToBracket().ToMatch().WaitFor("the block", () => Master.gameState == GameState.Die)
            .WaitFor("the line-up", () => Master.gameState == GameState.Start);
        game.Round.WaitForMatch();
        // The block in the lesson has already happened, yet all five shots are left.
        Assert.Equal(5, Hud.ShotsLeft);

        // An aim that is never reached keeps the bot from shooting, so the meter runs until the
        // test acts.
        game.Bot.ShotAim = float.MaxValue;
        game.PlayUntil(() => Hud.m_powerMeter.Running);
        Assert.False(FootballLessons.isWorldCupTutorial);
        game.Host.Key(Key.Space);
        Pause(game);
        game.Host.Run(5);
        // Neither Space, the pause nor five seconds of waiting may shoot: the finger still points
        // and no shot has begun.
        Assert.Equal((true, ShotState.None), (Hud.m_powerMeter.GuideFinger.ActiveInTree, Match.curState));
        Pause(game);
        game.Host.Tap(new Vector2(300, 600));
        game.PlayUntil(() => Match.curState == ShotState.Wait);
        Assert.Equal((1, 4), (Hud.m_ShootIn_Times, Hud.ShotsLeft));

        // A second start on the same save must find both lessons done.
        game.Start();
        Assert.Equal((false, false), (FootballLessons.isWorldCupTutorial, FootballLessons.isShootGoalTutorial));
    }

    [Fact]
    public void TheHudComesWithThePitchAndGivesTheSignalToBegin()
    {
        using var game = new FootballGame();
        AssetManager.self!.isShowStartScene = true;
        game.Round.ToBracket().Press(nameof(WorldCupUI.OnClickStartGameWorldCup)).WaitFor("the HUD", () => GameUI.instnce is { Running: true });
        game.Host.Step();
        Assert.Equal((false, GameState.Start, true), (DemoSceneManager.Instance.m_Camera.ActiveInTree, Master.gameState, LooksPauseDisabled));
        // The signal comes after startDelay; the extra 0.1 seconds make sure that it has passed.
        game.Host.Run(Hud.startDelay + 0.1f);
        Assert.Equal((GameState.Running, false), (Master.gameState, LooksPauseDisabled));
        Match.ShowObstacle(Match.obstaclesMobbleEasy, 0);
        game.Round.WaitFor("the block", () => Master.gameState == GameState.Die).Host.Step();
        Assert.True(LooksPauseDisabled);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoWasAwayDuringTheLineUpFindsThePauseMenuBeforeTheRunUp(bool hasMachineSlept)
    {
        using var game = new FootballGame();
        game.Round.ToBracket().Press(nameof(WorldCupUI.OnClickStartGameWorldCup)).WaitFor("the HUD", () => GameUI.instnce is { Running: true });
        game.Host.Step();
        if (hasMachineSlept)
        {
            // The old function is kept in a local, because a lambda that read Clock.Calendar would
            // call itself without end. The calendar now jumps a minute ahead while the game's own
            // time goes on as before.
            var calendar = Clock.Calendar;
            Clock.Calendar = () => calendar().AddMinutes(1);
        }
        // The two cases exclude each other: either the calendar jumps while the window keeps its
        // focus, or the focus is lost with the calendar untouched.
        game.Host.HasFocus = hasMachineSlept;
        game.Host.Run(1);
        game.Host.HasFocus = true;
        game.Round.WaitFor("the end of the line-up", () => Master.gameState != GameState.Start).Host.Step();
        Assert.Equal((GameState.Pause, "PauseUI"), (Master.gameState, Top));
    }

    [Fact]
    public void ADoubleClickThatEndsAPauseDoesNotShoot()
    {
        using var game = new FootballGame();
        game.Round.ToBracket().ToMatch();
        game.Bot.ShotAim = float.MaxValue;
        game.PlayUntil(() => Hud.m_powerMeter.Running);
        Pause(game);
        // A tap where the pointer pressed Resume counts as the second half of a double click and
        // is ignored, while the tap elsewhere right after it stops the meter.
        game.Host.Tap(Pointer.Position);
        Assert.True(Hud.m_powerMeter.Running);
        game.Host.Tap(new Vector2(300, 300));
        Assert.False(Hud.m_powerMeter.Running);
    }

    [Fact]
    public void AnObstacleCostsOneShotAndAPauseGivesNoSecondStartSignal()
    {
        using var game = new FootballGame();
        game.Round.ToBracket().ToMatch();
        for (var left = 4; left >= 0; left--)
        {
            Match.ShowObstacle(Match.obstaclesMobbleEasy, 0);
            // The pause falls between the obstacle's appearance and the block.
            game.Host.Run(0.9f);
            Pause(game);
            game.Round.WaitFor("the block", () => Master.gameState == GameState.Die);
            game.Host.Run(1.3f);
            // A start signal left over from the pause would have set the state to Running by now.
            // Shots left go from 4 down to 0, one for each obstacle.
            Assert.Equal((GameState.Die, left), (Master.gameState, Hud.ShotsLeft));
            // After the last shot no line-up follows, so waiting for one would not end well.
            if (left > 0) game.Round.WaitForMatch();
        }
        game.Host.Run(1);
        Assert.True(Tournament.IsLost);
        Assert.Null(FootballCases.Leftover());
    }

    [Fact]
    public void ObstaclesHoldTheirClipsWhileTheRunnerIsDown()
    {
        using var game = new FootballGame();
        game.Round.ToBracket().ToMatch();
        Match.ShowObstacle(Match.obstaclesMobbleEasy, 0);
        game.Round.WaitFor("the block", () => Master.gameState == GameState.Die).Host.Step(2);
        Assert.Equal([0], ClipSpeeds());
        game.Round.WaitForMatch().Host.Step(2);
        Assert.Equal([1], ClipSpeeds());

        // Speeds are made distinct, so [0] means that every clip state found stands still, and
        // that at least one was found. Obstacles without a player are dropped by OfType.
        static float[] ClipSpeeds() =>
        [
            .. Scenes.FindAll<ObstacleComponent>().Select(obstacle => obstacle.Owner.GetBelow<ClipPlayer>()).OfType<ClipPlayer>()
                .SelectMany(player => player.States).Select(clip => clip.Speed).Distinct(),
        ];
    }

    [Fact]
    public void OnTvTheConfirmKeyShootsAndUsesNoPowerUp()
    {
        using var game = new FootballGame(phone: "tv");
        // With a power-up in stock, a confirm key that used one would change the count.
        ItemManager.instance!.AddItem(ItemID.DoubleCoin, 1);
        var stock = CountOf(ItemID.DoubleCoin);
        game.Round.ToBracket().ToMatch().Host.Key(Key.Enter);
        game.Bot.ShotAim = float.MaxValue;
        game.PlayUntil(() => Hud.m_powerMeter.Running);
        game.Host.Key(Key.Enter);
        Assert.Equal((false, stock), (Hud.m_powerMeter.Running, CountOf(ItemID.DoubleCoin)));
    }

    [Fact]
    public void OnTvTheKeyThatEndsAPauseDoesNotShootEvenWhenPressedTwice()
    {
        using var game = new FootballGame(phone: "tv");
        game.Round.ToBracket().ToMatch();
        game.Bot.ShotAim = float.MaxValue;
        game.PlayUntil(() => Hud.m_powerMeter.Running);
        game.Host.Key(Key.Escape);
        game.Host.Run(0.5f);
        // The first press resumes, the second comes too soon afterwards to shoot. After a further
        // 0.4 seconds the same key counts again.
        for (var press = 0; press < 2; press++) game.Host.Key(Key.Enter);
        Assert.Equal((GameState.Running, true), (Master.gameState, Hud.m_powerMeter.Running));
        game.Host.Run(0.4f);
        game.Host.Key(Key.Enter);
        Assert.False(Hud.m_powerMeter.Running);
    }

    [Fact]
    public void TheCameraTakesOverWithoutAJumpAndAPauseHoldsTheFlight()
    {
        using var game = new FootballGame();
        game.Round.ToBracket().ToMatch();
        var (place, step) = (Vector3.Zero, Vector3.Zero);
        game.PlayUntil(() =>
        {
            var now = Camera.Main!.Owner.Position;
            // Compares this frame's movement with the last one, not the positions: a camera that
            // moved 1 and now moves 1.3 the same way passes, one that leaps 5 fails. It must run
            // before place and step are overwritten.
            if (Camera.Main == Match.setup.m_camera) Assert.InRange(Vector3.Distance(now - place, step), 0, 0.4f);
            (place, step) = (now, now - place);
            return Master.gameMode == GameMode.FIFA;
        });
        game.PlayUntil(() => Clock.Scale < 1);
        var (scale, ball) = (Clock.Scale, PlayerControl.self!.Footballer.football!);
        game.Host.Key(Key.P);
        var held = ball.Position;
        game.Host.Run(1);
        Assert.Equal((0, held), (Clock.Scale, ball.Position));
        game.Round.Press(nameof(PauseUI.OnClickResume)).Host.Step();
        // Resuming brings back the slow-motion scale from before the pause, not 1.
        Assert.Equal(scale, Clock.Scale);

        game.Host.Key(Key.P);
        game.Round.Press(nameof(PauseUI.OnClickBackMenu)).Host.Step(2);
        Assert.Null(FootballCases.Leftover());
        Assert.False(Tournament.IsLost);
        Assert.False(CameraFollow.self!.cam!.Owner.Active);
    }

    [Fact]
    public void TheSameKickEndsAlikeAtFifteenAndAtSixtyFrames()
    {
        using var game = new FootballGame();
        game.Round.ToBracket().ToMatch();
        game.PlayUntil(() => Match.curState == ShotState.Shoot);
        var (setup, runner) = (Match.setup, PlayerControl.self!);
        // The spot is kept because every kick below has to start from the same place.
        var (ball, spot) = (runner.Footballer.football!, runner.Footballer.football!.Position);
        (setup.minBallShift, setup.minBallHeight, Master.gameState) = (setup.maxBallShift, setup.maxBallHeight, GameState.Start);
        foreach (var outcome in (ShotOutcome[])[new(0, 0, null), new(1, 3, ShootBallType.扑错方向), new(4, 4, ShootBallType.人球一起进网)])
        {
            var (fine, coarse) = (Kick(outcome, 1 / 60f), Kick(outcome, 1 / 15f));
            // A coarse run notices the end up to one of its own frames late, 1/15 second, but
            // hardly ever early.
            Assert.InRange(coarse.Seconds - fine.Seconds, -0.02f, 1 / 15f);
            Assert.InRange(Vector3.Distance(fine.Place, coarse.Place), 0, 0.01f);
            // The ball lies in this box, in the pitch's own coordinates, exactly when the outcome
            // is a goal.
            Assert.Equal(outcome.Goal is not null, setup.Owner.ToLocal(fine.Place) is { X: > -21 and < 21, Z: > 74 and < 84 });
        }

        (double Seconds, Vector3 Place) Kick(ShotOutcome outcome, float frame)
        {
            ball.Position = spot;
            Match.Keeper.GetReady();
            setup.CameraAnim.Stop();
            var (shot, start) = (new Shot(setup, Match.Keeper, runner.role!.Get<ClipPlayer>()!, ball, outcome), Clock.ExactTime);
            for (; shot.State != ShotState.Wait; shot.Step()) game.Host.Step(1, frame);
            shot.Clear();
            // Height is left out, so only the place on the ground is compared.
            return (Clock.ExactTime - start, ball.Position with { Y = 0 });
        }
    }

    [Fact]
    public void ValuesWithoutASolutionAreRefusedAndStillEndTheShot()
    {
        using var game = new FootballGame();
        game.Round.ToBracket().ToMatch();
        var setup = Match.setup;
        // The unchanged setup has no faults, so those found below come from the changed values.
        Assert.Empty(FootballCheck.Faults(setup));
        (setup.minBallHeight, setup.maxBallHeight, setup.isShootIn) = (-1, -1, true);
        Assert.Contains(FootballCheck.Faults(setup), fault => fault.Contains("no solution"));
        game.PlayUntil(() => Match.curState == ShotState.Wait);
        game.PlayUntil(() => Master.gameState == GameState.Start);
        // Exactly one error is expected, and it has to be taken out here because
        // FootballGame.Dispose fails on any that remain.
        Assert.Contains("无法计算出初速度", Assert.Single(game.TakeErrors()));
        Assert.Equal(1, Clock.Scale);

        setup.qorvCatchBallData[0].catchBallAnimName = FootballClips.KeeperIdle;
        setup.qorvCatchBallData.Add(new() { catchBallPoint = setup.qorvCatchBallData[0].catchBallPoint });
        Assert.Contains(FootballCheck.Faults(setup), fault => fault.Contains("never ends"));
        Assert.Contains(FootballCheck.Faults(setup), fault => fault.Contains("WorldCup_Shoot_6"));
    }

    /// <summary>The level of a football role, whose bonus comes on top of each chance; with level 0 an ordinary role plays.</summary>
    [Theory]
    [InlineData(0, 0, 0.1f, 0.9f, 0.9f, 0.5f)]
    [InlineData(2, 0, 0.1f, 0.6f, 0.9f, 0.65f)]
    [InlineData(2, 3, 0.25f, 0.75f, 1, 0.8f)]
    public void TheMeterIsWorstAtOnceAndBestJustBeyondTheMark(int stage, int level, float atOnce, float atMark, float beyondMark, float atEnd)
    {
        using var game = new FootballGame();
        // Level 0 becomes count 0 with level 1, a role that is not owned, and level 3 becomes
        // count 1 with level 3.
        var role = ItemManager.instance!.GetItem(Tournament.FootballRoles[0]);
        (role.Count, role.Level) = (Math.Min(1, level), Math.Max(1, level));
        if (level > 0) game.Round.ToRole(Tournament.FootballRoles[0]);
        game.Round.ToBracket().ToMatch();
        TournamentRecord.WorldCupPromotionLevel = stage;
        Master.gameState = GameState.Start;
        Hud.ShowEnergyProgress(true);
        var meter = Hud.m_powerMeter;
        Assert.Equal(atOnce, meter.Ratio(), 0.001f);
        // Steps of 0.002 seconds keep the pointer from running far past the place to be measured.
        game.Round.WaitFor("the mark", () => meter.PastMark > -2, 0.002f);
        Assert.Equal(atMark, meter.Ratio(), 0.01f);
        game.Round.WaitFor("beyond the mark", () => meter.PastMark > 0, 0.002f);
        // At stage 2, level 3 adds 0.15 to the chance: 0.6 becomes 0.75 at the mark, and 0.9 would
        // become 1.05 here but is capped at 1.
        Assert.Equal(beyondMark, meter.Ratio(), 0.01f);
        game.Round.WaitFor("the end", () => meter.m_scroll.Owner.LocalPosition.X > 557, 0.002f);
        Assert.Equal(atEnd, meter.Ratio(), 0.01f);
    }

    /// <summary>
    /// Opens the pause menu and leaves it again through its button, so the game is no longer paused
    /// when this returns.
    /// </summary>
    static void Pause(FootballGame game)
    {
        game.Host.Key(Key.P);
        Assert.Equal(GameState.Pause, Master.gameState);
        game.Round.Press(nameof(PauseUI.OnClickResume));
    }
}
