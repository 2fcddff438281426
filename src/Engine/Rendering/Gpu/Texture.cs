using Raylib_cs;
using SkiaSharp;

namespace Scamper.Engine;

/// <summary>Pixels on the graphics card, colours already multiplied by alpha: draw them
/// with <see cref="BlendMode.AlphaPremultiply"/> and tints made the same way.</summary>
internal sealed unsafe class Texture : CardObject
{
    public readonly uint Id;
    public readonly int Width, Height;

    /// <summary>Takes in a bitmap of <see cref="SKColorType.Rgba8888"/>, multiplied by alpha.</summary>
    public Texture(SKBitmap pixels)
    {
        (Width, Height) = (pixels.Width, pixels.Height);
        Id = Rlgl.LoadTexture((void*)pixels.GetPixels(), Width, Height, PixelFormat.UncompressedR8G8B8A8, 1);
        int levels;
        Rlgl.GenTextureMipmaps(Id, Width, Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST);
        Repeat(false);
    }

    /// <summary>Whether the picture goes on beyond its edges, as on a road, or keeps the colour of the edge, as a widget needs it.</summary>
    public void Repeat(bool on)
    {
        var wrap = on ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, wrap);
    }

    /// <summary>Takes every point from the full picture, also where it is squeezed. Pictures that are stretched between borders need it.</summary>
    public void StaySharp() => Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);

    internal override void Free() => Rlgl.UnloadTexture(Id);
}
