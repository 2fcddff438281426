using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Shows the about text of the payment SDK.</summary>
public sealed class AboutUI : IptvPanel
{
    public Label textAbout = null!;

    public static void Show() => Panels.Show(UIPanelNames.ABOUTUI);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        textAbout.Text = PaymentManager.instance.paymentSdk.getAbout();
    }

    public void OnClose() => Panels.Hide(UIPanelNames.ABOUTUI);
}
