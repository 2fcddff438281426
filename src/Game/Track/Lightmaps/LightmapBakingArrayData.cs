using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>The lightmaps of all meshes of one decoration.</summary>
public sealed class LightmapBakingArrayData : IDataSerializable
{
    public LightmapBakingData[]? lightmapBakingData;
}

public sealed class LightmapBakingArrayFactory : DefaultDataSerializableFactory<LightmapBakingArrayData>;
