using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>The banner that announces completed achievements one after another. It stands above all panels and takes no touch.</summary>
public sealed class AchievementTipsUI : Component
{
    public static AchievementTipsUI? instance;

    public SceneObject objContent = null!;
    public Label textTips = null!;

    /// <summary>Where the banner is hidden and shown, from the top edge.</summary>
    public Vector3 m_StartPos = new(0, 150, 0), m_EndPos = new(0, -175, 0);

    /// <summary>Where the banner is shown while the HUD is, whose score and pause button it must not hide.</summary>
    public Vector3 endPosInRun;

    public float m_StartInTime = 0.5f, m_StopTime = 1, m_EndOutTime = 0.5f;

    readonly Queue<AchievementAttr> m_CompleteList = [];

    protected override void OnCreated() => instance = this;

    /// <summary>Adds rows to the queue. A banner that is showing starts again.</summary>
    public void ShowTips(List<AchievementAttr> rows)
    {
        foreach (var row in rows) m_CompleteList.Enqueue(row);
        this.StopAllRoutines();
        this.StartRoutine(StartTipsAnim());
    }

    IEnumerator<Wait> StartTipsAnim()
    {
        for (; m_CompleteList.TryPeek(out var row); m_CompleteList.Dequeue())
        {
            objContent.Active = true;
            textTips.Text = row.describe;
            objContent.MoveTo(Panels.IsOpen(UIPanelNames.GAMEUI) ? endPosInRun : m_EndPos, m_StartInTime, m_StartPos).Ease(Ease.OutBack);
            yield return Wait.Seconds(m_StartInTime + m_StopTime);
            objContent.MoveTo(m_StartPos, m_EndOutTime).Ease(Ease.InBack);
            yield return Wait.Seconds(m_EndOutTime);
        }
        objContent.Active = false;
    }
}
