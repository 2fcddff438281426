/*
 * Hands a touch to the runner's Wounds with the harm chosen by triggerResult; ObstacleResult.For
 * falls back to this class, so the default case takes the results that have no class of their own.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Costs the runner a life, or all of them.</summary>
sealed class Hurting(ObstacleComponent obstacle) : ObstacleResult(obstacle)
{
    public override void Touch(PlayerControl runner)
    {
        switch (Obstacle.triggerResult)
        {
            case TriggerResult.不销毁加角色受伤:
                Obstacle.isTriggered = true;
                runner.Wounds.OnGetObstacle(Obstacle, Wounds.HurtsAndStays);
                break;
            case TriggerResult.复活销毁加角色受伤:
                Obstacle.isTriggered = true;
                runner.Wounds.OnGetObstacle(Obstacle, Wounds.Kills);
                // Checked after OnGetObstacle, so the clearing callback is handed over only if the
                // state is Die by then.
                if (Master.gameState == GameState.Die) runner.Reviving.resurrectClearObstcleEvent = Obstacle.RecurrentClearObstacleEvent;
                break;
            default:
                runner.Wounds.OnGetObstacle(Obstacle, Wounds.HurtsAndVanishes);
                break;
        }
    }
}
