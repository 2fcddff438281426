/*
 * Builds the obstacles of the mountain trail, as shapes joined from simple solids at fixed
 * coordinates. Most of the work lies in the repeated parts: a builder calls a small helper with a
 * place, a size and a colour, or runs over a short range of numbers, and spreads the results into
 * Join. Helpers that turn a part do so about the part's own centre, or build it at the origin and
 * move it afterwards. Apart from the readonly colours nothing is kept between calls, and the
 * result depends on no random numbers.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>What pilgrims, climbers and marmots leave on a mountain trail.</summary>
static class TrailObstacles
{
    /// <summary>
    /// Used across the models: Stone is the foot of the wheel and the ring around the fire, Cream
    /// the marmots' muzzles, the plates on the wheel and some of the painted stones.
    /// </summary>
    static readonly Vector3 Jade = Rgb(0x1FA98F), Copper = Rgb(0xD0803C), Stone = Rgb(0xB5A2B8), Purple = Rgb(0x9A62D6), Cream = Rgb(0xFFE9C4);

    /// <summary>Three marmots who want to see what is coming.</summary>
    [Model(Triangles = 1500, Far = 450)]
    public static Shape MarmotTower()
    {
        // The feet of the upper two are set by hand to suit the sizes below them. The lowest head
        // ends at 11.1 * 0.92, about 10.2, and the next marmot starts at 7.4, so he sits well down
        // on it. A new size needs new feet above it.
        return Join(Marmot(0, 0.92f, 0, Rgb(0x9C6A3E)), Marmot(7.4f, 0.76f, 14, Rgb(0xC08A4E)), Marmot(13.6f, 0.62f, -12, Rgb(0x84563A)));

        // The marmot is turned and scaled while he stands at the origin, and lifted last, so that
        // foot is a height in the finished model. Scaled after lifting, the top one would stand at
        // 13.6 * 0.62, about 8.4, inside the others.
        static Shape Marmot(float foot, float size, float turn, Vector3 fur) => Moved(new(0, foot, 0), Scaled(size, Turned(new(0, turn, 0), default, Join(
            Blend(1, Ball(new(0, 4, 0), new(5.4f, 4.4f, 4.2f), fur), Ball(new(0, 8, 0.8f), new(3.9f, 3.1f, 3.3f), fur),
                Pair(Limb(new(4.2f, 5.2f, 1.6f), new(2.8f, 3.2f, 4.2f), 1.2f, 1, fur))),
            Ball(new(0, 7.2f, 3.6f), new(2, 1.5f, 1.2f), Cream), Sphere(new(0, 8, 4.7f), 0.7f, Dark),
            Box(new(0, 5.8f, 4.2f), new(0.7f, 0.8f, 0.4f), 0.2f, White),
            Pair(Sphere(new(1.9f, 9, 3.3f), 0.65f, Dark)), Pair(Sphere(new(3.1f, 10.4f, 0.4f), 1.1f, fur))))));
    }

    /// <summary>A drum of jade and gold that turns the wind into wishes.</summary>
    [Model(Triangles = 1400, Far = 450)]
    public static Shape WishingWheel() => Join([
        Box(new(0, 1.1f, 0), new(6.2f, 1.3f, 4.8f), 0.7f, Stone), Pair(Limb(new(5.9f, 1.6f, 0), new(5.9f, 16, 0), 0.75f, 0.75f, Wood)),
        Drum(new(0, 3.4f, 0), 11.6f, 4.5f, 4.5f, 0.7f, Jade), Ring(new(0, 4.4f, 0), 4.4f, 0.7f, Yellow), Ring(new(0, 14, 0), 4.4f, 0.7f, Yellow),
        .. ((float[])[-50, 0, 50]).Select(turn => Turned(new(0, turn, 0), default, Turned(new(0, 0, 45), new(0, 9.2f, 4.5f),
            Box(new(0, 9.2f, 4.5f), new(1.5f, 1.5f, 0.5f), 0.3f, Cream)))),
        Drum(new(0, 15.6f, 0), 3.6f, 7.2f, 1.8f, 0.5f, Purple), Sphere(new(0, 20, 0), 1.5f, Yellow)]);

    /// <summary>Tea for twenty.</summary>
    [Model(Triangles = 1400, Far = 450)]
    public static Shape CampKettle() => Join([
        .. Circle(6, 4.6f).Select(way => Ball(way + new Vector3(0, 1.2f, 0), new(1.9f, 1.7f, 1.9f), Stone)),
        Limb(new(-3.4f, 1.6f, 2.6f), new(3.4f, 2.4f, 3.4f), 1, 1, Wood), Blend(0.4f, Limb(new(0, 2, 2.8f), new(0, 5, 3.4f), 1.6f, 0.3f, Yellow),
            Limb(new(-2, 2, 3), new(-2.6f, 4.2f, 3.6f), 1.2f, 0.2f, Yellow), Limb(new(2, 2, 3), new(2.5f, 4.4f, 3.6f), 1.2f, 0.2f, Yellow)),
        Faded(Ball(new(-0.6f, 9.4f, -0.4f), new(5.6f, 5, 4.8f), Copper), Rgb(0x8A4A2A), Rgb(0xF2AE62)),
        Drum(new(-0.6f, 13.4f, -0.4f), 1.3f, 3.1f, 2.5f, 0.4f, Rgb(0xF2AE62)), Sphere(new(-0.6f, 15.4f, -0.4f), 1, Dark),
        Rope(1.1f, Copper, new(3.6f, 8.4f, 0), new(6, 10.4f, 0), new(6.8f, 13.6f, 0)),
        Rope(0.7f, Dark, new(-5, 12.4f, -0.4f), new(-4.6f, 17.8f, -0.4f), new(-0.6f, 20, -0.4f), new(3.4f, 17.8f, -0.4f), new(3.8f, 12.4f, -0.4f))]);

    /// <summary>Painted stones, each laid by somebody who got this far.</summary>
    [Model(Triangles = 900, Far = 380)]
    public static Shape PaintedStones()
    {
        // Every stone dips into the one below. The first reaches 2.8 + 3 = 5.8 and the second
        // begins at 7.7 - 2.6 = 5.1; further up the overlap shrinks to 0.3. Keep it above zero, or
        // the pile comes apart.
        return Join(Painted(2.8f, 6.4f, 3, Rgb(0x7B6F96), Yellow), Painted(7.7f, 5.2f, 2.6f, Jade, Cream), Painted(12, 4.2f, 2.2f, Yellow, Purple),
            Painted(15.7f, 3.1f, 1.8f, Purple, Cream), Painted(18.6f, 2, 1.4f, Cream, Jade));

        // The sine of y, in radians, pushes a stone up to 0.7 sideways, so the pile looks laid by
        // hand yet comes out the same each time: 2.8 gives 0.23, and 12 gives -0.38. Stone and
        // sign must use the same offset. The height is half the real one. The hoop stands at 0.7
        // of the radius because at its top, half way up the stone, the surface has curved back
        // from 0.8 to about 0.69.
        static Shape Painted(float y, float radius, float height, Vector3 stone, Vector3 sign) => Paint(
            Ball(new(MathF.Sin(y) * 0.7f, y, 0), new(radius, height, radius * 0.8f), stone),
            Hoop(new(MathF.Sin(y) * 0.7f, y, radius * 0.7f), height * 0.5f, height * 0.2f, sign));
    }

    /// <summary>A striped tent for somebody small. He snores.</summary>
    [Model(Triangles = 1100, Far = 420)]
    public static Shape PupTent() => Join([
        // Slices in a row, so that the stripes have clean edges.
        .. Enumerable.Range(-3, 7).Select(i => Slice(i * 1.9f, i % 2 == 0 ? Red : White)),
        Ball(new(3.6f, 1.8f, 3.9f), new(1.8f, 1.5f, 1.6f), Rgb(0x9C6A3E)), Sphere(new(3.6f, 2.2f, 5.5f), 0.5f, Dark),
        Pair(Limb(new(6.8f, 0, 0), new(6.8f, 8, 0), 0.5f, 0.5f, Wood)), Pair(Sphere(new(6.8f, 8.2f, 0), 0.8f, Yellow))]);

    /// <summary>
    /// The drum starts 0.97 below its pivot and is 1.94 long, so the quarter turn lays it along x
    /// with its middle at x. The box takes away all below the road and leaves a half round 7 high.
    /// Stretching then flattens the depth from 7 to 4.2 and leaves x alone, so the slices keep
    /// their places. They stand 1.9 apart and overlap by 0.04, which closes the joints.
    /// </summary>
    static Shape Slice(float x, Vector3 colour) => Stretched(new(1, 1, 0.6f), default,
        Cut(Turned(new(0, 0, 90), new(x, 0, 0), Drum(new(x, -0.97f, 0), 1.94f, 7, 7, 0.1f, colour)), Box(new(x, -5, 0), new(2, 5, 9), 0, colour)));

    /// <summary>Flags that have faded to the colours of the sky.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape SkyFlags() => Join([
        HighBars.Posts(), Rope(0.4f, White, new(-7.4f, 24, 0), new(-3.6f, 22.6f, 0), new(0, 22.2f, 0), new(3.6f, 22.6f, 0), new(7.4f, 24, 0)),
        Rope(0.4f, White, new(-7.4f, 16.4f, 0), new(0, 15, 0), new(7.4f, 16.4f, 0)),
        .. Enumerable.Range(-1, 3).SelectMany(i => (Shape[])[Flag(i, 18.6f, i == 0 ? White : Blue), Flag(i, 11.4f, i == 0 ? Blue : PaleBlue)])]);

    /// <summary>
    /// The place is -1, 0 or 1 and sets position and angles together: the middle flag hangs
    /// straight, and the outer ones turn by 18 and tilt by 5 degrees in opposite directions. The
    /// pivot repeats the centre of the box, so turning does not move the flag. Neighbours are 4.3
    /// apart and 3.9 wide, which leaves 0.4 between them.
    /// </summary>
    static Shape Flag(int place, float y, Vector3 colour) =>
        Turned(new(0, place * 18, place * 5), new(place * 4.3f, y, 0), Box(new(place * 4.3f, y, 0), new(1.95f, 3.3f, 0.45f), 0.3f, colour));

    /// <summary>The cable car to the summit. It stops where it likes.</summary>
    [Model(Triangles = 1300, Far = 460)]
    public static Shape CableCar() => Join(
        HighBars.Posts(), Limb(new(-7.4f, 24, 0), new(7.4f, 24, 0), 0.5f, 0.5f, Dark), Limb(new(0, 20, 0), new(0, 24, 0), 0.7f, 0.7f, White),
        Pair(Disc(new(1.6f, 24.6f, 0), 1.3f, 1, Yellow)),
        Paint(Box(new(0, 14, 0), new(5.8f, 6, 2.6f), 1.8f, Blue), Box(new(0, 11.4f, 0), new(9, 0.6f, 9), 0, PaleBlue)),
        Box(new(-2.7f, 15.4f, 2.5f), new(2, 2.3f, 0.5f), 0.5f, White), Box(new(2.7f, 15.4f, 2.5f), new(2, 2.3f, 0.5f), 0.5f, White),
        Ball(new(2.7f, 14.6f, 2.9f), new(1.5f, 1.4f, 0.5f), Rgb(0x9C6A3E)), Sphere(new(2.2f, 15, 3.4f), 0.35f, Dark), Sphere(new(3.3f, 15, 3.4f), 0.35f, Dark),
        Box(new(0, 20.2f, 0), new(5, 0.7f, 2.3f), 0.5f, White));
}
