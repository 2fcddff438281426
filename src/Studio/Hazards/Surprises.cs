/*
 * Builds the looks of the odd obstacles, from egg to curtain, out of joined, blended and painted
 * solids. Most are plain shapes; the hatchling and the balloon are figures whose single part,
 * Body, is moved by a clip. The egg and the hatchling share one shell, so a change to it shows in
 * both.
 */
using static Scamper.Studio.Hazards.Gear;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Hazards;

/// <summary>Obstacles that do something else than hurt and vanish. Those that do no harm are small, round and bright.</summary>
static class Surprises
{
    /// <summary>
    /// The ball's radius equals the height of its middle, 4.6, so the shell stands on the ground.
    /// The spheres only colour it where they meet its surface.
    /// </summary>
    static Shape Shell => Paint(Ball(new(0, 4.6f, 0), new(3.7f, 4.6f, 3.7f), Rgb(0xFFF3DC)),
        Sphere(new(1.6f, 6.4f, 3), 1.1f, Rgb(0x8FE3C0)), Sphere(new(-1.9f, 4.2f, 3.2f), 1.2f, Pink), Sphere(new(1.8f, 2.6f, 3), 0.9f, Yellow));

    /// <summary>It hatches at a touch.</summary>
    [Model(Triangles = 800)]
    public static Shape SpeckledEgg() => Join(Shell, Ring(new(0, 1, 0), 3.8f, 1.1f, PaleWood));

    /// <summary>
    /// The layer starts at y 3.6 and takes away all of the shell above that, which leaves a cup.
    /// The cut comes before the chick is joined, or it would lose its head too. Its body of 2.9
    /// fits into the cup, about 3.6 wide from the middle.
    /// </summary>
    [Model(Triangles = 800)]
    public static Figure Hatchling() => new(new Part("Body", Vector3.Zero, Join(
        Cut(Shell, Layer(10, 6.4f, White)), Blend(0.8f, Sphere(new(0, 4.2f, 0), 2.9f, Yellow), Sphere(new(0, 7.6f, 0.3f), 2.3f, Yellow),
            Pair(Ball(new(3, 5.6f, 0), new(1.6f, 0.6f, 1.2f), Yellow))),
        Limb(new(0, 7.4f, 2.2f), new(0, 7.3f, 3.5f), 0.7f, 0.15f, Orange), Pair(Sphere(new(0.95f, 8.3f, 2.2f), 0.36f, Dark)))))
    {
        // Two poses in 0.4 seconds: squashed on the ground, then 5 up and stretched 0.2 later. The
        // shell belongs to Body and hops along.
        Motions = [Cycle("Hop", 0.4f, new Pose().Stretch("Body", -0.15f), new Pose().Lift("Body", 5).Stretch("Body", 0.1f))],
    };

    /// <summary>A tap sends it off.</summary>
    [Model(Triangles = 700)]
    public static Figure PartyBalloon() => new(new Part("Body", Vector3.Zero, Join(
        Limb(new(0, 0.4f, 0), new(0, 6, 0), 0.2f, 0.2f, White), Paint(Ball(new(0, 10, 0), new(3.8f, 4.4f, 3.8f), Pink), Sphere(new(-1.5f, 12, 3), 1, White)),
        Pair(Sphere(new(1.2f, 10.4f, 3.4f), 0.45f, Dark)), Ball(new(0, 9, 3.5f), new(0.9f, 0.45f, 0.4f), Dark))))
    {
        // The times keep the swing even: 10 degrees in 0.4 and 20 in 0.8 are both 25 a second. It
        // turns about the foot of the string.
        Motions = [new("Idle", 1.6f, (0, new Pose()), (0.4f, new Pose().Tilt("Body", 10)), (1.2f, new Pose().Tilt("Body", -10)), (1.6f, new Pose()))],
    };

    /// <summary>A banana skin: whoever steps on it shoots ahead.</summary>
    [Model(Triangles = 700)]
    public static Shape BananaSkin() => Join(
        Blend(0.8f, [Limb(new(0, 2, 0), new(0, 5.4f, 0), 1.7f, 1.1f, Yellow), .. Circle(4, 1).Select(way => Maths.Euler(0, 45, 0).Turn(way)).Select(way =>
            Blend(0.6f, Limb(new(0, 3, 0), way * 3.4f + Maths.Up * 0.9f, 1.2f, 1.1f, Yellow),
                Limb(way * 3.4f + Maths.Up * 0.9f, way * 6.4f + Maths.Up * 1.3f, 1.1f, 0.5f, Yellow)))]),
        Limb(new(0, 6, 0), new(0.4f, 7.4f, 0), 0.55f, 0.45f, Wood));

