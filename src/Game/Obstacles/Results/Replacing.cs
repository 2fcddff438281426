/*
 * Puts a spawned object where the touched obstacle stood, then switches the obstacle off, even if
 * nothing was spawned.
 */
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>Replaces the obstacle by another object, which is removed with the road's obstacles.</summary>
sealed class Replacing(ObstacleComponent obstacle) : ObstacleResult(obstacle)
{
    public override void Touch(PlayerControl runner)
    {
        if (SpawnManager.Instance?.GetSpawnObjectByPrefab(Data.newPrefab) is { } left) Leave(left);
        Obstacle.Owner.Active = false;
    }

    void Leave(SceneObject left)
    {
        left.SetPose(Obstacle.ObstacleTrans.Position, Quaternion.Identity);
        left.Active = true;
        left.Get<ObstacleComponent>()?.Init();
        // Without an ObstacleGroup above the obstacle, the new object stays active but joins no
        // list here.
        Obstacle.Owner.GetAbove<ObstacleGroup>()?.addPickupSpawnToList(left, isSetParent: true);
    }
}
