using Scamper.Game.Obstacles;
using Scamper.Studio.Maps;
using static Scamper.Studio.RoadRules;

namespace Scamper.Studio;

/// <summary>Checks that coins lead into no obstacle, and that no moving obstacle drives through another before it meets the runner.</summary>
static class LaneCheck
{
    public static void Run(IEnumerable<RoadMap> maps)
    {
        foreach (var lane in maps.SelectMany(Lane.Of))
        {
            LaneSquare? last = null;
            foreach (var square in lane.Squares.Where(square => square.Obstacles.Count > 0))
            {
                if (square.Obstacles.Exists(obstacle => KeepsFrom(square.Coins, obstacle))) lane.Complain(square, "is in the way of those who take the coins");
                if (last is not null && square.Obstacles.Exists(obstacle => square.Along - last.Along <= WayOf(obstacle, lane.Map.Speed)))
                    lane.Complain(square, $"drives through what stands in line {last.Row.Line}");
                last = square;
            }
        }
    }

    /// <summary>Whether the move that passes an obstacle misses the coins of its square.</summary>
    static bool KeepsFrom(char coins, ObstacleComponent obstacle)
    {
        if (obstacle.type != ObstacleType.静态障碍 || !obstacle.CheckPlayerHurt()) return false;
        return obstacle.triggerType switch
        {
            TriggerType.上跳 => coins == CoinRows.Low,
            TriggerType.下滑 => coins == CoinRows.Leap,
            _ => coins is not ('.' or CoinRows.Aloft),
        };
    }

    /// <summary>How far an obstacle drives until it meets the runner; 0 for one that stands still.</summary>
    static float WayOf(ObstacleComponent obstacle, float pace) =>
        obstacle is { type: ObstacleType.两点移动, moveObstacleAttribute: var mover } ? WayToMeeting(mover.ActiveDistance, mover.Speed, pace) : 0;
}
