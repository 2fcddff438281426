using System.Text.Json;

namespace Scamper.Phone;

/// <summary>The phone's stored state. It lies in the game's settings under keys of its own, so both are saved in one write.</summary>
static class Memory
{
    const string Prefix = "phone.";

    static readonly JsonSerializerOptions Complete = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    public static bool Has(string key) => Settings.Has(Prefix + key);

    public static int GetInt(string key, int fallback = 0) => Settings.GetInt(Prefix + key, fallback);

    public static void SetInt(string key, int value) => Settings.SetInt(Prefix + key, value);

    public static string GetText(string key) => Settings.GetText(Prefix + key);

    public static void SetText(string key, string value) => Settings.SetText(Prefix + key, value);

    /// <summary>Null for a record that is missing. A damaged one is forgotten, with one line in the log.</summary>
    /// <param name="isSound">Finds the damage that its shape does not show.</param>
    public static T? GetRecord<T>(string key, Func<T, bool>? isSound = null) where T : class
    {
        if (!Has(key)) return null;
        if (Parse<T>(GetText(key)) is { } record && isSound?.Invoke(record) != false) return record;
        EngineLog.Warning($"The phone's record \"{key}\" is damaged, and starts afresh");
        Settings.Delete(Prefix + key);
        return null;
    }

    public static void SetRecord<T>(string key, T record) => SetText(key, JsonSerializer.Serialize(record));

    public static bool IsSet(string flag) => GetInt(flag) != 0;

    /// <summary>Sets a flag; false if it was set already.</summary>
    public static bool Claim(string flag)
    {
        if (IsSet(flag)) return false;
        SetInt(flag, 1);
        return true;
    }

    static T? Parse<T>(string json) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json, Complete);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
