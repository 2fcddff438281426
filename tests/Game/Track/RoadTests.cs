/*
 * Tests the roads of the "Roads" scene in the running game, with a new TestGame loaded before each
 * case and disposed after it. Two tests start from the chunks' waypoints, which are local and go
 * through the chunk owner's ToWorld before physics sees them: one casts rays down onto the ground,
 * the other drives a CharacterController from point to point. The third follows a river through
 * the heights of its mesh rows.
 */
using Scamper.Game.Tools;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>The road as the runner feels it.</summary>
public sealed class RoadTests : IDisposable
{
    readonly TestGame game = new();

    public RoadTests()
    {
        // An error while the scene loads or takes its first two steps fails here, ahead of the
        // test's own checks.
        Scenes.Load("Roads");
        game.Step(2);
        Assert.Empty(game.Errors);
    }

    public void Dispose() => game.Dispose();

    /// <summary>Looks down beside the path of every chunk: within rows, between them and where two chunks meet.</summary>
    [Fact]
    public void TheRoadLiesWhereItsCrossSectionsSay()
    {
        var ground = Layers.Mask("Ground");
        foreach (var chunk in Scenes.FindAll<TrackChunkBehavior>())
        {
            if (chunk.chunk!.trackMeshGenerator is TrackMeshGeneratorDefault3D) continue;
            var path = chunk.chunk.interpolatedWaypoints;
            for (var i = 1; i < path.Length; i++)
                foreach (var aside in (float[])[-23, -15, 0, 7, 23])
                    // Just within both rows, since a ray may pass between two meshes, and halfway, where the road is straight and its path may be curved.
                    foreach (var (way, tolerance) in (ReadOnlySpan<(float, float)>)[(0.001f, 0.01f), (0.5f, 0.05f), (0.999f, 0.01f)])
                        Check(Maths.Lerp(path[i - 1].GetTrackPosition(aside), path[i].GetTrackPosition(aside), way), tolerance);

            // The ray starts 20 above the expected point and is 40 long: for a height of 3 it
            // searches from 23 down to -17. A misplaced road is therefore still hit, and the
            // failure shows its height.
            void Check(Vector3 point, float tolerance)
            {
                var expected = chunk.Owner.ToWorld(point);
                Assert.True(Physics.Ray(expected + Maths.Up * 20, -Maths.Up, 40, out var hit, ground), $"{chunk}: nothing below {expected}");
                Assert.Equal(expected.Y, hit.Point.Y, tolerance);
            }
        }
    }

    [Theory]
    [InlineData(0, 80)]
    [InlineData(15, 160)]
    [InlineData(-15, 240)]
    public void ARunnerNeverCatchesOnTheRoad(float lane, float speed)
    {
        // The points are visited in list order, so the chunks have to come in the order in which
        // they lie along the road.
        var path = Scenes.FindAll<TrackChunkBehavior>()
            .SelectMany(chunk => chunk.chunk!.interpolatedWaypoints.Skip(1).Select(waypoint => chunk.Owner.ToWorld(waypoint.GetTrackPosition(lane)))).ToList();
        var runner = new SceneObject("runner") { Position = new(lane, 0.5f, 0) }.Add<CharacterController>();
        runner.Move(-Maths.Up);
        foreach (var next in path)
        {
            // Each pass is one frame of a sixtieth of a second. A point counts as reached when
            // less than one stride away, so the runner does not overshoot it: at speed 240 the
            // stride is 4. Twenty strides without arriving mean that something holds the runner.
            for (var frames = 0; ; frames++)
            {
                var way = (next - runner.Owner.Position) with { Y = 0 };
                if (way.Length() < speed / 60) break;
                Assert.True(frames < 20, $"stuck at {runner.Owner.Position} before {next}");
                var before = runner.Owner.Position;
                // The pull of 0.5 downwards keeps the runner on the ground where the road falls
                // away.
                runner.Move(way.Normalized() * speed / 60 - Maths.Up * 0.5f);
                Assert.True(runner.Grounded, $"off the ground at {runner.Owner.Position}");
                Assert.False(runner.TouchedSide, $"touched a side at {runner.Owner.Position}");
                Assert.Equal(speed / 60, ((runner.Owner.Position - before) with { Y = 0 }).Length(), speed / 600);
            }
            Assert.Equal(next.Y, runner.Owner.Position.Y, 0.6f);
        }
    }

    /// <summary>Roads are switched off as soon as they are built, and this one is turned.</summary>
    [Fact]
    public void ARiverMovesBetweenItsEndsWheneverItIsInView()
    {
        var show = Scenes.FindComponent<RoadShow>()!;
        var river = Scenes.FindComponent<GroundWave>()!;
        var rows = river.Owner.Parent!.Get<TrackChunkBehavior>()!.trackPoints.Length;
        show.Owner.Active = false;
        game.Run(1);
        show.Owner.Active = true;
        (show.Speed, show.Distance) = (0, show.Stations.Find(station => station.What == "River").Start - 10);
        var heights = Heights();
        Assert.All(heights, row => Assert.Equal(0, row));
        game.Run(0.2f);
        Check();
        heights = Heights();
        game.Run(0.2f);
        Check();
        // All of it lies before the camera; then none does.
        var (row, count) = (river.Owner.Get<MeshView>()!.Mesh!.Positions.Count / rows, river.Owner.Get<MeshView>()!.Mesh!.Positions.Count);
        // With 10 rows of 4 vertices the expected pair would be (4, 31).
        river.CalcVerticle(out var first, out var last);
        Assert.Equal((row, count - 2 * row - 1), (first, last));
        show.Camera!.Owner.Rotation *= Maths.Euler(0, 180, 0);
        river.CalcVerticle(out first, out last);
        Assert.Equal((row, -1), (first, last));

        float[] Heights() =>
            [.. river.Owner.Get<MeshView>()!.Mesh!.Positions.Chunk(river.Owner.Get<MeshView>()!.Mesh!.Positions.Count / rows).Select(row => row[0].Y)];

        // Compares with the heights noted before the last run, so they must be taken again before
        // each further run.
        void Check()
        {
            var now = Heights();
            Assert.Equal((0, 0), (now[0], now[^1]));
            for (var row = 1; row < rows - 1; row++) Assert.NotEqual(heights[row], now[row]);
        }
    }
}
