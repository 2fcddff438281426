namespace Scamper.Game.UIKit;

/// <summary>A flash that hides a change of scene. Continuations run once each, in order, while the screen is covered; the panel closes
/// after the last one.</summary>
public sealed class WhiteScreenUI : IptvPanel
{
    public const string c_name = "WhiteScreenUI";

    static WhiteScreenUI? s_instance;

    /// <summary>Covers and uncovers the screen; its delay, duration and loops time the flash.</summary>
    public TweenComponent m_animation = null!;

    readonly Queue<CallBack_Void?> m_callbackBlack = new();
    Routine? flashing;

    public static WhiteScreenUI? instance => s_instance;

    public static void Show(CallBack_Void? callback) => Panels.Open<WhiteScreenUI>(UIPanelNames.WHITESCREENUI)?.OnEnablef(callback);

    public void OnEnablef(CallBack_Void? callback)
    {
        m_callbackBlack.Enqueue(callback);
        ShowBlackViewAni();
    }

    public void ShowBlackViewAni()
    {
        if (flashing is not { Ended: false }) flashing = this.StartRoutine(Flash());
    }

    public void close() => UIManager.instance?.HidePanel(UIPanelNames.WHITESCREENUI, false);

    protected override void OnCreated() => s_instance = this;

    IEnumerator<Wait> Flash()
    {
        var half = m_animation.Duration * m_animation.Loops / 2;
        m_animation.Owner.Active = true;
        do
        {
            m_animation.Restart();
            yield return Wait.Seconds(m_animation.Delay + half);
            // A flash that a continuation requests is not served by this one.
            for (var due = m_callbackBlack.Count; due > 0; due--) Continue(m_callbackBlack.Dequeue());
            yield return Wait.Seconds(half);
        }
        while (m_callbackBlack.Count > 0);
        m_animation.Owner.Active = false;
        close();
    }

    /// <summary>A continuation that fails must not leave the panel over the screen.</summary>
    void Continue(CallBack_Void? continuation)
    {
        try
        {
            continuation?.Invoke();
        }
        catch (Exception failure)
        {
            EngineLog.Failure(this, failure);
        }
    }
}
