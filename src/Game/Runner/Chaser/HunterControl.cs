using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>The chaser. He turns up behind a runner who has stumbled, repeats all that he does, and loses interest after a while. He never catches
/// anybody, but he laughs at the fallen.</summary>
public sealed partial class HunterControl : Component
{
    public static HunterControl? self;

    /// <summary>The number of his model.</summary>
    public int hunterId = 9;

    /// <summary>His distance behind the runner during a chase, and when he appears. He is hidden a little beyond the latter.</summary>
    public float minDistance = 30, maxDistance = 80;

    /// <summary>How much faster than the runner he comes, and how much slower he falls back.</summary>
    public float maxEnterSpeed = 100, maxExitSpeed = 50;

    /// <summary>Seconds for which he keeps up.</summary>
    public float followTime = 5;

    /// <summary>How high his model stands above the ground below him.</summary>
    public float modelHeight = -1;

    /// <summary>The parent of his model, and its offset to the right of his lane during a chase, so that he never hides the runner.</summary>
    public SceneObject? modelRoot;
    public float modelAside;

    /// <summary>His blob shadow, which small devices do without.</summary>
    public ContactShadow? shadow;

    const float OutOfRange = 40;

    CharacterController controller = null!;
    ModelControl? modeCtrl;
    HunterState hunterState;
    float curFollowTime;

    // Set while something keeps the chaser from following, until he is sent again.
    bool isStopRun;
    bool isPause, playSound;

    static PlayerControl Runner => PlayerControl.self!;

    protected override void OnCreated()
    {
        self = this;
        controller = Owner.Get<CharacterController>()!;
        shadow?.Enabled = !QualityManager.isLow;
        CreateHunter();
    }

    void CreateHunter()
    {
        if (Content.Load<Template>("Player/GameModel/Player_" + hunterId)?.Copy(modelRoot ?? Owner) is { } hunter)
        {
            hunter.Name = "HunterModel";
            hunter.SetLocalPose(new(0, modelHeight, 0), Quaternion.Identity);
            modeCtrl = hunter.Add<ModelControl>();
            hunter.SetLayerBelow(Layers.Find("Hunter"));
        }
        Hide();
    }

    public void Hide() => Owner.Active = false;

    /// <summary>Starts the chase, or prolongs it, after the runner has stumbled.</summary>
    public void OnStartFollow()
    {
        if (!CanFollow) return;
        if (!Owner.Active)
        {
            if (!SetStartPoint()) return;
            GetReady(HunterState.IntoScreen);
            playSound = true;
        }
        else if (hunterState == HunterState.Normal) curFollowTime = 0;
        else if (hunterState == HunterState.BackoutScreen) (hunterState, playSound) = (HunterState.IntoScreen, false);
    }

    /// <summary>There is no chase in special modes, in the water, or on the paths of template roads.</summary>
    static bool CanFollow => Master.gameMode == GameMode.NormalRun && !Runner.IsSwimming && Runner.Course.characterState != CharacterState.旧版道路引导线模式;

    void GetReady(HunterState state)
    {
        Owner.Active = true;
        hunterState = state;
        modeList.Clear();
        motion = default;
        isStopRun = startTaunt = isPause = playSound = isTauntSoundPlayed = false;
        curMode = HunterMode.None;
        curPath = Runner.Lanes.curPath;
        rise = 0;
        modeCtrl?.StopAllRoutines();
        modeCtrl?.playNormalRun();
    }

    /// <summary>Steps the chaser by one frame, after the runner has moved.</summary>
    internal void OnStep()
    {
        behind += trail.Append(Runner.Course.MiddleLane);
        if (!Owner.Active || isPause || (Master.gameState != GameState.Running && hunterState != HunterState.Taunt)) return;
        isStopRun |= hunterState != HunterState.Taunt && !CanFollow;
        if (!isStopRun) Follow();
        modeCtrl?.ShowAtOnce();
        if (Vector3.Distance(Owner.Position, Runner.Owner.Position) <= maxDistance + OutOfRange) return;
        Hide();
        if (hunterState != HunterState.Taunt) return;
        ZeltoLog.Log("超出范围");
        Runner.Dying.HunterTauntFailed();
    }

    void Follow()
    {
        if (hunterState == HunterState.Normal && (curFollowTime += Clock.Delta) >= followTime) hunterState = HunterState.BackoutScreen;
        if (!startTaunt) Run();
        var aside = hunterState == HunterState.Taunt ? 0 : modelAside;
        modelRoot?.LocalPosition = Maths.Lerp(modelRoot.LocalPosition, Maths.Right * aside, Clock.Delta * TurnRate);
        switch (hunterState)
        {
            case HunterState.IntoScreen when behind <= minDistance:
                Arrive();
                break;
            case HunterState.Taunt when startTaunt:
                GoOnTaunting();
                break;
            case HunterState.Taunt when behind <= tauntDistance && controller.Grounded:
                startTaunt = true;
                modeCtrl?.playTaunt();
                if (cameraTarget.Alive()) ClearView(cameraTarget);
                break;
        }
        // He does not follow anybody over a gap.
        if (hunterState != HunterState.Taunt) isStopRun |= !HasGround(Runner.Owner, mustHave: true);
    }

    void Arrive()
    {
        hunterState = HunterState.Normal;
        curFollowTime = 0;
        if (playSound) MusicManager.self?.PlayGunShoot();
    }

    /// <summary>The chaser passes through solid obstacles.</summary>
    protected override void OnTouched(SolidTouch touch)
    {
        touch.Object.Get<ObstacleTrigger>()?.SetTrigger();
        touch.Object.Get<DishuControl>()?.SetTrigger();
    }
}
