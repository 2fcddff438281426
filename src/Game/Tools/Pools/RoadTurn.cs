using Scamper.Game.MapFlow;

namespace Scamper.Game.Tools;

/// <summary>A road with the plans and the speed that one row of a level order gives it.</summary>
/// <param name="Walked">The objects that come and go with the runner's distance.</param>
/// <param name="Walks">The samples along each path of the road.</param>
sealed record RoadTurn(RoadLayout Road, PoolKey[] Static, Placed[] Walked, Walk[] Walks)
{
    /// <summary>None, and a log line, where the road lacks a plan that the row names.</summary>
    public static RoadTurn? Of(RoadLayout road, MapContent row)
    {
        var obstacles = row.obstacleID < 1 ? [] : road.Obstacles.ElementAtOrDefault(row.obstacleID - 1);
        var decorations = !road.IsFromSegment ? road.Decorations[0] : row.decorationID < 1 ? [] : road.Decorations.ElementAtOrDefault(row.decorationID - 1);
        if (row.obstacleID > road.Obstacles.Length) EngineLog.Error(road.Name + "不存在障碍方案" + row.obstacleID);
        else if (obstacles is null) EngineLog.Error(road.Name + "障碍方案" + row.obstacleID + "为空");
        else if (decorations is null) EngineLog.Error(road.Name + "不存在装饰方案" + row.decorationID);
        else
        {
            Walk[] walks = [.. road.Paths.Select(path => new Walk(path.Line, row.speed))];
            return road.IsStatic
                ? new(road, [.. decorations.Select(placed => placed.Key)], obstacles, walks)
                : new(road, road.Static, [.. obstacles, .. decorations], walks);
        }
        return null;
    }
}
