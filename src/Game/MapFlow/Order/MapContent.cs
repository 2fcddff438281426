using System.Globalization;

namespace Scamper.Game.MapFlow;

/// <summary>The kinds of row in a level order: one road, one drawn from a library, all of a package, something for the map chain to decide,
/// or all of a package drawn from a group.</summary>
public enum MapType { 指定, 随机, 打组, 特殊, 随机组 }

/// <summary>One row of a level order.</summary>
public sealed class MapContent
{
    public MapType type;

    /// <summary>The number of the road, or of the library, package or group, counted from 1.</summary>
    public int mapID = 1;
    public int obstacleID = 1, decorationID = 1, pathID = 1;

    /// <summary>How fast the roads of this row are run. 0 leaves the speed as it is.</summary>
    public float speed;
    public List<float>? speeds;
    public float pipeSpeed;

    /// <summary>A special row's chances, one for each round, joined by ",".</summary>
    public string? info;

    /// <summary>A note among authors.</summary>
    public string? commit;

    /// <summary>Reads the short form: "A:5_2:80" is road 5 with obstacles 2 at speed 80, "R:1:90" draws from library 1, "Z:1:90" takes package 1.</summary>
    public static MapContent Parse(string text) => text.Split(':') switch
    {
        ["A", var road, var speed] when RoadChoice.Parse(road) is var choice =>
            new() { mapID = choice.Map, obstacleID = choice.Obstacles, speed = Number(speed) },
        ["R", var library, var speed] => new() { type = MapType.随机, mapID = int.Parse(library, CultureInfo.InvariantCulture), speed = Number(speed) },
        ["Z", var package, var speed] => new() { type = MapType.打组, mapID = int.Parse(package, CultureInfo.InvariantCulture), speed = Number(speed) },
        ["Boss", var speed] => new() { type = MapType.特殊, speed = Number(speed) },
        _ => new(),
    };

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
