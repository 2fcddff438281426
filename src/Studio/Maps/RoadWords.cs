using Scamper.Game.Track;

namespace Scamper.Studio.Maps;

/// <summary>The land beside a road.</summary>
/// <param name="Walls">What lies beyond the verge.</param>
/// <param name="Water">How far below the road there is water; 0 where there is none.</param>
/// <param name="HasVerge">Whether the land begins at the road's edge.</param>
/// <param name="IsDark">Whether it is lit by lamps.</param>
/// <param name="Hall">What stands around all of it.</param>
public sealed record Land(
    Func<SidewallMeshGenerator> Walls,
    float Water = 0,
    bool HasVerge = true,
    bool IsDark = false,
    Func<ExtraSidewallMeshGenerator>? Hall = null)
{
    /// <summary>Land that climbs away from the verge at an angle.</summary>
    public static Land Rising(float angle, float water = 0) => new(() => new SidewallMeshGeneratorHill { sidewallLength = 260, sidewallAngle = angle }, water);
}

/// <summary>The words that a heading can use for the road and for the land beside it.</summary>
public static class RoadWords
{
    public const string River = "river", Pipes = "pipes";

    public static IReadOnlyDictionary<string, TrackMaterialType> Surfaces { get; } = new Dictionary<string, TrackMaterialType>
    {
        ["sand"] = TrackMaterialType.室外,
        ["planks"] = TrackMaterialType.室内,
        ["stone"] = TrackMaterialType.高架桥,
        ["snow"] = TrackMaterialType.Snow,
        [River] = TrackMaterialType.River,
        [Pipes] = TrackMaterialType.钢管,
        ["toys"] = TrackMaterialType.玩具城,
    };

    public static IReadOnlyDictionary<string, Land> Lands { get; } = new Dictionary<string, Land>
    {
        ["meadow"] = Land.Rising(4),
        ["hills"] = Land.Rising(14),
        ["valley"] = Land.Rising(28),
        ["shore"] = Land.Rising(-9, water: 9),
        ["bridge"] = new(() => new SidewallMeshGeneratorWall { sideWallHeight = 4 }, Water: 34, HasVerge: false),
        ["mine"] = new(() => new SidewallMeshGeneratorEmpty(), IsDark: true,
            Hall: () => new ExtraSidewallMeshGeneratorBigCave { width = 60, heightAboveFloorMiddle = 50, heightAboveFloor = 15, heightBelowFloor = 45 }),
        ["cave"] = new(() => new SidewallMeshGeneratorCave { roofHeight = 15 }, HasVerge: false, IsDark: true),
    };
}
