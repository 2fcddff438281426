using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Short forms of the facade's panel operations.</summary>
public static class Panels
{
    static UIManager Manager => UIManager.instance!;

    public static void Show(string name, int priority = 0) => GameHelper.ShowPanelCustom(Manager, name, priority);

    /// <summary>Opens a panel at the top panel's priority plus an offset.</summary>
    public static void ShowAbove(string name, int offset) => Show(name, Manager.GetTopPanelZ() + offset);

    public static SceneObject? Get(string name) => GameHelper.GetPanelCustom(Manager, name);

    public static bool IsOpen(string name) => Get(name) is { Active: true };

    public static bool IsTop(string name) => Get(name) is { Active: true } panel && panel == Manager.GetTopPanel();

    /// <summary>Hides a panel and keeps it for its next opening.</summary>
    public static void Hide(string name)
    {
        if (Get(name) is not null) GameHelper.HidePanelCustom(Manager, name, false);
    }

    /// <summary>Hides and destroys a panel.</summary>
    public static void Close(string name)
    {
        if (Get(name) is not null) GameHelper.HidePanelCustom(Manager, name, true);
    }

    public static void Tip(string text) => Manager.showAlertTip(text);

    /// <summary>Plays the click and sends the page record of a button.</summary>
    public static void Click(string page, string button, string mark = "")
    {
        GameHelper.PlayClick();
        Record(page, button, mark);
    }

    public static void Record(string page, string button, string mark = "") => VantoroManager.instance.logSender.SendPageLog(false, page, button, mark);
}
