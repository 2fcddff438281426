using System.Diagnostics;
using Raylib_cs;
using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>The whole game in its window: the start, the menu, the hub with all its roles, and ten runs with the HUD.</summary>
static class MenuBench
{
    const int Frames = 120, Runs = 10;

    public static void Run()
    {
        using var sandbox = new Sandbox();
        var start = Stopwatch.GetTimestamp();
        using var host = new WindowHost(Launch.Setup(sandbox.Folder) with { Seed = 1 }, 960);
        GameUI.is_Guide = false;
        while (MainUI.instance is null) host.Step(HeadlessHost.FrameTime);
        Console.WriteLine($"seconds from start to the menu  {Stopwatch.GetElapsedTime(start).TotalSeconds:F1}   (at most 3)");
        Raylib.SetTargetFPS(0);
        Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        AssetManager.self!.isShowStartScene = false;
        Measure("the menu", host);

        MainUI.LeaveForHub();
        Measure("the hub", host);
        Console.WriteLine($"longest frame of a role switch  {LongestSwitch(host):F0} ms   (at most 50)");

        for (var run = 1; run <= Runs; run++)
        {
            RoleUI.Show(RoleManager.FirstRole);
            RoleUI.instance!.OnClickStartEndlessGame();
            PlayerControl.self!.life = int.MaxValue;
            Skip(host, 10);
            if (run == Runs) Measure("a run with the HUD", host);
            ResultUI.Show();
            host.Step(HeadlessHost.FrameTime);
            ResultUI.instance!.OnClickRestartBtn();
        }
        Console.WriteLine($"megabytes after all of that     {Process.GetCurrentProcess().PeakWorkingSet64 >> 20}   (at most 500)");
    }

    /// <summary>The bytes are those of the median frame: laying a road is no steady frame.</summary>
    public static void Measure(string screen, WindowHost host)
    {
        Skip(host, 4);
        var rate = Math.Max(DrawingBench.Rate(Draw), DrawingBench.Rate(Draw));
        var bytes = new long[Frames];
        for (var frame = 0; frame < Frames; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Draw();
            bytes[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(bytes);
        Console.WriteLine($"{screen,-32}{rate:F0} frames a second (45), {DrawList.Calls} draw calls (200), {bytes[Frames / 2]} bytes a frame (0)");

        void Draw() => host.Step(HeadlessHost.FrameTime);
    }

    public static void Skip(WindowHost host, float seconds)
    {
        for (var frame = 0; frame < seconds / HeadlessHost.FrameTime; frame++) host.Skip();
    }

    /// <summary>Browses once through all roles. Only the game's logic is timed.</summary>
    static double LongestSwitch(WindowHost host)
    {
        double longest = 0;
        for (var role = 0; role < RoleManager.instance!.RoleCount; role++)
        {
            RoleUI.instance!.carousel.OnClickNextRole();
            while (RoleUI.instance.Is_Lock)
            {
                var start = Stopwatch.GetTimestamp();
                host.Skip();
                longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            host.Step(HeadlessHost.FrameTime);
        }
        return longest;
    }
}
