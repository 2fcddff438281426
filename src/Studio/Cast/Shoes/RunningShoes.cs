/*
 * Describes each pair of shoes as colours and options for Shoe plus extra shapes, and lists the
 * models to bake from them. Files walks Pairs, and a shoe's place there gives its item id. Each
 * description ends in Shoe.Build, which raises the extras together with the sole by Lift, so a
 * negative y lies in the gap below the sole. Whatever hangs there has to fit its Lift, or the shoe
 * floats or sinks.
 */
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Cast.Shoe;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The fifteen pairs, as their icons show them. Each is baked as Shoe + its item id, with a fine model for previews and menus.</summary>
static class RunningShoes
{
    const int FirstId = 1500, RunTriangles = 750, FineTriangles = 3600;

    /// <summary>
    /// The order is the numbering: Winged is 1500 and Stitched 1514. An entry put in or taken out
    /// before the end renumbers all that follow.
    /// </summary>
    static Func<Figure>[] Pairs => [Winged, Sprung, Snow, Cloud, Cloth, Sea, Rocket, Iron, Skate, Light, Magnet, Heavy, Golden, Spiked, Stitched];

    /// <summary>
    /// Cloud, at index 3, gives Shoe1503.glb and Shoe1503_fine.glb. The shape is described inside
    /// each file's delegate, so nothing is modelled until that file is baked, and then once for
    /// each of the two.
    /// </summary>
    [BakedList]
    public static IEnumerable<Baked> Files() => Pairs.SelectMany((describe, index) => new Baked[]
    {
        new($"models/Shoe{FirstId + index}.glb", () => Glb.Sculpt(describe(), RunTriangles)),
        new($"models/Shoe{FirstId + index}_fine.glb", () => Glb.Sculpt(describe(), FineTriangles)),
    });

    /// <summary>
    /// The three feathers share a root. Each drop of 0.38 lowers the tip and sets it 0.152 further
    /// back, which fans them out.
    /// </summary>
    static Figure Winged() => new Shoe(Blue, White) { Toe = White, Laces = White }.Build(Pair(Blend(0.08f,
        [.. new[] { 0, 0.38f, 0.76f }.Select(drop =>
            Limb(new(0.82f, 0.8f, 0.1f), new(1.05f, 1.85f - drop, -0.75f - drop * 0.4f), 0.24f, 0.13f, Rgb(0xE2F3FF)))])));

    /// <summary>
    /// Two rings under heel and ball make each spring. The lower ones reach -0.38 - 0.12 = -0.5,
    /// just the Lift.
    /// </summary>
    static Figure Sprung() => new Shoe(Red, White) { Cuff = Red, Toe = White, Laces = White, Lift = 0.5f }.Build(
        [.. from z in new[] { -0.25f, 1.05f } from y in new[] { -0.12f, -0.38f } select Ring(new(0, y, z), 0.4f, 0.12f, Steel)]);

    static Figure Snow() => new Shoe(Red, White) { Cuff = White }.Build(
        Blend(0.1f, [.. Circle(7, 0.62f).Select(at => Sphere(at + new Vector3(0, 1.75f, -0.05f), 0.34f, White))]),
        Pair(Sphere(new(0.82f, 1.1f, 0.15f), 0.3f, Gold)), Turned(new(-50, 0, 0), new(0, 0.92f, 1.3f), Emblems.Star(new(0, 0.92f, 1.35f), 0.36f, White)));

    static Figure Cloud() => new Shoe(Red, Gold) { Cuff = Gold, Toe = Gold, Lift = 0.35f }.Build(
        OnSides(0.95f, 0, Hoop(Vector3.Zero, 0.26f, 0.09f, Lemon)), Limb(new(0, 0.6f, 1.6f), new(0, 1.05f, 1.9f), 0.3f, 0.15f, Gold),
        Pair(Blend(0.15f, [.. new[] { -0.7f, 0, 0.75f,
            1.4f }.Select((z, i) => Ball(new(0.45f, 0, z), new(0.62f, 0.36f + i % 2 * 0.06f, 0.52f), Rgb(0xE8F4FF)))])));

