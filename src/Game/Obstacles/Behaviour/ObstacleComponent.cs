using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>An obstacle. It waits in the pool until a road shows it, may move, and has a result when the runner touches it.
/// Only its body moves and flies; the object itself stays where the road has put it.</summary>
public sealed partial class ObstacleComponent : Component
{
    /// <summary>The number by which roads ask for it, from 1.</summary>
    public int obstacleID;

    /// <summary>The body; without one the object itself.</summary>
    public SceneObject? obstacleTrans;

    public ObstacleType type;
    public TriggerType triggerType;
    public TriggerResult triggerResult;
    public TriggerResultData triggerData = new();

    /// <summary>Only the mover of its type is used.</summary>
    public MoveObstacleAttribute moveObstacleAttribute = new();
    public SplineObstacleAttribute splineObstacleAttribute = new();
    public BrokenLineAttribute brokenLineAttribute = new();

    /// <summary>Whether it appears only by chance, and that chance from 0 to 1.</summary>
    public bool random;
    public float randomRate;

    /// <summary>Shakes the camera when it arrives; 0 does not.</summary>
    public int cameraShakeID;

    /// <summary>Whether it can be seen.</summary>
    public bool isRender = true;

    public ResurrectionType resurrentType;
    public SceneObject? resurrectionPoint;
    public bool isActiveTargetEffect = true;
    public CameraParamType cameraParamType;

    /// <summary>Neither skills nor a revive take it away.</summary>
    public bool skillProtected;

    /// <summary>Appears when the runner is this near, and not as early as the others.</summary>
    public bool useOwnShowDistance;
    public float showDistance = 100;

    /// <summary>Parts that are hidden whenever it is shown.</summary>
    public List<SceneObject> hideObjects = [];

    /// <summary>While this is set, the obstacle is not stepped and not recycled.</summary>
    public bool isPause { get; set; }

    /// <summary>Makes the obstacle's group recycle it at once.</summary>
    public bool isRecycle { get; set; }

    /// <summary>Whether the obstacle is stepped: its body moves, and its result goes on.</summary>
    internal bool IsAwake { get; private set; }

    /// <summary>Whether the runner has touched it since it was shown.</summary>
    internal bool isTriggered { get; set; }

    /// <summary>Overrides the distance behind the runner at which the obstacle is recycled.</summary>
    internal ObstacleRecycle? obstacleRecycle { get; private set; }

    readonly List<MeshView> views = [];
    ObstacleResult? result;
    Vector3 localPos;
    bool lastIsRender = true;

    public SceneObject ObstacleTrans => obstacleTrans.Alive() ? obstacleTrans : Owner;

    /// <summary>Whether its mover directs it, and not its own settings.</summary>
    internal bool IsScripted => Mover is { IsScripted: true };

    public ObstacleMover? Mover => type switch
    {
        ObstacleType.两点移动 => moveObstacleAttribute,
        ObstacleType.曲线移动 => splineObstacleAttribute,
        ObstacleType.折线移动 => brokenLineAttribute,
        _ => null,
    };

    protected override void OnCreated()
    {
        localPos = obstacleTrans?.LocalPosition ?? default;
        result = ObstacleResult.For(this);
        obstacleRecycle = Owner.Get<ObstacleRecycle>();
        InitAnim();
        Sounds.InitAudio();
        brokenLineAttribute.Init(this);
    }

    protected override void OnStarted()
    {
        if (!Authoring.IsOn) Mover?.Start(this);
    }

    /// <summary>Resets the obstacle, each time that it is shown.</summary>
    public void Init()
    {
        ApplyRender();
        foreach (var part in hideObjects) part.Active = false;
        ResetBody();
        isTriggered = isHitFly = isPause = isRecycle = false;
        Mover?.OnShown();
        Mover?.ArmTrigger();
        result?.Reset();
        IsAwake = type == ObstacleType.静态障碍;
        Animator.EnableAnim();
        EnableParticle();
        Sounds.EnableAudio();
        Fade.EnableTriggerEffect();
        Meeting?.InitTargetPos(Owner.GetAbove<Ground>(), anim);
    }

    void ApplyRender()
    {
        if (isRender == lastIsRender) return;
        lastIsRender = isRender;
        views.Clear();
        Owner.GetAllBelow(views, inactiveToo: true);
        foreach (var view in views) view.Enabled = isRender;
    }

    void ResetBody()
    {
        if (!obstacleTrans.Alive()) return;
        obstacleTrans.Active = true;
        obstacleTrans.LocalPosition = type == ObstacleType.静态障碍 ? localPos : Vector3.Zero;
        if (type != ObstacleType.静态障碍) obstacleTrans.LocalRotation = Quaternion.Identity;
    }

    protected override void OnUpdate()
    {
        if (Authoring.IsOn)
        {
            ObstacleGuides.Draw(this);
            return;
        }
        var runs = Master.gameState == GameState.Running && Master.gameMode != GameMode.CaiHong;
        // A mover's clip stands still while the game does, so that wheels do not spin on the spot.
        if (Mover is not null) anim?.Enabled = runs;
        if (MapManager.Instance is { IsWorldCupMode: true } && Master.gameState == GameState.Die) PauseAnim();
        else ResumeAnim();
        if (isPause || !runs) return;
        if (isHitFly)
        {
            StepRammedFlight();
            return;
        }
        if (IsAwake) result?.Step();
        else WakeUp();
        if (IsAwake && Animator.CanMoveNow && !(isTriggered && result is FlyingResult)) Mover?.Update();
        Animator.UpdateAnimation();
        UpdateParticle();
        Sounds.UpdateAudio();
    }

    protected override void OnDisabled()
    {
        this.StopAllRoutines();
        brokenLineAttribute.RecycleItem();
        // A later revive must not clear this obstacle, which may stand elsewhere by then.
        var reviving = PlayerControl.self?.Reviving;
        if (reviving?.resurrectClearObstcleEvent?.Target == this) reviving.resurrectClearObstcleEvent = null;
        _clearFare?.Invoke(this);
    }

    protected override void OnEntered(Collider other) => Mover?.OnCatchItemTrigger(other);

    // The engine calls this only where the mesh is on the obstacle's own object, not on its body.
    protected override void OnSeen()
    {
        Mover?.OnBecameVisible();
        if (type == ObstacleType.静态障碍) IsAwake = true;
    }

    protected override void OnUnseen()
    {
        if (!isTriggered) IsAwake = false;
    }
}
