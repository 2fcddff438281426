using Scamper.Game.App;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The second confirmation before a special user's payment in money.</summary>
public sealed class DialogUISpecial : IptvPanel
{
    public static DialogUISpecial? instance;

    public Label textTitle = null!, textDescribe = null!;

    Action<bool>? m_CallBack;

    /// <param name="callBack">Told whether the player has confirmed. Without one, the earlier callback stays.</param>
    public static void Show(string title, string describe, Action<bool>? callBack)
    {
        Panels.ShowAbove(UIPanelNames.DIALOGUISPECIAL, 1000);
        (instance!.textTitle.Text, instance.textDescribe.Text) = (title, describe);
        instance.m_CallBack = callBack ?? instance.m_CallBack;
    }

    protected override void OnCreated() => instance = this;

    public void OnClickBuyBtn()
    {
        Panels.Record("特殊用户二次确认界面", "确定按钮");
        Answer(true);
    }

    public void OnClickCancelBtn() => Answer(false);

    public void OnClose() => Answer(false);

    void Answer(bool is_Buy)
    {
        GameHelper.PlayClick();
        Panels.Hide(UIPanelNames.DIALOGUISPECIAL);
        m_CallBack?.Invoke(is_Buy);
    }
}
