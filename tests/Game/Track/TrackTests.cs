/*
 * Tests the geometry of a road from one cross-section up to a whole segment, mostly on waypoints
 * built by hand instead of a loaded scene. Waypoints carry the cross-section, interpolators turn
 * them into a dense path, a TrackChunk places and holds that path, and a SegmentSequence lines
 * chunks up on its tracks. The helpers At, Chunk and Straight build the inputs, and Near compares
 * vectors. A chunk is placed with InitPosition and laid with Init before its path is asked about;
 * a segment does this itself when it is searched.
 */
using Scamper.Game.LevelData;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>The path of the road: cross-sections, curves, chunks and what lies on them.</summary>
public sealed class TrackTests : IDisposable
{
    readonly TestGame game = new(("none", ""));

    public TrackTests()
    {
        // The "snow" object must be parented before its TrackMaterial is added, because it is
        // reached as the first child.
        var materials = new SceneObject("materials");
        materials.Add<TrackMaterialFactory>();
        new SceneObject("snow").SetParent(materials);
        materials.Children[0].Add<TrackMaterial>();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The floor is level at -2 between -5 and 5, then rises on both sides to 0 at the edges, 17
    /// from the middle. Angles are in degrees.
    /// </summary>
    static TrackWaypoint At(float x, float y, float z, float yaw = 0, float roll = 0) => new()
    {
        position = new(x, y, z), rotation = Maths.Euler(0, yaw, roll), halfWidth = 17, leftSegment = new(-5, -2), rightSegment = new(5, -2),
    };

    static TrackChunk Chunk(params TrackWaypoint[] waypoints) => new() { waypoints = waypoints };

    /// <summary>
    /// The length can be read back as the Z of the last waypoint, which lets a test tell chunks
    /// apart.
    /// </summary>
    static TrackChunk Straight(float length) => Chunk(At(0, 0, 0), At(0, 0, length));

    static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{actual} should be {expected}");

    /// <summary>
    /// At 11, halfway up the slope from 5 to 17, the height is -1. At 20 the slope simply goes on:
    /// 3 beyond the edge at 2/12 gives 0.5.
    /// </summary>
    [Theory]
    [InlineData(0, -2)]
    [InlineData(5, -2)]
    [InlineData(11, -1)]
    [InlineData(-17, 0)]
    [InlineData(20, 0.5f)]
    public void TheCrossSectionRunsThroughItsCornersAndOnBeyondItsEdges(float t, float height)
    {
        // A yaw of 90 turns the road's right towards -Z, so an offset of t lowers Z by t and
        // leaves X alone.
        var waypoint = At(1, 2, 3, yaw: 90);
        waypoint.GetTrackPositionAndNormal(t, out var position, out var normal);
        Near(new(1, 2 + height, 3 - t), position);
        var slope = MathF.Abs(t) > 5 ? MathF.Sign(t) * 2 / 12f : 0;
        // The normal comes back in world space and is turned back for the comparison, while the
        // tangent is already relative to the waypoint.
        Near(new Vector3(-slope, 1, 0).Normalized(), Quaternion.Inverse(waypoint.rotation).Turn(normal));
        Near(new Vector3(1, slope, 0).Normalized(), waypoint.GetTrackTangent(t));
        Near(waypoint.rotation.Turn(waypoint.GetTrackTangent(t)), waypoint.GetTrackRotation(t).Turn(Maths.Right));
        // The ceiling lies at the default height of 17 above the waypoint, not above the floor:
        // over the floor at -2 there are 19.
        Assert.Equal(17 - height, waypoint.GetFloorCeilDistance(t), 1e-3f);
    }

    /// <summary>The corners of a road as the factory makes it, and of a flat one.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void ACrossSectionWithoutSlopesIsLevelEverywhere(float corner)
    {
        // The half width stays at its default of 5. Corners at 5 thus leave slopes of no width,
        // and corners at 0 a floor of no width; neither may lead to a division by zero.
        var waypoint = new TrackWaypoint { leftSegment = new(-corner, 0), rightSegment = new(corner, 0) };
        foreach (var t in (float[])[-9, -5, 0, 3, 5, 9])
        {
            Near(new(t, 0, 0), waypoint.GetTrackPosition(t));
            Near(Vector3.UnitY, waypoint.GetTrackNormal(t));
        }
    }

    [Fact]
    public void AStoredWaypointKeepsItsRoadAndNothingElse()
    {
        // The distance and the start index are results of laying the path, so they are set here
        // only to show that they do not come back. The empty second waypoint shows that the
        // defaults survive.
        var chunk = Chunk(At(1, 2, 3) with { trackColor = new(1, 2, 3, 4), trackDistanceAbsolute = 5, interpolatedStartAt = 2 }, new());
        chunk.trackMeshGenerator = TrackMeshGeneratorFactory.Instance.GetGenerator(default);
        var read = (TrackChunk)DataSerializer.Deserialize(DataSerializer.Serialize(chunk), new TrackChunkFactory())!;
        Assert.Equal(At(1, 2, 3) with { trackColor = new(1, 2, 3, 4) }, read.waypoints![0]);
        Assert.Equal((5, 17, Colour32.White), (read.waypoints[1].halfWidth, read.waypoints[1].height, read.waypoints[1].sidewallColor));
        Assert.IsType<TrackMeshGenerator>(read.trackMeshGenerator);
        Assert.Null(read.waypointModifier);
    }

    [Theory]
    [InlineData(WaypointInterpolatorType.三次插值样条曲线)]
    [InlineData(WaypointInterpolatorType.直线)]
    [InlineData(WaypointInterpolatorType.贝塞尔曲线)]
    public void APathHasAPointForEachStepAndKnowsItsLength(WaypointInterpolatorType type)
    {
        // The second stretch has no length, and so no points.
        TrackWaypoint[] waypoints = [At(0, 0, 0), At(0, 0, 20), At(0, 0, 20), At(0, 0, 50)];
        // With steps of 8, a stretch of 20 gives 3 points and one of 30 gives 4, each rounded up;
        // the end adds one more. The last waypoint starts no stretch, and its start index stays 0.
        var path = WaypointInterpolatorFactory.GetInterpolator(type).Generate(waypoints, 8, false);
        Assert.Equal(3 + 4 + 1, path.Length);
        Assert.Equal([0, 3, 3, 0], waypoints.Select(waypoint => waypoint.interpolatedStartAt));
        Assert.Equal((0, 0, 1), (path[0].trackDistanceNormalized, path[0].trackDistanceAbsolute, path[^1].trackDistanceNormalized));
        Assert.Equal(50, waypoints[^1].trackDistanceAbsolute, 1e-3f);
        for (var i = 1; i < path.Length; i++)
        {
            Assert.InRange(path[i].position.Z - path[i - 1].position.Z, 0.1f, 12);
            Near(Vector3.UnitZ, path[i].forward);
        }
    }

    [Fact]
    public void ACurveLeavesAndArrivesAsItsWaypointsFaceAndBanksWithThem()
    {
        TrackWaypoint[] waypoints = [At(0, 0, 0), At(100, 0, 100, yaw: 90, roll: 20)];
        foreach (var type in (WaypointInterpolatorType[])[WaypointInterpolatorType.三次插值样条曲线, WaypointInterpolatorType.贝塞尔曲线])
        {
            // The last argument levels the path. A roll of 20 degrees tilts the tangent by up to
            // sin 20 = 0.34, so more than 0.2 must show just before the end; the levelled path
            // must show next to nothing.
            var banked = WaypointInterpolatorFactory.GetInterpolator(type).Generate(waypoints, 8, false);
            var level = WaypointInterpolatorFactory.GetInterpolator(type).Generate(waypoints, 8, true);
            Assert.True(banked[1].forward.Z > 0.98f && banked[^2].forward.X > 0.98f);
            Assert.True(banked[^2].tangent.Y > 0.2f);
            Assert.True(MathF.Abs(level[^2].tangent.Y) < 1e-3f);
            // Each point looks at the next one.
            for (var i = 1; i + 2 < banked.Length; i++) Near((banked[i + 1].position - banked[i].position).Normalized(), banked[i].forward);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void StraightRunsPivotOnTheInnerEdgeOfABend(int side)
    {
        // For a right turn the inner edges meet at (17, 40). The second run is centred on Z = 57,
        // which puts its outer edge at 74, while the first run's outer edge is at X = -17. The
        // outer corner is therefore (-17, 74). A left turn mirrors X.
        TrackWaypoint[] waypoints = [At(0, 0, 0), At(0, 0, 40), At(60 * side, 0, 57, yaw: 90 * side)];
        var path = WaypointInterpolatorFactory.GetInterpolator(WaypointInterpolatorType.直线).Generate(waypoints, 8, false);
        // The first run of 40 gives points 0 to 4. The bend takes three points, 5 to 7, and the
        // start index names the last of them.
        var bend = waypoints[1].interpolatedStartAt - 2;
        Assert.Equal(5, bend);
        Near(new(0, 0, 40), path[bend].position);
        // The mitre reaches from the inner corner to where the outer edges meet.
        Vector3 Inner(int i) => side > 0 ? path[i].positionRight : path[i].positionLeft;
        Vector3 Outer(int i) => side > 0 ? path[i].positionLeft : path[i].positionRight;
        foreach (var i in (int[])[bend, bend + 1, bend + 2]) Near(new(17 * side, 0, 40), Inner(i));
        Assert.Equal(-17 * side, Outer(bend + 1).X, 1e-2f);
        Assert.Equal(74, Outer(bend + 1).Z, 1e-2f);
    }

    [Fact]
    public void AnArcLiesOnTheCircleThroughItsThreeWaypoints()
    {
        // The circle has its centre at (100, 0, 0) and a radius of 100, with the second waypoint
        // at 45 degrees. Each half is 78.5 long and so takes 10 steps of 8. The distance is summed
        // over straight pieces, a little below the true 157.08.
        TrackWaypoint[] waypoints = [At(0, 0, 0), At(100 - 100 * MathF.Sqrt(0.5f), 0, 100 * MathF.Sqrt(0.5f)), At(100, 0, 100)];
        var path = WaypointInterpolatorFactory.GetInterpolator(WaypointInterpolatorType.圆弧曲线).Generate(waypoints, 8, false);
        Assert.Equal(10 + 10 + 1, path.Length);
        Assert.All(path, waypoint => Assert.Equal(100, Vector3.Distance(new(100, 0, 0), waypoint.position), 1e-2f));
        Assert.InRange(path[^1].trackDistanceAbsolute, 156, 157.1f);
        Assert.True(path[^1].forward.X > 0.99f);
    }

    [Fact]
    public void AnArcThroughCollinearPointsIsLaidStraight()
    {
        TrackWaypoint[] line = [At(0, 0, 0), At(0, 0, 20), At(0, 0, 40)];
        Assert.Empty(WaypointInterpolatorFactory.GetInterpolator(WaypointInterpolatorType.圆弧曲线).Generate(line, 8, false));
        var chunk = Chunk(line);
        chunk.waypointInterpolatorType = WaypointInterpolatorType.圆弧曲线;
        // The interpolator returns no points for a line, so Init logs one error and lays the chunk
        // straight. A step of 0 gives a point for every unit here: 40 units, 41 points. The bounds
        // hold only the middle of the path, without the road's width.
        chunk.Init(0, false);
        Assert.Equal(41, chunk.interpolatedWaypoints.Length);
        Assert.Equal(new Bounds(default, new(0, 0, 40)), chunk.bounds);
        Assert.Single(game.Errors);
    }

    [Fact]
    public void AWalkHandsOutCopiesInOrderAndStartsAgainForEachTrack()
    {
        var segment = new SegmentSequence { chunks = [[Straight(1), Straight(2), Straight(3)], [Straight(4), Straight(5), Straight(6), Straight(7)]] };
        // The position in the walk is shared by the tracks: after three chunks of track 0, track 1
        // goes on at its fourth, the one of length 7. Init sets the walk back to the start.
        Assert.Equal([1, 2, 3], Walk(0));
        Assert.Equal([7], Walk(1));
        segment.Init(0);
        Assert.Equal([4, 5, 6, 7], Walk(1));
        segment.Init(0);
        // A chunk is looked up by identity, so a copy that was handed out is not found and gives
        // -1, while the stored one gives its number.
        Assert.Equal(-1, segment.GetFirstTrackChunkNumber(segment.GetNextChunk(0), 0));
        Assert.Equal((2, 0), (segment.GetFirstTrackChunkNumber(segment.chunks[0][2], 0), new SegmentSequence().GetTrackCount()));

        List<float> Walk(int track)
        {
            var lengths = new List<float>();
            while (segment.HasNextChunk(track)) lengths.Add(segment.GetNextChunk(track).LastWaypoint().position.Z);
            return lengths;
        }
    }

    [Fact]
    public void ChunksJoinWithTheirHeadingButWithoutTheirRoll()
    {
        // The yaw of 90 points the first chunk along +X, so its end at 30 lands on (31, 0, 0). The
        // yaw of its last waypoint adds 90 more, and the second chunk heads along -Z. The roll of
        // 30 is dropped.
        var first = Chunk(At(0, 0, 0), At(0, 0, 30, yaw: 90, roll: 30));
        first.InitPosition(new Vector3(1, 0, 0), Maths.Euler(0, 90, 0));
        first.Init(8, false);
        var second = Straight(10);
        // The place, heading and starting distance all come from the first chunk, which is why
        // that one is placed and laid before.
        second.InitPosition(first);
        Near(new(31, 0, 0), second.position);
        Near(-Vector3.UnitZ, second.rotation.Turn(Maths.Forward));
        Near(Vector3.UnitY, second.rotation.Turn(Maths.Up));
        Assert.Equal(first.Length(), second.absoluteDistance);
        Near(new(1, 2, 3), second.TransformGlobalPositionToLocal(second.TransformLocalPositionToGlobal(new(1, 2, 3))));
    }

    [Fact]
    public void AMirroredCopyLeavesTheStoredChunkAlone()
    {
        var stored = Chunk(At(0, 0, 0), At(5, 0, 30, yaw: 40, roll: 10) with { leftSegment = new(-4, 1) });
        var copy = stored.CloneConfiguration();
        copy.Flip();
        var end = copy.LastWaypoint();
        // Left and right change places and their X changes sign: the left corner (-4, 1) becomes
        // the right corner (4, 1).
        Assert.Equal((new Vector3(-5, 0, 30), new Vector2(-5, -2), new Vector2(4, 1)), (end.position, end.leftSegment, end.rightSegment));
        var forward = stored.LastWaypoint().forward;
        Near(forward with { X = -forward.X }, end.forward);
        Assert.Equal(new(5, 0, 30), stored.LastWaypoint().position);
        copy.Flip();
        Assert.Equal(stored.waypoints!, copy.waypoints!);
    }

    [Fact]
    public void AChunkKnowsWhatLiesUnderAPosition()
    {
        var chunk = Chunk(At(0, 0, 0), At(0, 0, 30));
        // Waypoints are values, so they are changed by reference within the array. With its
        // corners at the edges and height 0, the road is level.
        foreach (ref var waypoint in chunk.waypoints.AsSpan()) (waypoint.leftSegment, waypoint.rightSegment) = (new(-17, 0), new(17, 0));
        chunk.InitPosition(null);
        chunk.Init(8, false);
        // However far to the side; and a little before the start still counts.
        foreach (var inside in (Vector3[])[new(0, 0, 15), new(50, 3, 15), new(0, 0, -5)]) Assert.True(chunk.IsPointInside(inside));
        foreach (var outside in (Vector3[])[new(0, 0, 40), new(0, 0, -15)]) Assert.False(chunk.IsPointInside(outside));
        Assert.True(chunk.IsPointInside(new(3, 5, 15), out var hit));
        Near(new(3, 0, 15), hit.hitPoint);
        // The three distances read as sideways, above the road and along the path, and so give the
        // position back on this straight chunk.
        Near(new(3, 5, 15), new(hit.pathTangetDistance, hit.hitDistance, hit.pathDistanceAbsolute));
        Assert.Same(chunk, hit.chunk);
        Near(hit.waypoint.position, chunk.CalculateHitInfo(15f).hitPoint);
    }

    [Fact]
    public void ASegmentFindsItsChunks()
    {
        var segment = new SegmentSequence { chunks = [[Straight(30), Straight(30), Straight(30)]] };
        // The chunks cover 0 to 30, 30 to 60 and 60 to 90, so 40 lies on number 1. Nothing has
        // placed them beforehand; the search does it.
        Assert.NotNull(segment.FindClosestTrackChunk(new Vector3(0, 0, 40), out var number, 0));
        Assert.Equal(1, number);
        Assert.Null(segment.FindClosestTrackChunk(new Vector3(0, 0, 500), out number, 0));
        Assert.Equal(-1, number);
        // The box only touches the end of the last chunk, at 90, and that is enough.
        segment.FindClosestTrackChunk(new Bounds(new(-1, 0, 90), new(1, 1, 95)), out number, 0);
        Assert.Equal(2, number);
        Near(new(0, 0, 60), segment.GetTrackChunkByNumber(2, 0)!.position);
        Assert.Null(segment.GetTrackChunkByNumber(3, 0));
        // A chunk that cannot be laid ends every search that comes to it.
        segment.chunks[0][1] = Chunk(At(0, 0, 0));
        // One waypoint makes no path. The position lies on the good first chunk, yet the search
        // for the closest also comes to the broken one and gives up. Number 2 is lost too, since
        // its place depends on the chunk before it.
        Assert.Null(segment.FindClosestTrackChunk(new Vector3(0, 0, 10), out _, 0));
        Assert.Null(segment.GetTrackChunkByNumber(1, 0));
        Assert.Null(segment.GetTrackChunkByNumber(2, 0));
        Assert.Empty(game.Errors);
    }
}
