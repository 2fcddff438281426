using System.Diagnostics;
using Scamper.Game;

namespace Scamper.Bench;

/// <summary>How long a piece of road of usual length takes before the runner can step on it.</summary>
static class RoadBench
{
    const int Rounds = 200;

    public static void Run(string dataFolder)
    {
        _ = new QuietHost(Launch.Setup(dataFolder) with { Start = () => Content.Load<Template>("Track/Materials")!.Copy() });
        var stored = DataSerializer.Serialize(Piece(), SegmentFactory.Instance);
        Segment segment = null!;
        Console.WriteLine($"reading 1,000 units of road     {Best(() => segment = (Segment)DataSerializer.Deserialize(stored, SegmentFactory.Instance)!):F2} ms");
        Console.WriteLine($"  building their meshes         {Best(() => Build(segment)):F2} ms");
    }

    static void Build(Segment segment)
    {
        var road = new SceneObject("road");
        TrackLayer.Lay(segment, 0, road, null);
        road.DestroyNow();
    }

    static SegmentSequence Piece() => new()
    {
        chunks = [[.. Enumerable.Range(0, 4).Select(i => new TrackChunk
        {
            waypoints = [At(default, 0), At(new(60, 0, 240), 20)],
            trackMeshGenerator = new TrackMeshGeneratorDefault(),
            roadShoulderMeshGenerator = new RoadShoulderMeshGeneratorDefult(),
            sidewallMeshGenerator = new SidewallMeshGeneratorHill(),
        })]],
        obstacles = [.. Enumerable.Range(0, 3).Select(_ => new ObstacleGroupData
        {
            obstacleInfoList = [.. Enumerable.Range(0, 30).Select(_ => new ObstacleComponentFieldInfoData())],
        })],
    };

    static TrackWaypoint At(Vector3 position, float yaw) => new()
    {
        position = position, rotation = Maths.Euler(0, yaw, 0), halfWidth = 24, leftSegment = new(-22, 0), rightSegment = new(22, 0),
    };

    /// <summary>Milliseconds.</summary>
    static double Best(Action work) => Enumerable.Range(0, Rounds).Min(_ =>
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    });
}
