namespace Scamper.Game.Core;

/// <summary>Reads the whole numbers in texts such as "2_3000,3_5", which tables and servers use for small records.</summary>
public static class NumberText
{
    /// <summary>The whole text as an integer, or the fallback.</summary>
    public static int ToInt(string? text, int fallback = 0) => Read(text) ?? fallback;

    /// <summary>The whole text as an integer, or null.</summary>
    public static int? Read(string? text) => int.TryParse(text, out var number) ? number : null;

    /// <summary>The fields of a record; an empty text has none.</summary>
    /// <param name="fallback">What a field that is no integer counts as, so that the others keep their positions. No table has -1 as an id.</param>
    public static int[] Fields(string text, int fallback, char separator = '_') =>
        text.Length == 0 ? [] : Array.ConvertAll(text.Split(separator), field => ToInt(field, fallback));

    /// <summary>The fields of a record, with null for one that is no integer.</summary>
    public static int?[] ReadFields(string text) => Array.ConvertAll(text.Split('_'), Read);

    /// <summary>The records of a list, by their first two fields. One that has fewer counts as twice the fallback.</summary>
    public static (int Id, int Value)[] Pairs(string text, int fallback) =>
        text.Length == 0 ? [] : [.. text.Split(',').Select(entry => Fields(entry, fallback) is [var id, var value, ..] ? (id, value) : (fallback, fallback))];
}
