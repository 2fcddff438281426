/*
 * Loads SVG pictures, a PNG and XML materials from files that the test game is given as text, and
 * checks sizes, shader values and the errors reported for bad input. Content.Load finds them by
 * bare name, and a failed load returns null and leaves a line in game.Errors. The good files are
 * therefore checked before the damaged ones.
 */
using System.Text;

namespace Scamper.Tests;

/// <summary>Pictures and materials as files, without a window.</summary>
public sealed class PictureTests : IDisposable
{
    /// <summary>A PNG file with a single pixel.</summary>
    public static readonly byte[] Pixel =
        Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==");

    readonly TestGame game = new(
        ("pictures/sized.svg", """<svg xmlns="http://www.w3.org/2000/svg" width="120px" height="60" viewBox="0 0 12 6"/>"""),
        ("pictures/boxed.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 12.5,6"/>"""),
        ("pictures/drawn.svg", """<svg xmlns="http://www.w3.org/2000/svg" width="16.9mm" height="100%" viewBox="0 0 64 32"/>"""),
        ("pictures/cut.svg", """<svg width="1" height="1"><g>"""),
        ("shaders/water.glsl", "uniform vec4 _WaveOffset;\nuniform float _Alpha; // 0.75\n"),
        ("materials/river.xml", """<Material Picture="sized" Shader="water" Queue="3100" Tint="#FF0000" _WaveOffset="1 2 0 0"/>"""),
        ("materials/wrong.xml", """<Material Colour="#FF0000"/>"""));

    public void Dispose() => game.Dispose();

    [Fact]
    public void SizesAreKnownAndDamagedPicturesAreNone()
    {
        Picture sized = Content.Load<Picture>("sized")!, boxed = Content.Load<Picture>("boxed")!;
        // Without width and height the size comes from the viewBox, whose numbers may be parted by
        // a comma as well as by spaces.
        Assert.Equal((120, 60, 12.5f, 6), (sized.Width, sized.Height, boxed.Width, boxed.Height));
        // Millimetres and percentages are passed over for the viewBox, 64 by 32. A failed load
        // gives (0, 0) here, so the comparison fails instead of throwing.
        Assert.Equal((64, 32), Content.Load<Picture>("drawn") is { } drawn ? (drawn.Width, drawn.Height) : default);
        Assert.Equal(1, Picture.FromBytes(Pixel)!.Width);
        Assert.Empty(game.Errors);

        Assert.Null(Content.Load<Picture>("cut"));
        Assert.Null(Picture.FromBytes(Encoding.UTF8.GetBytes("<html>")));
        Assert.Contains(game.Errors, error => error.Contains("cut.svg is damaged"));
    }

    [Fact]
    public void AMaterialKnowsWhatItsShaderAsksFor()
    {
        var river = Content.Load<Material>("river")!;
        Assert.Equal(("sized", 3100, new Colour(1, 0, 0)), (river.Picture!.Name, river.Queue, river.Tint));
        // Has answers for the uniforms the shader declares, whether or not the material sets them:
        // _Alpha is missing from river.xml.
        Assert.Equal((true, true, false), (river.Has("_Alpha"), river.Has("_WaveOffset"), river.Has("_LightAngle")));
        // The 0.75 stands in the shader's comment behind the uniform, which serves as its default.
        Assert.Equal((new(1, 2, 0, 0), 0.75f), (river.Get("_WaveOffset"), river.Get("_Alpha").X));

        var copy = river.Clone();
        // A clone holds its own values, so setting one must leave the material it came from
        // unchanged.
        copy.Set("_Alpha", 0.5f);
        Assert.Equal((0.5f, 0.75f), (copy.Get("_Alpha").X, river.Get("_Alpha").X));

        Assert.Null(Content.Load<Material>("wrong"));
        Assert.Contains(game.Errors, error => error.Contains("has no \"Colour\""));
    }
}
