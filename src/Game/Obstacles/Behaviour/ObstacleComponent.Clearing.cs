using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>Removes the obstacle early, as after a revive.</summary>
public sealed partial class ObstacleComponent
{
    Action<ObstacleComponent>? _clearFare;

    /// <summary>Sets the callback for each time the obstacle is deactivated.</summary>
    public void SetClearFare(Action<ObstacleComponent> clearFare) => _clearFare = clearFare;

    /// <summary>Clears the way for a runner who goes on: this obstacle goes, and all near him that hurt, up to some way ahead.</summary>
    public void RecurrentClearObstacleEvent(float distance)
    {
        Clear();
        if (PlayerControl.self is not { } runner) return;
        foreach (var obstacle in Scenes.FindAll<ObstacleComponent>())
            if (obstacle.Owner.Tag == "Obstacle" && obstacle.CanUseSkill() && obstacle.AheadOf(runner) <= distance) obstacle.Clear();
    }

    /// <summary>Goes back to the pool, and so does all else that stands directly in the same container.</summary>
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

    /// <summary>Goes back to the pool after some seconds.</summary>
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
