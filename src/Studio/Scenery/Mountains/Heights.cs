/*
 * Plants and animals for the mountains, as smooth shapes of few triangles. Blend grows the limbs
 * and bodies together, while flowers, horns and eyes are joined on afterwards to stay distinct.
 * The pine and the small plants are shaded from Needle to SunnyNeedle or a pair of their own, and
 * Crown serves the pine alone.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What grows and lives in the mountains.</summary>
static class Heights
{
    static readonly Vector3 Bark = Rgb(0x6E4238), Needle = Rgb(0x1F6F5C), SunnyNeedle = Rgb(0x69B86A), Fleece = Rgb(0xFFF6EA), Horn = Rgb(0x6B5560);

    /// <summary>Flat crowns on a trunk that the wind has bent.</summary>
    [Model(Triangles = 520, Far = 200)]
    public static Shape CliffPine() => Join(
        Blend(1, Limb(new(0, -2, 0), new(3, 12, 0), 2.4f, 1.7f, Bark), Limb(new(3, 12, 0), new(-1, 26, 0), 1.7f, 1, Bark),
            Limb(new(3, 12, 0), new(11, 18, 1), 1.2f, 0.7f, Bark), Limb(new(1, 18, 0), new(-8, 21, -1), 1, 0.6f, Bark)),
        Crown(new(11, 20, 1), 7), Crown(new(-8, 23, -1), 6.5f), Crown(new(0, 29, 0), 9));

    /// <summary>
    /// Flowers sit at heights 4.2 and 4.9 by turns, in two pinks. Five is odd, so the first and the
    /// last, which are neighbours, share a colour.
    /// </summary>
    [Model(Triangles = 300, Far = 110)]
    public static Shape Azalea() => Join([
        Faded(Blend(1.5f, Ball(new(-2, 2, 0), new(4.4f, 3.8f, 4), Needle), Ball(new(3, 1.5f, 1), new(3.6f, 3, 3.4f), Needle)), Needle, SunnyNeedle),
        .. Circle(5, 3.2f).Select((at, i) => Sphere(at + new Vector3(0, 4.2f + i % 2 * 0.7f, 0), 1.4f, i % 2 == 0 ? Rgb(0xFF5FA2) : Rgb(0xFFB0D4)))]);

    /// <summary>
    /// All leaves start at the origin and taper to a point: one upright, six towards tips 5 out and
    /// 5 up.
    /// </summary>
    [Model(Triangles = 280, Far = 110)]
    public static Shape Agave() => Faded(
        Blend(0.5f, [Limb(Vector3.Zero, new(0, 8, 0), 1.2f, 0.3f, Needle), .. Circle(6, 5)
            .Select(tip => Limb(Vector3.Zero, tip + Maths.Up * 5, 1.3f, 0.3f, Needle))]),
        Rgb(0x2C8F86), Rgb(0x9BE0C0));

    /// <summary>
    /// Blades start at 0.3 of their tip's offset, so the tuft opens from 0.66 to 2.2.
    /// </summary>
    [Model(Triangles = 140, Far = 60)]
    public static Shape DryGrass() => Faded(
        Blend(0.3f, [.. Circle(5, 2.2f).Select((tip, i) => Limb(tip * 0.3f, tip + Maths.Up * (4 + i % 2 * 1.5f), 0.6f, 0.25f, Fleece))]), Rgb(0xB9953A),
        Rgb(0xFFE28A));

    /// <summary>It has climbed the one stone that there was.</summary>
    [Model(Triangles = 760, Far = 260)]
    public static Shape Goat() => Join(
        Ball(new(0, 1, 0), new(5.5f, 4.4f, 5.5f), Rgb(0x9C7F96)),
        Blend(0.8f, Limb(new(0, 10.4f, -2.2f), new(0, 10.6f, 1.4f), 2.4f, 2.5f, Fleece), Limb(new(0, 11, 2), new(0, 14, 3.2f), 1.5f, 1.5f, Fleece),
            Limb(new(0, 14.2f, 3.2f), new(0, 13.4f, 5.4f), 1.6f, 1, Fleece), Limb(new(0, 12.6f, 5), new(0, 11, 5), 0.6f, 0.3f, Fleece)),
        Pair(Limb(new(1.2f, 9, 1.6f), new(0.9f, 4.8f, 1.2f), 0.7f, 0.55f, Horn)), Pair(Limb(new(1.2f, 9, -2.2f), new(0.9f, 4.8f, -1.6f), 0.7f, 0.55f, Horn)),
        Pair(Rope(0.5f, Rgb(0xE8B04A), new(0.7f, 15.3f, 3), new(1.1f, 17.2f, 2.2f), new(1.5f, 17.2f, 0.4f))),
        Pair(Sphere(new(1.1f, 14.6f, 4.3f), 0.36f, Horn)));

    /// <summary>
    /// A wing reaches from x = -1 to 15, so its root is buried in the body. It is tilted before
    /// Pair mirrors it, which raises both tips alike.
    /// </summary>
    [Model(Triangles = 360, Far = 160)]
    public static Shape Eagle() => Join(
        Blend(0.8f, Limb(new(0, 0, -3), new(0, 0, 2), 1.2f, 1.7f, Bark),
            Pair(Turned(new(0, 0, 14), Vector3.Zero, Ball(new(7, 0, 0), new(8, 0.6f, 2.8f), Bark)))),
        Sphere(new(0, 0.4f, 3.6f), 1.4f, Fleece), Limb(new(0, 0.3f, 4.6f), new(0, -0.2f, 6), 0.6f, 0.2f, Rgb(0xFFC233)),
        Ball(new(0, 0, -5), new(2, 0.5f, 2.2f), Fleece));

    /// <summary>
    /// A flattened pad: radius 9 gives 9 by 3.24 by 7.65 in half sizes.
    /// </summary>
    static Shape Crown(Vector3 at, float radius) => Faded(Ball(at, new(radius, radius * 0.36f, radius * 0.85f), Needle), Needle, SunnyNeedle);
}
