using SkiaSharp;

namespace Scamper.Engine;

/// <summary>Puts screenshots side by side in one .png, each above its file's name.</summary>
public static class ContactSheet
{
    const int Width = 324, Height = 576, Gap = 8, Caption = 26;

    public static void Write(string file, string[] screenshots, int columns)
    {
        columns = Math.Min(columns, screenshots.Length);
        var rows = (screenshots.Length + columns - 1) / columns;
        using var sheet = new SKBitmap(columns * (Width + Gap) + Gap, rows * (Height + Caption + Gap) + Gap);
        using var canvas = new SKCanvas(sheet);
        using var font = Typeface.FontOf('A', Caption * 0.65f);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.Clear(new(30, 32, 44));
        foreach (var (i, screenshot) in screenshots.Index())
        {
            using var picture = SKImage.FromEncodedData(screenshot);
            var place = SKRect.Create(Gap + i % columns * (Width + Gap), Gap + i / columns * (Height + Caption + Gap), Width, Height);
            canvas.DrawImage(picture, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.DrawText(Path.GetFileNameWithoutExtension(screenshot), place.MidX, place.Bottom + Caption * 0.8f, SKTextAlign.Center, font, ink);
        }
        using var encoded = sheet.Encode(SKEncodedImageFormat.Png, 100);
        SafeFile.Write(file, encoded.ToArray());
    }
}
