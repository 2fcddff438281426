using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <summary>Another game in the cross-promotion list.</summary>
public sealed class GameShowData
{
    public int id;
    public string title = "", description = "", downloadUrl = "", packageName = "", logoFilePath = "";

    /// <summary>The addresses of its three pictures.</summary>
    public string icon = "", img = "", banner = "";

    public bool isHorizontal;

    /// <summary>Takes the position of the button that was pressed.</summary>
    public Action<int>? clickEvt;

    public static GameShowData? Parse(string data) => Parse(JsonExtension.ParseObject(data));

    /// <summary>Null unless "id" and "screen" are integers.</summary>
    public static GameShowData? Parse(JsonObject? json)
    {
        if ((json?["id"]).AsInt() is not { } id || !int.TryParse(TryGetForDic(json, "screen", "0"), out var screen)) return null;
        var entry = new GameShowData
        {
            id = id, isHorizontal = screen == 1, title = json.optString("title"), description = json.optString("description"),
            downloadUrl = json.optString("download_link"), packageName = json.optString("url_scheme"),
            icon = json.optString("icon"), img = json.optString("img"), banner = json.optString("banner"),
        };
        entry.clickEvt = position => KRVSDK.CallPushEvent(entry, position);
        return entry;
    }

    public static string TryGetForDic(JsonObject? map, string key, string def) => map.optString(key, def);
}
