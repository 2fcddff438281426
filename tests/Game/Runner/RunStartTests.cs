/*
 * Checks what a new run starts with, what it counts, how it ends and what is cleared away when it
 * is left. The fixture starts a game with the Screens proxy in place, so a test sets replies in
 * Screens.Answers and reads in Screens.Asked what was called. Master, Clock and the camera are
 * static state too, so tests prove a reset by spoiling that state first.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Tests;

/// <summary>What a run begins with, what it counts, and what it leaves behind.</summary>
public sealed class RunStartTests : IDisposable
{
    readonly RunningGame game = new(screens: true);

    PlayerControl Runner => game.Runner;
    MobbleUIInf Bridge => MobbleUIManager.getInstance().mInf!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void LeavesNothingOfARunThatIsLeftInTheMiddle()
    {
        // Remembered before anything is touched, as DestroyAll must hand the camera back to this
        // very target.
        var resting = CameraFollow.self!.target;
        var swing = new SceneObject("Swing") { LocalPosition = new(50, 30, 900), LocalAngles = new(0, 90, 0) };
        game.Do(Gesture.right);
        game.Do(Gesture.up);
        // A lane change takes 15 frames and a jump 0.9 seconds, so both are still under way when
        // the run is left.
        game.Step(5);
        Runner.Owner.SetParent(swing);
        (Clock.Scale, CameraTarget.height, CameraFollow.self.target) = (0.45f, 20, swing);
        Runner.SetMode(GameMode.Titan);
        Runner.Lanes.LockShiftPath(-1);
        Runner.Steps.LockAction();
        Runner.Lanes.DeletePath(0);
        Runner.AddCoin(12);
        // No frame reads this gesture before DestroyAll; if it outlived the teardown, the next run
        // would open with a jump.
        Runner.SetGestureId(Gesture.up);

        Runner.DestroyAll();
        Assert.Null(Runner.Owner.Parent);
        Assert.Equal((1f, 11f, resting), (Clock.Scale, CameraTarget.height, CameraFollow.self.target));
        Assert.False(GameDataManager.CurrentGaming);
        Assert.Null(Runner.role);

        game.Start();
        Assert.True(GameDataManager.CurrentGaming);
        Assert.Equal((0, 0, GameMode.NormalRun), (Runner.PlayCoin, Runner.Lanes.curPath, Master.gameMode));
        Assert.False(Runner.Steps.isJump);
        game.Run(1);
        Assert.Equal(0, game.Place.X);
        // Both gestures work only if the locks on lanes and actions are gone as well.
        game.Do(Gesture.right);
        game.Do(Gesture.up);
        Assert.Equal((1, true), (Runner.Lanes.curPath, Runner.Steps.isJump));
    }

    [Fact]
    public void ARoleWithoutAModelFallsBackToTheFirst()
    {
        // The fixture has already started the run. CreateRole has no entry in Screens.Answers, so
        // the proxy replied with a default.
        Assert.Contains("CreateRole", Screens.Asked);
        Assert.Equal("PlayerModel", Runner.role!.Name);
        Assert.Equal("Run", game.Clip);
    }

    [Fact]
    public void KeepsOneShoeEffectForEachRole()
    {
        Screens.Answers["IsShoesUnlock"] = true;
        var effects = new[] { new SceneObject("first"), new SceneObject("second") };
        for (var role = 0; role < 2; role++)
        {
            (Screens.Answers["GetRoleId"], Screens.Answers["GenerateShoeEffect"]) = (role, effects[role]);
            game.Start();
        }
        Assert.Equal((false, true), (effects[0].Active, effects[1].Active));
        (Screens.Answers["GetRoleId"], Screens.Answers["GenerateShoeEffect"]) = (0, null);
        game.Start();
        // GenerateShoeEffect replied null this time, so the first effect is active again because
        // it was kept for role 0.
        Assert.Equal((true, false), (effects[0].Active, effects[1].Active));
    }

    [Fact]
    public void CountsRoadScoreAndTime()
    {
        game.Run(1);
        var (distance, score, time) = (Runner.Distance, Runner.Score, Runner.RunTime);
        game.Run(10);
        // At 80 units a second, ten seconds cover 800 units, so a distance of 64 means 0.08 for
        // each unit.
        Assert.Equal(64, Runner.Distance - distance, 0.1f);
        Assert.Equal(128, Runner.Score - score, 0.2f);
        Assert.Equal(10, Runner.RunTime - time, 0.01f);
        Assert.Equal((Runner.Distance, Runner.Score, Runner.RunTime), (DynamicData.RunDistance, DynamicData.RunScore, DynamicData.RunTime));

        // Whoever is put somewhere else has not run there.
        distance = Runner.Distance;
        // At 0.08 a unit these 500 would add 40. The frame adds 0.8 instead, the worth of 10
        // units, against about 0.107 for an ordinary frame.
        Runner.Owner.Position += new Vector3(0, 0, 500);
        game.Step();
        Assert.Equal(0.8f, Runner.Distance - distance, 0.001f);
    }

    [Fact]
    public void CompetitionsEndByTheClock()
    {
        (Screens.Answers["isJoinCompetition"], Runner.totleTime) = (true, 3f);
        game.Run(2);
        Assert.Contains("showLimitTime", Screens.Asked);
        Assert.Equal(GameState.Running, Master.gameState);
        // Now 3.1 seconds have passed, more than the limit of 3.
        game.Run(1.1f);
        Assert.Equal((GameState.Die, 0), (Master.gameState, Runner.life));
        Assert.Single(Screens.Asked, "ShowPreDieUI");
    }

    [Fact]
    public void CountsItemsReachedAndObstaclesAvoided()
    {
        for (var i = 0; i < 2; i++)
        {
            Runner.ReachItems(7);
            Runner.AvoidObstacles(7);
        }
        // Reaching item 7 twice gives 7, the number passed in and not a count, whereas the
        // obstacle gives 2.
        Assert.Equal((7, 2, 0), (Bridge.GetReachItem(7), Runner.GetAvoidObstacle(7), Bridge.GetReachItem(8)));
    }

    [Fact]
    public void DiesOfAFallAndTellsTheScreensTwoSecondsLater()
    {
        game.Floor.Destroy();
        game.Run(2);
        Assert.Equal(GameState.Running, Master.gameState);
        game.Run(1);
        Assert.Equal((GameState.Die, 0, "DieFalloff"), (Master.gameState, Runner.life, game.Clip));
        // A second death of a dead runner must not lead to a second request for the screen.
        Runner.SetDead(DeadMode.Hithead);
        Assert.DoesNotContain("ShowPreDieUI", Screens.Asked);
        game.Run(2.2f);
        Assert.Single(Screens.Asked, "ShowPreDieUI");
    }

    [Fact]
    public void ButtonsSteerOnlyWhereTheRunnerListens()
    {
        Runner.SetMode(GameMode.SinglePlankBridge);
        Bridge.PlayerMove(Gesture.left);
        Assert.Equal(Gesture.none, Runner.GetGestureId());
        Runner.SetMode(GameMode.NormalRun);
        Master.gameState = GameState.Pause;
        Bridge.PlayerMove(Gesture.left);
        Assert.Equal(Gesture.none, Runner.GetGestureId());
        // The game is still paused here; a guide lets the button through all the same.
        Screens.Answers["IsGuide"] = true;
        Bridge.PlayerMove(Gesture.left);
        Assert.Equal(Gesture.left, Runner.GetGestureId());
    }

    [Fact]
    public void AStartRoadWithoutAnIntroBeginsTheRunAtOnce()
    {
        Master.gameState = GameState.Start;
        Bridge.StartVideo();
        Assert.Equal(GameState.Start, Master.gameState);
        _ = new SceneObject("startScene");
        Bridge.StartVideo();
        Assert.Equal(GameState.Running, Master.gameState);
        Assert.Contains("ShowGameRunUI", Screens.Asked);
    }
}
