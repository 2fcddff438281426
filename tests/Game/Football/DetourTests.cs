/*
 * Plays whole runs in which a golden ball, or a direct GoldenBall.Enter, leads the runner onto a
 * football detour and later back to his road. The bot steers through PlayUntil, while the tests
 * lock a lane or press keys to force the case they need. State is noted before the detour and
 * compared afterwards, because road, camera, time scale and runner are shared between both.
 */
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

public sealed class DetourTests
{
    static MapManager Chain => MapManager.Instance!;
    static PlayerControl Runner => PlayerControl.self!;
    /// <summary>
    /// A detour shows in one of two flags, so waiting for only one of them could miss it.
    /// </summary>
    static bool IsAway => Chain.IsWorldCupMode || Chain.IsOnBonusRoad;

    [Theory]
    [InlineData(FootballDetour.Dribble)]
    [InlineData(FootballDetour.HitBall)]
    [InlineData(FootballDetour.BonusRoad)]
    public void TheGoldenBallLeadsAwayAndBackToTheSameRoad(FootballDetour detour)
    {
        using var game = new FootballGame();
        // Identical maps at speed 150 make the speed after the return predictable. They must be in
        // place before the round starts.
        Chain.mapRandom.mapContentArrList[0].mapContents = [.. Enumerable.Repeat(new MapContent { mapID = 0, speed = 150 }, 9)];
        game.Round.Start();
        game.PlayUntil(() => Chain.passMapCount == 2);
        var ball = Chain.curMap!.GetBelow<GoldenBall>()!;
        var (maps, score, coins, lives) = ((Chain.preMap, Chain.curMap, Chain.nextMap), Runner.Score, Runner.PlayCoin, Runner.life);
        // With one detour in the list, the ball has no other to choose.
        ball.detours = [detour];
        Runner.Lanes.LockShiftPath(1);
        game.PlayUntil(() => IsAway);
        Assert.Equal(detour == FootballDetour.Dribble, Runner.Footballer.football is not null);

        game.PlayUntil(() => !IsAway);
        // The very same map objects must be back, not new ones like them.
        Assert.Equal((maps, 150, lives, null), ((Chain.preMap, Chain.curMap, Chain.nextMap), Runner.curSpeed, Runner.life, Runner.Footballer.football));
        Assert.InRange(Vector3.Distance(Runner.Owner.Position, ball.Owner.Position), 0, 60);
        Assert.True(Runner.Score > score && Runner.PlayCoin > coins && !ball.IsOffered);
        Assert.Same(CameraFollow.self!.cam, Camera.Main);
        var passed = Chain.passMapCount;
        // One more map has to be passed, which shows that the road still moves on after the
        // return.
        game.PlayUntil(() => Chain.passMapCount > passed);
    }

    [Fact]
    public void AHitRestartsTheLessonsRoadAndLaterKillsAndRevivesInPlace()
    {
        using var game = new FootballGame(withLessons: true);
        StartOnFoot(game);
        GoldenBall.Enter(FootballDetour.Dribble);
        var road = Chain.curMap!;
        // During the lesson a hit leads from Die straight back to Running, with the one life kept
        // and the runner put at about 50 along the road.
        game.Round.WaitFor("the block", () => Master.gameState == GameState.Die).WaitFor("the restart", () => Master.gameState == GameState.Running);
        Assert.Equal((1, 50), (Runner.life, MathF.Round(road.ToLocal(Runner.Owner.Position).Z / 10) * 10));
        game.PlayUntil(() => !FootballLessons.isWorldCupTutorial);

        // Staying in lane -1 without dodging brings about a hit after the lesson, which now ends
        // in the death screen.
        Runner.Lanes.LockShiftPath(-1);
        game.Round.WaitFor("the death's screen", () => Round.IsDead);
        var place = Runner.Owner.Position;
        Runner.SurrectionPlayer();
        Assert.Equal((-1, true, GameState.Running), (Runner.Lanes.curPath, Chain.IsWorldCupMode, Master.gameState));
        Assert.InRange(Vector3.Distance(place, Runner.Owner.Position), 0, 1);
    }

    [Fact]
    public void LeavingInTheMiddleOfAShotLeavesTheNextRunSound()
    {
        using var game = new FootballGame();
        var idle = AssetManager.self!.IdleMaps;
        StartOnFoot(game);
        GoldenBall.Enter(FootballDetour.Dribble);
        // A time scale below 1 marks the slow part of the shot. Leaving here would carry a wrong
        // scale, camera or football into the next run if anything were not restored.
        game.PlayUntil(() => Clock.Scale < 1);
        game.Host.Key(Key.P);
        game.Round.Press(nameof(PauseUI.OnClickBackMenu)).Host.Step(2);
        Assert.Null(FootballCases.Leftover());
        Assert.Equal(idle, AssetManager.self.IdleMaps);

        // The next run starts in the same game without a restart, so leftovers in static state
        // would show.
        game.Round.ToMenu().ToHub().Start();
        game.PlayUntil(() => Chain.passMapCount == 2);
        Assert.Equal((CameraFollow.self!.cam, true), (Camera.Main, FairyControl.self!.Owner.Active));
    }

    /// <summary>A first run begins with a free flight.</summary>
    static void StartOnFoot(FootballGame game)
    {
        game.Round.Start();
        game.PlayUntil(() => Master.gameMode == GameMode.NormalRun && !Runner.invincible);
    }
}
