namespace Scamper.Game.Spawning;

/// <summary>The objects to preload for a level order, with their counts. A count of 0 only registers the object, so that it can be asked for.</summary>
public sealed class PreloadingData
{
    public List<PreloadingBuildData> buildDataList = [];
    public List<PreloadingObstacleData> obstacleDataList = [];
}

public sealed class PreloadingBuildData
{
    public string buildName = "";
    public int count;
}

public sealed class PreloadingObstacleData
{
    /// <summary>The place in <see cref="SpawnManager.prefabNames"/>, counted from 1.</summary>
    public int obstacleID;
    public int count;
}
