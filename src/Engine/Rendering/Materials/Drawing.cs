using System.Globalization;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace Scamper.Engine;

/// <summary>An SVG file, which can be rasterised as finely as it is shown.</summary>
internal sealed class Drawing
{
    readonly byte[] file;

    // References to other files are resolved against it.
    readonly Uri location;

    public Drawing(string path)
    {
        file = File.ReadAllBytes(path);
        location = new(Path.GetFullPath(path));
        using var reader = XmlReader.Create(new MemoryStream(file), new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null });
        reader.MoveToContent();
        var box = (reader.GetAttribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        Width = Length("width", 2);
        Height = Length("height", 3);
        if (reader.GetAttribute("data-borders") is { } borders) Borders = Values.Parse<Vector4>(borders);
        // The whole file is read, so that a headless game notices a damaged one too.
        while (reader.Read()) { }

        // A size in millimetres or percent falls back to the view box.
        float Length(string name, int placeInBox) =>
            Number(reader.GetAttribute(name)?.Replace("px", "")) ?? Number(box.ElementAtOrDefault(placeInBox))
            ?? throw new FormatException($"the drawing has no {name}");

        static float? Number(string? text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) && number > 0 ? number : null;
    }

    /// <summary>The size in canvas units.</summary>
    public float Width { get; }

    public float Height { get; }

    /// <summary>See <see cref="Picture.Borders"/>. The attribute "data-borders" of the root names them: one number for all four, or each by itself.</summary>
    public Vector4 Borders { get; }

    /// <param name="scale">Pixels for one canvas unit.</param>
    public SKBitmap Paint(float scale)
    {
        using var svg = new SKSvg();
        using var stream = new MemoryStream(file);
        var picture = svg.Load(stream, null, location) ?? throw new FormatException("it cannot be drawn");
        var bitmap = new SKBitmap(Picture.PixelsOf(Width * scale, Height * scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(bitmap.Width / picture.CullRect.Width, bitmap.Height / picture.CullRect.Height);
        canvas.DrawPicture(picture);
        return bitmap;
    }
}
