/*
 * Builds small props near their own origins with their lowest points at about y = 0, so that a
 * template can set them on the floor; only the horse is a Figure with a clip, the others are plain
 * shapes.
 */
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>What the leads have left lying about. The room's template puts each in its place.</summary>
static class Playthings
{
    [Model(Triangles = 1500, Far = ModelAttribute.None)]
    public static Figure RockingHorse()
    {
        // The runner's height grows with the square of i: 0.24 in the middle, which is the rope's
        // own radius and so touches the floor, and 1.14 at the ends, i = -3 and 3.
        var runner = Rope(0.24f, Red, [.. Enumerable.Range(-3, 7).Select(i => new Vector3(1, 0.24f + i * i * 0.1f, i))]);
        var horse = Join(Pair(runner),
            Paint(Blend(0.35f,
                Limb(new(0, 2.7f, -1), new(0, 2.7f, 1), 0.95f, 0.95f, White), Limb(new(0, 3, 1.1f), new(0, 4.7f, 1.7f), 0.7f, 0.6f, White),
                Limb(new(0, 4.9f, 1.7f), new(0, 4.4f, 2.9f), 0.75f, 0.58f, White),
                Pair(Limb(new(0.5f, 2.4f, 1), new(1, 0.7f, 1.7f), 0.4f, 0.3f, White)), Pair(Limb(new(0.5f, 2.4f, -1), new(1, 0.7f, -1.7f), 0.4f, 0.3f, White))),
                Ball(new(0, 3.5f, -0.1f), new(1.5f, 1, 0.8f), Blue)),
            Rope(0.36f, Gold, new(0, 5.6f, 1.8f), new(0, 5.2f, 1.1f), new(0, 4, 0.6f)), Limb(new(0, 3.1f, -1.9f), new(0, 2.1f, -2.6f), 0.28f, 0.45f, Gold),
            Pair(Sphere(new(0.62f, 5, 2.1f), 0.16f, Ink)), Pair(Limb(new(0.4f, 5.4f, 1.5f), new(0.55f, 6, 1.4f), 0.24f, 0.1f, White)));
        return new(new Part("Horse", new(0, 4, 0), horse))
        {
            // The runners nod with the horse about y = 4. At 7 degrees the runner's point one unit
            // from the middle sinks from 0.34 to about 0.245, so the horse seems to roll on the
            // floor; another pivot or curve would lift or sink it.
            Motions = [new("Rock", 2.2f, (0, new Pose().Nod("Horse", 7)), (1.1f, new Pose().Nod("Horse", -7))) { Loops = true, Sinks = true }],
        };
    }

    [Model(Triangles = 800, Far = ModelAttribute.None)]
    public static Shape ToyBlocks() => Join(Block(new(-1, 0.9f, 0), 12, Blue), Block(new(1.05f, 0.9f, 0.2f), -14, Green), Block(new(0, 2.7f, 0.1f), 4, Red));

    [Model(Triangles = 700, Far = ModelAttribute.None)]
    public static Shape SpinningTop() => Join(
        Paint(Blend(0.5f, Ball(new(0, 1.4f, 0), new(1.4f, 0.65f, 1.4f), Purple), Limb(new(0, 1.2f, 0), new(0, 0.12f, 0), 0.7f, 0.12f, Purple)),
            Wardrobe.Stripe(0, 0.3f, Lemon), Wardrobe.Band(1.4f, 0.14f, White)),
        Limb(new(0, 2, 0), new(0, 2.8f, 0), 0.18f, 0.26f, Red));

    /// <summary>
    /// Steps of 103 degrees spread seven leaves almost evenly, 51 or 52 apart, while neighbours in
    /// the list differ in lean: 14, 27, 40, then 14 again. The further a leaf leans, the shorter it
    /// is.
    /// </summary>
    [Model(Triangles = 1000, Far = ModelAttribute.None)]
    public static Shape PotPlant() => Join(
    [
        Drum(Vector3.Zero, 2.8f, 1.3f, 1.8f, 0.2f, Rgb(0xE07B4A)), Ring(new(0, 2.8f, 0), 1.7f, 0.3f, Rgb(0xF0935E)),
        .. Enumerable.Range(0, 7).Select(i => Turned(new(14 + i % 3 * 13, i * 103, 0), new(0, 2.4f, 0),
            Faded(Ball(new(0, 6 - i % 3 * 0.5f, 0), new(0.95f, 3.2f - i % 3 * 0.4f, 0.28f), Green), Pine, Rgb(0x86D94E)))),
    ]);

    static Shape Block(Vector3 centre, float turn, Vector3 colour) =>
        Turned(new(0, turn, 0), centre, Join(Box(centre, new(0.9f), 0.2f, colour), Emblems.Star(centre - new Vector3(0, 0, 0.9f), 0.6f, Cream)));
}
