using System.Text.RegularExpressions;

namespace Scamper.Game.Tools;

/// <summary>A test screen that shows the file "missionConfig" of the data folder, with its Unicode escapes decoded.</summary>
public sealed partial class JsonConfigReader : Component
{
    public Label label = null!;

    public string str { get; private set; } = "";

    protected override void OnStarted()
    {
        var file = Path.Combine(Folders.Data, "missionConfig");
        foreach (var line in File.Exists(file) ? File.ReadLines(file) : [])
        {
            var decoded = Escape().Replace(line, escape => Letter(escape.Groups[1].Value).ToString());
            EngineLog.Info(line);
            EngineLog.Info(decoded);
            str += decoded + '\n';
        }
        label.Text = str;
    }

    /// <summary>Decodes a text of the form "//u4e2d//u6587". A part that is not hexadecimal gives the error's message.</summary>
    public static string UnicodeToString(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            EngineLog.Info("IsNullOrEmpty");
            return "";
        }
        var parts = text.Replace("//", "").Split('u')[1..];
        foreach (var part in parts) EngineLog.Info(part);
        try
        {
            return string.Concat(parts.Select(Letter));
        }
        catch (Exception failure) when (failure is FormatException or OverflowException)
        {
            return failure.Message;
        }
    }

    static char Letter(string hex) => (char)ushort.Parse(hex, System.Globalization.NumberStyles.HexNumber);

    [GeneratedRegex(@"\\u([0-9a-f]{4})", RegexOptions.IgnoreCase)]
    private static partial Regex Escape();
}
