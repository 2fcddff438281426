using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What lights and props up caves and mines, and the rims where snow meets pipes and water.</summary>
static class Underground
{
    static readonly Vector3 Timber = Rgb(0xB5743F), Iron = Rgb(0x46506B), Snow = Rgb(0xF2F8FF), SnowShade = Rgb(0xA9CBEC);

    /// <summary>A frame of beams across the road, high enough to jump under. Its posts stand in the floor of the mine, 10 below the pipes.</summary>
    [Model(Triangles = 520, Far = 240)]
    public static Shape PitProps() => Join(
        Pair(Box(new(24.5f, 15, 0), new(1.9f, 29, 1.9f), 0.6f, Timber)), Box(new(0, 44, 0), new(29, 2.1f, 2.2f), 0.6f, Timber),
        Pair(Limb(new(24, 33, 0), new(15, 43, 0), 1.3f, 1.3f, Rgb(0x96592F))),
        Pair(Limb(new(24, 25, 0), new(19.6f, 26, 0), 0.45f, 0.45f, Iron)), Pair(Drum(new(20, 23.6f, 0), 2, 2.3f, 0.5f, 0.3f, Iron)));

    /// <summary>The two lamps that hang from <see cref="PitProps"/>.</summary>
    [Model(Triangles = 160, Far = 80)]
    public static Shape PitLamps() => Pair(Faded(Ball(new(20, 22, 0), new(1.9f, 2.4f, 1.9f), Snow), Rgb(0xFFB23A), Rgb(0xFFF6B8)));

    [Model]
    public static Facets VioletCrystals() => Crystals(Rgb(0x8A45E6), Rgb(0xF0B8FF));

    [Model]
    public static Facets TealCrystals() => Crystals(Rgb(0x12A9D6), Rgb(0xB4FFF2));

    /// <summary>A drift of snow along the edge of a river, one square long.</summary>
    [Model(Triangles = 150, Far = 60)]
    public static Shape SnowBank() => Faded(
        Blend(2, Ball(new(-4, 0, -2.5f), new(8, 3.4f, 4.6f), Snow), Ball(new(5, 0, -3), new(7, 4.2f, 5), Snow)), SnowShade, Snow);

    /// <summary>A low lip of snow across the road, on the border before its square.</summary>
    [Model(Triangles = 420, Far = 160)]
    public static Shape SnowLip() => Lip(3);

    /// <summary>The same from wall to wall of a canyon.</summary>
    [Model(Triangles = 660, Far = 300)]
    public static Shape SnowFront() => Lip(5);

    /// <summary>A striped steel sill across the road, on the border before its square.</summary>
    [Model(Triangles = 520, Far = 300)]
    public static Shape PipeSill() => Join([
        Box(new(0, -4.6f, 8), new(27, 4.8f, 3.2f), 0.5f, Iron),
        .. Enumerable.Range(-4, 9).Select(i => Box(new(i * 5.6f, 0, 8), new(1.7f, 0.55f, 3.5f), 0.3f, Rgb(0xFFC531)))]);

    /// <param name="heaps">How many heaps lie on each side of the one in the middle.</param>
    static Shape Lip(int heaps) => Faded(Blend(1.2f, [.. Enumerable.Range(-heaps, 2 * heaps + 1).Select(i =>
        Ball(new(i * 7.6f, -0.4f, 8 + i * i % 3 * 0.7f), new(5.6f, 1.7f, 4 + (i + heaps) % 2 * 1.6f), Snow))]), SnowShade, Snow);

    /// <summary>The masonry that holds the land where the pipes come out of the mine, on the border before its square. Snow hangs over its top.</summary>
    [Model]
    public static Facets PitWall()
    {
        const float Front = 9.4f, Left = -63, Width = 9, Height = 7, Top = -0.2f;
        var wall = new Facets();
        for (var column = 0; column < 14; column++)
        {
            var (left, hang) = (Left + column * Width, 1.6f + column * 5 % 7 * 0.45f);
            for (var row = 0; row < 5; row++)
                Block(left, Top - (row + 1) * Height, Height, Front, Maths.Lerp(Rgb(0x8497BE), Rgb(0x5A6C94), (row + (column + row) % 3 * 0.5f) / 5));
            Block(left, Top - hang, hang + 0.5f, Front + 0.7f, Snow);
        }
        return wall;

        void Block(float left, float bottom, float height, float front, Vector3 colour) => wall.Side(colour,
            new(left, bottom, front), new(left + Width, bottom, front), new(left + Width, bottom + height, front), new(left, bottom + height, front));
    }

    /// <summary>A cluster of six-sided spikes that lean apart, along the wall and away from the road. They grow out of one rock, without which those
    /// behind seem to hover over those in front.</summary>
    static Facets Crystals(Vector3 foot, Vector3 tip)
    {
        var cluster = new Facets();
        Vector3[] rim = Rock(4.2f, -1.5f), shoulder = Rock(3.3f, 2), top = Rock(0.8f, 3.4f);
        cluster.Band(i => i % 2 == 0 ? Rgb(0x6C7FA8) : Rgb(0x7B90B8), rim, shoulder);
        cluster.Band(i => i % 2 == 0 ? Rgb(0xA9BCDC) : Rgb(0xBACBE6), shoulder, top);
        foreach (var (x, lean, height) in (ReadOnlySpan<(float, float, float)>)[(0, 4, 15), (-3.4f, 17, 10.5f), (3.4f, -15, 12), (-6.4f, 27, 7.5f), (6.4f, -25, 8.5f)])
        {
            var spike = new Facets();
            Vector3[] low = Ring(height * 0.15f, -height / 2), high = Ring(height * 0.17f, height * 0.25f);
            spike.Band(i => Maths.Lerp(foot, tip, i % 3 * 0.2f), low, high);
            spike.Band(i => Maths.Lerp(foot, tip, 0.7f + i % 2 * 0.3f), high, Ring(0.01f, height / 2));
            var turn = Matrix4x4.CreateFromQuaternion(Maths.Euler(6, 0, lean));
            cluster.Mesh.Add(spike.Mesh, Matrix4x4.CreateTranslation(0, height / 2 - 1, 0) * turn * Matrix4x4.CreateTranslation(x, 0, 0.5f));
        }
        return cluster;

        static Vector3[] Ring(float radius, float y) => Facets.Ring(6, (x, z) => new(x, y, z), radius);

        static Vector3[] Rock(float radius, float y) => Facets.Ring(8, (x, z) => new(2.2f * x, y, z + 0.5f), radius);
    }
}
