using System.Diagnostics;
using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Bench;

/// <summary>A run without a window, with a runner who makes random moves and never dies:
/// how soon it begins, how fast it goes, and what it leaves to clean up.</summary>
static class RunBench
{
    const int WarmUp = 15 * 60 * 60, Frames = 10 * 60 * 60;

    public static void Run(string dataFolder)
    {
        var start = Stopwatch.GetTimestamp();
        var host = new HeadlessHost(Launch.Setup(dataFolder, "Game", 1) with { Seed = 1 });
        AssetManager.self!.life = int.MaxValue;
        while (Master.gameState != GameState.Running) host.Step();
        var loading = Stopwatch.GetElapsedTime(start).TotalSeconds;

        for (var frame = 0; frame < WarmUp; frame++) Step(host);
        start = Stopwatch.GetTimestamp();
        long bytes = 0;
        for (var frame = 0; frame < Frames; frame++) bytes += Step(host);
        var rate = Frames * HeadlessHost.FrameTime / Stopwatch.GetElapsedTime(start).TotalSeconds;
        Console.WriteLine($"seconds from start to a run     {loading:F1}   (at most 4)");
        Console.WriteLine($"seconds of game in a second     {rate:F0}   (at least 100)");
        Console.WriteLine($"  bytes left by a frame         {bytes / Frames}   (0)");
    }

    /// <summary>The bytes that the frame has left to clean up, unless a new road was laid in it.</summary>
    static long Step(HeadlessHost host)
    {
        if (Dice.Range(0, 30) == 0) PlayerControl.self!.SetGestureId((Gesture)Dice.Range((int)Gesture.up, (int)Gesture.right + 1));
        var passed = MapManager.Instance!.passMapCount;
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step();
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        return passed == MapManager.Instance.passMapCount ? bytes : 0;
    }
}
