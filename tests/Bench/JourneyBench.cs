using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;

namespace Scamper.Bench;

/// <summary>A run with HUD, pet and shoes through every country and a fight, in the window: moments of it are timed, also drawn by the bare library.</summary>
static class JourneyBench
{
    const int FramesBetweenMoments = 900;

    public static void Run(WindowHost host, string folder)
    {
        host.Restart(Launch.Setup(folder, run: Theme.Forest) with { Seed = 1 });
        while (PetManager.instance is not { PetCount: > 0 }) host.Skip();
        Outfit.PutOn();
        while (Master.gameState != GameState.Running) host.Skip();
        var chain = MapManager.Instance!;
        List<(string Place, FrameCost Cost, double BareRate)> moments = [];
        foreach (var frame in Journey.Frames())
        {
            host.Skip();
            if (frame % FramesBetweenMoments != 0) continue;
            var cost = FrameCost.Measure(chain.curMap!.Name, host);
            using var bare = new BareLibrary(host);
            moments.Add((chain.Fight.isInbossScene ? "a fight" : $"country {chain.themeId}", cost, FrameCost.BestOf(bare.Draw).Rate));
        }
        foreach (var place in moments.GroupBy(moment => moment.Place, moment => moment.Cost).OrderBy(place => place.Key))
            FrameCost.PrintWorst($"moment in {place.Key}", [.. place]);
        FrameCost.PrintWorst("moment with pet and shoes", [.. moments.Select(moment => moment.Cost)]);
        Figure.AtLeast("a run's frame rate over the bare library's", moments.Sum(moment => moment.Cost.Rate) / moments.Sum(moment => moment.BareRate), 1);
    }
}
