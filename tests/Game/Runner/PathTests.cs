/*
 * Builds a road with a quarter bend out of thirteen path nodes and checks that the runner and his
 * camera pass it smoothly and that dashes and leaps work on it. The floor is one flat box, so the
 * bend exists only as a path. Lead plays the part of the gates: it is called by the test when the
 * runner reaches the start or the end, and switches the path on or off. The tests then step the
 * game frame by frame and compare places, times and heights with worked-out values.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Tests;

/// <summary>A straight road, a bend of a quarter circle along a path, and a straight road again, all at the usual pace.</summary>
public sealed class PathTests : IDisposable
{
    /// <summary>
    /// The arc is 300 * π / 2, about 471 units long, and at 80 units a second it takes 5.89
    /// seconds, which becomes the path's duration.
    /// </summary>
    const float Radius = 300, Start = 200, Pace = 80;

    readonly RunningGame game = new();
    readonly SplineController path;
    readonly Vector3 end = new(Radius, 0, Start + Radius);

    PlayerControl Runner => game.Runner;

    public PathTests()
    {
        game.Floor.Get<BoxCollider>()!.Size = new(4000, 100, 4000);
        // The box is 100 high, so a centre at -50 puts its top at height 0.
        game.Floor.Position = new(0, -50, 0);
        const int Nodes = 13;
        path = new SceneObject("Path").Add<SplineController>();
        path.SplineRoot = new("Nodes");
        path.SplineRoot.SetParent(path.Owner);
        (path.AutoClose, path.Duration) = (false, Radius * MathF.PI / 2 / Pace);
        for (var i = 0; i < Nodes; i++)
        {
            // Nodes lie 7.5 degrees apart. The seventh is at 45 degrees, which puts it at x 87.9
            // and z 412.1.
            var angle = MathF.PI / 2 * i / (Nodes - 1);
            // Two digits keep the names in the same order as the nodes when sorted as text. The
            // yaw is converted to degrees and points along the road.
            var node = new SceneObject($"pivot{i + 1:D2}") { LocalAngles = new(0, angle / Maths.Radians, 0) };
            node.LocalPosition = new(Radius * (1 - MathF.Cos(angle)), 0, Start + Radius * MathF.Sin(angle));
            node.SetParent(path.SplineRoot);
        }
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1 / 60f, Gesture.none, 0)]
    [InlineData(1 / 60f, Gesture.right, 2)]
    [InlineData(1 / 60f, Gesture.left, 5)]
    [InlineData(1 / 60f, Gesture.up, 12)]
    [InlineData(1 / 60f, Gesture.up, 40)]
    [InlineData(1 / 15f, Gesture.none, 0)]
    [InlineData(1 / 15f, Gesture.up, 5)]
    public void NeitherRunnerNorCameraJoltsWhereABendBeginsAndEnds(float frame, Gesture gesture, int framesBefore)
    {
        var eye = CameraFollow.self!.Owner;
        var isOnPath = false;
        (Vector3 Runner, Vector3 Eye) last = (game.Place, eye.Position), lastStep = default;
        for (var time = 0f; time < 12; time += frame)
        {
            // Frames left to the next gate: measured along z before the bend and along x on it,
            // since he leaves it heading along x. After the bend the value is negative and no
            // further gesture is sent.
            var left = (isOnPath ? end.X - game.Place.X : Start - game.Place.Z) / (Pace * frame);
            // The window is one frame wide, so a gesture comes once before each gate. At 60 frames
            // a second, 12 frames are 16 units before it.
            if (left > framesBefore - 0.5f && left <= framesBefore + 0.5f) Runner.SetGestureId(gesture);
            // After the bend z is still beyond Start, so only the limit on x keeps the path from
            // being started again.
            if (!isOnPath && game.Place.Z > Start && game.Place.X < Radius / 2) Lead(true, new(0, 0, Start), 0);
            if (isOnPath && game.Place.X >= end.X - 2) Lead(false, end, 90);
            game.Step(1, frame);
            (Vector3 Runner, Vector3 Eye) step = (game.Place - last.Runner, eye.Position - last.Eye);
            // The first half second is left out while runner and camera get going.
            if (time > 0.5f)
            {
                // A gesture moves him by up to a lane in a long frame; apart from that, each step is much like the last one.
                var own = gesture is Gesture.none ? 0.3f : gesture == Gesture.up ? 1.6f : 5.2f;
                // Compares one step with the step before, so it limits changes of speed and not
                // speed. Without a gesture the limit is 0.3 at 60 frames a second and 0.3 * 4 * 2
                // = 2.4 at 15.
                Assert.InRange((step.Runner - lastStep.Runner).Length(), 0, own * frame * 60 * MathF.Max(1, frame * 30));
                Assert.InRange((step.Eye - lastStep.Eye).Length(), 0, 1.3f * frame * 60 * MathF.Max(1, frame * 30));
            }
            (last, lastStep) = ((game.Place, eye.Position), step);
        }
        Assert.Equal(CharacterState.旧版道路普通模式, Runner.Course.characterState);
        Assert.True(game.Place.X > end.X + 100);

        void Lead(bool along, Vector3 place, float yaw)
        {
            isOnPath = along;
            this.Lead(along ? path : null, place, yaw);
        }
    }

    /// <summary>The place at which it aims lies straight ahead, beside the bend.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 15f)]
    public void ABounceInABendComesDownOnTheRoadBehindIt(float frame)
    {
        const float Speed = 160, Gravity = 150, Length = 250, Left = 100;
        game.Run(1);
        Lead(path, new(0, 0, Start), 0);
        while (end.X - game.Place.X > Left) game.Step();
        // At x 200 he heads about 70 degrees to the right, so 250 units straight ahead ends near z
        // 566. The road behind the bend runs at z 500, and that is where he has to land.
        Runner.StartHighJump(game.Place, game.Place + Runner.Owner.Forward * Length, Speed, Gravity);
        var (seconds, top) = (0f, 0f);
        for (; Master.gameMode == GameMode.HighJump; seconds += frame)
        {
            if (Runner.Course.characterState == CharacterState.旧版道路引导线模式 && game.Place.X >= end.X - 2) Lead(null, end, 90);
            game.Step(1, frame);
            top = MathF.Max(top, game.Place.Y);
        }
        // 250 / 160 gives 1.56 seconds in the air, and gravity * time² / 8 gives a top of about
        // 45.8.
        Assert.Equal(Length / Speed, seconds, 2.1f * frame);
        Assert.Equal(Gravity / 8 * MathF.Pow(Length / Speed, 2), top, 1f);
        Assert.Equal(end.Z, game.Place.Z, 0.5f);
        Assert.Equal(0, game.Place.Y, 0.2f);
    }

    /// <summary>A path sets the pace of a run, but neither a dash nor a leap waits for it.</summary>
    [Fact]
    public void DashesAndLeapsGoOnAlongAPath()
    {
        game.Run(1);
        Runner.Course.SetSplineController(true, path);
        Go("dash", () => Runner.StartAcc(3, 0.5f), 0.5f, 3 * Pace, 0);
        Go("high jump", () => Runner.StartHighJump(60, 240), 1, Pace, 15);
        // 100 units at 200 a second take half a second, and 240 / 8 * 0.25 gives the height of
        // 7.5.
        Go("bounce", () => Runner.StartHighJump(game.Place, game.Place + Runner.Owner.Forward * 100, 200, 240), 0.5f, 200, 7.5f);

        void Go(string what, Action begin, float seconds, float speed, float height)
        {
            begin();
            var (way, top) = (0f, 0f);
            // Two frames more than the move should last, so the mode must be back to the normal
            // run by then.
            for (var frame = 0; frame < seconds * 60 + 2; frame++)
            {
                // Height is taken out, so the way is measured over the ground. Adding it up frame
                // by frame follows the curve, where start to end would cut across it.
                var last = game.Place with { Y = 0 };
                game.Step();
                way += Vector3.Distance(last, game.Place with { Y = 0 });
                top = MathF.Max(top, game.Place.Y);
            }
            Assert.Equal((what, GameMode.NormalRun), (what, Master.gameMode));
            Assert.True(MathF.Abs(way - seconds * speed) < 8, $"{what}: {way}");
            Assert.True(MathF.Abs(top - height) < 0.5f, $"{what}: {top}");
        }
    }

    /// <summary>Does what the gate at the start or the end of a bend does.</summary>
    void Lead(SplineController? along, Vector3 place, float yaw)
    {
        // Turns him first, then sets or clears the path, then corrects his place at the gate. A
        // null path puts him back on the ordinary road.
        Runner.Owner.Angles = new(0, yaw, 0);
        Runner.Course.SetSplineController(along is not null, along);
        Runner.Course.AdjustPlayerPos(place);
    }
}
