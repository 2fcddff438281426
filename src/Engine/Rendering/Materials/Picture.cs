using System.Globalization;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace Scamper.Engine;

/// <summary>A picture for surfaces and panels, drawn in SVG or made of pixels. Without a window only its size is read.</summary>
public sealed class Picture : Resource, IStored<Picture>
{
    const float LargeArea = 400 * 400;

    readonly byte[] file;

    // The location of an SVG, against which its references to other files are resolved.
    readonly Uri? drawing;

    SKBitmap? pixels;
    Texture? texture;
    float sharpness;
    bool damaged, repeats;

    Picture(byte[] file, Uri? drawing)
    {
        (this.file, this.drawing) = (file, drawing);
        (Width, Height, Borders) = drawing is not null ? MeasuresOfDrawing(file) : SizeOfPixels(file);
        // Rasterising a drawing takes a while, so the reader does it, which may work beside the game. Pixels are decoded when first shown.
        if (GpuResources.Ready && drawing is not null) pixels = Paint();
    }

    public static string Folder => "pictures";
    public static string[] Endings => [".svg", ".png"];

    /// <summary>The size in canvas units.</summary>
    public float Width { get; }

    public float Height { get; }

    /// <summary>The parts at the left, top, right and bottom that keep their size when a panel stretches the picture.
    /// A drawing names them in the attribute "data-borders" of its root, one number for all four or each by itself.</summary>
    public Vector4 Borders { get; }

    public static Picture Read(string file) =>
        new(File.ReadAllBytes(file), file.EndsWith(".svg", StringComparison.Ordinal) ? new(Path.GetFullPath(file)) : null);

    /// <summary>A picture that came from elsewhere, such as a download; none where the bytes are no picture.</summary>
    public static Picture? FromBytes(byte[] bytes)
    {
        try
        {
            return new(bytes, null);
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
        using var bitmap = drawing is not null ? PaintDrawing(1) : PaintPixels();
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
        return drawing is not null ? PaintDrawing(sharpness) : PaintPixels();
    }

    SKBitmap PaintPixels() =>
        SKBitmap.Decode(file, Pixels(Width, Height)) ?? throw new FormatException("its pixels cannot be read");

    SKBitmap PaintDrawing(float scale)
    {
        using var svg = new SKSvg();
        using var stream = new MemoryStream(file);
        var picture = svg.Load(stream, null, drawing) ?? throw new FormatException("it cannot be drawn");
        var bitmap = new SKBitmap(Pixels(Width * scale, Height * scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(bitmap.Width / picture.CullRect.Width, bitmap.Height / picture.CullRect.Height);
        canvas.DrawPicture(picture);
        return bitmap;
    }

    static SKImageInfo Pixels(float width, float height) =>
        new((int)MathF.Ceiling(width), (int)MathF.Ceiling(height), SKColorType.Rgba8888, SKAlphaType.Premul);

    static (float, float, Vector4) SizeOfPixels(byte[] file)
    {
        using var codec = SKCodec.Create(new MemoryStream(file)) ?? throw new FormatException("these bytes are no picture");
        return (codec.Info.Width, codec.Info.Height, default);
    }

    static (float, float, Vector4) MeasuresOfDrawing(byte[] file)
    {
        using var reader = XmlReader.Create(new MemoryStream(file), new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null });
        reader.MoveToContent();
        var box = (reader.GetAttribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var borders = reader.GetAttribute("data-borders") is { } text ? Values.Parse<Vector4>(text) : default;
        var (width, height) = (Length("width", 2), Length("height", 3));
        // The whole file is read, so that a headless game notices a damaged one too.
        while (reader.Read()) { }
        return (width, height, borders);

        // A size in millimetres or percent falls back to the view box.
        float Length(string name, int placeInBox) =>
            Number(reader.GetAttribute(name)?.Replace("px", "")) ?? Number(box.ElementAtOrDefault(placeInBox))
            ?? throw new FormatException($"the drawing has no {name}");

        static float? Number(string? text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) && number > 0 ? number : null;
    }
}
