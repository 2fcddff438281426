namespace Scamper.Studio.Maps;

/// <summary>The cross-sections of the town and the mountains. Their first two points lie below the middle and the edge of the road.</summary>
static class Profiles
{
    const uint Kerb = 0xF1DDBC, Paving = 0xD9BC92, Grass = 0x86B845, Turf = 0x55A63A, Masonry = 0xB98A66, Brick = 0xB5573C;
    const uint Earth = 0xBE6A48, Rust = 0xB9502F, Ochre = 0xE59558, Cream = 0xF2C394, Shade = 0x9B4638, Mist = 0xD9939A, Cloud = 0xFFF1F2, Snow = 0xE6EEFB;
    const float Edge = RoadShape.HalfWidth, Far = 420, CloudTop = -40;

    /// <summary>The layers of a cliff from its edge down to the clouds: how far each reaches, as a share of the height, and its colour.</summary>
    public static readonly (float To, uint Colour)[] Strata = [(0.1f, Earth), (0.3f, Ochre), (0.4f, Cream), (0.62f, Rust), (0.8f, Shade), (1, Mist)];

    public static readonly Profile Pavement = new(
        new(0, 0, Kerb), new(Edge, 0, Kerb), new(24.4f, 1, Kerb), new(26.5f, 1, Paving), new(36, 1, 0xD2B288), new(46, 1, Paving), new(84, 1, 0xBFA67C),
        new(Far, 1, Paving));

    public static readonly Profile Lawn = new(
        new(0, 0, Kerb), new(Edge, 0, Kerb), new(24.4f, 1, Kerb), new(26.5f, 1, Grass), new(46, 1, 0x7DB141), new(84, 1, 0x74A93F), new(160, 6, 0x6BA03F, 3),
        new(Far, 20, Grass));

    /// <summary>The level lawn around a football pitch.</summary>
    public static readonly Profile Apron = new(new(0, 0, Turf), new(Edge, 0, Turf), new(36, 0, Turf), new(72, 0, Grass), new(Far, 0, Grass));

    public static readonly Profile Quay = new(
        new(0, 0, Kerb), new(Edge, 0, Kerb), new(24.4f, 1, Kerb), new(26.5f, 1, Paving), new(36, 1, Kerb), new(38, 1, Masonry), new(39, -5, 0x5E7F62),
        new(40, -14, 0x3F6E78), new(Far, -14, 0x3F6E78));

    /// <summary>The bed of a channel that crosses the road between two quays.</summary>
    public static readonly Profile Bed = new([.. ((float[])[0, Edge, 24.4f, 26.5f, 36, 38, 39, 40, Far]).Select(aside => new Contour(aside, -14, 0x3F6E78))]);

    /// <summary>A brick parapet, with the streets far below it.</summary>
    public static readonly Profile Viaduct = new(
        new(0, 0, Brick), new(Edge, 0, Brick), new(24.2f, 4, Kerb), new(24.2f, 5, Kerb), new(27.5f, 5, Brick), new(28, -44, Paving), new(84, -44, 0xBFA67C),
        new(Far, -44, Paving));

    public static readonly Profile Plateau = new(
        new(0, 0, Earth), new(Edge, 0, Earth), new(34, 0, 0xC4764E, 0.4f), new(50, 0.5f, 0xB86444, 0.8f), new(64, 0.5f, Ochre, 1.2f), new(74, 0, Rust, 3),
        new(79, -16, Shade, 4), new(86, CloudTop + 8, Mist, 4), new(96, CloudTop, Cloud, 2, true), new(Far, CloudTop, Cloud));

    /// <summary>A wall of layered rock.</summary>
    public static readonly Profile Cliff = new(
        new(0, 0, Earth), new(Edge, 0, Earth), new(38, 0.3f, Rust, 1), new(43, 16, Ochre, 3), new(46, 25, Cream, 3), new(47, 31, Rust, 3),
        new(53, 50, Ochre, 4),
        new(56, 62, Cream, 4), new(60, 70, Earth, 5), new(96, 76, Earth, 6), new(150, 60, Earth));

    /// <summary>The same rock in winter: snow lies on the ground, on the ledges and on top.</summary>
    public static readonly Profile SnowyCliff = new(
        new(0, 0, Snow), new(Edge, 0, Snow), new(37, 1.2f, Rust, 1), new(41, 16, Snow, 2), new(47, 19, Rust, 2), new(50, 36, Ochre, 2), new(52, 46, Snow, 2),
        new(58, 50, Rust, 3), new(61, 66, Snow, 3), new(96, 76, Snow, 6), new(150, 60, Snow));

    /// <summary>A vault of dark rock that closes above the road.</summary>
    public static readonly Profile Vault = new(
        new(0, 0, Shade), new(Edge, 0, 0x8A4A44), new(32, 0.4f, 0x7A4048, 1), new(36, 12, 0x9A5A50, 2), new(37, 22, 0x6E3C4C, 2), new(35, 33, 0x8A4E50, 2),
        new(30, 43, 0x633850, 2), new(22, 50, 0x7A4454, 2), new(11, 55, 0x5C3450, 1), new(0, 57, 0x5C3450));

    /// <summary>A narrow shoulder, then a fall into the clouds.</summary>
    public static readonly Profile Drop = new(
        new(0, 0, Earth), new(Edge, 0, Earth), new(29, -0.3f, Ochre, 0.5f), new(37, -7, Rust, 1.5f), new(41, -16, Cream, 2), new(43, -22, Shade, 3),
        new(50, CloudTop + 9, Mist, 4), new(64, CloudTop, Cloud, 2, true), new(200, CloudTop, Cloud, 0, true), new(Far, CloudTop, Cloud));

    /// <summary>Nothing but the sea of clouds, also below the road.</summary>
    public static readonly Profile Clouds = new([.. ((float[])[0, Edge, 38, 43, 47, 50, 56, 66, 120, 200, Far])
        .Select(aside => new Contour(aside, CloudTop, Cloud, 0, true))]);
}
