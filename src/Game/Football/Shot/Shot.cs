using static Scamper.Game.Football.FootballClips;

namespace Scamper.Game.Football;

public enum ShotState { None, Shoot, SavedOut, ShootIn, Wait }

/// <summary>One shot, from the kick to the end of the cheering: the ball, the keeper's dive, the camera and the slow motion.</summary>
public sealed class Shot
{
    readonly ShotSetup setup;
    readonly Goalkeeper keeper;
    readonly SceneObject ball, effects;
    readonly ClipPlayer kicker, camera;
    readonly CatchBallData catchBallData, playerCatchBallData;
    readonly BallFlight flight;
    readonly string cameraClip, diveClip;
    readonly SceneObject ballTrailEffect;
    readonly ClipState? kickClip;

    float curTime;
    bool isStartShootDelay, isCatchBallAnimPlayed, isCatchBallEffectPlayed, isNetHit, isShootInWait, isBallBounce;

    /// <summary>Kicks the ball from where it is.</summary>
    public Shot(ShotSetup setup, Goalkeeper keeper, ClipPlayer kicker, SceneObject ball, ShotOutcome outcome)
    {
        this.setup = setup;
        this.keeper = keeper;
        this.kicker = kicker;
        this.ball = ball;
        Outcome = outcome;
        camera = setup.CameraAnim;
        (catchBallData, playerCatchBallData) = (keeper.Catches[outcome.Entry], keeper.Catches[outcome.KeeperEntry]);
        diveClip = IsCarried && catchBallData.hitFaceAnimName.Length > 0 ? catchBallData.hitFaceAnimName : playerCatchBallData.catchBallAnimName;
        flight = new(setup, ball.Position, setup.ballPoint.Forward, catchBallData.catchBallPoint.Position,
            Dice.Range(setup.minBallShift, setup.maxBallShift), Dice.Range(setup.minBallHeight, setup.maxBallHeight));
        if (flight.Fault is { } fault) EngineLog.Error(fault);

        cameraClip = CameraAnim_Shoot + (outcome.Entry + 1);
        camera.Play(cameraClip);
        kickClip = kicker.Current is { } playing ? kicker[playing] : null;
        Freeze(setup.shootStartDelay > 0);
        effects = new("Effects") { Parent = setup.Owner };
        Spawn(setup.shootStartEffect, ball.Position);
        ballTrailEffect = setup.shootBallEffect.Copy(ball);
        MusicManager.self?.PlayKickball();
    }

    public ShotOutcome Outcome { get; }
    public bool IsGoal => Outcome.Goal is not null;
    public ShotState State { get; private set; } = ShotState.Shoot;

    bool IsCarried => Outcome.Goal == ShootBallType.人球一起进网;
    bool IsDiving => keeper.Anim?.IsPlaying(diveClip) == true;

    public void Step()
    {
        curTime += Clock.Delta;
        // A long frame may lead through several states, each taking the time that the last one has left over.
        if (State == ShotState.Shoot) Fly();
        if (State == ShotState.SavedOut) FlyOut();
        else if (State == ShotState.ShootIn) FlyIn();
        else if (State == ShotState.Wait && !camera.IsAnyPlaying && !kicker.IsAnyPlaying) State = ShotState.None;
        if (isBallBounce) isBallBounce = !setup.ballBounceData.OnUpdate();
        if (State is ShotState.None or ShotState.Wait) return;
        if (isCatchBallAnimPlayed) MoveKeeper();
        Clock.Scale = TimeScale();
    }

    /// <summary>Takes away all that the shot has made or changed, at whatever moment.</summary>
    public void Clear()
    {
        Freeze(false);
        effects.Destroy();
        ballTrailEffect.Destroy();
        Clock.Scale = 1;
    }

    void Freeze(bool isFrozen)
    {
        isStartShootDelay = isFrozen;
        kickClip?.Speed = isFrozen ? 0 : 1;
        camera[cameraClip].Speed = isFrozen ? 0 : 1;
    }

