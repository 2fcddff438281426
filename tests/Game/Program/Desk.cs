using System.Diagnostics;
using Raylib_cs;

namespace Scamper.Tests;

/// <summary>The mouse and the keyboard of the X server, which sends their events to the game's window as it does a person's.</summary>
static class Desk
{
    public static void Click(SceneObject target) => Send($"mousemove {Pixel(Canvas.ToPointer(target.Position))} click 1");

    /// <summary>Keys go to the window under the mouse.</summary>
    public static void Key(string name) => Send($"mousemove {Pixel(Canvas.ScreenSize / 2)} key {name}");

    /// <summary>Drags from the middle of the window, one step in each frame.</summary>
    public static IEnumerable<float> Swipe(Vector2 way)
    {
        var middle = Canvas.ScreenSize / 2;
        foreach (var step in (string[])[$"mousemove {Pixel(middle)} mousedown 1", $"mousemove {Pixel(middle + way)}", "mouseup 1"])
        {
            Send(step);
            yield return 0;
        }
    }

    static string Pixel(Vector2 place)
    {
        var pixel = Raylib.GetWindowPosition() + new Vector2(Viewport.Left, Viewport.Bottom)
            + (place with { Y = Canvas.ScreenSize.Y - place.Y }) * Viewport.Scale;
        return $"{pixel.X:F0} {pixel.Y:F0}";
    }

    static void Send(string commands)
    {
        using var tool = Process.Start("xdotool", commands);
        tool.WaitForExit();
    }
}
