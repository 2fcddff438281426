/*
 * Models the figures, huts and furnishings of the snow country, each method returning one finished
 * model. Baubles, penguins and planks come from private helpers, which their models call with
 * different places, sizes and colours. The pylon, the cable and the cabin are separate models that
 * belong together: the pylon stands on the ground with its arm at 74, while the other two are
 * built around the origin and have to be lifted to that arm by whatever places them.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What people and animals have put into the snow. All fronts look along +z.</summary>
static class WinterFair
{
    /// <summary>
    /// Snow and Shade have the same values as in Winter, so that drifts from both classes match;
    /// change them together.
    /// </summary>
    static readonly Vector3 Snow = Rgb(0xFFFFFF), Shade = Rgb(0xD4E6F7), Wood = Rgb(0x8A5A3C), PaleWood = Rgb(0xC98A50), Dark = Rgb(0x2B2F3A),
        Iron = Rgb(0x56627A);
    static readonly Vector3 Red = Rgb(0xE5484D), Yellow = Rgb(0xFFC93C), Blue = Rgb(0x3D8BF0), Green = Rgb(0x2FA36B), Orange = Rgb(0xFF9A2B);

    /// <summary>A fir with baubles and a star.</summary>
    [Model(Triangles = 1100)]
    public static Shape BaubleFir() => Join([
        Limb(Vector3.Zero, new(0, 8, 0), 2.4f, 2, Wood),
        Faded(Join(Drum(new(0, 6, 0), 13, 11.5f, 4.5f, 1.6f, Green), Drum(new(0, 16, 0), 12, 9, 3.2f, 1.4f, Green),
            Drum(new(0, 25, 0), 12, 6.6f, 0.6f, 0.8f, Green)),
            Rgb(0x1E7F6B), Rgb(0x4FBE86)),
        .. Enumerable.Range(0, 15).Select(Bauble),
        Sphere(new(0, 38.4f, 0), 2, Yellow)]);

    /// <summary>
    /// Derives place and colour from the number alone, so the tree looks the same each time. The
    /// remainder by 3 picks the tier, the quotient the colour, and each number turns 73.5 degrees
    /// further. Number 4 hangs on the middle tier, is yellow and sits at 294 degrees. On one tier
    /// the step is 220.5 degrees, which spreads its five baubles around the tree.
    /// </summary>
    static Shape Bauble(int number)
    {
        // These follow the drums in BaubleFir and must change with them. The lowest drum has
        // narrowed from 11.5 to 10.1 at height 8.6, so a bauble centred at 10.8 is sunk partly
        // into the green and still shows.
        var (height, radius) = (number % 3) switch { 0 => (8.6f, 10.8f), 1 => (18.4f, 8.4f), _ => (27, 6) };
        Vector3[] colours = [Red, Yellow, Blue];
        return Sphere(Maths.Euler(0, number * 24.5f * 3, 0).Turn(new(0, height, radius)), 1.35f, colours[number / 3 % 3]);
    }

    /// <summary>Three penguins, come to see who runs today.</summary>
    [Model(Triangles = 1100, Far = 440)]
    public static Shape Penguins() => Join(Penguin(-6, 0, 18, 1, Red), Penguin(0.4f, 2, -6, 1.2f, Yellow), Penguin(6.6f, -0.6f, -20, 0.8f, Green));

    /// <summary>
    /// The order matters: the penguin is built at the origin, scaled, turned about the origin and
    /// moved last. Were it moved first, the turn would swing it around the origin, away from its x
    /// and z. Sizes in the body are those at scale 1.
    /// </summary>
    static Shape Penguin(float x, float z, float turn, float size, Vector3 scarf)
    {
        var coat = Rgb(0x34405E);
        // Belly and face are painted on, so their balls give the coat a pale patch and no bulk.
        // Eyes, beak, feet, flippers and scarf are joined as solids, and have to stand out of the
        // coat to be seen.
        return Moved(new(x, 0, z), Turned(new(0, turn, 0), Vector3.Zero, Scaled(size, Join(
            Paint(Blend(0.6f, Ball(new(0, 3.6f, 0), new(2.6f, 3.5f, 2.4f), coat), Sphere(new(0, 7.4f, 0.2f), 1.9f, coat)),
                Ball(new(0, 3.2f, 2), new(1.9f, 2.9f, 1.6f), Snow), Pair(Ball(new(0.7f, 7.4f, 1.9f), new(0.85f, 1.1f, 1), Snow))),
            Pair(Sphere(new(0.75f, 7.8f, 1.85f), 0.35f, Dark)), Ball(new(0, 7, 2.3f), new(0.55f, 0.35f, 0.8f), Orange),
            Pair(Ball(new(1.1f, 0.3f, 1.2f), new(0.9f, 0.4f, 1.3f), Orange)),
            Pair(Limb(new(2.3f, 5.2f, 0), new(3.4f, 2.6f, 0.2f), 0.6f, 0.4f, coat)), Ring(new(0, 5.9f, 0.1f), 1.75f, 0.55f, scarf)))));
    }

    /// <summary>He waits for a sledge that somebody else is riding.</summary>
    [Model(Triangles = 1000, Far = 440)]
    public static Shape Reindeer()
    {
        // The antler is a beam with two tines, placed by hand. The first tine starts at the beam's
        // midpoint: between heights 19 and 24.6 that is 21.8. The second starts just below its
        // tip, at 24. Move the beam and both tines must follow, or they float.
        Vector3 fur = Rgb(0xA9744A), pale = Rgb(0xF0DCC0), horn = Rgb(0xE6CFA0);
        return Join(
            Paint(Blend(1, Ball(new(0, 10, -1), new(3.8f, 3.8f, 6), fur), Limb(new(0, 11.4f, 3.4f), new(0, 16, 5.8f), 2.2f, 1.8f, fur),
                Pair(Limb(new(2.2f, 8, 3), new(2.2f, 0.6f, 3), 1.1f, 0.8f, fur)), Pair(Limb(new(2.2f, 8, -4.6f), new(2.2f, 0.6f, -4.6f), 1.2f, 0.8f, fur))),
                Ball(new(0, 9.4f, 4.6f), new(2.4f, 3.4f, 2.4f), pale)),
            Blend(0.5f, Ball(new(0, 17.4f, 6.8f), new(2.2f, 2.2f, 2.4f), fur), Ball(new(0, 16.6f, 9), new(1.5f, 1.3f, 1.8f), pale)),
            Sphere(new(0, 17.2f, 10.8f), 0.9f, Red),
            Pair(Sphere(new(1.5f, 18.2f, 8.5f), 0.45f, Dark)), Pair(Ball(new(3, 18.4f, 5.8f), new(1.5f, 0.8f, 0.6f), fur)),
            Pair(Limb(new(1.2f, 19, 6), new(3.6f, 24.6f, 5), 0.55f, 0.45f, horn)), Pair(Limb(new(2.4f, 21.8f, 5.5f), new(5.4f, 23.2f, 6), 0.45f, 0.35f, horn)),
            Pair(Limb(new(3.4f, 24, 5.1f), new(2.2f, 27, 5.6f), 0.45f, 0.3f, horn)),
            Ring(new(0, 13.6f, 4.6f), 2.3f, 0.6f, Red), Ball(new(0, 14.2f, -1.4f), new(2.4f, 0.8f, 3.6f), Snow));
    }

    /// <summary>Skis and a board, left in the snow while their owners have cocoa.</summary>
    [Model(Triangles = 420)]
    public static Shape Skis() => Join(
        Plank(-4, 8, 14, 0.9f, Red), Plank(-1.8f, 4, 14.6f, 0.9f, Red), Plank(2.2f, -7, 12.6f, 1.8f, Yellow), Plank(5.6f, -14, 13.4f, 0.9f, Blue),
        Faded(Ball(new(0.4f, 0, 0), new(8, 1.9f, 3.6f), Snow), Shade, Snow));

    /// <summary>
    /// The box runs from 4 below the ground up to the height: for 14 its centre is 5 and its half
    /// height 9, so it spans -4 to 14. The buried end keeps the plank in the snow when it turns
    /// about the point where it enters the ground, 6 degrees back and by its lean sideways.
    /// </summary>
    static Shape Plank(float x, float lean, float height, float half, Vector3 colour) =>
        Turned(new(-6, 0, lean), new(x, 0, 0), Box(new(x, height / 2 - 2, 0), new(half, height / 2 + 2, 0.8f), 0.7f, colour));

    /// <summary>Hot cocoa, from a hut with a window.</summary>
    [Model(Triangles = 1200)]
    public static Shape CocoaHut() => Join(
        Box(new(0, 8, -2), new(9, 8, 7), 0.8f, PaleWood), Box(new(0, 10.4f, 4.8f), new(6.6f, 3.8f, 0.7f), 0.2f, Rgb(0x5A3A2A)),
        Box(new(0, 6, 6), new(7.6f, 0.6f, 1.8f), 0.3f, Wood),
        Join([.. Enumerable.Range(-3, 7).Select(i =>
            Turned(new(24, 0, 0), new(0, 16, 5), Box(new(i * 2.5f, 16, 7.4f), new(1.25f, 0.5f, 3.4f), 0.2f, i % 2 == 0 ? Green : Snow)))]),
        Faded(Blend(1.5f, Ball(new(-3.6f, 18, -2), new(8, 3.4f, 8.4f), Snow), Ball(new(4.4f, 18.2f, -2), new(7, 3, 8), Snow)), Shade, Snow),
        Drum(new(0, 20, 0), 5, 2.8f, 3.2f, 0.5f, Red), Drum(new(0, 24.2f, 0), 1.1f, 2.6f, 2.6f, 0.3f, Rgb(0x6B3F26)),
        Turned(new(90, 0, 0), new(3.6f, 22.6f, 0), Ring(new(3.6f, 22.6f, 0), 1.5f, 0.5f, Red)),
        Drum(new(-3, 6.6f, 6.2f), 1.9f, 0.9f, 1, 0.2f, Blue), Drum(new(2.4f, 6.6f, 6.2f), 1.9f, 0.9f, 1, 0.2f, Yellow));

    /// <summary>One square of a rail fence under snow, along x. Squares join.</summary>
    [Model(Triangles = 380, Far = 180)]
    public static Shape SnowFence() => Join(
        Limb(new(0, 0, 0), new(0, 8.4f, 0), 1.1f, 1, Wood), Ball(new(0, 9, 0), new(1.7f, 1.2f, 1.7f), Snow),
        Limb(new(-8.4f, 3.4f, 0), new(8.4f, 3.4f, 0), 0.7f, 0.7f, PaleWood), Limb(new(-8.4f, 6.6f, 0), new(8.4f, 6.6f, 0), 0.7f, 0.7f, PaleWood),
        Limb(new(-8, 7.4f, 0), new(8, 7.4f, 0), 0.8f, 0.8f, Snow));

    /// <summary>Holds the cables of a cable car, 74 above the road.</summary>
    [Model(Triangles = 300, Far = 140)]
    public static Shape Pylon() => Join(
        Limb(new(0, -8, 0), new(0, 73, 0), 3.4f, 2.2f, Iron), Box(new(0, 74, 0), new(2.6f, 1.8f, 9), 0.6f, Iron),
        Faded(Ball(new(0, 76, 0), new(3.4f, 1.8f, 9), Snow), Shade, Snow));

    /// <summary>
    /// A line along x, 480 long and centred on the origin.
    /// </summary>
    [Model]
    public static Facets Cable()
    {
        var cable = new Facets();
        // The rings lie across x, so the band between them makes three long sides. The ends stay
        // open, 240 away on either side.
        cable.Band(_ => Dark, Facets.Ring(3, (y, z) => new(-240, y, z), 0.5f), Facets.Ring(3, (y, z) => new(240, y, z), 0.5f));
        return cable;
    }

    /// <summary>It hangs on a cable at the origin.</summary>
    [Model(Triangles = 420, Far = 160)]
    public static Shape Cabin() => Join(
        Limb(Vector3.Zero, new(0, -7, 0), 0.7f, 0.7f, Dark),
        Box(new(0, -13, 0), new(7, 6.4f, 5), 2, Red), Box(new(0, -11.4f, 0), new(5, 2.4f, 5.4f), 0.4f, Rgb(0xD6F1FF)),
        Box(new(0, -11.4f, 0), new(7.4f, 2.4f, 3.2f), 0.4f, Rgb(0xD6F1FF)), Ball(new(0, -6.6f, 0), new(6.4f, 1.5f, 4.6f), Snow));

    /// <summary>The way into the snow country.</summary>
    [Model(Triangles = 1200, Far = 620)]
    public static Shape SnowGate() => Join(
        Pair(Blend(1, Limb(new(30, 0, 0), new(30, 45, 0), 2.2f, 1.9f, Wood), Ball(new(30, 47, 0), new(4, 2.4f, 3.6f), Snow))),
        Limb(new(-32, 42, 0), new(32, 42, 0), 1.7f, 1.7f, PaleWood),
        Faded(Blend(1.5f, Ball(new(-19, 44, 0), new(9, 2, 2.6f), Snow), Ball(new(20, 44, 0), new(9, 2, 2.6f), Snow)), Shade, Snow),
        Join([.. ((float[])[-25, -20.5f, -16, 16, 20.5f, 25]).Select((x, i) => Limb(new(x, 41, 0), new(x, 34 - i % 2 * 2.4f, 0), 1.1f, 0.2f, Rgb(0x8FD6F7)))]),
        Box(new(0, 43, 2), new(11, 6, 1), 0.7f, Blue), Pair(Ball(new(7, 49.2f, 2), new(5, 1.5f, 1.8f), Snow)),
        Join([.. Enumerable.Range(0, 3).Select(i => Turned(new(0, 0, i * 60), new(0, 43, 3), Limb(new(0, 38.6f, 3), new(0, 47.4f, 3), 0.9f, 0.9f, Snow)))]));
}
