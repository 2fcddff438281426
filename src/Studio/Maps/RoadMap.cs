namespace Scamper.Studio.Maps;

/// <summary>A piece of road as its designer has drawn it.</summary>
/// <param name="Name">That of its file and of the road.</param>
/// <param name="Speed">How fast it is run. A row of the level order that names a road with bends must say the same.</param>
/// <param name="Origin">How far along it the origin lies. A run begins there, in the middle of a road.</param>
public record RoadMap(string Name, float Speed, float Origin, Legend Legend, IReadOnlyList<Stretch> Stretches)
{
    /// <summary>The scene that it belongs to, and its number there; 0 for the road on which runs begin.</summary>
    public int Scene => NumberAt(1);

    /// <inheritdoc cref="Scene"/>
    public int Id => NumberAt(2);

    /// <summary>Seeds what is placed by chance, so that every bake of the map gives the same road.</summary>
    public int Seed => Scene * 1000 + Id + 1;

    /// <summary>What stands on it under every obstacle plan.</summary>
    public IReadOnlyList<RoadThing> Things { get; init; } = [];

    /// <summary>The number that its <c>MapNode</c> bears, where that is not its own. A flyer's pickup leaves roads up to 3 in place.</summary>
    public int? NodeId { get; init; }

    /// <summary>The plan whose obstacles stand in the road's template, for a road that is laid without a row; 0 is none.</summary>
    public int StandingPlan { get; init; }

    /// <summary>How far along it the road forks; none where it does not.</summary>
    public float? ForkAt { get; init; }

    /// <summary>The height of a flyer who comes from an earlier road.</summary>
    public float Air { get; init; }

    public float Length => Stretches.Sum(stretch => stretch.Length);

    /// <summary>How many obstacle plans there are to choose from.</summary>
    public int Plans => Rows.First().Row.Lanes.Length - 1;

    /// <summary>All squares across the road, with where each begins.</summary>
    public IEnumerable<(MapRow Row, float Start)> Rows => Stretches.SelectMany(stretch => stretch.Rows).Select((row, i) => (row, i * MapRow.Length));

    /// <summary>The same, each with the stretch that it belongs to.</summary>
    public IEnumerable<(Stretch Stretch, MapRow Row, float Start)> RowsInStretches =>
        Stretches.SelectMany(stretch => stretch.Rows.Select(_ => stretch)).Zip(Rows, (stretch, each) => (stretch, each.Row, each.Start));

    /// <summary>The stretch that lies so far along the road; beyond its end, the last one.</summary>
    public Stretch StretchAt(float distance)
    {
        foreach (var stretch in Stretches)
        {
            distance -= stretch.Length;
            if (distance < 0) return stretch;
        }
        return Stretches[^1];
    }

    /// <summary>The place that lies so far along the road.</summary>
    public virtual RoadPose PoseAt(float distance)
    {
        var pose = new RoadPose(new(0, 0, -Origin), 0);
        foreach (var stretch in Stretches.Where(stretch => stretch.Rows.Count > 0))
        {
            if (distance <= stretch.Length) return pose.After(stretch, distance / stretch.Length);
            pose = pose.After(stretch, 1);
            distance -= stretch.Length;
        }
        return pose with { Position = pose.Position + pose.Heading * distance };
    }

    /// <summary>From where to where the road turns. Bends that follow one another are one.</summary>
    public IEnumerable<(float Start, float End)> Bends() => Spans(stretch => stretch.Turn != 0);

    /// <summary>From where to where the land is of a kind.</summary>
    public IEnumerable<(float Start, float End)> Where(Func<Land, bool> isOfKind) => Spans(stretch => isOfKind(stretch.Terrain));

    /// <summary>The line of the map's file that draws a place.</summary>
    public int LineAt(float along) => Rows.LastOrDefault(each => each.Start <= along, Rows.First()).Row.Line;

    IEnumerable<(float Start, float End)> Spans(Func<Stretch, bool> belongs)
    {
        float at = 0, start = -1;
        foreach (var stretch in Stretches)
        {
            if (belongs(stretch) && start < 0) start = at;
            if (!belongs(stretch) && start >= 0)
            {
                yield return (start, at);
                start = -1;
            }
            at += stretch.Length;
        }
        if (start >= 0) yield return (start, at);
    }

    int NumberAt(int part) => Name.Split('_') is ["Road", _, _] parts && int.TryParse(parts[part], out var number) ? number : 0;
}

/// <summary>Some rows with one heading: what the road is made of there, and where it leads.</summary>
/// <param name="Surface">A word for the road itself.</param>
/// <param name="Land">A word for the land beside it.</param>
/// <param name="Place">The legend's word for a place, as a village is; empty where none was named.</param>
/// <param name="Turn">Degrees to the right over the whole stretch.</param>
/// <param name="Rise">How far it climbs.</param>
public sealed record Stretch(string Surface, string Land, string Place, float Turn, float Rise)
{
    public List<MapRow> Rows { get; init; } = [];

    public float Length => Rows.Count * MapRow.Length;

    /// <summary>What the word for its land stands for.</summary>
    public Land Terrain => RoadWords.Lands[Land];
}

/// <summary>One line of a map: what stands left of the road, on it, and right of it. Each letter is a square.</summary>
/// <param name="Line">Its number in the file.</param>
/// <param name="Left">From the road outwards.</param>
/// <param name="Lanes">The coins, then each of the obstacle plans: three letters, for the three lanes.</param>
/// <param name="Beside">The same as the lanes for a second road to the right of the first one; empty where there is none.</param>
/// <param name="Right">From the road outwards.</param>
public sealed record MapRow(int Line, string Left, string[] Lanes, string[] Beside, string Right)
{
    /// <summary>The side of a square.</summary>
    public const float Length = 16;
}
