using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Mounts;

/// <summary>What carries a flying runner. He has his usual place in each: his feet are at the origin.</summary>
static class Flyers
{
    static readonly Vector3 Red = Rgb(0xF0483E), Yellow = Rgb(0xFFD23A), Blue = Rgb(0x35A9F0), Cream = Rgb(0xFFF6E0), Wood = Rgb(0xB97A48),
        Brass = Rgb(0xF2B23C), Purple = Rgb(0x8A4FD8), Steel = Rgb(0x596175);

    /// <summary>A striped wing just above his head, a handlebar whose long grips suit arms of any length, and a tail of bows.</summary>
    [Model(Triangles = 2000, Far = ModelAttribute.None)]
    public static Figure Kite()
    {
        var wing = Paint(Pair(Wing()), Stripe(1.6f, Yellow), Stripe(4.8f, Blue), Stripe(6.4f, Cream));
        var frame = Join(
            Limb(new(0, 15.6f, 6.4f), new(0, 15.4f, -3.2f), 0.3f, 0.3f, Wood), Pair(Limb(new(0, 15.6f, 6.2f), new(8.2f, 14.2f, -2.2f), 0.32f, 0.26f, Wood)),
            Sphere(new(0, 15.6f, 6.6f), 0.6f, Yellow));
        var handlebar = Pair(Join(
            Rope(0.24f, Wood, new(0, 14.9f, 1.2f), new(2.6f, 13.4f, 1), new(3.6f, 11.4f, 0.8f)),
            Limb(new(3.6f, 11.6f, 0.8f), new(3.6f, 4.2f, 0.7f), 0.36f, 0.36f, Red), Sphere(new(3.6f, 3.9f, 0.7f), 0.55f, Yellow)));
        var kite = new Part("Kite", new(0, 12, 0), Join(wing, frame),
            new Part("Handlebar", new(0, 14, 1), handlebar, new Part("bashou001", Vector3.Zero, null)));
        var fallOff = new Motion("FallOff", 2.6f,
            (0, new()), (0.5f, new Pose().Nod("Kite", -14).Tilt("Kite", 8)), (1, new Pose().Nod("Kite", -8).Tilt("Kite", -10)),
            (1.6f, new Pose().Nod("Kite", -18).Tilt("Kite", 8)), (2.6f, new Pose().Nod("Kite", -10)));
        return Flying(kite with { Parts = [.. kite.Parts, .. Part.Both(Streamer())] }, kite.Joint, fallOff);

        static Shape Wing() => new(new(new(-0.5f, 13, -4), new(9.5f, 16.5f, 7.5f)), p =>
        {
            var outline = MathF.Max((p.X + p.Z - 6.4f) * 0.7f, -p.Z - 2.6f + 1.1f * MathF.Sin(p.X * 0.37f));
            return new(MathF.Max(outline, MathF.Abs(p.Y - 15.3f + 0.02f * p.X * p.X) - 0.26f), Red);
        });

        static Shape Stripe(float x, Vector3 colour) => Pair(Box(new(x + 0.8f, 15, 0), new(0.8f, 4, 10), 0, colour));

        static Part Streamer() => new("Streamer", new(8.2f, 14.1f, -2.2f), Limb(new(8.2f, 14.1f, -2.2f), new(8.2f, 13.6f, -5.4f), 0.2f, 0.2f, Cream),
            new Part("Bow", new(8.2f, 13.6f, -5.4f),
                Join(Limb(new(8.2f, 13.6f, -5.4f), new(8.2f, 13.2f, -8.6f), 0.2f, 0.2f, Cream), Bow(13.6f, -5.4f), Bow(13.2f, -8.6f)))
            {
                Loose = 2.5f,
            })
        { Loose = 3 };

        static Shape Bow(float y, float z) => Blend(0.1f, Limb(new(8.2f, y, z), new(9.1f, y, z), 0.2f, 0.5f, Yellow),
            Limb(new(8.2f, y, z), new(7.3f, y, z), 0.2f, 0.5f, Yellow));
    }

