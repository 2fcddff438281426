/*
 * Turns an image's extent, fill and borders into textured quads for the quad batch. Paint settles
 * the drawn size, then hands over to NineSlice for a picture with borders or to Plain for the
 * rest. Both take the filled part from Shown, in shares with y down, while positions are centred
 * on the widget with y up. A picture whose texture is null draws nothing.
 */
namespace Scamper.Engine;

/// <summary>Paints pictures: whole, partly filled, or as a nine-slice.</summary>
internal static class ImagePainter
{
    public static void Paint(Image image, in Brush brush)
    {
        var size = image.Extent;
        if (image.Fill <= 0 || size.X <= 0 || size.Y <= 0) return;
        // The smaller ratio wins: a 200 by 100 picture in a 100 by 100 widget is drawn 100 by 50.
        if (image is { KeepShape: true, Picture: { Width: var width, Height: var height } })
            size = new Vector2(width, height) * MathF.Min(size.X / width, size.Y / height);
        if (image.Picture is { Borders: var borders } && borders != default) NineSlice(image, size, brush);
        else Plain(image, size, brush);
    }

    static void Plain(Image image, Vector2 size, in Brush brush)
    {
        var (from, to) = Shown(image);
        if (image.Picture is not { } picture) QuadBatch.Bind(QuadBatch.White);
        else if (picture.Texture is { } texture) QuadBatch.Bind(texture.Id);
        else return;
        // Flips y, since shares count downwards. A quarter filled from the left at 100 by 40 spans
        // x -50 to -25.
        var up = new Vector2(1, -1);
        Vector2 upperLeft = (from - new Vector2(0.5f)) * size * up, lowerRight = (to - new Vector2(0.5f)) * size * up;
        brush.Quad(new(upperLeft.X, lowerRight.Y), new(lowerRight.X, upperLeft.Y), from, to, brush.Tint(image.Colour));
    }

    /// <summary>The part of the picture that is filled, from above.</summary>
    static (Vector2 From, Vector2 To) Shown(Image image)
    {
        // Only the upper end needs a limit, because Paint has already returned for zero or less.
        var fill = Math.Min(1, image.Fill);
        return image.FillFrom switch
        {
            Sides.Right => (new(1 - fill, 0), Vector2.One),
            Sides.Top => (default, new(1, fill)),
            Sides.Bottom => (new(0, 1 - fill), Vector2.One),
            _ => (default, new(fill, 1)),
        };
    }

    static void NineSlice(Image image, Vector2 size, in Brush brush)
    {
        var picture = image.Picture!;
        if (picture.Texture is not { } texture) return;
        QuadBatch.Bind(texture.Id);
        var (left, top, right, bottom) = (picture.Borders.X, picture.Borders.Y, picture.Borders.Z, picture.Borders.W);
        var low = -size / 2;
        if (image.Fill < 1)
        {
            // A bar that is not full is shorter, but keeps its round ends.
            var (from, to) = Shown(image);
            // Neither side gets shorter than the bar's smaller side: 200 by 20 at 0.05 becomes 20
            // by 20, not 10 by 20.
            var part = Vector2.Min(size, Vector2.Max((to - from) * size, new(Math.Min(size.X, size.Y))));
            // The low corner is lower left, so only filling from the right or top must move it.
            if (image.FillFrom == Sides.Right) low.X += size.X - part.X;
            if (image.FillFrom == Sides.Top) low.Y += size.Y - part.Y;
            size = part;
        }
        Span<(float At, float In)> columns = stackalloc (float, float)[4], rows = stackalloc (float, float)[4];
        // Where there is no room for the borders they all shrink, so that round corners stay round.
        var scale = Math.Min(1, Math.Min(size.X / (left + right), size.Y / (top + bottom)));
        Lines(columns, low.X, size.X, picture.Width, left, right, scale);
        // Rows run upwards, so the bottom border comes first and the texture's y is turned round
        // below.
        Lines(rows, low.Y, size.Y, picture.Height, bottom, top, scale);
        var colour = brush.Tint(image.Colour);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                brush.Quad(
                    new(columns[column].At, rows[row].At), new(columns[column + 1].At, rows[row + 1].At),
                    new(columns[column].In, 1 - rows[row + 1].In), new(columns[column + 1].In, 1 - rows[row].In), colour);
    }

    /// <summary>The slice lines along one axis: their positions and texture coordinates.</summary>
    static void Lines(Span<(float At, float In)> lines, float start, float length, float whole, float first, float last, float scale)
    {
        // Only positions are scaled; the texture lines stay at the full borders, so shrunken
        // corners still show their whole art.
        lines[0] = (start, 0);
        lines[1] = (start + first * scale, first / whole);
        lines[2] = (start + length - last * scale, 1 - last / whole);
        lines[3] = (start + length, 1);
    }
}
