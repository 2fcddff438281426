using SkiaSharp;

namespace Scamper.Tests;

/// <summary>Looks at panels in the real window.</summary>
public sealed class PanelPictureTests
{
    static readonly Colour Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1), Yellow = new(1, 1, 0);

    /// <summary>The nearest plain colour at a place of the canvas.</summary>
    static Colour At(SKBitmap picture, float x, float y)
    {
        var pixel = picture.GetPixel((int)((x / 720 + 0.5f) * picture.Width), (int)((0.5f - y / 1280) * picture.Height));
        return new(pixel.Red / 128, pixel.Green / 128, pixel.Blue / 128);
    }

    static SceneObject NewCanvas()
    {
        var canvas = new SceneObject("UI");
        canvas.Add<Canvas>();
        return canvas;
    }

    static Image Box(SceneObject parent, Colour colour, float x, float y, float width, float height)
    {
        var box = new SceneObject("Box");
        box.SetParent(parent, keepWorldPose: false);
        box.LocalPosition = new(x, y, 0);
        var image = box.Add<Image>();
        (image.Colour, image.Size) = (colour, new(width, height));
        return image;
    }

    [Fact]
    public void NothingBehindAnOccluderIsDrawn()
    {
        using var window = new TestWindow(() =>
        {
            var canvas = NewCanvas();
            Box(canvas, Red, -200, 0, 100, 100);
            Box(Box(canvas, Yellow, 0, 300, 100, 100).Owner, Green, 0, -300, 100, 100).Owner.Add<Occluder>();
            Box(canvas, Blue, 200, 0, 100, 100);
        });
        var picture = window.Look();
        Assert.Equal([Colour.Black, Green, Blue], [At(picture, -200, 0), At(picture, 0, 0), At(picture, 200, 0)]);
    }

    [Fact]
    public void ModelsStandBehindAndBeforeWidgetsAndNeverInALaterPanel()
    {
        using var window = new TestWindow(() =>
        {
            var canvas = NewCanvas();
            Box(canvas, Red, 0, 0, 600, 400);
            // It reaches far towards the viewer, and still stays below what comes later.
            var model = TestWindow.Square(new(0, 0, -900), Green, 200);
            model.Owner.SetParent(canvas);
            TestWindow.Square(new(0, 60, -950), Yellow, 20).Owner.SetParent(model.Owner);
            Box(canvas, Blue, 100, 0, 100, 600);
            Box(NewCanvas(), Red, -100, 0, 100, 600);
            // To a camera of the scene this would stand near the upper edge.
            TestWindow.Square(new(0, 100, 200), Yellow, 20).Owner.SetParent(canvas);
        });
        var picture = window.Look();
        Assert.Equal([Red, Red, Green, Yellow, Blue, Red, Colour.Black],
            [At(picture, -250, 0), At(picture, -100, 0), At(picture, 0, 0), At(picture, 0, 60), At(picture, 100, 0), At(picture, 250, 0), At(picture, 0, 560)]);
    }

    [Fact]
    public void LetteringReadsFromLeftToRightInItsColoursWithItsEdge()
    {
        Label label = null!;
        using var window = new TestWindow(() =>
        {
            label = new SceneObject("Text").Add<Label>();
            label.Owner.SetParent(NewCanvas(), keepWorldPose: false);
            (label.Text, label.FontSize) = ("<color=#FF0000>L</color>口", 300);
        }, 640);
        var picture = window.Look();
        var boxes = label.BoxesOf(0, 2);
        var letter = label.BoxesOf(0, 1)[0];
        // The L has ink at its left side and at its foot, and none to the upper right.
        var (left, right) =
            (Inked(picture, letter.Low.X, (letter.Low.X + letter.High.X) / 2), Inked(picture, (letter.Low.X + letter.High.X) / 2, letter.High.X));
        Assert.Equal((Red, Red), (left.Colour, right.Colour));
        Assert.True(left.High > right.High + 80 && MathF.Abs(left.Low - right.Low) < 20);
        Assert.Equal(Colour.White, Inked(picture, letter.High.X + 10, boxes[0].High.X).Colour);

        label.Outline = Blue;
        Assert.Equal(Blue, Inked(window.Look(), letter.Low.X, letter.High.X, Blue).Colour);

        // The colour of the first ink found between two places, and how far it reaches up and down.
        static (Colour Colour, float Low, float High) Inked(SKBitmap picture, float from, float to, Colour? wanted = null)
        {
            var (low, high, colour) = (float.MaxValue, float.MinValue, Colour.Black);
            for (var x = from; x < to; x += 4)
                for (var y = -250f; y < 250; y += 4)
                {
                    var seen = At(picture, x, y);
                    if (seen == Colour.Black || wanted is not null && seen != wanted) continue;
                    (low, high, colour) = (MathF.Min(low, y), MathF.Max(high, y), seen);
                }
            return (colour, low, high);
        }
    }

    [Fact]
    public void GlyphsStayWholeWhenTheAtlasOverflows()
    {
        Label label = null!;
        using var window = new TestWindow(() =>
        {
            label = new SceneObject("Text").Add<Label>();
            label.Owner.SetParent(NewCanvas(), keepWorldPose: false);
            label.FontSize = 400;
        });
        for (var first = '一'; first < '一' + 900; first += (char)300)
        {
            label.Text = string.Concat(Enumerable.Range(first, 300).Select(letter => (char)letter));
            Assert.Equal(window.Look().Bytes, window.Look().Bytes);
        }
    }

    [Fact]
    public void FillAlphaClippingAndGreyAreSeen()
    {
        Image half = null!, faded = null!, greyed = null!;
        using var window = new TestWindow(() =>
        {
            var canvas = NewCanvas();
            half = Box(canvas, Red, 0, 300, 400, 100);
            half.Fill = 0.5f;
            faded = Box(canvas, Red, 0, 100, 400, 100);
            Box(faded.Owner, Green, 0, 0, 100, 100);
            faded.Alpha = 0;
            var area = new SceneObject("Area");
            area.SetParent(canvas, keepWorldPose: false);
            area.LocalPosition = new(0, -100, 0);
            area.Add<Widget>().Size = new(200, 100);
            area.Add<ScrollArea>();
            Box(area, Blue, 0, 0, 600, 600);
            greyed = Box(canvas, Yellow, 0, -400, 400, 100);
            greyed.Owner.Add<Button>().Enabled = false;
        });
        var picture = window.Look();
        Assert.Equal([Red, Colour.Black], [At(picture, -100, 300), At(picture, 100, 300)]);
        Assert.Equal([Colour.Black, Colour.Black], [At(picture, 0, 100), At(picture, -150, 100)]);
        Assert.Equal([Blue, Colour.Black, Colour.Black], [At(picture, 90, -60), At(picture, 110, -100), At(picture, 0, -160)]);
        Assert.Equal(Colour.White, At(picture, 0, -400));

        half.FillFrom = Sides.Top;
        picture = window.Look();
        Assert.Equal([Red, Colour.Black], [At(picture, 100, 330), At(picture, -100, 270)]);
    }

    [Fact]
    public void ADrawingTakesPartsFromTheOnesBesideIt()
    {
        const string Head = """<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100">""";
        var folder = Directory.CreateTempSubdirectory("scamper-drawings-").FullName;
        File.WriteAllText(folder + "/plain.svg", Head + """<path id="left" d="M0 0h50v100H0z"/></svg>""");
        File.WriteAllText(folder + "/dressed.svg", Head + """<use href="plain.svg#left" fill="#F00"/></svg>""");
        using var window = new TestWindow(() => Box(NewCanvas(), Colour.White, 0, 0, 400, 400).Picture = Picture.Read(folder + "/dressed.svg"));
        var picture = window.Look();
        Directory.Delete(folder, true);
        Assert.Equal([Red, Colour.Black], [At(picture, -100, 0), At(picture, 100, 0)]);
    }

    [Fact]
    public void ARollingFigureCostsNeitherMemoryNorManyCalls()
    {
        Label label = null!;
        using var window = new TestWindow(() =>
        {
            var canvas = NewCanvas();
            foreach (var name in (string[])["Kit/Pill", "Kit/ButtonGreen", "Kit/Slider"]) Content.Load<Template>(name)!.Copy(canvas);
            label = canvas.FindBelow("Text")!.Get<Label>()!;
        });
        Garbage.Ends(() =>
        {
            for (var i = 0; i < 30; i++)
            {
                label.Write($"{2000 + i} 米");
                window.Host.Step(1 / 60f);
            }
        });
        Assert.Equal("2029 米", label.Text);
        Assert.InRange(DrawList.Calls, 1, 10);
    }
}
