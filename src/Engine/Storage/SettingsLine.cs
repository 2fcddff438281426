using System.Globalization;
using System.Text;

namespace Scamper.Engine;

/// <summary>One entry in the settings' file: the first letter of its type, its key, a tab and its value.</summary>
internal static class SettingsLine
{
    /// <returns>The line with its end.</returns>
    public static byte[] Write(string key, object value)
    {
        var (type, content) = value switch
        {
            int number => ('i', number.ToString(CultureInfo.InvariantCulture)),
            float number => ('f', number.ToString("R", CultureInfo.InvariantCulture)),
            _ => ('t', Escape((string)value)),
        };
        return Encoding.UTF8.GetBytes($"{type} {Escape(key)}\t{content}\n");
    }

    /// <summary>None where the line is damaged.</summary>
    public static (string Key, object Value)? Read(string line)
    {
        var tab = line.IndexOf('\t');
        if (tab < 2) return null;
        var content = line[(tab + 1)..];
        object? value = line[0] switch
        {
            'i' => int.TryParse(content, CultureInfo.InvariantCulture, out var whole) ? whole : null,
            'f' => float.TryParse(content, CultureInfo.InvariantCulture, out var number) ? number : null,
            _ => Unescape(content),
        };
        return value is null ? null : (Unescape(line[2..tab]), value);
    }

    static string Escape(string text) => text.Replace("\\", "\\\\").Replace("\n", "\\n").Replace("\r", "\\r").Replace("\t", "\\t");

    static string Unescape(string text)
    {
        if (!text.Contains('\\')) return text;
        var plain = new StringBuilder();
        for (var i = 0; i < text.Length; i++)
            if (text[i] != '\\' || i == text.Length - 1) plain.Append(text[i]);
            else
            {
                i++;
                plain.Append(text[i] switch { 'n' => '\n', 'r' => '\r', 't' => '\t', var other => other });
            }
        return plain.ToString();
    }
}
