using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>Starts and ends the special modes.</summary>
public sealed partial class PlayerControl
{
    /// <summary>A runner this near the start of a bounce sets out from his own place.</summary>
    const float NearStart = 15;

    /// <summary>The kite, the monkey king's cloud, and the machine of the start flight.</summary>
    public Template? flyerPrefab, flyerPrefab2, flyerPrefab3;

    /// <summary>The antagonist has a seal of his own.</summary>
    public Template? TigerPrefab, sealPrefab, sealQorvPrefab;

    /// <summary>The upper bound of a flight's length, in seconds.</summary>
    public float maxFlyTime = 30;

    /// <summary>Lane rate, jump speed, gravity and forward speed on the seal.</summary>
    public float sealShiftSpeed = 20, sealJumpSpeed = 8, sealGravity = 20, sealRunSpeed = 300;

    /// <summary>The speed on the tiger, as a multiple of <see cref="speed"/>.</summary>
    public float tigerSpeedMulti = 1.5f;

    /// <summary>The size of a giant's role over the seconds in which he grows.</summary>
    public Curve GrowUp = new((0, 1));

    public PlayerRopeFlap ropeFlap = new();

    public Swimming swimming = new();

    /// <summary>The high jump leads to a monkey: he reaches for the vine instead of turning over.</summary>
    public bool isStartMonkeyJump;

    /// <summary>The monkey whose vine he hangs from. It places him meanwhile.</summary>
    internal MonkeyJump? swingingMonkey;

    public bool isMonkeyJumpTempFlag => swingingMonkey.Alive();

    /// <summary>The phase of the flight; none outside one.</summary>
    public FlyState? flyState => (Movement as Flying)?.State;

    /// <summary>Seconds that the dash still lasts; 0 outside one.</summary>
    public float DashLeft => Movement is Dashing dash ? dash.Left : 0;

    public bool IsSwimming => swimming.IsOn;

    /// <summary>Runs faster for some seconds.</summary>
    public void StartAcc(float speed, float time) => Begin<Dashing>(GameMode.Acc).Start(speed, time);

    /// <summary>Starts a fight. A gate that asks for the boss does nothing while one lives, or outside the boss scene.</summary>
    /// <param name="type">A <see cref="BossState"/>.</param>
    public void StartBoss(int type)
    {
        if (Master.gameMode == GameMode.BossFly || BossManager.self is not { } bosses) return;
        if ((BossState)type == BossState.BossFly && !bosses.CanCreateBoss) return;
        SetMode(GameMode.BossFly);
        bosses.StartBoss((BossState)type);
    }

    /// <param name="speed">Upwards at first.</param>
    /// <param name="gravity">Ends the climb, and brings him down.</param>
    /// <param name="type">1 is the kite, 2 and 3 the machine.</param>
    public void StartFly(float speed, float gravity, float time, int type) =>
        Begin<Flying>(GameMode.Fly).Start(speed, gravity, MathF.Min(maxFlyTime, time), type);

    public void EndFly() => End(GameMode.Fly);

    public void StartTitan() => Begin<Towering>(GameMode.Titan);

    /// <summary>Ignored while he rides already.</summary>
    /// <param name="isTiger">Otherwise it is a seal.</param>
    public void StartTigerDrive(bool isTiger)
    {
        if (Master.gameMode != GameMode.DriveTiger) Begin<Riding>(GameMode.DriveTiger).Start(isTiger);
    }

    public void EndDriverTiger() => End(GameMode.DriveTiger);

    public bool IsDriverSeal() => Movement is Riding { IsTiger: false };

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

    /// <summary>Leaps off the edge of a rope road. From now on the rope moves him.</summary>
    public void StartRopeJump()
    {
        Begin<RopeSwinging>(GameMode.RopeFlap);
        modeCtrl?.playJump();
    }

    public void KickObject() => Movement.Kick();

    public void StartSwimRoadMode() => swimming.Start(this);

    public void ExitSwimRoadMode() => swimming.Exit(this);

    /// <summary>Whether he is on his way into the water or out of it.</summary>
    public bool LockShiftAction() => modeCtrl?.IsSwimAnimHold() == true;

    /// <summary>The phases of a flight. Nothing enters <see cref="Dispatch"/>.</summary>
    public enum FlyState { Up, Forward, Down, End, Dispatch }
}
