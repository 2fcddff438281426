namespace Scamper.Game.Platform;

public enum NOTE_FROM { GET_CD_KEY, OPEN_RANK, GET_RANK_DATA, OPEN_GAME_CENTER }

public enum NOTE_REASON { NO_NET }

/// <summary>The screens' interface for the SDK layer, which never opens a screen itself.</summary>
public interface UIInf
{
    void ShowAlertTip(string message);

    void ShowPanel(string panelName, int depth);

    /// <summary>The open panel of that name, or null.</summary>
    SceneObject? getPanel(string panelName);

    /// <summary>Tells the player that a request was not sent, and why.</summary>
    void showNotePanel(NOTE_FROM from, NOTE_REASON reason, string data);
}

/// <summary>Drops every request until the screens have registered themselves.</summary>
public sealed class EmptyGameDataInf : UIInf
{
    public void ShowAlertTip(string message) { }

    public void ShowPanel(string panelName, int depth) { }

    public SceneObject? getPanel(string panelName) => null;

    public void showNotePanel(NOTE_FROM from, NOTE_REASON reason, string data) => Log.d("这里需要显示提示框");
}

/// <summary>Hears of the rewards that the SDK has granted.</summary>
public interface SDKEvents
{
    void OnItemCountChanged(int itemId, int nums);

    void OnItemLevelChanged(int itemId, int lv);

    void OnLevelOpend(int lv);
}
