using SkiaSharp;

namespace Scamper.Tests;

/// <summary>Looks at what the window really shows.</summary>
public sealed class WindowTests
{
    static readonly Colour Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1), Yellow = new(1, 1, 0);

    /// <summary>The nearest plain colour at a place in the picture, from 0, left and top, to 1.</summary>
    static Colour At(SKBitmap picture, float x, float y)
    {
        var pixel = picture.GetPixel((int)(x * picture.Width), (int)(y * picture.Height));
        return new(pixel.Red / 128, pixel.Green / 128, pixel.Blue / 128);
    }

    [Fact]
    public void RightIsRightUpIsUpAndNearHidesFar()
    {
        using var window = new TestWindow(() =>
        {
            TestWindow.Square(new(3, 0, 20), Red);
            TestWindow.Square(new(-3, 0, 20), Green);
            TestWindow.Square(new(0, 6, 20), Blue);
            TestWindow.Square(new(0, 0, 30), Green, 1.4f);
            TestWindow.Square(new(0, 0, 25), Yellow);
            TestWindow.Square(new(0, -6, -20), Blue);
        });
        var picture = window.Look();
        foreach (var (place, colour) in (ReadOnlySpan<(Vector3, Colour)>)
            [(new(3, 0, 20), Red), (new(-3, 0, 20), Green), (new(0, 6, 20), Blue), (new(0, 0, 25), Yellow), (new(0, -6, 20), Colour.Black)])
        {
            var seen = window.Camera.ToViewport(place);
            Assert.Equal(colour, At(picture, seen.X, 1 - seen.Y));
        }
        Assert.True(window.Camera.ToViewport(new(3, 0, 20)).X > 0.5f);

        // Turned to the right, the camera has what was on the right before it.
        window.Camera.Owner.LocalAngles = new(0, MathF.Atan2(3, 20) / Maths.Radians, 0);
        Assert.Equal(Red, At(window.Look(), 0.5f, 0.5f));
    }

    /// <summary>A wall, 30 away, fades evenly as the subject goes on behind it. It stays whole where it hides nothing.</summary>
    [Fact]
    public void WhatStandsBeforeTheSubjectFadesAsAWhole()
    {
        using var window = new TestWindow(() => TestWindow.Square(new(0, 0, 30), Red, 12));
        Assert.Equal((255, 255), RedFor(null));
        Assert.Equal((255, 255), RedFor(new(0, 0, 20)));
        Assert.Equal((255, 255), RedFor(new(60, 0, 60)));
        Assert.Equal((0, 0), RedFor(new(0, 0, 60)));
        var (middle, above) = RedFor(new(0, 0, 40));
        Assert.InRange(middle, 110, 145);
        Assert.Equal(middle, above);

        (int Middle, int Above) RedFor(Vector3? subject)
        {
            window.Camera.Subject = subject;
            var picture = window.Look();
            return (picture.GetPixel(picture.Width / 2, picture.Height / 2).Red, picture.GetPixel(picture.Width / 2, picture.Height / 4).Red);
        }
    }

    /// <summary>A slope that is flattened to almost nothing is lit like the floor, not like the slope that it was.</summary>
    [Fact]
    public void NormalsFollowUnevenScale()
    {
        using var window = new TestWindow(() =>
        {
            foreach (var (x, pitch) in (ReadOnlySpan<(float, float)>)[(-3, 90), (3, 30)])
            {
                var flattened = new SceneObject("flattened") { LocalPosition = new(x, -10, 30), LocalScale = new(2, 0.01f, 12) };
                var mesh = Quad.Mesh.Clone();
                for (var i = 0; i < mesh.Positions.Count; i++) mesh.Positions[i] = Maths.Euler(pitch, 0, 0).Turn(mesh.Positions[i]);
                mesh.RecalculateNormals();
                mesh.Changed();
                var view = flattened.Add<MeshView>();
                (view.Mesh, view.Material) = (mesh, new() { Tint = new(0.6f, 0.6f, 0.6f) });
            }
            Atmosphere.Current.Sun = Maths.Up;
        });
        var picture = window.Look();
        var (floor, slope) = (RedAt(-3), RedAt(3));
        Assert.InRange(floor, 100, 255);
        Assert.InRange(slope - floor, -3, 3);

        int RedAt(float x)
        {
            var seen = window.Camera.ToViewport(new(x, -10, 30));
            return picture.GetPixel((int)(seen.X * picture.Width), (int)((1 - seen.Y) * picture.Height)).Red;
        }
    }

    [Fact]
    public void LetteringReadsAsItWasDrawnOnSurfacesAndOnTheScreen()
    {
        const string Corners = """
            <svg xmlns="http://www.w3.org/2000/svg" width="40" height="40">
              <path fill="#f00" d="M0 0h20v20H0z"/><path fill="#0f0" d="M20 0h20v20H20z"/>
              <path fill="#00f" d="M0 20h20v20H0z"/><path fill="#ff0" d="M20 20h20v20H20z"/>
            </svg>
            """;
        MeshView board = null!;
        ScreenTint sheet = null!;
        using var window = new TestWindow(() =>
        {
            var file = Path.Combine(Folders.Data, "corners.svg");
            File.WriteAllText(file, Corners);
            var drawing = Picture.Read(file);
            board = TestWindow.Square(new(0, 0, 5), Colour.White);
            board.Material!.Picture = drawing;
            sheet = new SceneObject("sheet").Add<ScreenTint>();
            (sheet.Picture, sheet.Enabled) = (drawing, false);
            sheet.Colour = Colour.White;
        });
        Check(window.Look());

        // Moved by half a picture to the right, it begins again at its left edge.
        board.Material!.Offset = new(0.5f, 0);
        Assert.Equal(Green, At(window.Look(), 0.4f, 0.45f));

        sheet.Enabled = true;
        Check(window.Look());

        static void Check(SKBitmap picture) =>
            Assert.Equal([Red, Green, Blue, Yellow], [At(picture, 0.4f, 0.45f), At(picture, 0.6f, 0.45f), At(picture, 0.4f, 0.55f), At(picture, 0.6f, 0.55f)]);
    }

    /// <summary>The parts of a thing stand a little off the steps that a position knows out there.</summary>
    [Fact]
    public void FarOutThePictureIsTheSame()
    {
        SceneObject world = null!;
        using var window = new TestWindow(() =>
        {
            world = new SceneObject("world");
            for (var i = 0; i < 20; i++)
                TestWindow.Square(new(i % 5 * 1.013f - 2, i / 5 * 1.017f - 2, 12 + i * 0.0113f), i % 2 == 0 ? Red : Blue, 0.4f)
                    .Owner.SetParent(world, keepWorldPose: false);
        });
        var near = window.Look();
        world.Position = window.Camera.Owner.Position = new(0, 0, 400_000);
        Assert.Equal(near.Bytes, window.Look().Bytes);
    }

    [Fact]
    public void AMeshThatChangesLeavesTheOthersAsTheyAre()
    {
        Mesh changing = null!;
        using var window = new TestWindow(() =>
        {
            TestWindow.Square(new(0, 0, 20), Red);
            var other = TestWindow.Square(new(3, 0, 20), Green);
            other.Mesh = changing = Quad.Mesh.Clone();
        });
        window.Look();
        for (var i = 0; i < changing.Triangles.Count; i++) changing.Triangles[i] = 0;
        changing.Changed();
        window.Look();
        var picture = window.Look();
        Assert.Equal(Red, At(picture, 0.5f, 0.5f));
        Assert.Equal(Colour.Black, At(picture, window.Camera.ToViewport(new(3, 0, 20)).X, 0.5f));
    }

    [Fact]
    public void AnIdleMeshGivesUpItsBufferAndIsDrawnAgain()
    {
        MeshView idle = null!, shown = null!;
        using var window = new TestWindow(() =>
        {
            (idle, shown) = (TestWindow.Square(new(0, 0, 20), Red), TestWindow.Square(new(3, 0, 20), Green));
            idle.Mesh = Quad.Mesh.Clone();
        });
        window.Look();
        var (dropped, kept) = (idle.Mesh!.Buffer!, shown.Mesh!.Buffer!);
        idle.Owner.Active = false;
        for (var frame = 0; frame <= GpuResources.IdleFrames; frame++)
            if (frame % 100 == 0) window.Look();
            else window.Host.Skip();
        Assert.Equal((false, true), (dropped.Works, kept.Works));
        idle.Owner.Active = true;
        Assert.Equal(Red, At(window.Look(), 0.5f, 0.5f));
    }

    [Fact]
    public void EqualMeshesAreInstancedAndASteadyFrameAllocatesNothing()
    {
        MeshView[] things = [];
        using var window = new TestWindow(() =>
        {
            var shared = new Material();
            things = [.. Enumerable.Range(0, 300).Select(i => TestWindow.Square(new(i % 20 - 10, i / 20 - 7, 40), Red, 0.3f))];
            foreach (var thing in things) thing.Material = shared;
            var sparks = new SceneObject("sparks") { LocalPosition = new(0, 0, 20) }.Add<Particles>();
            (sparks.Looping, sparks.Rate) = (true, 60);
            things[0].Owner.Add<ContactShadow>();
        });
        Garbage.Ends(() =>
        {
            for (var i = 0; i < 30; i++) window.Host.Step(1 / 60f);
        });
        Assert.Equal(3, DrawList.Calls);

        things[7].OwnMaterial.Alpha = 0.5f;
        window.Host.Step(1 / 60f);
        Assert.Equal(4, DrawList.Calls);
        Assert.Equal(1, things[8].Material!.Alpha);
    }

    [Fact]
    public void SeveralCamerasDrawInTheirOrderEachInItsPlace()
    {
        using var window = new TestWindow(() =>
        {
            TestWindow.Square(new(0, 0, 10), Red, 20);
            TestWindow.Square(new(0, 0, 5), Green, 20).Owner.Layer = 3;
            var above = new SceneObject("above").Add<Camera>();
            (above.Depth, above.Mask, above.Sky, above.Viewport) = (1, 1 << 3, false, new(-1, 0.75f, 3, 0.5f));
        });
        window.Camera.Mask = ~(1 << 3);
        var picture = window.Look();
        Assert.Equal((Green, Red), (At(picture, 0.5f, 0.2f), At(picture, 0.5f, 0.3f)));
    }

    [Fact]
    public void NoClickIsTooQuickToBeHeard()
    {
        var clicks = 0;
        using var window = new TestWindow(() =>
        {
            var canvas = new SceneObject("UI");
            canvas.Add<Canvas>();
            canvas.Add<Image>().Size = new(100, 100);
            canvas.Add<Button>().Clicked += () => clicks++;
        });
        window.Host.Step(1 / 60f);
        for (var i = 0; i < 3; i++) VirtualScreen.Click(90, 160);
        // The screen hands them on when it finds the time.
        for (var i = 0; i < 2000 && clicks < 3; i++) window.Host.Step(1 / 60f);
        for (var i = 0; i < 10; i++) window.Host.Step(1 / 60f);
        Assert.Equal(3, clicks);
    }

    [Fact]
    public void ADamagedShaderIsNamedAndHidesOnlyWhatWearsIt()
    {
        List<string> errors = [];
        using var window = new TestWindow(() =>
        {
            EngineLog.Written += (text, _, kind) =>
            {
                if (kind == LogKind.Error) errors.Add(text);
            };
            TestWindow.Square(new(0, 0, 20), Red);
            var torn = new Shader { Name = "torn", Text = "vec4 shade() { nonsense }", Uniforms = new Dictionary<string, Vector4>() };
            TestWindow.Square(new(0, 0, 10), Green).Material = new() { Shader = torn };
        });
        window.Look();
        Assert.Equal(Red, At(window.Look(), 0.5f, 0.5f));
        Assert.Contains("shaders/torn", Assert.Single(errors));
    }

    [Fact]
    public void AWindowThatCannotOpenSaysWhy()
    {
        VirtualScreen.Require();
        var screen = Environment.GetEnvironmentVariable("DISPLAY");
        VirtualScreen.Use(":4711");
        try
        {
            Assert.Contains(":4711", Assert.Throws<PlatformNotSupportedException>(() => new TestWindow(() => { })).Message);
        }
        finally
        {
            VirtualScreen.Use(screen);
        }
    }
}
