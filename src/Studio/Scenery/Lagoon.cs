using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What floats where the runner swims, what stands in a gorge, and what leads into the sky.</summary>
static class Lagoon
{
    static readonly Vector3 White = Rgb(0xFFFDF6), Red = Rgb(0xF0483E), Green = Rgb(0x4FB84A), Yellow = Rgb(0xFFD23A), Wood = Rgb(0xB97A48);

    [Model(Triangles = 420)]
    public static Shape WaterLilies() => Join([
        Pad(new(0, 0, 0), 4.4f), Pad(new(5.6f, 0, 4.6f), 2.9f), Pad(new(-4.6f, 0, 5), 2.4f), Sphere(new(0, 1.5f, 0), 0.9f, Yellow),
        Faded(Blend(0.1f, [.. Circle(6, 1).Select(way =>
            Limb(way * 0.7f + new Vector3(0, 0.8f, 0), way * 2.3f + new Vector3(0, 2.4f, 0), 0.9f, 0.35f, White))]), Rgb(0xFF6FAE), White),
    ]);

    [Model(Triangles = 420)]
    public static Shape Reeds() => Join([.. Circle(5, 2).SelectMany((foot, i) => (Shape[])
    [
        Limb(foot - Maths.Up, foot * 2 + new Vector3(0, 10 + i, 0), 0.5f, 0.3f, Green),
        i % 2 == 0 ? Limb(foot * 1.8f + new Vector3(0, 8 + i, 0), foot * 2 + new Vector3(0, 11 + i, 0), 0.85f, 0.85f, Rgb(0x8A5433))
            : Limb(foot, foot * 3 + new Vector3(0, 8, 0), 0.7f, 0.2f, Rgb(0x86D957)),
    ])]);

    /// <summary>Floats that mark the lanes in the water, for one row of a map.</summary>
    [Model(Triangles = 320)]
    public static Shape LaneFloats() => Pair(Join(
        Ball(new(7.5f, 0, 0), new(0.7f, 0.6f, 1.5f), White), Ball(new(23, 0.2f, -4), new(1.2f, 1.1f, 1.7f), Yellow),
        Ball(new(23, 0.2f, 4), new(1.2f, 1.1f, 1.7f), White)));

    [Model(Triangles = 1100)]
    public static Shape Willow() => Join([
        Limb(Vector3.Zero, new(1, 24, 0), 2.8f, 1.8f, Rgb(0x8A5A36)),
        Faded(Blend(1.6f, [Ball(new(1, 29, 0), new(11, 7, 11), Green), .. Circle(9, 10).Select((way, i) =>
            Limb(way * 0.8f + new Vector3(1, 29, 0), way * 1.25f + new Vector3(1, 10 + i % 3 * 3, 0), 3.6f, 1.5f, Green))]), Rgb(0x4FAE5A), Rgb(0xC2E86A)),
    ]);

    [Model(Triangles = 1100)]
    public static Shape Lighthouse() => Join(
        Blend(2, Ball(new(0, 0, 0), new(16, 6, 14), Rgb(0xA9A9B8)), Ball(new(9, 0, 7), new(8, 4, 8), Rgb(0xA9A9B8))),
        Paint(Drum(new(0, 4, 0), 46, 8.5f, 5.4f, 0.5f, White), Box(new(0, 17, 0), new(20, 4.5f, 20), 0, Red), Box(new(0, 35, 0), new(20, 4.5f, 20), 0, Red)),
        Drum(new(0, 49, 0), 2, 8, 8, 0.6f, Rgb(0x3A4A6E)), Drum(new(0, 51, 0), 7, 4.2f, 4.2f, 0.5f, Rgb(0xFFF08A)),
        Drum(new(0, 58, 0), 6, 6.4f, 0.6f, 0.4f, Red));

    /// <summary>A tower of rock with a tuft on top. It stands in the water of a gorge, and reaches about as high as the road.</summary>
    [Model(Triangles = 700)]
    public static Shape RockTower() => Join(
        Faded(Blend(2.5f, Drum(new(0, -2, 0), 24, 15, 11, 4, Wood), Drum(new(2, 20, 1), 22, 12, 10, 4, Wood), Drum(new(0, 40, -1), 18, 10, 12, 4, Wood)),
            Rgb(0xA9714E), Rgb(0xEBC08A)),
        Ball(new(0, 58, -1), new(12.4f, 3.4f, 12.4f), Rgb(0x7FCB4B)),
        Faded(Blend(1, Sphere(new(2, 64, 0), 5, Green), Sphere(new(-3, 62, 2), 3.6f, Green)), Green, Rgb(0xA5E060)));

