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
        // It picks a free number, tells it, and ends with its last client: the connection below, which lives as long as this process.
        var server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -terminate -screen 0 1280x1024x24 -nolisten tcp")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Use(":" + server.StandardOutput.ReadLine());
        if (OpenDisplay(null) == 0) throw new InvalidOperationException("The virtual screen does not answer.");
        ready = true;
    }

    /// <summary>Sets the screen for .NET and for the libraries, which keep lists of their own.</summary>
    public static void Use(string? display)
    {
        Environment.SetEnvironmentVariable("DISPLAY", display);
        _ = SetVariable("DISPLAY", display ?? "", 1);
    }

    [DllImport("libc", EntryPoint = "setenv")]
    static extern int SetVariable(string name, string value, int replace);

    [DllImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    static extern nint OpenDisplay(string? name);
}
