using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <summary>Typed reads of a JSON map that log a value of the wrong kind.</summary>
public static class SDKUtils
{
    public static int GetVal(JsonObject map, string key, int defaultVal) => map[key].AsInt() ?? Failed(map, key, "(int)", defaultVal);

    public static float GetVal(JsonObject map, string key, float defaultVal) =>
        float.TryParse(map[key].AsText(), out var number) ? number : Failed(map, key, "(float)", defaultVal);

    public static string GetVal(JsonObject map, string key, string defaultVal) => map[key]?.AsText() ?? Failed(map, key, "(string)", defaultVal);

    public static T? GetVal<T>(JsonObject map, string key, T? defaultVal) where T : JsonNode =>
        map.TryGetPropertyValue(key, out var value) && value is T or null ? (T?)value : Failed(map, key, "(object)", defaultVal);

    public static void Print(JsonObject map)
    {
        foreach (var (key, value) in map) Log.d($"{key} => {value.AsText()}");
    }

    static T Failed<T>(JsonObject map, string key, string kind, T defaultVal)
    {
        if (map.ContainsKey(key)) Log.d($"从字典中获取{key}键值{kind}失败");
        return defaultVal;
    }
}
