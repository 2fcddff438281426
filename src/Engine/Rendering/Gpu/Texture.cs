using Raylib_cs;
using SkiaSharp;

namespace Scamper.Engine;

/// <summary>A GPU texture with premultiplied alpha: draw it with <see cref="BlendMode.AlphaPremultiply"/> and premultiplied tints.</summary>
internal sealed unsafe class Texture : GpuResource
{
    public readonly uint Id;
    public readonly int Width, Height;

    /// <summary>Uploads a premultiplied bitmap of <see cref="SKColorType.Rgba8888"/>.</summary>
    public Texture(SKBitmap pixels, bool hasMipmaps)
    {
        (Width, Height) = (pixels.Width, pixels.Height);
        Id = Rlgl.LoadTexture((void*)pixels.GetPixels(), Width, Height, PixelFormat.UncompressedR8G8B8A8, 1);
        int levels;
        if (hasMipmaps) Rlgl.GenTextureMipmaps(Id, Width, Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, hasMipmaps ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        Repeat(false);
    }

    /// <summary>Chooses the wrap mode: repeat for roads, clamp for widgets.</summary>
    public void Repeat(bool on)
    {
        var wrap = on ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, wrap);
    }

    internal override void Free() => Rlgl.UnloadTexture(Id);
}
