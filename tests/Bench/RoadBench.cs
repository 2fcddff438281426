using System.Diagnostics;
using Scamper.Game;
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>How long the largest segment road takes from its file until the runner can step on it.
/// When none of its kind waits, all of that happens in one frame.</summary>
static class RoadBench
{
    /// <summary>Enough for the code to have become as fast as it gets.</summary>
    const int Rounds = 400;

    public static void Run()
    {
        using var sandbox = new Sandbox();
        sandbox.Start(folder => Launch.Empty(folder) with { Start = static () => Content.Load<Template>("Track/Materials")!.Copy() });
        Figure.AtMost("milliseconds to build the largest road", Enumerable.Range(0, Rounds).Min(_ => Make()), 16);
        Figure.AtMost("  bytes allocated by a value read", Math.Round(LeftByValue()), 0);
    }

    static double Make()
    {
        var start = Stopwatch.GetTimestamp();
        SceneObject road = new("road"), model = new("model") { Parent = road };
        RoadModelConfig.CreateChunkFromSegmentGenerators(AssetManager.LoadRoadSystemSegment("Road_4_4")!, road, model);
        var time = Stopwatch.GetElapsedTime(start);
        road.DestroyNow();
        return time.TotalMilliseconds;
    }

    /// <summary>What reading a number or a place of a road leaves behind, apart from the records that the road keeps.</summary>
    static double LeftByValue()
    {
        const int Few = 100, Many = 200;
        var kept = Cost(() => new ObstacleComponentFieldInfoData());
        return ((Read(Many) - Read(Few)) / (double)(Many - Few) - kept) / typeof(ObstacleComponentFieldInfoData).GetFields().Length;

        static long Read(int obstacles)
        {
            var plan = new ObstacleGroupData { obstacleInfoList = [.. Enumerable.Range(0, obstacles).Select(_ => new ObstacleComponentFieldInfoData())] };
            var bytes = DataSerializer.Serialize(plan);
            return Cost(() => DataSerializer.Deserialize(bytes, new ObstacleGroupFactory()));
        }

        static long Cost(Func<object?> work)
        {
            for (var i = 0; i < Rounds; i++) work();
            var before = GC.GetAllocatedBytesForCurrentThread();
            GC.KeepAlive(work());
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }
}
