/*
 * Measures what a frame of a panel costs once it has come to rest, either as a verdict on the
 * worst one or as a table. Both ways go through Measure, which restarts the host for each view,
 * brings the view to its stage and its resting state, and only then measures.
 */
using Scamper.Game.Tools;

namespace Scamper.Bench;

/// <summary>Every view of the album, at rest in the window.</summary>
static class ScreenBench
{
    public static void Run(WindowHost host, string folder)
    {
        // Measure is lazy, so without the list each pass over the costs would restart and measure
        // all views again. The empty word is contained in any name and so picks all of them.
        var costs = Measure(host, folder, "").ToList();
        FrameCost.PrintWorst($"of {costs.Count} screens", costs);
        // Where a run goes on behind the panel, its frames are counted by the run's own bench.
        var inAction = PanelView.All.Where(view => view.IsInAction).Select(view => view.Name).ToHashSet();
        var worst = costs.Where(cost => !inAction.Contains(cost.Screen)).MaxBy(cost => cost.Bytes)!;
        Figure.AtMost("bytes allocated by a frame of a panel at rest", worst.Bytes, 0, worst.Bytes > 0 ? worst.Screen : "");
    }

    public static void PrintAll(WindowHost host, string folder, string word)
    {
        Console.WriteLine($"{"",-44}  frames  calls  bytes");
        foreach (var cost in Measure(host, folder, word)) Console.WriteLine($"{cost.Screen,-44}{cost.Rate,8:F0}{cost.DrawCalls,7}{cost.Bytes,7}");
    }

    static IEnumerable<FrameCost> Measure(WindowHost host, string folder, string word)
    {
        // The numbers are given after the filter, so they count the chosen views and keep their
        // folders apart.
        foreach (var (number, view) in PanelView.All.Where(view => view.Name.Contains(word)).Index())
        {
            host.Restart(ViewPlayer.Setup(view, Path.Combine(folder, $"{number}")));
            var player = new ViewPlayer(view, host.Skip);
            player.ReachStage();
            player.Show(view.Rest);
            yield return FrameCost.Measure(view.Name, host);
        }
    }
}
