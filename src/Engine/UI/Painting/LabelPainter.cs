/*
 * Draws a label in one or two passes over the same laid out letters. Glyphs come from the atlas in
 * screen pixels and are scaled back to canvas units.
 */
namespace Scamper.Engine;

/// <summary>Paints texts from the glyph atlas: first all outlines, then the glyphs over them.</summary>
internal static class LabelPainter
{
    const int SmallestLetter = 6;

    public static void Paint(Label label, in Brush brush)
    {
        if (label.Outline.A > 0) Letters(label, brush, edge: true);
        Letters(label, brush, edge: false);
    }

    static void Letters(Label label, in Brush brush, bool edge)
    {
        var fontSize = label.Layout.FontSize;
        // Rasterising at the shown size keeps letters sharp: size 32 at a viewport scale of 1.5
        // takes 48 pixel glyphs, drawn at 2/3.
        var pixels = Math.Max(SmallestLetter, (int)MathF.Round(fontSize * Viewport.Scale));
        var scale = fontSize / pixels;
        var atlas = GlyphAtlas.Current;
        if (label.IsCounter) atlas.PrepareDigits(pixels, edge);
        var ink = brush.Tint(edge ? label.Outline : label.Colour);
        foreach (ref readonly var letter in label.Layout.Letters)
        {
            if (letter.Code <= ' ') continue;
            var glyph = atlas.Get(letter.Code, pixels, edge);
            QuadBatch.Bind(atlas.Id);
            // From the lower left corner up to the baseline, then to the glyph's upper left; its
            // start counts downwards, hence the minus.
            var upperLeft = label.CornerOf(letter) + new Vector2(0, TextLayout.Baseline * fontSize) + new Vector2(glyph.Start.X, -glyph.Start.Y) * scale;
            var size = glyph.Size * scale;
            // A letter's own colour never reaches its outline.
            var colour = !edge && letter.Colour is { } own ? brush.Tint(own) : ink;
            brush.Quad(upperLeft - new Vector2(0, size.Y), upperLeft + new Vector2(size.X, 0), glyph.From, glyph.To, colour);
        }
    }
}
