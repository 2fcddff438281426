namespace Scamper.Phone;

/// <summary>What a page says. A name in braces stands for a value that the service fills in, such as {uid}.</summary>
public sealed record PageText
{
    public required string Title { get; init; }

    /// <summary>A large line between the title and the text, such as a price.</summary>
    public string Headline { get; init; } = "";

    public required string[] Text { get; init; }

    /// <summary>The blue button. Without one, the closing button is blue.</summary>
    public PageButton? Button { get; init; }

    public string Close { get; init; } = "关闭";

    internal PageText Filled(IEnumerable<(string Name, object? Value)> values)
    {
        return this with { Title = Fill(Title), Headline = Fill(Headline), Text = Array.ConvertAll(Text, Fill) };

        string Fill(string text) => values.Aggregate(text, (filled, value) => filled.Replace($"{{{value.Name}}}", $"{value.Value}"));
    }
}

/// <param name="Message">The method of the game that a press calls, if any.</param>
/// <param name="Data">The text that it is given.</param>
public sealed record PageButton(string Text, string Message = "", string Data = "");
