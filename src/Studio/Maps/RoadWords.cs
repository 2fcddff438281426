using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>The words that a heading can use for the road and for the land beside it.</summary>
public static class RoadWords
{
    public static IReadOnlyDictionary<string, TrackMaterialType> Surfaces { get; } = new Dictionary<string, TrackMaterialType>
    {
        ["sand"] = TrackMaterialType.室外,
        ["planks"] = TrackMaterialType.室内,
        ["stone"] = TrackMaterialType.高架桥,
        ["snow"] = TrackMaterialType.Snow,
        ["toys"] = TrackMaterialType.玩具城,
    };

    public static IReadOnlyDictionary<string, Func<SidewallMeshGenerator>> Sides { get; } = new Dictionary<string, Func<SidewallMeshGenerator>>
    {
        ["meadow"] = () => Slope(4),
        ["hills"] = () => Slope(14),
        ["valley"] = () => Slope(28),
        ["ridge"] = () => Slope(-14),
        ["bridge"] = () => new SidewallMeshGeneratorWall(),
        ["cave"] = () => new SidewallMeshGeneratorCave { roofHeight = 15 },
    };

    static SidewallMeshGeneratorHill Slope(float angle) => new() { sidewallLength = 260, sidewallAngle = angle };
}
