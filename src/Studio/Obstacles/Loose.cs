/*
 * Models the things that move when touched, each as a Figure: named parts together with a motion
 * made of timed poses. Those to be kicked hand a finished Shape to Tumbling, which wraps it in a
 * part called Body. Those that throw the runner build their own part and hand it to Bouncing.
 * Poses find their parts by name, so the names in the parts and in the motions have to match.
 */
using Scamper.Studio.Scenery;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>Things that give way: some fly off, one throws the runner.</summary>
static class Loose
{
    /// <summary>Light enough to be kicked away.</summary>
    [Model(Triangles = 900)]
    public static Figure Crate()
    {
        // Pair doubles the two posts and two rails at x 3.8. The bars run along x and already join
        // both sides, so they are listed outside it, one for each edge at front and back.
        var crate = Join(
            Box(new(0, 4.2f, 0), new(3.9f, 3.9f, 3.9f), 0.3f, PaleWood),
            Pair(Join(Post(3.8f), Post(-3.8f), Side(0.7f), Side(7.7f))),
            Bar(0.7f, 3.8f), Bar(7.7f, 3.8f), Bar(0.7f, -3.8f), Bar(7.7f, -3.8f),
            Blend(0.3f, Sphere(new(-0.65f, 4.1f, 3.8f), 1.45f, Red), Sphere(new(0.65f, 4.1f, 3.8f), 1.45f, Red)),
            Limb(new(0, 5.2f, 4.2f), new(0.5f, 6.2f, 4.2f), 0.25f, 0.2f, Rgb(0x4E9A3A)));
        return Tumbling(crate);

        static Shape Post(float z) => Box(new(3.8f, 4.2f, z), new(0.75f, 4.2f, 0.75f), 0.1f, Wood);

        static Shape Side(float y) => Box(new(3.8f, y, 0), new(0.7f, 0.7f, 3.8f), 0.1f, Wood);

        static Shape Bar(float y, float z) => Box(new(0, y, z), new(3.8f, 0.7f, 0.7f), 0.1f, Wood);
    }

    /// <summary>It has rolled away from the beach.</summary>
    [Model(Triangles = 800, Far = 500)]
    public static Figure BeachBall()
    {
        // The middle must stay on the axis x 0, z 0, because the formula in Wedge measures from
        // there without subtracting it.
        var middle = new Vector3(0, 4.3f, 0);
        Vector3[] colours = [Yellow, Rgb(0x2FB573), Rgb(0xFF8A2B)];
        // Wedges at 0, 120 and 240 degrees colour three sixths and leave white ones between. A
        // wedge is where z is at least 0 and 0.866 x is at least 0.5 z, so from 0 to 60 degrees
        // off the x axis. The tilt comes last, so that it carries the whole pattern along.
        return Tumbling(Turned(new(28, 0, 24), middle, Paint(Sphere(middle, 4.3f, White),
            [.. colours.Index().Select(wedge => Wedge(wedge.Index * 120, wedge.Item)), Ball(new(0, 8.6f, 0), new(1.2f, 0.9f, 1.2f), Yellow)])));

        // A sixth of the ball, as of an orange.
        Shape Wedge(float turn, Vector3 colour) => Turned(new(0, turn, 0), middle, new Shape(new(middle - new Vector3(6), middle + new Vector3(6)), p =>
            new(MathF.Max(-p.Z, p.Z * 0.5f - p.X * 0.866f), colour)));
    }

