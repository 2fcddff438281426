using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Shows the gestures and keys, and the help text of the payment SDK.</summary>
public sealed class HelpUI : IptvPanel
{
    public Label textHelp = null!;

    public static void Show() => Panels.Show(UIPanelNames.HELPUI);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        textHelp.Text = PaymentManager.instance.paymentSdk.getHelp();
    }

    public void OnClose() => Panels.Hide(UIPanelNames.HELPUI);
}
