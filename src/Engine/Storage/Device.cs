namespace Scamper.Engine;

/// <summary>What tells this installation from all others.</summary>
public static class Device
{
    static string identifier = "";

    /// <summary>A random name that the installation gave itself at its first start. Clearing the settings does not change it.</summary>
    public static string Identifier => identifier.Length > 0 ? identifier : identifier = ReadOrMake();

    static string ReadOrMake()
    {
        var file = Path.Combine(Folders.Data, "device");
        if (File.Exists(file) && File.ReadAllText(file) is { Length: > 0 } known) return known;
        var made = Guid.NewGuid().ToString("N");
        SafeFile.Write(file, made);
        return made;
    }

    [GameStart]
    internal static void Reset() => identifier = "";
}
