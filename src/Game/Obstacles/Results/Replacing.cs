namespace Scamper.Game;

/// <summary>Leaves something else behind.</summary>
sealed class Replacing(ObstacleComponent obstacle) : ObstacleResult(obstacle)
{
    public override void Touch(PlayerControl runner)
    {
        if (Data.newPrefab is null) return;
        Data.newPrefab.CopyTo(Obstacle.ObstacleTrans.Position);
        Obstacle.Owner.Active = false;
    }
}
