namespace Scamper.Game.Store;

/// <summary>The pop-up that lists rewards with their pictures. It stands above all panels, takes no touch, and shows one list at a time.</summary>
public sealed class AlertPicManager : Component
{
    const float Width = 380;

    public static AlertPicManager? instance;

    public Template objItemPrefab = null!;

    /// <summary>The moving frame, and the container of the rows inside it.</summary>
    public SceneObject transFather = null!, transItemFather = null!;

    public Widget rectImageBG = null!;
    public float m_AlertItemHeight = 100, m_AlertItemDistance = 20;
    public Vector3 m_AnimStartPos, m_AnimPausePos, m_AnimEndPos;
    public float m_StartTime = 0.3f, m_PauseTime = 0.5f, m_EndTime = 0.3f;

    protected override void OnCreated() => instance = this;

    /// <param name="data">Item ids with counts, such as "2_1000,3_5". The list ends at the first entry that cannot be read.</param>
    public void ShowAlertPicTip(string data, float delayTime)
    {
        this.StopAllRoutines();
        ResetHide();
        var entries = NumberText.Pairs(data, fallback: -1).TakeWhile(entry => entry is ( >= 0, >= 0)).ToList();
        if (entries.Count == 0) return;
        var pitch = m_AlertItemHeight + m_AlertItemDistance;
        foreach (var (place, (id, count)) in entries.Index())
        {
            var row = objItemPrefab.Copy(transItemFather);
            row.LocalPosition = new(0, pitch * ((entries.Count - 1) / 2f - place), 0);
            row.Get<AlertPicItem>()!.SetItem(id, count);
        }
        rectImageBG.Size = new(Width, m_AlertItemDistance + pitch * entries.Count);
        this.StartRoutine(StartAnimation(delayTime));
    }

    IEnumerator<Wait> StartAnimation(float delay)
    {
        yield return Wait.Seconds(delay);
        transFather.Active = true;
        transFather.MoveTo(m_AnimPausePos, m_StartTime, m_AnimStartPos).Ease(Ease.OutBack);
        yield return Wait.Seconds(m_StartTime + m_PauseTime);
        transFather.MoveTo(m_AnimEndPos, m_EndTime).Ease(Ease.InBack);
        yield return Wait.Seconds(m_EndTime);
        ResetHide();
    }

    void ResetHide()
    {
        transFather.StopTweens();
        transFather.Active = false;
        transItemFather.DestroyChildren();
    }
}
