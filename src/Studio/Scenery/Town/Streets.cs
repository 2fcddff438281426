using static Scamper.Studio.Scenery.TownColours;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What stands on the town's pavements and squares.</summary>
static class Streets
{
    /// <summary>It stands on the kerb and leans its lamp over the road.</summary>
    [Model(Triangles = 260, Far = 120)]
    public static Shape StreetLamp() => Join(
        Drum(new(0, 0, -3), 5, 1.7f, 1, 0.3f, Iron),
        Rope(0.6f, Iron, new(0, 4, -3), new(0, 27, -3), new(0, 30, -1.5f), new(0, 30, 1)), Drum(new(0, 28, 1), 1.8f, 2.6f, 0.6f, 0.3f, Iron));

    [Model(Triangles = 80, Far = 40)]
    public static Shape StreetLampGlobe() => Sphere(new(0, 26.8f, 1), 2, Lamplight);

    /// <summary>A clipped tree in a ring of stone.</summary>
    [Model(Triangles = 420, Far = 160)]
    public static Shape PlaneTree() => Join(
        Drum(Vector3.Zero, 2, 4.2f, 4.2f, 0.5f, Sandstone), Limb(new(0, 1, 0), new(0, 22, 0), 1.6f, 1.2f, Rgb(0x9C7B55)),
        Faded(Blend(3, Ball(new(0, 27, 0), new(10, 7.5f, 10), Leaf), Ball(new(1, 34, 0), new(7, 6, 7), Leaf)), Leaf, SunnyLeaf));

    /// <summary>The same in its autumn colours.</summary>
    [Model(Triangles = 420, Far = 160)]
    public static Shape Maple() => Join(
        Limb(new(0, 0, 0), new(1, 20, 0), 2, 1.3f, Rgb(0x7A4A32)),
        Faded(Blend(3, Sphere(new(-5, 24, 0), 8, Leaf), Sphere(new(6, 25, 1), 8.5f, Leaf), Sphere(new(0, 33, -1), 8.5f, Leaf)), Rgb(0xD9482B), Rgb(0xFFB23A)));

    [Model]
    public static Facets Bench() => new Mason()
        .Block(new(0, 4, 0), new(6.5f, 0.5f, 2.2f), Timber, 0.3f).Block(new(0, 7.2f, -2), new(6.5f, 1.8f, 0.45f), Timber, 0.3f)
        .Block(new(-5.5f, 2, 0), new(0.5f, 2, 2), Iron).Block(new(5.5f, 2, 0), new(0.5f, 2, 2), Iron)
        .Beam(new(-5.5f, 3, -2.3f), new(-5.5f, 8, -2.6f), 0.4f, Iron).Beam(new(5.5f, 3, -2.3f), new(5.5f, 8, -2.6f), 0.4f, Iron).Work;

    [Model(Triangles = 360, Far = 120)]
    public static Shape Planter() => Join([
        Box(new(0, 2, 0), new(5.6f, 2.2f, 2.4f), 0.5f, Tile), Ball(new(0, 4.6f, 0), new(5.4f, 2, 2.4f), Leaf),
        .. Enumerable.Range(-2, 5).Select(i => Sphere(new(i * 2.1f, 6.2f - i * i * 0.2f, i % 2 * 0.9f), 1.15f, i % 2 == 0 ? Rose : Gold))]);

    [Model(Triangles = 260, Far = 100)]
    public static Shape Postbox() => Join(
        Drum(Vector3.Zero, 9, 2.6f, 2.6f, 0.4f, Green), Ball(new(0, 9, 0), new(3, 1.8f, 3), Green), Box(new(0, 7, 2.3f), new(1.6f, 0.4f, 0.6f), 0.2f, Gold));

    [Model(Triangles = 480, Far = 220)]
    public static Shape PosterColumn() => Join(
        Paint(Drum(Vector3.Zero, 20, 4, 4, 0.4f, Sandstone),
            Box(new(2.6f, 14, 3), new(2.2f, 3.6f, 3), 0, Rose), Box(new(-2.6f, 9, 3), new(2.2f, 4, 3), 0, Gold), Box(new(0, 11, -4), new(9, 5, 3), 0, Plum)),
        Drum(new(0, 19.6f, 0), 4.5f, 5.2f, 0.8f, 0.5f, Copper));

