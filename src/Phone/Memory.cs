namespace Scamper.Phone;

/// <summary>What the phone remembers. It lies in the game's settings under keys of its own, so both are saved in one write.</summary>
static class Memory
{
    const string Prefix = "phone.";

    public static int GetInt(string key, int fallback = 0) => Settings.GetInt(Prefix + key, fallback);

    public static void SetInt(string key, int value) => Settings.SetInt(Prefix + key, value);

    public static string GetText(string key) => Settings.GetText(Prefix + key);

    public static void SetText(string key, string value) => Settings.SetText(Prefix + key, value);

    public static bool IsSet(string flag) => GetInt(flag) != 0;

    /// <summary>Sets a flag; false if it was set already.</summary>
    public static bool Claim(string flag)
    {
        if (IsSet(flag)) return false;
        SetInt(flag, 1);
        return true;
    }
}
