namespace Scamper.Game.Core;

/// <summary>Parses table columns that hold several whole numbers.</summary>
public static class NumberList
{
    /// <summary>A piece that is no number reads as -1, which no table has as an id, so the other entries keep their positions.</summary>
    public static int[] Parse(string text, char separator) => text.Length == 0 ? [] : [.. text.Split(separator).Select(piece => NumberText.ToInt(piece, -1))];

    /// <summary>Parses entries such as "2_3000,3_5". An entry without a second number has -1 there.</summary>
    public static (int Id, int Value)[] ParsePairs(string text) =>
        text.Length == 0 ? [] : [.. text.Split(',').Select(entry => Parse(entry, '_') is [var id, var value, ..] ? (id, value) : (-1, -1))];
}
