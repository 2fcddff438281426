namespace Scamper.Game.LevelData;

/// <summary>An animation clip to play.</summary>
public sealed class ObstacleAnimClipData : IDataSerializable
{
    public string? name;
    public float speed = 1;

    /// <summary>The number of the wrap mode.</summary>
    public int wrapMode;
}

public sealed class ObstacleAnimClipFactory : DefaultDataSerializableFactory<ObstacleAnimClipData>;
