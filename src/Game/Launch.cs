using Scamper.Game.MapFlow;
using Scamper.Phone;

namespace Scamper.Game;

/// <summary>What every host needs to run this game: the window, the tests, the benches and the content check.</summary>
public static class Launch
{
    /// <summary>The folder that holds <c>content</c> and <c>baked</c>: the program's own, or one above it while it is being developed.</summary>
    public static string Home { get; } = FindHome();

    /// <summary>The names of the packaged phones.</summary>
    public static IEnumerable<string> Phones => PhoneFiles.Packaged.Names;

    /// <param name="dataFolder">Without one, the player's own folder for that phone.</param>
    /// <param name="scene">The scene that follows the boot scene; the game's first one if none is named.</param>
    /// <param name="run">The number of the scene whose roads the next run leads over, for those who make them.</param>
    /// <param name="phone">One of <see cref="Phones"/>; the default phone if none is named.</param>
    public static GameSetup Setup(string? dataFolder = null, string? scene = null, int? run = null, string? phone = null) =>
        Empty(dataFolder ?? PlayerFolder(phone)).On(ReadPhone(phone ?? PhoneProfile.DefaultName)) with
    {
        Start = () =>
        {
            Scenes.Load("Boot");
            Scenes.Load(scene ?? "Game");
            if (run is { } number) TakeRoadsOf(number);
        },
    };

    /// <summary>The same game on another phone, which needs no file.</summary>
    public static GameSetup On(this GameSetup setup, PhoneProfile phone) => setup with
    {
        PrepareDevice = () =>
        {
            VirtualPhone.Start(phone);
            ApplyEdition(phone);
        },
    };

    /// <summary>The game's code and content, without any scene or phone.</summary>
    public static GameSetup Empty(string? dataFolder = null) => new()
    {
        Title = "一路撒欢",
        Icon = "Icons/Role100",
        Code = typeof(Launch).Assembly,
        DeviceCode = typeof(VirtualPhone).Assembly,
        ContentFolder = Path.Combine(Home, "content"),
        BakedFolder = Path.Combine(Home, "baked"),
        DataFolder = dataFolder ?? PlayerFolder(null),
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

    static PhoneProfile ReadPhone(string name)
    {
        try
        {
            return PhoneFiles.Packaged.Load(name);
        }
        catch (PhoneFileException failure)
        {
            throw new UsageException(failure.Message);
        }
    }

    static void ApplyEdition(PhoneProfile phone)
    {
        try
        {
            foreach (var (key, value) in phone.Edition) TemplateOverrides.Set("scenes/Boot", key, value.ToString());
        }
        catch (Exception failure) when (failure is FormatException or ArgumentException or OverflowException)
        {
            throw new UsageException($"The phone's edition can't be applied: {failure.Message}");
        }
    }

    static string PlayerFolder(string? phone) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "scamper", phone ?? PhoneProfile.DefaultName);

    static string FindHome()
    {
        for (var at = AppContext.BaseDirectory; at is not null; at = Path.GetDirectoryName(at))
            if (Directory.Exists(Path.Combine(at, "content", "templates"))) return at;
        throw new DirectoryNotFoundException($"There is no content folder at or above {AppContext.BaseDirectory}");
    }
}
