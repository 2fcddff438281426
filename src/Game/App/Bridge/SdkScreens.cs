using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Opens the screens that the SDK layer asks for. Notes have none.</summary>
public sealed class SdkScreens : UIInf
{
    public void ShowAlertTip(string message) => Panels.Tip(message);

    public void ShowPanel(string panelName, int depth) => Panels.Show(panelName, depth);

    public SceneObject? getPanel(string panelName) => Panels.Get(panelName);

    public void showNotePanel(NOTE_FROM from, NOTE_REASON reason, string data) { }
}
