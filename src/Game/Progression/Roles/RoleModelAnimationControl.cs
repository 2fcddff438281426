namespace Scamper.Game.Progression;

/// <summary>Switches the optional parts of a role's model: the props of its poses, and its running shoes.</summary>
public sealed class RoleModelAnimationControl : Component
{
    /// <summary>The parts that every pose hides first.</summary>
    public List<SceneObject> m_NeedHideALLObjs = [];

    /// <summary>The parts that the idle pose and the seated pose show.</summary>
    public List<SceneObject> m_IdleAnimObjs = [], m_SitDownAnimObjs = [];

    public SceneObject? objShoesModel;
    public int m_ShoesId;

    protected override void OnEnabled() => CheckIsShowShoes();

    public void CheckIsShowShoes() => IsShowShoes(ShoesManager.instance?.Find(m_ShoesId)?.isGet() == true);

    public void IsShowShoes(bool isShow) => objShoesModel?.Active = isShow;

    public void HideObjects() => Switch(m_NeedHideALLObjs, false);

    public void ShowObjects() => Switch(m_NeedHideALLObjs, true);

    public void SetWalkAnim() => HideObjects();

    public void SetIdleAnim() => ShowOnly(m_IdleAnimObjs);

    public void SetSitAnim() => ShowOnly(m_SitDownAnimObjs);

    void ShowOnly(List<SceneObject> parts)
    {
        HideObjects();
        Switch(parts, true);
    }

    static void Switch(List<SceneObject> parts, bool on)
    {
        foreach (var part in parts) part.Active = on;
    }
}
