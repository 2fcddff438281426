using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The second confirmation before a special user's payment in money.</summary>
public sealed class DialogUISpecial() : PaymentQuestionUI(UIPanelNames.DIALOGUISPECIAL)
{
    public static DialogUISpecial? instance;

    /// <param name="callBack">Told whether the player has confirmed.</param>
    public static void Show(string title, string describe, Action<bool>? callBack) =>
        Panels.OpenAbove<DialogUISpecial>(UIPanelNames.DIALOGUISPECIAL, 1000)?.Ask(title, describe, callBack);

    protected override void OnCreated() => instance = this;
}
