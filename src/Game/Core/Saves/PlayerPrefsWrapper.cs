/*
 * Passes reads and writes on to Settings under the key as given, whereas PlayerUtils encodes its
 * keys and texts, so the two do not find each other's entries.
 */
namespace Scamper.Game.Core;

/// <summary>The plain part of the kept settings, as the road system uses it.</summary>
public static class PlayerPrefsWrapper
{
    public static void SetString(string key, string value) => Settings.SetText(key, value);

    public static void SetInt(string key, int value) => Settings.SetInt(key, value);

    public static void SetFloat(string key, float value) => Settings.SetFloat(key, value);

    public static string GetString(string key, string defValue) => Settings.GetText(key, defValue);

    public static int GetInt(string key, int defValue) => Settings.GetInt(key, defValue);

    public static float GetFloat(string key, float defValue) => Settings.GetFloat(key, defValue);

    public static void SetByteArray(string key, byte[] bytes) => SetString(key, Convert.ToBase64String(bytes));

    /// <summary>
    /// A text of length 0 gives defValue, so a stored empty array does not come back as itself.
    /// Text that is not Base64 throws a FormatException.
    /// </summary>
    public static byte[]? GetByteArray(string key, byte[]? defValue) => GetString(key, "") is { Length: > 0 } text ? Convert.FromBase64String(text) : defValue;

    public static bool HasKey(string key) => Settings.Has(key);

    public static void DeleteKey(string key) => Settings.Delete(key);

    /// <summary>
    /// PlayerUtils keeps its entries and its salt in the same Settings.
    /// </summary>
    public static void DeleteAll() => Settings.DeleteAll();

    public static void Save() => Settings.Save();
}
