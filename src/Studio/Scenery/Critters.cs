/*
 * Builds three small animals as trees of named parts, each with its motions as timed poses. Poses
 * reach the parts by name, so a renamed part must be renamed in the motions too. Pivots and shapes
 * share the figure's coordinates, a child's as well, so moving a part means changing both. Eyes,
 * legs, wings and ears are written once, at positive x, and Pair or Part.Both supplies the two
 * sides.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>Small animals beside the road.</summary>
static class Critters
{
    /// <summary>
    /// Shared between the animals: a new Dark changes the eyes of bird and rabbit and the
    /// butterfly's body.
    /// </summary>
    static readonly Vector3 Dark = Rgb(0x2B2440), White = Rgb(0xFFFFFF);

    /// <summary>It sits there until somebody comes too near.</summary>
    [Model(Triangles = 620)]
    public static Figure Bird()
    {
        Vector3 blue = Rgb(0x3D8BF0), belly = Rgb(0xFFE9C9), beak = Rgb(0xFFA01F);
        var body = Paint(Blend(0.5f, Ball(new(0, 1.9f, 0), new(1.35f, 1.3f, 1.7f), blue), Sphere(new(0, 3.1f, 1), 1.05f, blue)),
            Ball(new(0, 1.5f, 1.1f), new(1, 1.1f, 1.2f), belly));
        return new(new Part("Body", new(0, 1.6f, 0), Join(
                body,
                Limb(new(0, 3, 1.9f), new(0, 2.9f, 2.7f), 0.32f, 0.08f, beak),
                Pair(Sphere(new(0.62f, 3.4f, 1.75f), 0.2f, Dark)),
                Limb(new(0, 2, -1.4f), new(0, 2.5f, -3), 0.5f, 0.3f, Rgb(0x2563C9)),
                Pair(Limb(new(0.5f, 0.8f, 0.1f), new(0.5f, 0.1f, 0.3f), 0.14f, 0.14f, beak))),
            Part.Both(new("Wing", new(1.1f, 2.4f, 0.1f), Ball(new(1.35f, 1.6f, -0.5f), new(0.3f, 1.05f, 1.7f), Rgb(0x2563C9))))))
        {
            // The 41 keys stand 0.1 seconds apart and so fill the 4 seconds exactly; another
            // length needs another count. Key 0 is the sitting bird. After it odd keys spread the
            // wings to 145 and lift the body by 0.5, even ones go back to 45 and 0, which makes a
            // beat of 0.2 seconds. The last key leaves the wings at 45, not at rest.
            Motions =
            [
                // Up, and away with quick wings for as long as it can be seen.
                new("FlyAway", 4, [.. Enumerable.Range(0, 41).Select(i =>
                    (i * 0.1f, new Pose().Nod("Body", i == 0 ? 0 : -18).Spread("Wing", i == 0 ? 0 : i % 2 == 0 ? 45 : 145).Lift("Body", i % 2 * 0.5f)))])
                    { Sinks = true },
            ],
        };
    }

    /// <summary>It nibbles, and now and then it looks who is coming.</summary>
    [Model(Triangles = 900)]
    public static Figure Rabbit()
    {
        Vector3 fur = Rgb(0xF3E3CF), pink = Rgb(0xFF9DB0);
        // The pivot is also the point where the fur limb starts, so the ear turns about its root.
        var ear = new Part("Ear", new(0.6f, 6, 0.9f), Paint(
            Limb(new(0.6f, 6, 0.9f), new(1.1f, 9, 0.5f), 0.6f, 0.55f, fur), Limb(new(0.62f, 6.4f, 1.5f), new(1.08f, 8.8f, 1.1f), 0.35f, 0.3f, pink)));
        // The ears hang on the head and follow its turns. Both paws are one part, made by Pair
        // inside it, so a single Nod moves them together.
        return new(new Part("Body", new(0, 0.6f, 0), Join(
                Paint(Blend(0.8f, Ball(new(0, 2.4f, -0.5f), new(2.3f, 2.4f, 2.6f), fur), Pair(Ball(new(1.5f, 0.9f, 0.5f), new(0.9f, 0.8f, 1.7f), fur))),
                    Ball(new(0, 2.2f, 2), new(1.3f, 1.7f, 0.9f), White)),
                Sphere(new(0, 1.8f, -3.1f), 0.9f, White)),
            new Part("Head", new(0, 4.3f, 0.8f), Join(
                    Paint(Ball(new(0, 5.1f, 1.2f), new(1.75f, 1.55f, 1.6f), fur), Ball(new(0, 4.6f, 2.6f), new(0.8f, 0.6f, 0.6f), White)),
                    Pair(Sphere(new(0.85f, 5.5f, 2.4f), 0.28f, Dark)),
                    Sphere(new(0, 5, 2.85f), 0.22f, pink)),
                Part.Both(ear)),
            new Part("Paw", new(0, 2.9f, 1.6f), Pair(Limb(new(0.8f, 2.9f, 1.6f), new(0.35f, 2.7f, 2.6f), 0.45f, 0.45f, fur)))))
        {
            // Both motions begin and end in the plain pose, so one can follow the other without a
            // jump. In Idle2 the head and paws alternate with every key, between 11 and 4 and
            // between -12 and 0, while the ears run through 5, 10 and 0. The mix therefore repeats
            // only after six keys and looks less regular.
            Motions =
            [
                new("Idle1", 2.6f,
                    (0, new Pose()),
                    (0.3f, new Pose().Stretch("Body", 0.14f).Nod("Head", -8).Spread("Ear", -10)),
                    (0.7f, new Pose().Stretch("Body", 0.14f).Twist("Head", 38).Spread("Ear", -6)),
                    (1.3f, new Pose().Stretch("Body", 0.14f).Twist("Head", 34).Tilt("Head", 8)),
                    (1.7f, new Pose().Stretch("Body", 0.14f).Twist("Head", -36).Spread("Ear", -6)),
                    (2.2f, new Pose().Stretch("Body", 0.1f).Twist("Head", -30)),
                    (2.6f, new Pose())),
                new("Idle2", 1.6f, [.. Enumerable.Range(0, 9).Select(i =>
                    (i * 0.2f, i is 0 or 8 ? new Pose() : new Pose().Nod("Head", i % 2 * 7 + 4).Nod("Paw", i % 2 * -12).Spread("Ear", i % 3 * 5)))]),
            ],
        };
    }

    /// <summary>
    /// The wings are flat balls hinged at x = 0.12, just beside the thin body, so they turn about
    /// its side.
    /// </summary>
    [Model(Triangles = 300)]
    public static Figure Butterfly()
    {
        var wing = new Part("Wing", new(0.12f, 0, 0), Paint(
            Blend(0.3f, Ball(new(1.3f, 0, 0.8f), new(1.3f, 0.16f, 1.1f), Rgb(0xFF8A3D)), Ball(new(1, 0, -0.9f), new(0.9f, 0.16f, 0.8f), Rgb(0xFFC23D))),
            Sphere(new(1.6f, 0, 1), 0.4f, White)));
        return new(new Part("Body", Vector3.Zero, Limb(new(0, 0, 1.2f), new(0, 0, -1.2f), 0.24f, 0.15f, Dark), Part.Both(wing)))
        {
            // The second key stands at half of the 0.36 seconds, and the body is highest when the
            // wings are at 70. No key repeats the first pose at the end, since the motion loops.
            Motions =
            [
                new("Flap", 0.36f, (0, new Pose().Spread("Wing", -15)), (0.18f, new Pose().Spread("Wing", 70).Lift("Body", 0.5f))) { Loops = true,
                    Sinks = true },
            ],
        };
    }
}
