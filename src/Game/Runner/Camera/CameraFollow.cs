using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The camera behind the runner. It keeps up with him ahead and to the sides, and comes after him in height, so that his jumps are seen.</summary>
[Order(FrameOrder.Camera)]
public sealed class CameraFollow : Component
{
    /// <summary>The damping rate of the camera's heading and rotation, per second.</summary>
    const float TurnRate = 10;

    /// <summary>The runner's height; the camera keeps the road ahead and the chaser's hat in view rather than his feet.</summary>
    const float RunnerHead = 12;

    const int SmallMemory = 512;

    public static CameraFollow? self;

    public Camera? cam;

    /// <summary>The camera's target: usually the point that moves with the runner.</summary>
    public SceneObject? target;

    public float distance = 10, height = 5;

    /// <summary>How far it stands to the right of the target. The number goes round like an angle: 350 is 10 to the left.</summary>
    public float shiftAngle;

    /// <summary>Damping rates, per second.</summary>
    public float heightDamping = 2, rotationDamping = 3, distanceDamping = 10;

    /// <summary>Multipliers of distance and height, which special modes set.</summary>
    public float disMulti = 1, heightMulti = 1;

    CameraParam initParam = new();
    SceneObject? usualTarget;
    SmoothShakeEffect? shake;
    float currentDistance, currentShift, curRopeTime;
    Vector3 heading = Maths.Forward;

    protected override void OnCreated() => self = this;

    protected override void OnStarted()
    {
        shake = Owner.Get<SmoothShakeEffect>();
        usualTarget = target ??= Scenes.FindComponent<CameraTarget>()?.Owner;
        initParam = new()
        {
            distance = distance, height = height, shiftAngle = shiftAngle,
            rotationDamping = rotationDamping, distanceDamping = distanceDamping, heightDamping = heightDamping,
        };
        Init();
    }

    /// <summary>Puts the camera behind its target, as for the start of a run.</summary>
    public void Init()
    {
        RestoreCameraParam(initParam);
        shiftAngle = 0;
        currentShift = 0;
        currentDistance = distance;
        disMulti = 1;
        heightMulti = 1;
        if (target.Alive())
        {
            heading = target.Forward;
            var place = target.Position - heading * distance + Maths.Up * height;
            Owner.SetPose(place, Maths.Look(target.Position - place));
        }
        if (Device.Memory is > 0 and <= SmallMemory) ShortenView();
    }

    protected override void OnLateUpdate()
    {
        if (cam.Alive()) KeepInSight(cam);
        if (Master.gameState == GameState.Die || !target.Alive()) return;
        currentShift = ApproachAngle(currentShift, shiftAngle, rotationDamping * Clock.Delta);
        currentDistance = Maths.Lerp(currentDistance, distance * disMulti, distanceDamping * Clock.Delta);
        var ahead = PlayerControl.self?.isMonkeyJumpTempFlag == true ? Vector3.Cross(target.Right, Maths.Up) : target.Forward;
        heading = Maths.Lerp(heading, ahead, TurnRate * Clock.Delta).Normalized();
        var aim = target.Position;
        // On a rope it comes to follow his height exactly.
        var rope = Master.gameMode == GameMode.RopeFlap ? PlayerControl.self?.ropeFlap : null;
        if (rope is null) ResetTime();
        else curRopeTime += Clock.Delta;
        var share = rope is null ? heightDamping * Clock.Delta : curRopeTime / rope.cameraTime;
        var rise = Maths.Lerp(Owner.Position.Y, aim.Y + height * heightMulti, share);
        var place = (aim - heading * currentDistance) with { Y = rise } + Vector3.Cross(Maths.Up, heading) * currentShift;
        var look = Maths.Look(aim - place);
        if (PlayerControl.self is { ropeFlap.curCameraSphereAngle: not 0 and var angle } runner)
        {
            var orbit = Maths.Euler(0, -angle, 0);
            place = runner.Owner.Position + orbit.Turn(place - runner.Owner.Position);
            look = orbit * look;
        }
        Owner.SetPose(place, Maths.Lerp(Owner.Rotation, look, TurnRate * Clock.Delta));
    }

    /// <summary>Fades the objects that occlude the runner, but not his own tail or mount. A flyer passes through beams and whole mountains.</summary>
    static void KeepInSight(Camera eye)
    {
        const float Largest = 80, LargestInFlight = 400, FlyerRadius = 10, FallerRadius = 24;
        var runner = PlayerControl.self;
        eye.Subject = runner?.Owner.Position + Maths.Up * RunnerHead - runner?.Owner.Forward * runner?.Movement.TailLength;
        (eye.LargestFaded, eye.SubjectRadius) = runner?.Movement switch
        {
            Flying { State: PlayerControl.FlyState.Down } => (LargestInFlight, FallerRadius),
            { IsTouchable: false } => (LargestInFlight, FlyerRadius),
            _ => (Largest, 0),
        };
    }

    public void ResetTime() => curRopeTime = 0;

    /// <summary>Drops a temporary target.</summary>
    internal void Release()
    {
        StopSmoothCameraShake();
        target = usualTarget ?? target;
    }

    public void ReplaceCameraParam(CameraParam param)
    {
        distance = param.distance;
        height = param.height;
        shiftAngle = param.shiftAngle;
        TakeDampings(param);
    }

    /// <summary>Restores the authored place, with the dampings of <paramref name="param"/> if it is given.</summary>
    public void RestoreCameraParam(CameraParam? param = null)
    {
        distance = initParam.distance;
        height = initParam.height;
        shiftAngle = initParam.shiftAngle;
        if (param is not null) TakeDampings(param);
    }

    void TakeDampings(CameraParam param)
    {
        rotationDamping = param.rotationDamping;
        distanceDamping = param.distanceDamping;
        heightDamping = param.heightDamping;
    }

    public void SetCameraAttri(float _distanceMulti, float _heightMulti) => (disMulti, heightMulti) = (_distanceMulti, _heightMulti);

    public void SetDistance(float _distance) => distance = _distance;

    public void SetHeight(float _height) => height = _height;

    public void RestoreHeight() => height = initParam.height;

    public void SetShiftAngle(float _shiftAngle) => shiftAngle = _shiftAngle;

    /// <param name="shakeId">The number of the shake in its list, from 1.</param>
    public void ShowSmoothCameraShake(int shakeId) => shake?.ShowEffect(shakeId);

    public void StopSmoothCameraShake() => shake?.StopEffect();

    public void SetSmoothCameraShakeOrigianlPos() => shake?.SetOriginalPos();

    static float ApproachAngle(float from, float to, float share)
    {
        const float Round = 360;
        var way = (to - from) % Round;
        if (way > Round / 2) way -= Round;
        if (way < -Round / 2) way += Round;
        return from + way * Math.Clamp(share, 0, 1);
    }

    /// <summary>Brings the far plane and the haze nearer, for devices with little memory.</summary>
    void ShortenView()
    {
        if (cam.Alive()) cam.Far = 1000;
        Atmosphere.Current.FogStart = 500;
        Atmosphere.Current.FogEnd = 800;
    }
}
