using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A volume beside or above an obstacle that counts how often the runner has got past obstacles of that kind.</summary>
public sealed class AvoidObstacle : RoadTrigger
{
    public int obstacleId;

    protected override void Meet(PlayerControl runner) => runner.AvoidObstacles(obstacleId);
}
