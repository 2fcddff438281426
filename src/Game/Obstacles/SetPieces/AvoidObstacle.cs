using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A volume beside or above an obstacle that counts how often the runner has got past obstacles of that kind.</summary>
public sealed class AvoidObstacle : Component
{
    public int obstacleId;

    protected override void OnEntered(Collider other)
    {
        if (other.Owner.Tag == "Player") PlayerControl.self?.AvoidObstacles(obstacleId);
    }
}
