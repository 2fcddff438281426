/*
 * Builds the forest's trees, each rooted at y 0 around its own origin. A tree is wood plus a crown
 * that is assembled first and then tinted as a whole by Faded, so the shading runs over the full
 * crown and not over each ball. Wood must reach into the crown, since nothing else connects them.
 * Trunk, Skirt and Apple supply the repeated parts; the Birch makes its own stem because it has no
 * roots and a bend.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>The trees of the forest, about 40 to 60 high.</summary>
static class Trees
{
    /// <summary>
    /// Trunk takes Bark for the stem and roots; DarkBark is used for the two branches of
    /// BlossomTree.
    /// </summary>
    static readonly Vector3 Bark = Rgb(0x80502F), DarkBark = Rgb(0x5F3A26);
    /// <summary>
    /// Leaf is the colour the crowns are built in, even the golden and pink ones; what sets those
    /// apart is the pair of colours given to Faded.
    /// </summary>
    static readonly Vector3 Leaf = Rgb(0x1F8F45), SunnyLeaf = Rgb(0x7FD23C);

    /// <summary>A round head on a crooked neck.</summary>
    [Model(Triangles = 440, Far = 180)]
    public static Shape RoundTree() => Join(
        Trunk(new(0, 0, 0), new(1.5f, 20, 0), 2.6f, 1.7f),
        Faded(Blend(7,
            Ball(new(1, 28, 0), new(12.5f, 11.5f, 12), Leaf),
            Ball(new(2.5f, 38, 1), new(8.5f, 9, 8.5f), Leaf)), Leaf, SunnyLeaf));

    /// <summary>The broad one, with apples for whoever looks up.</summary>
    [Model(Triangles = 820, Far = 200)]
    public static Shape AppleTree() => Join(
        Blend(1.5f,
            Trunk(new(0, 0, 0), new(0, 14, 0), 3.2f, 2.4f),
            Limb(new(0, 12, 0), new(-7, 23, 0), 1.8f, 1.2f, Bark),
            Limb(new(0, 12, 0), new(7, 22, 1), 1.8f, 1.2f, Bark)),
        Faded(Blend(2,
            Ball(new(-10, 25, -1), new(8.5f, 7, 8), Leaf),
            Ball(new(10, 24.5f, 0), new(8.5f, 7, 8), Leaf),
            Ball(new(0, 25, -7), new(8.5f, 7, 7), Leaf),
            Ball(new(0, 26, 6), new(9, 7, 7), Leaf),
            Ball(new(-5.5f, 33, -1), new(8, 7, 8), Leaf),
            Ball(new(6, 33.5f, 0), new(7.5f, 6.5f, 7.5f), Leaf),
            Ball(new(0, 38, 0), new(7.5f, 6, 7), Leaf)), Rgb(0x1D7C40), Rgb(0x66BF3A)),
        Apple(-12.5f, 23, -8), Apple(4, 24, -13.4f), Apple(13, 26, -7), Apple(-5, 33, -9), Apple(8, 33, -7.4f));

    /// <summary>Slender, pale and always a little bent.</summary>
    [Model(Triangles = 660, Far = 300)]
    public static Shape Birch()
    {
        Vector3 white = Rgb(0xF6F1E6), scar = Rgb(0x4A4648);
        // The two stem pieces share the point at y 20 and the radius 1.3, so the bend has no step.
        // The scars are balls sunk into the bark so that only a thin patch shows: the one at y 5
        // reaches z -1.95 where the stem is about 1.6 thick. The side branch ends inside the small
        // leaf ball, and the stem ends 4 inside the large one.
        return Join(
            Blend(1, Limb(new(0, 0, 0), new(0.8f, 20, 0), 1.7f, 1.3f, white), Limb(new(0.8f, 20, 0), new(0, 26, 0), 1.3f, 1, white)),
            Ball(new(-0.4f, 5, -1), new(1.1f, 0.6f, 0.95f), scar),
            Ball(new(1, 10, -1), new(1.1f, 0.55f, 0.8f), scar),
            Ball(new(0, 14.5f, -0.9f), new(1, 0.5f, 0.9f), scar),
            Ball(new(0.6f, 8, 1), new(1.2f, 0.6f, 0.95f), scar),
            Limb(new(0.6f, 16, 0), new(6, 22, -1), 0.8f, 0.5f, white),
            Faded(Join(
                Ball(new(0, 36, 0), new(7.2f, 14, 7.2f), Leaf),
                Ball(new(7, 24.5f, -1), new(3.6f, 4.2f, 3.6f), Leaf)), Rgb(0x7DB02C), Rgb(0xE2DE48)));
    }

    /// <summary>The one among the pines that turns gold.</summary>
    [Model(Triangles = 560, Far = 200)]
    public static Shape Larch() => Join(
        Trunk(new(0, 0, 0), new(0, 12, 0), 2, 1.6f),
        Faded(Blend(3, Drum(new(0, 8, 0), 20, 9.6f, 5.4f, 3, Leaf), Drum(new(0, 22, 0), 18, 7.6f, 3.4f, 2.4f, Leaf),
            Drum(new(0, 36, 0), 15, 5, 0.8f, 0.8f, Leaf)),
            Rgb(0x8FAE2E), Rgb(0xF0CF4A)));

    /// <summary>Four skirts, each a little askew.</summary>
    [Model(Triangles = 760, Far = 240)]
    public static Shape Pine() => Join(
        Trunk(new(0, 0, 0), new(0, 12, 0), 2.4f, 2),
        Faded(Join(
            Skirt(9, 13, 12.5f, 5, 3),
            Skirt(19, 12, 10.2f, 4, -4),
            Skirt(29, 11, 7.8f, 2.6f, 3),
            Skirt(38, 12, 5.2f, 0.5f, 0)), Rgb(0x12664A), Rgb(0x3FAA6C)));

    /// <summary>Spring, all year round.</summary>
    [Model(Triangles = 700, Far = 240)]
    public static Shape BlossomTree() => Join(
        Blend(1.5f,
            Trunk(new(0, 0, 0), new(-1.5f, 13, 0), 2.4f, 1.8f),
            Limb(new(-1.5f, 12, 0), new(4.5f, 21, 0), 1.5f, 1, DarkBark),
            Limb(new(-1.5f, 12, 0), new(-6.5f, 22, 0), 1.4f, 1, DarkBark)),
        Faded(Blend(2.5f,
            Ball(new(-7.5f, 24, 0), new(7, 5.5f, 7), Leaf),
            Ball(new(6.5f, 23, -1), new(7.5f, 5.5f, 7), Leaf),
            Ball(new(0, 27, 4.5f), new(7, 6, 6), Leaf),
            Ball(new(-0.5f, 31, -1), new(7.5f, 6, 7), Leaf)), Rgb(0xE0578F), Rgb(0xFFB4D0)));

    /// <summary>
    /// One limb goes up and three short roots spread along the ground from the same foot. Their
    /// reach and thickness, and the blending, scale with radius: at 2 the first root reaches 3
    /// along x and 1 along z, thinning from 1.4 to 0.6.
    /// </summary>
    static Shape Trunk(Vector3 foot, Vector3 top, float radius, float topRadius) => Blend(radius,
        Limb(foot, top, radius, topRadius, Bark),
        Limb(foot, foot + new Vector3(radius * 1.5f, 0, radius * 0.5f), radius * 0.7f, radius * 0.3f, Bark),
        Limb(foot, foot + new Vector3(-radius * 1.2f, 0, radius), radius * 0.7f, radius * 0.3f, Bark),
        Limb(foot, foot + new Vector3(-radius * 0.4f, 0, -radius * 1.5f), radius * 0.7f, radius * 0.3f, Bark));

    /// <summary>
    /// The skirt leans around the middle of its own foot, so that point stays on the stem, with
    /// half the lean around x and all of it around z. The edge is held to the top radius, or it
    /// would be larger than the narrow end it rounds: the tip of the Pine gets 0.5, the others 1.8.
    /// Skirts have to overlap in height, as 9 to 22 and 19 to 31 do, or the stem's place between
    /// them shows empty.
    /// </summary>
    static Shape Skirt(float y, float height, float radius, float topRadius, float lean) =>
        Turned(new(lean * 0.5f, 0, lean), new(0, y, 0), Drum(new(0, y, 0), height, radius, topRadius, MathF.Min(1.8f, topRadius), Leaf));

    /// <summary>
    /// The centre has to lie close to the crown's surface: deeper it vanishes in the leaves,
    /// further out it floats. Moving a ball of the crown means moving its apples too.
    /// </summary>
    static Shape Apple(float x, float y, float z) => Sphere(new(x, y, z), 1.5f, Rgb(0xF0473C));
}
