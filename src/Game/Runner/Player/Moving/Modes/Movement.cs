namespace Scamper.Game.Runner;

/// <summary>One way in which the runner can move. Another one needs a class of its own and a line in the runner's table.</summary>
abstract class Movement(PlayerControl runner)
{
    protected PlayerControl Runner => runner;

    /// <summary>How many times his own speed he runs.</summary>
    public virtual float SpeedMulti => 1;

    /// <summary>The pace that he takes up at once, or brakes to.</summary>
    public virtual float WantedPace => runner.curSpeed;

    /// <summary>How fast he changes lanes.</summary>
    public virtual float ShiftSpeed => runner.shiftSpeed;

    public virtual float JumpSpeed => runner.jumpSpeed;

    public virtual float Gravity => runner.gravity;

    /// <summary>How much further than usual he, or his mount, reaches back towards the camera.</summary>
    public virtual float TailLength => 0;

    /// <summary>Whether a fall far below the road kills him.</summary>
    public virtual bool HasFallLine => true;

    public virtual void Enter() { }

    /// <summary>Takes back all that the mode has changed. It is called however the mode ends: by itself, by another one, by a revive or by the menu.</summary>
    public virtual void Leave() { }

    /// <summary>Plays the clip of the runner's action, at the start of a frame.</summary>
    public virtual void Animate() => runner.AnimateRunning();

    /// <summary>Shows that he sets out for the next lane.</summary>
    /// <param name="side">-1 is left, 1 is right.</param>
    public virtual void Sidestep(int side) => runner.AnimateSidestep(side);

    /// <summary>Moves him by one frame where no line leads him.</summary>
    public virtual void Step() { }

    /// <summary>Does the rest of the frame where a line has just put him onto its next point.</summary>
    public virtual void StepOnLine() => runner.StepOnLine();

    /// <summary>The speed that overrides a path's own pace, in units a second; null keeps the path's.</summary>
    public virtual float? OwnPace => null;
}
