namespace Scamper.Game.MapFlow;

/// <summary>A set of roads with their obstacle and decoration plans: a library to draw from, or a package to run through.</summary>
public sealed class MapLib
{
    /// <summary>The roads, with commas between them.</summary>
    public string maps = "3_1,3_2,3_3,3_4,3_5,3_15";

    /// <summary>The name for authors.</summary>
    public string info = "地图库描述";

    List<RoadChoice>? parsed;

    public int Count => Roads.Count;

    internal List<RoadChoice> Roads
    {
        get
        {
            if (parsed is null) ParseData();
            return parsed!;
        }
    }

    public int GetMapID(int index) => Roads[index].Map;

    public int GetObstacleID(int index) => Roads[index].Obstacles;

    public int GetDecorationID(int index) => Roads[index].Decorations;

    /// <summary>A row for each road, all at one speed.</summary>
    public List<MapContent> GetMapContentArray(float speed) =>
        [.. Roads.Select(road => new MapContent { mapID = road.Map, obstacleID = road.Obstacles, decorationID = road.Decorations, speed = speed })];

    /// <summary>Reads the text. What follows a mistake is left out.</summary>
    public void ParseData()
    {
        parsed = [];
        try
        {
            foreach (var road in maps.Split(',', StringSplitOptions.RemoveEmptyEntries)) parsed.Add(RoadChoice.Parse(road));
        }
        catch (Exception failure) when (failure is FormatException or OverflowException)
        {
            EngineLog.Error($"{info}: {failure.Message}");
        }
    }
}
