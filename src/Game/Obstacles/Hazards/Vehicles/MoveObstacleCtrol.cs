namespace Scamper.Game.Obstacles;

/// <summary>Any model of the pool, moved along the road in the fixed step.</summary>
public sealed class MoveObstacleCtrol : ModelBorrower
{
    bool isAuthoredTrigger;

    protected override void OnCreated()
    {
        base.OnCreated();
        isAuthoredTrigger = Body is { IsTrigger: true };
    }

    protected override void OnFixedStep()
    {
        Borrow();
        Approach(Clock.FixedStep);
    }

    protected override void Step() => Open(isAuthoredTrigger || IsRunnerInvincible);
}
