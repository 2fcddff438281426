using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;

namespace Scamper.Studio;

/// <summary>Plays the fight against each boss with several seeds: a good player must win it unhurt.</summary>
static class BossCheck
{
    const int Seeds = 3;

    /// <summary>Game seconds from the start of a run, after which the fight counts as lost.</summary>
    const float Patience = 150;

    /// <param name="watch">Listens to the log of each game that is played.</param>
    public static void Run(string dataFolder, Action watch)
    {
        foreach (var type in Enum.GetValues<BossType>())
            for (var seed = 1; seed <= Seeds; seed++) Play(type, seed, dataFolder, watch);
    }

    static void Play(BossType type, int seed, string dataFolder, Action watch)
    {
        var bot = new Bot(BossGame.Start(type, seed, dataFolder, watch), Skill.Perfect);
        while (MapManager.Instance!.passMapCount == 0) bot.Step();
        var (runner, end) = (PlayerControl.self!, Clock.ExactTime + Patience);
        var lives = runner.life;
        while (!runner.isDefeatBoss && runner.life == lives && Clock.ExactTime < end) bot.Step();
        if (runner.life < lives) EngineLog.Error($"The fight against the {type} with the seed {seed} hurts a good player");
        else if (!runner.isDefeatBoss) EngineLog.Error($"The fight against the {type} with the seed {seed} is not won in {Patience} s");
    }
}
