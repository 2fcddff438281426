using Scamper.Studio.Cast;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Mounts;

/// <summary>What the runner swings on. He holds each with both hands before his chest.</summary>
static class Vines
{
    /// <summary>How far before him it hangs.</summary>
    const float Ahead = 2.9f;

    static readonly Vector3 Green = Rgb(0x4E9E3A), Leaf = Rgb(0x7FD14B), Hemp = Rgb(0xD9A45C);

    [Model(Triangles = 1700, Far = ModelAttribute.None)]
    public static Figure SwingVine() => Thrown(Vine(2, 116, Ahead));

    /// <summary>Sawrick trusts only what he has knotted himself.</summary>
    [Model(Triangles = 1700, Far = ModelAttribute.None)]
    public static Figure SwingRope() => Thrown(Join([.. Steps(2, 116).SelectMany(y => (Shape[])
        [Limb(new(0, y, Ahead), new(0, y + 9.5f, Ahead), 0.42f, 0.42f, Hemp), Ball(new(0, y, Ahead), new(0.85f, 0.7f, 0.85f), Rgb(0x8A4FD8))])]));

    /// <summary>He hangs by his tail from the origin, upside down, and the part "Hand" holds the vine.</summary>
    [Model(Triangles = 3600, Far = 1400)]
    public static Figure VineMonkey()
    {
        Vector3 fur = Rgb(0x9A5B34), skin = Rgb(0xFFD9AE);
        var skull = Paint(
            Blend(0.6f, Ball(new(0, 15.5f, 0.6f), new(3.3f, 3, 2.9f), fur), Ball(new(0, 14.3f, 2.6f), new(2, 1.4f, 1.4f), fur)),
            Pair(Ball(new(1.15f, 16.1f, 3), new(1.5f, 1.7f, 1.5f), skin)), Ball(new(0, 14.2f, 3), new(2.3f, 1.6f, 1.8f), skin));
        var upright = Join(
            skull, Faces.Eyes(skull, 1.15f, 16.1f, 1.3f, Rgb(0x5B3024)), Faces.Smile(skull, 0, 13.9f, 1.1f, 0.5f),
            Pair(Paint(Ball(new(3.6f, 15.6f, 0.4f), new(1.3f, 1.4f, 0.6f), fur), Ball(new(3.7f, 15.6f, 0.9f), new(0.8f, 0.9f, 0.5f), skin))),
            Paint(Ball(new(0, 9.8f, 0), new(2.6f, 3.6f, 2.3f), fur), Ball(new(0, 9.6f, 2), new(1.7f, 2.5f, 1.2f), skin)),
            Pair(Rope(0.8f, fur, new(2, 11.8f, 0), new(4.6f, 15.4f, -1.4f), new(3.6f, 19.4f, -1), new(0.9f, 21.6f, 0))),
            Pair(Rope(0.9f, fur, new(1.5f, 7.4f, 0), new(4.2f, 6.6f, 1.6f), new(3.6f, 3.8f, 1))), Pair(Ball(new(3.6f, 3.1f, 1.5f), new(1, 0.8f, 1.5f), skin)),
            Rope(0.6f, fur, new(0, 7, -1.4f), new(0.5f, 4, -1.6f), new(0, 1.6f, -1.4f)),
            Turned(new(0, 0, 90), new(0, -1.4f, 0), Ring(new(0, -1.4f, 0), 3.4f, 0.6f, fur)));
        var hand = new Part("Hand", new(0, -22, 0), Join(Pair(Sphere(new(0.7f, -22, 0), 1.15f, skin)), Vine(-54, -22, 0)));
        var ready = Swung(50, 0);
        return new(new Part("Monkey", Vector3.Zero, Turned(new(0, 0, 180), Vector3.Zero, upright), hand))
        {
            Motions =
            [
                new("Ready", 1.2f, (0, Swung(50, 0).Twist("Monkey", 5).Twist("Hand", -3)),
                    (0.6f, Swung(48, 0).Twist("Monkey", -5).Twist("Hand", 3))) { Loops = true, Sinks = true },
                new("Swap", 0.7f, (0, ready), (0.36f, Swung(0, -6)), (0.7f, Swung(-50, -45))) { Sinks = true },
            ],
        };

        // Both angles are from the upright, towards the runner who comes.
        static Pose Swung(float body, float vine) => new Pose().Swing("Monkey", body).Swing("Hand", vine - body);
    }

    static IEnumerable<float> Steps(float from, float to) => Enumerable.Range(0, (int)MathF.Round((to - from) / 9.5f)).Select(i => from + i * 9.5f);

    static Shape Vine(float from, float to, float z) => Join([.. Steps(from, to).Append(to - 9.5f).Index().SelectMany(each => (Shape[])
    [
        Rope(0.45f, Green, new(0, each.Item, z), new(each.Index % 2 - 0.5f, each.Item + 5, z), new(0, each.Item + 9.5f, z)),
        Turned(new(0, each.Index * 160, 35), new(0, each.Item + 9, z), Ball(new(1.6f, each.Item + 9, z), new(1.5f, 0.3f, 0.9f), Leaf)),
    ])]);

    /// <summary>It shoots up from his hands, and stays behind when he lets go.</summary>
    static Figure Thrown(Shape rope) => new(new Part("Rope", new(0, 6, Ahead), rope), new Part("bottom", new(0, 2, Ahead), null))
    {
        Motions =
        [
            new("扔出绳子", 0.2f, (0, new Pose().Stretch("Rope", -0.9f)), (0.2f, new())) { Sinks = true },
            new("抓住绳子空中循环", 0.6f, (0, new()), (0.3f, new Pose().Twist("Rope", 25))) { Loops = true, Sinks = true },
            new("松开绳子后动作", 0.4f, (0, new()), (0.4f, new Pose().Move("Rope", 0, 30, -46).Nod("Rope", 15))) { Sinks = true },
        ],
    };
}
