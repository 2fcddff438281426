using Scamper.Game;
using SkiaSharp;

namespace Scamper.Tests;

/// <summary>A fresh game in a real window, with the project's shaders, that can be looked at pixel by pixel.</summary>
public sealed class TestWindow : IDisposable
{
    // The game makes it, once there is a window.
    readonly string folder = Path.Combine(Path.GetTempPath(), $"scamper-window-{Guid.NewGuid():N}");

    /// <param name="build">Puts things into the scene, which has a camera at the origin that looks forward, without fog or sky.</param>
    public TestWindow(Action build, int height = 320)
    {
        VirtualScreen.Require();
        Host = new(Launch.Setup(folder) with
        {
            FurtherCode = [typeof(TestWindow).Assembly],
            Seed = 1,
            Start = () =>
            {
                Camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
                Camera.Sky = false;
                Camera.Owner.Add<Atmosphere>().Fog = false;
                build();
            },
        }, height);
    }

    public WindowHost Host { get; }
    public Camera Camera { get; private set; } = null!;

    /// <summary>Steps one frame and returns what the window then shows.</summary>
    public SKBitmap Look()
    {
        var file = Path.Combine(folder, "picture.png");
        Host.SavePicture(file);
        Host.Step(1 / 60f);
        return SKBitmap.Decode(file);
    }

    /// <summary>A square that looks at the camera, in a colour of its own whatever the light.</summary>
    public static MeshView Square(Vector3 place, Colour colour, float size = 1)
    {
        var view = new SceneObject("square") { LocalPosition = place, LocalScale = new(size) }.Add<MeshView>();
        (view.Mesh, view.Material) = (Quad.Mesh, new() { Shader = Content.Load<Shader>("flat"), Tint = colour });
        return view;
    }

    public void Dispose()
    {
        Host.Dispose();
        Directory.Delete(folder, true);
    }
}
