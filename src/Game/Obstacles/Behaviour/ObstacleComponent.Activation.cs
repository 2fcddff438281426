namespace Scamper.Game.Obstacles;

/// <summary>The activation of a moving obstacle.</summary>
public sealed partial class ObstacleComponent
{
    internal KeyframeAnimAttribute? Meeting => (Mover as KeyframedMover)?.Meeting;

    void WakeUp()
    {
        if (Meeting?.Update() ?? Mover?.IsDue(ObstacleTrans.Position) ?? false) ActiveTriggerResult();
    }

    /// <summary>Activates the obstacle, as its trigger volume does.</summary>
    public void ActiveTriggerResult()
    {
        if (IsAwake) return;
        IsAwake = true;
        Mover?.OnWoken();
        if (!IsScripted) Sounds.OnWoken();
    }

    /// <summary>Whether the obstacle is ahead of the runner within this distance; for a negative distance, whether it is that far behind him.</summary>
    internal bool CheckActive(float distance) => ObstacleMover.IsInRange(ObstacleTrans.Position, distance);
}
