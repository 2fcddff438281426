using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>The runner's side of a boss fight.</summary>
public sealed partial class PlayerControl
{
    static bool IsInBossFight => BossManager.self is { IsFighting: true };

    /// <summary>Starts a fight. A gate that asks for the boss does nothing while one lives, or outside the boss scene.</summary>
    /// <param name="type">A <see cref="BossState"/>.</param>
    public void StartBoss(int type)
    {
        if (Master.gameMode == GameMode.BossFly || BossManager.self is not { } bosses) return;
        if ((BossState)type == BossState.BossFly && !bosses.CanCreateBoss) return;
        SetMode(GameMode.BossFly);
        bosses.StartBoss((BossState)type);
    }
}
