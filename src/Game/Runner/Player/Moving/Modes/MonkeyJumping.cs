using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The long jump from a monkey's vine: a push ahead that wears off, and an arc that ends on the ground.</summary>
sealed class MonkeyJumping(PlayerControl runner) : Movement(runner)
{
    /// <summary>Ground that he touches sooner does not end the jump.</summary>
    const float ShortestJump = 1;

    float forwardSpeed, upSpeed, gravity, time;

    public override bool IsAirborne => true;

    public void Start(float forwardSpeed, float upSpeed, float gravity)
    {
        this.forwardSpeed = forwardSpeed;
        this.upSpeed = upSpeed;
        this.gravity = gravity;
        time = 0;
    }

    public override void Leave()
    {
        Runner.Steps.End();
        Runner.effects.ShowAccSpark(false);
        Runner.modeCtrl?.StopAllRoutines();
    }

    public override void Animate() => Runner.effects.ShowAccSpark(true);

    public override void Step()
    {
        time += Clock.Delta;
        var push = Math.Clamp(forwardSpeed - 0.8f * gravity * time, 0, 1000);
        Runner.Move(new(0, upSpeed - 0.5f * gravity * time, Runner.speed * SpeedMulti + push));
        Steer();
        if (time > ShortestJump && Runner.IsOnGround) Land();
    }

    /// <summary>A line puts the runner onto the road, which ends the jump.</summary>
    public override void StepOnLine()
    {
        Land();
        base.StepOnLine();
    }

    void Land()
    {
        Runner.End(GameMode.MonkeyJump);
        Runner.modeCtrl?.playEndHighJump();
    }
}
