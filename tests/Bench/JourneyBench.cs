using System.Diagnostics;
using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Progression;
using Scamper.Game.Runner;

namespace Scamper.Bench;

/// <summary>A run with HUD, pet and shoes through every country and a fight, in the window: moments of it are timed, also drawn by the bare library.</summary>
static class JourneyBench
{
    const int FramesBetweenMoments = 900, FightFrames = 1800;

    public static void Run(WindowHost host, string folder)
    {
        host.Restart(Launch.Setup(folder, run: Theme.Forest) with { Seed = 1 });
        while (PetManager.instance is not { PetCount: > 0 }) host.Skip();
        Outfit.PutOn();
        while (Master.gameState != GameState.Running) host.Skip();
        var (chain, runner, fightFrames) = (MapManager.Instance!, PlayerControl.self!, 0);
        List<(string Place, FrameCost Cost, double BareRate)> moments = [];
        for (var frame = 1; chain.themeId != Theme.Forest || !moments.Exists(moment => moment.Place == Country(Theme.Mountains)); frame++)
        {
            // Nobody plays here: he is revived where he falls, and the fight is called off after a while.
            runner.life = int.MaxValue;
            runner.SetInvincible(1);
            Death.Open?.Revive();
            if (chain.isInbossScene && ++fightFrames % FightFrames == 0) BossManager.self!.EndBoss();
            host.Skip();
            if (frame % FramesBetweenMoments != 0) continue;
            var cost = FrameCost.Measure(chain.curMap!.Name, host);
            using var bare = new BareLibrary(host);
            moments.Add((chain.isInbossScene ? "a fight" : Country(chain.themeId), cost, FrameCost.BestOf(bare.Draw).Rate));
        }
        foreach (var place in moments.GroupBy(moment => moment.Place, moment => moment.Cost).OrderBy(place => place.Key))
            FrameCost.PrintWorst($"moment in {place.Key}", [.. place]);
        FrameCost.PrintWorst("moment with pet and shoes", [.. moments.Select(moment => moment.Cost)]);
        Figure.AtLeast("a run's frame rate over the bare library's", moments.Sum(moment => moment.Cost.Rate) / moments.Sum(moment => moment.BareRate), 1);
        Figure.AtMost("megabytes of memory, after the menus and all countries", Process.GetCurrentProcess().PeakWorkingSet64 >> 20, 500);
    }

    static string Country(int theme) => $"country {theme}";
}
