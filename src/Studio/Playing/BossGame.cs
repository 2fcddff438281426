using Scamper.Game;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Studio.Playing;

/// <summary>A headless game whose forest is one road long, so that the run leads straight to a chosen boss.</summary>
public static class BossGame
{
    /// <param name="prepare">Runs before the game's scenes are loaded.</param>
    public static HeadlessHost Start(BossType type, int seed, string dataFolder, Action prepare)
    {
        var setup = Launch.Setup(dataFolder, "Game", 1);
        return new(setup with { Seed = seed, Start = prepare + setup.Start + (() => LeadTo(type)) });
    }

    /// <summary>Cuts the forest down to one road, and chooses the boss at its end.</summary>
    public static void LeadTo(BossType type)
    {
        MapManager.Instance!.mapRandom.mapContentArrList[0].mapContents = [new() { mapID = 1, speed = 120 }];
        BossManager.self!.bossConfig = [new() { createBossProbability = 99, bossType = type }];
    }
}
