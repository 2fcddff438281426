/*
 * Models the obstacles of the forest road, each returned as one finished Shape. Where a part
 * repeats, a local function builds it from a position and a size, and the method lists the copies
 * in Join next to the animal or face that belongs to them. The copies are placed by hand, so their
 * spacing has to agree with the sizes inside the local function. Nothing but the colours below is
 * shared.
 */
using Scamper.Studio.Scenery;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>What farmers, beekeepers and gardeners of the forest have left on the road.</summary>
static class ForestObstacles
{
    /// <summary>
    /// These are static fields and not locals because the static local functions below use some of
    /// them, and such a function cannot capture its method's variables.
    /// </summary>
    static readonly Vector3 Leaf = Rgb(0x4E9A3A), PaleLeaf = Rgb(0x8CCB4A), Tin = Rgb(0xC9D3DE), Straw = Rgb(0xF2C14E);

    /// <summary>Three painted hives on top of one another, and their owners.</summary>
    [Model(Triangles = 1200)]
    public static Shape HiveTower()
    {
        // Storeys are 6.6 apart, while each lid ends 6.8 above its floor, so the next box stands
        // 0.2 deep in the lid below.
        return Join(
            Storey(0, 6.4f, Yellow), Storey(6.6f, 5.8f, Rgb(0x8ED0C4)), Storey(13.2f, 5.2f, Yellow),
            Blend(0.6f, Ring(new(0, 20, 0), 3.4f, 1.4f, Straw), Ring(new(0, 21.8f, 0), 2.2f, 1.3f, Straw), Sphere(new(0, 22.6f, 0), 1.7f, Straw)),
            Bee(new(5.4f, 20.6f, 4.4f)), Bee(new(-5.8f, 14.4f, 5)), Bee(new(3.4f, 8.6f, 7)));

        // The depth is 0.8 of the width, and the entrance is centred on that front face, so it
        // moves along when half changes. A lid juts out by 0.6.
        static Shape Storey(float y, float half, Vector3 colour) => Join(
            Box(new(0, y + 3.2f, 0), new(half, 3.2f, half * 0.8f), 0.5f, colour), Box(new(0, y + 6.3f, 0), new(half + 0.6f, 0.5f, half * 0.8f + 0.6f), 0.3f, White),
            Ball(new(0, y + 2.4f, half * 0.8f), new(1.7f, 0.9f, 0.4f), Dark));

        // The stripe is a brush 0.7 wide and larger than the body in the other two directions, so
        // it runs right round.
        static Shape Bee(Vector3 at) => Join(
            Paint(Ball(at, new(1.5f, 1.1f, 1.1f), Yellow), Box(at, new(0.35f, 2, 2), 0, Dark)),
            Ball(at + new Vector3(0, 1.5f, 0), new(0.7f, 0.9f, 1.1f), White));
    }

    /// <summary>A pile of pumpkins. The top one grins.</summary>
    [Model(Triangles = 1300)]
    public static Shape PumpkinPile()
    {
        return Join(
            Pumpkin(new(-3.2f, 4.2f, 0), 3.7f), Pumpkin(new(3.3f, 4, 0.4f), 3.5f), Pumpkin(new(0, 13.4f, 0), 5),
            Limb(new(0, 17.4f, 0), new(0.8f, 20.6f, 0.4f), 1.1f, 0.6f, Leaf), Ball(new(2.8f, 18.2f, 0.6f), new(2.6f, 0.5f, 1.6f), PaleLeaf),
            Pair(Ball(new(2.4f, 14.8f, 5.6f), new(1.2f, 1.5f, 0.7f), Dark)), Pair(Sphere(new(2.1f, 15.3f, 6.1f), 0.45f, Yellow)),
            Rope(0.6f, Dark, new(-3.2f, 11.8f, 5.4f), new(-1.4f, 10.6f, 6.2f), new(1.4f, 10.6f, 6.2f), new(3.2f, 11.8f, 5.4f)));

        // Seven upright balls, 360 / 7 or about 51 degrees apart, each pushed outwards by 0.45 of
        // the size. At size 5 a rib reaches 2.25 + 3.75 = 6 from the middle. The small blend keeps
        // the grooves between the ribs, and Faded replaces the straw colour. Dividing by 7f avoids
        // whole-number rounding.
        static Shape Pumpkin(Vector3 at, float size) => Faded(
            Blend(0.4f, [.. Enumerable.Range(0, 7).Select(i => Turned(new(0, i * 360 / 7f, 0), at,
                Ball(at + new Vector3(0, 0, size * 0.45f), new(size * 0.62f, size * 0.98f, size * 0.75f), Straw)))]),
            Rgb(0xE8641A), Rgb(0xFFAA3A));
    }

