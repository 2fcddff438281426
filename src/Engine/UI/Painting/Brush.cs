namespace Scamper.Engine;

/// <summary>The inherited paint state of a widget: transform, alpha and desaturation.</summary>
internal readonly record struct Brush(Matrix3x2 Place, float Alpha, float Grey)
{
    /// <summary>The colour with the inherited alpha, premultiplied.</summary>
    public Colour32 Tint(Colour colour)
    {
        var alpha = colour.A * Alpha;
        return new Colour(colour.R * alpha, colour.G * alpha, colour.B * alpha, alpha).ToBytes();
    }

    /// <summary>Draws a rectangle of a texture. Places count upwards, in the texture downwards from 0 to 1.</summary>
    public void Quad(Vector2 low, Vector2 high, Vector2 from, Vector2 to, Colour32 colour)
    {
        QuadBatch.Colour(colour);
        Corner(low.X, high.Y, from.X, from.Y);
        Corner(low.X, low.Y, from.X, to.Y);
        Corner(high.X, low.Y, to.X, to.Y);
        Corner(high.X, high.Y, to.X, from.Y);
    }

    void Corner(float x, float y, float u, float v) => QuadBatch.Corner(Vector2.Transform(new(x, y), Place), new(u, v), Grey);
}
