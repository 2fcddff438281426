using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Hears of each press and release of the left mouse button. The window library looks at the mouse once a frame and misses quicker
/// clicks, as remote screens and some pads make them. On Linux this listens in while the library reads what the screen sends.</summary>
internal static unsafe partial class MouseClicks
{
    const int Press = 4, Release = 5;

    static readonly ConcurrentQueue<(bool IsPress, Vector2 Pixel)> Heard = new();

    /// <summary>The event handler that was installed before ours; it decodes the wire format.</summary>
    static delegate* unmanaged[Cdecl]<nint, ScreenEvent*, nint, int> read;

    /// <summary>Whether the hook is installed.</summary>
    public static bool Works => read != null;

    /// <summary>Call it once the window is open.</summary>
    public static void Listen()
    {
        Heard.Clear();
        read = null;
        if (!OperatingSystem.IsLinux() || CurrentDisplay() is not (not 0 and var display)) return;
        read = SetReader(display, Press, &Hear);
        _ = SetReader(display, Release, &Hear);
    }

    /// <summary>Dequeues the next click, with its position in the window.</summary>
    public static bool Take(out (bool IsPress, Vector2 Pixel) click) => Heard.TryDequeue(out click);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(nint display, ScreenEvent* made, nint bytes)
    {
        var result = read(display, made, bytes);
        if (made->Button == 1) Heard.Enqueue((made->Type == Press, new(made->X, made->Y)));
        return result;
    }

    /// <summary>An X11 button event.</summary>
    internal readonly record struct ScreenEvent(
        int Type, nuint Number, int Sent, nint Display, nuint Window, nuint Root, nuint Below, nuint Time,
        int X, int Y, int RootX, int RootY, uint State, uint Button);

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XESetWireToEvent")]
    private static partial delegate* unmanaged[Cdecl]<nint, ScreenEvent*, nint, int> SetReader(
        nint display, int type, delegate* unmanaged[Cdecl]<nint, ScreenEvent*, nint, int> reader);
}
