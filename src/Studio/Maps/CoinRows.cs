using System.Xml.Linq;

namespace Scamper.Studio.Maps;

/// <summary>Joins the coins of a map into rows. Each row is a path, which may change lanes and leap.</summary>
static class CoinRows
{
    /// <summary>The letters for coins on the ground, at the top of a jump, and along the way of whoever flies or is thrown.</summary>
    public const char Low = 'o', Leap = 'O', Aloft = 'A';

    /// <summary>How high coins lie, and how much higher those at the top of a jump.</summary>
    const float Height = 4, LeapHeight = 12;

    /// <summary>How far above a flyer's feet his coins hang.</summary>
    const float Chest = 6;

    /// <summary>From the top of a jump to the ground, in seconds.</summary>
    const float LeapTime = 0.42f;

    const int CoinsInASquare = 2;

    /// <summary>A letter for coins: the number of its row in the map, its lane from -1 to 1, and the letter itself.</summary>
    readonly record struct Square(int Row, int Lane, char Letter);

    /// <summary>The runner's way from a place that lifts or throws him.</summary>
    readonly record struct Lift(float Along, float Floor, Trajectory Way);

    public static bool IsCoins(char letter) => letter is Low or Leap or Aloft;

    /// <summary>For each row of coins their places, in the order in which they are run into.</summary>
    public static IEnumerable<List<RoadPose>> Of(RoadMap map, LaidRoad road) => Chains(map).Select(squares => Places(map, road, squares).ToList());

    /// <summary>The rows as the paths of a template road; none for a map without coins.</summary>
    public static XElement? Write(RoadMap map, LaidRoad road)
    {
        var rows = Of(map, road).ToList();
        if (map.ForkAt is { } fork) rows.AddRange([.. rows.Where(coins => coins[0].Position.Z > fork).Select(coins => coins.ConvertAll(Fork.Mirrored))]);
        return rows.Count == 0 ? null : RoadTemplate.Named("coin", rows.Select((coins, i) => RoadTemplate.Named(
            $"Coins {i + 1}",
            RoadTemplate.Path($"Places {i + 1}", coins.Count),
            RoadTemplate.Named($"Places {i + 1}", coins.Select((coin, place) => RoadTemplate.At($"pivot{place + 1:D3}", coin))))));
    }

    /// <summary>Squares that follow one another, in one lane or the next.</summary>
    static IEnumerable<List<Square>> Chains(RoadMap map)
    {
        List<List<Square>> open = [];
        foreach (var (row, (texts, _)) in map.Rows.Index())
        {
            var letters = texts.Lanes[0].Index().Where(letter => IsCoins(letter.Item));
            var found = letters.Select(letter => new Square(row, letter.Index - 1, letter.Item)).ToList();
            foreach (var ended in open.Where(squares => !found.Any(square => Follows(squares, square))).ToList())
            {
                open.Remove(ended);
                yield return ended;
            }
            foreach (var square in found)
                if (open.Where(squares => Follows(squares, square)).MinBy(squares => Math.Abs(squares[^1].Lane - square.Lane)) is { } squares)
                    squares.Add(square);
                else open.Add([square]);
        }
        foreach (var squares in open) yield return squares;

        static bool Follows(List<Square> squares, Square next) =>
            squares[^1].Row == next.Row - 1 && Math.Abs(squares[^1].Lane - next.Lane) <= 1 && squares[^1].Letter == Aloft == (next.Letter == Aloft);
    }

    static IEnumerable<RoadPose> Places(RoadMap map, LaidRoad road, List<Square> squares)
    {
        List<Lift> lifts = squares[0].Letter == Aloft ? [.. Things(map).Concat(Obstacles(map)).OrderBy(lift => lift.Along)] : [];
        for (var i = 0; i < squares.Count * CoinsInASquare; i++)
        {
            var along = (squares[0].Row + (i + 0.5f) / CoinsInASquare) * MapRow.Length;
            var pose = map.PoseAt(along);
            var place = pose.Beside(LaneAt(squares, i) * ObstaclePlans.LaneWidth);
            var height = squares[0].Letter == Aloft ? FlyerAt(map, lifts, along) + Chest : road.FloorAt(place, along) + HeightAt(map, squares, along);
            yield return pose with { Position = place with { Y = height } };
        }
    }

    static IEnumerable<Lift> Things(RoadMap map)
    {
        foreach (var thing in map.Things)
            if (Trajectory.Of(thing, map.Speed) is { } way) yield return new(thing.Along, thing.PoseOn(map).Position.Y, way);
    }

    /// <summary>The obstacles of any plan, since the coins are the same under every plan.</summary>
    static IEnumerable<Lift> Obstacles(RoadMap map)
    {
        foreach (var (stretch, row, start) in map.RowsInStretches)
            foreach (var letter in row.Lanes.Skip(1).SelectMany(plan => plan).Where(letter => letter != '.').Distinct())
                if (ObstaclePlans.Find(map.Legend.ObstaclesOn(stretch, letter)[0]) is { } obstacle && Trajectory.Of(obstacle) is { } way)
                    yield return new(start + MapRow.Length / 2, map.PoseAt(start).Position.Y, way);
    }

    /// <summary>The height of the runner's feet on the way from the last thing that has lifted him, or else in a flight from an earlier road.
    /// A segment leads him along its path also in the air, so there he rises and falls with the road.</summary>
    static float FlyerAt(RoadMap map, List<Lift> lifts, float along) =>
        lifts.Select(lift => lift.Way.HeightAt(along - lift.Along) + (RoadSegment.IsFor(map) ? map.PoseAt(along).Position.Y : lift.Floor))
            .LastOrDefault(height => height is not null)
        ?? map.PoseAt(Rainbow.IsOne(map) ? along : 0).Position.Y + map.Air;

    /// <summary>Where coins change lanes, those at the border lie a little towards the other side.</summary>
    static float LaneAt(List<Square> squares, int coin)
    {
        var (square, isSecond) = (coin / CoinsInASquare, coin % CoinsInASquare == 1);
        var neighbour = Math.Clamp(isSecond ? square + 1 : square - 1, 0, squares.Count - 1);
        return Maths.Lerp(squares[square].Lane, squares[neighbour].Lane, 0.25f);
    }

    /// <summary>Coins rise and fall as a jump does.</summary>
    static float HeightAt(RoadMap map, List<Square> squares, float along)
    {
        var reach = LeapTime * map.Speed;
        var leaps = squares.Where(square => square.Letter == Leap).Select(square => (square.Row + 0.5f) * MapRow.Length);
        var off = leaps.Select(middle => MathF.Abs(middle - along) / reach).DefaultIfEmpty(1).Min();
        return Height + LeapHeight * MathF.Max(0, 1 - off * off);
    }
}
