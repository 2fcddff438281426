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

    internal static void Set(GameSetup setup)
    {
        Content = setup.ContentFolder;
        Baked = setup.BakedFolder;
        Data = setup.DataFolder;
        try
        {
            Directory.CreateDirectory(Data);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // The game runs without a data folder; the settings then log that they save nothing.
        }
    }
}
