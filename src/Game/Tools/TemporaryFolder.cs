namespace Scamper.Game.Tools;

/// <summary>A data folder for tools, which must never touch the player's.</summary>
public static class TemporaryFolder
{
    public static void Use(Action<string> use)
    {
        var folder = Directory.CreateTempSubdirectory("scamper-tool-");
        try
        {
            use(folder.FullName);
        }
        finally
        {
            Settings.Close();
            folder.Delete(true);
        }
    }
}
