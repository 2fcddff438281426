using SkiaSharp;

namespace Scamper.Engine;

/// <summary>A picture for surfaces and panels, drawn in SVG or made of pixels. Without a window only its size is read.</summary>
public sealed class Picture : Resource, IStored<Picture>
{
    const float LargeArea = 400 * 400;

    // A picture is either pixels, which are decoded when they are first shown, or a drawing.
    readonly byte[] pixelFile = [];
    readonly Drawing? drawing;

    SKBitmap? pixels;
    Texture? texture;
    float sharpness;
    bool damaged, repeats;

    Picture(byte[] pixelFile)
    {
        using var codec = SKCodec.Create(new MemoryStream(pixelFile)) ?? throw new FormatException("these bytes are no picture");
        this.pixelFile = pixelFile;
        Width = codec.Info.Width;
        Height = codec.Info.Height;
    }

    Picture(Drawing drawing)
    {
        this.drawing = drawing;
        Width = drawing.Width;
        Height = drawing.Height;
        Borders = drawing.Borders;
        // Rasterising takes a while, so the reader does it, which may work beside the game.
        if (GpuResources.Ready) pixels = Paint();
    }

    public static string Folder => "pictures";
    public static string[] Endings => [".svg", ".png"];

    /// <summary>The size in canvas units.</summary>
    public float Width { get; }

    public float Height { get; }

    /// <summary>The parts at the left, top, right and bottom that keep their size when a panel stretches the picture.</summary>
    public Vector4 Borders { get; }

    public static Picture Read(string file) =>
        file.EndsWith(".svg", StringComparison.Ordinal) ? new Picture(new Drawing(file)) : new Picture(File.ReadAllBytes(file));

    /// <summary>A picture that came from elsewhere, such as a download; none where the bytes are no picture.</summary>
    public static Picture? FromBytes(byte[] bytes)
    {
        try
        {
            return new(bytes);
        }
        catch (FormatException failure)
        {
            EngineLog.Error(failure.Message);
            return null;
        }
    }

    /// <summary>The picture as a PNG file, one pixel for each canvas unit.</summary>
    public byte[] ToPng()
    {
        using var bitmap = drawing?.Paint(1) ?? DecodePixels();
        using var encoded = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return encoded.ToArray();
    }

    /// <summary>The texture for panels. Only the window's thread may ask for it.</summary>
    internal Texture? Texture
    {
        get
        {
            texture?.Touch();
            if (damaged || texture is { Works: true } && sharpness >= Sharpness) return texture;
            try
            {
                pixels ??= Paint();
            }
            catch (Exception failure)
            {
                damaged = true;
                EngineLog.Error($"{Folder}/{Name} is damaged: {failure.Message}");
                return texture = null;
            }
            // Mipmaps would blur a squeezed nine-slice picture, and a backdrop is not minified.
            texture = new(pixels, hasMipmaps: Borders == default && !IsBackdrop);
            texture.Repeat(repeats);
            if (IsDroppedWhenIdle) GpuResources.Cache(texture);
            pixels.Dispose();
            // The bitmap came from a loader thread's arena, where nothing would use its pages again. Trimming takes too long for every picture.
            if (repeats && Width * Height >= LargeArea && drawing is not null) NativeHeap.Trim();
            pixels = null;
            return texture;
        }
    }

    /// <summary>The texture for surfaces, over which it repeats itself.</summary>
    internal Texture? Repeating
    {
        get
        {
            if (repeats) return Texture;
            repeats = true;
            Texture?.Repeat(true);
            return Texture;
        }
    }

    /// <summary>A drawing as wide as the canvas. It is never shown enlarged, so it needs no more pixels than the window has.</summary>
    bool IsBackdrop => drawing is not null && Width == Canvas.ScreenSize.X;

    /// <summary>The large pictures of panels and the roads' shadows are many, and seen few at a time. A surface's drawing stays, since
    /// rasterising it again would stall a run.</summary>
    bool IsDroppedWhenIdle => drawing is null || !repeats && Width * Height >= LargeArea;

    /// <summary>Pixels for one canvas unit: in a larger window drawings are made anew, finer.</summary>
    float Sharpness => Math.Min(Quality.Level == Quality.Lowest ? 1 : 3,
        IsBackdrop && Viewport.Scale < 1 ? MathF.Ceiling(Viewport.Scale * 4) / 4 : Math.Max(MathF.Ceiling(Viewport.Scale * 2) / 2, 1));

    /// <summary>The pixels with straight alpha, as a window system wants them.</summary>
    internal SKBitmap Unpremultiplied()
    {
        using var painted = Paint();
        var straight = new SKBitmap(painted.Info.WithAlphaType(SKAlphaType.Unpremul));
        painted.PeekPixels().ReadPixels(straight.PeekPixels());
        return straight;
    }

    SKBitmap Paint()
    {
        sharpness = drawing is not null ? Sharpness : float.MaxValue;
        return drawing?.Paint(sharpness) ?? DecodePixels();
    }

    SKBitmap DecodePixels() => SKBitmap.Decode(pixelFile, PixelsOf(Width, Height)) ?? throw new FormatException("its pixels cannot be read");

    /// <summary>The format of all pixels that become a texture.</summary>
    internal static SKImageInfo PixelsOf(float width, float height) =>
        new((int)MathF.Ceiling(width), (int)MathF.Ceiling(height), SKColorType.Rgba8888, SKAlphaType.Premul);
}
