namespace Scamper.Engine;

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

    static string ReadOrMake()
    {
        var file = Path.Combine(Folders.Data, "device");
        if (File.Exists(file) && File.ReadAllText(file) is { Length: > 0 } known) return known;
        var made = Guid.NewGuid().ToString("N");
        SafeFile.Write(file, made);
        return made;
    }

    [GameStart]
    internal static void Reset()
    {
        identifier = "";
        Memory = (int)Math.Min(int.MaxValue, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        ScreenWidth = PictureArea.Width;
    }
}
