using Scamper.Game.App;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Steps through the roles in the hub: one walks out through the mirror and the next comes in, some with an entrance of their own.</summary>
public sealed class RoleCarousel : Component
{
    /// <summary>The index of the role whose entrance cracks the screen.</summary>
    const int ScreenBreaker = 11;

    public RoleUI hub = null!;
    public UISliderListener m_UISliderListener = null!;

    /// <summary>The portraits from left to right, with the selected role in the middle.</summary>
    public List<RolePortrait> portraits = [];

    public PageMarks marks = null!;

    /// <summary>The mark of a role that is not owned, that is owned, and that is selected.</summary>
    public Picture m_NodeNormal = null!, m_NodeGot = null!, m_NodeSelect = null!;

    public SceneObject breakScreen = null!;

    /// <summary>The share of the act before the screen cracks, which is also the seconds that the crack stays.</summary>
    public float showBreakScreenKeyFrame;

    /// <summary>For each role, the share of its act before it has landed and casts a shadow.</summary>
    public float[] roleWalkKeyframe = [];

    /// <summary>Set during a switch that the player has asked for. The hub then neither closes nor switches again.</summary>
    public bool Is_Lock { get; private set; }

    /// <summary>Set during every switch.</summary>
    public bool IsSwitching { get; private set; }

    static DemoSceneManager Room => DemoSceneManager.Instance;

    static int RoleCount => RoleManager.instance!.RoleCount;

    /// <summary>The name of the selected role's own act.</summary>
    string Act => "Idle" + (hub.cur_RoleIndex + 1);

    /// <summary>False for the three roles that make an entrance in place of walking in.</summary>
    public static bool IsNotLastTwoRole(int index) => index is not (5 or 10 or ScreenBreaker);

    protected override void OnCreated() => marks.CreateNodes(RoleCount);

    protected override void OnEnabled() => m_UISliderListener.OnSlideEvent += OnSlider;

    protected override void OnDisabled()
    {
        m_UISliderListener.OnSlideEvent -= OnSlider;
        Stop();
    }

    public void OnSlider(bool isLeft) => Step(isLeft ? -1 : 1);

    public void OnClickPreRole() => Step(-1);

    public void OnClickNextRole() => Step(1);

    /// <summary>Moves the selection by some places, round the ends of the row.</summary>
    public void Step(int places)
    {
        GameHelper.PlayClick();
        if (Is_Lock || RoleCount == 0) return;
        Select(Wrap(hub.cur_RoleIndex + places));
        Is_Lock = IsSwitching;
    }

    /// <summary>Selects a role even during a switch.</summary>
    public void Select(int index)
    {
        Stop();
        RoleManager.instance!.cur_RoleId = index + RoleManager.FirstRole;
        RefreshNode();
        this.StartRoutine(SwitchToRole(index));
    }

    /// <summary>Ends a switch or an entrance where it is.</summary>
    public void Stop()
    {
        this.StopAllRoutines();
        Is_Lock = IsSwitching = breakScreen.Active = false;
        Room.demoSceneProjector.Enabled = true;
    }

    public void RefreshNode()
    {
        var roles = RoleManager.instance!;
        foreach (var role in roles.Rows) marks.Set(role.Index, role.Index == hub.cur_RoleIndex ? m_NodeSelect : role.isGet() ? m_NodeGot : m_NodeNormal);
        foreach (var (place, portrait) in portraits.Index())
            portrait.Refresh(roles.GetRoleAttrsByItemID(Wrap(hub.cur_RoleIndex + place - portraits.Count / 2)));
    }

    /// <summary>Starts the effects that go with an entrance: the shadow waits for the landing, and the heaviest role cracks the screen.</summary>
    public void ShowEntrance()
    {
        var index = hub.cur_RoleIndex;
        if (IsNotLastTwoRole(index) || Room.m_RoleAnimation is not { } clips) return;
        this.StartRoutine(ShowProjector(clips[Act].Length * roleWalkKeyframe[index]));
        if (index == ScreenBreaker) this.StartRoutine(BreakScreen(clips[Act].Length));
    }

    IEnumerator<Wait> SwitchToRole(int index)
    {
        IsSwitching = true;
        GameModelHelper.getGameModelHelperByItemIDStart(ItemID.Role1)?.Prefetch(RoleManager.FirstRole + index);
        yield return Walk("WalkOutMirror");
        hub.Refresh(-1);
        MusicManager.self!.PlayRoleMusic(index);
        if (IsNotLastTwoRole(index)) yield return Walk("WalkIntoMirror");
        Is_Lock = IsSwitching = false;
        // A role can have been granted during the walk.
        hub.Refresh(-1);
        Room.m_RoleModelControl?.SetIdleAnim();
        if (Room.m_RoleAnimation is not { } clips) yield break;
        if (clips.Has(Act)) PlayAct(clips);
        clips.PlayQueued("Idle");
    }

    /// <summary>The act follows a walk, but an entrance starts at once.</summary>
    void PlayAct(ClipPlayer clips)
    {
        if (IsNotLastTwoRole(hub.cur_RoleIndex)) clips.PlayQueued(Act);
        else
        {
            ShowEntrance();
            clips.Play(Act);
        }
    }

    /// <summary>Plays a walk on the model that is shown, and returns the wait for its end.</summary>
    static Wait Walk(string clip)
    {
        if (Room.m_RoleAnimation is not { } clips)
        {
            EngineLog.Error("人物切换动画组件丢失");
            return Wait.Frame;
        }
        Room.m_RoleModelControl?.SetWalkAnim();
        clips.Play(clip);
        return Wait.Seconds(clips[clip].Length);
    }

    static IEnumerator<Wait> ShowProjector(float wait)
    {
        Room.demoSceneProjector.Enabled = false;
        yield return Wait.Seconds(wait);
        Room.demoSceneProjector.Enabled = true;
    }

    IEnumerator<Wait> BreakScreen(float actLength)
    {
        yield return Wait.Seconds(actLength * showBreakScreenKeyFrame);
        breakScreen.Active = true;
        Room.demoSceneProjector.Owner.Shake(0.5f);
        yield return Wait.Seconds(showBreakScreenKeyFrame);
        breakScreen.Active = false;
    }

    static int Wrap(int index) => (index % RoleCount + RoleCount) % RoleCount;
}
