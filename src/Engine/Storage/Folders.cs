namespace Scamper.Engine;

/// <summary>Where the program reads and writes.</summary>
public static class Folders
{
    /// <summary>The packaged content, as artists and designers keep it.</summary>
    public static string Content { get; private set; } = "";

    /// <summary>What the build made from descriptions; content of the same name goes before it.</summary>
    public static string Baked { get; private set; } = "";

    /// <summary>What the game keeps from one start to the next.</summary>
    public static string Data { get; private set; } = "";

    public static string Temporary => Path.Combine(Data, "temporary");

    internal static void Set(GameSetup setup)
    {
        (Content, Baked, Data) = (setup.ContentFolder, setup.BakedFolder, setup.DataFolder);
        Directory.CreateDirectory(Data);
        Directory.CreateDirectory(Temporary);
    }
}
