using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>How the runner moves in each game mode.</summary>
public sealed partial class PlayerControl
{
    Movement[]? movements;
    Movement? movement;

    /// <summary>The one table of all ways to move. Whoever sets <see cref="Master.gameMode"/> changes the way: the old one is left and the new one
    /// entered at the next look at it.</summary>
    Movement[] MakeMovements() => [.. Enum.GetValues<GameMode>().Select(Movement (mode) => mode switch
    {
        GameMode.NormalRun => new NormalRunning(this),
        GameMode.SinglePlankBridge => new PlankWalking(this),
        GameMode.BossFly => new BossFighting(this),
        GameMode.HighJump => new HighJumping(this),
        GameMode.Acc => new Dashing(this),
        GameMode.FIFA => new Dribbling(this),
        _ => new Running(this),
    })];

    Movement[] Movements => movements ??= MakeMovements();

    Movement Movement
    {
        get
        {
            var wanted = Movements[(int)Master.gameMode];
            if (movement == wanted) return wanted;
            var last = movement;
            movement = wanted;
            last?.Leave();
            wanted.Enter();
            return movement;
        }
    }

    /// <summary>How many times his own <see cref="speed"/> he runs.</summary>
    public float speedMulti() => Movement.SpeedMulti;

    public float GetShiftSpeed() => Movement.ShiftSpeed;

    public float GetJumpSpeed() => Movement.JumpSpeed;

    public float GetGravity() => Movement.Gravity;

    internal bool IsOnGround => controller.Grounded;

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
}
