/*
 * Sends the runner over the forest's rope gorge and checks when a press throws him, what a fall, a
 * pause or a death does to the swing, and how the rope's lesson waits for him. ForestRun supplies
 * the game, its runner, the rope and a bot. With PlayUntil the bot does the pressing; with Until
 * and Run only what the test presses through Host counts. A crossing ends either with two roads
 * passed or with death, so loops wait for both and the state is checked afterwards.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Tests;

public sealed class RopeTests : IDisposable
{
    readonly ForestRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void APressFromTheEdgeToAThirdOfASecondAfterTheTopCrossesTheGorge()
    {
        foreach (var speed in (int[])[90, 160])
            foreach (var delay in (float[])[0, 0.58f, 0.92f])
            {
                run.Start("18_0", speed);
                run.Bot.RopeDelay = delay;
                run.PlayUntil(() => run.Chain.passMapCount == 2 || Master.gameState == GameState.Die);
                Assert.True(Master.gameState == GameState.Running, $"He falls at {speed} with a press after {delay}");
            }
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void OnlyAFingerThatComesDownAfterTheEdgeThrowsAndNoneAfterTheLanding()
    {
        var finger = new Vector2(360, 500);
        run.Start("18_0");
        // This finger is already down before the edge, so reaching the rope with it must not start
        // a swing.
        run.Host.Press(finger);
        run.Until(() => run.Rope.isRopeFlap);
        run.Run(0.3f);
        Assert.False(run.Rope.IsSwinging);
        PressAnew();
        Assert.True(run.Rope.IsSwinging);
        // A remote's key for the press also arrives as a gesture.
        run.Runner.SetGestureId(Gesture.up);
        // This section ends far behind the landing.
        run.Chain.curMap!.GetBelow<RopeFlapTrigger>()!.target!.LocalPosition += new Vector3(0, 0, 300);
        run.Until(() => !run.Rope.IsSwinging && run.Place.Y < 1);
        PressAnew();
        Assert.False(run.Rope.IsSwinging);
        run.Run(0.6f);
        // The up gesture sent during the swing must not come out as a jump after the landing.
        Assert.Equal((GameMode.NormalRun, false), (Master.gameMode, run.Runner.Steps.isJump));

        // The short runs let the game see the release and the new press as separate events.
        void PressAnew()
        {
            run.Host.Release(finger);
            run.Run(0.05f);
            run.Host.Press(finger);
            run.Run(0.1f);
        }
    }

    [Theory]
    [InlineData(90)]
    [InlineData(160)]
    public void WhoFallsIsLiftedAndWaitsForAHeldPress(int speed)
    {
        run.Start("18_0", speed);
        run.Until(() => Master.gameState == GameState.Die);
        run.Run(2.5f);
        run.Revive();
        run.Run(3);
        // After the revive he hangs at a height of 22 and is still there three seconds later,
        // because nobody has pressed.
        Assert.Equal((GameMode.RopeFlap, 22), (Master.gameMode, MathF.Round(run.Place.Y)));
        // A tap goes down and up again at once, which is too short to start the swing.
        run.Host.Key(Key.Up);
        Assert.False(run.Rope.IsSwinging);
        run.PlayUntil(() => run.Chain.passMapCount == 2 || Master.gameState == GameState.Die);
        Assert.Equal(GameState.Running, Master.gameState);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoIsPausedInASwingGoesOnAsSoonAsHeHoldsTheRope(bool holdsOn)
    {
        run.Start("18_0");
        run.PlayUntil(() => run.Rope.curCameraSphereAngle > 5);
        // The bot was holding this key. No frame runs between its release and the pause, so the
        // swing does not see the release while the game is running.
        if (!holdsOn) run.Host.KeyUp(Key.Up);
        Master.gameState = GameState.Pause;
        run.Run(1);
        Master.gameState = GameState.Running;
        var place = run.Place;
        run.Run(1);
        // A tap is too short to hold the rope again, and does not let go of it either.
        if (!holdsOn) run.Host.Key(Key.Up);
        run.Run(0.5f);
        // With the rope held he moves on after the pause; without it he hangs where he was, tap or
        // no tap.
        Assert.Equal(holdsOn, run.Place != place);
        run.Host.KeyDown(Key.Up);
        run.Until(() => Master.gameMode == GameMode.NormalRun || Master.gameState == GameState.Die);
        Assert.Equal(GameState.Running, Master.gameState);
    }

    [Fact]
    public void WhoDiesBeyondTheSectionIsRevivedAsAnywhereElse()
    {
        run.Start("18_0");
        // Still in the rope's mode but out of its section, so the revive must put him on the next
        // road and not back at the gorge.
        run.PlayUntil(() => Master.gameMode == GameMode.RopeFlap && !run.Rope.isRopeFlap);
        run.Runner.SetDead(DeadMode.Hithead);
        run.Revive();
        run.Run(0.5f);
        Assert.Equal((GameMode.NormalRun, 2), (Master.gameMode, run.Chain.passMapCount));
    }

    [Fact]
    public void TheLessonWaitsAtTheTopAndAtEachRelease()
    {
        // One lesson behind him makes the rope's lesson the next one; finishing it raises the
        // count to 2.
        RoadLessons.PlayEndlessTimer = 1;
        run.Start("43_0");
        run.Until(run.Rope.IsTutorialPause);
        Assert.Contains(nameof(MobbleGameInf.GuideUIShow), Screens.Asked);
        AssertStandsStill();
        // A tap is not enough for the lesson either.
        run.Host.Key(Key.Up);
        AssertStandsStill();
        run.Host.KeyDown(Key.Up);
        run.Run(0.6f);
        run.Host.KeyUp(Key.Up);
        run.Run(0.1f);
        // The release stops him in mid swing. The swing counts as going on, and a new hold
        // finishes it.
        Assert.True(run.Rope.IsSwinging);
        AssertStandsStill();
        run.Host.KeyDown(Key.Up);
        run.Until(() => Master.gameMode == GameMode.NormalRun);
        Assert.Equal((GameState.Running, 2, false), (Master.gameState, RoadLessons.PlayEndlessTimer, run.Chain.Lessons.isRunRopeTutorial));

        void AssertStandsStill()
        {
            // Both place and run time must stand still, so waiting costs the player nothing.
            var (place, time) = (run.Place, run.Runner.RunTime);
            run.Run(1);
            Assert.Equal((place, time), (run.Place, run.Runner.RunTime));
        }
    }

    [Theory]
    [InlineData(0, 93)]
    [InlineData(130, 0)]
    public void ARopeWithoutGravityOrLengthIsRefused(float gravity, float length)
    {
        run.Start("1_0");
        (run.Rope.gravity, run.Rope.offset) = (gravity, new(0, length));
        // Enters the rope directly on an ordinary road. With no gravity or no length the swing is
        // refused with one error, and he simply runs on.
        run.Rope.OnEnter(run.Place, -10, 10);
        run.Run(0.2f);
        Assert.Equal(GameMode.NormalRun, Master.gameMode);
        Assert.Contains("can't swing", Assert.Single(run.Errors));
    }
}