    /// <summary>One of Sawrick's machines: a rocket with a scooter's deck and handlebar.</summary>
    [Model(Triangles = 2400, Far = ModelAttribute.None)]
    public static Figure RocketScooter()
    {
        var hull = Paint(
            Blend(1.5f, Limb(new(0, -3.2f, -6), new(0, -3.2f, 4), 2.6f, 3.1f, Purple), Limb(new(0, -3.2f, 4), new(0, -3, 11), 3.1f, 0.5f, Purple)),
            Box(new(0, -3, 11), new(6, 6, 4), 0, Red), Box(new(0, -3, 6.6f), new(6, 6, 0.45f), 0, Brass), Box(new(0, -3, -4.6f), new(6, 6, 0.45f), 0, Brass));
        var wings = Pair(Join(
            Turned(new(0, 22, 8), new(2, -3, -2), Ball(new(5.6f, -3, -2), new(4.8f, 0.5f, 2.6f), Cream)),
            Limb(new(9.2f, -2.1f, -2.4f), new(9.2f, -2.1f, -6.6f), 0.8f, 1.2f, Red)));
        var parts = Join(
            hull, wings, Box(new(0, -0.35f, -0.4f), new(2.6f, 0.4f, 3.4f), 0.3f, Wood),
            Turned(new(90, 0, 0), new(0, -3.2f, -7), Drum(new(0, -6, -7), 3, 2.7f, 1.7f, 0.3f, Steel)),
            Limb(new(0, -0.6f, 4.6f), new(0, 5.3f, 3), 0.62f, 0.5f, Brass), Limb(new(-2, 5.3f, 2.8f), new(2, 5.3f, 2.8f), 0.45f, 0.45f, Brass),
            Pair(Limb(new(1.8f, 5.3f, 2.8f), new(3.8f, 5.3f, 2.5f), 0.55f, 0.55f, Red)));
        var fallOff = new Motion("FallOff", 1.6f, (0, new()), (1.6f, new Pose().Nod("Rocket", -30).Move("Rocket", 0, 10, 20)));
        return Flying(new("Rocket", new(0, -2, 0), parts, new Part("bashou", Vector3.Zero, null)), new(0, -2, 0), fallOff);
    }

    /// <summary>A golden cloud with a curl behind. The game seats the role far aside from the
    /// part's joint, so the joint lies as far to the other side.</summary>
    [Model(Triangles = 1500, Far = ModelAttribute.None)]
    public static Figure Nimbus()
    {
        var joint = new Vector3(11.85f, -0.42f, -5.33f);
        var puffs = Blend(0.7f, [
            Ball(new(0, -1.9f, 0), new(5, 2.1f, 6), Cream),
            .. Circle(8, 4.8f).Select((way, i) => Sphere(way * new Vector3(1, 1, 1.15f) - new Vector3(0, 1.6f, 0), 2.1f + i % 2 * 0.6f, Cream)),
            Limb(new(0, -1.6f, -6), new(1, -0.6f, -11), 2, 1.1f, Cream), Limb(new(1, -0.6f, -11), new(-0.4f, 1, -13.5f), 1.1f, 0.5f, Cream),
        ]);
        var fallOff = new Motion("FallOff", 1.6f, (0, new()), (1.6f, new Pose().Move("yun_01", 0, 12, -10)));
        return Flying(new("yun_01", joint, Faded(puffs, Rgb(0xFFB43C), Rgb(0xFFF9DC))), Vector3.Zero, fallOff);
    }

    /// <param name="pivot">The point that it banks about.</param>
    static Figure Flying(Part mount, Vector3 pivot, Motion fallOff)
    {
        return new(mount)
        {
            Motions =
            [
                new("Fly", 1.6f, (0, new()), (0.4f, Banked(3).Lift(mount.Name, 0.5f)), (0.8f, new()), (1.2f, Banked(-3).Lift(mount.Name, 0.5f)))
                {
                    Loops = true, Sinks = true, Wind = 0.5f,
                },
                Bank("FlyLeft", -22), Bank("FlyRight", 22), fallOff with { Sinks = true, Wind = 0.5f },
            ],
        };

        Motion Bank(string name, int degrees) => new(name, 0.55f, (0, new()), (0.15f, Banked(degrees)), (0.4f, Banked(-degrees / 6)), (0.55f, new()))
        {
            Sinks = true, Wind = 0.5f,
        };

        Pose Banked(int degrees)
        {
            var moved = Maths.Euler(0, 0, -degrees).Turn(mount.Joint - pivot) - (mount.Joint - pivot);
            return new Pose().Tilt(mount.Name, degrees).Move(mount.Name, moved.X, moved.Y, 0);
        }
    }
}
