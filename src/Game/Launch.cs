using Scamper.Game.App;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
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
    /// <param name="scene">A scene that follows the boot scene in the place of the meta-game.</param>
    /// <param name="run">Starts a plain run over the roads of the scene with this number, for those who make them.</param>
    /// <param name="phone">One of <see cref="Phones"/>; the default phone if none is named.</param>
    public static GameSetup Setup(string? dataFolder = null, string? scene = null, int? run = null, string? phone = null) =>
        Empty(dataFolder ?? PlayerFolder(phone)).On(ReadPhone(phone ?? PhoneProfile.DefaultName)) with
    {
        Start = () =>
        {
            Scenes.Load("Boot");
            if (scene is not null)
            {
                Scenes.Load(scene);
                if (run is { } country) TakeRoadsOf(country);
            }
            else if (StartApp() is var app && run is { } country) app.StartRoutine(RunIn(country));
        },
    };

    /// <summary>The whole game as a player meets it: the start-up film first, with the boot scene and the meta-game loading behind it.</summary>
    public static GameSetup WithFilm(this GameSetup setup) => setup with
    {
        Start = static () =>
        {
            if (!HasBootScene()) return;
            ReadAhead();
            TemplateOverrides.Set("scenes/Boot", "App.active", "true");
            Scenes.Load("Start");
        },
    };

    /// <summary>Prefetches, on the idle cores, the resources that the way to the menu needs, soonest first.</summary>
    static void ReadAhead() => Content.Prefetch<Template>(
    [
        "UI/Framework", "UI/currentUI/LoadingUI", "scenes/Game", "UI/currentUI/MainUI", "UI/currentUI/DemoSceneManager",
        .. ((string[])["障碍物", "装饰物", "scene1", "scene2", "scene3", "scene4"]).SelectMany(Content.Paths<Template>),
    ]);

    /// <summary>Call it before the window opens: the film waits for the runners' clips, which take as long to parse as the window to open.</summary>
    public static void ParseClipsEarly()
    {
        foreach (var clips in (string[])["FoxMoves", "StoatMoves", "ElephantMoves"])
            ModelCache.ParseEarly(Path.Combine(Home, "baked", Model.Folder, clips + ".glb"));
    }

    /// <summary>Switches on the app controller of the boot scene. In the next frame it starts the meta-game.</summary>
    /// <param name="loadsGame">Whether the loading screen, the game scene and the menu follow.</param>
    public static DataController StartApp(bool loadsGame = true)
    {
        var app = Scenes.FindAll<DataController>(inactiveToo: true).Single();
        app.showsLoadingScreen = loadsGame;
        app.Owner.Active = true;
        return app;
    }

    /// <summary>The same game on another phone, which needs no file.</summary>
    public static GameSetup On(this GameSetup setup, PhoneProfile phone) => setup with
    {
        PrepareDevice = () =>
        {
            VirtualPhone.Start(phone);
            if (phone.Edition.Count > 0 && HasBootScene()) ApplyEdition(phone);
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

    public static void ClosePhonePage() => VirtualPhone.Current?.Screen.Page?.Dismiss();

    /// <summary>Makes the profile that of a player who has done the first run and both lessons.</summary>
    public static void SkipLessons()
    {
        GameUI.is_Guide = false;
        RoadLessons.PlayEndlessTimer = RoadLessons.AllLessonsDone;
    }

    /// <summary>Skips the lessons, and starts every run in a country of the level order.</summary>
    public static void TakeRoadsOf(int scene)
    {
        SkipLessons();
        if (MapManager.Instance?.mapRandom is not { } order) return;
        if (order.ListOf(scene) is { } list) order.firstList = list;
        else EngineLog.Error($"The level order has no scene {scene}");
        order.ResetMapRandom();
    }

    /// <summary>Goes past the lessons and the menus, straight into a run.</summary>
    static IEnumerator<Wait> RunIn(int country)
    {
        yield return Wait.Until(() => MapManager.Instance.Alive());
        TakeRoadsOf(country);
        AssetManager.self!.isShowStartScene = false;
        yield return Wait.Until(() => MainUI.instance.Alive());
        MainUI.LeaveForHub();
        RoleUI.instance?.OnClickStartEndlessGame();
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

    /// <summary>Ends the program where the boot scene can't be read; the log has said why.</summary>
    static bool HasBootScene()
    {
        if (Content.Load<Template>("scenes/Boot") is not null) return true;
        Application.Quit(1);
        return false;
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
