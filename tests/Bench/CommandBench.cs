using System.Diagnostics;
using Scamper.Game;

namespace Scamper.Bench;

/// <summary>How long <c>./play</c> takes to hand over to the game when nothing has changed.</summary>
static class CommandBench
{
    public static void Run() => Figure.AtMost("seconds that ./play needs when nothing has changed", Math.Min(Play(), Play()), 2);

    /// <summary>The game answers an unknown option with its usage, and ends.</summary>
    static double Play()
    {
        var watch = Stopwatch.StartNew();
        using var play = Process.Start(new ProcessStartInfo(Path.Combine(Launch.Home, "play"), "--usage") { RedirectStandardError = true })!;
        play.StandardError.ReadToEnd();
        play.WaitForExit();
        return watch.Elapsed.TotalSeconds;
    }
}
