/*
 * Builds track chunks as scene objects and checks their parts, colliders and materials, then the
 * wave curve, the guide line and the endless generator. The constructor makes a material factory
 * with one material as its child, and the chunk tests change that material's shoulders before they
 * build. A chunk goes through Init first, which lays its rows, and then through the Init of its
 * TrackChunkBehavior, which makes the objects. Every test has its own game, disposed of at the
 * end.
 */
using Scamper.Game.Track;
using Scamper.Game.Track.Dormant;

namespace Scamper.Tests;

/// <summary>Chunks as objects of the scene, and the lines that lead along them.</summary>
public sealed class RoadBuildingTests : IDisposable
{
    readonly TestGame game = new(("none", ""));
    readonly TrackMaterial material;

    /// <summary>
    /// The factory finds its materials among its children, so the material must hang below it. Its
    /// type is left at the default, Snow.
    /// </summary>
    public RoadBuildingTests()
    {
        var factory = new SceneObject("materials").Add<TrackMaterialFactory>();
        var snow = new SceneObject("snow");
        snow.SetParent(factory.Owner);
        material = snow.Add<TrackMaterial>();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A flat, straight chunk from the origin along Z, with only a floor; tests add the other
    /// generators themselves.
    /// </summary>
    static TrackChunk Straight(float length) => new()
    {
        waypoints = [At(default), At(new(0, 0, length))],
        trackMeshGenerator = new TrackMeshGeneratorDefault(),
    };

    static TrackWaypoint At(Vector3 position) =>
        new() { position = position, rotation = Quaternion.Identity, leftSegment = new(-3, 0), rightSegment = new(3, 0) };

    [Fact]
    public void WallsBeginWhereTheShouldersEnd()
    {
        // The left side goes from the road's edge at -5 out to -7, then, at 90 degrees, up by 3.
        // The right side has no shoulder.
        material.leftRoadShoulder.AddRange([new() { shoulderWidth = 2 }, new() { shoulderWidth = 3, angle = 90 }]);
        var chunk = Straight(16);
        chunk.roadShoulderMeshGenerator = new RoadShoulderMeshGeneratorDefult { needMeshCollider = true };
        chunk.sidewallMeshGenerator = new SidewallMeshGeneratorWall();
        chunk.Init(8, false);
        var built = new SceneObject("chunk").Add<TrackChunkBehavior>();
        built.Init(chunk, new TrackPointGeneratorDefault(), null);
        Assert.Equal(["Track", "RoadShoulder", "Sidewall"], built.Owner.Children.Select(part => part.Name));
        Assert.Equal(["RoadShoulder1", "RoadShoulder2"], built.Owner.Children[1].Children.Select(part => part.Name));
        var wall = built.Owner.FindPath("Sidewall")!.Get<MeshView>()!.Mesh!;
        // The wall must start at the outer end of the last left shoulder, (-7, 3), and on the bare
        // right side at the road's edge, (5, 0).
        Assert.True(Vector3.Distance(new(-7, 3, 0), wall.Positions[1]) < 1e-3f);
        Assert.True(Vector3.Distance(new(5, 0, 0), wall.Positions[2]) < 1e-3f);
        // Straight down at x = -6, in the middle of the first shoulder, which reaches from -5 to
        // -7.
        Assert.True(Physics.Ray(new(-6, 10, 8), -Maths.Up, 20, out var hit, Layers.Mask("Ground")));
        Assert.Equal("RoadShoulder1", hit.Object.Name);
    }

    /// <summary>What an earlier chunk left must neither hold the runner nor let him fall.</summary>
    [Fact]
    public void AnObjectThatIsBuiltAgainKeepsNothingOfItsLastChunk()
    {
        material.rightRoadShoulder.Add(new() { shoulderWidth = 2 });
        var built = new SceneObject("chunk").Add<TrackChunkBehavior>();
        var first = Straight(16);
        (first.trackMeshGenerator, first.roadShoulderMeshGenerator) =
            (new TrackMeshGeneratorEmpty { needCollider = true }, new RoadShoulderMeshGeneratorDefult());
        first.Init(8, false);
        built.Init(first, new TrackPointGeneratorDefault(), null);
        Assert.True(IsGround(12));
        // A second shoulder and a floor without collider: the object is rebuilt with other parts
        // than it had, and the old collider at z = 12 must go.
        material.rightRoadShoulder.Add(new() { shoulderWidth = 2 });
        first.trackMeshGenerator = new TrackMeshGeneratorEmpty();
        built.Init(first, new TrackPointGeneratorDefault(), null);
        Assert.False(IsGround(12));
        var second = Straight(8);
        second.Init(8, false);
        built.Init(second, new TrackPointGeneratorDefault(), null);
        Assert.True(IsGround(4));
        // The first chunk was 16 long, the second is only 8, so z = 12 now lies beyond the road.
        Assert.False(IsGround(12));
        // Only the track is left: the shoulders of the first chunk are gone.
        Assert.Single(built.Owner.Children);

        static bool IsGround(float z) => Physics.Ray(new(0, 10, z), -Maths.Up, 20, out _);
    }

    /// <summary>A scene that lacks a material must not end the loading of all roads.</summary>
    [Fact]
    public void ARoadWhoseMaterialIsMissingWearsTheFirstThereIs()
    {
        // A second material with the default type is a duplicate, and the child after it has no
        // material at all. Both are reported and passed over, so the first material remains for
        // the chunk whose type nobody has.
        var ice = new SceneObject("ice");
        ice.SetParent(material.Owner.Parent);
        ice.Add<TrackMaterial>();
        new SceneObject("empty").SetParent(material.Owner.Parent);
        var chunk = Straight(16);
        chunk.trackType = TrackMaterialType.高架桥;
        chunk.Init(8, false);
        var built = new SceneObject("chunk").Add<TrackChunkBehavior>();
        built.Init(chunk, new TrackPointGeneratorDefault(), null);
        Assert.Same(material, built.trackMaterial);
        Assert.Equal(
            [
                "Duplicated track material type 'Snow' in child 'ice'",
                "The child 'empty' doesn't contain an 'TrackMaterial' component",
                "There is no track material '高架桥' in this scene",
            ],
            game.Errors);
    }

    [Fact]
    public void WavesRepeatTheirCurves()
    {
        var waves = new SceneObject("waves").Add<WaveCurve>();
        // Without curves the water is flat.
        Assert.Equal(0, waves.At(new(0.3f, 0.4f), 5));
        (waves.Curve1, waves.Curve_H, waves.Height) = (new((0, 1), (1, 3), (2, 1)), new((0, 0.5f)), 2);
        // The numbers fit Height times the sum of both curves, with time running 1.5 times as
        // fast: 2 * (1 + 0.5) = 3 at 0, and 2 * (3 + 0.5) = 7 at 1. At 4 the curve, 2 long, has
        // begun anew, which gives 3 again.
        Assert.Equal([3, 7, 3], new float[] { 0, 1 / 1.5f, 4 / 1.5f }.Select(time => MathF.Round(waves.At(default, time), 4)));
    }

    [Fact]
    public void AGuideLineLeadsFromNodeToNodeAndTurnsAhead()
    {
        var line = new SceneObject("line").Add<Spline>();
        SceneObject Node(float x, float z, float yaw) => new() { Position = new(x, 0, z), Angles = new(0, yaw, 0) };
        // The corner of a straight road: two nodes in one place.
        line.nodes = [Node(0, 0, 90), Node(10, 0, 60), Node(10, 10, 0), Node(10, 10, 40), Node(10, 20, 0)];
        // Node indexes in the results count from here, so the second section, from the second node
        // on, is 8.
        line.startIndex = 7;
        line.Init();
        // 10 + 10 + 0 + 10; the corner adds nothing.
        Assert.Equal(30, line.lengthTotal);
        // Distances before the start are held at the start. Those beyond the end are held at the
        // end too, except by GetPointAtLineDistance, which goes on straight: 35 is 5 past the end,
        // so z is 25.
        Assert.Equal(new SplineTrackInfo(new(0, 0, 0), 7, 0), line.GetPointAtDistance(-3));
        Assert.Equal(new SplineTrackInfo(new(10, 0, 5), 8, 5), line.GetPointAtDistance(15));
        Assert.Equal(new(10, 0, 20), line.GetPointAtDistance(35).position);
        Assert.Equal(new(10, 0, 25), line.GetPointAtLineDistance(35).position);
        // At the end of the line there is no direction left, and the result is zero.
        Assert.Equal((Maths.Right, Vector3.Zero), (line.GetForward(5, 30), line.GetForward(30, 30)));
        // The yaw is one node ahead of the place: distance 0 already has the second node's 60, and
        // 5 is halfway from there to the third node's 0. At 15 the section ahead is the corner
        // without length, and its far node's 40 holds undivided.
        foreach (var (distance, yaw) in (ReadOnlySpan<(float, float)>)[(0, 60), (5, 30), (10, 0), (15, 40), (25, 0), (99, 0)])
            Assert.Equal(yaw, line.GetQuaternionAtDistance(distance).ToEuler().Y, 0.01f);
    }

    /// <summary>
    /// Gives the same two chunks each time a segment is asked for, so the third chunk of the road
    /// is the first one again.
    /// </summary>
    sealed class SameRoadAgain : TrackGenerator
    {
        public readonly List<TrackChunk> Chunks = [Straight(10.9f), Straight(20.5f)];

        protected override Segment SelectSegmentGenerator() => new SegmentSequence { id = "road", chunks = [[.. Chunks]] };
    }

    [Fact]
    public void ARoadWithoutEndNumbersItsChunksAndCountsWholeUnits()
    {
        new SceneObject("pool").Add<TrackChunkBehaviorPool>();
        var generator = new SceneObject("generator").Add<SameRoadAgain>();
        // The number from which chunks are counted in their names.
        generator.Reset(7);
        var first = generator.GetNextChunk(null, 0)!;
        var second = generator.GetNextChunk(first.chunk, 0)!;
        // Each length is cut to whole units before it is added: 10 + 20 = 30, though 10.9 + 20.5
        // is more than 31.
        Assert.Equal(("7-road", "8-road", 30), (first.Owner.Name, second.Owner.Name, generator.DistanceCounter));
        // The second chunk begins where the first ends, which is why the last chunk is handed to
        // GetNextChunk.
        Assert.Equal(10.9f, second.chunk!.position.Z, 1e-3f);
        TrackChunkBehaviorPool.Instance!.ReturnInstance(first);
        Assert.False(first.Owner.Active);
        // The object returned to the pool is used again and gets the next number, not its old one.
        Assert.Same(first, generator.GetNextChunk(second.chunk, 0));
        Assert.Equal("9-road", first.Owner.Name);
    }
}
