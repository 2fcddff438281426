using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The rope swing: a leap off an edge, a swing for as long as the player holds a press, a fall and a landing.
/// In the lesson and after a revive it waits for the press, and a release freezes the swing instead of ending it.</summary>
public sealed partial class PlayerRopeFlap
{
    enum Step
    {
        None,

        /// <summary>The leap off the edge. In the lesson he can't throw the rope before its top, where he waits for a press.</summary>
        LessonJump, Jump, TutorialPause,

        /// <summary>The swing, and a swing that stands still until he holds the rope again.</summary>
        Pendulum, PendulumPause,

        Fall, Landed,

        /// <summary>The lift after a revive, and the wait in the air for a press.</summary>
        Resurrect, Hanging,
    }

    readonly RopeHint hint = new();
    PlayerControl runner = null!;
    RopeRig? rig;
    Step curState;
    Swing swing = null!;

    // The edge, and his velocity in leap and fall as he sees it.
    Vector3 startPoint, motion;
    float minHeight, maxHeight, curTouchTime;

    // From a revive until he lets go.
    bool isResurrect;

    // Whether the run was paused in the swing, and the player has not held the rope since.
    bool wasPaused;

    /// <summary>True from the edge to the end of the rope section; meanwhile only presses are read.</summary>
    public bool isRopeFlap { get; private set; }

    /// <summary>Whether a press has begun since the edge, or since he last let go.</summary>
    public bool isPressed { get; set; }

    /// <summary>Whether a death in this section revives him at once.</summary>
    public bool isAutoResurrect { get; private set; }

    /// <summary>Degrees by which the camera has orbited him.</summary>
    public float curCameraSphereAngle { get; private set; }

    /// <summary>Whether he hangs from the rope, even if it stands still.</summary>
    public bool IsSwinging => curState is Step.Pendulum or Step.PendulumPause;

    /// <summary>Whether leap or swing stand still until the player presses.</summary>
    internal bool IsFrozen => curState is Step.TutorialPause or Step.PendulumPause;

    /// <summary>Whether a revive can hang him over the gap. Beyond the section no press would be heard.</summary>
    internal bool CanLift => isRopeFlap && curState != Step.Landed;

    bool CanSwing => gravity > 0 && offset != Vector2.Zero;

    static bool IsLesson => MapManager.Instance?.Lessons.isRunRopeTutorial == true;

    public bool IsTutorialPause() => curState == Step.TutorialPause;

    /// <summary>Whether hazards have to wait for the player too.</summary>
    public bool IsGamePause() => IsFrozen || isResurrect;

    public bool CheckPlayerHeight() => runner.Owner.Position.Y >= minHeight && runner.Owner.Position.Y <= maxHeight;

    /// <summary>Gives a new role its rope.</summary>
    public void Init(PlayerControl runner)
    {
        this.runner = runner;
        var name = runner.IsRoleQorv() ? qorvRopeName : mobbleRopeName;
        if (!CanSwing || rig?.Rope?.Name == name) return;
        rig?.Rope?.Destroy();
        var rope = Content.Load<Template>("Rope/" + name)?.Copy(runner.Owner);
        if (rope is not null)
        {
            rope.Name = name;
            rope.Active = false;
        }
        rig = new(runner, rope);
    }

    /// <summary>Called when the runner passes the edge.</summary>
    /// <param name="minHeight">With <paramref name="maxHeight"/>, the heights between which he can hold the rope.</param>
    public void OnEnter(Vector3 startPoint, float minHeight, float maxHeight)
    {
        if (isRopeFlap) return;
        if (!CanSwing)
        {
            EngineLog.Error($"The rope can't swing with a gravity of {gravity} and an offset of {offset}");
            return;
        }
        runner.StartRopeJump();
        this.startPoint = startPoint;
        this.minHeight = minHeight;
        this.maxHeight = maxHeight;
        isRopeFlap = true;
        isPressed = false;
        isAutoResurrect = IsLesson;
        curState = IsLesson ? Step.LessonJump : Step.Jump;
        runner.Teleport(runner.Owner.Position with { Y = startPoint.Y });
        motion = new(0, MathF.Sqrt(2 * jumpHeight * gravity), runner.curSpeed);
    }

    /// <summary>The section is over: he lets go if he still swings.</summary>
    public void OnExit()
    {
        isRopeFlap = false;
        OnPendulumEnd(false);
    }

    public void OnFinished()
    {
        if (Master.gameMode == GameMode.RopeFlap) runner.SetMode(GameMode.NormalRun);
    }

    /// <summary>Takes back all that the mode has changed.</summary>
    internal void Clear()
    {
        curState = Step.None;
        curCameraSphereAngle = 0;
        curTouchTime = 0;
        isRopeFlap = isPressed = isAutoResurrect = isResurrect = wasPaused = false;
        hint.Hide();
        rig?.PutAway();
    }

    /// <summary>Called in each frame of a pause. The menu's buttons take the player's hand off the rope.</summary>
    internal void OnPause() => wasPaused = IsSwinging;

