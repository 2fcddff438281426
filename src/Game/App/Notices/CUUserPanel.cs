using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The notice for customers of China Unicom.</summary>
public sealed class CUUserPanel : IptvPanel
{
    public static void Show() => Panels.ShowAbove(UIPanelNames.CUUSERPANEL, 500);

    public void OnClickConfirm() => OnClose();

    public void OnClose() => Panels.Close(UIPanelNames.CUUSERPANEL);
}
