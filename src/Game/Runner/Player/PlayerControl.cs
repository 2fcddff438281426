using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The runner. Gestures, triggers and screens change his state during the updates; he moves once a frame, in the late update.</summary>
[Order(FrameOrder.Runner)]
public sealed partial class PlayerControl : Component
{
    /// <summary>Depth below the road at which a fall kills the runner.</summary>
    internal const float FallLine = 1200;

    /// <summary>A gesture that a mode has left waiting for longer than this is not meant for the next mode.</summary>
    const float GestureLife = 0.3f;

    const float SkinOnTurf = 0.08f;

    internal const float UsualRespondTime = 0.5f;

    public static PlayerControl? self;

    /// <summary>The base speed, in units a second.</summary>
    public float speed = 6;

    /// <summary>At this speed, a new road no longer sets the pace.</summary>
    public float speedMax = 300;

    /// <summary>The deceleration towards a slower road's speed, in units per second squared.</summary>
    public float braking = 60;

    /// <summary>The distance between two lanes, and the damping rate of a change from one to another, per second.</summary>
    public float MaxShift = 1, shiftSpeed = 20;

    /// <summary>The speed with which he leaves the ground.</summary>
    public float jumpSpeed = 8;

    /// <summary>The gravity of a fall. A jump's is lower: see <see cref="VerticalMotion"/>.</summary>
    public float gravity = 20;

    /// <summary>The seconds that a player needs to react. Keyframe obstacles are timed by them.</summary>
    public float respondTime = UsualRespondTime;

    public RunnerEffects effects = new();

    public Invincibility invincibility = new();

    public Template? ballPrefab;

    /// <summary>The pace that the road asks for.</summary>
    public float curSpeed;

    /// <summary>Units a second as the runner sees it: to his right, up, and ahead.</summary>
    public Vector3 moveDirection;

    readonly GroundFinder grounds;
    CharacterController controller = null!;
    float skinWidth;
    Gesture m_gestureId;

    // Seconds of running since the pending gesture was made.
    float gestureAge;

    public PlayerControl()
    {
        Lanes = new(this);
        Steps = new(this);
        Course = new(this);
        Contacts = new(this);
        Wounds = new(this);
        Dying = new(this);
        Reviving = new(this);
        Footballer = new(this);
        Detours = new(this);
        Odometer = new(this);
        grounds = new(this);
        Ways = Movement.AllFor(this);
        Movement = Ways[GameMode.NormalRun];
    }

    /// <summary>The runner's place across the road.</summary>
    public Lanes Lanes { get; }

    public Steps Steps { get; }

    /// <summary>The road or line that leads him.</summary>
    public Course Course { get; }

    internal Contacts Contacts { get; }

    public Wounds Wounds { get; }

    public Dying Dying { get; }

    public Reviving Reviving { get; }

    public Footballer Footballer { get; }

    public Detours Detours { get; }

    public Odometer Odometer { get; }

    /// <summary>How he moves in each mode.</summary>
    public Dictionary<GameMode, Movement> Ways { get; }

    /// <summary>How he moves in the present mode.</summary>
    public Movement Movement { get; private set; }

    /// <summary>The distance that he keeps from the ground.</summary>
    internal float SkinWidth => controller.SkinWidth;

    /// <summary>The present running speed, which follows the road's.</summary>
    internal float Pace { get; private set; }

    /// <summary>The velocity of his last move, in world space.</summary>
    public Vector3 moveDirectionWorld { get; private set; }

    /// <summary>The world axis along which he last clearly ran.</summary>
    public MoveDirection moveDir { get; private set; }

    /// <summary>Seconds of free running on template roads.</summary>
    public float playTime { get; private set; }

    public SceneObject tr => Owner;

    internal bool IsOnGround => controller.Grounded;

    /// <summary>Whether he is low enough to pass under a bar.</summary>
    public bool FitsUnderBars => Steps.isSlide;

    /// <summary>Whether a jump, a slide, a flight or the water owns his animation.</summary>
    internal bool IsActing => Steps.isJump || Steps.isSlide || LockShiftAction() || Movement.IsAirborne;

    protected override void OnCreated()
    {
        self = this;
        MobbleUIManager.getInstance().initialize(new MobbleUIInfImpl());
        controller = Owner.Get<CharacterController>()!;
        skinWidth = controller.SkinWidth;
        effects.Init(this);
        effects.ShowShadow(false);
    }

    protected override void OnUpdate() => Contacts.BeginFrame();

    protected override void OnTouched(SolidTouch touch) => Contacts.Touch(touch);

    protected override void OnEntered(Collider other) => Contacts.Enter(other);

    protected override void OnLateUpdate()
    {
        if (!Movement.IsRun && Master.gameState != GameState.Die) return;
        if (Master.gameState == GameState.Running) Run();
        else
        {
            effects.ShowAccSpark(false);
            swimming.SetSwimEffectActive(false);
            if (Master.gameState == GameState.Pause) ropeFlap.OnPause();
            if (Master.gameState == GameState.Die) Dying.FallDead();
            Footballer.EndAttemptAfterFall();
        }
        HunterControl.self?.OnStep();
    }

    void Run()
    {
        gestureAge += Clock.Delta;
        Contacts.Step();
        Pace = MathF.Max(Movement.WantedPace, Pace - braking * Clock.Delta);
        if (!isMonkeyJumpTempFlag) Advance(Movement);
        swimming.SetSwimEffectActive(!Steps.isJump && !Steps.isSlide && !Movement.IsAirborne);
        modeCtrl?.ShowAtOnce();
        Odometer.calcMotion();
        invincibility.Step(role);
        if (Owner.Position.Y < Course.mapStartPoint.Y - FallLine && Movement.HasFallLine) SetDead(DeadMode.Falloff);
    }

