/*
 * Parses the short text for a road into a value. Being a record struct, it compares by all four
 * numbers, so MapRandom's draw treats the same road with other obstacles as a different choice.
 */
using System.Globalization;

namespace Scamper.Game.MapFlow;

/// <summary>A road with its obstacle and decoration plans, written as "road_obstacles", "road_obstacles_decorations" or
/// "road_obstacles_decorations_path".</summary>
readonly record struct RoadChoice(int Map, int Obstacles, int Decorations, int Path)
{
    /// <summary>
    /// "3_1" gives road 3, obstacles 1, decorations 0 and path 1.
    /// </summary>
    public static RoadChoice Parse(string text) => text.Split('_') switch
    {
        [var map, var obstacles] => new(Number(map), Number(obstacles), 0, 1),
        [var map, var obstacles, var decorations] => new(Number(map), Number(obstacles), Number(decorations), 1),
        [var map, var obstacles, var decorations, var path] => new(Number(map), Number(obstacles), Number(decorations), Number(path)),
        _ => throw new FormatException($"\"{text}\" names no road and obstacles"),
    };

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
