using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Whether there is a screen to open a window on. The window library would crash without one.</summary>
internal static partial class Screen
{
    /// <summary>Throws, and says why, where no window can open.</summary>
    public static void Require()
    {
        if (!OperatingSystem.IsLinux()) return;
        var name = Environment.GetEnvironmentVariable("DISPLAY");
        if (string.IsNullOrEmpty(name)) throw new InvalidOperationException("There is no screen to open a window on: DISPLAY is not set. \"xvfb-run\" makes a virtual one.");
        nint display;
        try
        {
            display = OpenDisplay(null);
        }
        catch (DllNotFoundException)
        {
            throw new InvalidOperationException("Windows need the library libX11: install the package libx11-6.");
        }
        if (display == 0) throw new InvalidOperationException($"There is no screen to open a window on: nothing answers at DISPLAY={name}.");
        _ = CloseDisplay(display);
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint OpenDisplay(string? name);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int CloseDisplay(nint display);
}
