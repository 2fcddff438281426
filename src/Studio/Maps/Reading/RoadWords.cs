using Scamper.Game.Track;

namespace Scamper.Studio.Maps;

/// <summary>The land beside a road.</summary>
/// <param name="Walls">What lies beyond the verge.</param>
/// <param name="Water">How far below the road there is water; 0 where there is none. Below 0 it covers the road, and the runner swims.</param>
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
    /// <summary>The cross-sections of sculpted land; none where the track's own verge and walls are all.</summary>
    public (Profile Left, Profile Right)? Relief { get; init; }

    /// <summary>Land that is swept along a template road from a cross-section for each side.</summary>
    public static Land Sculpted(Profile left, Profile? right = null, float water = 0) =>
        new(() => new SidewallMeshGeneratorEmpty(), water, HasVerge: false) { Relief = (left, right ?? left) };

    /// <summary>Whether there is a road to stand on.</summary>
    public bool HasFloor { get; init; } = true;

    public bool IsSwum => Water < 0;

    /// <summary>How far the runner falls where there is no floor: into water, or into the clouds of sculpted land.</summary>
    public float FallDepth => Relief is { Left: var land } ? -land[0].Height : Water;

    /// <summary>Whether the runner falls here, unless he jumps or something carries him over.</summary>
    public bool IsGap => !HasFloor && FallDepth > 0;

    /// <summary>Land that climbs away from the verge at an angle.</summary>
    public static Land Rising(float angle, float water = 0) => new(() => new SidewallMeshGeneratorHill { sidewallLength = 260, sidewallAngle = angle }, water);
}

/// <summary>What a road is made of.</summary>
/// <param name="Floor">A picture in the place of the track material's own. Only template roads can have one.</param>
public sealed record Surface(TrackMaterialType Type, string? Floor = null)
{
    public static implicit operator Surface(TrackMaterialType type) => new(type);

    public static Surface Paved(string floor) => new(TrackMaterialType.室外, $"Track/{floor}");
}

/// <summary>The words that a heading can use for the road and for the land beside it.</summary>
public static class RoadWords
{
    public const string River = "river", Pipes = "pipes", Sky = "sky";

    public static IReadOnlyDictionary<string, Surface> Surfaces { get; } = new Dictionary<string, Surface>
    {
        ["sand"] = TrackMaterialType.室外,
        ["cobbles"] = Surface.Paved("FloorCobbles"),
        ["brick"] = Surface.Paved("FloorBrick"),
        ["asphalt"] = Surface.Paved("FloorAsphalt"),
        ["flags"] = Surface.Paved("FloorFlags"),
        ["trail"] = Surface.Paved("FloorTrail"),
        ["slabs"] = Surface.Paved("FloorSlabs"),
        ["slats"] = Surface.Paved("FloorSlats"),
        ["turf"] = Surface.Paved("FloorTurf"),
        ["planks"] = TrackMaterialType.室内,
        ["stone"] = TrackMaterialType.高架桥,
        ["snow"] = TrackMaterialType.Snow,
        [River] = TrackMaterialType.River,
        [Pipes] = TrackMaterialType.钢管,
        ["rainbow"] = TrackMaterialType.室外,
        ["toys"] = TrackMaterialType.玩具城,
        ["bricks"] = TrackMaterialType.玩具城_换贴图,
    };

    public static IReadOnlyDictionary<string, Land> Lands { get; } = new Dictionary<string, Land>
    {
        ["meadow"] = Land.Rising(4),
        ["hills"] = Land.Rising(14),
        ["valley"] = Land.Rising(28),
        ["street"] = Land.Sculpted(Profiles.Pavement),
        ["park"] = Land.Sculpted(Profiles.Lawn),
        ["stadium"] = Land.Sculpted(Profiles.Apron),
        ["quay"] = Land.Sculpted(Profiles.Pavement, Profiles.Quay, water: 8),
        ["canal"] = Land.Sculpted(Profiles.Quay, water: 8),
        ["channel"] = Land.Sculpted(Profiles.Bed, water: 8) with { HasFloor = false },
        ["viaduct"] = Land.Sculpted(Profiles.Viaduct),
        ["plateau"] = Land.Sculpted(Profiles.Plateau),
        ["canyon"] = Land.Sculpted(Profiles.Cliff),
        ["winter canyon"] = Land.Sculpted(Profiles.SnowyCliff),
        ["tunnel"] = Land.Sculpted(Profiles.Vault) with { IsDark = true },
        ["ridge"] = Land.Sculpted(Profiles.Drop),
        ["left wall"] = Land.Sculpted(Profiles.Cliff, Profiles.Drop),
        ["right wall"] = Land.Sculpted(Profiles.Drop, Profiles.Cliff),
        ["chasm"] = Land.Sculpted(Profiles.Clouds),
        ["gap"] = Land.Sculpted(Profiles.Clouds) with { HasFloor = false },
        ["shore"] = Land.Rising(-9, water: 9),
        ["bridge"] = new(() => new SidewallMeshGeneratorWall { sideWallHeight = 4 }, Water: 34, HasVerge: false),
        ["water"] = Land.Rising(14, water: -1.5f),
        ["gorge"] = new(() => new SidewallMeshGeneratorEmpty(), Water: 60, HasVerge: false) { HasFloor = false },
        [Sky] = new(() => new SidewallMeshGeneratorEmpty(), HasVerge: false) { HasFloor = false },
        ["mine"] = new(() => new SidewallMeshGeneratorEmpty(), IsDark: true,
            Hall: () => new ExtraSidewallMeshGeneratorBigCave { width = 60, heightAboveFloorMiddle = 50, heightAboveFloor = 15, heightBelowFloor = 45 }),
        ["cave"] = new(() => new SidewallMeshGeneratorCave { roofHeight = 15 }, HasVerge: false, IsDark: true),
    };
}
