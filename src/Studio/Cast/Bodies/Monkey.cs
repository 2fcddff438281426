/*
 * Puts a monkey's head and tail on the body of a Fox record, whose clothes it keeps. Build makes
 * the face and the eyes, and Fox.Carrying supplies torso, limbs and hips.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>A monkey. He is of the fox's build, so that they share their clips.</summary>
static class Monkey
{
    static Vector3 Fur => Rgb(0xB0692C);
    static Vector3 Skin => Rgb(0xFFD9AE);

    /// <summary>
    /// The with expression makes a copy, so the caller's record keeps its own fur and paws.
    /// HasLowTail has no effect here, since the monkey brings his own tail.
    /// </summary>
    public static Part Build(Fox clothes)
    {
        var skull = Paint(
            Blend(0.6f, Ball(new(0, 8.6f, 0), new(2.4f, 2.25f, 2.15f), Fur), Ball(new(0, 7.65f, 1.2f), new(1.5f, 1.05f, 1.3f), Fur)),
            Pair(Ball(new(0.82f, 8.9f, 2), new(1.1f, 1.15f, 1.5f), Skin)),
            Ball(new(0, 7.6f, 2), new(1.75f, 1.15f, 1.5f), Skin));
        // The ears are joined to the face and don't swing, whereas the fox's are loose parts.
        var face = Join(skull,
            Pair(Sphere(Front(skull, 0.2f, 8.02f), 0.1f, Dyes.Brown)),
            Faces.Smile(skull, 0, 7.3f, 0.8f, 0.3f),
            Pair(Paint(Ball(new(2.75f, 8.35f, 0), new(0.95f, 1.05f, 0.42f), Fur), Ball(new(2.85f, 8.35f, 0.45f), new(0.58f, 0.68f, 0.5f), Skin))));
        var eyes = new Part("Eyes", new(0, 8.85f, 1.8f), Faces.Eyes(skull, 0.85f, 8.85f, 1, Rgb(0xC9861A)));
        return (clothes with { Fur = Fur, Paws = Skin }).Carrying(face, [eyes], Tail());
    }

    /// <summary>
    /// The root equals that of the fox's tail, so it fits the same hips. The last link is a rope
    /// whose points curl back from x 2.8 to 2.1.
    /// </summary>
    static Part Tail()
    {
        Vector3 root = new(0, 3.7f, -1.2f), middle = new(0.3f, 3.3f, -3), last = new(0.9f, 4.5f, -4.1f);
        return Wardrobe.Tail(
            (root, Limb(root, middle, 0.34f, 0.3f, Fur)),
            (middle, Limb(middle, last, 0.31f, 0.3f, Fur)),
            (last, Rope(0.3f, Fur, last, new(1.3f, 5.6f, -4.2f), new(2.1f, 6.1f, -4.2f), new(2.8f, 5.6f, -4.2f), new(2.6f, 4.9f, -4.2f), new(2.1f, 5, -4.2f))));
    }
}
