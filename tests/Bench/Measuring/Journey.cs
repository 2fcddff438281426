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
        var (chain, runner, fightFrames, sawMountains, isKeyDown) = (MapManager.Instance!, PlayerControl.self!, 0, false, false);
        for (var frame = 1; chain.themeId != Theme.Forest || !sawMountains; frame++)
        {
            if (frame > MostFrames) throw new InvalidOperationException($"The journey is stuck on {chain.curMap} in {Master.gameState}");
            // Nobody plays here: he is revived where he falls, and the fight is called off after a while.
            runner.life = int.MaxValue;
            runner.SetInvincible(1);
            Death.Open?.Revive();
            if (chain.Fight.isInbossScene && ++fightFrames % FightFrames == 0) BossManager.self!.EndBoss();
            isKeyDown = HoldRope(runner.ropeFlap, isKeyDown);
            if (Master.gameMode == GameMode.FIFA) Shoot();
            sawMountains |= chain.themeId == Theme.Mountains;
            yield return frame;
        }
    }

    /// <summary>A shot at goal waits for its key.</summary>
    static void Shoot()
    {
        InputQueue.Report(InputReport.Kind.KeyDown, (int)Key.Space);
        InputQueue.Report(InputReport.Kind.KeyUp, (int)Key.Space);
    }

    /// <summary>A runner who is revived at a rope waits for a held key. A press that the rope has not heard is made anew.</summary>
    static bool HoldRope(PlayerRopeFlap rope, bool isKeyDown)
    {
        var holds = rope.isRopeFlap && rope.IsGamePause() && (!isKeyDown || rope.isPressed);
        if (holds != isKeyDown) InputQueue.Report(holds ? InputReport.Kind.KeyDown : InputReport.Kind.KeyUp, (int)Key.Up);
        return holds;
    }
}
