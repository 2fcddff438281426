namespace Scamper.Game.LevelData;

/// <summary>A decoration that can be run on, and the track that a runner on it follows.</summary>
public sealed class BuildPathSelectData : IDataSerializable
{
    public string? buildName;

    /// <summary>The place; the rotation is in degrees.</summary>
    public Vector3 localPosition, localRotation, localScale;

    /// <summary>The path, counted from 1.</summary>
    public int pathId;

    public bool isSpawned { get; set; }
    public bool isHide { get; set; }
}

public sealed class BuildPathSelectFactory : DefaultDataSerializableFactory<BuildPathSelectData>;
