namespace Scamper.Game;

/// <summary>Is gone once it has been touched.</summary>
sealed class Collecting(ObstacleComponent obstacle) : ObstacleResult(obstacle)
{
    public override void Touch(PlayerControl runner) => Obstacle.isTriggered = true;

    public override void Step()
    {
        if (!Obstacle.isTriggered) return;
        Obstacle.isTriggered = false;
        Obstacle.Recycle();
    }
}
