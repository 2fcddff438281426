using System.Diagnostics;
using System.Text.RegularExpressions;
using Scamper.Game;

namespace Scamper.Tests;

/// <summary>The real program in a process, a window and a data folder of its own, played by <see cref="DeskPlayer"/>.</summary>
public sealed partial class ProgramTests
{
    [Fact, Slow]
    public void ANewPlayerPlaysARoundByMouseAndKeysAndFindsHisCoinsAtTheNextStart()
    {
        var home = Directory.CreateTempSubdirectory("scamper-");
        // The screen is small, so that its window draws fast, and not the user's, whose mouse would move.
        using var screen = VirtualScreen.Start("640x540", out var display, endsWithLastClient: false);
        try
        {
            var first = Play(nameof(DeskPlayer.FirstVisit));
            Assert.Matches(WholeRound(), first);
            var coins = Coins().Matches(first).Select(match => int.Parse(match.Groups[1].Value)).ToList();
            Assert.True(coins[^1] > coins[0], first);
            Assert.Contains($"{coins[^1]} coins", Play(nameof(DeskPlayer.SecondVisit)));
        }
        finally
        {
            screen.Kill();
            home.Delete(true);
        }

        string Play(string visit)
        {
            using var game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(Launch.Home, "src/Game/bin/Debug/net10.0/Scamper.dll")])
            {
                Environment =
                {
                    ["DISPLAY"] = display, ["XDG_DATA_HOME"] = home.FullName,
                    ["DOTNET_STARTUP_HOOKS"] = typeof(DeskPlayer).Assembly.Location, [DeskPlayer.VisitVariable] = visit,
                },
                RedirectStandardOutput = true,
            })!;
            var seen = game.StandardOutput.ReadToEndAsync();
            if (!game.WaitForExit(TimeSpan.FromMinutes(20))) game.Kill();
            game.WaitForExit();
            Assert.True(game.ExitCode == 0 && !seen.Result.Contains(DeskPlayer.ErrorMark), $"exit code {game.ExitCode} after\n{seen.Result}");
            return seen.Result;
        }
    }

    [GeneratedRegex("LoadingUI.*MainUI.*RoleUI.*GuideUI.*PauseUI.*GameUI.*ResurrectionUI.*ResultUI.*MainUI", RegexOptions.Singleline)]
    private static partial Regex WholeRound();

    [GeneratedRegex(@"(\d+) coins")]
    private static partial Regex Coins();
}
