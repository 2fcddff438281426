using static Scamper.Studio.Hazards.Gear;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Hazards;

/// <summary>What lies, rolls or hangs in the way without a will of its own.</summary>
static class Traps
{
    static Vector3 Stone => Rgb(0x8E7C86);

    /// <summary>Red and white, and low enough to jump over. It rolls at 40 units a second.</summary>
    [Model(Triangles = 1000, Far = 500)]
    public static Figure RollingLog()
    {
        Vector3 middle = new(0, 3.8f, 0);
        var log = Join(
            Roller(middle, 3.5f, 6.6f, 0.5f, PaleWood), Roller(middle, 3.7f, 5.8f, 0.4f, Red), Pair(Roller(middle with { X = 2.6f }, 3.9f, 1.2f, 0.3f, White)),
            Limb(middle, new(0.4f, 8, 0.6f), 1.1f, 0.8f, Wood), Limb(middle, new(-0.5f, 2, -4), 1.1f, 0.8f, Wood));
        return new(new Part("Body", middle, log)) { Motions = [Rolling(3.8f, 40)] };
    }

    /// <summary>The same for a barrel, at 60 units a second.</summary>
    [Model(Triangles = 1100, Far = 700)]
    public static Figure RollingBarrel()
    {
        Vector3 middle = new(0, 4, 0);
        var staves = Cut(Ball(middle, new(9.6f, 4, 4), Red), Pair(Band(9, 3.2f, PaleWood)));
        return new(new Part("Body", middle,
            Join(Paint(staves, Pair(Band(2.8f, 0.9f, White))), Sphere(new(0, 7.7f, 0), 0.9f, Dark)))) { Motions = [Rolling(4, 60)] };
    }

    /// <summary>Too big to jump over. It rolls at 50 units a second.</summary>
    [Model(Triangles = 700)]
    public static Figure Boulder() => new(new Part("Body", new(0, 8.6f, 0), Lump(new(0, 8.6f, 0)))) { Motions = [Rolling(8.6f, 50)] };

    /// <summary>A rock that teeters high up on the left, and then tumbles down to the model's origin.</summary>
    [Model(Triangles = 700)]
    public static Figure Rockfall()
    {
        return new(new Part("Rock", new(0, 8.6f, 0), Lump(new(0, 8.6f, 0))))
        {
            Motions =
            [
                new("Idle", 1.6f, At(0, -28, 37, 0), At(0.15f, -28.6f, 37, -8), At(0.35f, -25, 37, 20), At(0.6f, -16, 30, 80), At(0.95f, -5, 0, 170),
                    At(1.2f, -2, 6, 215), At(1.45f, 0, 0, 250), At(1.6f, 0, 0, 255)) { Sinks = true, Holds = true },
            ],
        };

        static (float, Pose) At(float time, float x, float y, float turn) => (time, new Pose().Move("Rock", x, y, 0).Tilt("Rock", turn));
    }

    [Model(Triangles = 1300)]
    public static Figure ClampTrap()
    {
        var teeth = Circle(12, 5.2f).Where(way => way.X > 1).Select(way => Drum(way with { Y = 1 }, 3.4f, 1.15f, 0.15f, 0.1f, White));
        var jaw = Join([Cut(Ring(new(0, 1, 0), 5.4f, 0.95f, Red), Band(-6, 6, Red)), .. teeth]);
        var plate = Join(Drum(Vector3.Zero, 1, 2.6f, 2.6f, 0.3f, Dark), Limb(new(0, 0.7f, -6), new(0, 0.7f, 6), 0.7f, 0.7f, Dark),
            Sphere(new(0, 2.2f, 0), 1.4f, Yellow));
        return new(new Part("Body", Vector3.Zero, plate, Part.Both(new("Jaw", new(0, 1, 0), jaw))))
        {
            Motions =
            [
                Cycle("Idle", 0.8f, new Pose().Spread("Jaw", 8), new Pose().Spread("Jaw", 26)),
                new("Active", 0.3f, (0, new Pose()), (0.1f, new Pose().Spread("Jaw", 78)), (0.3f, new Pose().Spread("Jaw", 70))) { Holds = true },
            ],
        };
    }

    /// <summary>An open manhole. The shaft is painted: it gets darker towards the middle.</summary>
    [Model(Triangles = 1100)]
    public static Shape Manhole() => Join(
        Paint(Drum(new(0, -0.6f, 0), 1, 6.6f, 6.6f, 0.2f, Rgb(0x3A3148)), Ball(new(0, 0, 0.9f), new(5.4f, 5, 5), Rgb(0x0E0B16))),
        Paint(Ring(new(0, 0.4f, 0), 6.7f, 0.85f, White), Band(0, 1.5f, Red), Pair(Band(6.2f, 1.6f, Red))),
        Pair(Paint(Drum(new(6, 0, -6), 6.4f, 2, 0.45f, 0.2f, Red), Layer(3.4f, 0.9f, White))));

