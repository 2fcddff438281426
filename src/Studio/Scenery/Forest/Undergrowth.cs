/*
 * Builds the small plants and stones of the forest floor, standing on y 0 around their own origin.
 * Bushes are blended balls tinted as one, stones are turned boxes passed to Mossy, and flowers are
 * placed by the position of their head, from which the stem is drawn down. Daisy is open to other
 * callers and takes the height of its foot for that reason.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What grows and lies between the trees.</summary>
static class Undergrowth
{
    static readonly Vector3 Leaf = Rgb(0x3FA64E), Stem = Rgb(0x5DB04A), Stone = Rgb(0x76839A), Moss = Rgb(0x6DB33F);

    /// <summary>
    /// The balls reach a little below y 0, so the bush has no gap under it on level ground.
    /// </summary>
    [Model(Triangles = 420)]
    public static Shape Bush() => Faded(Blend(1.4f,
        Ball(new(-4.5f, 2.6f, 0), new(4, 3.8f, 3.8f), Leaf),
        Ball(new(4.2f, 2.4f, 0.5f), new(4.2f, 3.4f, 3.8f), Leaf),
        Ball(new(0, 4.4f, 0.6f), new(4.4f, 4.6f, 4), Leaf),
        Ball(new(0.5f, 2.4f, -3), new(3.8f, 3, 3), Leaf)), Rgb(0x1F7F40), Rgb(0x72C53E));

    /// <summary>
    /// The berries are added after the fade, so they keep their own red. Their centres are set by
    /// hand near the surface of the two leaf balls and must move with them.
    /// </summary>
    [Model(Triangles = 640)]
    public static Shape BerryBush() => Join(
        Faded(Blend(1.2f,
            Ball(new(-2.6f, 3.2f, 0), new(4, 4.2f, 3.8f), Leaf),
            Ball(new(2.8f, 3.6f, 0), new(3.8f, 4.6f, 3.6f), Leaf)), Rgb(0x12694A), Rgb(0x4FAE5F)),
        Berry(-4.2f, 4.6f, -3.1f), Berry(-1.4f, 5.8f, -2.8f), Berry(1.7f, 3.6f, -3.7f), Berry(4, 6, -2.7f), Berry(5.9f, 3.5f, -1.7f),
        Berry(-1.9f, 2.1f, -3.6f));

    [Model(Triangles = 320)]
    public static Shape Rock() => Mossy(Blend(1.5f,
        Turned(new(8, 30, 12), new(0, 3, 0), Box(new(0, 3, 0), new(5.2f, 4.4f, 4.4f), 1.9f, Stone)),
        Turned(new(-10, -20, -14), new(4, 2, 0), Box(new(4.5f, 1.8f, 0.5f), new(3.4f, 2.8f, 3.4f), 1.3f, Stone))));

    /// <summary>
    /// Moss is laid on each stone before joining, so each gets a patch on its own top; after
    /// joining there would be one patch for the whole pile. The small stone at the back stays bare.
    /// </summary>
    [Model(Triangles = 560)]
    public static Shape RockPile() => Join(
        Mossy(Turned(new(6, 20, -8), new(-3, 4, 0), Box(new(-3, 5, 0), new(4.6f, 6.6f, 4.2f), 2, Stone))),
        Mossy(Turned(new(-8, 50, 12), new(5, 2, 0), Box(new(4.4f, 2.6f, -1), new(3.6f, 3.6f, 3.6f), 1.5f, Rgb(0x66738A)))),
        Turned(new(20, 10, 0), new(0, 1, -5), Box(new(-0.5f, 0.9f, -5.6f), new(2, 1.6f, 1.8f), 0.8f, Rgb(0x8F9BAF))));

    /// <summary>Three kinds of flowers, as a child would draw them.</summary>
    [Model(Triangles = 640)]
    public static Shape Flowers() => Join(
        Daisy(new(-2.6f, 4.2f, 0.6f), 0, Rgb(0xFFFFFF), Rgb(0xFFC62E)),
        Daisy(new(2.4f, 5.4f, -0.4f), 0, Rgb(0xFF7FB2), Rgb(0xFFE066)),
        Daisy(new(0.4f, 3, -2.4f), 0, Rgb(0x8E7BF0), Rgb(0xFFE066)),
        Tuft(0, 0));

    [Model(Triangles = 480)]
    public static Shape Tulips() => Join(
        Tulip(new(-2, 4.6f, 0), Rgb(0xF5443B)),
        Tulip(new(1.2f, 5.6f, 0.6f), Rgb(0xFFC22E)),
        Tulip(new(2.4f, 3.8f, -1.8f), Rgb(0xF5443B)),
        Tuft(0.4f, -0.4f));

    [Model(Triangles = 160)]
    public static Shape Grass() => Join(Tuft(-1.6f, 0), Tuft(1.5f, 0.8f));

    static Shape Berry(float x, float y, float z) => Sphere(new(x, y, z), 0.8f, Rgb(0xF24A6B));

    /// <summary>
    /// Works from the bounds, so the stone must be turned before it comes here. The moss ball sits
    /// 1.5 above the top and is 3.4 high to either side, so it colours down to 1.9 below the top.
    /// Its z is fixed at 0, which suits stones lying near z 0.
    /// </summary>
    static Shape Mossy(Shape stone) => Paint(stone, Ball(new(stone.Bounds.Centre.X, stone.Bounds.Max.Y + 1.5f, 0), new(6, 3.4f, 7), Moss));

    public static Shape Daisy(Vector3 head, float foot, Vector3 petals, Vector3 heart)
    {
        var flower = Join(
            Blend(0.3f, [.. Enumerable.Range(0, 5).Select(i => Petal(i * 72))]),
            Ball(head, new(0.75f, 0.75f, 0.75f), heart));
        // The flower is tipped as a whole around its head, while the stem stays upright and still
        // meets it there.
        return Join(Limb(head with { Y = foot }, head, 0.3f, 0.22f, Stem), Turned(new(35, 0, 0), head, flower));

        // A petal starts 0.2 from the head's middle, hidden by the heart of 0.75, and reaches out
        // to 2.3. Five turns of 72 degrees close the circle.
        Shape Petal(float angle) => Turned(new(0, 0, angle), head, Ball(head + new Vector3(0, 1.25f, 0), new(0.85f, 1.05f, 0.35f), petals));
    }

    /// <summary>
    /// The cup spans from 1 below the head to 2.4 above it, and the second ball hollows it down to
    /// 1.1 above.
    /// </summary>
    static Shape Tulip(Vector3 head, Vector3 colour) => Join(
        Limb(head with { Y = 0 }, head, 0.32f, 0.25f, Stem),
        Cut(Ball(head + new Vector3(0, 0.7f, 0), new(1.15f, 1.7f, 1.15f), colour), Ball(head + new Vector3(0, 2.6f, 0), new(1.1f, 1.5f, 1.1f), colour * 0.8f)),
        Limb(head with { Y = 0.4f }, new(head.X + 1.2f, 2.4f, head.Z - 0.5f), 0.45f, 0.1f, Stem));

    /// <summary>
    /// Each blade's root has 0.4 of its tip's sideways offset, so the blades fan out from a narrow
    /// foot: a tip at -1.3 has its root at -0.52.
    /// </summary>
    static Shape Tuft(float x, float z) => Join([.. new[] { (-1.3f, 2.2f, 0.3f), (-0.4f, 3, -0.4f), (0.6f, 2.7f, 0.5f), (1.4f, 1.9f, -0.3f) }.Select(blade =>
        Limb(new(x + blade.Item1 * 0.4f, 0, z), new(x + blade.Item1, blade.Item2, z + blade.Item3), 0.42f, 0.08f, Stem))]);
}
