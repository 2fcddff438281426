using System.ComponentModel;
using System.Diagnostics;
using System.Net.NetworkInformation;

namespace Scamper.Engine;

public enum DevicePlatform { Android, IPhone }

/// <summary>What the game knows of the machine, and what tells this installation from all others. Tests put other figures in.</summary>
public static class Device
{
    static string identifier = "";

    /// <summary>A random name that the installation gave itself at its first start. Clearing the settings does not change it.</summary>
    public static string Identifier => identifier.Length > 0 ? identifier : identifier = ReadOrMake();

    /// <summary>In megabytes; below 0 where the system does not say.</summary>
    public static int Memory { get; set; }

    /// <summary>In pixels of the part that the game fills; 0 without a window.</summary>
    public static int ScreenWidth { get; set; }

    /// <summary>In pixels of the part that the game fills, as it is now; the height of the canvas without a window.</summary>
    public static int ScreenHeight => Viewport.Height > 0 ? Viewport.Height : (int)Canvas.ScreenSize.Y;

    /// <summary>The name of the graphics device; empty without a window.</summary>
    public static string GraphicsName { get; set; } = "";

    public static DevicePlatform Platform { get; set; }

    /// <summary>Whether the game runs inside an editor, where it has no SDKs.</summary>
    public static bool IsEditor { get; set; }

    /// <summary>The two-letter code of the device's region, such as "CN".</summary>
    public static string Country { get; set; } = "";

    /// <summary>The two-letter code of the device's language, such as "zh".</summary>
    public static string Language { get; set; } = "";

    /// <summary>Whether there is any way to the network.</summary>
    public static Func<bool> HasNetwork { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Shows web pages in place of the system's browser, where it is set.</summary>
    public static Action<Uri>? Browser { get; set; }

    /// <summary>Opens a web page in the system's browser. Other addresses could start programs: they are refused.</summary>
    public static void OpenPage(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https"))
        {
            EngineLog.Error($"\"{address}\" is no web page");
            return;
        }
        try
        {
            if (Browser is not null) Browser(page);
            else Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception failure) when (failure is Win32Exception or InvalidOperationException)
        {
            EngineLog.Warning($"There is no browser for {page}: {failure.Message}");
        }
    }

    static string ReadOrMake()
    {
        var file = Path.Combine(Folders.Data, "device");
        var made = Guid.NewGuid().ToString("N");
        try
        {
            if (File.Exists(file) && File.ReadAllText(file) is { Length: > 0 } known) return known;
            SafeFile.Write(file, made, flush: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"This installation has a name for this game only: {failure.Message}");
        }
        return made;
    }

    [GameStart]
    internal static void Reset()
    {
        identifier = "";
        Browser = null;
        Platform = DevicePlatform.Android;
        IsEditor = false;
        Country = "CN";
        Language = "zh";
        HasNetwork = NetworkInterface.GetIsNetworkAvailable;
        Memory = (int)Math.Min(int.MaxValue, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        (ScreenWidth, GraphicsName) = (Viewport.Width, GpuResources.Ready ? Screen.GraphicsName : "");
    }
}
