using Scamper.Game.Obstacles;
using Scamper.Studio.Maps;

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

    /// <summary>Whether the way past an obstacle is not that to the coins: some lie low, some at the height of a jump.</summary>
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

    /// <summary>How far it comes until it meets the runner.</summary>
    static float WayOf(ObstacleComponent obstacle, float pace) =>
        obstacle is { type: ObstacleType.两点移动, moveObstacleAttribute: var mover } ? mover.ActiveDistance * mover.Speed / (mover.Speed + pace) : 0;
}
