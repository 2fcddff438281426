using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

/// <summary>How screens open and close panels, show tips and record clicks. In the TV edition a panel of the ordinary folder stands for the one of
/// the same name in the TV's.</summary>
public static class Panels
{
    internal const string OrdinaryFolder = "currentUI", TvFolder = "iptvUI";

    static UIManager? Manager => UIManager.instance;

    static int TopPriority => Manager?.GetTopPanelZ() ?? 0;

    public static void Show(string name, int priority = 0) => Manager?.ShowPanel(PathOf(name), priority);

    /// <summary>Opens a panel at the top panel's priority plus an offset.</summary>
    public static void ShowAbove(string name, int offset) => Show(name, TopPriority + offset);

    /// <summary>Opens a panel and returns its class; none where the template is missing.</summary>
    public static T? Open<T>(string name, int priority = 0) where T : Component
    {
        Show(name, priority);
        return Get(name)?.Get<T>();
    }

    public static T? OpenAbove<T>(string name, int offset) where T : Component => Open<T>(name, TopPriority + offset);

    /// <summary>Reads a panel and rasterises its pictures in the background, so that its first opening costs no long frame.</summary>
    public static void Prefetch(string name) => Content.Prefetch<Template>([UIManager.UIPrefabPath + name]);

    public static SceneObject? Get(string name) => Manager?.GetPanel(PathOf(name));

    public static bool IsOpen(string name) => Get(name) is { Active: true };

    public static bool IsTop(string name) => Get(name) is { Active: true } panel && panel == Manager?.GetTopPanel();

    /// <summary>Whether the player faces a panel: neither another panel nor a page of the phone covers it. Only then does the answer of a late
    /// payment lead on.</summary>
    public static bool IsFaced(string name) => IsTop(name) && !Clock.IsHeld;

    /// <summary>Hides a panel and keeps it for its next opening.</summary>
    public static void Hide(string name)
    {
        if (Get(name) is not null) TakeOff(name, false);
    }

    /// <summary>Hides and destroys a panel.</summary>
    public static void Close(string name)
    {
        if (Get(name) is not null) TakeOff(name, true);
    }

    /// <summary>Answers all open questions with no, and hides all other panels.</summary>
    public static void HideAll()
    {
        if (Manager is not { } manager) return;
        while (manager.showUIList.Select(panel => panel.Get<IQuestion>()).FirstOrDefault(question => question is not null) is { } question) question.OnClose();
        // The covered ones go first, so that none of them becomes the top panel, and acts as such.
        foreach (var panel in (SceneObject[])[.. manager.showUIList]) manager.HidePanel(manager.NameOf(panel)!, false);
    }

    /// <summary>Hides a panel, and warns where there is none.</summary>
    internal static void TakeOff(string name, bool isDestroyed) => Manager?.HidePanel(PathOf(name), isDestroyed);

    /// <summary>Plays the click and hides a panel, as its close button does.</summary>
    public static void ClickAndHide(string name)
    {
        GameHelper.PlayClick();
        Hide(name);
    }

    public static void ClickAndClose(string name)
    {
        GameHelper.PlayClick();
        Close(name);
    }

    /// <summary>Plays the click, and then does what the button is for.</summary>
    public static void ClickAnd(Action action)
    {
        GameHelper.PlayClick();
        action();
    }

    public static void Tip(string text) => Manager?.showAlertTip(text);

    public static void TipOffline() => Tip("无网络连接！");

    /// <summary>Plays the click and sends the page record of a button.</summary>
    public static void Click(string page, string button, string mark = "")
    {
        GameHelper.PlayClick();
        Record(page, button, mark);
    }

    public static void Record(string page, string button, string mark = "") => VantoroManager.instance.logSender.SendPageLog(false, page, button, mark);

    static string PathOf(string name) => GameHelper.IsIptv ? name.Replace(OrdinaryFolder, TvFolder) : name;
}
