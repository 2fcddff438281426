/*
 * Models of a watermill, its wheel, a sailboat, ducks, a sheep and a balloon, put together from
 * rounded primitives. Parts that should flow into one another go through Blend, parts that keep
 * their own edge and colour go into Join, and Cut takes one solid out of another. Ducks and
 * Sailboat hand their repeated pieces to Duck and Sail. Sail writes its own field, which answers a
 * point with a distance and a colour. The sheep alone is a Figure, as its head moves apart from
 * its body.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What lives and works by the water, and a guest from above. Fronts look along +z.</summary>
static class Waterside
{
    static readonly Vector3 Timber = Rgb(0x8A5433), PaleWood = Rgb(0xE0AC6E), Cream = Rgb(0xFFF1D6), Stone = Rgb(0xB9B3A8), White = Rgb(0xFFFDF6),
        Red = Rgb(0xE5484D), Dark = Rgb(0x2B2440);

    /// <summary>The mill by the brook. Its wheel hangs at its right side.</summary>
    [Model(Triangles = 1200)]
    public static Shape Watermill() => Join(
        Box(new(0, 5, 0), new(13, 6, 11), 1.2f, Stone),
        Paint(Box(new(0, 17, 0), new(13, 8, 11), 1, Cream),
            Box(new(0, 10.5f, 11), new(20, 1.2f, 3), 0, Timber), Box(new(-12.4f, 17, 11), new(1, 20, 3), 0, Timber),
            Box(new(12.4f, 17, 11), new(1, 20, 3), 0, Timber)),
        Faded(Blend(2, Turned(new(38, 0, 0), new(0, 27, 5.5f), Box(new(0, 27, 5.5f), new(16.5f, 1.6f, 9.6f), 1.2f, Rgb(0x4F86C6))),
            Turned(new(-38, 0, 0), new(0, 27, -5.5f), Box(new(0, 27, -5.5f), new(16.5f, 1.6f, 9.6f), 1.2f, Rgb(0x4F86C6)))),
            Rgb(0x3A6BA8), Rgb(0x86B7EA)),
        Box(new(0, 5, 11), new(3.4f, 5, 0.8f), 0.4f, Timber), Pair(Box(new(7.4f, 17.6f, 11), new(2.6f, 2.8f, 0.8f), 0.4f, Rgb(0x8FD3F2))),
        Turned(new(0, 0, 90), new(15, 11, 0), Drum(new(15, 6, 0), 9, 1.2f, 1.2f, 0.3f, Timber)));

    /// <summary>A wheel with ten paddles, around the x axis.</summary>
    [Model(Triangles = 1000, Far = 500)]
    public static Shape WaterWheel() => Turned(new(0, 0, 90), Vector3.Zero, Join([
        Cut(Drum(new(0, -2.6f, 0), 5.2f, 11.6f, 11.6f, 0.3f, Timber), Drum(new(0, -6, 0), 12, 9.2f, 9.2f, 0, Timber)),
        Drum(new(0, -3, 0), 6, 1.8f, 1.8f, 0.4f, Timber),
        .. Enumerable.Range(0, 5).Select(i => Turned(new(0, i * 36, 0), Vector3.Zero, Box(Vector3.Zero, new(13, 0.7f, 0.7f), 0.2f, PaleWood))),
        .. Enumerable.Range(0, 10).Select(i => Turned(new(0, i * 36, 0), Vector3.Zero, Box(new(12.4f, 0, 0), new(1.9f, 2.5f, 0.5f), 0.2f, PaleWood))),
    ]));

    /// <summary>A little boat under sail.</summary>
    [Model(Triangles = 700)]
    public static Shape Sailboat() => Join(
        Cut(Blend(1.5f, Ball(new(0, 2, 0), new(4.6f, 4.2f, 11), Red)), Box(new(0, 8, 0), new(20, 4.6f, 20), 0, PaleWood)),
        Box(new(0, 3.3f, 0), new(3.4f, 0.4f, 6.6f), 0.3f, PaleWood),
        Limb(new(0, 2, 1), new(0, 27, 1), 0.6f, 0.45f, Timber),
        Sail(1, -8.6f, White), Sail(-1, 8, Rgb(0xFFD873)),
        Box(new(0, 27.6f, -0.8f), new(0.2f, 1.1f, 1.9f), 0.1f, Red));

    /// <summary>Mother, and two that keep up.</summary>
    [Model(Triangles = 900)]
    public static Shape Ducks() => Join(Duck(Vector3.Zero, 1, White), Duck(new(-3.6f, 0, -5.4f), 0.55f, Rgb(0xFFE066)),
        Duck(new(2.6f, 0, -6.2f), 0.55f, Rgb(0xFFE066)));

    /// <summary>All wool. It grazes, and looks up now and then.</summary>
    [Model(Triangles = 900)]
    public static Figure Sheep()
    {
        // Head and body are modelled in the same coordinates, so the point given with the head,
        // (0, 8.4, 4), lies at the neck, just inside the wool. Move it together with the head's
        // shapes.
        Vector3 wool = Rgb(0xFFF8EA), face = Rgb(0x54485C);
        return new(new Part("Body", new(0, 4, 0), Join(
                Blend(0.9f, Ball(new(0, 7, 0), new(3.6f, 3.4f, 4.6f), wool), Pair(Sphere(new(2, 7.6f, 2.4f), 2.1f, wool)),
                    Pair(Sphere(new(2, 7.6f, -2.4f), 2.1f, wool)), Sphere(new(0, 9.3f, 0.4f), 2.3f, wool), Sphere(new(0, 7, -4.4f), 1.6f, wool)),
                Pair(Limb(new(1.8f, 4.6f, 2.6f), new(1.8f, 0.6f, 2.6f), 0.8f, 0.7f, face)),
                Pair(Limb(new(1.8f, 4.6f, -2.6f), new(1.8f, 0.6f, -2.6f), 0.8f, 0.7f, face))),
            new Part("Head", new(0, 8.4f, 4), Join(
                Blend(0.5f, Ball(new(0, 8.6f, 6), new(1.6f, 1.7f, 2.2f), face), Pair(Limb(new(1.2f, 9.4f, 5), new(3.2f, 8.8f, 4.8f), 0.6f, 0.45f, face))),
                Sphere(new(0, 10.2f, 5), 1.7f, wool), Pair(Sphere(new(0.95f, 9.1f, 7.5f), 0.42f, White)), Pair(Sphere(new(0.98f, 9.1f, 7.85f), 0.22f, Dark))))))
        {
            // Each key pairs a time with a pose, and the name in the pose must be that of the part
            // above. Nods of 50 to 60 keep the muzzle down to crop; from 2.8 to 4.6 the head is up
            // and looks to either side. The last nod of 48 leads back to the first key's 58 as the
            // motion loops.
            Motions =
            [
                new("Graze", 6,
                    (0, new Pose().Nod("Head", 58)), (0.5f, new Pose().Nod("Head", 50)), (1, new Pose().Nod("Head", 60)), (1.5f, new Pose().Nod("Head", 50)),
                    (2, new Pose().Nod("Head", 60)),
                    (2.8f, new Pose().Nod("Head", -6)), (3.6f, new Pose().Nod("Head", -4).Twist("Head", 24)),
                    (4.6f, new Pose().Nod("Head", -4).Twist("Head", -22)), (5.4f, new Pose().Nod("Head", 48))) { Loops = true },
            ],
        };
    }

    /// <summary>A balloon with its basket, as high as three trees.</summary>
    [Model(Triangles = 1300, Far = 700)]
    public static Shape Balloon()
    {
        // The ball spans 35 to 89 in height and the cone below it 26 to 44, so they overlap and
        // Blend hides the seam. The stripes are painted on the blended whole, which lets them run
        // around it unbroken.
        var envelope = Blend(6, Ball(new(0, 62, 0), new(26, 27, 26), Red), Drum(new(0, 26, 0), 18, 6, 17, 2, Red));
        return Join(
            Paint(envelope, Box(new(0, 62, 0), new(60, 5, 60), 0, White), Box(new(0, 45, 0), new(60, 3, 60), 0, Rgb(0xFFC93C)),
                Box(new(0, 79, 0), new(60, 3, 60), 0, Rgb(0xFFC93C))),
            Drum(new(0, 6, 0), 8, 5, 5.8f, 0.9f, PaleWood), Ring(new(0, 14, 0), 5.8f, 0.8f, Timber),
            Pair(Limb(new(4.6f, 14, 3), new(5, 27, 3.4f), 0.35f, 0.35f, Timber)), Pair(Limb(new(4.6f, 14, -3), new(5, 27, -3.4f), 0.35f, 0.35f, Timber)));
    }

    /// <summary>
    /// The duck is built at full size around the origin, looking along +z, then scaled, then moved.
    /// Scaling last would shrink its distance from the mother as well.
    /// </summary>
    static Shape Duck(Vector3 at, float size, Vector3 colour) => Moved(at, Scaled(size, Join(
        Blend(0.8f, Ball(new(0, 1.8f, 0), new(2.4f, 2, 3.4f), colour), Limb(new(0, 2.6f, 2), new(0, 5, 2.6f), 1.1f, 1, colour),
            Sphere(new(0, 5.6f, 2.8f), 1.5f, colour), Limb(new(0, 2.4f, -2.6f), new(0, 3.6f, -4.2f), 1, 0.3f, colour)),
        Ball(new(0, 5.3f, 4.6f), new(0.8f, 0.35f, 1), Rgb(0xFF9A2B)), Pair(Sphere(new(0.9f, 6, 3.8f), 0.3f, Dark)))));

    /// <summary>A three-cornered sail before or behind the mast.</summary>
    static Shape Sail(float side, float boom, Vector3 colour) => new(new(new(-0.6f, 5, MathF.Min(1, boom) - 1), new(0.6f, 26, MathF.Max(1, boom) + 1)), p =>
    {
        // Distance from the mast, which stands at z = 1, counted positive towards the sail. So
        // side must be 1 for a boom behind the mast and -1 for one before it.
        var along = (p.Z - 1) * -side;
        // Length of the foot of the sail: 9.6 for a boom at -8.6, 7 for one at 8. A boom at 1
        // would divide by zero below.
        var reach = MathF.Abs(boom - 1);
        // Zero on the slanting edge, from the boom's end at height 6 up to the mast at height 25,
        // and negative below it. The 9 brings the fraction back to about a length: at a reach of
        // 9.6 the slope is about 1.05.
        var edge = (along / reach + (p.Y - 6) / 19 - 1) * 9;
        // The largest value wins, so a point is inside when it lies within every limit: under the
        // edge, within 0.35 of the middle, 0.9 clear of the mast and above 6. For the rear sail
        // (0, 10, -3) gives -3.4, -0.35, -3.1 and -4, hence -0.35. The box above must keep
        // enclosing these limits.
        return new(MathF.Max(MathF.Max(edge, MathF.Abs(p.X) - 0.35f), MathF.Max(0.9f - along, 6 - p.Y)), colour);
    });
}
