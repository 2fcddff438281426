using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Jumping.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Seconds during which ground contact does not end a jump on a free road.</summary>
    internal const float ShortestJump = 0.5f;

    /// <summary>The downward speed that keeps a running character on the ground.</summary>
    internal const float GroundPress = 10;

    /// <summary>The speed with which he leaves the ground.</summary>
    public float jumpSpeed = 8;

    /// <summary>The gravity of a fall. A jump's is lower: see <see cref="StartJump"/>.</summary>
    public float gravity = 20;

    public bool isJump;

    /// <summary>Seconds since he jumped.</summary>
    public float doingJumpTime;

    public PlayerState playerState;

    // Whether he has come down since the last jump.
    bool isGrounded = true;

    internal bool IsInAir => !isGrounded;

    // Half the downward acceleration of the present jump; it is kept when a path begins or ends meanwhile.
    float jumpBend;

    float JumpRise => GetJumpSpeed() - 2 * jumpBend * doingJumpTime;

    /// <summary>Steps the jump, or the fall, where no line leads the runner.</summary>
    internal void applyNormalJump()
    {
        if (m_gestureId == Gesture.up)
        {
            if (isLockAction) m_gestureId = Gesture.none;
            else if (!isJump && isGrounded) StartJump();
            else if (isJump && doingJumpTime < BufferTime) m_gestureId = Gesture.none;
        }
        if (controller.Grounded && (!isJump || doingJumpTime > ShortestJump)) Land();
        if (isJump)
        {
            doingJumpTime += Clock.Delta;
            moveDirection.Y = JumpRise;
        }
        else if (controller.Grounded) moveDirection.Y = -GroundPress;
        else moveDirection.Y -= GetGravity() * Clock.Delta;
    }

    /// <summary>Steps the jump on a path, which places the runner on the ground in every frame.</summary>
    void applyJump()
    {
        if (m_gestureId == Gesture.up && !isJump) StartJump();
        if (!isJump) return;
        doingJumpTime += Clock.Delta;
        var height = (GetJumpSpeed() - jumpBend * doingJumpTime) * doingJumpTime;
        if (height > 0) Owner.Position += Owner.Up * height;
        else Land();
    }

    void StartJump()
    {
        m_gestureId = Gesture.none;
        isSlide = false;
        isJump = true;
        isGrounded = false;
        doingJumpTime = 0;
        jumpBend = GetGravity() * (ride is null ? 0.25f : 0.3f);
        playerState = PlayerState.jump;
        modeCtrl?.playJump();
        FairyControl.self?.isFairyJump = true;
        HunterControl.self?.AddHunterMode(HunterMode.Jump);
        MusicManager.self?.PlayJump(!IsRoleQorv());
    }

    void Land()
    {
        if (isJump && IsSwimming)
        {
            if (Master.gameMode != GameMode.DriveTiger) modeCtrl?.PlaySwimJumpGround();
            swimming.PlaySwimJumpEffect();
        }
        isJump = false;
        isGrounded = true;
        doingJumpTime = 0;
    }
}