    /// <summary>Milk churns, and a calf who knows what is in them.</summary>
    [Model(Triangles = 1300)]
    public static Shape MilkChurns()
    {
        Vector3 patch = Rgb(0x9A5B3C);
        return Join(
            Churn(-3.7f), Churn(3.7f),
            Paint(Blend(0.8f, Ball(new(0, 18.6f, -0.6f), new(4.4f, 3.4f, 3.6f), White), Ball(new(0, 19.6f, 3), new(3, 2.8f, 2.6f), White)),
                Ball(new(3.4f, 20, -1), new(2.4f, 2.8f, 2.8f), patch)),
            Ball(new(0, 18.4f, 5.2f), new(2.2f, 1.4f, 1.1f), Pink),
            Pair(Sphere(new(1.4f, 20.6f, 5.1f), 0.55f, Dark)), Pair(Ball(new(4, 20.8f, 2.6f), new(1.7f, 0.8f, 0.7f), patch)));

        // The three drums overlap, as 9.6 over 9 and 13 over 12.8, so the churn has no gaps. They
        // are joined before Faded, which makes one run of colour over the full height; the blue
        // band stays outside it.
        static Shape Churn(float x) => Join(
            Faded(Join(Drum(new(x, 0, 0), 9.6f, 3.5f, 3.3f, 0.6f, Tin), Drum(new(x, 9, 0), 4, 3.2f, 1.9f, 0.4f, Tin), Drum(new(x, 12.8f, 0), 1.8f, 2.5f, 2.5f, 0.4f, Tin)),
                Rgb(0x9FAEC0), Rgb(0xEAF0F6)),
            Drum(new(x, 4, 0), 1.2f, 3.65f, 3.65f, 0.2f, Blue));
    }

    /// <summary>Split logs, stacked for the winter. A hedgehog has moved in.</summary>
    [Model(Triangles = 1400)]
    public static Shape Woodpile()
    {
        Vector3 bark = Rgb(0x8A5433), cut = Rgb(0xF0CD94), spines = Rgb(0x6B4B3A), face = Rgb(0xF2D3A8);
        (float X, float Y)[] logs = [(-4.4f, 2.6f), (0, 2.6f), (4.4f, 2.6f), (-2.2f, 6.8f), (2.2f, 6.8f), (-4.4f, 11), (0, 11), (4.4f, 11), (-2.2f, 15.2f), (2.2f, 15.2f)];
        // Rows of three and two alternate, shifted by 2.2, which is half the spacing of 4.4. With
        // a radius of 2.3 neighbours in a row just overlap. The pale cut face is added at the +z
        // end alone. The hedgehog's body begins at 16.5, below the top of the logs at 17.5, and so
        // settles into the dip between the upper two.
        return Join([
            .. logs.Select(log => Join(
                Limb(new(log.X, log.Y, -3), new(log.X, log.Y, 3), 2.3f, 2.3f, bark), Ball(new(log.X, log.Y, 4.4f), new(1.8f, 1.8f, 1.1f), cut))),
            Pair(Limb(new(7, 0, 0), new(7, 17, 0), 0.8f, 0.7f, Wood)),
            Ball(new(0, 19.4f, -0.6f), new(3.6f, 2.9f, 3.4f), spines), Ball(new(0, 18.8f, 2.4f), new(2, 1.8f, 1.8f), face),
            Sphere(new(0, 18.8f, 4.3f), 0.6f, Dark), Pair(Sphere(new(0.9f, 19.8f, 3.8f), 0.35f, Dark)),
        ]);
    }

    /// <summary>One square of a clipped hedge. Squares join along the road.</summary>
    [Model(Triangles = 700, Far = 300)]
    public static Shape Hedge() => Join(
        Faded(Box(new(0, 9.6f, 0), new(6.6f, 10, 8.2f), 1.6f, Leaf), Rgb(0x2F7A34), PaleLeaf),
        Undergrowth.Daisy(new(-3.6f, 19.2f, 3), 20, White, Yellow), Undergrowth.Daisy(new(3.2f, 19.2f, -3.4f), 20, Rgb(0xFF7FB2), Yellow),
        Pair(Ball(new(2.8f, 11.4f, 8.1f), new(1.2f, 1.2f, 0.5f), Red)), Ball(new(0, 6.6f, 8.1f), new(1.2f, 1.2f, 0.5f), Red));
}
