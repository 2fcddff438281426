/*
 * Builds farm props as shapes, each in its own space with the ground at y 0, except for the Pier,
 * whose main post hangs from y 0 down to -60. Public methods assemble simple solids with Join,
 * Blend and Turned, and use Pair for parts that stand on both sides of x 0. Private helpers make
 * the repeated parts and take the position directly, so their results are joined without being
 * moved again. The only shared state is the read-only colours.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What stands on fields and along lanes.</summary>
static class Farm
{
    static readonly Vector3 Wood = Rgb(0xB97A48), PaleWood = Rgb(0xE0AC6E), Straw = Rgb(0xE8B94E), PaleStraw = Rgb(0xFBE08A), White = Rgb(0xFFFDF6);
    static readonly Vector3 Stone = Rgb(0xA9A59C), PaleStone = Rgb(0xD3CEC2), Moss = Rgb(0x86B94E);

    /// <summary>
    /// The lower ball dips to y -4, so the stack meets the ground without a gap. The pole starts at
    /// 16, inside the upper ball whose top is at 20, and shows only above that.
    /// </summary>
    [Model(Triangles = 450)]
    public static Shape Haystack() => Join(
        Faded(Blend(2, Ball(new(0, 5, 0), new(9, 9, 9), Straw), Ball(new(0, 12, 0), new(5.5f, 8, 5.5f), Straw)), Rgb(0xC98F33), PaleStraw),
        Limb(new(0, 16, 0), new(0.4f, 23, 0), 0.6f, 0.5f, Wood));

    /// <summary>
    /// The bale is built standing, from y -0.6 to 11.4, then laid on its side around y 5.4. That is
    /// the middle of its length, so it ends up from x -6 to 6, and also its radius, so the straw
    /// just touches the ground.
    /// </summary>
    [Model(Triangles = 350)]
    public static Shape HayBale() => Turned(new(0, 0, 90), new(0, 5.4f, 0), Join(
        Drum(new(0, -0.6f, 0), 12, 5.4f, 5.4f, 0.9f, PaleStraw), Drum(new(0, 2, 0), 0.9f, 5.7f, 5.7f, 0.2f, Wood),
        Drum(new(0, 8, 0), 0.9f, 5.7f, 5.7f, 0.2f, Wood)));

    /// <summary>
    /// The crosspiece and the shirt are turned by the same 6 degrees around the same point; change
    /// one alone and the wood leaves the sleeves. The sleeves end near x 6.8 and the crosspiece at
    /// 8.5, which leaves bare wood before the hands.
    /// </summary>
    [Model(Triangles = 900)]
    public static Shape Scarecrow() => Join(
        Limb(new(0, 0, 0), new(0, 17, 0), 0.7f, 0.6f, Wood),
        Turned(new(0, 0, 6), new(0, 13.5f, 0), Limb(new(-8.5f, 13.5f, 0), new(8.5f, 13.5f, 0), 0.6f, 0.6f, Wood)),
        Turned(new(0, 0, 6), new(0, 13.5f, 0),
            Blend(1.2f, Drum(new(0, 6.5f, 0), 8, 3.6f, 2.6f, 0.8f, Rgb(0x4F8FD0)),
                Pair(Limb(new(2, 13.4f, 0), new(6.8f, 13.2f, 0), 1.7f, 1.5f, Rgb(0x4F8FD0))))),
        Paint(Sphere(new(0, 18.2f, 0), 3, Rgb(0xF3D9A0)), Sphere(new(-1.1f, 18.8f, 2.9f), 0.5f, Rgb(0x3A2A22)),
            Sphere(new(1.1f, 18.8f, 2.9f), 0.5f, Rgb(0x3A2A22)), Box(new(0, 17, 3), new(1.3f, 0.25f, 1), 0, Rgb(0x3A2A22))),
        Turned(new(-6, 0, -7), new(0, 20, 0),
            Join(Drum(new(0, 20, 0), 0.9f, 5.4f, 5.2f, 0.3f, Straw), Drum(new(0, 20.4f, 0), 4, 3, 1.6f, 0.6f, Straw),
                Ring(new(0, 21.2f, 0), 2.7f, 0.4f, Rgb(0xD9483B)))),
        Pair(Ball(new(8.6f, 13.4f, 0), new(1.2f, 0.9f, 1), PaleStraw)));

    /// <summary>They look at whoever comes.</summary>
    [Model(Triangles = 640, Far = 260)]
    public static Shape Sunflowers() => Join(Sunflower(-4.4f, 0.6f, 13, 2.6f), Sunflower(0.6f, -1.4f, 17, 3), Sunflower(5, 1, 11, 2.3f));

    /// <summary>It has done its work for today.</summary>
    [Model(Triangles = 1200, Far = 400)]
    public static Shape Tractor()
    {
        // The local function Wheel captures tyre and yellow, so they must be assigned before its
        // first call.
        Vector3 green = Rgb(0x3FA64E), yellow = Rgb(0xFFCB3D), tyre = Rgb(0x3A3F4E);
        // The roof posts run from y 9 to 18: they start inside the body, whose top is 9.4, and end
        // inside the roof, whose underside is 17.8. Both wheel pairs are given a centre height
        // equal to their radius, 5.6 and 3.2, so they stand on y 0.
        return Join(
            Box(new(0, 8.4f, 5), new(3.6f, 3, 6), 1, green), Box(new(0, 7, -4), new(4.6f, 2.4f, 4.6f), 0.8f, green),
            Box(new(0, 18.6f, -4), new(5.4f, 0.8f, 5), 0.5f, green),
            Pair(Limb(new(4.4f, 9, -0.4f), new(4.4f, 18, -0.4f), 0.5f, 0.5f, green)), Pair(Limb(new(4.4f, 9, -7.6f), new(4.4f, 18, -7.6f), 0.5f, 0.5f, green)),
            Pair(Ball(new(2.3f, 9, 11), new(1.1f, 1.1f, 0.6f), Rgb(0xFFF6D0))), Box(new(0, 7, 11), new(2.4f, 0.7f, 0.5f), 0.2f, tyre),
            Limb(new(2, 11, 5), new(2, 16, 5), 0.6f, 0.6f, tyre), Ball(new(0, 11, -5), new(2.4f, 1.8f, 1.6f), Rgb(0x8A5433)),
            Pair(Wheel(6, 5.6f, -4.6f, 5.6f)), Pair(Wheel(4.8f, 3.2f, 7, 3.2f)));

        // Both drums are built upright with their middle at y, then turned around that middle so
        // the axle lies along x and the wheel stays where it was asked for. The hub is 3.2 long
        // against 2.6 for the tyre, so it stands out 0.3 on each side.
        Shape Wheel(float x, float y, float z, float radius) => Turned(new(0, 0, 90), new(x, y, z), Join(
            Drum(new(x, y - 1.3f, z), 2.6f, radius, radius, 0.7f, tyre), Drum(new(x, y - 1.6f, z), 3.2f, radius * 0.55f, radius * 0.55f, 0.2f, yellow)));
    }

    /// <summary>Two hives of straw on a bench.</summary>
    [Model(Triangles = 700)]
    public static Shape Beehives() => Join(
        Box(new(0, 3.4f, 0), new(8, 0.6f, 3), 0.3f, Wood), Pair(Box(new(6, 1.6f, 0), new(0.7f, 1.8f, 2.2f), 0.3f, Wood)),
        Hive(-3.9f), Hive(3.9f));

    /// <summary>One square of dry stone wall, along x.</summary>
    [Model(Triangles = 420, Far = 200)]
    public static Shape StoneWall() => Join(
        Stones(0, 1.9f, [-6.6f, -2.2f, 2.6f, 6.7f]), Stones(0.3f, 4.9f, [-4.6f, 0.4f, 4.9f]), Stones(0, 7, [-6.2f, -1.4f, 3.2f, 7]));

    /// <summary>One square of paling, along x. Squares join.</summary>
    [Model(Triangles = 260, Far = 130)]
    public static Shape Paling() => Join(
        Box(new(0, 4, 0), new(0.9f, 4.6f, 0.9f), 0.5f, White),
        Box(new(0, 6.2f, 0.5f), new(8.6f, 0.7f, 0.4f), 0.2f, White), Box(new(0, 3, 0.5f), new(8.6f, 0.7f, 0.4f), 0.2f, White));

    /// <summary>One square of a bridge's railing, along x. Squares join.</summary>
    [Model(Triangles = 380)]
    public static Shape BridgeRail() => Join(
        Blend(0.5f, Box(new(0, 5, 0), new(1.2f, 8, 1.2f), 0.5f, Wood), Sphere(new(0, 13.6f, 0), 1.6f, PaleWood)),
        Limb(new(-8.2f, 10.2f, 0), new(8.2f, 10.2f, 0), 0.9f, 0.9f, PaleWood), Limb(new(-8, 5.4f, 0), new(8, 5.4f, 0), 0.6f, 0.6f, Wood));

    /// <summary>Stands in deep water below a bridge.</summary>
    [Model(Triangles = 300)]
    public static Shape Pier() => Join(
        Limb(new(0, -60, 0), new(0, 0, 0), 2.6f, 2.2f, Wood), Turned(new(0, 0, 0), Vector3.Zero, Limb(new(0, -26, 0), new(0, -3, -14), 1.2f, 1.2f, PaleWood)));

    /// <summary>An arch of wood over the road, with a sign.</summary>
    [Model(Triangles = 1100, Far = 620)]
    public static Shape Gateway() => Join(
        Pair(Blend(1, Limb(new(30, 0, 0), new(30, 46, 0), 2, 1.7f, Wood), Sphere(new(30, 48, 0), 2.4f, PaleWood))),
        Rope(1.5f, Wood, new(-31, 42, 0), new(-15, 46, 0), new(0, 47.4f, 0), new(15, 46, 0), new(31, 42, 0)),
        Box(new(0, 50.5f, 0), new(13, 4.6f, 0.9f), 0.6f, PaleWood),
        Paint(Sphere(new(0, 50.5f, -0.6f), 2.2f, Rgb(0xFFCB3D))),
        Pair(Leaves(27, 44)), Pair(Leaves(20, 46.5f)), Pair(Leaves(33, 40)));

    /// <summary>
    /// The leaves sit at 0.4 and 0.6 of the height on opposite sides, so they follow the stem: for
    /// a height of 17 they are at 6.8 and 10.2.
    /// </summary>
    static Shape Sunflower(float x, float z, float height, float size)
    {
        // The head lies 0.8 in front of the stem's top and is also the pivot of the turn, which
        // therefore cannot carry it away from the stem.
        Vector3 stem = Rgb(0x4FA83F), petal = Rgb(0xFFC61F), heart = Rgb(0x6B3F26), head = new(x, height, z + 0.8f);
        // The flower is built lying flat, facing up, and then tipped 78 degrees towards +z, so it
        // looks forward and slightly up. The heart rises 0.9 from the head and the petals only
        // 0.4, so after the turn the heart stands out in front.
        return Join(
            Limb(new(x, 0, z), new(x, height, z), 0.55f, 0.45f, stem), Ball(new(x + 1.4f, height * 0.4f, z), new(1.8f, 0.5f, 0.9f), stem),
            Ball(new(x - 1.4f, height * 0.6f, z), new(1.8f, 0.5f, 0.9f), stem),
            Turned(new(78, 0, 0), head,
                Join(Drum(head - new Vector3(0, 0.3f, 0), 0.7f, size, size, 0.3f, petal), Drum(head, 0.9f, size * 0.55f, size * 0.5f, 0.3f, heart))));
    }

    /// <summary>
    /// Makes one clump at z 0; Gateway mirrors it with Pair. Its calls at x 20, 27 and 33 overlap,
    /// as each clump is 4.4 to either side, and their heights fall outwards with the arch.
    /// </summary>
    static Shape Leaves(float x, float y) => Faded(Ball(new(x, y, 0), new(4.4f, 3, 3.2f), Moss), Rgb(0x2E8F45), Rgb(0x8BD24A));

    /// <summary>
    /// The lowest ring has its middle at y 5 and is 1 thick around it, so it rests on the bench top
    /// at 4. The rings are hollow: the large ball fills their middle and the small one closes the
    /// top.
    /// </summary>
    static Shape Hive(float x) => Join(
        Faded(Blend(0.5f, Ring(new(x, 5, 0), 2.3f, 1, Straw), Ring(new(x, 6.6f, 0), 2.2f, 1, Straw), Ring(new(x, 8.1f, 0), 1.6f, 1, Straw),
            Sphere(new(x, 9.2f, 0), 1.4f, Straw), Sphere(new(x, 6, 0), 2.4f, Straw)),
            Rgb(0xD19A3A), PaleStraw),
        Sphere(new(x, 5.3f, 2.9f), 0.8f, Rgb(0x4A2E1C)));

    /// <summary>
    /// Even stones are 2.6 to either side of x and odd ones 2.2, in alternating colours. The places
    /// must fit that rhythm: in the lowest row the second stone ends at 0, where the third, at 2.6,
    /// begins.
    /// </summary>
    static Shape Stones(float z, float y, float[] places) => Join([.. places.Select((x, i) =>
        Box(new(x, y, z), new(2.6f - i % 2 * 0.4f, 1.7f, 2.2f), 1.3f, i % 2 == 0 ? Stone : PaleStone))]);
}
