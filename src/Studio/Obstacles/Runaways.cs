/*
 * Builds three moving Figures, a cart, a bathtub and a sledge, that share their lamps and their
 * rolling motion. Each has a Body as the root of its parts; cart and tub hang the two parts from
 * Wheels on it, tub and sledge a Rider with a pair of limbs. Roll makes the common keys and asks a
 * function for the rider's pose at each of them. The names given to parts and those used in the
 * poses must agree, since nothing else ties them together.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>Things that come along the road towards the runner, with two lamps to be seen by.</summary>
static class Runaways
{
    /// <summary>Loaded with pumpkins and coming this way.</summary>
    [Model(Triangles = 1450)]
    public static Figure Cart()
    {
        var box = Join(
            Box(new(0, 6.4f, 0), new(5.6f, 2.9f, 6.8f), 0.2f, Red),
            Box(new(0, 8.9f, 0), new(6, 0.7f, 7.2f), 0.15f, Yellow),
            Lamps(3.6f, 6.2f, 7),
            Pumpkin(new(-2.7f, 10.4f, 3.2f), 3), Pumpkin(new(2.8f, 10.2f, 2.6f), 2.8f), Pumpkin(new(0.1f, 11.4f, -2.2f), 4.2f));
        // Wheels puts the axles at z = 4.4 and -4.4, under the box that is 6.8 long to each end.
        return new(new Part("Body", Vector3.Zero, box, Wheels(4.4f)))
        {
            // Nobody rides here, so each key starts from an empty pose and Roll adds only the
            // wheels and the bumps.
            Motions = [Roll(_ => new())],
        };

        // Size is the outer radius: the ribs lie 0.45 of it from the middle and are 0.55 of it
        // wide. At a size of 4.2 that is 1.89 + 2.31.
        static Shape Pumpkin(Vector3 at, float size)
        {
            Vector3 orange = Rgb(0xFF8A1F);
            return Join(
                Blend(size * 0.12f, [.. Circle(6, size * 0.45f).Select(way => Ball(at + way, new(size * 0.55f, size * 0.72f, size * 0.55f), orange))]),
                Limb(at + new Vector3(0, size * 0.6f, 0), at + new Vector3(size * 0.15f, size * 0.95f, 0), size * 0.14f, size * 0.1f, Rgb(0x4E9A3A)));
        }
    }

    /// <summary>A pig who wanted a quiet bath.</summary>
    [Model(Triangles = 1450, Far = 480)]
    public static Figure Bathtub()
    {
        Vector3 tub = Rgb(0xFF6F61), foam = Rgb(0xE8F7FF);
        // The box cuts the ball off at 13 - 4.4 = 8.6, and the white rim at 8.7 covers the edge.
        // The rim is a round ring stretched by 1.24 along z, because the tub is 7.2 long and 5.8
        // wide. Foam hides the flat cut.
        var bath = Join(
            Cut(Blend(0.8f, Ball(new(0, 7, 0), new(5.8f, 5, 7.2f), tub)), Box(new(0, 13, 0), new(9, 4.4f, 9), 0, White)),
            Stretched(new(1, 1, 1.24f), new(0, 8.7f, 0), Ring(new(0, 8.7f, 0), 5.5f, 0.7f, White)),
            Blend(1, Ball(new(0, 8.8f, 0), new(5, 1.3f, 6), foam), Sphere(new(-2.8f, 10, 3.6f), 1.7f, foam), Sphere(new(2.9f, 9.8f, 3.4f), 1.9f, foam),
                Sphere(new(0.2f, 9.8f, 4.6f), 1.5f, foam)),
            Lamps(2.8f, 5.8f, 7), Limb(new(0, 7.6f, 7.6f), new(0, 10.4f, 7.6f), 0.5f, 0.5f, Yellow),
            Limb(new(0, 10.4f, 7.6f), new(0, 9.8f, 5.8f), 0.5f, 0.45f, Yellow));
        // The pig is written in the same coordinates as the tub, not from its own pivot. Its belly
        // reaches down to 7.8, well under the foam, so no gap opens when it tilts.
        var pig = Join(
            Blend(1, Ball(new(0, 11.4f, -1.4f), new(3.4f, 3.6f, 2.8f), Pink), Sphere(new(0, 15.2f, -0.8f), 3.1f, Pink)),
            Ball(new(0, 14.6f, 2.2f), new(1.4f, 1.1f, 0.8f), Rgb(0xFF7F97)), Pair(Sphere(new(0.5f, 14.6f, 2.9f), 0.25f, Dark)),
            Pair(Ball(new(1.3f, 16, 1.7f), new(0.8f, 1, 0.5f), White)), Pair(Sphere(new(1.2f, 15.9f, 2.2f), 0.4f, Dark)),
            Ball(new(0, 12.9f, 1.9f), new(0.8f, 0.7f, 0.6f), Dark),
            Ball(new(0, 18, -1), new(3.2f, 2, 3), Rgb(0x8BD0FF)), Ring(new(0, 17, -0.9f), 2.8f, 0.55f, White));
        // The pivot is the point where the limb begins, so the arm swings from the shoulder. Move
        // one and the other must follow.
        var arm = new Part("Arm", new(3, 12.6f, -1),
            Blend(0.3f, Limb(new(3, 12.6f, -1), new(6.2f, 14.8f, 0), 1.1f, 0.8f, Pink), Sphere(new(6.4f, 15, 0), 1, Pink)));
        return new(new Part("Body", Vector3.Zero, bath, [.. Wheels(4.6f), new("Rider", new(0, 9, -1), pig, Part.Both(arm))]))
        {
            // Arms fly up at keys 1 and 3, while the tilt goes 0, 5, 0, -5, 0: one sway to each
            // side for one turn of the wheels.
            Motions = [Roll(i => new Pose().Spread("Arm", i % 2 * 35).Tilt("Rider", i is 1 ? 5 : i is 3 ? -5 : 0))],
        };
    }

    /// <summary>A penguin who has found out that a sledge has no brake.</summary>
    [Model(Triangles = 1450, Far = 480)]
    public static Figure Sledge()
    {
        Vector3 coat = Rgb(0x34405E), beak = Rgb(0xFF9A2B);
        // The runners lie at 0.8 with a rope of 0.75, so they just clear the road. The struts end
        // at 3.8, inside the seat that begins at 3.6.
        var sledge = Join(
            Pair(Rope(0.75f, Red, new(4.8f, 0.8f, -7), new(4.8f, 0.8f, 4.6f), new(4.8f, 2.2f, 7), new(4.8f, 5, 7.4f))),
            Pair(Limb(new(4.8f, 1, 3.4f), new(4.4f, 3.8f, 3.4f), 0.55f, 0.55f, Wood)), Pair(Limb(new(4.8f, 1, -4), new(4.4f, 3.8f, -4), 0.55f, 0.55f, Wood)),
            Box(new(0, 4.2f, -0.8f), new(5.4f, 0.6f, 6.4f), 0.3f, PaleWood), Limb(new(-4.8f, 5, 7.2f), new(4.8f, 5, 7.2f), 0.6f, 0.6f, Red),
            Lamps(3.2f, 5, 7.2f));
        // Belly and face are only painted on the coat. The two face patches reach 0.3 past the
        // middle and so meet as one.
        var penguin = Join(
            Paint(Blend(1, Ball(new(0, 8.6f, -1), new(4, 4.6f, 3.6f), coat), Sphere(new(0, 14, -0.4f), 3.4f, coat)),
                Ball(new(0, 8, 2.2f), new(3, 3.9f, 2.6f), White), Pair(Ball(new(1.2f, 13.8f, 2.6f), new(1.5f, 1.9f, 1.6f), White))),
            Pair(Sphere(new(1.3f, 14.6f, 2.6f), 0.6f, Dark)), Ball(new(0, 13.4f, 3.2f), new(1, 0.5f, 1.3f), beak),
            Ball(new(0, 12.3f, 2.9f), new(0.8f, 0.5f, 0.9f), beak),
            Pair(Ball(new(2.4f, 5.2f, 3.6f), new(1.5f, 0.8f, 2), beak)),
            Ring(new(0, 11.2f, -0.6f), 2.9f, 0.8f, Yellow), Limb(new(-1.6f, 11.4f, -3.4f), new(-2.6f, 13, -8), 0.8f, 0.7f, Yellow),
            Ball(new(0, 16.8f, -0.6f), new(3, 1.9f, 3), Red), Sphere(new(0, 19, -0.8f), 1, White));
        var flipper = new Part("Flipper", new(3.4f, 10.8f, -1), Limb(new(3.4f, 10.8f, -1), new(7, 14, -0.6f), 1.1f, 0.7f, coat));
        // The rider's pivot lies at 4.6, in the seat, so the penguin rocks on it and does not
        // slide off sideways.
        return new(new Part("Body", Vector3.Zero, sledge, new Part("Rider", new(0, 4.6f, -1), penguin, Part.Both(flipper))))
        {
            Motions = [Roll(i => new Pose().Spread("Flipper", i % 2 * 40).Tilt("Rider", i is 1 ? 6 : i is 3 ? -6 : 0))],
        };
    }

    /// <summary>
    /// Calls rider once for each i from 0 to 4 and adds wheels and bump to the pose it gets. Key 3,
    /// for example, is at 0.375 with the wheels at 270 degrees and the body 0.25 up. The rider
    /// should look the same at 0 and 4, as the wheels do, or the motion jumps when it repeats.
    /// </summary>
    static Motion Roll(Func<int, Pose> rider) =>
        new("Roll", 0.5f,
            [.. Enumerable.Range(0, 5).Select(i => (i * 0.125f, rider(i).Nod("WheelFront", i * 90).Nod("WheelBack", i * 90).Lift("Body", i % 2 * 0.25f)))]);

    /// <summary>
    /// Here z is the front of the vehicle. The drums begin 1 behind it, so that they are rooted in
    /// the body, and end 0.5 and 0.8 before it; the smaller white one thus shows in front of the
    /// yellow.
    /// </summary>
    static Shape Lamps(float x, float y, float z)
    {
        return Pair(Join(Lamp(1.35f, 0.5f, Yellow), Lamp(0.9f, 0.8f, White)));

        Shape Lamp(float radius, float front, Vector3 colour) => Turned(new(90, 0, 0), new(x, y, z - 1),
            Drum(new(x, y, z - 1), front + 1, radius, radius, 0, colour));
    }

    /// <summary>
    /// Takes half the distance between the axles. The two names are the ones that Roll turns.
    /// </summary>
    static Part[] Wheels(float z)
    {
        return [Wheel("WheelFront", z), Wheel("WheelBack", -z)];

        static Part Wheel(string name, float z)
        {
            var centre = new Vector3(0, 2.9f, z);
            var wheel = Join(Disc(2.9f, 0.6f, Wood), Plank(new(0.75f, 2.2f, 0.5f)), Plank(new(0.75f, 0.5f, 2.2f)));
            // Both sides go into one part around the axle, so they turn together.
            return new(name, centre, Join(Moved(new(5.9f, 0, 0), wheel), Moved(new(-5.9f, 0, 0), wheel)));

            // The planks are 0.75 thick to each side and the disc 0.6, so the cross stands out on
            // both faces and lets one see the wheel turn.
            Shape Plank(Vector3 half) => Box(centre, half, 0, PaleWood);

            // The drum starts half its thickness under the centre, so the quarter turn around that
            // centre leaves it in the middle of the wheel.
            Shape Disc(float radius, float half, Vector3 colour) =>
                Turned(new(0, 0, 90), centre, Drum(centre - new Vector3(0, half, 0), half * 2, radius, radius, 0, colour));
        }
    }
}
