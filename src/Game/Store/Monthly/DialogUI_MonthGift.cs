using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Offers the monthly pack inside another payment.</summary>
public sealed class DialogUI_MonthGift() : PaymentQuestionUI(UIPanelNames.DIALOGUI_MONTHGIFT)
{
    public Label textInfoButton = null!;

    public static void Show(string title, string describe, Action<bool>? callBack)
    {
        if (Panels.OpenAbove<DialogUI_MonthGift>(UIPanelNames.DIALOGUI_MONTHGIFT, 1000) is not { } dialog) return;
        if (MonthGiftMgr.instance?.CurrentTier is { } tier) dialog.textInfoButton.Text = tier.InfoCaption;
        dialog.Ask(title, describe, callBack);
    }

    public void OnClickInfoButton() => Panels.ClickAnd(MonthGiftMgr.instance!.OnClickInfoButton);
}
