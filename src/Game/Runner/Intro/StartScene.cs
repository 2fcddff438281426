using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The little chase before a run, on the root of the start road: the role runs off, Tobbin follows, and Sawrick shoots after them.
/// Then the intro's camera glides into the follow camera's place.</summary>
public sealed class StartScene : Component
{
    const float GlideGrowth = 1.05f, FastestGlide = 40, CloseEnough = 2;

    public SceneObject sceneCamera = null!;

    /// <summary>The paths of the role, of Tobbin and of Sawrick.</summary>
    public SplineController spline = null!, spline2 = null!, spline3 = null!;

    public SceneObject? brannoc;
    public SceneObject tobbin = null!, sawrick = null!;

    /// <summary>The indexes of the roles who are Tobbin themselves, so that he does not follow them.</summary>
    public List<int> tobbinRoles = [];

    /// <summary>Seconds from each step to the next: Tobbin starts, Sawrick starts, the first two vanish, the run begins, the glide is cut short.</summary>
    public float tobbinDelay = 0.8f, sawrickDelay = 0.8f, vanishDelay = 3, runDelay = 3.5f, glideLimit = 1.5f;

    public float tweenSpeed = 5;

    bool tweenCamera;

    public void StartVideo()
    {
        if (MobbleGameManager.Meta is { } game) CastRole(game);
        this.StartRoutine(TobbinStart());
        sceneCamera.Active = true;
        PlayCamera("sceneCamera1");
        ShowFollowCamera(false);
    }

    /// <summary>Lets the run begin, with its music and its HUD. A start road without an intro does so at once.</summary>
    internal static void BeginRun()
    {
        if (!RunState.Begin()) return;
        MusicManager.self?.PlayBackgroundMusic();
        CameraFollow.self?.Init();
        MobbleGameManager.Meta?.ShowGameRunUI();
        MobbleGameManager.Meta?.InitGameRunUIData();
    }

    internal void PlayCamera(string clip) => sceneCamera.GetAbove<ClipPlayer>()?.Play(clip);

    internal static void ShowFollowCamera(bool show) => CameraFollow.self?.cam?.Owner.Active = show;

    protected override void OnUpdate()
    {
        if (!tweenCamera || CameraFollow.self?.cam?.Owner is not { } goal) return;
        if (tweenSpeed < FastestGlide) tweenSpeed *= GlideGrowth;
        var camPos = sceneCamera.Position;
        var camRot = sceneCamera.Rotation;
        var share = Clock.Delta * tweenSpeed;
        sceneCamera.SetPose(Maths.Lerp(camPos, goal.Position, share), Maths.Lerp(camRot, goal.Rotation, share));
        if (Vector3.Distance(sceneCamera.Position, goal.Position) <= CloseEnough) HandOver();
    }

    void CastRole(MobbleGameInf game)
    {
        if (game.CreateRole() is not { } role) return;
        var isChaser = PlayerControl.self?.IsRoleQorv() == true;
        if (isChaser) sawrick.Children[0].DestroyNow();
        role.AttachTo(isChaser ? sawrick : Owner);
        role.Active = true;
        if (isChaser) role.SiblingIndex = 0;
        else
        {
            brannoc = role;
            role.Add<ContactShadow>();
            role.Add<StartPlayerCtrl>().SetSplineRun(spline);
        }
        foreach (var extra in (ReadOnlySpan<SceneObject>)[tobbin, sawrick]) game.SetShoesShowAndHide(extra.Children[0], false);
        game.SetShoesShowAndHide(role, game.IsShoesUnlock());
    }

    IEnumerator<Wait> TobbinStart()
    {
        yield return Wait.Seconds(tobbinDelay);
        if (MobbleGameManager.Meta is { } game && tobbinRoles.Contains(game.GetRoleId())) tobbin.Active = false;
        else tobbin.Get<StartPlayerCtrl>()!.SetSplineRun(spline2);
        MusicManager.self?.PlayDash();
        yield return Wait.Seconds(sawrickDelay);
        sawrick.Get<StartPlayerCtrl>()!.SetSplineRun(spline3);
        yield return Wait.Seconds(vanishDelay);
        tobbin.Active = false;
        brannoc?.Destroy();
        yield return Wait.Seconds(runDelay);
        tweenCamera = true;
        sceneCamera.GetAbove<ClipPlayer>()?.Stop();
        BeginRun();
        yield return Wait.Seconds(glideLimit);
        if (tweenCamera) HandOver();
    }

    void HandOver()
    {
        sceneCamera.Active = sawrick.Active = tweenCamera = false;
        ShowFollowCamera(true);
    }
}
