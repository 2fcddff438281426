/*
 * Plants, ruins and obstacles of the jungle, composed from smooth primitives. Four private
 * builders carry the plants: Frond makes a leaf, Cane a bamboo stem with its leaves, Trunk and
 * Crown the two halves of a great tree. The public models place these by index, so that one number
 * sets angle, height and variation, and nothing is random: a model comes out the same at each
 * call.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>The wild corners of the forest, where the tiger, the monkey and the giant are met.</summary>
static class Jungle
{
    static readonly Vector3 Bark = Rgb(0x8A5A36), Dark = Rgb(0x23894A), Light = Rgb(0x86D957), Stone = Rgb(0xCDBF9F), Moss = Rgb(0x6DB34A);

    /// <summary>
    /// The trunk ends at (6, 34), and leaves and fruit are set around that point, so they must move
    /// with it. Seven steps of 51 degrees make 357, nearly a full turn, with rises of 4 and 18 by
    /// turns. Lagoon.PalmIslet uses this palm too.
    /// </summary>
    [Model(Triangles = 1200, Far = 450)]
    public static Shape JunglePalm() => Join([
        Faded(Rope(1.5f, Bark, new(0, 0, 0), new(1, 12, 0), new(3, 24, 0), new(6, 34, 0)), Bark, Rgb(0xD2A066)),
        .. Enumerable.Range(0, 7).Select(i => Frond(new(6, 35, 0), i * 51, 18, i % 2 * 14 + 4)),
        .. Circle(3, 1.8f).Select(way => Sphere(way + new Vector3(6, 32.6f, 0), 1.5f, Rgb(0xFFD23A))),
    ]);

    /// <summary>
    /// Six leaves 60 degrees apart close the circle; their rise alternates between 38 and 58, which
    /// gives a low and a high layer.
    /// </summary>
    [Model(Triangles = 500)]
    public static Shape Fern() => Join([.. Enumerable.Range(0, 6).Select(i => Frond(new(0, 1, 0), i * 60, 9, 38 + i % 2 * 20))]);

    /// <summary>
    /// The index of the foot does three things in Cane: it makes heights of 38, 43, 48 and 53,
    /// shifts the knots and turns the leaves.
    /// </summary>
    [Model(Triangles = 1000)]
    public static Shape Bamboo() => Join([.. Circle(4, 3.6f).SelectMany((foot, i) => Cane(foot, 38 + i * 5, i))]);

    /// <summary>What is left of a temple.</summary>
    [Model(Triangles = 600)]
    public static Shape RuinedPillar() => Paint(Join(
            Box(new(0, 1.6f, 0), new(5.4f, 1.8f, 5.4f), 0.6f, Stone), Drum(new(0, 3, 0), 9, 3.7f, 3.5f, 0.6f, Stone),
            Drum(new(0.3f, 12, 0), 8, 3.5f, 3.3f, 0.6f, Stone),
            Turned(new(0, 20, 6), new(0, 21, 0), Box(new(0, 21.4f, 0), new(4.8f, 1.7f, 4.8f), 0.6f, Stone))),
        Ball(new(2, 24, 1), new(5, 3, 5), Moss), Ball(new(-4, 2, 3), new(4, 5, 4), Moss));

    /// <summary>A giant of a tree that stands in the water right of a bridge. Its bough reaches across the road, 91 above it.</summary>
    [Model(Triangles = 2200, Far = 900)]
    public static Shape MonkeyTree() => Join(
        Trunk(new(52, -34, 0), 130), Rope(2.7f, Bark, new(50, 76, 0), new(28, 88, 0), new(6, 90.7f, 0), new(-14, 91, 0), new(-30, 96, 2)),
        Crown(new(48, 112, 0), 30), Crown(new(-32, 102, 2), 15), Crown(new(14, 108, 6), 16));

    /// <summary>Two such trees at the ends of a gorge 256 long, whose crowns meet above it: the rope catches there.</summary>
    [Model(Triangles = 4000, Far = 1600)]
    public static Shape GorgeTrees() => Join([
        Trunk(new(-56, 0, -20), 108), Trunk(new(58, 0, 280), 108),
        Rope(5, Bark, new(-54, 86, -20), new(-24, 110, 30), new(-2, 116, 90), new(0, 118, 150)),
        Rope(5, Bark, new(56, 86, 280), new(20, 110, 240), new(0, 118, 150)),
        Crown(new(-54, 122, -20), 36), Crown(new(56, 122, 280), 36),
        .. Enumerable.Range(0, 5).Select(i => Crown(new(i * 13 - 26, 130, 40 + i * 50), 27)),
    ]);

    /// <summary>A mat of lianas across all lanes, which throws the runner up to the monkey.</summary>
    [Model(Triangles = 1000)]
    public static Shape LianaNet() => Join([
        Box(new(0, 0.7f, 0), new(23, 0.8f, 6), 0.6f, Rgb(0x3FDC8A)), Pair(Limb(new(23.5f, 0, 0), new(24.5f, 9, 0), 1.5f, 1.2f, Bark)),
        Pair(Sphere(new(24.6f, 10.4f, 0), 2.2f, Rgb(0xFFD23A))),
        .. ((float[])[-6, 6]).Select(z => Limb(new(-23, 1.2f, z), new(23, 1.2f, z), 1, 1, Rgb(0xFFC321))),
        .. ((float[])[-15, 0, 15]).Select(x => Moved(new(x, 1.4f, 0), Pair(Limb(new(0, 0, 2.6f), new(3.6f, 0, -2.2f), 0.9f, 0.9f, Rgb(0xFFFDF6))))),
    ]);

    /// <summary>
    /// Each strand winds 70 degrees per point at 2.8 from the axis, and the second starts half a
    /// turn later, so the two never meet. Leaves are 137 degrees apart, close to the golden angle,
    /// which keeps them from standing straight above one another.
    /// </summary>
    [Model(Triangles = 1300)]
    public static Shape Beanstalk() => Join([
        .. Enumerable.Range(0, 2).Select(strand => Faded(
            Rope(2.4f, Dark, [.. Enumerable.Range(0, 11).Select(i => Maths.Euler(0, i * 70 + strand * 180, 0).Turn(new(0, i * 8.5f, 2.8f)))]), Dark, Light)),
        .. Enumerable.Range(0, 6).Select(i => Frond(new(0, 18 + i * 12.5f, 0), i * 137, 17, 16)),
    ]);

    /// <summary>
    /// Neighbouring ribs have their middles about 4.1 apart and are 6 in half width, so they merge,
    /// while the small blend of 0.6 leaves the grooves between them.
    /// </summary>
    [Model(Triangles = 800)]
    public static Shape GiantPumpkin() => Join(
        Faded(Blend(0.6f, [.. Circle(8, 5.4f).Select(way => Ball(way + new Vector3(0, 8, 0), new(6, 8.4f, 6), Light))]), Rgb(0xF0701A), Rgb(0xFFAE3A)),
        Rope(1.3f, Dark, new(0, 14, 0), new(0.6f, 19, 0), new(3, 21, 0)), Frond(new(0, 16, 0), 200, 10, 10));

    /// <summary>
    /// The narrow end lies at -6, below the ground. The leaves start at 18, still inside the
    /// rounded top, which reaches about 19.
    /// </summary>
    [Model(Triangles = 800)]
    public static Shape GiantCarrot() => Join([
        Faded(Limb(new(0, -6, 0), new(1, 13, 0), 3.4f, 6, Light), Rgb(0xF0641A), Rgb(0xFF9A3A)),
        .. Enumerable.Range(0, 5).Select(i => Frond(new(1, 18, 0), i * 72, 17, 62)),
    ]);

    /// <summary>A blue banner across all lanes. One slides under it; a giant sends it flying.</summary>
    [Model(Triangles = 1000)]
    public static Shape WideBanner() => Join([
        Pair(Limb(new(23.5f, 0, 0), new(23.5f, 21, 0), 1.1f, 1, Bark)), Pair(Sphere(new(23.5f, 22, 0), 1.7f, Rgb(0xFFC321))),
        Limb(new(-23.5f, 19.5f, 0), new(23.5f, 19.5f, 0), 0.7f, 0.7f, Bark),
        .. ((float[])[-15, 0, 15]).Select(x => Moved(new(x, 0, 0), Join(
            Box(new(0, 13.4f, 0), new(7.1f, 6, 0.6f), 0.5f, Rgb(0x2F86E0)), Pair(Limb(new(0, 11, 0), new(3.2f, 15, 0), 1, 1, Rgb(0xFFFDF6)))))),
    ]);

    /// <summary>
    /// The leaf is laid out along +z from the root, its outer part bent down by 32 degrees at 0.6
    /// of the length, and then the whole is lifted and swung about the root. The outer ball ends at
    /// 1.12 of the length, so a leaf of 18 measures about 20 along its bend. Thickness does not
    /// grow with length.
    /// </summary>
    static Shape Frond(Vector3 root, float around, float length, float rise) => Turned(new(-rise, around, 0), root, Faded(Blend(0.8f,
        Ball(root + new Vector3(0, 0, length * 0.36f), new(length * 0.23f, 1.1f, length * 0.38f), Dark),
        Turned(new(32, 0, 0), root + new Vector3(0, 0, length * 0.6f),
            Ball(root + new Vector3(0, 0, length * 0.8f), new(length * 0.2f, 1, length * 0.32f), Dark))),
        Dark, Light));

    static IEnumerable<Shape> Cane(Vector3 foot, float height, int number)
    {
        // The top lies 2.2 times as far out as the foot, so the canes spread: 3.6 at the ground
        // becomes 7.9 above.
        var top = foot * 2.2f + new Vector3(0, height, 0);
        // Knots are thin level slabs that colour the cane where they cross it, wide enough for its
        // lean. Number 0 has them at 8.5, 17, 25.5 and 34; each further cane has them 1 higher, so
        // they do not line up.
        yield return Paint(Limb(foot, top, 1.15f, 0.8f, Rgb(0x9BD14B)),
            [.. Enumerable.Range(1, 4).Select(i => Box(new(0, i * 8.5f + number, 0), new(20, 0.45f, 20), 0, Rgb(0xE9F0A0)))]);
        yield return Frond(top, number * 90 + 20, 9, 20);
        // A quarter turn away from the leaf at the top, so that the two do not cover each other.
        yield return Frond(Maths.Lerp(foot, top, 0.75f), number * 90 - 70, 8, 15);
    }

    /// <summary>
    /// The height counts from the foot: MonkeyTree starts at -34 with 130 and so ends at 96, inside
    /// its crown. The five roots leave the trunk at 12 and end 3 below the foot.
    /// </summary>
    static Shape Trunk(Vector3 foot, float height) => Moved(foot, Faded(Blend(4, [
        Limb(Vector3.Zero, new(-2, height, 0), 9, 6, Bark), .. Circle(5, 15).Select(way => Limb(new(0, 12, 0), way - new Vector3(0, 3, 0), 5, 2.6f, Bark)),
    ]), Rgb(0x74492C), Rgb(0xA87444)));

    /// <summary>
    /// Every measure, the blend too, is a share of size, so crowns keep their look at any scale.
    /// The outer lumps reach 1.12 times size: 33.6 for a crown of 30.
    /// </summary>
    static Shape Crown(Vector3 middle, float size) => Faded(Blend(size * 0.12f, [
        Ball(middle, new(size * 0.8f, size * 0.6f, size * 0.8f), Dark),
        .. Circle(6, size * 0.7f).Select(way => Sphere(middle + way - new Vector3(0, size * 0.15f, 0), size * 0.42f, Dark)),
    ]), Rgb(0x2F9E4E), Light);
}
