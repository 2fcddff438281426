/*
 * Feeds rows of track points to the mesh generators and checks the vertices, texture coordinates
 * and colliders they produce. Points makes the rows, Build runs one generator over them and
 * returns the visible mesh, and the two Near methods compare with a tolerance. Generators look at
 * the chunk before theirs to go on with its texture, close its walls or grow from its length, so
 * several tests pass such a chunk as the last argument. One material and one collider builder are
 * shared within a test.
 */
using Scamper.Game.LevelData;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>The shapes and textures that generators make of cross-sections.</summary>
public sealed class RoadMeshTests : IDisposable
{
    readonly TestGame game = new(("none", ""));
    readonly TrackMaterial material = new SceneObject("material").Add<TrackMaterial>();
    /// <summary>
    /// Receives the collider of whatever track generator Build ran last.
    /// </summary>
    readonly MeshBuilder collider = new();

    public void Dispose() => game.Dispose();

    /// <summary>A flat road, 8 from row to row: edges at 5, corners at 3.</summary>
    static TrackPoint[] Points(int count, float corner = 3) =>
        [.. Enumerable.Range(0, count).Select(i => new TrackPoint(new TrackWaypoint
        {
            position = new(0, 0, i * 8), halfWidth = 5, height = 17, leftSegment = new(-corner, 0), rightSegment = new(corner, 0),
        }))];

    /// <summary>
    /// The last chunk is the one that lies before the new one on the road; null means that the road
    /// begins here.
    /// </summary>
    Mesh Build<TFamily, TKind>(MeshGenerator<TFamily, TKind> generator, TrackPoint[] points, TrackChunk? last = null)
        where TFamily : MeshGenerator<TFamily, TKind>
        where TKind : struct, Enum
    {
        // Only track generators make a collider, so the cast skips shoulders, walls and the rest.
        var builder = new MeshBuilder();
        (generator as TrackMeshGenerator)?.SetColliderMeshCollider(collider);
        generator.GenerateMesh(builder, points, material, last);
        return builder.GetMesh();
    }

    /// <summary>
    /// Zip ends with the shorter sequence, so the expected list may name just the first vertices.
    /// </summary>
    static void Near(Vector3[] expected, IEnumerable<Vector3> actual) =>
        Assert.All(expected.Zip(actual, Vector3.Distance), distance => Assert.InRange(distance, 0, 1e-3f));

    /// <summary>
    /// Here the whole sequence is compared, its length included, after rounding to four places.
    /// </summary>
    static void Near(float[] expected, IEnumerable<float> actual) => Assert.Equal(expected, actual.Select(number => MathF.Round(number, 4)));

    [Fact]
    public void TheFloorRunsThereAndBackAndGoesOnInTheNextChunk()
    {
        var first = new TrackChunk { trackMeshGenerator = new TrackMeshGeneratorDefault() };
        var mesh = Build(first.trackMeshGenerator, Points(10));
        // Ten rows of 4 vertices; between two rows lie 3 quads of 2 triangles, so 18 indexes for
        // each of the 9 gaps.
        Assert.Equal((40, 18 * 9), (mesh.Positions.Count, mesh.Triangles.Count));
        Assert.All(mesh.Normals, normal => Assert.Equal<Vector3>(Maths.Up, normal));
        // The texture is 32 units long, so a row 8 farther adds a quarter. At 1 it turns and runs
        // back, then forth again, which avoids a seam.
        Near([0, 0.25f, 0.5f, 0.75f, 1, 0.75f, 0.5f, 0.25f, 0, 0.25f], Passes(mesh));
        // Rows are textured by their own widths: 2, 6 and 2 of 10.
        Near([0, 0.2f, 0.8f, 1], mesh.Uvs.Take(4).Select(uv => uv.X / (511 / 1024f)));
        Assert.Equal(mesh.Uvs.Take(4).Select(uv => uv.X), mesh.Uvs.Skip(4).Take(4).Select(uv => uv.X));
        // The first chunk ended at 0.25 on its way up, so the next begins there. That needs the
        // first generator to have built its mesh already. After water, a different kind, the
        // texture starts at 0.
        Near([0.25f, 0.5f], Passes(Build(new TrackMeshGeneratorDefault(), Points(2), first)));
        Near([0, 0.25f], Passes(Build(new TrackMeshGeneratorDefault(), Points(2), new() { trackMeshGenerator = new TrackMeshGeneratorWater() })));

        // Takes the first vertex of each row and turns its V back into a share of the texture:
        // 0.96875 is the start, and 63/1024 less is the end.
        static IEnumerable<float> Passes(Mesh mesh) => mesh.Uvs.Where((_, i) => i % 4 == 0).Select(uv => (0.96875f - uv.Y) / (63 / 1024f));
    }

