using System.Runtime.CompilerServices;
using Raylib_cs;
using SkiaSharp;

namespace Scamper.Engine;

/// <summary>The glyph atlas. Each glyph is rasterised once per size; a full atlas is cleared.</summary>
internal sealed unsafe class GlyphAtlas : GpuResource
{
    const int Side = 2048;

    // The outline's width and its drop shadow, as shares of the font size.
    const float EdgeWidth = 0.085f, EdgeDrop = 0.06f;

    static GlyphAtlas? current;

    readonly Dictionary<(int Letter, int Size, bool Edge), Glyph> glyphs = [];
    readonly HashSet<(int Size, bool Edge)> withDigits = [];
    int x, y, rowHeight;

    GlyphAtlas() => Id = Rlgl.LoadTexture(null, Side, Side, PixelFormat.UncompressedGrayAlpha, 1);

    public uint Id { get; }

    public static GlyphAtlas Current => current is { Works: true } ? current : current = new();

    /// <param name="Start">The upper left corner from the start of the letter on its line, in pixels, y down.</param>
    /// <param name="From">The upper left corner in the texture, from 0 to 1.</param>
    public readonly record struct Glyph(Vector2 Start, Vector2 Size, Vector2 From, Vector2 To);

    /// <summary>A glyph at a size in pixels, or its outline.</summary>
    public Glyph Get(int letter, int size, bool edge)
    {
        if (glyphs.TryGetValue((letter, size, edge), out var glyph)) return glyph;
        using var font = Typeface.FontOf(letter, size);
        var text = char.ConvertFromUtf32(letter);
        font.MeasureText(text, out var bounds);
        var (width, drop) = edge ? (size * EdgeWidth, (int)MathF.Round(size * EdgeDrop)) : (0, 0);
        bounds.Inflate(width + 1, width + 1);
        var (left, top) = ((int)MathF.Floor(bounds.Left), (int)MathF.Floor(bounds.Top));
        var (wide, high) = ((int)MathF.Ceiling(bounds.Right) - left, (int)MathF.Ceiling(bounds.Bottom) + drop - top);

        using var bitmap = new SKBitmap(new SKImageInfo(wide, high, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeWidth = width * 2, StrokeJoin = SKStrokeJoin.Round })
        {
            paint.Style = edge ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            canvas.Clear();
            canvas.DrawText(text, -left, -top, SKTextAlign.Left, font, paint);
        }
        var (atX, atY) = Place(wide, high);
        Upload(bitmap, drop, atX, atY);
        // The texture coordinates are inset by half a texel, so that neighbours do not bleed in.
        Vector2 half = new(0.5f), from = new Vector2(atX, atY) + half, shown = new(wide - 1, high - 1);
        return glyphs[(letter, size, edge)] = new(new Vector2(left, top) + half, shown, from / Side, (from + shown) / Side);
    }

    /// <summary>Rasterises and measures all digits of a size at once, so that a running figure allocates nothing later.</summary>
    public void PrepareDigits(int size, bool edge)
    {
        if (!withDigits.Add((size, edge))) return;
        for (var digit = '0'; digit <= '9'; digit++)
        {
            Get(digit, size, edge);
            Typeface.WidthOf(digit);
        }
    }

    (int X, int Y) Place(int width, int height)
    {
        if (x + width > Side)
        {
            x = 0;
            y += rowHeight;
            rowHeight = 0;
        }
        if (y + height > Side)
        {
            // Quads that use the old glyphs are drawn before the atlas is cleared.
            QuadBatch.Flush();
            glyphs.Clear();
            withDigits.Clear();
            x = 0;
            y = 0;
            rowHeight = 0;
        }
        var place = (x, y);
        x += width;
        rowHeight = Math.Max(rowHeight, height);
        return place;
    }

    /// <param name="drop">How many pixels the glyph is smeared downwards.</param>
    // Compiled optimised at once: a first panel uploads a hundred glyphs, and tiered compilation would stall it.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Upload(SKBitmap bitmap, int drop, int atX, int atY)
    {
        var pixels = new byte[bitmap.Width * bitmap.Height * 2];
        var from = (byte*)bitmap.GetPixels();
        for (int row = 0, to = 0; row < bitmap.Height; row++)
            for (var column = 0; column < bitmap.Width; column++)
            {
                byte ink = 0;
                for (var above = Math.Max(0, row - drop); above <= row; above++) ink = Math.Max(ink, from[above * bitmap.RowBytes + column]);
                // White, premultiplied by alpha.
                pixels[to++] = pixels[to++] = ink;
            }
        fixed (byte* start = pixels) Rlgl.UpdateTexture(Id, atX, atY, bitmap.Width, bitmap.Height, PixelFormat.UncompressedGrayAlpha, start);
    }

    internal override void Free() => Rlgl.UnloadTexture(Id);
}
