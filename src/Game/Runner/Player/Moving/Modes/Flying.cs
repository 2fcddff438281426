using Scamper.Game.Bridge;
using FlyState = Scamper.Game.Runner.PlayerControl.FlyState;

namespace Scamper.Game.Runner;

/// <summary>A flight on a mount: up, level for a time, and down until he finds ground. He can still change lanes.</summary>
sealed class Flying(PlayerControl runner) : Gliding(runner)
{
    const int Kite = 1;

    /// <summary>The role whose origin lies higher above its hands than that of the others.</summary>
    const int LowHangingRole = 9;

    /// <summary>Seconds for which the kite comes loose before he drops, and for which it then floats on.</summary>
    const float FallOffTime = 1.3f, DriftTime = 1;

    /// <summary>Seconds of invincibility from the take-off, from the drop and from the landing.</summary>
    const float SafeStart = 1, SafeDrop = 5, SafeLanding = 3;

    static readonly Vector3 PlaceInCloud = new(-11.85f, 0.42f, 5.33f);

    readonly Mount flyer = new(runner);
    FlyerControl? control;
    float flySpeed, flyGravity, flyTime, upTime;
    int flyType;
    bool isCloud;

    public FlyState State { get; private set; }

    public override float SpeedMulti => 2;

    public override float TailLength => 10;

    public override bool IsTouchable => false;

    public override bool HasFallLine => State == FlyState.Down;

    bool IsKite => flyType == Kite;

    public void Start(float speed, float gravity, float time, int type)
    {
        flySpeed = speed;
        flyGravity = gravity;
        flyTime = time;
        flyType = type;
        upTime = 0;
        State = FlyState.Up;
        var game = MobbleGameManager.Meta;
        isCloud = game?.IsMonkeyKing() == true;
        flyer.Create(isCloud ? Runner.flyerPrefab2 : IsKite ? Runner.flyerPrefab : Runner.flyerPrefab3);
        control = flyer.Body?.Get<FlyerControl>();
        if (isCloud) flyer.Seat(flyer.Body?.FindPath("yun_01"), PlaceInCloud);
        else if (IsKite) flyer.Seat(flyer.Body?.FindBelow("bashou001"), new(0, game?.GetRoleId() == LowHangingRole ? -3 : 0, 0));
        else flyer.Seat(flyer.Body?.FindBelow("bashou"), new(0, 0, Runner.IsRoleQorv() ? 0.4f : 0));
        LeaveLine();
        Runner.SetInvincible(SafeStart);
    }

    public override void Leave()
    {
        flyer.Leave();
        control = null;
        Runner.modeCtrl?.StopAllRoutines();
        Runner.effects.ShowAccSpark(false);
        CameraFollow.self?.SetCameraAttri(1, 1);
    }

    public override void Animate()
    {
        if (State != FlyState.Down) Runner.modeCtrl?.playFly(flyType);
        Runner.effects.ShowAccSpark(true);
    }

    public override void Sidestep(int side)
    {
        if (State is not (FlyState.Up or FlyState.Forward)) return;
        if (side < 0) control?.TurnLeft();
        else control?.TurnRight();
    }

    public override void Step()
    {
        Runner.Move(new(0, Advance(), Runner.speed * SpeedMulti));
        Steer();
        LeaveLine();
        if (State != FlyState.Down || !Runner.IsOnGround) return;
        Runner.SetInvincible(SafeLanding);
        Runner.EndFly();
    }

    /// <summary>He can't land while a line leads him.</summary>
    public override void StepOnLine()
    {
        RiseFromLine(Advance());
        Steer();
    }

    /// <summary>Steps the phases and returns the vertical speed.</summary>
    float Advance()
    {
        upTime += Clock.Delta;
        switch (State)
        {
            case FlyState.Up: return Climb();
            case FlyState.Down: return Sink();
            case FlyState.Forward:
                CameraFollow.self?.SetCameraAttri(IsKite ? 0.7f : 1.5f, IsKite ? 1.5f : 2);
                if (upTime > flyTime) LetGo();
                return 0;
            default:
                CameraFollow.self?.SetCameraAttri(0.7f + 0.3f * Wave(upTime - flyTime, 0.5f), 0.8f);
                if (upTime > flyTime + FallOffTime) Drop();
                return 0;
        }
    }

    float Climb()
    {
        CameraFollow.self?.SetCameraAttri(IsKite ? 1 + 0.3f * Wave(upTime, 1.5f) : 1 + 0.5f * Wave(upTime, 0.5f), IsKite ? 1.5f : 2);
        var rise = flySpeed - 0.5f * flyGravity * upTime;
        if (rise <= 0) State = FlyState.Forward;
        return rise;
    }

    void LetGo()
    {
        // A flight whose time ran out during the climb ends as gently as any other.
        (State, flyTime) = (FlyState.End, upTime);
        Runner.modeCtrl?.PlayEndFly(flyType);
        if (IsKite && !isCloud && MobbleGameManager.Meta is not null)
        {
            control?.PlayFallOff();
            return;
        }
        Drop();
        flyer.Leave();
    }

    void Drop()
    {
        State = FlyState.Down;
        flyer.DispatchFlyer();
        Runner.SetInvincible(SafeDrop);
    }

    float Sink()
    {
        var time = upTime - flyTime;
        if (flyer.Body.Alive())
        {
            flyer.Body.LocalPosition = new(0, time * 2, 0);
            if (time > FallOffTime + DriftTime) flyer.Leave();
        }
        return -flyGravity * time;
    }

    /// <summary>A sine over the first second, of so many half turns.</summary>
    static float Wave(float time, float halfTurns) => MathF.Sin(MathF.Min(1, time) * MathF.PI * halfTurns);
}