    [Fact]
    public void RowsThatFoldAreRed()
    {
        var points = Points(5);
        // The third row stands 3 above the second but only 0.4 ahead of it. Red replaces the
        // colour that the waypoint brings along.
        points[2] = new(new TrackWaypoint { position = points[1].position + new Vector3(0, 3, 0.4f), trackColor = new(1, 2, 3) });
        var red = Build(new TrackMeshGeneratorDefault(), points).Colours.Where((_, i) => i % 4 == 0).Select(colour => colour == new Colour32(255, 0, 0));
        Assert.Equal([false, false, true, false, false], red);
    }

    [Fact]
    public void ARiverHasRowsOfEqualLengthAboveAFlatRoad()
    {
        material.type = TrackMaterialType.River;
        var points = Points(3);
        // Its middle needs one vertex more than that of the others, its sides one less.
        points[1] = Points(1, corner: 4)[0];
        var mesh = Build(new TrackMeshGeneratorDefault(), points);
        // Every row must have equally many vertices to be joined to the next. The widest row needs
        // 7: two edges and five across the middle, 2 apart.
        Assert.Equal(3 * 7, mesh.Positions.Count);
        // The middle from -3 to 3 needs only four vertices, so one, at 1, is doubled to fill the
        // row.
        Near([-5, -3, -1, 1, 1, 3, 5], mesh.Positions.Take(7).Select(position => position.X));
        Near([1, 0.8f, 0.6f, 0.4f, 0.4f, 0.2f, 0], mesh.Uvs.Take(7).Select(uv => uv.X));
        Near([-5, -4, -2, 0, 2, 4, 5], mesh.Positions.Skip(7).Take(7).Select(position => position.X));
        Near([0, 0.25f, 0.5f], mesh.Uvs.Where((_, i) => i % 7 == 0).Select(uv => uv.Y));
        // The collider stays a plain road of 4 vertices a row.
        Assert.Equal(12, collider.GetMesh().Positions.Count);
    }

    [Fact]
    public void APipeHangsBelowItsLane()
    {
        var pipes = new TrackMeshGeneratorDefault3D { showRightTrack = true };
        var mesh = Build(pipes, Points(2, corner: 1.5f));
        // The cross-section is a square of side 1 around the lane's centre at x = 2, with its top
        // at road height. The first corner comes twice to close it.
        Near([new(1.5f, 0, 0), new(2.5f, 0, 0), new(2.5f, -1, 0), new(1.5f, -1, 0), new(1.5f, 0, 0)], mesh.Positions);
        // The runner's ground is flat and wider than the pipe: 2 instead of 1.
        Near([new(1, 0, 0), new(3, 0, 0), new(1, 0, 8), new(3, 0, 8)], collider.GetMesh().Positions);
        var pipe = new TrackMeshGeneratorDefault3D { trisCount = 6 };
        // A hexagon: (6 - 2) * 180 / 6 = 120 degrees inside, and a radius equal to its side.
        Assert.Equal((120, 1), (pipe.innerAngle, MathF.Round(pipe.Radius, 4)));
    }

    /// <summary>One wrong byte in a file makes a number a million times as large, or none at all:
    /// that must neither fill the memory nor lead a run nowhere.</summary>
    [Fact]
    public void ADegenerateRoadIsRefused()
    {
        // At a step of 8, a length of 1e9 would ask for 125 million rows.
        var chunk = new TrackChunk { waypoints = [new(), new() { position = new(0, 0, 1e9f) }] };
        Assert.Throws<InvalidDataException>(() => chunk.Init(8, false));
        chunk.waypoints = [new(), new() { position = new(0, 0, 20), halfWidth = float.NaN }];
        Assert.Throws<InvalidDataException>(() => chunk.Init(8, false));
        // 1 << 27 is more than 134 million sides for each row of the pipe.
        Assert.Throws<InvalidDataException>(() => Build(new TrackMeshGeneratorDefault3D { trisCount = 1 << 27, showLeftTrack = true }, Points(2)));
        material.type = TrackMaterialType.River;
        // A river gets a vertex every 2 units, so corners a billion units out would need about a
        // billion of them in a row.
        Assert.Throws<InvalidDataException>(() => Build(new TrackMeshGeneratorDefault(), Points(2, corner: 1e9f)));
    }