    /// <summary>Moves him by one frame, by himself or along a line.</summary>
    void Advance(Movement present)
    {
        present.Animate();
        Course.TurnWithTrack();
        if (Course.Line is { } line)
        {
            line.Advance((present.OwnPace ?? line.Pace ?? speed * speedMulti()) * Clock.Delta);
            Owner.SetPose(line.Point + Maths.Up * SkinWidth, Maths.Lerp(Owner.Rotation, line.Rotation, Clock.Delta * line.TurnRate));
            present.StepOnLine();
        }
        else present.Step();
        grounds.Step();
    }

    /// <summary>Ends the present mode with all that it has changed, and starts another one, or the same one anew.</summary>
    public void SetMode(GameMode mode)
    {
        var last = Movement;
        Master.gameMode = mode;
        Movement = Ways[mode];
        if (swingingMonkey.Alive()) swingingMonkey.Drop();
        if (gestureAge > GestureLife) m_gestureId = Gesture.none;
        last.Leave();
        Movement.Enter();
        RunOn();
    }

    /// <summary>Starts a special mode, which ends any jump or slide, and returns its movement to be set up.</summary>
    internal T Begin<T>(GameMode mode) where T : Movement
    {
        Steps.End();
        SetMode(mode);
        modeCtrl?.StopAllRoutines();
        return (T)Movement;
    }

    /// <summary>Returns to the ordinary run if he is in that mode.</summary>
    internal void End(GameMode mode)
    {
        if (Master.gameMode == mode) SetMode(GameMode.NormalRun);
    }

    /// <summary>A new gesture takes the place of one that still waits.</summary>
    public void SetGestureId(Gesture g)
    {
        if (g is Gesture.up or Gesture.down && LockShiftAction()) return;
        if (g == Gesture.down && MapManager.Instance?.IsWorldCupDribbleMode() == true) return;
        m_gestureId = g;
        gestureAge = 0;
    }

    public Gesture GetGestureId() => m_gestureId;

    public void MoveLeft() => SetGestureId(Gesture.left);

    public void MoveRight() => SetGestureId(Gesture.right);

    /// <summary>How many times his own <see cref="speed"/> he runs.</summary>
    public float speedMulti() => Movement.SpeedMulti;

    internal void NormalRun(bool isSteered)
    {
        if (!Course.IsOnTrack) playTime += Clock.Delta;
        Move(moveDirection);
        // Without steering, a begun move still finishes, and a gesture stays pending.
        var gesture = isSteered ? m_gestureId : Gesture.none;
        Lanes.Shift(gesture);
        moveDirection.Y = Steps.JumpOrSlide(gesture, moveDirection.Y);
        if (IsOnGround && !Steps.isJump) RunOn();
        RiseToGround();
    }

    /// <summary>Sets his velocity to his speed ahead, and to that of a jump upwards.</summary>
    internal void RunOn() => moveDirection = new(0, Steps.Rise, speed * speedMulti());

    /// <summary>Moves him by one frame.</summary>
    /// <param name="velocity">In the runner's own space.</param>
    public void Move(Vector3 velocity)
    {
        moveDirectionWorld = Course.ToWorld(velocity);
        moveDir = HeadingOf(moveDirectionWorld, speed / 2) ?? moveDir;
        controller.Move(moveDirectionWorld * Clock.Delta);
    }

    /// <summary>Moves him by a displacement in the world, as far as solid things allow.</summary>
    internal void MoveBy(Vector3 way) => controller.Move(way);

    /// <summary>Puts him somewhere else without touching what lies between.</summary>
    internal void Teleport(Vector3 place) => controller.Teleport(place);

    /// <summary>Thins the controller's skin on turf, so that the ball touches the ground.</summary>
    internal void KeepCloseToGround(bool isClose) => controller.SkinWidth = isClose ? SkinOnTurf : skinWidth;

    /// <summary>Whether nothing can hurt him now, except a fall.</summary>
    public bool invincible => invincibility.IsOn;

    /// <summary>Nothing hurts him for some seconds. The newest protection counts, even if an older one would last longer.</summary>
    public void SetInvincible(float seconds) => invincibility.Start(seconds);

    /// <summary>Ends the protection.</summary>
    public void StopPlayerBlink() => invincibility.Stop(role);

    /// <summary>Kills him, unless he is dead already or invincible.</summary>
    public void SetDead(DeadMode _deadMode) => Dying.Begin(_deadMode);

    /// <summary>Revives him, if he is dead.</summary>
    public void SurrectionPlayer() => Reviving.Revive();

    /// <summary>The position that companions follow.</summary>
    public Vector3 GetTargetPos() => Owner.Position;

    /// <summary>Lifts him onto ground that is above his feet.</summary>
    void RiseToGround()
    {
        const float Above = 10;
        var place = Owner.Position;
        if (!Physics.Ray(place + Maths.Up * Above, -Maths.Up, 2 * Above, out var hit, Layers.Mask("Ground"))) return;
        var ground = hit.Point.Y + SkinWidth;
        if (ground > place.Y) Owner.Position = place with { Y = ground };
    }

    static MoveDirection? HeadingOf(Vector3 way, float clear) =>
        way.Z > clear ? MoveDirection.PositiveZ
        : way.Z < -clear ? MoveDirection.NegativeZ
        : way.X > clear ? MoveDirection.PositiveX
        : way.X < -clear ? MoveDirection.NegativeX
        : null;

    public enum MoveDirection { PositiveZ, NegativeZ, PositiveX, NegativeX }
}
