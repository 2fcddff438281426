using System.Text;

namespace Scamper.Engine;

/// <summary>What a settings file holds: a line for each entry, the number of the save, and a last line that shows that the file is complete.</summary>
/// <param name="Number">Tells which of several files is the newest. Older versions of the game wrote none.</param>
internal sealed record SavedSettings(int Number, Dictionary<string, object> Entries)
{
    const string NumberKey = "number of this save", End = "end";

    public static byte[] LastLines(int number) => [.. SettingsLine.Write(NumberKey, number), .. Encoding.UTF8.GetBytes(End)];

    /// <summary>None where the text is damaged or incomplete.</summary>
    public static SavedSettings? Read(string text)
    {
        // A copy may have been given Windows' line ends on its way.
        var lines = text.Replace("\r\n", "\n").Split('\n');
        if (lines[^1] != End) return null;
        Dictionary<string, object> entries = [];
        foreach (var line in lines.AsSpan(0, lines.Length - 1))
        {
            if (SettingsLine.Read(line) is not var (key, value)) return null;
            entries[key] = value;
        }
        return new(entries.Remove(NumberKey, out var number) && number is int count ? count : 0, entries);
    }

    /// <summary>Reads a file that others can stand in for. So one that can't be opened counts as missing.</summary>
    public static SavedSettings? ReadSpare(string file)
    {
        try
        {
            return File.Exists(file) ? Read(File.ReadAllText(file)) : null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"A spare save can't be read: {failure.Message}");
            return null;
        }
    }

    /// <summary>Whether a power cut has emptied a file, or left zeros in it.</summary>
    public static bool IsLost(string text) => text.Length == 0 || text.Contains('\0');
}