    /// <summary>A blue road sign between two posts.</summary>
    [Model(Triangles = 900)]
    public static Shape LowSign() => Join(
        Pair(Limb(new(7.2f, 0, 0), new(7.2f, 24, 0), 0.9f, 0.9f, Steel)), Pair(Sphere(new(7.2f, 24.8f, 0), 1.4f, Orange)),
        Box(new(0, 15.6f, 0), new(6.7f, 7.8f, 0.6f), 0.5f, White), Box(new(0, 15.6f, 0), new(5.9f, 7, 0.9f), 0.4f, Blue), Chevron(17.8f, 1.2f),
        Chevron(13, 1.2f));

    /// <summary>A road barrier to jump over.</summary>
    [Model(Triangles = 800, Far = ModelAttribute.None)]
    public static Shape RoadBarrier() => Join(
        Paint(Box(new(0, 5.4f, 0), new(6.6f, 1.9f, 0.7f), 0.4f, White),
            [.. Enumerable.Range(-1, 3).Select(i => Turned(new(0, 0, 30), new(0, 5.4f, 0), Band(i * 4, 1, Red)))]),
        Pair(Box(new(5, 2, 0), new(0.7f, 2, 1.8f), 0.4f, Dark)), Pair(Sphere(new(5, 8, 0), 0.9f, Orange)));

    /// <summary>A stack of concrete pipes, to go round.</summary>
    [Model(Triangles = 1300)]
    public static Shape PipeStack()
    {
        return Join([.. new Vector3[] { new(3.3f, 3.3f, 0), new(-3.3f, 3.3f, 0), new(3.3f, 9.7f, 0), new(-3.3f, 9.7f, 0), new(0, 15.3f, 0) }.Select(Pipe)]);

        static Shape Pipe(Vector3 at) => Join(Tube(at, 3.3f, 3, at.Y is > 5 and < 12 ? Orange : Rgb(0x9AA3B2)), Tube(at, 2.1f, 3.15f, Dark));
    }

    /// <summary>A cloud over a gap. It holds only those who jump onto it.</summary>
    [Model(Triangles = 900)]
    public static Shape CloudFloor() =>
        Faded(Blend(1, [.. Enumerable.Range(-3, 7).SelectMany(i => (Shape[])
            [
                Ball(new(i * 7, -3, 0), new(6.4f, 3.6f + (i & 1) * 0.5f, 7), White),
                Ball(new(i * 7 + 2, -4.5f, -6 - (i + 3) % 3), new(5 + (i & 1), 4.2f, 4.4f), White),
                Ball(new(i * 7 - 2, -4.5f, 6 + (i + 4) % 3), new(6 - (i & 1), 4.2f, 4.4f), White),
            ])]), Rgb(0xF3C6DA), White);

    /// <summary>A sill across the road with a post at each end, in the colours that say jump.</summary>
    [Model(Triangles = 1400, Far = 900)]
    public static Shape GapSill() => Join([
        .. Enumerable.Range(-4, 9).Select(i => Box(new(i * 5.3f, 0.6f, -1.4f), new(2.65f, 1.5f, 1.4f), 0.3f, i % 2 == 0 ? Red : White)),
        .. ((float[])[-23, 23]).Select(x => Paint(Drum(new(x, 0, -1.4f), 13, 1.5f, 1.2f, 0.5f, Red), Layer(4, 1.3f, White), Layer(9, 1.3f, White)))]);

    /// <summary>The sign at the nose of a fork, with an arrow for each way.</summary>
    [Model(Triangles = 900)]
    public static Shape ForkSign() => Join(
        Box(Vector3.Zero, new(14, 6.6f, 0.7f), 0.6f, Dark), Box(new(0, 0, 0.3f), new(13, 5.6f, 0.7f), 0.5f, Yellow),
        Pair(Limb(new(2.4f, 0, 1), new(10.6f, 0, 1), 1.1f, 1.1f, Dark)), Pair(Rope(1.1f, Dark, new(7.2f, 3.4f, 1), new(10.8f, 0, 1), new(7.2f, -3.4f, 1))));

    /// <summary>A square with texture coordinates, 2 wide, that faces +z.</summary>
    [Model]
    public static Facets Card()
    {
        var card = new Facets();
        card.Side(Vector3.One, new(-1, -1, 0.01f), new(1, -1, 0.01f), new(1, 1, 0.01f), new(-1, 1, 0.01f));
        card.Mesh.Uvs.AddRange([new(0, 0), new(1, 0), new(1, 1), new(0, 1)]);
        return card;
    }

    /// <summary>A ball with flat faces chipped off it all round, and some moss.</summary>
    static Shape Lump(Vector3 middle)
    {
        var rock = Ball(middle, new(8.2f, 9.6f, 9.6f), Stone);
        for (var i = 0; i < 16; i++)
        {
            var chip = Box(middle + Maths.Forward * 12.4f, new(9, 9, 4.4f + i % 3 * 0.4f), 0.1f, Stone * (0.78f + i % 4 * 0.11f));
            rock = Cut(rock, Turned(new(i * 67, i % 4 * 34 - 51, 0), middle, chip));
        }
        return Paint(rock, Sphere(middle + new Vector3(2, 7, 3), 3.4f, Rgb(0x7DB35A)), Sphere(middle + new Vector3(-3, -5, -5), 3, Rgb(0x7DB35A)));
    }
}
