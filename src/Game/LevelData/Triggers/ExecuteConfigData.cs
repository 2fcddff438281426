namespace Scamper.Game.LevelData;

/// <summary>A delayed action of an obstacle trigger.</summary>
public sealed class ExecuteConfigData : IDataSerializable
{
    public float startTime;
    public int executeType;

    /// <summary>The name of the camera settings that it brings.</summary>
    public string? cameraParamName;
    public float slowMotionDuration, slowTimeScale;
    public int showObstacleID;
}

public sealed class ExecuteConfigDataFactory : DefaultDataSerializableFactory<ExecuteConfigData>;
