using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>High jumps, bounces, and the jump from a monkey's vine.</summary>
public sealed partial class PlayerControl
{
    /// <summary>A runner this near the start of a bounce sets out from his own place.</summary>
    const float NearStart = 15;

    /// <summary>The high jump leads to a monkey: he reaches for the vine instead of turning over.</summary>
    public bool isStartMonkeyJump;

    /// <summary>The monkey whose vine he hangs from. It places him meanwhile.</summary>
    internal MonkeyJump? swingingMonkey;

    public bool isMonkeyJumpTempFlag => swingingMonkey.Alive();

    /// <summary>Jumps on the spot, higher than usual.</summary>
    public void StartHighJump(float speed, float gravity) => TakeOff().Start(speed, gravity);

    /// <summary>Throws the runner from one place to another.</summary>
    /// <param name="speed">The horizontal speed.</param>
    public void StartHighJump(Vector3 start, Vector3 target, float speed, float gravity)
    {
        if (Vector3.Distance(start, Owner.Position) < NearStart) start = Owner.Position;
        if (!HighJumping.CanReach(start, target, speed))
        {
            EngineLog.Error($"He can't be thrown from {start} to {target} at a speed of {speed}");
            EndHighJump();
            Lanes.UnlockShift();
            return;
        }
        var isLocked = Lanes.IsLockShift();
        TakeOff().Start(start, target, speed, gravity);
        if (isLocked) Lanes.LockShift();
        if (Course.Line is not null) return;
        controller.Teleport(start);
        Lanes.Find(target);
        Lanes.Enter(Lanes.curPath);
    }

    HighJumping TakeOff()
    {
        Master.preGameMode = Master.gameMode == GameMode.HighJump ? GameMode.NormalRun : Master.gameMode;
        var jump = Begin<HighJumping>(GameMode.HighJump);
        Steps.LeaveGround();
        modeCtrl?.playHighJump();
        return jump;
    }

    public void EndHighJump()
    {
        if (Master.gameMode != GameMode.HighJump) return;
        SetMode(GameMode.NormalRun);
        if (Course.Line is null) Lanes.Find(Owner.Position);
        modeCtrl?.playEndHighJump();
    }

    /// <summary>Flings the runner ahead from a monkey's vine.</summary>
    /// <param name="fSpeed">Added to his own speed at first.</param>
    public void StartMonkeyJump(float fSpeed, float uSpeed, float gravity)
    {
        Begin<MonkeyJumping>(GameMode.MonkeyJump).Start(fSpeed, uSpeed, gravity);
        Steps.LeaveGround();
        modeCtrl?.playHighJump();
        MusicManager.self?.PlayFly();
    }

    internal void EndMonkeyJump()
    {
        End(GameMode.MonkeyJump);
        modeCtrl?.playEndHighJump();
    }
}
