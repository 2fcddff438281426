namespace Scamper.Tests;

/// <summary>For tests of the checks of roads: a game whose log tells the complaints, and an empty folder for the texts of roads.</summary>
public abstract class RoadCheckGame : IDisposable
{
    protected TestGame Game { get; } = new();
    protected string Folder { get; } = Directory.CreateTempSubdirectory("scamper-").FullName;

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Game.Dispose();
        Directory.Delete(Folder, true);
    }
}
