using SkiaSharp;

namespace Scamper.Engine;

/// <summary>The letters of the system's fonts: the one that knows Chinese, and for what it lacks whichever has it.</summary>
internal static class Typeface
{
    // Widths are measured at this size and scale with the text.
    const float MeasuredSize = 100;

    static readonly SKTypeface Main = SKFontManager.Default.MatchCharacter('中') ?? SKTypeface.Default;
    static readonly SKFont Known = new(Main);
    static readonly Dictionary<int, SKTypeface> Others = [];
    static readonly Dictionary<int, float> Widths = [];

    /// <summary>How far a letter of size 1 moves the pen.</summary>
    public static float WidthOf(int letter)
    {
        if (Widths.TryGetValue(letter, out var width)) return width;
        using var font = FontOf(letter, MeasuredSize);
        return Widths[letter] = font.MeasureText(char.ConvertFromUtf32(letter)) / MeasuredSize;
    }

    /// <summary>The font that draws a letter. The stroke is made a little bolder, as friendly lettering wants.</summary>
    public static SKFont FontOf(int letter, float size) =>
        new(Of(letter), size) { Embolden = true, Subpixel = true, LinearMetrics = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

    static SKTypeface Of(int letter)
    {
        if (Known.ContainsGlyph(letter)) return Main;
        if (!Others.TryGetValue(letter, out var other)) Others[letter] = other = SKFontManager.Default.MatchCharacter(letter) ?? Main;
        return other;
    }
}
