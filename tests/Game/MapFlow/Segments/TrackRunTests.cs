/*
 * Sends the runner over bends, slopes and forks at a steady pace and measures his path frame by
 * frame. Winding and Pieces supply the roads, TrackWorld the runner, camera and chain. A test
 * steps the game itself when each frame matters and uses RunUntil when only the outcome does.
 * Positions are judged through groundTrackInfo, which gives the distance along the track and the
 * offset from its middle, so the same checks hold in a bend. Several tests run with short and long
 * frames, as errors grow with the step.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>Runs over roads from segments, at the usual pace.</summary>
public sealed class TrackRunTests
{
    /// <summary>
    /// In units per second: a step is 1.33 units at 60 frames a second and 5.33 at 15.
    /// </summary>
    const float Pace = 80;

    static readonly string[] Rows = ["A:1_1:80", "A:2_1:80"];

    /// <summary>
    /// The turns of 60 and -60 degrees cancel out, so the way does not curl back over itself. Road
    /// 2 climbs 50 and drops 40, which leaves each pair of roads 10 units higher. With lines set,
    /// the bends and the climb use splines.
    /// </summary>
    static Dictionary<int, SegmentSequence> Winding(bool lines) => new()
    {
        [1] = Pieces.Road(Pieces.Way(200), Pieces.Way(400, turn: 60, useSpline: lines), Pieces.Way(200)),
        [2] = Pieces.Road(
            Pieces.Way(100),
            Pieces.Way(250, turn: -60, useSpline: lines),
            Pieces.Way(250, rise: 50, useSpline: lines),
            Pieces.Way(200, rise: -40),
            Pieces.Way(100)),
    };

    /// <summary>Apart from his own steps and leaps, each step of the runner and of the camera is much like the last one.</summary>
    [Theory]
    [InlineData(1 / 60f, false)]
    [InlineData(1 / 60f, true)]
    [InlineData(1 / 15f, false)]
    [InlineData(1 / 15f, true)]
    public void RunnerAndCameraMoveSmoothly(float frame, bool lines)
    {
        using var world = new TrackWorld(Rows, Winding(lines));
        var eye = CameraFollow.self!.Owner;
        // The first step is compared with one straight ahead at full pace. The camera has no such
        // start value, so its changes count only after half a second.
        world.Game.Run(0.5f);
        (Vector3 Runner, Vector3 Eye) last = (world.Place, eye.Position), lastStep = (new(0, 0, Pace * frame), default);
        for (var time = 0f; world.Chain.passMapCount < 4; time += frame)
        {
            // Four roads of at most about 900 units take some 45 seconds, so 60 means that he is
            // stuck.
            Assert.InRange(time, 0, 60);
            world.Game.Step(1, frame);
            (Vector3 Runner, Vector3 Eye) step = (world.Place - last.Runner, eye.Position - last.Eye);
            // The length is taken in space, so a climb must not make him faster. The change
            // between steps may be 5 * frame: 0.08 units in a short frame, 0.33 in a long one.
            Assert.Equal(Pace * frame, step.Runner.Length(), 0.12f);
            Assert.InRange((step.Runner - lastStep.Runner).Length(), 0, 5 * frame);
            if (time > 0.5f) Assert.InRange((step.Eye - lastStep.Eye).Length(), 0, 14 * frame);
            (last, lastStep) = ((world.Place, eye.Position), step);
        }
        Assert.Empty(world.Game.Errors);
    }

    /// <summary>Each way to move goes on where the road bends, and ends in a run.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryMovementFollowsTheRoad(bool lines)
    {
        // The four movements take about 830 units and start at 100, so all of them happen within
        // the bend of 2400.
        using var world = new TrackWorld(["A:1_1:80"],
            new() { [1] = Pieces.Road(Pieces.Way(40), Pieces.Way(2400, turn: 120, useSpline: lines), Pieces.Way(40)) });
        var runner = world.Runner;
        world.RunUntil(() => runner.Course.groundTrackInfo.ground is not null && runner.Course.groundTrackInfo.GetDistanceFromStart() > 100);
        Assert.Equal(lines ? CharacterState.新版道路引导线模式 : CharacterState.新版道路普通模式, runner.Course.characterState);

        Check("jump", () => runner.SetGestureId(Gesture.up), 0.9f, 1, lines ? 13.3f : 15);
        Check("dash", () => runner.StartAcc(3, 1), 1, 3, 0);
        Check("high jump", () => runner.StartHighJump(100, 250), 1.6f, 1, 40);
        var start = runner.Course.groundTrackInfo;
        // The target lies 200 units ahead, since subtracting a negative distance goes forward. At
        // 160 units a second, twice the pace, that takes 1.25 seconds. The start is read only now,
        // after the other movements have ended.
        Check("bounce", () => runner.StartHighJump(world.Place, (start - -200).GetCurrentTrackPosition(), 160, 200), 1.25f, 2, 39);

        void Check(string what, Action begin, float seconds, float speed, float height)
        {
            var place = runner.Course.groundTrackInfo;
            begin();
            var top = 0f;
            // Runs 0.1 seconds longer than the movement, so that its end is included, and steps
            // frame by frame to catch the highest point.
            for (var time = 0f; time < seconds + 0.1f; time += HeadlessHost.FrameTime)
            {
                world.Game.Step();
                top = MathF.Max(top, world.Place.Y);
            }
            // The name is in both tuples only so that a failure shows which movement it was.
            Assert.Equal((what, GameMode.NormalRun), (what, Master.gameMode));
            // The dash, for example, should cover 80 * (1 * 3 + 0.1) = 248 units, the last 8 of
            // them at the normal pace.
            var way = runner.Course.groundTrackInfo - place;
            Assert.True(MathF.Abs(way - Pace * (seconds * speed + 0.1f)) < 12, $"{what}: {way} units");
            Assert.True(MathF.Abs(top - height) < 0.1f * height + 0.2f, $"{what}: {top} high");
            world.Game.Run(0.5f);
            var aside = Vector3.Dot(runner.Course.groundTrackInfo.Right, world.Place - runner.Course.groundTrackInfo.start);
            Assert.True(MathF.Abs(aside) < 0.2f && MathF.Abs(world.Place.Y) < 0.1f, $"{what}: ends at {world.Place}, {aside} aside");
        }
    }

    /// <summary>In the right lane the ground of another track begins, which leads round to the right and back again. Where two lie over one another, the
    /// upper one counts.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 15f)]
    public void TheRunnerFollowsTheTrackThatHeStepsOnto(float frame)
    {
        // Only the waypoints of the bypass count. It starts at x = 15 with a half width of 7, so
        // it covers 8 to 22 and is out of reach from the middle lane. It lies 0.1 above the main
        // track at first and 0.1 below it at the end, which hands the runner over and later back.
        var bypass = Pieces.Way(1);
        bypass.waypoints =
        [
            Pieces.At(new(15, 0.1f, 200), Quaternion.Identity, 7), Pieces.At(new(100, 0.1f, 450), Quaternion.Identity),
            Pieces.At(new(100, -0.1f, 650), Quaternion.Identity), Pieces.At(new(0, -0.1f, 900), Quaternion.Identity),
        ];
        var main = Pieces.Way(1000);
        // The bypass leads over its verge.
        main.roadShoulderMeshGenerator = new RoadShoulderMeshGeneratorDefult { needMeshCollider = true };
        using var world = new TrackWorld(["A:1_1:80"], new() { [1] = Pieces.Tracks([main], [bypass]) });
        foreach (var (gesture, track) in (ReadOnlySpan<(Gesture, int)>)[(Gesture.none, 1), (Gesture.right, 2), (Gesture.none, 1)])
        {
            var passed = world.Chain.passMapCount;
            world.RunUntil(() => world.Chain.passMapCount > passed, frame);
            var start = world.Place;
            world.Runner.SetGestureId(gesture);
            world.RunUntil(() => world.Place.Z > start.Z + 550, frame);
            Assert.Equal(track, world.Chain.curGround!.roadID);
            // 550 units along, the bypass runs straight between z = 450 and 650, with its middle
            // at x = 100.
            Assert.Equal(track == 1 ? 0 : 100, world.Place.X, 1f);
            world.RunUntil(() => world.Place.Z > start.Z + 950, frame);
            // Back on the main track he still counts as in the right lane, so the gesture to the
            // left below returns him to the middle for the next round.
            Assert.Equal((1, track - 1), (world.Chain.curGround!.roadID, world.Runner.Lanes.curPath));
            world.Runner.SetGestureId(track == 1 ? Gesture.none : Gesture.left);
        }
        Assert.Empty(world.Game.Errors);
    }

    /// <summary>Only roads ahead let the chain advance: else it would take away the one below his feet.</summary>
    [Fact]
    public void ARunnerThrownBackRunsOnOverTheLastRoad()
    {
        using var world = new TrackWorld(Rows, Winding(lines: false));
        world.RunUntil(() => world.Chain.passMapCount == 2);
        var (last, current) = (world.Chain.preMap, world.Chain.curMap);
        // Both roads are longer than 650 units, so the place exists whichever of them was last.
        // One unit of height keeps him from starting inside the ground.
        world.Runner.Owner.Get<CharacterController>()!.Teleport(last!.Get<Ground>()!.At(650).GetCurrentTrackPosition() + Maths.Up);
        world.Game.Step(2);
        Assert.Equal((last, current, last), (world.Chain.preMap, world.Chain.curMap, world.Runner.Course.groundTrackInfo.ground!.Owner));
        world.RunUntil(() => world.Chain.passMapCount == 4, patience: 60);
    }

    /// <summary>A pickup carries him higher than any jump.</summary>
    [Fact]
    public void InFlightTheNextRoadIsFoundFromHighAbove()
    {
        using var world = new TrackWorld(Rows, Winding(lines: false));
        var place = world.Chain.nextGround!.At(50).GetCurrentTrackPosition() + Maths.Up * 120;
        TrackInfo found = default;
        // The place is the same in both searches, only the mode changes: 120 units up is out of
        // reach in a run, but not in flight.
        Assert.False(world.Chain.GetMoveDirection(place, ref found));
        world.Runner.SetMode(GameMode.Fly);
        Assert.True(world.Chain.GetMoveDirection(place, ref found));
        Assert.Equal(50, found.GetDistanceFromStart(), 0.1f);
    }

    /// <summary>However deep it hangs below its track. Ground that belongs to none is told of, and changes nothing.</summary>
    [Fact]
    public void GroundSaysToWhichTrackItBelongs()
    {
        var bare = Pieces.Way(600);
        bare.trackMeshGenerator = null;
        using var world = new TrackWorld(["A:1_1:80"], new() { [1] = Pieces.Tracks([Pieces.Way(600)], [bare]) });
        // The parent of the plate decides: anything below track1 or track2 belongs to that track,
        // while model itself names none and leaves track 1 in force.
        foreach (var (parent, track) in (ReadOnlySpan<(string, int)>)[("model/track1", 1), ("model/track2/model1", 2), ("model", 1)])
        {
            var ground = world.Chain.nextGround!;
            var plate = new SceneObject("plate") { Layer = Layers.Find("Ground") };
            plate.SetParent(ground.Owner.FindPath(parent), keepWorldPose: false);
            // The plate lies 0.3 above the road from 300 to 380, so at 320 the runner is on it.
            plate.LocalPosition = new(0, 0.3f, 300);
            plate.Add<MeshCollider>().Mesh = Plate();
            world.RunUntil(() => world.Runner.Course.groundTrackInfo.ground == ground && world.Runner.Course.groundTrackInfo.GetDistanceFromStart() > 320);
            Assert.Equal(track, ground.roadID);
            plate.DestroyNow();
        }
        // One error in all, although he runs over the last plate for several frames.
        Assert.Contains("做道路时未指明路径", world.Game.Errors.Single());

        static Mesh Plate()
        {
            var mesh = new MeshBuilder();
            mesh.Start();
            foreach (var z in (ReadOnlySpan<float>)[0, 80]) mesh.Add(new(new(-20, 0, z)), new(new(20, 0, z)));
            return mesh.GetMesh();
        }
    }
}
