using Scamper.Studio.Maps;
using Scamper.Studio.Playing;

namespace Scamper.Studio;

/// <summary>Checks that a bar under which everybody has to slide does not hide for too long what everybody has to jump over behind it.</summary>
public static class HiddenHurdleCheck
{
    /// <summary>Seconds from the bar to the hurdle.</summary>
    const float Notice = 1;

    /// <param name="paces">The fastest pace at which each road comes; one that is not there is run at its own speed.</param>
    public static void Run(IEnumerable<RoadMap> maps, IReadOnlyDictionary<(int Scene, int Road), float> paces)
    {
        foreach (var map in maps)
        {
            var pace = MathF.Max(map.Speed, paces.GetValueOrDefault((map.Scene, map.Id)));
            foreach (var lanes in Lane.Of(map).GroupBy(lane => (lane.Plan, lane.IsBeside))) Check(map, [.. lanes], pace);
        }
    }

    static void Check(RoadMap map, Lane[] lanes, float pace)
    {
        LaneSquare? bar = null;
        for (var row = 0; row < lanes[0].Squares.Count; row++)
        {
            var square = lanes[0].Squares[row];
            var asks = map.StretchAt(square.Along).Terrain.IsGap ? Demand.Jump : AskedOfAll(lanes.Select(lane => lane.Squares[row]));
            if (asks == Demand.Jump && bar is not null && (square.Along - bar.Along) / pace is < Notice and var seconds)
                map.Complain(square.Row.Line,
                    $"the bar in line {bar.Row.Line} of obstacle plan {lanes[0].Plan} hides what has to be jumped here {seconds:0.00} s later");
            if (asks != Demand.None) bar = asks == Demand.Slide ? square : null;
        }
    }

    /// <summary>The gesture that a row asks of whoever passes it, in whichever lane; none where he has a choice.</summary>
    static Demand AskedOfAll(IEnumerable<LaneSquare> row) =>
        row.Select(AskedBy).Where(demand => demand != Demand.Leave).Distinct().ToArray() is [var only] ? only : Demand.None;

    static Demand AskedBy(LaneSquare square) =>
        square.Obstacles.Where(obstacle => obstacle.CheckPlayerHurt()).Aggregate(Demand.None, (demand, obstacle) => demand | Demands.Of(obstacle.triggerType));
}
