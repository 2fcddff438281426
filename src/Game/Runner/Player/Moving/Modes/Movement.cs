using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>One way in which the runner can move, with its rules. Another one needs a value of <see cref="GameMode"/>, a class of its own and a
/// line in <see cref="AllFor"/>; <c>PlayerControl.Begin</c> starts it.</summary>
public abstract class Movement(PlayerControl runner)
{
    protected PlayerControl Runner => runner;

    /// <summary>How many times his own speed he runs.</summary>
    public virtual float SpeedMulti => 1;

    /// <summary>The pace that he takes up at once, or brakes to.</summary>
    public virtual float WantedPace => runner.curSpeed;

    /// <summary>The speed that overrides a path's own pace, in units a second; null keeps the path's.</summary>
    public virtual float? OwnPace => null;

    /// <summary>How much further than usual he, or his mount, reaches back towards the camera.</summary>
    public virtual float TailLength => 0;

    /// <summary>Whether a fall far below the road kills him.</summary>
    public virtual bool HasFallLine => true;

    /// <summary>Whether he is thrown or flies. The mode's own clips go on then, and the ground below him does not count.</summary>
    public virtual bool IsAirborne => false;

    /// <summary>Whether solid things and bars can stop him.</summary>
    public virtual bool IsTouchable => true;

    /// <summary>Where the spark of a pickup shows, as he sees it.</summary>
    public virtual Vector3 SparkPlace => new(0, 5.8f, 1);

    /// <summary>Whether he fights. That adds nothing to his distance, and goes on after a revive.</summary>
    public virtual bool IsFight => false;

    /// <summary>False where other logic moves him, and no frame of the run has anything to do.</summary>
    public virtual bool IsRun => true;

    /// <summary>The one table of all ways to move.</summary>
    internal static Dictionary<GameMode, Movement> AllFor(PlayerControl runner) => new()
    {
        [GameMode.None] = new Running(runner),
        [GameMode.NormalRun] = new NormalRunning(runner),
        [GameMode.SinglePlankBridge] = new PlankWalking(runner),
        [GameMode.BossFly] = new BossFighting(runner),
        [GameMode.Die] = new Running(runner),
        [GameMode.HighJump] = new HighJumping(runner),
        [GameMode.Acc] = new Dashing(runner),
        [GameMode.Fly] = new Flying(runner),
        [GameMode.MonkeyJump] = new MonkeyJumping(runner),
        [GameMode.Titan] = new Towering(runner),
        [GameMode.DriveTiger] = new Riding(runner),
        [GameMode.CaiHong] = new RainbowGliding(runner),
        [GameMode.RopeFlap] = new RopeSwinging(runner),
        [GameMode.Guide] = new Running(runner),
        [GameMode.FIFA] = new Dribbling(runner),
        [GameMode.WorldCup] = new PlayingMatch(runner),
    };

    /// <summary>How fast he changes lanes.</summary>
    public virtual float GetShiftSpeed() => runner.shiftSpeed;

    public virtual float GetJumpSpeed() => runner.jumpSpeed;

    public virtual float GetGravity() => runner.gravity;

    public virtual void Enter() { }

    /// <summary>Takes back all that the mode has changed. It is called however the mode ends: by itself, by another one, by a revive or by the menu.</summary>
    public virtual void Leave() { }

    /// <summary>Plays the clip of the runner's action, at the start of a frame.</summary>
    public virtual void Animate()
    {
        if (!runner.IsActing && runner.modeCtrl?.IsSwimJumpGroundPlaying() == false) runner.modeCtrl.playRun();
    }

    /// <summary>Shows that he sets out for the next lane.</summary>
    /// <param name="side">-1 is left, 1 is right.</param>
    public virtual void Sidestep(int side)
    {
        if (runner.IsActing) return;
        runner.modeCtrl?.PlaySidestep(side);
        MusicManager.self?.PlayShift();
    }

    /// <summary>Shows that he kicks something away.</summary>
    public virtual void Kick() => runner.modeCtrl?.PlayKick();

    /// <summary>Moves him by one frame where no line leads him.</summary>
    public virtual void Step() { }

    /// <summary>Does the rest of the frame where a line has just put him onto its next point.</summary>
    public virtual void StepOnLine()
    {
        var gesture = runner.GetGestureId();
        runner.Lanes.Shift(gesture);
        runner.Steps.JumpOrSlideOnLine(gesture);
    }

    /// <summary>Sets his velocity where a line ends, since it was not kept up while the line moved him.</summary>
    public virtual void EndLine() => runner.RunOn();

    /// <summary>Knocks a solid thing out of his way. False if it stops him.</summary>
    public virtual bool Ram(SceneObject solid) => false;

    /// <summary>The same for an obstacle that he has run into.</summary>
    public virtual bool Ram(ObstacleComponent obstacle) => false;

    /// <summary>The same for a bar that he should have slid under.</summary>
    public virtual bool RamBar(SceneObject bar) => false;

    /// <summary>Changes lanes as gestures ask.</summary>
    protected void Steer() => runner.Lanes.Shift(runner.GetGestureId());
}
