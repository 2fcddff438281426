namespace Scamper.Game.Track;

/// <summary>A part of a texture, from its left to its right side and from its top to its bottom.</summary>
public readonly record struct TextureArea(float uFrom, float uTo, float vFrom, float vTo)
{
    public static readonly TextureArea Whole = new(0, 1, 1, 0);

    /// <summary>A place in it, both ways from 0 to 1.</summary>
    public Vector2 At(float across, float down) => new(Maths.Lerp(uFrom, uTo, across), Maths.Lerp(vFrom, vTo, down));
}
