namespace Scamper.Game;

/// <summary>Faster and higher than he can run and jump by himself.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Rushes past him while he dashes.</summary>
    public Template? accSpark;

    SceneObject? accSparks;

    HighJumping HighJump => (HighJumping)Movements[(int)GameMode.HighJump];

    const float AccSparkAhead = 60, NearStart = 15;

    internal bool IsOnGround => controller.Grounded;

    /// <summary>Runs faster for some seconds.</summary>
    public void StartAcc(float speed, float time)
    {
        EndSteps();
        ((Dashing)Movements[(int)GameMode.Acc]).Start(speed, time);
        Master.gameMode = GameMode.Acc;
    }

    /// <summary>Jumps on the spot, higher than usual.</summary>
    public void StartHighJump(float speed, float gravity)
    {
        EndHighJump();
        HighJump.Start(speed, gravity);
        TakeOff();
    }

    /// <summary>Is thrown from one place to another.</summary>
    /// <param name="speed">Over the ground.</param>
    public void StartHighJump(Vector3 start, Vector3 target, float speed, float gravity)
    {
        var isLocked = isLockShift;
        EndHighJump();
        // Whoever is there already is thrown from where he is, without a jerk.
        if (Vector3.Distance(start, Owner.Position) < NearStart) start = Owner.Position;
        if (!HighJump.Start(start, target, speed, gravity))
        {
            EngineLog.Error($"He can't be thrown from {start} to {target} at a speed of {speed}");
            UnlockShift();
            return;
        }
        isLockShift = isLocked;
        if (ride is null)
        {
            controller.Teleport(start);
            FindLane(target);
            curOffX = LaneOffset;
        }
        TakeOff();
    }

    void TakeOff()
    {
        EndSteps();
        isGrounded = false;
        (Master.preGameMode, Master.gameMode) = (Master.gameMode, GameMode.HighJump);
        modeCtrl?.playHighJump();
    }

    /// <summary>Ends what he does with his feet.</summary>
    void EndSteps() => (isJump, isSlide, isGrounded) = (false, false, true);

    public void EndHighJump()
    {
        if (Master.gameMode != GameMode.HighJump) return;
        Master.gameMode = GameMode.NormalRun;
        EndSteps();
        UnlockShift();
        if (ride is null) FindLane(Owner.Position);
        moveDirection = new(0, 0, speed * speedMulti());
        modeCtrl?.playEndHighJump();
    }

    /// <summary>Counts him to the lane that is nearest to a place, and lets him find its middle from there.</summary>
    void FindLane(Vector3 place)
    {
        curOffX = OffsetOf(place);
        curPath = Math.Clamp((int)MathF.Round(curOffX / MaxShift), -1, 1);
        shiftDirect = 0;
    }

    /// <summary>Moves him by one frame.</summary>
    /// <param name="velocity">As he sees it.</param>
    internal void Move(Vector3 velocity)
    {
        moveDirectionWorld = ToWorld(velocity);
        controller.Move(moveDirectionWorld * Clock.Delta);
    }

    /// <summary>Moves him along a way of its own, and to the side as far as he changes lanes meanwhile.</summary>
    internal void MoveAndShift(Vector3 way)
    {
        var last = curOffX;
        if (m_gestureId is Gesture.left or Gesture.right) TakeSidestep();
        ApproachLane();
        controller.Move(way + Owner.Right * (curOffX - last));
    }

    internal void ShowAccSpark(bool show)
    {
        if (show && !accSparks.Alive() && Camera.Main is { } camera)
        {
            accSparks = accSpark?.Copy(camera.Owner);
            if (accSparks is not null) (accSparks.LocalPosition, accSparks.LocalRotation) = (new(0, -0.8f, AccSparkAhead), Quaternion.Identity);
        }
        if (accSparks.Alive()) accSparks.Active = show;
    }
}