    /// <summary>
    /// The stripe darkens the half of the disc from x = 0 outward. The white sphere above and the
    /// dark one below, each about half as wide as the disc, then bend the straight border into an
    /// S.
    /// </summary>
    static Figure Cloth() => new Shoe(Rgb(0x465186), White).Build(
        Ring(new(0, 1.3f, -0.05f), 0.6f, 0.17f, Red),
        OnSides(0.8f, 0, Paint(Disc(Vector3.Zero, 0.38f, 0.22f, White), Wardrobe.Stripe(0.3f, 0.3f, Ink), Sphere(new(0, 0.18f, 0), 0.2f, White),
            Sphere(new(0, -0.18f, 0), 0.2f, Ink))),
        Ring(new(0, 1.02f, 1.1f), 0.2f, 0.08f, Gold));

    static Figure Sea() => new Shoe(Rgb(0x96552A), Rgb(0x4A2A16)) { Cuff = Wood, Print = [Box(new(0, 0.85f, -0.4f), new(2, 0.12f, 1.1f), 0.02f, Ink)] }.Build(
        Drum(new(0, 1.25f, -0.05f), 0.58f, 0.8f, 0.92f, 0.1f, Wood),
        OnSides(0.82f, 0.2f, Paint(Box(Vector3.Zero, new(0.3f, 0.28f, 0.14f), 0.06f, Gold), Box(Vector3.Zero, new(0.14f, 0.13f, 1), 0.02f, Brown))));

    /// <summary>
    /// The band colours just the top of each steel tube, from y = 1.43 up. The flames end at 0.1 -
    /// 0.08 = 0.02, barely above the ground, as this shoe has no Lift.
    /// </summary>
    static Figure Rocket() => new Shoe(Blue, Red) { Cuff = White }.Build(
        OnSides(0.9f, 0.15f, Emblems.Star(Vector3.Zero, 0.42f, Gold)),
        Pair(Paint(Limb(new(0.36f, 0.85f, -1), new(0.36f, 1.5f, -1), 0.32f, 0.28f, Steel), Wardrobe.Band(1.85f, 0.42f, Red))),
        Pair(Faded(Limb(new(0.36f, 0.5f, -1.05f), new(0.36f, 0.1f, -1.4f), 0.26f, 0.08f, Orange), Orange, Lemon)));

    static Figure Iron() => new Shoe(Steel, Slate) { Cuff = Gold,
        Print = [.. new[] { 0.85f, 1.25f }.Select(z => Box(new(0, 0, z), new(2, 1.3f, 0.06f), 0.02f, Slate))] }.Build(
        OnSides(1, 0, Emblems.Heart(Vector3.Zero, 0.42f, Red)), Turned(new(0, 90, 0), new(0, 0.7f, -1.1f), Emblems.Star(new(0, 0.7f, -1.1f), 0.42f, Gold)));

    /// <summary>
    /// Wheels of radius 0.37 at y = -0.24 reach down about 0.6, the Lift. The hub's disc is longer
    /// than the wheel is wide, so its colour shows on both sides.
    /// </summary>
    static Figure Skate() => new Shoe(Purple, Gold) { Cuff = Rgb(0xCFAEFF), Lift = 0.6f }.Build(
    [
        OnSides(0.9f, 0.05f, Join(Emblems.Star(Vector3.Zero, 0.48f, Gold), Disc(Vector3.Zero, 0.3f, 0.3f, Orange))),
        .. new[] { -0.4f, 0.45f, 1.3f }.Select(z => Turned(new(0, 90, 0), new(0, -0.24f, z),
            Paint(Disc(new(0, -0.24f, z), 0.37f, 0.75f, Sky), Disc(new(0, -0.24f, z), 0.16f, 2, White)))),
    ]);

