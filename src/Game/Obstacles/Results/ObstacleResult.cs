using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The result of touching an obstacle. A lasting result is stepped while the obstacle is awake.</summary>
abstract class ObstacleResult(ObstacleComponent obstacle)
{
    /// <summary>After this many seconds in the air it has gone.</summary>
    public const float FlightTime = 2;

    protected ObstacleComponent Obstacle => obstacle;

    protected TriggerResultData Data => obstacle.triggerData;

    public virtual void Touch(PlayerControl runner) { }

    public virtual void Step() { }

    /// <summary>The obstacle is shown anew.</summary>
    public virtual void Reset() { }

    public static ObstacleResult? For(ObstacleComponent obstacle) => obstacle.triggerResult switch
    {
        TriggerResult.生成物体 => new Replacing(obstacle),
        TriggerResult.点击击飞 => new TappedAway(obstacle),
        TriggerResult.碰撞击飞 => new KnockedAway(obstacle),
        TriggerResult.加速 => new SpeedingUp(obstacle),
        TriggerResult.弹跳 => new Bouncing(obstacle),
        TriggerResult.收集 => new Collecting(obstacle),
        TriggerResult.生成收集物组 => new BreakingOpen(obstacle),
        _ => new Hurting(obstacle),
    };
}
