using System.Diagnostics;
using Scamper.Game;

namespace Scamper.Bench;

/// <summary>How long the largest generated road takes from its file until the runner can step on it. When none of its kind waits, all of that happens in one frame.</summary>
static class RoadBench
{
    const int Rounds = 100;

    public static void Run(string dataFolder)
    {
        _ = new QuietHost(Launch.Setup(dataFolder) with { Start = () => Content.Load<Template>("Track/Materials")!.Copy() });
        Console.WriteLine($"milliseconds to make a road     {Enumerable.Range(0, Rounds).Min(_ => Make()):F1}   (at most 16)");
    }

    static double Make()
    {
        var start = Stopwatch.GetTimestamp();
        SceneObject road = new("road"), model = new("model") { Parent = road };
        RoadModelConfig.CreateChunkFromSegmentGenerators(AssetManager.LoadRoadSystemSegment("Road_4_11")!, road, model);
        var time = Stopwatch.GetElapsedTime(start);
        road.DestroyNow();
        return time.TotalMilliseconds;
    }
}
