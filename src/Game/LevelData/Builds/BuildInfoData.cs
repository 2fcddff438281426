namespace Scamper.Game.LevelData;

/// <summary>A decoration.</summary>
public sealed class BuildInfoData : IDataSerializable
{
    /// <summary>The template of the decoration.</summary>
    public string? buildName;

    /// <summary>The place; the rotation is in degrees.</summary>
    public Vector3 localPosition, localRotation, localScale;

    /// <summary>What moves the decoration; none for a still one.</summary>
    public BuildComponentInfoData? buildCompInfo;
}

public sealed class BuildInfoFactory : DefaultDataSerializableFactory<BuildInfoData>;
