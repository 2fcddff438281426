/*
 * Models the crane, cargo, boat, lighthouse and airship of the harbour, with colours such as
 * Orange and Timber taken from TownColours. The crane and the containers are built block by block
 * on a Mason, whose Work is returned; the others are joined Shapes.
 */
using static Scamper.Studio.Scenery.TownColours;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What stands on the town's quays and swims beside them.</summary>
static class Harbour
{
    /// <summary>It stands in the water on piles, and holds a crate high over the quay.</summary>
    [Model]
    public static Facets HarbourCrane()
    {
        var crane = new Mason().Block(new(0, 3, 0), new(9, 6, 9), Rgb(0xB98A66), 0.8f).Block(new(0, 50, -1), new(6, 5.5f, 8), Orange, 1);
        // The plates sit at -2 here and at 2 on the opposite wall: the walls face opposite ways,
        // so both windows end up at the same end of the cab.
        crane.At(new(0, 0, -1)).Wall(90, 6).Plate(-2, 51, new(3.4f, 2.4f), Lamplight);
        crane.At(new(0, 0, -1)).Wall(-90, 6).Plate(2, 51, new(3.4f, 2.4f), Lamplight);
        // From the top of the base at 9 the mast reaches 45, just inside the cab, which starts at
        // 44.5.
        Ironwork.Mast(crane, new(0, 9, 0), 36, 4.5f, Gold);
        // The jib leans 52 degrees, so its tip is near height 54 + 44 cos 52 = 81 and z 4 + 44 sin
        // 52 = 39. The cable below starts there, and must move with it.
        Ironwork.Mast(crane.At(new(0, 54, 4), new(52, 0, 0)), default, 44, 2, Gold);
        return crane.Beam(new(0, 81, 38), new(0, 62, 38), 0.25f, Iron).Block(new(0, 58, 38), new(4.5f), Timber, 0.6f).Work;
    }

    [Model]
    public static Facets Containers()
    {
        var stack = new Mason();
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, Vector3)>)[(0, 5, Copper), (2, 15, Orange), (-2, 25, Plum)])
        {
            stack.Block(new(x, y, 0), new(13, 5, 5.5f), colour, 0.5f);
            // Ribs stand 0.4 out of the long sides and stop 1 short of top and bottom.
            for (var rib = -2; rib <= 2; rib++) stack.Block(new(x + rib * 4.6f, y, 0), new(0.7f, 4, 5.9f), colour * 0.86f);
        }
        return stack.Work;
    }

    /// <summary>One square of bollard and chain, on the edge of the quay.</summary>
    [Model(Triangles = 200, Far = 80)]
    public static Shape Bollard() => Join(
        Blend(0.5f, Drum(new(0, 0, -3), 5, 1.5f, 1.1f, 0.3f, Iron), Ball(new(0, 5.4f, -3), new(1.8f, 1.1f, 1.8f), Iron)),
        Rope(0.4f, Sandstone, new(-8, 2.4f, -3), new(-4, 2.9f, -3), new(0, 4.4f, -3), new(4, 2.9f, -3), new(8, 2.4f, -3)));

    /// <summary>
    /// The cut starts at 13 - 7 = 6 and leaves a flat deck there. The cabin begins at 5.4, sunk
    /// into it, so no gap shows.
    /// </summary>
    [Model(Triangles = 700, Far = 300)]
    public static Shape Tugboat() => Join(
        Paint(Cut(Ball(new(0, 5, 0), new(19, 9, 8.5f), Green), Box(new(0, 13, 0), new(30, 7, 20), 0, Timber)), Box(new(0, 0, 0), new(30, 1.6f, 20), 0, Chalk)),
        Box(new(3, 10, 0), new(6, 4.6f, 4.4f), 1, Chalk), Box(new(3, 15, 0), new(7, 0.7f, 5.2f), 0.5f, Orange),
        Box(new(4.5f, 11.4f, 0), new(4.8f, 1.4f, 4.7f), 0.5f, Glass),
        Paint(Drum(new(-7, 6, 0), 14, 2.8f, 2.6f, 0.4f, Gold), Box(new(-7, 19, 0), new(5, 2, 5), 0, Iron)),
        Hoop(new(-4, 4, 8), 1.6f, 0.8f, Iron), Hoop(new(5, 4, 8), 1.6f, 0.8f, Iron));

    /// <summary>
    /// Each drum is 0.2 higher than the step of 13, which closes the joints, and its top radius, 10
    /// - i, is the bottom radius of the next.
    /// </summary>
    [Model(Triangles = 800, Far = 420)]
    public static Shape HarbourLight() => Join([
        Ball(Vector3.Zero, new(20, 9, 18), Rgb(0x9C8C94)),
        .. Enumerable.Range(0, 5).Select(i => Drum(new(0, 6 + i * 13, 0), 13.2f, 11 - i, 10 - i, 0.2f, i % 2 == 0 ? Chalk : Green)),
        Drum(new(0, 71, 0), 2.4f, 9, 9.4f, 0.5f, Iron), Drum(new(0, 73, 0), 9, 4.8f, 4.8f, 0.5f, Lamplight), Drum(new(0, 82, 0), 7, 7, 0.6f, 0.5f, Tile)]);

    /// <summary>
    /// The painted boxes reach beyond the hull in y and z, so each leaves a full stripe around it.
    /// </summary>
    [Model(Triangles = 700, Far = 400)]
    public static Shape Airship() => Join(
        Paint(Ball(Vector3.Zero, new(30, 12, 12), Chalk), Box(new(-8, 0, 0), new(3.5f, 20, 20), 0, Orange), Box(new(8, 0, 0), new(3.5f, 20, 20), 0, Copper)),
        Ball(new(-26, 0, 0), new(6, 12, 1), Orange), Ball(new(-26, 0, 0), new(6, 1, 12), Orange), Box(new(2, -13, 0), new(8, 2.6f, 3), 1.5f, Timber));
}
