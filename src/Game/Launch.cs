using Scamper.Game.MapFlow;

namespace Scamper.Game;

/// <summary>What every host needs to run this game: the window, the tests, the benches and the content check.</summary>
public static class Launch
{
    /// <summary>The folder that holds <c>content</c> and <c>baked</c>: the program's own, or one above it while it is being developed.</summary>
    public static string Home { get; } = FindHome();

    /// <param name="scene">The scene that follows the boot scene; the game's first one if none is named.</param>
    /// <param name="run">The number of the scene whose roads the next run leads over, for those who make them.</param>
    public static GameSetup Setup(string? dataFolder = null, string? scene = null, int? run = null) => Empty(dataFolder) with
    {
        Start = () =>
        {
            Scenes.Load("Boot");
            Scenes.Load(scene ?? "Game");
            if (run is { } number) TakeRoadsOf(number);
        },
    };

    /// <summary>The game's code and content, without any scene.</summary>
    public static GameSetup Empty(string? dataFolder = null) => new()
    {
        Title = "一路撒欢",
        Icon = "Icons/Role100",
        Code = typeof(Launch).Assembly,
        ContentFolder = Path.Combine(Home, "content"),
        BakedFolder = Path.Combine(Home, "baked"),
        DataFolder = dataFolder ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "scamper"),
        Start = static () => { },
    };

    /// <summary>Has the next run lead over the roads of a scene, through the land that belongs to them.</summary>
    public static void TakeRoadsOf(int scene)
    {
        var order = Content.LoadAll<Template>("MapFlow").Find(template => template.Prototype.Get<MapRandom>()?.GetAllSceneID().Contains(scene) == true);
        if (order is null) EngineLog.Error($"There is no level order for scene {scene}");
        else if (MapManager.Instance is { } chain)
        {
            chain.mapRandom.Owner.DestroyNow();
            chain.mapRandom = order.Copy().Get<MapRandom>()!;
        }
    }

    static string FindHome()
    {
        for (var at = AppContext.BaseDirectory; at is not null; at = Path.GetDirectoryName(at))
            if (Directory.Exists(Path.Combine(at, "content", "templates"))) return at;
        throw new DirectoryNotFoundException($"There is no content folder at or above {AppContext.BaseDirectory}");
    }
}
