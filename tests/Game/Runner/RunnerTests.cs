/*
 * Checks how the runner moves: his speed, changes between lanes, walls, jumps, slides, and the
 * throw of a mushroom. Lanes are numbered -1, 0 and 1 and lie at X -15, 0 and 15. A gesture given
 * through the fixture's Do is read in the frame that Do steps, so counts of frames begin with that
 * one. Results are read from his place, the state of lanes and steps, and the clip being played.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Tests;

public sealed class RunnerTests : IDisposable
{
    readonly RunningGame game = new();

    PlayerControl Runner => game.Runner;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(60, 60)]
    [InlineData(120, 120)]
    [InlineData(200, 160)]
    public void RunsAsFastAsTheRoadSaysUpToTwiceHisOwnSpeed(float road, float expected)
    {
        Runner.curSpeed = road;
        // Lets the speed settle first, so that the five seconds measured hold no change of pace.
        game.Run(2.1f);
        var start = game.Place.Z;
        game.Run(5);
        Assert.Equal(expected, (game.Place.Z - start) / 5, 0.01f);
    }

    [Fact]
    public void SlowsDownBitByBit()
    {
        Runner.curSpeed = 160;
        game.Run(1);
        Runner.curSpeed = 90;
        var (last, step) = (game.Place.Z, 160 / 60f);
        for (var i = 0; i < 90; i++)
        {
            game.Step();
            // From 160 to 90 the step shrinks from 2.67 to 1.5 units a frame. No frame may take
            // off more than 0.02, so braking needs at least 58 of the 90 frames.
            Assert.InRange(game.Place.Z - last, step - 0.02f, step + 0.001f);
            (last, step) = (game.Place.Z, game.Place.Z - last);
        }
        Assert.Equal(1.5f, step, 0.001f);
    }

    [Fact]
    public void ChangesLanesWithin15Frames()
    {
        game.Do(Gesture.right);
        Assert.Equal("JumpRight", game.Clip);
        // The first frame already covers a third of the 15 units. After 13 more the change is
        // still going on, and the 15th frame ends it.
        Assert.Equal(5, game.Place.X, 0.01f);
        game.Step(13);
        Assert.True(Runner.Lanes.IsActionShift());
        game.Step();
        Assert.False(Runner.Lanes.IsActionShift());
        Assert.Equal(15, game.Place.X, 0.001f);
    }

    [Theory]
    [InlineData("right right", 15, "HitRightWall")]
    [InlineData("left left", -15, "HitLeftWall")]
    [InlineData("right left left", -15, "JumpLeft")]
    public void StaysOnThreeLanes(string gestures, float place, string clip)
    {
        foreach (var gesture in gestures.Split(' '))
        {
            // Longer than the 15 frames of a lane change, so each gesture meets a runner who
            // stands on a lane.
            game.Step(20);
            game.Do(Enum.Parse<Gesture>(gesture));
        }
        Assert.Equal(clip, game.Clip);
        game.Step(20);
        Assert.Equal(place, game.Place.X, 0.001f);
    }

    [Fact]
    public void NeitherClosedNorLockedLanesCanBeEntered()
    {
        Runner.Lanes.DeletePath(1);
        game.Do(Gesture.right);
        Assert.Equal(0, Runner.Lanes.curPath);
        Runner.Lanes.UnDeletePath();
        Runner.Lanes.LockShift();
        game.Do(Gesture.right);
        // A gesture made under the lock is dropped and not kept, so nothing happens in the frame
        // after unlocking.
        Runner.Lanes.UnlockShift();
        game.Step();
        Assert.Equal(0, Runner.Lanes.curPath);
        game.Do(Gesture.right);
        Assert.Equal(1, Runner.Lanes.curPath);
        // Needs no gesture: the lock itself moves him from lane 1 across the middle to lane -1.
        Runner.Lanes.LockShiftPath(-1);
        game.Step(30);
        Assert.Equal(-15, game.Place.X, 0.001f);
    }

    [Fact]
    public void WallsCloseTheLaneBehindThem()
    {
        // The wall stands between him and the right lane from the start, so the change is refused
        // in its first frame.
        AddWall(9, game.Place.Z, 200);
        game.Do(Gesture.right);
        Assert.Equal(("HitRightWall", 0), (game.Clip, Runner.Lanes.curPath));
        game.Do(Gesture.left);
        Assert.Equal(-1, Runner.Lanes.curPath);
    }

    [Fact]
    public void BouncesOffAWallThatBeginsMeanwhile()
    {
        // The wall begins 4 units ahead, about three frames at 80 units a second, so the change
        // starts freely and is then turned back.
        AddWall(12, game.Place.Z + 4, 200);
        game.Do(Gesture.right);
        game.Step(40);
        Assert.Equal(0, Runner.Lanes.curPath);
        Assert.Equal(0, game.Place.X, 0.001f);
    }

    /// <summary>
    /// AddBox takes the centre, while side and from name the near edges: side 9 gives a box from X
    /// 9 to 11.
    /// </summary>
    static void AddWall(float side, float from, float length) =>
        RunningGame.AddBox("Wall", new(side + 1, 10, from + length / 2), new(2, 20, length)).Layer = 8;

    [Fact]
    public void JumpsAtOnceAndForNineTenthsOfASecond()
    {
        var ground = game.Place.Y;
        game.Do(Gesture.up);
        Assert.StartsWith("Jump", game.Clip);
        // The clip changes in the frame of the gesture, the height one frame later.
        Assert.Equal(ground, game.Place.Y);
        game.Step();
        Assert.InRange(game.Place.Y, ground + 1, ground + 1.3f);
        float highest = 0, time = 0;
        for (; Runner.Steps.isJump; time += HeadlessHost.FrameTime)
        {
            highest = MathF.Max(highest, game.Place.Y);
            game.Step();
        }
        Assert.Equal(15, highest, 0.6f);
        Assert.Equal(0.9f, time, 0.05f);
        game.Step();
        Assert.Equal("Run", game.Clip);
    }

    [Theory]
    [InlineData(0.3f, false)]
    [InlineData(0.7f, true)]
    public void KeepsALateGestureForTheNextJump(float after, bool jumpsAgain)
    {
        game.Do(Gesture.up);
        game.Run(after);
        game.Do(Gesture.up);
        // Ends 1.1 seconds after the first jump began: that one is over after 0.9, and a kept
        // gesture's jump is still in the air.
        game.Run(1.1f - after);
        Assert.Equal(jumpsAgain, Runner.Steps.isJump);
    }

    [Fact]
    public void SlidesOutOfAJump()
    {
        game.Do(Gesture.up);
        game.Run(0.4f);
        var height = game.Place.Y;
        game.Do(Gesture.down);
        Assert.Equal((false, true, "Slide"), (Runner.Steps.isJump, Runner.Steps.isSlide, game.Clip));
        game.Run(0.1f);
        // He is pulled down fast, at more than 80 units a second, and does not finish the arc of
        // the jump.
        Assert.True(game.Place.Y < height - 8);
        game.Run(0.5f);
        Assert.True(Runner.Steps.isSlide);
        game.Run(0.3f);
        Assert.Equal((false, "Run"), (Runner.Steps.isSlide, game.Clip));
        game.Do(Gesture.down);
        // On the ground it works the other way round: a jump breaks off a slide at once.
        game.Do(Gesture.up);
        Assert.Equal((true, false), (Runner.Steps.isJump, Runner.Steps.isSlide));
    }

    [Fact]
    public void JumpsAgainAsSoonAsADiveHasTouchedTheGround()
    {
        game.Do(Gesture.up);
        game.Run(0.4f);
        game.Do(Gesture.down);
        // Given in the air, so it must wait for the ground; 0.2 seconds later the dive has landed
        // and the jump has begun.
        game.Do(Gesture.up);
        Assert.False(Runner.Steps.isJump);
        game.Run(0.2f);
        Assert.True(Runner.Steps.isJump);
    }

    [Fact]
    public void CanJumpAgainAfterALongFallWithASlide()
    {
        game.Do(Gesture.up);
        game.Run(0.2f);
        game.Floor.Position -= new Vector3(0, 300, 0);
        game.Do(Gesture.down);
        // Time for the deep fall and the slide to end; if either were still held as unfinished,
        // the next jump would be refused.
        game.Run(4);
        game.Do(Gesture.up);
        Assert.True(Runner.Steps.isJump);
    }

    /// <summary>A mushroom throws whoever touches its edge from there, and to the same place.</summary>
    [Fact]
    public void IsThrownFromWhereHeIs()
    {
        var (place, target) = (game.Place, game.Place + new Vector3(0, 0, 108));
        // The throw is told to start 8 units ahead of him, but he must not be moved there.
        game.Runner.StartHighJump(place + new Vector3(0, 0, 8), target, 100, 240);
        Assert.Equal(place, game.Place);
        for (var frame = 0; frame < 80; frame++)
        {
            var last = game.Place.Z;
            // An ordinary frame covers 1.33 units. The 108 units to the target in 65 frames make
            // about 1.66, so both fit the range.
            game.Step();
            // Neither in the air nor where he comes down does he stand still.
            Assert.InRange(game.Place.Z - last, 1.3f, 1.7f);
            if (frame == 64) Assert.Equal(target.Z, game.Place.Z, 2f);
        }
    }
}