    /// <summary>It is gone at a touch.</summary>
    [Model(Triangles = 900)]
    public static Shape Dandelion() => Join(
        Limb(Vector3.Zero, new(0, 6, 0), 0.4f, 0.35f, Green), Pair(Ball(new(1.6f, 0.9f, 0), new(2, 0.5f, 0.9f), Green)),
        Blend(0.4f, [Sphere(new(0, 8, 0), 2.4f, White), .. Circle(8, 2.5f).Select(way => Sphere(new(way.X, 8 + way.Z, 0), 1.1f, White))]));

    /// <summary>It breaks into coins.</summary>
    [Model(Triangles = 900)]
    public static Shape PiggyBank() => Join(
        Blend(0.6f, Ball(new(0, 4.6f, 0), new(4, 3.6f, 4.2f), Pink), Pair(Limb(new(2, 2, 1.8f), new(2, 0.9f, 1.8f), 1, 0.9f, Pink)),
            Pair(Limb(new(2.2f, 7, 1.4f), new(3, 8.6f, 1.8f), 0.9f, 0.4f, Pink))),
        Tube(new(0, 4.2f, 4.2f), 1.4f, 0.7f, Rgb(0xFF7F97)), Pair(Sphere(new(1.6f, 5.9f, 3.5f), 0.45f, Dark)), Tube(new(0, 9, 0), 1.9f, 0.4f, Yellow));

    /// <summary>It hurts, and stays.</summary>
    [Model(Triangles = 1400)]
    public static Shape ThornBush()
    {
        Vector3 leaf = Rgb(0x2A6B45);
        // Each thorn sits 1 higher and 137 degrees further round than the last. That is close to
        // the golden angle, so the thorns spread round the bush and don't line up in columns.
        var thorns = Enumerable.Range(0, 14).Select(i => (Root: new Vector3(0, 4 + i, 0), Way: Maths.Euler(-15, i * 137, 0).Turn(Maths.Forward)));
        // A thorn starts 3 from the axis, among the leaves, and ends at 7.4, beyond their widest
        // radius of 5.6. The thorns are joined outside the blend, which would melt their roots
        // into the leaves.
        return Join([Blend(1.5f, Ball(new(0, 5.4f, 0), new(5.6f, 5.4f, 4.6f), leaf), Ball(new(0, 13.6f, 0), new(4.8f, 5.6f, 4), leaf)),
            .. thorns.Select(thorn => Limb(thorn.Root + thorn.Way * 3, thorn.Root + thorn.Way * 7.4f, 1.2f, 0.12f, Rgb(0xFFE9C7))),
            Sphere(new(1, 19.4f, 0), 1.4f, Rgb(0xE0489A))]);
    }

    /// <summary>It takes every life at once, and is marked in black and yellow for that.</summary>
    [Model(Triangles = 1450, Far = ModelAttribute.None)]
    public static Shape PowderKegs()
    {
        // A keg is 10 high, so the second starts at 10 and the fuse at 20. Change the height and
        // these must follow.
        return Join(Keg(0, 5.8f), Keg(10, 4.8f), Rope(0.35f, White, new(0, 20, 0), new(0.6f, 22, 0), new(2, 22.6f, 0)), Sphere(new(2.4f, 22.8f, 0), 1, Orange));

        // The hoops lie 1.7 from either end. Between them a tapered limb with a ball below makes
        // an exclamation mark; it is placed at the keg's radius, so it stands half out of the
        // front at both sizes.
        static Shape Keg(float y, float radius) => Join(
            Paint(Drum(new(0, y, 0), 10, radius, radius, 1.2f, Dark), Layer(y + 1.7f, 0.6f, Yellow), Layer(y + 8.3f, 0.6f, Yellow)),
            Limb(new(0, y + 6.6f, radius), new(0, y + 4.8f, radius), 0.75f, 0.5f, Yellow), Sphere(new(0, y + 3.3f, radius), 0.6f, Yellow));
    }

    /// <summary>A tall curtain to slide under. It would hide the road behind it, so it fades.</summary>
    [Model(Triangles = 1100)]
    public static Shape Curtain() => Join(
        Pair(Limb(new(7.4f, 0, 0), new(7.4f, 32, 0), 1, 1, Wood)), Limb(new(-8, 31, 0), new(8, 31, 0), 0.8f, 0.8f, Yellow),
        Blend(0.6f, [.. Enumerable.Range(-2, 5).Select(i => Limb(new(i * 2.5f, 30, 0), new(i * 2.5f, 8.8f, 0), 1.2f, 1.6f, Blue))]), Chevron(20, 1.9f),
        Chevron(14, 1.9f));
}
