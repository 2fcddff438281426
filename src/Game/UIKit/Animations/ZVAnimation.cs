namespace Scamper.Game.UIKit;

public enum AnimaStatus { SHOW, INTRO, HIDE, OUTRO }

/// <summary>The motion law of a slide. Only <see cref="LINE"/> moves.</summary>
public enum CURVE { LINE, LN, CONIC, COS }

public enum AnimaType { ALPHA, SCALE, POSITION, SLIDEBOUNCE, SCALEBOUND }

/// <summary>Base of the panel animations. Each has an intro and an outro and advances in fixed steps; this class owns the status,
/// the start delay, the end timer, and what happens when a motion has ended.</summary>
public abstract class ZVAnimation : Component
{
    const float Fired = -1;

    // Bounds the search for the end of a motion that has none.
    const int MostSkippedSteps = 500;

    public bool removeAnimaAfterFinished;
    public CURVE mCurve;

    /// <summary>Seconds in the shown state before the outro starts by itself; 0 means never.</summary>
    public float timerToEnd;

    /// <summary>Seconds for which a motion waits at its start value, once after each reset.</summary>
    public float timeToShow;

    /// <summary>Disables the component after an intro as well as after an outro. Clear it on what is to play at every showing of a pooled panel.</summary>
    public bool disableAfterOutro = true;

    public bool startOnEnable, startOnDisable, hideAfterFinish, hideAfterIntro, disableAfterIntro;

    /// <summary>Jumps to the end of the motion while the time scale is 0, where no fixed steps run.</summary>
    public bool finishWhenFrozen;

    float mEndTime, mStartTime;
    bool stopAtEnd;
    SceneObject? bound;

    public delegate void onAnimaEvent(ZVAnimation target, bool intro, bool finish);

    public delegate void onTimeReachEvent(ZVAnimation target, bool show);

    /// <summary>A motion has started or ended.</summary>
    public event onAnimaEvent? callback;

    /// <summary>The start delay (true) or the end timer (false) has run out.</summary>
    public event onTimeReachEvent? onTimeReach;

    /// <summary>The animated object: the component's own unless another was bound.</summary>
    public SceneObject target => bound.Alive() ? bound : Owner;

    public AnimaType mType => getAnimaType();
    public AnimaStatus mStatus { get; protected set; } = AnimaStatus.HIDE;

    /// <summary>Seconds stepped since the start delay.</summary>
    public float deltaTime { get; private set; }

    /// <summary>False during a motion, so that the animation's own enabling and disabling starts no other.</summary>
    protected bool autoEnabled { get; set; } = true;

    protected bool IsIntro => mStatus == AnimaStatus.INTRO;

    bool IsMoving => mStatus is AnimaStatus.INTRO or AnimaStatus.OUTRO;

    public void bindTarget(SceneObject target) => bound = target;

    public abstract AnimaType getAnimaType();

    public virtual void startIntro(bool force)
    {
        callback?.Invoke(this, intro: true, finish: false);
        ArmEndTimer();
        target.Active = true;
        Begin(AnimaStatus.INTRO);
    }

    public virtual void startOutro()
    {
        callback?.Invoke(this, intro: false, finish: false);
        Begin(AnimaStatus.OUTRO);
    }

    public virtual void stop()
    {
        if (IsMoving) mStatus = IsIntro ? AnimaStatus.SHOW : AnimaStatus.HIDE;
        onAnimationEnd();
        if (removeAnimaAfterFinished) Destroy();
    }

    public virtual void reset()
    {
        ArmEndTimer();
        mStartTime = timeToShow;
    }

    protected virtual void onAwake() { }

    /// <summary>One step of the running motion; it calls <see cref="stop"/> on arrival.</summary>
    protected abstract void onUpdate(float deltaTime);

    protected virtual void onAnimaStart() => autoEnabled = false;

    protected virtual void onAnimationEnd() { }

    /// <summary>The way from the first value to the second in an intro, and back in an outro.</summary>
    private protected Leg LegBetween(Vector3 hidden, Vector3 shown) => IsIntro ? new(hidden, shown) : new(shown, hidden);

    protected override void OnCreated()
    {
        mStartTime = timeToShow;
        onAwake();
    }

    protected override void OnEnabled()
    {
        if (!startOnEnable || !autoEnabled) return;
        reset();
        startIntro(false);
    }

    protected override void OnDisabled()
    {
        if (startOnDisable && autoEnabled) startOutro();
    }

    protected override void OnLateUpdate()
    {
        if (!finishWhenFrozen || Clock.Scale > 0) return;
        for (var i = 0; i < MostSkippedSteps && Running && !autoEnabled; i++) OnFixedStep();
    }

    protected override void OnFixedStep()
    {
        if (IsCountingDown(ref mStartTime, timeToShow, show: true)) return;
        deltaTime += Clock.FixedStep;
        if (IsMoving) onUpdate(Clock.FixedStep);
        else if (!IsCountingDown(ref mEndTime, timerToEnd, show: false)) Finish();
    }

    bool IsCountingDown(ref float timer, float length, bool show)
    {
        if (timer > 0)
        {
            timer = MathF.Max(0, timer - Clock.FixedStep);
            return true;
        }
        if (timer == 0 && length > 0)
        {
            timer = Fired;
            onTimeReach?.Invoke(this, show);
        }
        return false;
    }

    void Finish()
    {
        callback?.Invoke(this, mStatus == AnimaStatus.SHOW, finish: true);
        if (mStatus == AnimaStatus.SHOW)
        {
            if (stopAtEnd)
            {
                startOutro();
                return;
            }
            if (hideAfterIntro) Owner.Active = false;
            if (disableAfterIntro) Enabled = false;
        }
        else if (mStatus == AnimaStatus.HIDE && hideAfterFinish) Owner.Active = false;
        if (disableAfterOutro) Enabled = false;
        autoEnabled = true;
    }

    void ArmEndTimer()
    {
        mEndTime = timerToEnd;
        stopAtEnd = timerToEnd > 0;
    }

    void Begin(AnimaStatus motion)
    {
        mStatus = motion;
        onAnimaStart();
        Enabled = true;
    }
}
