using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Base of the dialogs for whose answer a payment waits. Each question is answered exactly once.</summary>
public abstract class PaymentQuestionUI(string panelName) : IptvPanel, IQuestion
{
    public Label textTitle = null!, textDescribe = null!;

    Action<bool>? m_CallBack;

    public void OnClickBuyBtn()
    {
        Panels.Record("特殊用户二次确认界面", "确定按钮");
        Answer(true);
    }

    public void OnClickCancelBtn() => Answer(false);

    public void OnClose() => Answer(false);

    /// <summary>A question that is still open counts as declined, unless the new one has no callback and only rewords it.</summary>
    protected void Ask(string title, string describe, Action<bool>? callBack)
    {
        textTitle.Text = title;
        textDescribe.Text = describe;
        if (callBack is null) return;
        var replaced = m_CallBack;
        m_CallBack = callBack;
        replaced?.Invoke(false);
    }

    void Answer(bool is_Buy)
    {
        GameHelper.PlayClick();
        var asking = m_CallBack;
        m_CallBack = null;
        Panels.Hide(panelName);
        asking?.Invoke(is_Buy);
    }
}
