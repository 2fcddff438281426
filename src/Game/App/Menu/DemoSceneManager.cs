using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The room behind the menus, with the chosen role in it. The screens drive it; it does nothing by itself.</summary>
public sealed class DemoSceneManager : Component
{
    static DemoSceneManager? instance;

    /// <summary>The shadow under the role.</summary>
    public ContactShadow demoSceneProjector = null!;

    public UIModelHelper m_UIModelHelper = null!;

    /// <summary>The second lead, who keeps the role company.</summary>
    public SceneObject m_Mobble2Model = null!;

    public SceneObject m_Camera = null!;
    public ClipPlayer m_CameraAnimation = null!;
    public ModelView m_FloorMesh = null!;

    /// <summary>The item ids of the stoats, and the scale that they get in place of the preview's.</summary>
    public int[] stoats = [];
    public float stoatScale = 24;

    /// <summary>The width of the spotlight on the floor, in degrees.</summary>
    public float lightAngle = 44.6f;

    /// <summary>Seconds before the role takes fright at the start of a run, and from then until the intro takes over.</summary>
    public float scareDelay = 0.4f, scareTime = 1.2f;

    /// <summary>The room is made when it is first needed.</summary>
    public static DemoSceneManager Instance => instance ??= Load();

    /// <summary>The clip player and the part switcher of the role that is shown.</summary>
    public ClipPlayer? m_RoleAnimation { get; private set; }
    public RoleModelAnimationControl? m_RoleModelControl { get; private set; }

    static DemoSceneManager Load()
    {
        var room = (GameHelper.IsIptv ? Content.Find<Template>("UI/iptvUI/DemoSceneManager") : null) ?? Content.Load<Template>("UI/currentUI/DemoSceneManager");
        return room!.Copy().Get<DemoSceneManager>()!;
    }

    /// <param name="roleId">An item id or a role's index; -1 keeps the model that is shown.</param>
    public void ShowRoleModel(int roleId)
    {
        roleId = RoleManager.IdOf(roleId);
        m_UIModelHelper.init(roleId);
        var model = m_UIModelHelper.m_model;
        m_RoleAnimation = model?.GetBelow<ClipPlayer>(true);
        m_RoleModelControl = model?.GetBelow<RoleModelAnimationControl>(true);
        if (stoats.Contains(roleId)) model?.LocalScale = new(stoatScale);
    }

    public void IsShowMobble2(bool isShow) => m_Mobble2Model.Active = isShow;

    /// <summary>The second lead leaves while a role of his own family is shown.</summary>
    public void IsShowMobble2(RoleAttr? roleAttr) => IsShowMobble2(roleAttr?.roleTag != RoleAttr.SecondLead);

    public void CameraMoveNear() => m_CameraAnimation.Play("MoveNear");

    public void CameraMoveFar() => m_CameraAnimation.Play("MoveFar");

    public void IsShowLight(bool isShow) => m_FloorMesh.Material?.Set("_LightAngle", isShow ? lightAngle : 0);

    public void IsShowUICamera(bool isShow) => m_Camera.Active = isShow;

    public void PlaySit(int roleId)
    {
        m_RoleModelControl?.SetSitAnim();
        if (m_RoleAnimation is not { } clips) return;
        var clip = "Sit" + (RoleManager.IndexOf(roleId) + 1);
        if (clips.Has(clip)) clips.CrossFade(clip);
        else EngineLog.Error("待机动画设置不正确;" + clip);
    }

    /// <summary>Plays the role's own act, and then the common idle clip.</summary>
    public void PlayIdle(int roleId)
    {
        m_RoleModelControl?.SetIdleAnim();
        if (m_RoleAnimation is not { } clips) return;
        var clip = "Idle" + (RoleManager.IndexOf(roleId) + 1);
        if (clips.Has(clip)) clips.CrossFade(clip);
        clips.CrossFadeQueued("Idle");
    }

    /// <summary>Plays the common idle clip at once. Two of the stoats keep the props of a pose.</summary>
    public void PlaySpecialIdle(int roleId)
    {
        var index = RoleManager.IndexOf(roleId);
        if (index == 5) m_RoleModelControl?.SetSitAnim();
        else if (index == 8) m_RoleModelControl?.SetIdleAnim();
        m_RoleAnimation?.CrossFade("Idle");
    }

    public void StartGameAnim() => this.StartRoutine(PlayRoleScareAnim());

    IEnumerator<Wait> PlayRoleScareAnim()
    {
        yield return Wait.Seconds(scareDelay);
        m_RoleModelControl?.HideObjects();
        m_RoleAnimation?.CrossFade("LookLeft");
        CameraMoveFar();
        yield return Wait.Seconds(scareTime);
        MusicManager.self!.PauseBackMusic();
        MusicManager.self.PlayShulinBGM();
        IsShowUICamera(false);
        MobbleUIManager.Run.StartVideo();
    }
}
