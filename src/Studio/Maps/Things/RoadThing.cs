using System.Globalization;
using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>Something that a map puts onto its road under every obstacle plan: a power-up, a trigger, a set piece.</summary>
/// <param name="Name">A template in the folder "OnRoad", the whole path of another one, or a component that is put onto a gate across the road.</param>
/// <param name="Line">Its line in the map.</param>
/// <param name="Along">How far along the road it stands.</param>
public sealed record RoadThing(string Name, int Line, float Along)
{
    public const string Folder = "OnRoad";

    /// <summary>Lanes to the right of the middle one.</summary>
    public float Lane { get; init; }

    /// <summary>How far above the road it stands.</summary>
    public float Up { get; init; }

    /// <summary>What fills the template's blanks, or the component's fields.</summary>
    public IReadOnlyDictionary<string, string> Values { get; init; } = new Dictionary<string, string>();

    /// <summary>The name of its object below the road.</summary>
    public string ObjectName =>
        Values.GetValueOrDefault("name") ?? $"{Path.GetFileName(Name)} {Line}{Lane switch { < 0 => " left", > 0 => " right", _ => "" }}";

    public bool IsTemplate => File.Exists(FileOf(Name));

    /// <summary>Its template as that is written, without the map's values; none for a gate. It needs a running game.</summary>
    public SceneObject? Prototype => IsTemplate ? Content.Load<Template>(PathOf(Name))?.Prototype : null;

    public static string PathOf(string name) => name.Contains('/') ? name : $"{Folder}/{name}";

    public static string FileOf(string name) => TemplateFile.Of(PathOf(name));

    /// <summary>Reads "Name field=value lane=1 up=8".</summary>
    /// <exception cref="FormatException">The text has a mistake.</exception>
    public static RoadThing Parse(string text, int line, float along)
    {
        if (text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, .. var pairs]) throw new FormatException("a name must follow the '>'");
        var values = new Dictionary<string, string>();
        foreach (var pair in pairs)
            if (pair.Split('=') is not [var key, var value] || !values.TryAdd(key, value))
                throw new FormatException($"\"{pair}\" should be a name that comes once, '=' and a value");
        var thing = new RoadThing(name, line, along) { Lane = Take("lane"), Up = Take("up"), Values = values };
        return thing.IsTemplate || IsComponent(name) ? thing : throw new FormatException($"there is no template \"{PathOf(name)}\", and no such component");

        float Take(string key) => values.Remove(key, out var value) ? float.Parse(value, CultureInfo.InvariantCulture) : 0;
    }

    public RoadPose PoseOn(RoadMap map)
    {
        var pose = map.PoseAt(Along);
        return pose with { Position = pose.ToWorld(new(Lane * ObstaclePlans.LaneWidth, Up, 0)) };
    }

    static bool IsComponent(string name) => typeof(Launch).Assembly.GetExportedTypes().Any(type => type.Name == name && type.IsSubclassOf(typeof(Component)));
}
