/*
 * Checks how the camera rig follows the runner: its resting place, how it catches up after jumps,
 * bursts of speed and flights, and how records on the road and shakes change it. Tests step the
 * game frame by frame and compare the rig with the runner, mostly through Place, the offset
 * between the two. The rig is reached through a static reference that is set while the fixture
 * builds the game, so it must not be used before that. Records act through trigger boxes the
 * runner passes, shakes through a separate eye object below the rig.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;

namespace Scamper.Tests;

public sealed class RunnerCameraTests : IDisposable
{
    readonly RunningGame game = new();

    static CameraFollow Rig => CameraFollow.self!;

    /// <summary>Where the camera is, as seen from the runner.</summary>
    Vector3 Place => Rig.Owner.Position - game.Place;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 0)]
    [InlineData(10, 10)]
    [InlineData(350, -10)]
    [InlineData(360, 0)]
    public void StandsBehindTheRunnerAndAsideByAnAngleLikeNumber(float shift, float aside)
    {
        // The number wraps like an angle but is used as a length: 350 becomes 350 - 360 = -10, ten
        // units to the other side.
        Rig.shiftAngle = shift;
        game.Run(5);
        Assert.Equal(aside, Place.X, 0.1f);
        // The rig's distance is 65, measured from a point 15 in front of the runner, which leaves
        // 50 behind him. Its height of 17 comes on top of the target's 11.
        Assert.Equal(15 - 65, Place.Z, 0.1f);
        Assert.Equal(11 + 17, Place.Y, 0.1f);
    }

    /// <summary>On the screen he rises to the middle of the jump and comes down to where he was, whether he falls or dives.</summary>
    [Theory]
    [InlineData(54)]
    [InlineData(30)]
    public void FollowsOnlyAPartOfAJump(int framesUntilADive)
    {
        // Height above the line of sight divided by depth, so 0 is the middle of the picture and
        // the value doesn't depend on the lens.
        float InView() => Vector3.Dot(game.Place - Rig.Owner.Position, Rig.Owner.Up) / Vector3.Dot(game.Place - Rig.Owner.Position, Rig.Owner.Forward);
        game.Run(1);
        var ground = InView();
        game.Do(Gesture.up);
        // A jump lasts 0.9 seconds or 54 frames, so 27 frames reach its top.
        game.Step(27);
        Assert.InRange(InView() - ground, 0.1f, 0.2f);
        // With 54 the dive comes as the jump ends; with 30 it comes three frames after the top,
        // while he is still high.
        game.Step(framesUntilADive - 27);
        game.Do(Gesture.down);
        for (var i = 0; i < 60; i++)
        {
            game.Step();
            Assert.True(InView() - ground > -0.05f);
        }
    }

    [Fact]
    public void CatchesUpSmoothlyWithOneWhoIsSuddenlyFaster()
    {
        game.Run(1);
        game.Runner.StartAcc(3, 0.5f);
        var (last, step, furthest) = (Rig.Owner.Position.Z, 80 / 60f, 0f);
        for (var frame = 0; frame < 120; frame++)
        {
            game.Step();
            // Compares this frame's movement with that of the frame before, so a sudden jerk fails
            // even if the camera ends in the right place.
            Assert.InRange(Rig.Owner.Position.Z - last - step, -0.6f, 0.6f);
            (last, step) = (Rig.Owner.Position.Z, Rig.Owner.Position.Z - last);
            furthest = MathF.Max(furthest, -Place.Z);
        }
        // The rig rests 50 behind him; it must fall back by 4 to 10 units and return within the
        // two seconds watched.
        Assert.InRange(furthest, 54, 60);
        Assert.Equal(15 - 65, Place.Z, 0.1f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void KeepsHimInThePictureWhileHeFallsFromAFlight(int type)
    {
        MobbleGameManager.getInstance().initialize(Screens.Make());
        game.Runner.StartFly(50, 30, 3, type);
        game.Run(3.5f);
        for (var frame = 0; frame < 240; frame++)
        {
            // The flight is over or ending by now, and these four seconds cover the fall and the
            // landing.
            game.Step();
            Assert.InRange(Rig.cam!.ToViewport(game.Place).Y, 0.15f, 0.4f);
        }
        Assert.Equal(GameMode.NormalRun, Master.gameMode);
    }

    [Fact]
    public void TakesOverWhatARecordOnTheRoadSaysOnceEachTimeItIsLaid()
    {
        // As wide as the road, so he meets it on any lane. At 80 units a second he is there after
        // 1.25 seconds.
        var record = RunningGame.AddBox("Record", game.Place + new Vector3(0, 5, 100), new(60, 40, 2)).Add<CameraParameterRecorder>();
        record.Owner.Get<Collider>()!.IsTrigger = true;
        (record.distance, record.height) = (90, 30);
        game.Run(3);
        Assert.Equal((90f, 30f), (Rig.distance, Rig.height));

        Rig.Init();
        Assert.Equal((65f, 17f), (Rig.distance, Rig.height));
        // Moving the record while it stays active does not lay it anew, so passing it again
        // changes nothing.
        record.Owner.Position = game.Place + new Vector3(0, 5, 100);
        game.Run(3);
        Assert.Equal(65, Rig.distance);
        // Switching it off and on makes it count again. Its own distance is still 90, yet the rig
        // returns to 65, because restoreParam brings back the starting value; the damping of 4 is
        // taken from the record.
        record.Owner.Active = false;
        record.Owner.Position = game.Place + new Vector3(0, 5, 100);
        (record.Owner.Active, record.restoreParam, record.distanceDamping, Rig.distance) = (true, true, 4, 90);
        game.Run(3);
        Assert.Equal((65f, 4f), (Rig.distance, Rig.distanceDamping));
    }

    [Fact]
    public void ARecordOfAnObstacleWaitsForTheObstacle()
    {
        var record = RunningGame.AddBox("Record", game.Place + new Vector3(0, 5, 60), new(60, 40, 2)).Add<CameraParameterRecorder>();
        record.Owner.Get<Collider>()!.IsTrigger = true;
        record.Owner.Add<ObstacleComponent>();
        record.distance = 90;
        game.Run(2);
        Assert.Equal(65, Rig.distance);
        // He passed the box without effect; the record of an obstacle applies its values when this
        // is called.
        record.TriggerResult();
        Assert.Equal(90, Rig.distance);
    }

    [Fact]
    public void RecordsSurviveBeingStored()
    {
        var record = new SceneObject("镜头") { LocalPosition = new(1, 2, 3) }.Add<CameraParameterRecorder>();
        (record.type, record.height, record.restoreParam) = (CameraRecorderType.适用于所有障碍方案, 21, true);
        // Made without name or place, so both can come only from the stored data.
        var copy = new SceneObject().Add<CameraParameterRecorder>();
        copy.Deserialize(record.Serialize());
        Assert.Equal(("镜头", new Vector3(1, 2, 3)), (copy.Owner.Name, copy.Owner.LocalPosition));
        Assert.Equal((record.type, 21f, true), (copy.type, copy.height, copy.restoreParam));
    }

    [Fact]
    public void ShakesStepByStepAndComesToRest()
    {
        var effect = Rig.Owner.Get<SmoothShakeEffect>()!;
        var eye = effect.shakeTarget!;
        effect.shakeList = [new() { loopTimer = 3, shakeAttributes = [Push(SmoothShakeDirect.Left), Push(SmoothShakeDirect.Right)] }];
        Master.gameState = GameState.Pause;
        Rig.ShowSmoothCameraShake(1);
        game.Run(1);
        Assert.Equal(0, eye.LocalPosition.X);

        Master.gameState = GameState.Running;
        var ends = new List<float>();
        for (var i = 0; i < 60; i++)
        {
            game.Step();
            // Exact equality is meant: a push must land on its offset and not run past it.
            if (MathF.Abs(eye.LocalPosition.X) == 0.5f) ends.Add(eye.LocalPosition.X);
        }
        // Three loops of two pushes make six, but the last one's end is not seen, as the eye is
        // back at rest by then.
        Assert.Equal([-0.5f, 0.5f, -0.5f, 0.5f, -0.5f], ends);
        Assert.Equal(Vector3.Zero, eye.LocalPosition);

        static SmoothShakeAttribute Push(SmoothShakeDirect way) => new() { shakeDirect = way, shakeSpeed = 10, shakeOffset = 0.5f };
    }

    [Fact]
    public void SaysWhatIsWrongWithAShake()
    {
        Rig.Owner.Get<SmoothShakeEffect>()!.shakeList = [new() { loopTimer = 0 }, new() { loopTimer = 1 }];
        // Ids count from 1, so 0 and 3 lie outside the list of two. Half a second of frames must
        // add no further messages.
        foreach (var id in (ReadOnlySpan<int>)[0, 1, 2, 3]) Rig.ShowSmoothCameraShake(id);
        game.Run(0.5f);
        Assert.Equal(["震屏shakeId=0不存在", "震屏循环次数必须大于0", "震屏shakeId=2没有步骤", "震屏shakeId=3不存在"], game.Errors);
    }
}
