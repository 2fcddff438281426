using System.Diagnostics;
using Raylib_cs;
using Scamper.Game;
using Scamper.Game.Tools;

namespace Scamper.Bench;

/// <summary>What it costs to step and draw the game as it stands.</summary>
/// <param name="Rate">Frames a second.</param>
/// <param name="Bytes">Allocated by a frame.</param>
sealed record FrameCost(string Screen, double Rate, int DrawCalls, long Bytes)
{
    const int WindowHeight = 960, Rounds = 3, Frames = 3;

    /// <summary>Opens a window of 540 x 960 that draws as fast as it can, and hands it to each bench in turn with an empty data folder.</summary>
    public static void InWindow(params Action<WindowHost, string>[] benches) => TemporaryFolder.Use(folder =>
    {
        using var host = new WindowHost(Launch.Empty(folder), WindowHeight);
        Raylib.SetTargetFPS(0);
        Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        foreach (var (number, bench) in benches.Index()) bench(host, Path.Combine(folder, $"{number}"));
    });

    public static FrameCost Measure(string screen, WindowHost host)
    {
        var (rate, bytes) = BestOf(() => host.Step(HeadlessHost.FrameTime));
        return new(screen, rate, DrawList.Calls, bytes);
    }

    /// <summary>The best of a few rounds, since the first one uploads meshes and pictures.</summary>
    public static (double Rate, long Bytes) BestOf(Action frame)
    {
        var (rate, bytes) = (0.0, long.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            for (var i = 0; i < Frames; i++) frame();
            bytes = Math.Min(bytes, (GC.GetAllocatedBytesForCurrentThread() - before) / Frames);
            rate = Math.Max(rate, Frames / Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        return (rate, bytes);
    }

    public static double MillisecondsOf(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static void PrintWorst(string what, List<FrameCost> costs)
    {
        var (slowest, fullest) = (costs.MinBy(cost => cost.Rate)!, costs.MaxBy(cost => cost.DrawCalls)!);
        Figure.AtLeast($"frames a second, slowest {what}", slowest.Rate, 45, slowest.Screen);
        Figure.AtMost($"draw calls, fullest {what}", fullest.DrawCalls, 200, fullest.Screen);
    }
}
