namespace Scamper.Game.MapFlow;

/// <summary>The level order's row for one road.</summary>
public sealed class MapConfig
{
    /// <summary>Either one road, or a special row that the map chain replaces.</summary>
    public MapType type;
    public int sceneID, mapID, obstacleID, decorationID, pathID;
    public float speed;
    public List<float> speeds = [];
    public string? info;

    /// <summary>How often the scene's rows had been run through before.</summary>
    public int loop;
}
