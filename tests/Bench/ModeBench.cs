using System.Diagnostics;
using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Bench;

/// <summary>The whole game in its window, twice over each of the forest's special roads:
/// the logic of the frame in which a mode first begins, and what the mode draws and leaves to clean up.</summary>
static class ModeBench
{
    /// <summary>Frames of logic between two that are drawn.</summary>
    const int Skipped = 90;

    const int DashRoad = 10, Modes = 12;

    static readonly int[] Roads = [1, 12, 1, 1, DashRoad, 11, 13, 14, 15, 16, 17, 20, 22, 18];

    sealed record Figures(double Start)
    {
        public List<long> Bytes { get; } = [];
        public int Calls { get; set; }
    }

    public static void Run(WindowHost host, string folder)
    {
        host.Restart(Launch.Setup(folder, run: Theme.Forest) with { Seed = 1 });
        while (MapManager.Instance is null) host.Skip();
        var chain = MapManager.Instance;
        chain.mapRandom.mapContentArrList[0].mapContents = [.. Roads.Concat(Roads).Append(1).Select(road => new MapContent { mapID = road, speed = 100 })];
        ItemManager.instance!.UseItem(ItemID.StartFly, ItemManager.instance.GetItem(ItemID.StartFly).Count);
        while (GameUI.instnce is null) host.Skip();
        host.Step(HeadlessHost.FrameTime);
        var (runner, modes) = (PlayerControl.self!, new Dictionary<string, Figures>());
        var hasSwung = false;
        runner.Owner.Get<Scoll>()!.Enabled = false;
        for (var frame = 1; chain.passMapCount <= 2 * Roads.Length && Master.gameState == GameState.Running; frame++)
        {
            // Nobody plays here: he keeps to the lane of what is offered, and holds on to the rope.
            runner.life = int.MaxValue;
            if (runner.Lanes.curPath < 1 && chain.curMapConfig?.mapID == DashRoad) runner.MoveRight();
            else if (runner.Lanes.curPath > 0 && chain.curMapConfig?.mapID != DashRoad) runner.MoveLeft();
            runner.ropeFlap.isPressed = runner.ropeFlap.isRopeFlap && !hasSwung;
            if (runner.ropeFlap.isPressed) runner.ropeFlap.OnStart();
            hasSwung = runner.ropeFlap.IsSwinging || hasSwung && runner.ropeFlap.isRopeFlap;
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            host.Skip();
            var (bytes, logic) = (GC.GetAllocatedBytesForCurrentThread() - before, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            var name = runner.IsDriverSeal() ? "Seal" : runner.IsSwimming ? "Swimming" : Master.gameMode.ToString();
            if (!modes.TryGetValue(name, out var figures)) modes[name] = figures = new(logic);
            // In the first round .NET still improves the code, which leaves a little itself.
            if (chain.passMapCount > Roads.Length) figures.Bytes.Add(bytes);
            if (frame % Skipped != 0) continue;
            host.Step(0);
            figures.Calls = Math.Max(figures.Calls, DrawList.Calls);
        }
        PrintWorst("milliseconds of the frame in which a mode first begins", figures => figures.Start, 16);
        PrintWorst("draw calls, fullest mode", figures => figures.Calls, 200);
        PrintWorst("bytes that a steady frame of a mode leaves", figures => figures.Bytes.Order().ElementAtOrDefault(figures.Bytes.Count * 3 / 4), 0);
        Figure.AtLeast("modes that were measured", modes.Values.Count(figures => figures.Bytes.Count > 0), Modes);

        void PrintWorst(string what, Func<Figures, double> read, double aim)
        {
            var (name, figures) = modes.MaxBy(mode => read(mode.Value));
            Figure.AtMost(what, read(figures), aim, name);
        }
    }
}