    void Fly()
    {
        if (isStartShootDelay)
        {
            if (curTime < setup.shootStartDelay) return;
            Freeze(false);
            curTime -= setup.shootStartDelay;
            camera[cameraClip].Time = curTime;
        }
        var lateness = Outcome.Goal == ShootBallType.扑对方向有时间差 ? setup.keeperLateness : 0;
        var sinceDive = curTime - setup.ballFlyTime + playerCatchBallData.catchKeyframeTime - lateness;
        var isThere = curTime >= setup.ballFlyTime;
        if (!isCatchBallAnimPlayed && (sinceDive >= 0 || isThere))
        {
            isCatchBallAnimPlayed = true;
            keeper.Dive(diveClip, MathF.Max(0, sinceDive));
        }
        ball.Position = flight.At(MathF.Min(curTime, setup.ballFlyTime));
        if (!isCatchBallEffectPlayed && curTime >= setup.ballFlyTime - setup.catchBallEffectAheadTime)
        {
            isCatchBallEffectPlayed = true;
            if (!IsGoal || IsCarried) Spawn(setup.catchBallEffect, catchBallData.catchBallPoint.Position);
        }
        if (!isThere) return;
        State = IsGoal ? ShotState.ShootIn : ShotState.SavedOut;
        if (IsGoal) return;
        curTime -= setup.ballFlyTime;
        var away = Maths.Euler(0, catchBallData.savedOutBallAngle, 0).Turn(setup.goalKeeperPoint.Forward);
        catchBallData.Init(ball.Position, away, flight.HeightAt(setup.ballFlyTime));
    }

    void FlyOut()
    {
        if (!isShootInWait)
        {
            ball.Position = catchBallData.GetSavedOutBallPosition(MathF.Min(curTime, catchBallData.savedOutTime));
            if (curTime >= catchBallData.savedOutTime) Land();
        }
        if (isShootInWait && !IsDiving) ShowResult();
    }

    void FlyIn()
    {
        if (!isShootInWait)
        {
            var hung = Math.Clamp(curTime - flight.NetTime, 0, setup.ballFallGroundDelay);
            if (!isNetHit && hung > 0 && hung >= setup.ballFallGroundDelay)
            {
                isNetHit = true;
                setup.ballNetAnim?.Play(NetShoot);
                setup.ballNetAnim?.PlayQueued(NetStand);
            }
            ball.Position = flight.NettedAt(curTime - hung);
            if (flight.HeightAt(curTime - hung) > 0) return;
            Land();
            setup.ballBounceData.Init(ball, flight.HeightAt(flight.NetTime));
            isBallBounce = true;
        }
        if (!IsDiving) ShowResult();
    }

    void MoveKeeper() => keeper.Follow(playerCatchBallData, diveClip, IsCarried && setup.shootInDistance > 0);

    void Land()
    {
        isShootInWait = true;
        ballTrailEffect.Active = false;
        Spawn(setup.fallGroundEffect, ball.Position);
    }

    void ShowResult()
    {
        MoveKeeper();
        State = ShotState.Wait;
        Clock.Scale = 1;
        Cut(camera, IsGoal ? CameraAnim_Player : CameraAnim_GoalKeeper);
        Cut(keeper.Anim, IsGoal ? Defeat : Cheer);
        Cut(kicker, IsGoal ? Cheer : Defeat);
        if (IsGoal) MusicManager.self?.PlayShootInDoor();
        else MusicManager.self?.PlayLoseTheBall();

        static void Cut(ClipPlayer? player, string clip)
        {
            player?.Play(clip);
            player?.Sample();
        }
    }

    /// <summary>Time is slow between two keyframes of the camera's clip, and only while that plays.</summary>
    float TimeScale()
    {
        if (setup.isShootKeyframePause && State != ShotState.Shoot) return 0;
        var share = camera[cameraClip].NormalisedTime;
        if (!camera.IsPlaying(cameraClip) || share < catchBallData.slowDownKeyframe || share >= catchBallData.restoreKeyframe) return 1;
        return Outcome.Goal == ShootBallType.扑错方向 ? setup.catchErrorSlowAnimSpeed : catchBallData.slowAnimSpeed;
    }

    void Spawn(Template effect, Vector3 place)
    {
        var copy = effect.Copy(effects);
        copy.Position = place;
        copy.Destroy(CommonTools.PlayEffect(copy));
    }
}
