namespace Scamper.Game.UIKit;

/// <summary>Customer service.</summary>
public sealed class ServiceUI : IptvPanel
{
    const string ComplaintPage = "/mobble/index.php?m=Top&a=kefu";

    /// <summary>Scheme, host and port of the service's web server.</summary>
    public string host = "";

    public static void Show() => Panels.Show(UIPanelNames.SERVICEUI);

    public void OnComplain() => Device.OpenPage(host + ComplaintPage);

    public void OnClose() => Panels.Hide(UIPanelNames.SERVICEUI);
}
