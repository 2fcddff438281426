using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Scamper.Tests;

/// <summary>Gives the tests that open a window a screen of their own where there is none.</summary>
static class VirtualScreen
{
    static bool ready;

    public static void Require()
    {
        if (ready || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) return;
        // Its last client is the connection below, which lives as long as this process.
        Start("1280x1024", out var display, endsWithLastClient: true);
        Use(display);
        if (OpenDisplay(null) == 0) throw new InvalidOperationException("The virtual screen does not answer.");
        ready = true;
    }

    /// <summary>Starts an X server, which picks a free display.</summary>
    public static Process Start(string size, out string display, bool endsWithLastClient)
    {
        var server = Process.Start(new ProcessStartInfo(
            "Xvfb", $"-displayfd 1 {(endsWithLastClient ? "-terminate" : "-noreset")} -screen 0 {size}x24 -nolisten tcp")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        display = ":" + server.StandardOutput.ReadLine();
        return server;
    }

    /// <summary>Sets the screen for .NET and for the libraries, which keep lists of their own.</summary>
    public static void Use(string? display)
    {
        Environment.SetEnvironmentVariable("DISPLAY", display);
        _ = SetVariable("DISPLAY", display ?? "", 1);
    }

    /// <summary>Clicks at a pixel of the window that has the focus, and lets go at once.</summary>
    public static void Click(int x, int y)
    {
        const int Press = 4, Release = 5, WindowWithFocus = 1;
        var display = OpenDisplay(null);
        foreach (var type in (ReadOnlySpan<int>)[Press, Release])
        {
            var happens = new MouseClicks.ScreenEvent { Type = type, X = x, Y = y, Button = 1 };
            _ = SendEvent(display, WindowWithFocus, false, 0, happens);
        }
        _ = CloseDisplay(display);
    }

    [DllImport("libc", EntryPoint = "setenv")]
    static extern int SetVariable(string name, string value, int replace);

    [DllImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    static extern nint OpenDisplay(string? name);

    [DllImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    static extern int CloseDisplay(nint display);

    [DllImport("libX11.so.6", EntryPoint = "XSendEvent")]
    static extern int SendEvent(nint display, nuint window, bool propagate, nint mask, in MouseClicks.ScreenEvent happens);
}
