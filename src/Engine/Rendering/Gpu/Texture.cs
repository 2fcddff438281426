using Raylib_cs;
using SkiaSharp;

namespace Scamper.Engine;

/// <summary>A GPU texture with premultiplied alpha: draw it with <see cref="BlendMode.AlphaPremultiply"/> and premultiplied tints.</summary>
internal sealed unsafe class Texture : GpuResource
{
    public readonly uint Id;
    public readonly int Width, Height;

    /// <summary>Uploads a premultiplied bitmap of <see cref="SKColorType.Rgba8888"/>.</summary>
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

    /// <summary>Chooses the wrap mode: repeat for roads, clamp for widgets.</summary>
    public void Repeat(bool on)
    {
        var wrap = on ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, wrap);
    }

    /// <summary>Switches mipmapping off, which would blur a squeezed nine-slice picture.</summary>
    public void StaySharp() => Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);

    internal override void Free() => Rlgl.UnloadTexture(Id);
}
