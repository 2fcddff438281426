using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Speeds the runner up, each time that he touches it.</summary>
sealed class SpeedingUp(ObstacleComponent obstacle) : ObstacleResult(obstacle)
{
    public override void Touch(PlayerControl runner)
    {
        Obstacle.MoveCamera();
        runner.StartAcc(Data.accSpeed, Data.accTime);
    }
}
