/*
 * Builds a glass ball and a treasure chest out of simple shapes. The chest is a tree of two parts,
 * the lid hung on the body, with shapes and pivots given in one shared space. Its clips reach the
 * parts by the names "Chest" and "Lid", so renaming a part means changing the poses too.
 */
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>Things that are seen both on the road and in panels.</summary>
static class Props
{
    /// <summary>A ball of radius 1, for the material "Glass".</summary>
    [Model(Triangles = 700, Far = ModelAttribute.None)]
    public static Shape Bubble() => Sphere(Vector3.Zero, 1, White);

    /// <summary>A chest with its lock at +z. It rattles while it waits, and bursts open.</summary>
    [Model(Triangles = 1400, Fine = 7000)]
    public static Figure TreasureBox()
    {
        Vector3 hinge = new(0, 3.2f, -2.3f);
        var straps = Pair(Wardrobe.Stripe(2.1f, 0.42f, Gold));
        // The drum starts at y -0.2 and is 6.8 high, so its middle is at 3.2, the turning point.
        // The quarter turn about z therefore lays it along x without shifting it.
        var vault = Turned(new(0, 0, 90), new(0, 3.2f, 0), Drum(new(0, -0.2f, 0), 6.8f, 2.4f, 2.4f, 0.4f, Red));
        // The cutting band reaches from -0.8 to 3.2, which leaves the upper half of the barrel,
        // flat at the hinge's height.
        var lid = new Part("Lid", hinge, Join(
            Paint(Cut(vault, Wardrobe.Band(1.2f, 2, Wine)), straps), Box(new(0, 3.4f, 0), new(3.55f, 0.28f, 2.55f), 0.22f, Gold),
            Disc(new(0, 3.1f, 2.55f), 0.95f, 0.5f, Gold), Emblems.Star(new(0, 3.1f, 2.8f), 0.65f, Sky)));
        var hoard = Join(Ball(new(0, 2.9f, 0), new(2.9f, 0.75f, 1.9f), Lemon), Sphere(new(1.2f, 3.5f, 0.5f), 0.55f, Sky),
            Sphere(new(-1.3f, 3.45f, 0.2f), 0.5f, Pink));
        var chest = new Part("Chest", Vector3.Zero, Join(
            Paint(Box(new(0, 1.6f, 0), new(3.3f, 1.6f, 2.3f), 0.4f, Red), straps), Box(new(0, 0.3f, 0), new(3.5f, 0.3f, 2.5f), 0.22f, Gold), hoard), lid);
        var rattle = new Pose().Lift("Chest", 0.4f).Tilt("Chest", 7).Nod("Lid", -9);
        // Open ends on this pose at 1.2, its full length, so the clip finishes with the lid up.
        var open = new Pose().Nod("Lid", -105);
        return new(chest)
        {
            Motions =
            [
                new("Open", 1.2f,
                    (0, new()), (0.12f, rattle), (0.24f, rattle.Mirrored()), (0.36f, rattle), (0.55f, new Pose().Stretch("Chest", -0.25f)),
                    (0.72f, open.With(new Pose().Lift("Chest", 1.5f).Stretch("Chest", 0.18f).Nod("Lid", -15))),
                    (0.95f, open.With(new Pose().Stretch("Chest", -0.08f))), (1.2f, open)),
                new("Idle", 1.8f, (0, new()), (1, new()), (1.15f, rattle), (1.3f, rattle.Mirrored()), (1.45f, rattle), (1.6f, new())) { Loops = true },
            ],
        };
    }
}
