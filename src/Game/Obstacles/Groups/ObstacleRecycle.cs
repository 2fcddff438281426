namespace Scamper.Game.Obstacles;

/// <summary>Lets an obstacle stand until it is this far behind the runner.</summary>
public sealed class ObstacleRecycle : Component
{
    public float distance;
}
