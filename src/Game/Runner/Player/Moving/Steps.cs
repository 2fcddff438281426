using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The runner's jumps and slides.</summary>
public sealed class Steps(PlayerControl runner)
{
    /// <summary>A jump or slide that has lasted this long keeps the next gesture for its end.</summary>
    const float BufferTime = 0.6f;

    VerticalMotion motion;

    // Whether he has come down since the last jump.
    bool isGrounded = true;
    bool isLockAction;

    public bool isJump => motion.IsJump;

    public bool isSlide => motion.IsSlide;

    /// <summary>Seconds since he jumped.</summary>
    public float doingJumpTime => motion.Time;

    public PlayerState playerState { get; private set; }

    internal bool IsInAir => !isGrounded;

    /// <summary>The upward speed of a jump; 0 without one.</summary>
    internal float Rise => isJump ? motion.Speed : 0;

    /// <summary>Forbids jumps and slides.</summary>
    public void LockAction() => isLockAction = true;

    public void UnLockAction() => isLockAction = false;

    /// <summary>Jumps or slides as a gesture asks, and goes on with it for one frame, where no line leads him.</summary>
    /// <param name="rise">His vertical speed so far.</param>
    /// <returns>His vertical speed from now on.</returns>
    internal float JumpOrSlide(Gesture gesture, float rise)
    {
        if (gesture is Gesture.up or Gesture.down) Obey(gesture);
        if (runner.IsOnGround && motion.CanLand) Land();
        return motion.Step(rise, runner.IsOnGround, runner.Movement.GetGravity());
    }

    /// <summary>The same on a line, which places him on the ground in every frame. A gesture waits there for the end of a jump.</summary>
    internal void JumpOrSlideOnLine(Gesture gesture)
    {
        if (gesture == Gesture.up && !isJump) Jump();
        if (isJump)
        {
            motion.Advance();
            if (motion.Height > 0) runner.Owner.Position += runner.Owner.Up * motion.Height;
            else Land();
        }
        if (gesture == Gesture.down && !isJump && !isSlide) Slide();
        if (isSlide) motion.Advance();
    }

    void Obey(Gesture gesture)
    {
        var goesOn = gesture == Gesture.up ? isJump : isSlide;
        if (isLockAction || goesOn && motion.Time < BufferTime) runner.SetGestureId(Gesture.none);
        else if (goesOn) return;
        else if (gesture == Gesture.down) Slide();
        else if (isGrounded) Jump();
    }

    void Jump()
    {
        runner.SetGestureId(Gesture.none);
        var way = runner.Movement;
        motion.Jump(way.GetJumpSpeed(), way.GetGravity() * (runner.Course.Line is null ? VerticalMotion.FreeBend : VerticalMotion.LineBend));
        isGrounded = false;
        playerState = PlayerState.jump;
        runner.modeCtrl?.playJump();
        FairyControl.self?.isFairyJump = true;
        HunterControl.self?.AddHunterMode(HunterMode.Jump);
        MusicManager.self?.PlayJump(!runner.IsRoleQorv());
    }

    void Land()
    {
        if (isJump && runner.IsSwimming)
        {
            runner.modeCtrl?.PlaySwimJumpGround();
            runner.swimming.PlaySwimJumpEffect();
        }
        motion.Land();
        isGrounded = true;
    }

    /// <param name="normalTime">The share of the clip that is left out.</param>
    internal void Slide(float normalTime = 0)
    {
        runner.SetGestureId(Gesture.none);
        if (isJump) runner.swimming.PlaySwimJumpEffect();
        motion.Slide(runner.Movement.GetGravity(), runner.modeCtrl?.SlideLength ?? 0);
        runner.modeCtrl?.playSlide(normalTime);
        FairyControl.self?.isFairySlide = true;
        HunterControl.self?.AddHunterMode(HunterMode.Slide);
    }

    /// <summary>Ends a jump or a slide.</summary>
    internal void End()
    {
        motion = default;
        isGrounded = true;
    }

    /// <summary>Takes him off the ground without a jump of his own.</summary>
    internal void LeaveGround() => isGrounded = false;
}
