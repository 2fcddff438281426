using Scamper.Game;
using Scamper.Studio.Maps;

namespace Scamper.Bench;

/// <summary>Counts the roads of a country that have all their obstacles, or all their coins, in the rows of another one's.</summary>
static class SharedBeats
{
    /// <summary>Roads with fewer rows are too bare to have a beat.</summary>
    const int Fewest = 4;

    public static void Print(int country)
    {
        var maps = Directory.EnumerateFiles(Path.Combine(Launch.Home, "content", "maps", $"scene{country}"), "Road_*.txt")
            .Select(RoadMapReader.Read).Where(map => map is { Id: < 40, Plans: > 0 }).ToList();
        Print("  roads with all obstacles in the rows of another's",
            from map in maps from plan in Enumerable.Range(1, map.Plans) select ($"{map.Name} plan {plan}", map.Name, Rows(map, plan)));
        Print("  roads with all coins in the rows of another's", maps.Select(map => (map.Name, map.Name, Rows(map, 0))));
    }

    static void Print(string what, IEnumerable<(string Name, string Road, HashSet<int> Rows)> all)
    {
        var beats = all.Where(beat => beat.Rows.Count >= Fewest).ToList();
        var shared = from beat in beats
            let like = beats.Find(other => other.Road != beat.Road && beat.Rows.IsSubsetOf(other.Rows)) where like.Name is not null
            select $"{beat.Name} in {like.Name}";
        Figure.AtMost(what, shared.Count(), 0, string.Join(", ", shared.Take(5)));
    }

    static HashSet<int> Rows(RoadMap map, int plan) =>
        [.. map.Rows.Index().Where(each => each.Item.Row.Lanes[plan].AsSpan().ContainsAnyExcept('.')).Select(each => each.Index)];
}
