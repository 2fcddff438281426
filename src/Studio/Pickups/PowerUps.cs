/*
 * Builds the power-ups and the pads on the road. Most builders return a plain Shape; the hoop and
 * the trampoline return a Figure, whose named parts are moved by motions made of timed poses. A
 * pose finds its part by name, so the name given to a Part and the one used in its motions must be
 * changed together. The builders share the colours and nothing else.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Pickups;

/// <summary>Power-ups. What floats hangs around its own middle; pads and boxes stand on the road.</summary>
static class PowerUps
{
    /// <summary>
    /// These are the class's own White and Red, not those of Paints, which is not imported here.
    /// </summary>
    static readonly Vector3 Gold = Rgb(0xFFC321), Amber = Rgb(0xF28C0A), White = Rgb(0xFFFDF6), Red = Rgb(0xF0383E), Mint = Rgb(0x3FDC8A);

    /// <summary>
    /// The rope describes one half, from the bottom at x = 0 up to the tip, and Pair adds the
    /// other, so the first point has to stay at zero for the halves to meet. The white box paints
    /// all above 4 - 2.4 = 1.6, which gives the pale tips.
    /// </summary>
    [Model(Triangles = 600, Far = ModelAttribute.None)]
    public static Shape HorseshoeMagnet() => Paint(
        Pair(Rope(1.25f, Red, new(0, -2.8f, 0), new(1.3f, -2.5f, 0), new(2.3f, -1.5f, 0), new(2.6f, 0, 0), new(2.4f, 2.8f, 0))),
        Box(new(0, 4, 0), new(6, 2.4f, 3), 0, White));

    /// <summary>A pink coin with a 2 on either side.</summary>
    [Model(Triangles = 900, Far = ModelAttribute.None)]
    public static Shape DoubleCoinToken()
    {
        // The stroke runs at z = 0.8 with a radius of 0.48, so it is rooted in the coin, whose
        // face is at 0.7, and stands 0.58 out of it.
        var two = Rope(0.48f, White, new(1.2f, 1.1f, 0.8f), new(0.6f, 1.8f, 0.8f), new(-0.6f, 1.8f, 0.8f), new(-1.2f, 0.9f, 0.8f), new(-0.7f, 0, 0.8f),
            new(1.2f, -1.7f, 0.8f), new(-1.3f, -1.7f, 0.8f));
        // The second 2 is turned half round, not mirrored, so it reads the right way from behind.
        return Join(
            Turned(new(90, 0, 0), Vector3.Zero, Join(Drum(new(0, -0.7f, 0), 1.4f, 3.6f, 3.6f, 0.3f, Rgb(0xFF4F8B)), Ring(Vector3.Zero, 3.7f, 0.85f, Gold))),
            two, Turned(new(0, 180, 0), Vector3.Zero, two));
    }

    /// <summary>A golden hoop with wings, to run through.</summary>
    [Model(Triangles = 1200, Far = ModelAttribute.None)]
    public static Figure WingedHoop()
    {
        // The ring is made lying flat and then stood up. The blue boxes are brushes that reach
        // only 1 above and below the middle, and so leave a band at either side.
        var hoop = Paint(Turned(new(90, 0, 0), Vector3.Zero, Ring(Vector3.Zero, 6.4f, 0.9f, Gold)), Pair(Box(new(4.6f, 0, 0), new(4, 1, 3), 0, Rgb(0x35A9F0))));
        // Three feathers fan out from one root, with tips at (11.5, 5.4), (10.7, 3.2) and (9.9,
        // 1). The part's pivot at 6.6 is close to that root, so the wing beats from the hoop.
        var wing = new Part("Arm", new(6.6f, 1, 0), Blend(0.3f, [.. Enumerable.Range(0, 3).Select(i =>
            Limb(new(6.8f, 1, 0), new(11.5f - i * 0.8f, 5.4f - i * 2.2f, 0), 0.6f, 1.05f, White))]));
        return new(new Part("Hoop", Vector3.Zero, hoop, Part.Both(wing)))
        {
            // Two poses are enough for a beat of 0.7 seconds: wings at 20, then at -18 with the
            // hoop lifted by 0.7 half way through. As the motion loops, it runs back to the first
            // pose.
            Motions = [new("Idle", 0.7f, (0, new Pose().Spread("Arm", 20)), (0.35f, new Pose().Spread("Arm", -18).Lift("Hoop", 0.7f)))
                { Loops = true, Sinks = true }],
        };
    }

    /// <summary>A mat with three arrows that point down the road.</summary>
    [Model(Triangles = 700, Far = ModelAttribute.None)]
    public static Shape DashStrip() => Join([
        Box(new(0, 0.1f, 0), new(6.4f, 0.5f, 13), 0.4f, Rgb(0x14A7E8)),
        .. ((float[])[-8, 0, 8]).Select(z => Pair(Limb(new(0, 0.6f, z + 2.8f), new(4.2f, 0.6f, z - 2.4f), 1.15f, 1.15f, Rgb(0xFFF06A)))),
    ]);

    /// <summary>A green drum with a star, which throws straight up.</summary>
    [Model(Triangles = 900, Far = ModelAttribute.None)]
    public static Figure Trampoline() => new(new Part("Drum", Vector3.Zero, Join([
        Paint(Drum(new(0, 0, 0), 2.6f, 6, 6, 0.4f, White), Drum(new(0, 1, 0), 3, 4.4f, 4.4f, 0, Mint), Drum(new(0, 1, 0), 3, 2, 2, 0, Gold)),
        Ring(new(0, 2.5f, 0), 6.1f, 0.85f, Gold),
        .. Circle(8, 6.1f).Select(way => Limb(way, way + new Vector3(0, 2, 0), 0.6f, 0.6f, Mint)),
    ])))
    {
        // The drum is pressed in, shoots out and swings back a little, by -0.6, 0.9 and -0.25.
        // Empty poses at both ends let it start from rest and come back to it.
        Motions = [new("Shake", 0.6f, (0, new()), (0.06f, new Pose().Stretch("Drum", -0.6f)), (0.2f, new Pose().Stretch("Drum", 0.9f)),
            (0.38f, new Pose().Stretch("Drum", -0.25f)), (0.6f, new()))],
    };

    /// <summary>
    /// The head is one slanting limb and its twin, which meet at the top of the shaft.
    /// </summary>
    [Model(Triangles = 300, Far = ModelAttribute.None)]
    public static Shape UpArrow() => Blend(0.2f, Limb(new(0, -2.4f, 0), new(0, 2.4f, 0), 0.95f, 0.95f, Mint),
        Pair(Limb(new(0, 2.6f, 0), new(2.3f, 0.2f, 0), 0.95f, 0.9f, Mint)));

    /// <summary>A golden acorn: whoever eats it grows as an oak does.</summary>
    [Model(Triangles = 700, Far = ModelAttribute.None)]
    public static Shape GoldenAcorn() => Join(
        Faded(Blend(0.8f, Ball(new(0, -0.6f, 0), new(2.9f, 3.2f, 2.9f), Gold), Sphere(new(0, -3.5f, 0), 0.6f, Gold)), Amber, Rgb(0xFFE97A)),
        Blend(0.4f, Ball(new(0, 1.6f, 0), new(3.4f, 1.6f, 3.4f), Rgb(0xA5612C)), Limb(new(0, 2.6f, 0), new(0.5f, 4.4f, 0), 0.55f, 0.4f, Rgb(0xA5612C))),
        Turned(new(0, 0, 30), new(0.5f, 3.8f, 0), Ball(new(2.4f, 3.8f, 0), new(2, 0.4f, 1.1f), Mint)));

    /// <summary>A purple box that brims with coins.</summary>
    [Model(Triangles = 1200, Far = ModelAttribute.None)]
    public static Shape CoinCrate() => Join([
        Paint(Box(new(0, 3.6f, 0), new(4.8f, 3.6f, 3.8f), 0.8f, Rgb(0x9A4FE0)), Pair(Box(new(3.6f, 3, 0), new(0.55f, 6, 6), 0, Gold)),
            Box(new(0, 7, 0), new(6, 0.8f, 6), 0, Amber)),
        Coin(new(0, 3.4f, -3.8f), new(90, 0, 0), 2.2f, Gold), Coin(new(0, 3.4f, 3.8f), new(90, 0, 0), 2.2f, Gold),
        .. Circle(6, 2.2f).Select((way, i) => Coin(way + new Vector3(0, 7.7f, 0), new(55, i * 60, 0), 1.7f, Rgb(0xFFDE4D))),
        Coin(new(0, 9.4f, 0), new(80, 0, 10), 1.9f, Rgb(0xFFE97A)),
    ]);

    /// <summary>
    /// The drum is lowered by half its thickness of 0.7, which puts its middle at the given point.
    /// The coin can then be turned to any angle without leaving its place.
    /// </summary>
    static Shape Coin(Vector3 at, Vector3 angles, float radius, Vector3 colour) =>
        Turned(angles, at, Drum(at - new Vector3(0, 0.35f, 0), 0.7f, radius, radius, 0.25f, colour));
}
