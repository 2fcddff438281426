using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Higher than he can jump by himself.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Whoever is this near the place from which he is to be thrown sets out from his own.</summary>
    const float NearStart = 15;

    HighJumping HighJump => (HighJumping)Movements[(int)GameMode.HighJump];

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
}
