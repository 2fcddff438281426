namespace Scamper.Studio.Maps;

/// <summary>What a letter beside the road stands for.</summary>
/// <param name="Names">Decorations, one of which chance picks.</param>
/// <param name="IsBuilt">It stands straight in the middle of its square and looks at the road. All else grows as it likes.</param>
public sealed record Decoration(string[] Names, bool IsBuilt);

/// <summary>The letters that the maps of a scene use.</summary>
public sealed class Legend
{
    const string Beside = "beside the road", On = "on the road", FacesTheRoad = "faces the road";

    public Dictionary<char, Decoration> Decorations { get; } = [];

    /// <summary>What stands in a lane, by its name.</summary>
    public Dictionary<char, string> Obstacles { get; } = [];

    public static Legend Read(string file)
    {
        var legend = new Legend();
        var mistakes = new Mistakes(file);
        var section = "";
        foreach (var (number, line) in MapLine.Of(file))
            if (line.TrimEnd() is Beside or On) section = line.TrimEnd();
            else legend.Add(section, line, what => mistakes.Add(number, what));
        mistakes.Report();
        return legend;
    }

    void Add(string section, string line, Action<string> complain)
    {
        var parts = line[1..].Split(',', StringSplitOptions.TrimEntries);
        var names = parts[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (section.Length == 0) complain($"before the first letter there must be a line \"{Beside}\" or \"{On}\"");
        else if (line[1] != ' ' || names.Length == 0) complain("a line here is one letter, then names");
        else if (parts.Length > 1 && parts[1] != FacesTheRoad) complain($"after a comma there can only be \"{FacesTheRoad}\"");
        else if (section == Beside ? !Decorations.TryAdd(line[0], new(names, parts.Length > 1)) : !Obstacles.TryAdd(line[0], names[0]))
            complain($"'{line[0]}' already stands for something else");
    }
}
