using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>Removes the obstacle early, as after a revive.</summary>
public sealed partial class ObstacleComponent
{
    Action<ObstacleComponent>? _clearFare;

    /// <summary>Sets the callback for each time the obstacle is deactivated.</summary>
    public void SetClearFare(Action<ObstacleComponent> clearFare) => _clearFare = clearFare;

    /// <summary>Clears the way for a revived runner: removes this obstacle, and all that hurt up to a distance ahead of him.</summary>
    public void RecurrentClearObstacleEvent(float distance)
    {
        Clear();
        if (PlayerControl.self is not { } runner) return;
        foreach (var obstacle in Scenes.FindAll<ObstacleComponent>())
        {
            var isNear = runner.Owner.DistanceAhead(obstacle.ObstacleTrans.Position) <= distance;
            if (isNear && obstacle.Owner.Tag == "Obstacle" && obstacle.CanUseSkill()) obstacle.Clear();
        }
    }

    /// <summary>Recycles the obstacle, together with everything else in its container.</summary>
    void Clear()
    {
        if (Owner.Parent?.Get<ObstacleContainer>() is not { } container)
        {
            Recycle();
            return;
        }
        foreach (var pickup in container.Owner.GetAllBelow<PickupSpawn>(inactiveToo: true)) pickup.DestroySelf();
        foreach (var obstacle in container.Owner.GetAllBelow<ObstacleComponent>(inactiveToo: true)) obstacle.Recycle();
    }

    /// <summary>Recycles the obstacle after some seconds.</summary>
    public void RecycleObstacleAtTime(float time) => this.StartRoutine(Recycle(time));

    IEnumerator<Wait> Recycle(float time)
    {
        yield return Wait.Seconds(time);
        Recycle();
    }

    /// <summary>Returns the obstacle to the pool; one that is part of its road's template is only hidden.</summary>
    internal void Recycle()
    {
        if (SpawnManager.Instance is { } pool && pool.HasLent(Owner)) pool.PutbackSpawnObject(Owner);
        else Owner.Active = false;
    }
}