    /// <summary>Called in each frame in which the press is held.</summary>
    public void OnStart()
    {
        // While the swing stands still, he does not hold the rope yet.
        wasPaused &= IsFrozen;
        var isBusy = curState is Step.LessonJump or Step.Pendulum or Step.Landed or Step.Resurrect;
        if (isBusy || !isRopeFlap || !CheckPlayerHeight()) return;
        var isHeldUp = curState == Step.PendulumPause;
        if ((IsLesson || isResurrect || isHeldUp) && (curTouchTime += Clock.Delta) < tutorialTouchTime) return;
        hint.Hide();
        if (isHeldUp) curState = Step.Pendulum;
        else InitPendulum();
    }

    /// <param name="isReleased">The player has let go; otherwise the swing has come to its end.</param>
    public void OnPendulumEnd(bool isReleased)
    {
        curTouchTime = 0;
        if (!IsSwinging) return;
        isPressed = false;
        if (isReleased && (IsLesson || isResurrect || wasPaused) && isRopeFlap && CheckPlayerHeight()) Freeze();
        else InitFall();
    }

    /// <summary>Lifts a revived runner to the height of the leap, where he waits for a press.</summary>
    public void OnResurrection()
    {
        hint.Hide();
        hint.ShowPage();
        rig?.PutAway();
        runner.modeCtrl?.PoseInSky();
        curState = Step.Resurrect;
        isResurrect = true;
        isPressed = false;
    }

    public void OnUpdate()
    {
        hint.UpdateSound();
        if (IsFrozen) return;
        switch (curState)
        {
            case Step.LessonJump or Step.Jump: Leap(); break;
            case Step.Pendulum: SwingOn(); break;
            case Step.Fall: UpdateFall(); break;
            case Step.Landed: RunOn(); break;
            case Step.Resurrect: Lift(); break;
        }
        rig?.ShowSpeedLines();
        curCameraSphereAngle = Maths.MoveTowards(curCameraSphereAngle, IsSwinging ? maxCameraSphereAngle : 0, cameraSphereAngleSpeed * Clock.Delta);
    }

    void Leap()
    {
        MoveBallistic();
        if (motion.Y > 0) return;
        if (curState == Step.LessonJump && MobbleGameManager.Meta is not null)
        {
            curState = Step.TutorialPause;
            hint.ShowPage();
            hint.Play(RopeHint.Hold);
        }
        else curState = runner.IsOnGround || runner.Owner.Position.Y <= startPoint.Y ? Step.Fall : Step.Jump;
    }

    void MoveBallistic()
    {
        var step = Clock.Delta;
        runner.MoveBy(runner.Owner.Forward * (motion.Z * step) + Maths.Up * ((motion.Y - 0.5f * gravity * step) * step));
        motion.Y -= gravity * step;
    }

    void InitPendulum()
    {
        curState = Step.Pendulum;
        swing = new(this, runner);
        rig?.TakeAim();
        rig?.Play(RopeRig.Throw);
        MusicManager.self?.PlayRopeFlap();
    }

    void SwingOn()
    {
        if (!swing.Step(rig) || !CheckPlayerHeight()) OnPendulumEnd(false);
    }

    void Freeze()
    {
        if (curState == Step.PendulumPause) return;
        curState = Step.PendulumPause;
        curTouchTime = tutorialTouchTime;
        hint.ShowPage();
        hint.Play(wasPaused ? RopeHint.Hold : RopeHint.TooShort);
    }

    void InitFall()
    {
        hint.Hide();
        MapManager.Instance?.Lessons.EndTutorial();
        curState = Step.Fall;
        isResurrect = false;
        motion = swing.ReleaseVelocity;
        rig?.Play(RopeRig.LetGo);
    }

    void UpdateFall()
    {
        if (rig?.IsClipOver == true) rig.Play(RopeRig.Fall);
        MoveBallistic();
        rig?.Straighten(playerDirDamping * Clock.Delta);
        // A contact during the move may have killed him, or ended the mode.
        if (curState == Step.Fall && runner.IsOnGround && Master.gameState != GameState.Die) OnGrounded();
    }

    void OnGrounded()
    {
        curState = Step.Landed;
        rig?.PutAway();
        if (!runner.IsSwimming) rig?.Play(RopeRig.Landing);
        else
        {
            OnFinished();
            runner.Steps.Slide(slideAnimKeyframe);
        }
    }

    void RunOn()
    {
        runner.Move(new(0, -gravity, runner.speed * runner.speedMulti()));
        if (rig?.IsClipOver != false) OnFinished();
    }

    void Lift()
    {
        const float Near = 0.1f;
        var place = runner.Owner.Position;
        var goal = startPoint.Y + jumpHeight;
        var height = Maths.Lerp(place.Y, goal, resurrectDamping * Clock.Delta);
        if (MathF.Abs(goal - height) < Near)
        {
            height = goal;
            curState = Step.Hanging;
            hint.Play(RopeHint.Hold);
        }
        runner.Teleport(place with { Y = height });
        CameraFollow.self?.Owner.Position += Maths.Up * (height - place.Y);
    }
}
