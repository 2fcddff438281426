using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>Small things that roles hold and that lie about in their room.</summary>
static class Toys
{
    /// <summary>A box with a ribbon and a bow.</summary>
    public static Shape Present(Vector3 foot, float size, Vector3 paper, Vector3 ribbon) => Moved(foot, Scaled(size, Join(
        Paint(Box(new(0, 0.85f, 0), new(1, 0.85f, 1), 0.15f, paper), Wardrobe.Stripe(0, 0.22f, ribbon), Box(new(0, 1, 0), new(2, 2, 0.22f), 0.02f, ribbon)),
        Pair(Limb(new(0.05f, 1.75f, 0), new(0.55f, 2.05f, 0), 0.14f, 0.34f, ribbon)))));

    public static Shape Peach(Vector3 centre, float size) => Moved(centre, Scaled(size, Join(
        Faded(Blend(0.4f, Pair(Sphere(new(0.2f, 0, 0), 0.85f, Blush)), Sphere(new(0, 0.85f, 0), 0.2f, Blush)), Cream, Pink),
        Ball(new(0.5f, -0.7f, 0.4f), new(0.6f, 0.16f, 0.36f), Green))));

    /// <summary>A wooden sword with its point up.</summary>
    public static Shape Sword(Vector3 grip) => Moved(grip, Join(
        Limb(new(0, -0.9f, 0), new(0, 0.8f, 0), 0.26f, 0.22f, Brown),
        Limb(new(-0.9f, 0.9f, 0), new(0.9f, 0.9f, 0), 0.24f, 0.24f, Gold),
        Stretched(new(1, 1, 0.45f), Vector3.Zero, Limb(new(0, 1.3f, 0), new(0, 5, 0), 0.55f, 0.36f, Straw))));
}
