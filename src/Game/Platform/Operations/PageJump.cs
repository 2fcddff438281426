/*
 * Turns a JSON request of the operations SDK into an opened panel. Follow reads and checks the
 * whole request before Open shows anything, so a rejected one leaves the screen as it was.
 */
namespace Scamper.Game.Platform;

/// <summary>Opens a panel for the operations SDK, and may send it one message with a map of texts.</summary>
static class PageJump
{
    public static void Follow(string data)
    {
        Log.d("listen data is" + data);
        var jump = JsonExtension.ParseObject(data);
        if (jump?["pageName"] is null) return;
        var page = jump.optString("pageName");
        var method = jump.optString("method");
        // Entries with an empty key are dropped; without "param" the map is empty, and the panel
        // opens but gets no message.
        var parameters = (jump.optJson("param") ?? []).Where(pair => pair.Key.Length > 0).ToDictionary(pair => pair.Key, pair => pair.Value.AsText());
        // "vector" is only checked: if present it must be an integer, or the whole request is
        // rejected.
        if (jump["vector"] is { } vector && vector.AsInt() is null) EngineLog.Error("JumpIntoGameType::--\"vector\" is no integer");
        else if (page.Contains("..") || Path.IsPathRooted(page)) EngineLog.Error($"JumpIntoGameType::--\"{page}\" leads out of the folder of panels");
        else Open(page, jump.optInt("depth"), method, parameters);
    }

    static void Open(string page, int depth, string method, Dictionary<string, string> parameters)
    {
        foreach (var key in parameters.Keys) EngineLog.Info("key : " + key);
        VantoroManager.UI?.ShowPanel(page, depth);
        // The panel is looked up after ShowPanel, since getPanel finds only open ones; without
        // registered screens the result is null and nothing is sent.
        if (VantoroManager.UI?.getPanel(page) is not { } panel || parameters.Count == 0 || method.Length == 0) return;
        EngineLog.Info($"method {method}  {string.Join(", ", parameters)}");
        panel.Send(method, parameters);
    }
}
