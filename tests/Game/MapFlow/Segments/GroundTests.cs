/*
 * Builds roads straight from segments, without a runner or a chain, and checks their shape and the
 * arithmetic on places. The tests go through Build and work on the Ground that it returns: At
 * turns a distance into a TrackInfo, and MoveDirection turns a position back into one. Where
 * neighbours matter, the test links nextGround and preGround by hand. Errors gather in the game,
 * which is new for each test, so they can be counted exactly.
 */
using Scamper.Game.MapFlow;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>Roads from segments, and places on them.</summary>
public sealed class GroundTests : IDisposable
{
    readonly TestGame game = new(("none", ""));

    public GroundTests() => TrackWorld.AddMaterial();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The road is moved before its chunks are made, so they are built where it stands. A segment
    /// that is refused fails the test here.
    /// </summary>
    static Ground Build(SegmentSequence segment, Vector3 place = default)
    {
        SceneObject road = new("Road_4_1"), model = new("model") { Parent = road };
        road.Position = place;
        Assert.True(RoadModelConfig.CreateChunkFromSegmentGenerators(segment, road, model));
        return road.Get<Ground>()!;
    }

    static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{expected} is not {actual}");

    [Fact]
    public void ChunksFollowOneAnother()
    {
        var corner = Pieces.Way(30);
        corner.waypoints = [Pieces.At(default, Quaternion.Identity), Pieces.At(new(30, 0, 30), Maths.Euler(0, 90, 0))];
        var (slope, line) = (Maths.Euler(10, 90, 0), Pieces.Way(40, useSpline: true));
        line.waypoints![1] = Pieces.At(new(0, 0, 40), Maths.Euler(10, 0, 0));
        var ground = Build(Pieces.Road(corner, line));

        // The corner ends at (30, 0, 30) and faces along x, so the 40 units of the line lead to x
        // = 70. The line's pitch of 10 degrees joins the corner's turn of 90.
        Near(new(70, 0, 30), ground.EndPoint.Position);
        Near(slope.Turn(Maths.Forward), ground.EndPoint.Forward);
        // Without roll, so that the next road does not lean.
        Near(slope.Turn(Maths.Up), ground.EndPoint.Up);
        var track = ground.Track;
        // The spline starts at the node where the corner ends. Its range includes both ends: first
        // to first + 5 are six nodes, the last ones of the track.
        var first = track.trackChunks[1].id;
        Assert.Equal((first, first + 5), track.splineSegmentInfo.Single());
        Assert.Equal(first + 6, track.nodes.Length);
        Near(new(30, 0, 30), track.nodes[first].Position);
    }

    [Fact]
    public void APlaceIsFoundWhateverItsHeightAndWhereverTheRoadLies()
    {
        // At 400,000 units neighbouring floats are 1/32 apart, so a loss of precision would show
        // at the second place.
        foreach (var at in (ReadOnlySpan<Vector3>)[default, new(400_000, 0, 300_000)])
        {
            var ground = Build(Pieces.Road(Pieces.Way(200), Pieces.Way(300, turn: 120), Pieces.Way(200, rise: 40)), at);
            var track = ground.Track;
            TrackInfo place = default;
            for (var along = 1f; along < track.Length; along += 3)
                foreach (var aside in (ReadOnlySpan<float>)[-22, 0, 22])
                {
                    var there = ground.At(along);
                    Assert.True(ground.MoveDirection(there.GetCurrentTrackPosition() + there.Right * aside + Maths.Up * 50, ref place));
                    // The tracks reach 24 units to each side, so 22 is just inside. Off the middle
                    // the distance is less exact, hence 6 units of tolerance.
                    Assert.Equal(along, place.GetDistanceFromStart(), aside == 0 ? 0.2f : 6f);
                }
            // 30 units aside is beyond the half width of 24, and z = -1 lies before the start.
            Assert.False(ground.MoveDirection(at + new Vector3(30, 0, 100), ref place));
            Assert.False(ground.MoveDirection(at - new Vector3(0, 0, 1), ref place));
        }
    }

    /// <summary>Straight roads turn corners on the spot: the outer side of the corner must belong to the road too.</summary>
    [Fact]
    public void CornersHaveNoGaps()
    {
        var corner = Pieces.Way(100);
        corner.waypointInterpolatorType = WaypointInterpolatorType.直线;
        corner.waypoints =
            [Pieces.At(default, Quaternion.Identity), Pieces.At(new(0, 0, 100), Quaternion.Identity), Pieces.At(new(100, 0, 124), Maths.Euler(0, 90, 0))];
        var ground = Build(Pieces.Road(corner));
        TrackInfo place = default;
        // (-20, 120) is past the end of the first stretch at z = 100 and behind the start of the
        // second at x = 0, so two plain strips would miss it.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-20, 120), (0, 110), (10, 105), (20, 140), (-20, 102), (22, 103)])
            Assert.True(ground.MoveDirection(new(x, 0, z), ref place), $"{x} {z}");
    }

