namespace Scamper.Studio.Maps;

/// <summary>What a letter beside the road stands for.</summary>
/// <param name="Names">Decorations, one of which chance picks.</param>
/// <param name="Stance">How they stand in their square.</param>
public sealed record Decoration(string[] Names, Stance Stance);

public enum Stance
{
    /// <summary>Anywhere, turned anyhow, and of any size.</summary>
    Grows,

    /// <summary>Straight in the middle, looking at the road.</summary>
    FacesTheRoad,

    /// <summary>The same, but turned half towards whoever comes.</summary>
    FacesTheRunner,

    /// <summary>The same on the very edge of the road, whatever the square.</summary>
    OnTheEdge,

    /// <summary>Across the middle of the road, whatever the square.</summary>
    AcrossTheRoad,
}

/// <summary>The letters that the maps of a scene use.</summary>
public sealed class Legend
{
    const string Beside = "beside the road", On = "on the road", Among = "among the coins";

    static readonly Dictionary<string, Stance> Stances = new()
    {
        ["faces the road"] = Stance.FacesTheRoad,
        ["faces the runner"] = Stance.FacesTheRunner,
        ["on the edge"] = Stance.OnTheEdge,
        ["across the road"] = Stance.AcrossTheRoad,
    };

    public Dictionary<char, Decoration> Decorations { get; } = [];

    /// <summary>The obstacles that each letter stands for, by the word for a road, a land or a place. Those under "" hold everywhere else.</summary>
    public Dictionary<string, Dictionary<char, string[]>> Obstacles { get; } = new() { [""] = [] };

    /// <summary>The templates that stand in the place of coins, under every plan.</summary>
    public Dictionary<char, string> Things { get; } = [];

    /// <summary>The templates of all that it names.</summary>
    public IEnumerable<string> Files =>
        Decorations.Values.SelectMany(decoration => decoration.Names).Select(StillDecoration.FileOf).Concat(ObstacleNames.Select(ObstaclePlans.FileOf));

    public IEnumerable<string> ObstacleNames => Obstacles.Values.SelectMany(letters => letters.Values).SelectMany(names => names).Distinct();

    /// <summary>What a letter stands for on a stretch of road. They take turns.</summary>
    public string[] ObstaclesOn(Stretch stretch, char letter)
    {
        foreach (var word in (ReadOnlySpan<string>)[stretch.Land, stretch.Surface, stretch.Place])
            if (Obstacles.TryGetValue(word, out var letters) && letters.TryGetValue(letter, out var names)) return names;
        return Obstacles[""][letter];
    }

    public static Legend Read(string file)
    {
        var legend = new Legend();
        var mistakes = new Mistakes(file);
        var section = "";
        foreach (var (number, line) in MapLine.Of(file))
            if (line is Beside or On or Among || line.StartsWith(On + ",", StringComparison.Ordinal)) section = line;
            else legend.Add(section, line, what => mistakes.Add(number, what));
        mistakes.Report();
        return legend;
    }

    void Add(string section, string line, Action<string> complain)
    {
        var parts = line[1..].Split(',', StringSplitOptions.TrimEntries);
        var names = parts[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (section.Length == 0) complain($"before the first letter there must be a line \"{Beside}\" or \"{On}\"");
        else if (names.Length == 0 || line[1] != ' ') complain("a line here is one letter, then names");
        else if (Array.Find(names, name => !File.Exists(FileOf(name))) is { } unknown)
            complain($"there is no template \"{unknown}\"");
        else if (parts.Length > 1 && !Stances.ContainsKey(parts[1])) complain($"after a comma there can only be one of: {string.Join("; ", Stances.Keys)}");
        else if (!TryAdd()) complain($"'{line[0]}' already stands for something else");

        string FileOf(string name) => section == Beside ? StillDecoration.FileOf(name) : section == Among ? RoadThing.FileOf(name) : ObstaclePlans.FileOf(name);

        bool TryAdd() => section switch
        {
            Among => !CoinRows.IsCoins(line[0]) && Things.TryAdd(line[0], names[0]),
            Beside => Decorations.TryAdd(line[0], new(names, parts.Length > 1 ? Stances[parts[1]] : Stance.Grows)),
            _ => LettersOf(section).TryAdd(line[0], names),
        };
    }

    /// <param name="section">"on the road", or "on the road, village".</param>
    Dictionary<char, string[]> LettersOf(string section)
    {
        var word = section[On.Length..].Trim(',', ' ');
        if (!Obstacles.TryGetValue(word, out var letters)) Obstacles[word] = letters = [];
        return letters;
    }
}
