using System.Diagnostics;
using Raylib_cs;
using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>Two rounds of the level order in the window: how each country and the fight draw, and their longest frame of logic.</summary>
static class JourneyBench
{
    const string Fight = "the fight";

    /// <summary>Frames of logic between two that are drawn and timed.</summary>
    const int Skipped = 120;

    sealed class Figures
    {
        public readonly List<double> Drawing = [];
        public int Calls;
        public (double Milliseconds, string Road) Longest;
    }

    public static void Run()
    {
        using var sandbox = new Sandbox();
        using var host = new WindowHost(Launch.Setup(sandbox.Folder, "Game", Theme.Forest) with { Seed = 1 }, 960);
        while (Master.gameState != GameState.Running) host.Step(HeadlessHost.FrameTime);
        Raylib.SetTargetFPS(0);
        Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        var (chain, runner, places) = (MapManager.Instance!, PlayerControl.self!, new Dictionary<string, Figures>());
        var fightFrames = 0;
        for (var frame = 1; !places.ContainsKey($"country {Theme.Mountains}") || chain.themeId != Theme.Forest; frame++)
        {
            // Nobody plays here: he is revived where he falls, and the fight is called off after a while.
            runner.SetInvincible(1);
            if (Master.gameState == GameState.Die) Revive(runner);
            if (chain.isInbossScene && ++fightFrames == 30 * Skipped) BossManager.self!.EndBoss();
            var name = chain.isInbossScene ? Fight : $"country {chain.themeId}";
            if (!places.TryGetValue(name, out var figures)) places[name] = figures = new();
            var logic = Time(host.Skip);
            if (logic > figures.Longest.Milliseconds) figures.Longest = (logic, chain.curMap!.Name);
            if (frame % Skipped != 0) continue;
            figures.Drawing.Add(Time(() => host.Step(HeadlessHost.FrameTime)));
            figures.Calls = Math.Max(figures.Calls, DrawList.Calls);
        }
        foreach (var (name, figures) in places.OrderBy(place => place.Key))
            Console.WriteLine($"{name,-32}{1000 / figures.Drawing.Order().ElementAt(figures.Drawing.Count / 2):F0} frames a second (45), "
                + $"{figures.Calls} draw calls (200), longest logic {figures.Longest.Milliseconds:F0} ms (16) on {figures.Longest.Road}");
        Console.WriteLine($"megabytes after two rounds      {Process.GetCurrentProcess().PeakWorkingSet64 >> 20}   (at most 500)");
    }

    static void Revive(PlayerControl runner)
    {
        runner.SurrectionPlayer();
        Master.gameState = GameState.Running;
    }

    static double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
