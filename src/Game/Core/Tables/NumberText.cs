namespace Scamper.Game.Core;

/// <summary>Reads the numbers in texts such as "1_2_100", which tables and servers use for small records.</summary>
public static class NumberText
{
    /// <summary>The whole text as an integer, or the fallback.</summary>
    public static int ToInt(string? text, int fallback = 0) => Read(text) ?? fallback;

    /// <summary>The whole text as an integer, or null.</summary>
    public static int? Read(string? text) => int.TryParse(text, out var number) ? number : null;

    /// <summary>The fields between underscores. A field that is no integer counts as 0.</summary>
    public static int[] Fields(string text) => Array.ConvertAll(text.Split('_'), field => ToInt(field));

    /// <summary>The same, with null for a field that is no integer.</summary>
    public static int?[] ReadFields(string text) => Array.ConvertAll(text.Split('_'), Read);
}
