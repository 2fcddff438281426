namespace Scamper.Engine;

/// <summary>What a template passes on to one that it contains. It fills the blanks there: <c>{name}</c>, or <c>{name=default}</c>.</summary>
internal sealed class TemplateValues(Dictionary<string, string> values)
{
    public static readonly TemplateValues None = new([]);

    public string Fill(string text)
    {
        for (var open = text.IndexOf('{'); open >= 0; open = text.IndexOf('{', open))
        {
            var close = text.IndexOf('}', open);
            if (close < 0) break;
            // {0} belongs to a text that the game formats.
            if (char.IsAsciiDigit(text[open + 1]))
            {
                open = close;
                continue;
            }
            var (name, fallback) = text[(open + 1)..close].Split('=', 2) is [var n, var f] ? (n, f) : (text[(open + 1)..close], "");
            var value = values.GetValueOrDefault(name, fallback);
            text = text[..open] + value + text[(close + 1)..];
            open += value.Length;
        }
        return text;
    }
}