    /// <summary>
    /// The boxes are 0.78 long and 0.78 apart, so the four colours meet without gaps from z = -1.09
    /// to 2.03. That covers the stretched ring, which runs from about -1.05 to 1.95.
    /// </summary>
    static Figure Light()
    {
        Vector3[] lights = [Pink, Lemon, Lime, Sky];
        return new Shoe(Rgb(0x4A36B8), Ink) { Cuff = Plum, Laces = Sky }.Build(
            OnSides(0.85f, 0.15f, Rope(0.08f, Pink, new(-0.55f, -0.15f, 0), new(-0.25f, 0.25f, 0), new(0.05f, -0.15f, 0), new(0.3f, 0.15f, 0),
                new(0.55f, -0.1f, 0))),
            Paint(Stretched(new(1, 1, 1.48f), new(0, 0, 0.45f), Ring(new(0, 0.2f, 0.45f), 0.86f, 0.15f, Pink)),
                [.. lights.Select((colour, i) => Box(new(0, 0, -0.7f + i * 0.78f), new(2, 1, 0.39f), 0.01f, colour))]));
    }

    /// <summary>
    /// The steel blocks end at -0.1 - 0.22 = -0.32, level with the ground at this Lift.
    /// </summary>
    static Figure Magnet() => new Shoe(White, Red) { Cuff = Orange, Lift = 0.32f }.Build(
        OnSides(0.95f, 0, Join(Hoop(Vector3.Zero, 0.3f, 0.09f, Slate), Sphere(Vector3.Zero, 0.26f, Sky))),
        Box(new(0, -0.1f, -0.35f), new(0.7f, 0.22f, 0.42f), 0.08f, Steel), Box(new(0, -0.1f, 1.2f), new(0.7f, 0.22f, 0.42f), 0.08f, Steel));

    /// <summary>
    /// The bars narrow away from z = 0.42, near the sole's middle, to follow its outline:
    /// half-widths of 0.89 at z = 0.1 and 0.76 at -0.55.
    /// </summary>
    static Figure Heavy() => new Shoe(Orange, Charcoal) { Cuff = Charcoal, Toe = Charcoal, Lift = 0.25f, Print = [Wardrobe.Band(1.3f, 0.1f, Lemon)] }.Build(
        [.. new[] { -0.55f, 0.1f, 0.75f, 1.4f }.Select(z => Box(new(0, 0, z), new(0.95f - MathF.Abs(z - 0.42f) * 0.2f, 0.25f, 0.23f), 0.08f, Ink))]);

    static Figure Golden() => new Shoe(Gold, Lemon) { Laces = White, Lift = 0.25f }.Build(OnSides(0.8f, 0, Emblems.Star(Vector3.Zero, 0.4f, White)),
        Studs(Orange));

    static Figure Spiked() => new Shoe(Green, White) { Laces = White, Lift = 0.25f, Print = [Wardrobe.Band(0.55f, 0.08f, Pine)] }.Build(
        OnSides(0.88f, 0, Emblems.Football(Vector3.Zero, 0.34f)), Studs(Pine));

    /// <summary>
    /// The two crossed bars are turned by 45 degrees into an X. They are far deeper than the patch,
    /// so they colour it right through and add no shape.
    /// </summary>
    static Figure Stitched() => new Shoe(Wood, Brown) { Cuff = Lime, Lift = 0.25f }.Build(
        OnSides(0.92f, 0, Paint(Box(Vector3.Zero, new(0.42f, 0.38f, 0.12f), 0.1f, Lime),
            Turned(new(0, 0, 45), Vector3.Zero,
                Join(Box(Vector3.Zero, new(0.3f, 0.06f, 1), 0.01f, Brown), Box(Vector3.Zero, new(0.06f, 0.3f, 1), 0.01f, Brown))))),
        Studs(White));
}
