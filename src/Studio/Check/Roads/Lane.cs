using Scamper.Game.Obstacles;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>One lane of a road with one of its obstacle plans.</summary>
sealed record Lane(RoadMap Map, int Plan, IReadOnlyList<LaneSquare> Squares)
{
    /// <summary>-1, 0 or 1.</summary>
    public int Number { get; init; }

    /// <summary>Whether it belongs to the second road.</summary>
    public bool IsBeside { get; init; }

    /// <summary>All lanes with all plans, those of a second road beside the first one too.</summary>
    public static IEnumerable<Lane> Of(RoadMap map)
    {
        for (var plan = 1; plan <= map.Plans; plan++)
            for (var lane = 0; lane < 3; lane++)
            {
                yield return Read(map, plan, lane, static row => row.Lanes);
                yield return Read(map, plan, lane, static row => row.Beside) with { IsBeside = true };
            }
    }

    public void Complain(LaneSquare square, string problem) => Map.Complain(square.Row.Line, $"what stands there in obstacle plan {Plan} {problem}");

    static Lane Read(RoadMap map, int plan, int lane, Func<MapRow, string[]> lanes)
    {
        var squares = new List<LaneSquare>();
        foreach (var (stretch, row, start) in map.RowsInStretches)
        {
            if (lanes(row) is not { Length: > 0 } letters) continue;
            var letter = letters[plan][lane];
            var names = letter == '.' ? [] : map.Legend.ObstaclesOn(stretch, letter);
            squares.Add(new(row, start, letters[0][lane], [.. names.Select(ObstaclePlans.Find).OfType<ObstacleComponent>()])
            {
                Containers = [.. names.Select(ObstaclePlans.FindContainer).OfType<ObstacleContainer>()],
            });
        }
        return new(map, plan, squares) { Number = lane - 1 };
    }
}

/// <param name="Along">How far along the road it begins.</param>
/// <param name="Coins">The map's letter for them.</param>
/// <param name="Obstacles">All that take turns here.</param>
sealed record LaneSquare(MapRow Row, float Along, char Coins, List<ObstacleComponent> Obstacles)
{
    public List<ObstacleContainer> Containers { get; init; } = [];
}