    /// <summary>A table under a sunshade, with two stools.</summary>
    [Model(Triangles = 460, Far = 200)]
    public static Shape CafeTable() => Join(
        Limb(Vector3.Zero, new(0, 16, 0), 0.4f, 0.4f, Iron), Drum(new(0, 5, 0), 0.9f, 3.4f, 3.4f, 0.3f, Chalk),
        Pair(Drum(new(5, 0, 0), 3.4f, 1.2f, 1.7f, 0.4f, Timber)),
        Drum(new(0, 13.4f, 0), 1.6f, 7.2f, 5.6f, 0.4f, Chalk), Drum(new(0, 14.8f, 0), 3, 5.8f, 0.6f, 0.3f, Orange));

    [Model]
    public static Facets FlowerStall() => Stall(Plum, Rose, Gold, Chalk);

    [Model]
    public static Facets GreensStall() => Stall(Green, Orange, SunnyLeaf, Rgb(0xE23B3B));

    [Model]
    public static Facets CheeseStall() => Stall(Orange, Gold, Lamplight, Timber);

    [Model(Triangles = 700, Far = 300)]
    public static Shape Fountain() => Join(
        Cut(Drum(Vector3.Zero, 4, 14, 14.5f, 0.8f, Sandstone), Drum(new(0, 3, 0), 4, 12.4f, 12.4f, 0, Rgb(0x4FC4E8))),
        Drum(new(0, 2, 0), 10, 2.6f, 1.4f, 0.4f, Sandstone), Drum(new(0, 11, 0), 2.6f, 3, 7, 0.6f, Sandstone),
        Blend(0.8f, Limb(new(0, 13, 0), new(0, 19, 0), 1.2f, 2.4f, Copper), Pair(Limb(new(0, 14, 0), new(2.6f, 14.5f, 0), 1, 0.5f, Copper))));

    /// <summary>A line between two masts, across the street.</summary>
    [Model]
    public static Facets LanternLine()
    {
        var line = new Mason().Beam(new(-29, 0, 0), new(-29, 54, 0), 0.7f, Iron).Beam(new(29, 0, 0), new(29, 54, 0), 0.7f, Iron);
        for (var i = -4; i < 4; i++) line.Beam(Sag(i), Sag(i + 1), 0.25f, Iron);
        return line.Work;
    }

    /// <summary>The paper lanterns on <see cref="LanternLine"/>.</summary>
    [Model(Triangles = 520, Far = 240)]
    public static Shape PaperLanterns() => Join([.. Enumerable.Range(-3, 7).Select(i =>
        Faded(Ball(Sag(i) - Maths.Up * 2.4f, new(2.7f, 2.3f, 2.7f), Gold), i % 2 == 0 ? Rgb(0xF0452F) : Orange, i % 2 == 0 ? Orange : Lamplight))]);

    /// <summary>One square of iron railing, on the kerb.</summary>
    [Model]
    public static Facets Railing()
    {
        var railing = new Mason().Beam(new(-8, 7, -2), new(8, 7, -2), 0.35f, Iron).Block(new(0, 4.4f, -2), new(1.1f, 4.6f, 1.1f), Sandstone, 0.4f);
        foreach (var x in (ReadOnlySpan<float>)[-6.6f, -3.6f, 3.6f, 6.6f]) railing.Beam(new(x, 0, -2), new(x, 8.4f, -2), 0.25f, Iron);
        return railing.Work;
    }

    static Vector3 Sag(int step) => new(step * 7.25f, 46.5f + step * step * 0.45f, 0);

    static Facets Stall(Vector3 cloth, params Vector3[] wares)
    {
        var stall = new Mason().Block(new(0, 3.4f, 1), new(7.4f, 3.4f, 3.6f), Timber, 0.5f);
        for (var i = -2; i <= 2; i++)
            stall.Taper(new(i * 3.2f, 15, 0), new(1.6f, 6.4f), new(1.6f, 0), 4.5f, i % 2 == 0 ? cloth : Chalk)
                .Block(new(i * 3.2f, 14.2f, 6.2f), new(1.6f, 1, 0.3f), i % 2 == 0 ? cloth : Chalk)
                .Block(new(i * 2.8f, 7.8f + i * i % 3 * 0.5f, 1.6f), new(1.3f, 1.5f, 2.4f), wares[(i + 2) % wares.Length], 0.9f);
        foreach (var x in (ReadOnlySpan<float>)[-7.2f, 7.2f]) stall.Beam(new(x, 0, 4), new(x, 15, 4), 0.4f, Chalk)
            .Beam(new(x, 0, -4), new(x, 15, -4), 0.4f, Chalk);
        return stall.Work;
    }
}
