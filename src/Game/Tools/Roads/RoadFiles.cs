using Scamper.Game.MapFlow;

namespace Scamper.Game.Tools;

/// <summary>Finds the roads of the game by their plain names, wherever their files lie.</summary>
public static class RoadFiles
{
    /// <summary>Every template road and every segment road.</summary>
    public static IEnumerable<string> Names() =>
        Content.Paths<Template>().Where(path => RoadAt(path) is not null).Concat(Content.Paths<DataFile>("Segments")).Select(path => Path.GetFileName(path));

    /// <summary>The template that a road is made from; none for a segment road.</summary>
    public static Template? FindTemplate(string name) =>
        RoadAt($"scene{RoadName.SceneOf(name)}/{name}")
        ?? Content.Paths<Template>().Where(path => Path.GetFileName(path) == name).Select(RoadAt).FirstOrDefault(road => road is not null);

    /// <summary>Whether a template's file is that of a road. Its text is searched, since building a template reads all its models.</summary>
    public static bool IsRoad(string file) => File.ReadAllText(file).Contains("<" + nameof(MapNode));

    static Template? RoadAt(string path) => Content.FileOf<Template>(path) is { } file && IsRoad(file) ? Content.Find<Template>(path) : null;
}
