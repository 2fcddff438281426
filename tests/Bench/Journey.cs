using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;

namespace Scamper.Bench;

/// <summary>Keeps a run going until it has been to the mountains and is back in the forest, which takes it through every country.</summary>
static class Journey
{
    const int FightFrames = 1800, MostFrames = 30 * 60 * 60;

    /// <summary>Counts the frames from 1; the caller steps each.</summary>
    public static IEnumerable<int> Frames()
    {
        var (chain, runner, fightFrames, sawMountains) = (MapManager.Instance!, PlayerControl.self!, 0, false);
        for (var frame = 1; chain.themeId != Theme.Forest || !sawMountains; frame++)
        {
            if (frame > MostFrames) throw new InvalidOperationException($"The journey is stuck on {chain.curMap} in {Master.gameState}");
            // Nobody plays here: he is revived where he falls, and the fight is called off after a while.
            runner.life = int.MaxValue;
            runner.SetInvincible(1);
            Death.Open?.Revive();
            if (chain.isInbossScene && ++fightFrames % FightFrames == 0) BossManager.self!.EndBoss();
            sawMountains |= chain.themeId == Theme.Mountains;
            yield return frame;
        }
    }
}
