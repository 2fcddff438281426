using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Covers the screen while a request to the server is under way. Escape closes it, in case no answer comes.</summary>
public sealed class LoadWaitUI : IptvPanel
{
    public static void Show() => Panels.ShowAbove(UIPanelNames.LOADWAITUI, 1000);

    public void OnClose() => Panels.Hide(UIPanelNames.LOADWAITUI);
}