    /// <summary>A board 48 long, from the origin on, with a rope to hold at each side.</summary>
    [Model(Triangles = 2200, Far = 900)]
    public static Shape FootPlank() => Join([
        Pair(Paint(Box(new(15.5f, 5.5f, -3), new(9, 1.3f, 0.5f), 0.4f, White),
            [.. Enumerable.Range(0, 3).Select(i => Box(new(9.5f + i * 6, 5, -3), new(1.5f, 4, 3), 0, Yellow))])),
        Pair(Limb(new(24, -1, -3), new(24, 8, -3), 0.95f, 0.8f, Wood)),
        Paint(Box(new(0, -0.8f, 24), new(3.6f, 0.9f, 27), 0.4f, Rgb(0xE2A862)),
            [.. Enumerable.Range(0, 7).Select(i => Box(new(0, 0, i * 8), new(5, 3, 0.25f), 0, Wood))]),
        .. ((float[])[-3, 51]).Select(z => Pair(Join(Limb(new(6, -1, z), new(6, 9, z), 0.95f, 0.8f, Wood), Sphere(new(6, 10, z), 1.3f, Red)))),
        Pair(Rope(0.6f, Rgb(0xFFF1D6), new(6, 8, -3), new(6, 5.6f, 10), new(6, 4.8f, 24), new(6, 5.6f, 38), new(6, 8, 51))),
    ]);

    /// <summary>Boards at the edge of a gorge, from which one leaps. They end at the origin.</summary>
    [Model(Triangles = 900)]
    public static Shape Jetty() => Join([
        .. Enumerable.Range(0, 5).Select(i => Box(new(0, -0.3f, -i * 4.4f), new(24.5f + i % 2, 0.7f, 2), 0.4f,
            i == 0 ? Yellow : i % 2 == 0 ? Rgb(0xE2A862) : Rgb(0xCF9150))),
        Pair(Join(Limb(new(25, -6, 0), new(25, 11, 0), 1.4f, 1.2f, Wood), Sphere(new(25, 12.5f, 0), 1.9f, Red))),
    ]);

    /// <summary>A heap of sand in a lagoon, with a palm.</summary>
    [Model(Triangles = 1500, Far = 600)]
    public static Shape PalmIslet() => Join(
        Blend(2, Ball(new(0, -1, 0), new(14, 4.5f, 12), Rgb(0xFBE3A6)), Ball(new(6, -1, 9), new(8, 3, 8), Rgb(0xFBE3A6))),
        Moved(new(-3, 2, 0), Jungle.JunglePalm()));

    /// <summary>A rainbow from cloud to cloud, over all lanes.</summary>
    [Model(Triangles = 2600, Far = 1200)]
    public static Shape RainbowArch() => Join([
        .. ((uint[])[0xB47BF5, 0x4DCBF0, 0x6FDC6B, 0xFFDE4D, 0xFF9F43, 0xFF5D6C]).Select((colour, i) =>
            Moved(new(0, 8, 0), Stretched(new(1, 1.25f, 1), Vector3.Zero,
                Turned(new(90, 0, 0), Vector3.Zero, Ring(Vector3.Zero, 28 + i * 2.4f, 1.6f, Rgb(colour)))))),
        Pair(Puffs(new(35, 5, 0), 10)),
    ]);

    /// <summary>Lies below the place where it stands, so that a road in the sky runs over it.</summary>
    [Model(Triangles = 600)]
    public static Shape CloudBank() => Puffs(new(0, -8, 0), 26);

    static Shape Puffs(Vector3 middle, float size) => Faded(Blend(size * 0.2f, [
        Ball(middle, new(size * 0.7f, size * 0.6f, size * 0.7f), White),
        .. Circle(6, size * 0.72f).Select((way, i) => Sphere(middle + way - new Vector3(0, size * 0.16f, 0), size * (0.36f + i % 2 * 0.1f), White)),
    ]), Rgb(0xFFEAF6), Rgb(0xFFFFFF));

    static Shape Pad(Vector3 at, float radius) => Drum(at - new Vector3(0, 0.3f, 0), 0.8f, radius, radius, 0.3f, Green);
}
