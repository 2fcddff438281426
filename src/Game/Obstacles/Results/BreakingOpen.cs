using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>The obstacle vanishes on contact and leaves pickups behind.</summary>
sealed class BreakingOpen(ObstacleComponent obstacle) : Collecting(obstacle)
{
    protected override void Vanish()
    {
        Obstacle.Owner.Active = false;
        foreach (var left in Data.pickupTrigger)
            if (left.Get<PickupSpawnGroup>() is { isTriggerCreate: true } group) group.ShowPickup();
    }
}
