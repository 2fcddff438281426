using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>Is gone once it has been touched, and leaves things to collect behind.</summary>
sealed class BreakingOpen(ObstacleComponent obstacle) : Collecting(obstacle)
{
    protected override void Vanish()
    {
        Obstacle.Owner.Active = false;
        foreach (var left in Data.pickupTrigger)
            if (left.Get<PickupSpawnGroup>() is { isTriggerCreate: true } group) group.ShowPickup();
    }
}
