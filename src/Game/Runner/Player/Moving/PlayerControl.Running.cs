using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Running freely over template roads.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Where the road under the runner began: its middle lane leads through here.</summary>
    public Vector3 mapStartPoint;

    /// <summary>Set while the runner is on a loop, where the last road stays in sight and is recycled only at the end.</summary>
    public bool isRecycleRoad;

    /// <summary>How he is steered on template roads: freely, or along a path.</summary>
    public CharacterState characterState;

    /// <summary>Units a second as the runner sees it: to his right, up, and ahead.</summary>
    public Vector3 moveDirection;

    /// <summary>The velocity of his last move, in world space.</summary>
    public Vector3 moveDirectionWorld { get; private set; }

    /// <summary>The world axis along which he last clearly ran.</summary>
    public MoveDirection moveDir { get; private set; }

    /// <summary>Seconds of free running on template roads.</summary>
    public float playTime { get; private set; }

    internal void NormalRun(bool isSteered)
    {
        if (!IsOnTrack) playTime += Clock.Delta;
        Move(moveDirection);

        // In a mode without steering, a begun move still finishes, and a gesture stays pending.
        var waiting = m_gestureId;
        if (!isSteered) m_gestureId = Gesture.none;
        applyNormalShift();
        applyNormalJump();
        applyNormalSlide();
        if (!isSteered) m_gestureId = waiting;

        if (controller.Grounded && !isJump) moveDirection = new(0, 0, speed * speedMulti());
        RiseToGround();
    }

    /// <summary>Converts a velocity from the runner's space to the world; forward follows the road's slope.</summary>
    Vector3 ToWorld(Vector3 velocity) =>
        IsOnTrack ? trackInfo.direct.Normalized() * velocity.Z + Maths.Up * velocity.Y : Owner.Rotation.Turn(velocity);

    /// <summary>Lifts him onto ground that is above his feet.</summary>
    void RiseToGround()
    {
        const float Above = 10;
        var place = Owner.Position;
        if (!Physics.Ray(place + Maths.Up * Above, -Maths.Up, 2 * Above, out var hit, groundMask)) return;
        var ground = hit.Point.Y + controller.SkinWidth;
        if (ground > place.Y) Owner.Position = place with { Y = ground };
    }

    /// <summary>Plays the run clip, unless another action owns the model.</summary>
    internal void AnimateRunning()
    {
        if (!isJump && !isSlide && !LockShiftAction() && modeCtrl?.IsSwimJumpGroundPlaying() == false) modeCtrl.playRun();
    }

    /// <summary>The position that companions follow. Called every frame, it also updates the running direction.</summary>
    public Vector3 GetTargetPos()
    {
        var (way, clear) = (moveDirectionWorld, speed / 2);
        if (way.Z > clear) moveDir = MoveDirection.PositiveZ;
        else if (way.Z < -clear) moveDir = MoveDirection.NegativeZ;
        else if (way.X > clear) moveDir = MoveDirection.PositiveX;
        else if (way.X < -clear) moveDir = MoveDirection.NegativeX;
        return Owner.Position;
    }

    public enum MoveDirection { PositiveZ, NegativeZ, PositiveX, NegativeX }
}
