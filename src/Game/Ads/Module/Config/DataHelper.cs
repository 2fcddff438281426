using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>The module's state file: one JSON object of integers as texts, written at every change.</summary>
public static class DataHelper
{
    const string LastDayKey = "ads__last_day";
    const int AutosaveMilliseconds = 30_000;

    /// <summary>Without it, the values lie in the plain settings.</summary>
    public static bool USE_CUSTOM_SAVER = true;

    static Dictionary<string, string>? configMap;
    static volatile bool changed;

    public static string SAVER_PATH => Path.Combine(Folders.Data, "configs", "__sdk_ads.conf");

    public static void load() => getMap();

    /// <summary>Loads the file at its first use, and drops the counters of the day of the previous load.</summary>
    public static Dictionary<string, string> getMap()
    {
        if (configMap is not null) return configMap;
        configMap = [];
        var lastDay = Settings.GetText(LastDayKey);
        var today = AdHelper.Instance.GetDayKey();
        try
        {
            if (File.Exists(SAVER_PATH)) ReadMembers(File.ReadAllBytes(SAVER_PATH), configMap);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException)
        {
            EngineLog.Warning("e: " + failure.Message);
        }
        if (lastDay.Length > 0 && lastDay != today) DropCountersOf(lastDay, configMap);
        Settings.SetText(LastDayKey, today);
        GHandler.Repeat(AutosaveMilliseconds, static () => save(false));
        return configMap;
    }

    public static int GetInt(string key, int def) => USE_CUSTOM_SAVER ? NumberText.ToInt(getMap().GetValueOrDefault(key), def) : Settings.GetInt(key, def);

    public static void SetInt(string key, int value)
    {
        if (!USE_CUSTOM_SAVER) Settings.SetInt(key, value);
        else if (getMap().GetValueOrDefault(key) != $"{value}")
        {
            getMap()[key] = $"{value}";
            changed = true;
            save(false);
        }
    }

    /// <summary>Adds one to a counter and returns it.</summary>
    public static int Increment(string key)
    {
        SetInt(key, GetInt(key, 0) + 1);
        return GetInt(key, 0);
    }

    /// <summary>Writes the file if it was loaded and has changed. After a failure the next call tries again.</summary>
    public static void save(bool force)
    {
        if (configMap is null || !changed) return;
        changed = false;
        var text = new JsonObject(configMap.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value))).ToJson();
        DiskQueue.Add(() => Write(text));
    }

    static void Write(string text)
    {
        try
        {
            SafeFile.Write(SAVER_PATH, text);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            changed = true;
            LogHelper.logE(failure.Message);
        }
    }

    static void DropCountersOf(string day, Dictionary<string, string> map)
    {
        foreach (var key in map.Keys.Where(key => key.Contains(day)).ToList())
        {
            EngineLog.Info("skip: " + key);
            map.Remove(key);
            changed = true;
        }
    }

    /// <summary>Reads member by member, so that a damaged file keeps all that stands before the damage.</summary>
    static void ReadMembers(byte[] file, Dictionary<string, string> map)
    {
        var reader = new Utf8JsonReader(file);
        while (file.Length > 0 && reader.Read())
        {
            if (reader.TokenType != JsonTokenType.PropertyName) continue;
            var key = reader.GetString()!;
            reader.Read();
            if (reader.TokenType is JsonTokenType.String or JsonTokenType.Number) map[key] = Encoding.UTF8.GetString(reader.ValueSpan);
            else reader.Skip();
        }
    }

    [GameStart]
    internal static void Reset()
    {
        USE_CUSTOM_SAVER = true;
        configMap = null;
        changed = false;
    }
}
