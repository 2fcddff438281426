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

    public virtual void Enter() { }

    public virtual void Leave() { }

    /// <summary>Plays the clip for what he does, first thing in a frame.</summary>
    public virtual void Animate() => runner.AnimateRunning();

    /// <summary>Moves him by one frame where no line leads him.</summary>
    public virtual void Step() { }

    /// <summary>Does the rest of the frame where a line has just put him onto its next point.</summary>
    public virtual void StepOnLine() => runner.StepOnLine();

    /// <summary>Units a second, where he is too fast for the pace of a path.</summary>
    public virtual float? OwnPace => null;
}
