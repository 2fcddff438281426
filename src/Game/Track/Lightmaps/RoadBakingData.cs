using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>The lightmaps of a piece of road with one of its decoration plans.</summary>
public sealed class RoadBakingData : IDataSerializable
{
    /// <summary>The number of the plan, from 0.</summary>
    public int buildId;

    /// <summary>One for each mesh of the road, and one for each decoration that has any.</summary>
    public LightmapBakingData[]? roadBakingData;

    public LightmapBakingArrayData[]? buildBakingData;
}

public sealed class RoadBakingFactory : DefaultDataSerializableFactory<RoadBakingData>;
