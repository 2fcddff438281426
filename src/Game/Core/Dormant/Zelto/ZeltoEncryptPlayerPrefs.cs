namespace Scamper.Game.Core.Dormant;

/// <summary>Lists of numbers in the kept settings, an entry for each.</summary>
public static class ZeltoEncryptPlayerPrefs
{
    // Keeps the values from being read off at a glance.
    const float Offset = 1;

    public static void Save(string key, float[] value)
    {
        for (var i = 0; i < value.Length; i++) Settings.SetFloat($"{key}_{i}", value[i] + Offset);
    }

    /// <summary>Puts what is stored in the places of the given values, and returns the same list.</summary>
    public static float[] Load(string key, float[] defValue)
    {
        for (var i = 0; i < defValue.Length; i++)
            if (Settings.Has($"{key}_{i}")) defValue[i] = Settings.GetFloat($"{key}_{i}") - Offset;
        return defValue;
    }
}
