using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Launches the runner towards a target.</summary>
sealed class Bouncing(ObstacleComponent obstacle) : ObstacleResult(obstacle)
{
    public override void Touch(PlayerControl runner)
    {
        if (Data is not { bounceStart: { } start, bounceTarget: { } target }) return;
        Obstacle.isTriggered = true;
        if (Data.isCanShift) runner.Lanes.UnlockShift();
        else runner.Lanes.LockShiftPath(0);
        Obstacle.MoveCamera();
        runner.StartHighJump(start.Position, target.Position, Data.flySpeed, Data.gravity);
    }
}
