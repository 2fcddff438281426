using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>Which lightmap a mesh wears, and where in it.</summary>
public sealed class LightmapBakingData : IDataSerializable
{
    /// <summary>-1 is none.</summary>
    public int lightmapIndex;

    /// <summary>The mesh's scale in the lightmap, then its offset.</summary>
    public Vector4 lightmapTilingOffset;
}

public sealed class LightmapBakingFactory : DefaultDataSerializableFactory<LightmapBakingData>;