    /// <summary>From somebody who is bad at parcels.</summary>
    [Model(Triangles = 900, Far = 480)]
    public static Figure Present()
    {
        Vector3 paper = Rgb(0x2FA36B), star = Rgb(0x9BE0B8);
        // The ribbons are brushes that reach 6 where the box ends at 4, so they wrap all its
        // faces. The stars' balls straddle z 4 and mark the front alone.
        return Tumbling(Join(
            Paint(Box(new(0, 3.9f, 0), new(4, 3.9f, 4), 0.4f, paper), Pair(Ball(new(2.3f, 5.6f, 4), new(0.7f, 0.7f, 1), star)),
                Pair(Ball(new(2.3f, 2.2f, 4), new(0.7f, 0.7f, 1), star)), Box(new(0, 4, 0), new(0.85f, 6, 6), 0, Yellow),
                Box(new(0, 4, 0), new(6, 6, 0.85f), 0, Yellow)),
            Pair(Turned(new(0, 0, 30), new(0, 8, 0), Stretched(new(1, 1, 0.8f), Vector3.Zero, Ball(new(1.8f, 8.2f, 0), new(1.8f, 1.1f, 1.2f), Yellow)))),
            Sphere(new(0, 8.2f, 0), 0.8f, Yellow)));
    }

    /// <summary>A mushroom with a spring in its stalk.</summary>
    [Model(Triangles = 1100)]
    public static Figure BouncePad()
    {
        Vector3 purple = Rgb(0x9A4FE0);
        var spring = Join([.. Enumerable.Range(0, 3).Select(i => Ring(new(0, 0.6f + i * 1.15f, 0), 3.2f - i * 0.3f, 0.55f, Yellow))]);
        // Bouncing stretches the part called Spring, so the name is fixed. The hat is a child of
        // that part, which ties it to the spring's movement.
        return Bouncing(new Part("Spring", Vector3.Zero, spring, new Part("Hat", new(0, 3.4f, 0), Mushrooms.Hat(new(0, 3.4f, 0), 6.6f, 3, purple))));
    }

    /// <summary>Blackberry jelly, set very firmly by the frost.</summary>
    [Model(Triangles = 1000, Far = 350)]
    public static Figure Jelly()
    {
        Vector3 low = Rgb(0x6A2FC0), high = Rgb(0xB983F5);
        // Plate, jelly, cream and cherry form a single part, so they squash and stretch as one.
        // The eight ribs lean inwards, from 4.07 off the middle at the foot to 2.59 at the top.
        return Bouncing(new Part("Spring", Vector3.Zero, Join(
            Drum(Vector3.Zero, 0.8f, 6.9f, 6.9f, 0.3f, Yellow),
            Faded(Blend(1, [.. Circle(8, 3.7f).Select(way => Limb(way * 1.1f + new Vector3(0, 1.4f, 0), way * 0.7f + new Vector3(0, 4.2f, 0), 2, 1.5f, low))]),
                low, high),
            Blend(0.5f, Ball(new(0, 5.9f, 0), new(3.2f, 1, 3.2f), White), Ball(new(0, 6.7f, 0), new(1.7f, 0.8f, 1.7f), White)),
            Sphere(new(0, 8, 0), 1.1f, Red))));
    }

    /// <summary>A thing that gives way below a foot and throws it up.</summary>
    public static Figure Bouncing(Part spring) => new(spring)
    {
        Motions =
        [
            new("Bounce", 0.7f,
                (0, new Pose()),
                (0.06f, new Pose().Stretch("Spring", -0.5f)),
                (0.2f, new Pose().Stretch("Spring", 0.6f)),
                (0.36f, new Pose().Stretch("Spring", -0.2f)),
                (0.52f, new Pose().Stretch("Spring", 0.1f)),
                (0.7f, new Pose())),
        ],
    };

    /// <summary>A thing that turns over and over once it has been kicked.</summary>
    static Figure Tumbling(Shape thing) => new(new Part("Body", new(0, 4.2f, 0), thing))
    {
        // Seven poses 0.2 apart end at 6 * 0.2 = 1.2, the length of the motion; change one and the
        // other must follow. The last pose is a nod of -660 and a tilt of 210 degrees, so the
        // thing does not come back to rest as a bounce does.
        Motions = [new("Tumble", 1.2f,
            [.. Enumerable.Range(0, 7).Select(i => (i * 0.2f, new Pose().Nod("Body", i * -110).Tilt("Body", i * 35)))]) { Sinks = true }],
    };
}
