/*
 * Looks up texts by key for the game's sales channel. The first GetString calls Load, which sorts
 * the table's blocks into a map for the game's own channel and one for the default channel; Reset
 * empties both, so that the next lookup reads the table again.
 */
namespace Scamper.Game.Platform.Dormant;

public sealed class Localize
{
    public string channel = "";
    public List<LocalizeItem> items = [];
}

public sealed class LocalizeItem
{
    public string key = "", value = "";
}

/// <summary>Texts that differ by sales channel, from the table "localize". It is read once, at the first lookup.</summary>
public static class LocalizeManager
{
    public const string DefaultChannel = "9999999";

    const string Table = "localize";

    static readonly Dictionary<string, string> mLocalizeMap = [], mDefaultLocalizeMap = [];
    static bool loaded;

    /// <summary>
    /// Tries the own channel, then the default channel, then defaultVal. An empty text counts as
    /// missing, so a blank entry falls through to the next step.
    /// </summary>
    public static string GetString(string key, string defaultVal)
    {
        if (!loaded) Load();
        if (mLocalizeMap.GetValueOrDefault(key) is { Length: > 0 } own) return own;
        return mDefaultLocalizeMap.GetValueOrDefault(key) is { Length: > 0 } shared ? shared : defaultVal;
    }

    /// <summary>Writes a sample table for authors.</summary>
    public static void CreateDefault() =>
        FileUtil.writeConfigToFile<List<Localize>>(Table,
            [new() { channel = "0002160", items = [new(), new()] }, new() { channel = "999999", items = [new(), new()] }], false);

    /// <summary>Writes a class with a constant for each key into a folder.</summary>
    public static void CreateResCls(string clsPath)
    {
        // Keys of all channels are merged, since a repeated constant would not compile. Each key
        // must also be a valid C# identifier: "title" becomes a constant named title.
        var keys = ReadTable().SelectMany(block => block.items).Select(item => item.key).Distinct();
        var constants = string.Concat(keys.Select(key => $"    public const string {key} = \"{key}\";\n"));
        SafeFile.Write(Path.Combine(clsPath, "Res.cs"), $"public class Res\n{{\n{constants}}}\n");
    }

    static void Load()
    {
        // Set before reading, so a failed read is not repeated at each lookup.
        loaded = true;
        var channel = GameDataManager.getValstr(G_DataType.Channel_ID);
        foreach (var block in ReadTable())
        {
            // Blocks of other channels get no map and are skipped. If a key occurs twice for one
            // map, TryAdd keeps the first value.
            var map = block.channel == channel ? mLocalizeMap : block.channel == DefaultChannel ? mDefaultLocalizeMap : null;
            foreach (var item in block.items) map?.TryAdd(item.key, item.value);
        }
    }

    static List<Localize> ReadTable()
    {
        List<Localize> blocks = [];
        FileUtil.loadConfig(Table, ref blocks);
        return blocks;
    }

    [GameStart]
    internal static void Reset()
    {
        loaded = false;
        mLocalizeMap.Clear();
        mDefaultLocalizeMap.Clear();
    }
}