    [Fact]
    public void WaterNeedsItsMaterialAndTheSeaOnlyOneSquare()
    {
        // The shared material is not a TrackMaterialWater, so the generator logs an error and
        // leaves the mesh empty.
        Assert.Empty(Build(new TrackMeshGeneratorWater(), Points(9)).Positions);
        Assert.Equal(["错误: 道路类型应设为Water类型!"], game.Errors);
        var (builder, water) = (new MeshBuilder(), new SceneObject("water").Add<TrackMaterialWater>());
        new TrackMeshGeneratorWater().GenerateMesh(builder, Points(9), water, null);
        // Two vertices for each of the nine rows.
        Assert.Equal(18, builder.GetMesh().Positions.Count);
        var wide = new Vector3(120, 1, 1);
        var sea = Points(9).Select(point => point with { left = point.left * wide, right = point.right * wide });
        // The sea covers the whole length with four corners. The same builder is used again, so
        // its earlier 18 vertices have to be gone.
        new TrackMeshGeneratorWater().GenerateMesh(builder, [.. sea], water, null);
        Assert.Equal(4, builder.GetMesh().Positions.Count);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 8)]
    public void AnEmptySurfaceMayHoldTheRunner(bool needCollider, int vertices)
    {
        Assert.Empty(Build(new TrackMeshGeneratorEmpty { needCollider = needCollider }, Points(2)).Positions);
        // Two rows of 4 vertices when the collider is wanted, though nothing is to be seen in
        // either case.
        Assert.Equal(vertices, collider.GetMesh().Positions.Count);
    }

    [Fact]
    public void AStripBesideTheRoadRepeatsItsRowsWhereItsTextureBeginsAnew()
    {
        material.rightRoadShoulder.Add(new() { textureRect = new(0, 0, 1024, 1025), textureLen = 16, shoulderWidth = 2, angle = 90 });
        var shoulder = new RoadShoulderMeshGeneratorDefult();
        // False chooses the right side; the offset of 1 out and 0.5 up moves the strip's start
        // from the road's edge at 5 to (6, 0.5).
        shoulder.SetRoadShoulderAttribute(false, new(1, 0.5f), 0);
        var mesh = Build(shoulder, Points(6));
        // With a texture of 16 units each row adds a half. A row that reaches 1 is repeated with
        // 0, so six rows become eight.
        Near([0, 0.5f, 1, 0, 0.5f, 1, 0, 0.5f], mesh.Uvs.Where((_, i) => i % 2 == 0).Select(uv => 1 - uv.Y));
        Near([new(6, 0.5f, 0), new(6, 2.5f, 0)], mesh.Positions);
        shoulder.showRightShoulder = false;
        Assert.Empty(Build(shoulder, Points(6)).Positions);
    }

    /// <summary>The vertices that stand before those of the wall or the cave itself.</summary>
    [Theory]
    [InlineData(null, 200f, 0)]
    [InlineData(200f, 200f, 0)]
    [InlineData(100f, 200f, 24)]
    [InlineData(100f, null, 12)]
    public void WallsOfOtherHeightsAreClosedAtTheirEnds(float? before, float? now, int cap)
    {
        var last = before is { } height ? new TrackChunk { sidewallMeshGenerator = new SidewallMeshGeneratorWall { sideWallHeight = height } } : null;
        SidewallMeshGenerator next = now is { } high ? new SidewallMeshGeneratorWall { sideWallHeight = high } : new SidewallMeshGeneratorCave();
        var mesh = Build(next, Points(3), last);
        // Three rows, of 4 vertices for a wall and 5 for a cave. Equal heights need no closing,
        // nor does the first chunk; two walls of different height take 24 vertices, and a wall
        // before a cave takes 12.
        Assert.Equal(cap + 3 * (now is null ? 5 : 4), mesh.Positions.Count);
        // The closing begins with the left side of the earlier wall: from the edge at -5 to the
        // corner at -3, down to its depth of 100.
        if (cap > 0) Near([new(-5, 0, 0), new(-3, 0, 0), new(-3, -100, 0), new(-5, -100, 0)], mesh.Positions);
        if (now is null) return;
        Near([new(-5, -200, 0), new(-5, 0, 0), new(5, 0, 0), new(5, -200, 0)], mesh.Positions.Skip(cap));
        Near([0.5f, 0.749f], mesh.Uvs.Skip(cap).Take(2).Select(uv => uv.Y));
    }

    [Fact]
    public void AHillGrowsFromTheLengthOfTheOneBeforeIt()
    {
        var last = new TrackChunk { sidewallMeshGenerator = new SidewallMeshGeneratorHill { sidewallLength = 100 } };
        var hill = new SidewallMeshGeneratorHill { sidewallLength = 300, sidewallAngle = 90 };
        hill.Offset(new(1, 2), default);
        var mesh = Build(hill, Points(5), last);
        // The length grows from 100 to 300 over four gaps, 50 in each, and the offset lifts
        // everything on the left by 2.
        Near([102, 152, 202, 252, 302], mesh.Positions.Where((_, i) => i % 4 == 0).Select(position => position.Y));
        // At 90 degrees the hill stands upright: on the left from (-6, 2), on the right, without
        // offset, from the road's edge.
        Near([new(-6, 102, 0), new(-6, 2, 0), new(5, 0, 0), new(5, 100, 0)], mesh.Positions);
    }

    [Fact]
    public void ACaveClosesOverTheRoadAndItsShoulders()
    {
        var cave = new SidewallMeshGeneratorCave { roofWidthPercent = 0.5f };
        cave.Offset(new(2, 0), new(4, 0));
        var mesh = Build(cave, Points(2));
        // The offsets put the feet at 9 and -7, so the ridge stands over x = 1, midway between
        // them. The walls lean in by 2.5 on each side and end at the 17 that the rows give as
        // height.
        Near([new(9, 0, 0), new(6.5f, 17, 0), new(1, 22, 0), new(-4.5f, 17, 0), new(-7, 0, 0)], mesh.Positions);
        // Whoever is inside sees it.
        Assert.True(Vector3.Dot(mesh.Normals[2], Maths.Up) < -0.5f);
    }

    /// <summary>
    /// Six rows give rings at rows 0, 4 and 5, nine give 0, 4 and 8. With four rows the last one,
    /// 3, closes the hall before a fourth step is complete.
    /// </summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(4, 2)]
    [InlineData(5, 2)]
    [InlineData(6, 3)]
    [InlineData(9, 3)]
    public void AHallStandsOnEveryFourthRowAndTheLast(int points, int rings)
    {
        var mesh = Build(new ExtraSidewallMeshGeneratorBigCave(), Points(points));
        Assert.Equal(5 * rings, mesh.Positions.Count);
        // The last ring must lie on the last row, or a gap would open before the next chunk.
        Assert.Equal((points - 1) * 8, mesh.Positions[^1].Z);
        Near([new(200, -370, 0), new(200, 30, 0), new(0, 130, 0), new(-200, 30, 0), new(-200, -370, 0)], mesh.Positions);
    }

    [Fact]
    public void LampsStandFartherApartThanTheirDistance()
    {
        var chunk = new TrackChunk
        {
            waypoints = [new() { rotation = Quaternion.Identity }, new() { rotation = Quaternion.Identity, position = new(0, 0, 96) }],
            waypointModifier = new WaypointModifierCaveLighting(),
        };
        chunk.Init(8, false);
        // Modify colours the rows that Init has laid, so it has to come after it.
        chunk.waypointModifier.Modify(chunk);
        // A length of 96 at a step of 8 makes 13 rows. Lamps fall on whole rows only, here every
        // third, 24 units apart.
        Assert.Equal([0, 3, 6, 9, 12], Enumerable.Range(0, 13).Where(i => chunk.interpolatedWaypoints[i].trackColor == Colour32.White));
    }

    [Fact]
    public void GeneratorsAreStoredWithTheirKind()
    {
        // Each slot gets its own kind of generator with at least one value set by hand, so that a
        // generator restored as another kind or with plain defaults would show below.
        var chunk = new TrackChunk
        {
            trackMeshGenerator = new TrackMeshGeneratorDefault3D { trisCount = 6, showLeftTrack = true },
            roadShoulderMeshGenerator = new RoadShoulderMeshGeneratorDefult { showLeftShoulder = false },
            sidewallMeshGenerator = new SidewallMeshGeneratorHill { sidewallLength = 7 },
            extraSidewallMeshGenerator = new ExtraSidewallMeshGeneratorBigCave { width = 9 },
            waypointModifier = new WaypointModifierCaveLighting { lightsDistance = 5 },
        };
        var read = (TrackChunk)DataSerializer.Deserialize(DataSerializer.Serialize(chunk), new TrackChunkFactory())!;
        Assert.Equivalent(chunk.trackMeshGenerator, read.trackMeshGenerator);
        Assert.Equivalent(chunk.roadShoulderMeshGenerator, read.roadShoulderMeshGenerator);
        Assert.Equivalent(chunk.sidewallMeshGenerator, read.sidewallMeshGenerator);
        Assert.Equivalent(chunk.extraSidewallMeshGenerator, read.extraSidewallMeshGenerator);
        Assert.Equivalent(chunk.waypointModifier, read.waypointModifier);
    }
}
