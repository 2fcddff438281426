using System.Collections.Concurrent;
using SkiaSharp;

namespace Scamper.Engine;

/// <summary>The letters of the system's fonts: the one that knows Chinese, and for what it lacks whichever has it.</summary>
internal static class Typeface
{
    // Widths are measured at this size and scale with the text.
    const float MeasuredSize = 100;

    static readonly SKTypeface Main = SKFontManager.Default.MatchCharacter('中') ?? SKTypeface.Default;
    static readonly SKFont Known = new(Main);
    // Panels that are read beside the game are measured, too.
    static readonly ConcurrentDictionary<int, SKTypeface> Others = [];
    static readonly ConcurrentDictionary<int, float> Widths = [];

    /// <summary>How far a letter of size 1 moves the pen.</summary>
    public static float WidthOf(int letter) => Widths.GetOrAdd(letter, static letter =>
    {
        using var font = FontOf(letter, MeasuredSize);
        return font.MeasureText(char.ConvertFromUtf32(letter)) / MeasuredSize;
    });

    /// <summary>The font that draws a letter. The stroke is made a little bolder, as friendly lettering wants.</summary>
    public static SKFont FontOf(int letter, float size) =>
        new(Of(letter), size) { Embolden = true, Subpixel = true, LinearMetrics = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

    static SKTypeface Of(int letter) =>
        Known.ContainsGlyph(letter) ? Main : Others.GetOrAdd(letter, static letter => SKFontManager.Default.MatchCharacter(letter) ?? Main);
}
