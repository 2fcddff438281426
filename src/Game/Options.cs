using Scamper.Game.Tools;

namespace Scamper.Game;

/// <summary>The command line of the game. Whatever it cannot use ends in a <see cref="UsageException"/>.</summary>
sealed class Options
{
    const string Usage = """
        ./play                   the game
        ./play --phone NAME      the game on a phone of content/phones, with its own saved game
        ./play --run NUMBER      the game, with a run over the roads of that scene
        ./play --scene NAME      a scene of content/templates/scenes, for its makers
        ./play --road NAME       one road as its makers see it, with guides
        ./play --overlay         the game, with the map chain, the distance and buttons for its speed on top
        ./play --panel NAME      one view of a panel, over a well-stocked profile that is not kept
        ./play --album DIR WORD  pictures of all views, or of those whose names hold the word
        ./play --picture FILE    the game, with a fresh picture of its window always in that file
        ./play --verbose         the game, with its information lines on the console
        """;

    public string? Picture { get; }
    public string? Scene { get; }
    public string? Phone { get; }
    public string? Album { get; }
    public string? Road { get; }
    public bool HasOverlay { get; }

    /// <summary>The views for the album, or the one for the window.</summary>
    public List<PanelView> Views { get; } = [];

    public int? Run { get; }
    public bool IsVerbose { get; }

    public Options(string[] arguments)
    {
        var words = new Queue<string>(arguments);
        while (words.TryDequeue(out var option))
            switch (option)
            {
                case "--picture": Picture = WritableFile(Value()); break;
                case "--scene": Scene = OneOf("scene", Value(), NamesIn("templates/scenes")); break;
                case "--phone": Phone = OneOf("phone", Value(), Launch.Phones); break;
                case "--run": Run = int.Parse(OneOf("country", Value(), Countries())); break;
                case "--road": Road = OneOf("road", Value(), Roads()); break;
                case "--overlay": HasOverlay = true; break;
                case "--panel": Views = ViewsCalled(OneOf("view", Value(), ViewNames()).Equals); break;
                case "--album":
                    Album = Value();
                    var word = words.TryPeek(out var next) && !next.StartsWith('-') ? Value() : "";
                    Views = ViewsCalled(name => word.Split(',').Any(name.Contains));
                    if (Views.Count == 0) OneOf("view", word, ViewNames());
                    break;
                case "--verbose": IsVerbose = true; break;
                default: throw new UsageException(Usage);
            }

        string Value() => words.TryDequeue(out var value) ? value : throw new UsageException(Usage);
    }

    static string OneOf(string what, string name, IEnumerable<string> choices) =>
        choices.Contains(name) ? name : throw new UsageException($"There is no {what} \"{name}\". Choose one of: {string.Join(", ", choices)}");

    static IEnumerable<string> ViewNames() => PanelView.All.Select(view => view.Name);

    static List<PanelView> ViewsCalled(Func<string, bool> matches) => [.. PanelView.All.Where(view => matches(view.Name))];

    static IEnumerable<string> NamesIn(string contentFolder) =>
        Directory.EnumerateFileSystemEntries(Path.Combine(Launch.Home, "content", contentFolder))
            .Select(entry => Path.GetFileNameWithoutExtension(entry)).Order();

    static IEnumerable<string> Countries() =>
        NamesIn("maps").Where(name => name.StartsWith("scene", StringComparison.Ordinal)).Select(name => name["scene".Length..]);

    /// <summary>The maps, and the roads that are written as templates.</summary>
    static IEnumerable<string> Roads() =>
        FilesIn("maps", "*.txt").Concat(FilesIn("templates", "*.xml").Where(RoadFiles.IsRoad))
            .Select(file => Path.GetFileNameWithoutExtension(file)).Except(["legend"]).Order();

    static IEnumerable<string> FilesIn(string contentFolder, string pattern) =>
        Directory.EnumerateFiles(Path.Combine(Launch.Home, "content", contentFolder), pattern, SearchOption.AllDirectories);

    static string WritableFile(string path) =>
        Directory.Exists(path) || Path.EndsInDirectorySeparator(path)
            ? throw new UsageException($"{path} is a folder: name a file, such as {Path.Combine(path, "scamper.png")}")
            : path;
}

/// <summary>A mistake on the command line. The message says how to mend it.</summary>
public sealed class UsageException(string message) : Exception(message);