    /// <summary>Narrower than the road is wide: its inner edge runs backwards there.</summary>
    [Fact]
    public void NarrowBendsHaveNoGaps()
    {
        // 40 units over 120 degrees give a radius of 40 / 2.09 = 19.1, less than the half width of
        // 24.
        var ground = Build(Pieces.Road(Pieces.Way(100), Pieces.Way(40, turn: 120), Pieces.Way(100)));
        TrackInfo place = default;
        for (var along = 1f; along < ground.Track.Length; along += 3)
            foreach (var aside in (ReadOnlySpan<float>)[-20, 0, 10])
                Assert.True(ground.MoveDirection(ground.At(along).GetCurrentTrackPosition() + ground.At(along).Right * aside, ref place), $"{along} {aside}");
    }

    [Fact]
    public void PlacesAreMeasuredAlongTheRoad()
    {
        Ground first = Build(Pieces.Road(Pieces.Way(160))), second = Build(Pieces.Road(Pieces.Way(80), Pieces.Way(80))),
            third = Build(Pieces.Road(Pieces.Way(80)));
        (first.nextGround, second.preGround, second.nextGround, third.preGround) = (second, first, third, second);
        TrackInfo early = first.At(100), late = second.At(90);
        // From 100 on a road of 160 to 90 on the next one: 60 + 90 = 150.
        Assert.Equal((50, -50, 150), ((int)(first.At(150) - early), (int)(early - first.At(150)), (int)(late - early)));
        Assert.Equal(-150, early - late, 0.01f);
        // The third road is two away from the first, and a default place has no road. Both give
        // NaN and are reported as errors.
        Assert.True(float.IsNaN(third.At(5) - early));
        Assert.True(float.IsNaN(early - default(TrackInfo)));
        Assert.Equal(2, game.Errors.Count(error => error.Contains("道路不相连")));
        Assert.Equal(30, (late - 60).GetDistanceFromStart(), 0.01f);
        // 90 - 100 ends 10 before the start, and 90 + 100 ends 30 past the 160 units of the road.
        // The id is then -1, and deltaDistance is positive either way.
        Assert.Equal((-1, 10f), ((late - 100).id, MathF.Round((late - 100).deltaDistance)));
        Assert.Equal((-1, 30f), ((late - -100).id, MathF.Round((late - -100).deltaDistance)));
    }

    /// <summary>Whoever jumps over the end of a bypass must not turn to where the next road leads.</summary>
    [Fact]
    public void OnlyATrackThatReachesTheNextRoadTurnsWithIt()
    {
        Ground fork = Build(Pieces.Tracks([Pieces.Way(160)], [Pieces.Way(80)])), next = Build(Pieces.Road(Pieces.Way(80, turn: 90)), new(0, 0, 160));
        fork.nextGround = next;
        // Track 1 ends at 160, where the next road starts. Track 2 ends at 80 and keeps its own
        // direction.
        Assert.Equal(next.Track.Way(0), fork.At(159).nextDirect);
        fork.Reset(2);
        Assert.Equal(fork.At(79).direct, fork.At(79).nextDirect);
    }

    [Fact]
    public void ChoosingATrackCanBindTheNextRoad()
    {
        Ground Fork() => Build(Pieces.Tracks([Pieces.Way(80)], [Pieces.Way(160)], [Pieces.Way(240)]));
        Ground first = Fork(), second = Fork();
        (first.nextGround, second.preGround) = (second, first);
        first.Reset(2);
        Assert.Equal((2, 1, 1), (first.roadID, first.defaultRoadID, second.roadID));
        (first.keepRoadID, first.isDefaultChanged) = (true, true);
        first.Reset(3);
        // With both flags set, the choice also becomes the first road's default and the second
        // road's track, but not the second road's default.
        Assert.Equal((3, 3, 3, 1), (first.roadID, first.defaultRoadID, second.roadID, second.defaultRoadID));
        first.Reset(4);
        Assert.Equal(3, first.roadID);
        Assert.Contains("路径点配置错误或路径ID无效！ RoadID:4", game.Errors.Single());
    }
}
