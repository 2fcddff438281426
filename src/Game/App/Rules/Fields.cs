using System.Globalization;

namespace Scamper.Game.App;

/// <summary>Reads the texts of fields joined by "_" that the server, the scene and the stored settings hold.</summary>
public static class Fields
{
    /// <summary>Each field as a whole number; null for a field that is none.</summary>
    public static int?[] Numbers(string text) => Array.ConvertAll(text.Split('_'), Number);

    public static int? Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
}
