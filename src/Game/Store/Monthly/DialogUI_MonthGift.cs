using Scamper.Game.App;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Offers the monthly pack inside another payment.</summary>
public sealed class DialogUI_MonthGift : IptvPanel
{
    public Label textTitle = null!, textDescribe = null!, textInfoButton = null!;

    Action<bool>? m_CallBack;

    /// <summary>A question that is still open counts as declined, so that its payment is not left without an answer.</summary>
    public static void Show(string title, string describe, Action<bool>? callBack)
    {
        if (GameHelper.OpenAbove<DialogUI_MonthGift>(UIPanelNames.DIALOGUI_MONTHGIFT, 1000) is not { } dialog) return;
        var replaced = dialog.m_CallBack;
        (dialog.textTitle.Text, dialog.textDescribe.Text, dialog.m_CallBack) = (title, describe, callBack);
        if (MonthGiftMgr.instance?.CurrentTier is { } tier) dialog.textInfoButton.Text = tier.InfoCaption;
        replaced?.Invoke(false);
    }

    public void OnClickBuyBtn()
    {
        Panels.Record("特殊用户二次确认界面", "确定按钮");
        Answer(true);
    }

    public void OnClickCancelBtn() => Answer(false);

    public void OnClose() => Answer(false);

    public void OnClickInfoButton()
    {
        GameHelper.PlayClick();
        MonthGiftMgr.instance?.OnClickInfoButton();
    }

    void Answer(bool is_Buy)
    {
        GameHelper.PlayClick();
        var asking = m_CallBack;
        m_CallBack = null;
        Panels.Hide(UIPanelNames.DIALOGUI_MONTHGIFT);
        asking?.Invoke(is_Buy);
    }
}
