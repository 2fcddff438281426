using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The obstacle is collected on contact.</summary>
class Collecting(ObstacleComponent obstacle) : ObstacleResult(obstacle)
{
    public override void Touch(PlayerControl runner) => Obstacle.isTriggered = true;

    public override void Step()
    {
        if (!Obstacle.isTriggered) return;
        Obstacle.isTriggered = false;
        Vanish();
    }

    protected virtual void Vanish() => Obstacle.Recycle();
}
