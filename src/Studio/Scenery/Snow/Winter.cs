/*
 * Models the trees, rocks, houses and mountain of the snow country, each as a Shape built from the
 * shared colours. Join and Blend gather parts, Turned tilts them about a given point, Cut takes a
 * piece away, and Paint recolours a shape where others cover it without adding to its bulk. The
 * private helpers make tiers and splinters, whose sizes their callers must match to one another.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>The snow country.</summary>
static class Winter
{
    static readonly Vector3 Snow = Rgb(0xFFFFFF), Shade = Rgb(0xD4E6F7), Bark = Rgb(0x7A5238), Needle = Rgb(0x2E9A78), Stone = Rgb(0x8496B2),
        Ice = Rgb(0x9FE0F5), DeepIce = Rgb(0x4FB4E0);

    /// <summary>
    /// Each Cap must stay a little wider than the Skirt under it, or the snow would vanish inside
    /// the green. At height 15.6 the lowest skirt has narrowed from 12.5 to about 8.4, and its cap
    /// starts at 8.6. The skirts overlap as well, the first ending at 21 and the next starting at
    /// 19, so no trunk shows between them.
    /// </summary>
    [Model(Triangles = 900)]
    public static Shape SnowPine() => Join(
        Limb(new(0, 0, 0), new(0, 12, 0), 2.5f, 2, Bark),
        Faded(Join(Skirt(8, 13, 12.5f, 5.5f), Skirt(19, 12, 10, 4), Skirt(29, 11, 7.6f, 2.6f)), Rgb(0x1E7F6B), Rgb(0x56BE92)),
        Cap(15.6f, 6.4f, 8.6f, 5), Cap(25.6f, 6.4f, 6.8f, 3.6f),
        Faded(Drum(new(0, 37, 0), 13, 5.4f, 0.5f, 0.5f, Snow), Shade, Snow));

    /// <summary>A slender fir that carries more snow than it likes.</summary>
    [Model(Triangles = 760, Far = 260)]
    public static Shape LadenFir() => Join([
        Limb(new(0, 0, 0), new(0, 9, 0), 2.1f, 1.8f, Bark),
        .. Enumerable.Range(0, 4).SelectMany(i => (Shape[])[Skirt(6 + i * 9, 7, 9.4f - i * 1.7f, 5 - i), Cap(9 + i * 9, 7.6f, 9 - i * 1.7f, 4.4f - i)]),
        Faded(Drum(new(0, 42, 0), 11, 3.4f, 0.5f, 0.5f, Snow), Shade, Snow)]);

    /// <summary>What the firs will be one day.</summary>
    [Model(Triangles = 480, Far = 160)]
    public static Shape YoungFirs() => Join(YoungFir(-4.4f, 0, 12), YoungFir(2.4f, 2.6f, 8.4f), YoungFir(4.6f, -3, 15));

    /// <summary>A tree that has lost its leaves, and wears snow on its arms.</summary>
    [Model(Triangles = 800, Far = 280)]
    public static Shape BareTree() => Join(
        Blend(1, Limb(new(0, 0, 0), new(1, 18, 0), 2.4f, 1.6f, Bark), Limb(new(1, 17, 0), new(-6, 30, 2), 1.4f, 0.6f, Bark),
            Limb(new(1, 17, 0), new(8, 29, -1), 1.3f, 0.6f, Bark), Limb(new(1, 20, 0), new(1, 36, -3), 1.1f, 0.5f, Bark)),
        Faded(Blend(1.5f, Ball(new(-6.5f, 32, 2), new(6, 4.4f, 5.5f), Snow), Ball(new(8.5f, 31, -1), new(6, 4.4f, 5.5f), Snow),
            Ball(new(1, 37.5f, -2), new(7, 5.4f, 6.5f), Snow)),
            Shade, Snow));

    /// <summary>
    /// The balls overlap around x = 0, one reaching 0.4 and the other -0.8, so that Blend melts
    /// them into one mound.
    /// </summary>
    [Model(Triangles = 380)]
    public static Shape SnowBush() => Faded(Blend(1.4f, Ball(new(-3.6f, 2.4f, 0), new(4, 3.4f, 3.8f), Snow),
        Ball(new(3.4f, 2.8f, 0.5f), new(4.2f, 4, 3.8f), Snow)),
        Rgb(0x9CC4E4), Snow);

    [Model(Triangles = 360)]
    public static Shape SnowRock()
    {
        // Each stone turns about a point near its own middle, so it tips where it lies.
        var rock = Blend(1.5f,
            Turned(new(8, 30, 12), new(0, 3, 0), Box(new(0, 3.4f, 0), new(5.4f, 5.2f, 4.6f), 1.9f, Stone)),
            Turned(new(-10, -20, -14), new(4, 2, 0), Box(new(4.8f, 1.8f, 0.5f), new(3.4f, 2.8f, 3.4f), 1.3f, Stone)));
        // The ball only colours. It reaches down to 9.6 - 5 = 4.6, so the stone stays bare below
        // that.
        return Paint(rock, Ball(new(1, 9.6f, 0), new(8, 5, 8), Snow));
    }

    /// <summary>
    /// Brim and crown are joined before they are turned, so the hat tilts in one piece about a
    /// point near the top of the head. The scarf hides the seam around 13, where the head, joined
    /// and not blended, sinks into the body.
    /// </summary>
    [Model(Triangles = 900)]
    public static Shape Snowman() => Join(
        Faded(Blend(0.8f, Sphere(new(0, 4, 0), 4.9f, Snow), Sphere(new(0, 10.4f, 0), 3.7f, Snow)), Shade, Snow), Sphere(new(0, 15.4f, 0), 2.9f, Snow),
        Limb(new(0, 15.2f, 2.6f), new(0, 14.9f, 5.2f), 0.6f, 0.15f, Rgb(0xFF8A2B)), Pair(Sphere(new(1.1f, 16.2f, 2.5f), 0.45f, Rgb(0x2B2F3A))),
        Pair(Limb(new(3.2f, 11.4f, 0), new(7.6f, 14, 0.5f), 0.4f, 0.25f, Bark)),
        Ring(new(0, 13, 0), 2.5f, 0.9f, Rgb(0xE5484D)), Limb(new(1.6f, 12.8f, 2), new(2.4f, 9.2f, 3.4f), 0.9f, 0.8f, Rgb(0xE5484D)),
        Turned(new(0, 0, -8), new(0, 18, 0),
            Join(Drum(new(0, 17.6f, 0), 0.8f, 3.6f, 3.6f, 0.3f, Rgb(0x3A4256)), Drum(new(0, 18, 0), 3.8f, 2.3f, 2.5f, 0.4f, Rgb(0x3A4256)))));

    /// <summary>A round house of snow with its door to the road.</summary>
    [Model(Triangles = 900)]
    public static Shape Igloo()
    {
        // The box ends at -16 + 15.5 = -0.5, so the dome keeps a rim half a unit under the ground.
        var dome = Cut(Ball(Vector3.Zero, new(16, 15, 16), Snow), Box(new(0, -16, 0), new(30, 15.5f, 30), 0, Snow));
        return Join(
            Paint(dome, Band(4.6f), Band(9.2f)),
            Cut(Turned(new(90, 0, 0), new(0, 4, 12), Drum(new(0, 0, 12), 12, 6.4f, 6.4f, 0.8f, Shade)), Box(new(0, -8, 12), new(10, 8, 14), 0, Snow)),
            Ball(new(0, 3.6f, 20), new(4.2f, 4.6f, 0.6f), Rgb(0x35506E)));

        // Far wider than the dome, so that Paint draws a closed line around it, 0.44 high.
        static Shape Band(float y) => Box(new(0, y, 0), new(40, 0.22f, 40), 0, Rgb(0xB5D3EC));
    }

    /// <summary>Splinters of clear ice, as high as a house.</summary>
    [Model(Triangles = 420)]
    public static Shape IceSpire() => Faded(Join(
        Splinter(0, 0, 0, 30, 4.6f), Splinter(5.5f, 2, -16, 20, 3.4f), Splinter(-5, 1.5f, 18, 17, 3.2f), Splinter(1, 5, -5, 12, 2.6f)), DeepIce, Rgb(0xE8FAFF));

    /// <summary>A hut under a thick roof of snow, with light in its windows.</summary>
    [Model(Triangles = 1200)]
    public static Shape SnowHut() => Join(
        Paint(Box(new(0, 8, 0), new(14, 9, 11), 1, Rgb(0xA8693F)),
            [.. Enumerable.Range(0, 5).Select(i => Box(new(0, 2 + i * 3.4f, 0), new(30, 0.3f, 30), 0, Rgb(0x7F4C2D)))]),
        Faded(Blend(3, Turned(new(34, 0, 0), new(0, 19, 6), Box(new(0, 19, 6), new(18, 2.6f, 10), 2, Snow)),
            Turned(new(-34, 0, 0), new(0, 19, -6), Box(new(0, 19, -6), new(18, 2.6f, 10), 2, Snow))),
            Shade, Snow),
        Box(new(0, 5.4f, 11), new(3.4f, 5.4f, 0.8f), 0.4f, Rgb(0xD9483B)), Pair(Box(new(8.6f, 8.4f, 11), new(2.7f, 2.7f, 0.8f), 0.4f, Rgb(0xFFE08A))),
        Box(new(8, 27, -4), new(2, 6, 2), 0.5f, Stone), Ball(new(8, 33, -4), new(2.8f, 1.4f, 2.8f), Snow));

    /// <summary>The front of a mountain, with a tunnel as wide as the road. Between its peaks it is only 80 high, so that a kite passes over.</summary>
    [Model(Triangles = 1300)]
    public static Shape MountainGate() => Cut(
        Faded(Blend(14,
            Ball(new(0, 30, 26), new(76, 45, 30), Stone), Ball(new(-104, 40, 34), new(70, 86, 34), Stone), Ball(new(110, 30, 34), new(72, 76, 34), Stone),
            Ball(new(-180, 0, 34), new(90, 56, 34), Stone), Ball(new(184, 0, 34), new(90, 50, 34), Stone)), Rgb(0x8CA3C4), Snow),
        Box(new(0, 20, 0), new(25, 38.5f, 90), 6, Rgb(0x6F86A8)));

    /// <summary>
    /// The snow starts at 0.66 of the height, and must be wider there than the green. For a height
    /// of 12 that is 7.92, where the green has narrowed from 4.08 to about 1.8 and the snow starts
    /// at 2.04.
    /// </summary>
    static Shape YoungFir(float x, float z, float height) => Join(
        Faded(Drum(new(x, 0.6f, z), height, height * 0.34f, 0.4f, 0.5f, Needle), Rgb(0x1E7F6B), Rgb(0x56BE92)),
        Faded(Drum(new(x, height * 0.66f, z), height * 0.4f, height * 0.17f, 0.4f, 0.4f, Snow), Shade, Snow));

    /// <summary>
    /// The y is the bottom edge. The colour stays plain here, so that SnowPine can fade its three
    /// joined skirts as one.
    /// </summary>
    static Shape Skirt(float y, float height, float radius, float topRadius) => Drum(new(0, y, 0), height, radius, topRadius, 1.7f, Needle);

    static Shape Cap(float y, float height, float radius, float topRadius) => Faded(Drum(new(0, y, 0), height, radius, topRadius, 1.4f, Snow), Shade, Snow);

    /// <summary>
    /// Turns about its foot, so the lean leaves it standing at x and z. It starts 1 below the
    /// ground to bury the edge that the tilt lifts: at radius 2.6 and lean -5 that is about 0.2.
    /// </summary>
    static Shape Splinter(float x, float z, float lean, float height, float radius) =>
        Turned(new(lean * 0.4f, 0, lean), new(x, 0, z), Drum(new(x, -1, z), height, radius, 0.6f, 0.5f, Ice));
}
