/*
 * Starts the runner's ways of moving on a flat floor and checks his place, speed, clip and game
 * mode while they last and after they end. Each test case gets its own RunningGame, which Dispose
 * takes down again. The tests call start methods on PlayerControl, let the game run for a set time
 * and then read the result from the runner and from Master.gameMode. Hovering is a way of moving
 * written here, to show that a new one can be plugged in through Runner.Ways. Two further tests
 * cover the screen fade and PlayerCtrl, a separate and simpler runner.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Runner.Dormant;

namespace Scamper.Tests;

/// <summary>The modes on a flat floor.</summary>
public sealed class ModeTests : IDisposable
{
    readonly RunningGame game = new(screens: true);

    PlayerControl Runner => game.Runner;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1, false, "bashou001", "Fly")]
    [InlineData(2, false, "bashou", "Fly3")]
    [InlineData(1, true, "yun_01", "Fly2")]
    public void AFlightClimbsLastsThirtySecondsAtMostAndLands(int type, bool isMonkeyKing, string seat, string clip)
    {
        // The answer has to be in place before the flight starts, since it changes the mount: type
        // 1 gives the seat bashou001 without it and yun_01 with it.
        Screens.Answers[nameof(MobbleGameInf.IsMonkeyKing)] = isMonkeyKing;
        // A pickup starts two flights at once.
        Runner.StartFly(50, 40, 100, 2);
        // The later call decides the mount. The count of one FlyerControl below shows that the
        // first call left no second mount behind.
        Runner.StartFly(50, 40, 100, type);
        game.Run(10, 0.05f);
        Assert.Equal((seat, clip, 1), (Runner.role!.Parent!.Name, game.Clip, Runner.Owner.GetAllBelow<FlyerControl>(true).Count));
        Assert.InRange(game.Place.Y, 60, 64);
        Assert.InRange(game.Place.Z, 1590, 1615);
        // Whichever mount it is, he is where the coins of his lane are.
        Assert.InRange(Vector3.Distance(Runner.role.Position, game.Place), 0, 1.5f);
        game.Do(Gesture.left);
        game.Step(2);
        // Reads the clip of the mount itself; game.Clip was used above for the runner.
        Assert.Equal("FlyLeft", Runner.Owner.GetBelow<FlyerControl>()!.Owner.Get<ClipPlayer>()!.Current);
        while (Master.gameMode == GameMode.Fly && Runner.RunTime < 40) game.Step(1, 0.05f);
        // The loop also stops at a run time of 40, so a flight that never ended fails here instead
        // of hanging the test.
        Assert.InRange(Runner.RunTime, 31, 33);
        // One gesture to the left is one lane of 15 units, and he keeps that lane through the
        // landing.
        Assert.Equal((-15, 0), (MathF.Round(game.Place.X), MathF.Round(game.Place.Y)));
        // He stays invincible for about three seconds after landing: still so after 2.8, no longer
        // after 3.2.
        game.Run(2.8f);
        Assert.True(Runner.invincible);
        game.Run(0.4f);
        Assert.False(Runner.invincible);
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NobodySinksOrFloatsForEver(bool isFlight)
    {
        if (isFlight) Runner.StartFly(50, 40, 1, 2);
        else Runner.StartMonkeyJump(40, 200, 40);
        // The floor goes after the flight or jump has begun, so there is nothing to land on. The
        // fall itself has to end in death within 30 seconds.
        game.Floor.Active = false;
        game.Run(30, 0.1f);
        Assert.Equal(GameState.Die, Master.gameState);
    }

    /// <summary>What is pressed earlier would be made long after it was meant.</summary>
    [Theory]
    [InlineData("dash", Gesture.up, 0.25f, true)]
    [InlineData("dash", Gesture.up, 0.4f, false)]
    [InlineData("dash", Gesture.down, 0.4f, false)]
    [InlineData("flight", Gesture.up, 0.25f, true)]
    [InlineData("flight", Gesture.up, 0.4f, false)]
    public void AJumpOrSlideThatIsPressedInAFlightOrADashCountsOnlyShortlyBeforeItsEnd(string mode, Gesture gesture, float before, bool expected)
    {
        game.Run(1);
        // A first pass without a press measures how long the mode lasts. The second pass counts
        // that time down to place the press.
        var length = Play(() => { });
        var pressed = false;
        Play(() =>
        {
            // Presses once, in the first frame with no more than the wanted time left. For a mode
            // of 1 second and a before of 0.25, that is about 0.75 seconds in.
            if (pressed || (length -= HeadlessHost.FrameTime) > before) return;
            pressed = true;
            Runner.SetGestureId(gesture);
        });
        game.Step(2);
        // The check on pressed keeps the cases that expect no jump from passing merely because
        // nothing was pressed.
        Assert.Equal((true, expected), (pressed, Runner.Steps.isJump || Runner.Steps.isSlide));

        // Starts the mode, calls press before each frame and returns the seconds until the normal
        // run is back. The mode has to be on when the start call returns, or the loop ends at once
        // with 0.
        float Play(Action press)
        {
            if (mode == "dash") Runner.StartAcc(3, 1);
            else Runner.StartFly(50, 40, 1, 2);
            var seconds = 0f;
            for (; Master.gameMode != GameMode.NormalRun; seconds += HeadlessHost.FrameTime)
            {
                press();
                game.Step();
            }
            return seconds;
        }
    }

    [Fact]
    public void ANewWayToMoveNeedsAClassAndALine()
    {
        Runner.Ways[GameMode.None] = new Hovering(Runner);
        // The boxes are 60 wide and reach from -5 to 25 in height, so neither another lane nor a
        // height of 12 avoids them. Half of 80 is 40 units a second, and the four seconds below
        // carry him about 160 units, past both.
        var (solid, bar) = (AddDanger("Dead_zhuangtou", 100, false), AddDanger("Dead_xiahua", 150, true));
        Runner.SetMode(GameMode.None);
        game.Run(1);
        game.Do(Gesture.right);
        game.Do(Gesture.up);
        game.Run(3);
        // The gesture to the right moved him one lane, while the one upwards left his height at
        // 12.
        Assert.Equal((15, Hovering.Height, 40, "Glide"), (game.Place.X, MathF.Round(game.Place.Y), Runner.moveDirectionWorld.Z, game.Clip));
        Assert.Equal((false, false, GameState.Running), (solid.Active, bar.Active, Master.gameState));
        Runner.SetMode(GameMode.NormalRun);
        game.Run(1);
        Assert.Equal((15, 0, 80, "Run"), (game.Place.X, MathF.Round(game.Place.Y), Runner.moveDirectionWorld.Z, game.Clip));
        Assert.Empty(game.Errors);

        SceneObject AddDanger(string tag, float ahead, bool isTrigger)
        {
            var danger = RunningGame.AddBox(tag, new(0, 10, ahead), new(60, 30, 2));
            danger.Tag = tag;
            danger.Get<BoxCollider>()!.IsTrigger = isTrigger;
            return danger;
        }
    }

    /// <summary>Hovers slowly over the road, and removes whatever stands in the way.</summary>
    sealed class Hovering(PlayerControl runner) : Movement(runner)
    {
        public const float Height = 12;

        public override float SpeedMulti => 0.5f;

        public override bool IsAirborne => true;

        public override void Animate() => Runner.modeCtrl?.PlayGlide();

        public override void Step()
        {
            // The climb slows as he nears his height: at 0 he rises with 60 units a second, at 10
            // with only 10, and at 12 he stays level.
            Runner.Move(new(0, 5 * (Height - Runner.Owner.Position.Y), Runner.speed * SpeedMulti));
            Steer();
        }

        public override bool Ram(SceneObject solid) => RamBar(solid);

        public override bool RamBar(SceneObject bar)
        {
            // Switching the object off clears the way and still lets the test read its Active
            // flag.
            bar.Active = false;
            return true;
        }
    }

    [Fact]
    public void ADashThatCutsAThrowShortLeavesTheNextHighJumpItsClip()
    {
        Runner.StartHighJump(80, 140);
        game.Run(0.2f);
        // The dash starts 0.2 seconds into the throw and lasts 0.3, so it is over before the
        // second throw begins.
        Runner.StartAcc(3, 0.3f);
        game.Run(0.5f);
        Runner.StartHighJump(80, 140);
        game.Step();
        Assert.Equal("HighJump", game.Clip);
        // The end of a ride that never began ends nothing.
        Runner.EndDriverTiger();
        Assert.Equal(GameMode.HighJump, Master.gameMode);
    }

    [Fact]
    public void TheSealsGaitWinsOverTheWatersAndEachEndsOnItsOwn()
    {
        Runner.StartSwimRoadMode();
        game.Do(Gesture.up);
        Assert.False(Runner.Steps.isJump);
        AssertSettlesOn("游泳_狗刨式", 80);
        Runner.StartTigerDrive(isTiger: false);
        // The water is still on underneath. The ride decides clip and speed while it lasts, and
        // ending it brings the swimming back.
        AssertSettlesOn("骑海豹_骑行", 300);
        game.Do(Gesture.up);
        // Rider and mount have players of their own, and both must show the leap.
        Assert.All(Runner.Owner.GetAllBelow<ClipPlayer>(), player => Assert.Equal("骑海豹_上跳", player.Current));
        game.Run(1);
        Runner.EndDriverTiger();
        AssertSettlesOn("游泳_狗刨式", 80);
        Runner.StartTigerDrive(isTiger: false);
        // Leaving the water in the middle of a ride must not end the ride, so clip and speed stay
        // those of the seal.
        Runner.ExitSwimRoadMode();
        AssertSettlesOn("骑海豹_骑行", 300);
        Runner.EndDriverTiger();
        Runner.StartTigerDrive(isTiger: true);
        AssertSettlesOn("DriveTiger", 120);
        Runner.EndDriverTiger();
        game.Step();
        Assert.Equal("Run", game.Clip);
        Assert.Empty(game.Errors);

        void AssertSettlesOn(string clip, float speed)
        {
            // Clip and speed need a moment to change over, so they are read after 0.6 seconds.
            game.Run(0.6f);
            Assert.Equal((clip, speed), (game.Clip, MathF.Round(Runner.moveDirectionWorld.Z)));
        }
    }

    [Fact]
    public void AFlashWaitsComesAndGoes()
    {
        LevelLoadFade.FadeAndLoadLevel("", Colour.White, 0.5f, 1);
        var tint = Scenes.Find("Fade")!.Get<ScreenTint>()!;
        // The flash waits 1 second, rises for 0.5 and falls for 0.5. The samples add up to 0.9
        // (not begun), 1.5 (full) and 1.75 (half gone); at 2.05 the object no longer exists.
        foreach (var (seconds, alpha) in (ReadOnlySpan<(float, float)>)[(0.9f, 0), (0.6f, 1), (0.25f, 0.5f)])
        {
            game.Run(seconds);
            Assert.Equal(alpha, tint.Colour.A, 0.05f);
        }
        game.Run(0.3f);
        Assert.Null(Scenes.Find("Fade"));
    }

    [Fact]
    public void TheSimpleRunnerSpeedsUpLeansOnWallsAndNotesTurns()
    {
        var body = new SceneObject("Simple") { Position = new(10, 0.1f, 0) };
        body.Add<CharacterController>();
        var simple = body.Add<PlayerCtrl>();
        // The wall's near face is at 19 and the runner starts at 10 with a sideways speed of 30,
        // so he soon presses against it.
        RunningGame.AddBox("Wall", new(20, 0, 0), new(2, 50, 4000));
        // Covers 98 to 102 along his way. It is a trigger, so he passes through it, and the left
        // turn he noted must still be there at the end.
        var turn = RunningGame.AddBox("turn_left", new(10, 0, 100), new(40, 40, 4));
        (turn.Tag, turn.Get<BoxCollider>()!.IsTrigger, simple.moveDirection.X) = ("turn_box", true, 30);
        game.Run(10, 0.1f);
        Assert.Equal((PlayerCtrl.LeanWall.right, 0.5f, PlayerCtrl.TurnType.left), (simple.leanWall, simple.moveDirection.X, simple.turnType));
        Assert.Equal(202, body.Position.Z, 1f);
    }
}
