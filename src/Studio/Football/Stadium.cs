using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Football;

/// <summary>The stands and their crowd. A stand is 128 long, and stands to the right of a road whose middle is the origin.</summary>
static class Stadium
{
    const float HalfLength = 64;

    static Vector3[] Bright => [Red, Gold, Sky, Pink, Green, Purple, Orange, Blue];

    [Model]
    public static Facets Stand()
    {
        var mason = new Mason();
        for (var row = 0; row < 3; row++)
            mason.Block(new(48 + 8 * row, 2 + 3 * row, 0), new(8, 2 + 3 * row, HalfLength), row % 2 == 0 ? Rgb(0x4FA8F0) : Rgb(0xFFE2A6));
        mason.Block(new(69, 14, 0), new(2, 14, HalfLength), Cream);
        foreach (var (index, colour) in Bright.Index())
        {
            var z = 16 * index - HalfLength + 8;
            mason.Block(new(36, 2.4f, z), new(0.7f, 2.4f, 7.8f), colour).At(new(35.3f, 2.5f, z), new(0, -90, 0)).Dial(0, 0, 1.5f, White);
            mason.At(new(60, 32, z), new(0, 0, -14)).Block(Vector3.Zero, new(13, 0.7f, 8), index % 2 == 0 ? Red : White);
            if (index % 2 == 1) continue;
            mason.Beam(new(68, 28, z), new(49, 34, z), 0.45f, White).Beam(new(48, 35, z), new(48, 47, z), 0.3f, White);
            mason.At(new(48, 44.5f, z), new(0, 0, 90)).Taper(Vector3.Zero, new(2.4f, 0.2f), new(0.1f, 0.2f), 8, Bright[(index + 1) % Bright.Length]);
        }
        return mason.Work;
    }

    /// <summary>A calm wall behind the goal, against which ball and keeper stand out. The end stand sits on it.</summary>
    [Model]
    public static Facets GoalWall()
    {
        var mason = new Mason();
        for (var i = -5; i <= 5; i++) mason.Block(new(12 * i, 11, 20), new(6, 11, 20), i % 2 == 0 ? Rgb(0x2F7FD6) : Rgb(0x3C91E6));
        return mason.Work;
    }

    /// <summary>Six animals in a row along z, who look to the left, where the pitch is.</summary>
    [Model(Triangles = 1200, Far = 330)]
    public static Shape Fans()
    {
        (uint Fur, float Ear)[] kinds =
            [(0xB9783F, 0), (0xFFF3E2, 3.2f), (0xFFB3C1, 0.9f), (0x8FD14F, 0), (0xFFD34D, 1.2f), (0xF0924A, 1.6f)];
        return Join([.. kinds.Select((kind, i) =>
            Moved(new(0, 0, (i - 2.5f) * HalfLength / kinds.Length),
                Turned(new(0, i % 2 == 0 ? -115 : -75, 0), Vector3.Zero, Fan(Rgb(kind.Fur), kind.Ear, Bright[i * 3 % Bright.Length]))))]);

        static Shape Fan(Vector3 fur, float ear, Vector3 shirt) => Scaled(1.15f, Join(
            Ball(new(0, 2, 0), new(2.3f, 2.6f, 2), shirt),
            Blend(0.4f, Ball(new(0, 5.8f, 0), new(2.5f, 2.2f, 2.2f), fur),
                Pair(Limb(new(1.4f, 7.5f, 0), new(1.7f, 7.6f + ear, 0), 0.9f, ear > 2 ? 0.8f : 0.6f, fur))),
            Pair(Sphere(new(0.95f, 6.2f, 1.85f), 0.42f, Ink))));
    }
}
