using System.Text.Json.Nodes;

namespace Scamper.Game.Platform.Dormant;

/// <summary>A user of a social network.</summary>
public sealed record ThirdUser(string id, string name, string gender, string locale, int score, string avatar)
{
    public static ThirdUser Parse(JsonObject map) =>
        new(map.optString("id"), map.optString("name"), map.optString("gender"), map.optString("locale"), map.optInt("score"), map.optString("icon"));

    public override string ToString() => $"id={id}\nname={name}\ngender={gender}\nlocale={locale}\nscore={score}\navatar={avatar}";
}

/// <summary>An answer of the SDK. The status is -1 where it is absent, and 0 where it is no integer.</summary>
public sealed record SDKMessage(int status, string data, Dictionary<string, string> values)
{
    public static SDKMessage Parse(string text)
    {
        var map = JsonExtension.ParseObject(text) ?? [];
        var others = map.Where(pair => pair.Key is not ("status" or "data")).ToDictionary(pair => pair.Key, pair => pair.Value.AsText());
        return new(map.ContainsKey("status") ? map.optInt("status") : -1, map.optString("data"), others);
    }

    public string tryGet(string key, string defaultVal) => values.GetValueOrDefault(key, defaultVal);
}

/// <summary>The package name and signatures of a build.</summary>
public sealed class SingingConfig : Component
{
    public string pkgName = "", singingNums = "", lsingingNums = "";
}
