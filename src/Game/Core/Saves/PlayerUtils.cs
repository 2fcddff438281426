using System.Globalization;
using System.Text;

namespace Scamper.Game.Core;

/// <summary>The scrambled part of the kept settings, where nearly all of the player's state lies.
/// Keys are salted, so that entries cannot be carried to another device.
/// What is saved during a frame is on the disk at its end.</summary>
public static class PlayerUtils
{
    const int LongestNumber = 64;

    static readonly Dictionary<string, string> Keys = [];
    static string imei = "";

    /// <summary>The key under which an entry is stored.</summary>
    public static string GetKey(string key)
    {
        if (!Keys.TryGetValue(key, out var stored)) Keys[key] = stored = MD5Code.Encode(key + imei);
        return stored;
    }

    public static bool HasKey(string key) => Settings.Has(GetKey(key));

    public static void Save(string key, string? text) => Settings.SetText(GetKey(key), MD5Code.Encode(text ?? ""));

    public static void Save(string key, int value) => Save(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Save(string key, float value) => Save(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Writes all that has changed at once instead of at the end of the frame.</summary>
    public static void Save(string key) => Settings.Save();

    /// <summary>The default stands in for a missing entry only, here and below.</summary>
    public static string GetString(string key, string defaultValue) => HasKey(key) ? MD5Code.Decode(Settings.GetText(GetKey(key))) : defaultValue;

    /// <summary>A stored text that is no whole number reads as 0.</summary>
    public static int GetInt(string key, int defaultValue) => GetNumber(key, defaultValue);

    /// <summary>A stored text that is no number reads as 0.</summary>
    public static float GetFloat(string key, float defaultValue) => GetNumber(key, defaultValue);

    // Parses without allocating, since switches are read at every sound.
    static T GetNumber<T>(string key, T defaultValue) where T : struct, IUtf8SpanParsable<T>
    {
        if (!HasKey(key)) return defaultValue;
        var stored = Settings.GetText(GetKey(key));
        if (Encoding.UTF8.GetByteCount(stored) > LongestNumber) return default;
        Span<byte> text = stackalloc byte[LongestNumber];
        return T.TryParse(text[..MD5Code.Decode(stored, text)], CultureInfo.InvariantCulture, out var value) ? value : default;
    }

    /// <summary>The salt is the first identifier that this installation ever had, even if the device reports another one later.</summary>
    [GameStart]
    internal static void Start()
    {
        Keys.Clear();
        imei = Settings.GetText("imei");
        if (imei.Length == 0) Settings.SetText("imei", imei = Device.Identifier);
        Settings.SetText("old_imei", imei);
        Settings.SetText("new_imei", Device.Identifier);
    }
}
