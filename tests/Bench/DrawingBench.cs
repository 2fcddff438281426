using System.Diagnostics;
using Raylib_cs;
using Scamper.Game;

namespace Scamper.Bench;

/// <summary>How fast the window draws, and beside it the bare library with the same meshes.</summary>
static class DrawingBench
{
    const int Rounds = 5, Frames = 30;

    public static void Run(string dataFolder)
    {
        using var host = new WindowHost(Launch.Setup(dataFolder) with { Start = Grove.Plant }, 960);
        for (var i = 0; i < Frames; i++) host.Step(1 / 60f);
        Raylib.SetTargetFPS(0);
        Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        var bare = new BareLibrary(Scamper.Engine.Camera.Main!);
        Action ownFrame = () => host.Step(1 / 60f), bareFrame = bare.Draw;
        double own = 0, other = 0;
        long bytes = 0;
        // In turns, so that whatever else the machine does slows both.
        for (var round = 0; round < Rounds; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            own = Math.Max(own, Rate(ownFrame));
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            other = Math.Max(other, Rate(bareFrame));
        }
        Console.WriteLine($"frames a second, 540 x 960      {own:F0}   (at least 30)");
        Console.WriteLine($"  the bare library              {other:F0}");
        Console.WriteLine($"draw calls                      {DrawList.Calls}   (at most 200)");
        Console.WriteLine($"bytes allocated a frame         {bytes / Frames}   (0)");
    }

    public static double Rate(Action draw)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++) draw();
        return Frames / Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
