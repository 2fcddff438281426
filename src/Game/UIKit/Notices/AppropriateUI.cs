namespace Scamper.Game.UIKit;

/// <summary>The notice that says which ages the game suits.</summary>
public sealed class AppropriateUI : IptvPanel
{
    public static void Show() => UIManager.instance?.ShowPanel(UIPanelNames.PanelAppropriateUI, 0);

    public void OnClose() => UIManager.instance?.HidePanel(UIPanelNames.PanelAppropriateUI, false);
}
