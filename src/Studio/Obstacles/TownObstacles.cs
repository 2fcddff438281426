/*
 * Builds the town's obstacles in two ways: most are Shapes joined from round solids, while the
 * phone box, crate pile, barrier and arrow sign are Facets laid with a Mason. Calls on a Mason can
 * be chained, and what At and Wall return still adds to the same Work, which is read at the end.
 * Mattress alone is a Figure, which Loose.Bouncing makes from its one part. Stripes also serves
 * MountainObstacles: its drums are 1.02 steps long and centred on their places, so neighbours
 * overlap slightly and no gap shows between the colours.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>What stands in the way in the town, to go round, to jump over and to slide under.</summary>
static class TownObstacles
{
    /// <summary>
    /// These have no meaning for the runner; the colours that say jump or slide come from Paints.
    /// Steel is also used at 0.8 for the darker rings of the dustbin, and Green differs from the
    /// one in MountainObstacles.
    /// </summary>
    static readonly Vector3 Green = Rgb(0x2F9E63), Steel = Rgb(0x8E9BB0), Orange = Rgb(0xFF8A2A), Glow = Rgb(0xFFE9A8);

    /// <summary>
    /// Too high to jump over, so one goes round. Front and both sides get a sign and six panes; the
    /// back is left bare.
    /// </summary>
    [Model]
    public static Facets PhoneBox()
    {
        // Block takes a centre and half sizes, so the box stands from 0 to 19. The roof begins at
        // 18.1 and is sunk 0.9 into it, which leaves no gap under its wider edge.
        var box = new Mason().Block(new(0, 9.5f, 0), new(5.4f, 9.5f, 4), Green, 0.6f).Block(new(0, 19.6f, 0), new(6, 1.5f, 4.6f), Green, 1.2f);
        // Each entry is a wall: its turn in degrees, its distance from the middle and half the
        // width of a pane. The distances repeat the half sizes of the block, 4 to the front and
        // 5.4 to the sides; if the block changes, they must change with it, or the plates float or
        // sink.
        foreach (var (yaw, distance, half) in (ReadOnlySpan<(float, float, float)>)[(0, 4, 1.9f), (90, 5.4f, 1.3f), (-90, 5.4f, 1.3f)])
        {
            // The wall is kept in a variable so that the panes land on the same face as the sign.
            // Heights on it count from the road, as the block's do.
            var wall = box.Wall(yaw, distance).Plate(0, 16.6f, new(half * 2, 0.8f), Yellow);
            // One counter runs over two columns and three rows: the remainder picks the side, the
            // whole division the row. On the front, pane 5 gets 1 * 2 - 1 = 1, so x = 1.9 + 0.25 =
            // 2.15, and y = 6 + 2 * 3.7 = 13.4. The 0.25 leaves a bar of 0.5 between the columns,
            // and the rows are 0.5 apart too.
            for (var pane = 0; pane < 6; pane++) wall.Plate((pane % 2 * 2 - 1) * (half + 0.25f), 6 + pane / 2 * 3.7f, new(half, 1.6f), Glow);
        }
        return box.Work;
    }

    /// <summary>Three scoops, as an advertisement.</summary>
    [Model(Triangles = 900)]
    public static Shape GiantIceCream() => Join(
        Drum(Vector3.Zero, 2.4f, 5.4f, 5, 0.5f, Green), Drum(new(0, 1, 0), 11, 2.6f, 5, 0.5f, PaleWood),
        Sphere(new(-2.6f, 13.4f, 0.6f), 3.7f, Pink), Sphere(new(2.6f, 13.4f, 0.6f), 3.7f, Rgb(0x9BE0A8)), Sphere(new(0, 17.6f, 0), 3.6f, Rgb(0x8A5238)),
        Sphere(new(0, 21.6f, 0), 1.1f, Red));

    /// <summary>A full dustbin, with a cat who lives there.</summary>
    [Model(Triangles = 1100)]
    public static Shape Dustbin() => Join(
        Drum(Vector3.Zero, 12, 4.6f, 5.4f, 0.6f, Steel), Ring(new(0, 4, 0), 4.9f, 0.4f, Steel * 0.8f), Ring(new(0, 11.6f, 0), 5.3f, 0.6f, Steel * 0.8f),
        Blend(0.5f, Ball(new(0, 14.4f, 0.5f), new(4.2f, 3.4f, 3.4f), Orange), Pair(Limb(new(2.6f, 16, 0.5f), new(3.8f, 18.4f, 0.5f), 1.3f, 0.3f, Orange))),
        Pair(Ball(new(1.7f, 15, 3.4f), new(1, 1.1f, 0.5f), White)), Pair(Sphere(new(1.6f, 15, 3.8f), 0.5f, Dark)), Sphere(new(0, 13.8f, 3.9f), 0.5f, Pink),
        Pair(Ball(new(2.6f, 12, 4.8f), new(1.3f, 0.9f, 1.2f), White)), Turned(new(-14, 0, 10), new(0, 18, 0),
            Drum(new(0, 18.4f, -0.6f), 1.4f, 5.4f, 3.6f, 0.5f, Steel)));

    /// <summary>Crates of fish and fruit, piled too high.</summary>
    [Model]
    public static Facets CratePile()
    {
        var pile = new Mason();
        // One crate for each colour, from the ground up. A fourth colour would add a crate, and
        // the pile would grow by 6.4.
        Vector3[] paints = [Wood, Yellow, Green];
        for (var i = 0; i < paints.Length; i++)
        {
            // Each crate is 0.6 narrower to each side than the one below: 5.8, 5.2, 4.6.
            var (half, paint) = (5.8f - i * 0.6f, paints[i]);
            // At moves and turns the frame, so everything after it is measured from the middle of
            // the crate. The middles lie at 3.2, 9.6 and 16 and each crate is 3.2 high to both
            // sides, so they stand on one another without a gap. The turn goes -7, 9, -7 degrees,
            // which makes the pile look careless. The plate is 1 smaller than the front at each
            // end, and the beam crosses it from the lower left to the upper right, 0.2 before the
            // wall.
            pile.At(new(0, 3.2f + i * 6.4f, 0), new(0, i % 2 * 16 - 7, 0)).Block(default, new(half, 3.2f, 4), paint, 0.5f)
                .Wall(0, 4).Plate(0, 0, new(half - 1, 2.2f), paint * 0.7f).Beam(new(1 - half, -2, 0.2f), new(half - 1, 2, 0.2f), 0.55f, PaleWood);
        }
        // The pile itself is asked for the result; the chains in the loop need no variable,
        // because they have already added to it.
        return pile.Work;
    }

    /// <summary>The teahouse's sign: a pot that would do for the whole street.</summary>
    [Model(Triangles = 1200)]
    public static Shape GiantTeapot() => Join(
        Drum(Vector3.Zero, 2.2f, 5.6f, 5, 0.5f, PaleWood),
        Faded(Blend(1, Ball(new(0, 8.4f, 0), new(5.6f, 6.6f, 5.2f), Pink), Limb(new(-4.4f, 7, 0), new(-7.4f, 12.4f, 0), 1.8f, 0.9f, Pink)), Rgb(0x8C56B8), Pink),
        Turned(new(90, 0, 0), new(5.6f, 9, 0), Ring(new(5.6f, 9, 0), 3, 0.8f, Wood)),
        Drum(new(0, 14, 0), 1.6f, 3.4f, 2.6f, 0.5f, Green), Sphere(new(0, 16.8f, 0), 1.3f, Yellow),
        Pair(Ball(new(1.9f, 9.6f, 4.8f), new(1.2f, 1.5f, 0.6f), White)), Pair(Sphere(new(1.8f, 9.5f, 5.2f), 0.6f, Dark)),
        Rope(0.35f, Dark, new(-1.6f, 6.6f, 4.9f), new(0, 5.9f, 5.1f), new(1.6f, 6.6f, 4.9f)));

    /// <summary>A goose in a postman's cap, with more parcels than he can see over.</summary>
    [Model(Triangles = 1400)]
    public static Shape PostGoose() => Join(
        Pair(Ball(new(1.9f, 0.6f, 1), new(1.5f, 0.6f, 2.2f), Orange)), Pair(Limb(new(1.8f, 0.8f, 0), new(1.7f, 3.4f, 0), 0.5f, 0.5f, Orange)),
        Blend(1, Ball(new(0, 6.2f, -0.6f), new(4.8f, 4, 4.6f), White), Pair(Limb(new(4.2f, 6.6f, 0), new(4.8f, 7.4f, 3.6f), 1.4f, 0.9f, White)),
            Limb(new(0, 8, -1.4f), new(0, 17.6f, -1.4f), 1.8f, 1.5f, White), Sphere(new(0, 18.2f, -1), 2.2f, White)),
        Drum(new(0, 19.4f, -1), 1.8f, 2.5f, 2.9f, 0.4f, Blue), Ball(new(0, 19.5f, 1.2f), new(2, 0.35f, 1.3f), Dark),
        Limb(new(0, 17.8f, 1), new(0, 17.4f, 3.4f), 0.9f, 0.5f, Orange), Pair(Sphere(new(1.2f, 18.6f, 0.8f), 0.45f, Dark)),
        Box(new(0, 7.2f, 4), new(4.8f, 1.9f, 2.4f), 0.3f, PaleWood), Box(new(-0.6f, 10.8f, 4), new(3.6f, 1.7f, 2.2f), 0.3f, Pink),
        Box(new(0.5f, 14, 4), new(2.7f, 1.5f, 2), 0.3f, Green), Box(new(0, 7.2f, 4), new(0.5f, 2, 2.5f), 0, Red), Box(new(-0.6f, 10.8f, 4), new(0.5f, 1.8f, 2.3f), 0, Yellow));

    /// <summary>A gramophone on its chest, with a horn as wide as the lane.</summary>
    [Model(Triangles = 1200)]
    public static Shape Gramophone() => Join(
        Paint(Box(new(0, 4.4f, 0), new(5.4f, 4.4f, 4), 0.7f, Wood), Box(new(0, 4.4f, 4), new(4, 2.8f, 0.6f), 0, PaleWood)),
        Drum(new(0, 8.6f, -0.4f), 0.8f, 3.8f, 3.8f, 0.2f, Dark), Drum(new(0, 9.2f, -0.4f), 0.4f, 1.3f, 1.3f, 0.1f, Red),
        Rope(0.8f, Steel, new(3.4f, 8.6f, -2.4f), new(3.8f, 12, -3), new(1.6f, 14, -2.6f)),
        Turned(new(68, 0, 0), new(0, 15, -2), Cut(Drum(new(0, 14, -2), 7.4f, 1.2f, 6.4f, 0.3f, Yellow), Drum(new(0, 15.4f, -2), 7.4f, 0.6f, 5.8f, 0.2f, Orange))));

    /// <summary>A mattress that has had enough of the removal van.</summary>
    [Model(Triangles = 1100)]
    public static Figure Mattress() => Loose.Bouncing(new Part("Spring", Vector3.Zero, Join([
        Pair(Ring(new(4, 0.7f, 0), 1.6f, 0.5f, Steel)), Pair(Ring(new(4, 1.9f, 0), 1.4f, 0.5f, Steel)),
        .. Enumerable.Range(-2, 5).Select(i => Box(new(i * 2.7f, 4, 0), new(1.6f, 1.6f, 6), 1.1f, i % 2 == 0 ? Rgb(0x9A4FE0) : White))])));

    /// <summary>
    /// Low enough to jump over: the lamps are the highest part and end at 7.9 + 1 = 8.9.
    /// </summary>
    [Model]
    public static Facets StreetBarrier()
    {
        var barrier = new Mason();
        // Blocks are 0.95 wide to each side and 1.9 apart, so they touch exactly. The lower row
        // swaps the colours of the upper one. The remainder of a negative odd number is -1 in C#,
        // so the test against 0 is what keeps the stripes even on both sides of the middle.
        for (var i = -3; i <= 3; i++)
            barrier.Block(new(i * 1.9f, 5.6f, 0), new(0.95f, 1.5f, 0.6f), i % 2 == 0 ? Red : White)
                .Block(new(i * 1.9f, 2.4f, 0), new(0.95f, 0.9f, 0.6f), i % 2 == 0 ? White : Red);
        // The posts stand behind the boards and narrow from a long foot to a top of 0.6. They end
        // at 7, and the lamps begin at 6.9, so the two are joined.
        foreach (var x in (ReadOnlySpan<float>)[-6, 6])
            barrier.Taper(new(x, 0, -0.8f), new(0.9f, 2.6f), new(0.6f), 7, Steel).Block(new(x, 7.9f, -0.4f), new(1), Yellow, 0.55f);
        return barrier.Work;
    }

    /// <summary>A long dog in a striped jumper.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape Dachshund() => Join([
        .. Stripes(-4.4f, 5, 1.7f, 3.8f, 2.4f),
        Sphere(new(-4.9f, 3.8f, 0), 2.2f, Wood), Limb(new(-6.2f, 4.6f, 0), new(-7.2f, 7.6f, 0), 0.6f, 0.3f, Wood),
        Blend(0.6f, Sphere(new(4.4f, 5.8f, 0.6f), 2.3f, Wood), Limb(new(4.6f, 5.4f, 1.4f), new(5.4f, 5, 4), 1.4f, 0.9f, PaleWood)),
        Sphere(new(5.6f, 5.4f, 4.7f), 0.6f, Dark), Sphere(new(3.8f, 6.7f, 2.5f), 0.42f, Dark), Sphere(new(5.7f, 6.7f, 2.2f), 0.42f, Dark),
        Ball(new(2.3f, 5.2f, 1.4f), new(0.7f, 2, 1.2f), Dark), Ball(new(6.6f, 5.2f, 0.4f), new(0.7f, 2, 1.2f), Dark),
        Limb(new(-4.4f, 2.4f, 1), new(-4.4f, 0.7f, 1.4f), 0.9f, 0.9f, Wood), Limb(new(2.6f, 2.4f, 1), new(2.6f, 0.7f, 1.4f), 0.9f, 0.9f, Wood)]);

    /// <summary>A new water main, still above the ground.</summary>
    [Model(Triangles = 1000, Far = 400)]
    public static Shape WaterMain() => Join([
        .. Stripes(-4.4f, 5, 2.2f, 4.2f, 2.2f),
        Pair(Blend(0.4f, Sphere(new(5.8f, 4, 0), 2.1f, Steel), Drum(new(5.9f, 0, 0), 4, 1.9f, 1.9f, 0.3f, Steel))),
        Limb(new(0, 6, 0), new(0, 7.8f, 0), 0.5f, 0.5f, Steel), Ring(new(0, 8, 0), 1.7f, 0.5f, Yellow)]);

    /// <summary>Suitcases whose train has left.</summary>
    [Model(Triangles = 900, Far = 400)]
    public static Shape Luggage() => Join(
        Case(-4, 3.1f, Red, White), Case(1.2f, 3.8f, White, Red), Case(5.6f, 2.7f, Red, White));

    /// <summary>A suitcase that stands on its long side, with a strap and a handle.</summary>
    static Shape Case(float x, float high, Vector3 leather, Vector3 strap) => Join(
        Paint(Box(new(x, high, 0), new(2.5f, high, 1.8f), 0.5f, leather), Box(new(x, high, 0), new(0.6f, 9, 9), 0, strap)),
        Turned(new(90, 0, 0), new(x, high * 2, 0), Ring(new(x, high * 2, 0), 0.9f, 0.28f, Dark)));

    /// <summary>A road sign that points down.</summary>
    [Model]
    public static Facets ArrowSign()
    {
        // The lower edge hangs at 15.4 - 7.8 = 7.6, which leaves the 7 that a slide needs.
        var sign = new Mason().Block(new(0, 15.4f, 0), new(6.6f, 7.8f, 0.6f), White, 0.5f);
        // The wall lies at 0.6, half the thickness of the board. The blue plate is 0.8 smaller on
        // all sides and so leaves a white border; the shaft of the arrow runs from 20.8 down to
        // 12.
        var face = sign.Wall(0, 0.6f).Plate(0, 15.4f, new(5.8f, 7), Blue).Plate(0, 16.4f, new(0.9f, 4.4f), White, 2);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Turned by 45 degrees to its own side, each bar rises outwards. The lower ends cross
            // in the middle, at about 11, and make the head of an arrow that points down; with the
            // sign of the turn swapped it would point up.
            face.At(new(side * 1.5f, 12.6f, 0), new(0, 0, side * 45)).Plate(0, 0, new(2.8f, 0.85f), White, 2);
            // The poles begin at 7.3 - 0.7 = 6.6, just where the board ends, and so hold it
            // without overlap. They stand from 0 to 24.8, and the knobs reach down to 24.1 to
            // cover their tops.
            sign.Block(new(side * 7.3f, 12.4f, 0), new(0.7f, 12.4f, 0.7f), Steel, 0.35f).Block(new(side * 7.3f, 25.2f, 0), new(1.1f), Yellow, 0.6f);
        }
        return sign.Work;
    }

    /// <summary>A shop's blind, let down too far.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape ShopBlind() => Join([
        HighBars.Posts(), Limb(new(-7, 23, 0), new(7, 23, 0), 1.4f, 1.4f, Blue),
        .. Enumerable.Range(-2, 5).Select(i => Box(new(i * 2.5f, 15.4f, 0), new(1.3f, 7.8f, 1.1f), 1, i % 2 == 0 ? Blue : PaleBlue))]);

    /// <summary>Balloons on a line across all lanes, for a carnival.</summary>
    [Model(Triangles = 1500)]
    public static Shape BalloonGarland() => Join([
        Pair(Limb(new(23.5f, 0, 0), new(23.5f, 24, 0), 1.1f, 1, Wood)), Pair(Sphere(new(23.5f, 25, 0), 1.7f, Yellow)),
        Limb(new(-23.5f, 22, 0), new(23.5f, 22, 0), 0.5f, 0.5f, White),
        .. Enumerable.Range(-3, 7).Select(i => Ball(new(i * 6.4f, 13.6f + i % 2 * i % 2, 0), new(3.4f, 4.6f, 3.2f), i % 2 == 0 ? Blue : PaleBlue))]);

    /// <summary>A net hung up to dry, with its floats.</summary>
    [Model(Triangles = 1300, Far = 520)]
    public static Shape FishingNet() => Join([
        HighBars.Posts(), Box(new(0, 15.8f, -0.3f), new(6.2f, 7, 0.5f), 0.4f, Blue),
        .. Enumerable.Range(-2, 5).Select(i => Limb(new(i * 2.8f, 23, 0.3f), new(i * 2.6f, 9, 0.3f), 0.4f, 0.4f, PaleBlue)),
        .. Enumerable.Range(0, 4).Select(i => Limb(new(-7, 23 - i * 3.8f, 0.3f), new(7, 23 - i * 3.8f, 0.3f), 0.4f, 0.4f, PaleBlue)),
        .. Enumerable.Range(-1, 3).Select(i => Sphere(new(i * 4.2f, 8.8f, 0.4f), 1.3f, Yellow))]);

    /// <summary>Red and white drums in a row along x, the first one at <paramref name="x"/>.</summary>
    public static IEnumerable<Shape> Stripes(float x, int count, float step, float y, float radius) => Enumerable.Range(0, count).Select(i =>
        Turned(new(0, 0, 90), new(x + i * step, y, 0), Drum(new(x + i * step, y - step * 0.51f, 0), step * 1.02f, radius, radius, 0.2f,
            i % 2 == 0 ? Red : White)));
}
