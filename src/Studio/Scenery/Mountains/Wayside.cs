/*
 * Built things of the mountains: bridges, flags, houses, lanterns, a tent and a kite. The angular
 * ones are laid block by block with a Mason, whose calls chain and whose Work is the finished
 * mesh; the cairn and the sky lanterns are smooth shapes instead. Roofs takes a Mason that already
 * holds the walls and goes on building upon it. HighLine and Pagoda depend on the measures of
 * Rocks.Pinnacle and Rocks.Mesa.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>What climbers have built and left in the mountains.</summary>
static class Wayside
{
    static readonly Vector3 Timber = Rgb(0x8A5238), Hemp = Rgb(0xF2D9A0), Stone = Rgb(0xB5A2B8), Jade = Rgb(0x2FAE9C), Lacquer = Rgb(0xD43F35),
        Gold = Rgb(0xFFC233);
    /// <summary>
    /// Flags cycle through these by index, and PaperKite picks entries 0 and 2 for its sail, so the
    /// order shows in the models.
    /// </summary>
    static readonly Vector3[] Cloths = [Gold, Jade, Rgb(0xFF6FA8), Rgb(0xFFF6EA), Rgb(0x9A62D6)];

    /// <summary>One square of a rope bridge's side.</summary>
    [Model]
    public static Facets RopeRail()
    {
        var rail = new Mason().Block(new(0, 4, 0), new(0.8f, 6.4f, 0.8f), Timber, 0.4f).Beam(new(-8, -1, 0), new(8, -1, 0), 1, Timber);
        // The hand rope falls from 9.4 at the post to 7.6 at both ends, where it meets the rope of
        // the next square at the same height.
        foreach (var x in (ReadOnlySpan<float>)[-8, 8]) rail.Beam(new(0, 9.4f, 0), new(x, 7.6f, 0), 0.45f, Hemp).Beam(new(0, 8, 0), new(x, 0, 0), 0.28f, Hemp);
        return rail.Work;
    }

    /// <summary>The gate at each end of a rope bridge, with the cables that carry it.</summary>
    [Model]
    public static Facets BridgeTower()
    {
        var tower = new Mason().Block(new(0, 46, 0), new(31, 1.6f, 1.6f), Lacquer, 0.6f).Taper(new(0, 51, 0), new(35, 6), new(30, 0), 5, Jade);
        foreach (var x in (ReadOnlySpan<float>)[-26.5f, 26.5f])
        {
            tower.Block(new(x, 24, 0), new(2, 28, 2), Lacquer, 0.9f).Block(new(x, -2, 0), new(3.6f, 7, 3.6f), Stone, 0.9f);
            // Each cable is two straight pieces, the lower one flatter (20 down over 30, after 26
            // over 28), which suggests a hanging curve. They run both ways, so the same tower fits
            // either end.
            foreach (var way in (ReadOnlySpan<int>)[-1, 1])
                tower.Beam(new(x, 46, 0), new(x, 20, way * 28), 0.5f, Hemp).Beam(new(x, 20, way * 28), new(x, 0, way * 58), 0.5f, Hemp)
                    .Block(new(x, 0, way * 58), new(1.5f, 1.6f, 2), Stone, 0.7f);
        }
        return tower.Work;
    }

    /// <summary>Cloths on a line across the road.</summary>
    [Model]
    public static Facets WindFlags()
    {
        // The posts differ because the line does: it ends at 57 on the left and 49 on the right, 1
        // below each top.
        var flags = new Mason().Beam(new(-30, -4, 0), new(-30, 58, 0), 0.7f, Timber).Beam(new(30, -4, 0), new(30, 50, 0), 0.7f, Timber);
        // The square keeps the remainder from going negative, and the tilt is thus 18 or 30.
        // Adding 5 does the same for the colour index, which would otherwise leave the array.
        for (var i = -5; i < 5; i++)
            flags.Beam(Line(i), Line(i + 1), 0.22f, Hemp)
                .At((Line(i) + Line(i + 1)) / 2, new(18 + i * i % 3 * 12, 0, i * 3 - 6))
                    .Block(new(0, -2.6f, 0), new(2.3f, 2.6f, 0.1f), Cloths[(i + 5) % Cloths.Length]);
        return flags.Work;

        static Vector3 Line(int step) => new(step * 6, 47.5f + step * step * 0.22f - step * 0.8f, 0);
    }

    /// <summary>Two needles of rock at the ends of a gorge 256 long, and the line between them that catches a rope 118 above the road.</summary>
    [Model]
    public static Facets HighLine()
    {
        const int Steps = 7;
        var line = new Mason();
        // Scaling comes before moving, so the -40 is not stretched. The tops reach 126 * 1.46 -
        // 40, about 144, just above the ends of the line at 140.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-62, 10), (62, 290)])
            line.Work.Mesh.Add(Rocks.Pinnacle().Mesh, Matrix4x4.CreateScale(1.1f, 1.46f, 1.1f) * Matrix4x4.CreateTranslation(x, -40, z));
        for (var i = -Steps; i < Steps; i++)
            line.Beam(Line(i), Line(i + 1), 0.8f, Hemp).At((Line(i) + Line(i + 1)) / 2, new(0, 24 + i * i % 3 * 9, i * 2))
                .Block(new(0, -6, 0), new(4.4f, 5.4f, 0.2f), Cloths[(i + Steps) % Cloths.Length]);
        return line.Work;

        // Steps -7 and 7 land on the needles at (-62, 10) and (62, 290), and step 0 is the lowest
        // point, 118 at z = 150. Change the needles and these numbers together.
        static Vector3 Line(int step) => new(step * 62f / Steps, 118 + step * step * 22f / (Steps * Steps), 150 + step * 140f / Steps);
    }

    [Model]
    public static Facets Pavilion()
    {
        var house = new Mason().Block(new(0, 0, 0), new(12, 3, 12), Stone, 0.8f);
        // The posts stand from 3, the top of the base, to 21, where Roofs begins.
        for (var side = 0; side < 360; side += 90) house.Wall(side, 8).Block(new(8, 12, 0), new(1, 9, 1), Lacquer, 0.5f);
        return Roofs(house, 21, 14, 2).Work;
    }

    /// <summary>It stands on top of a <see cref="Rocks.Mesa"/>.</summary>
    [Model]
    public static Facets Pagoda() => Roofs(new Mason().Block(new(0, 105, 0), new(10, 6, 10), Lacquer, 0.5f), 111, 17, 4).Work;

    [Model]
    public static Facets StoneLantern() => new Mason()
        .Block(new(0, 0.5f, -3), new(2.4f, 1.5f, 2.4f), Stone, 0.5f).Block(new(0, 4, -3), new(1.1f, 3, 1.1f), Stone, 0.4f)
        .Block(new(0, 7, -3), new(2.4f, 0.6f, 2.4f), Stone, 0.3f).Taper(new(0, 11, -3), new(3.4f), new(0.5f), 2.8f, Jade).Work;

    /// <summary>
    /// Fills the gap from 7.6 to 11 between tray and roof of StoneLantern, so both must keep the
    /// same place and heights.
    /// </summary>
    [Model]
    public static Facets StoneLanternLight() => new Mason().Block(new(0, 9.3f, -3), new(1.7f), Rgb(0xFFE08A), 0.4f).Work;

    /// <summary>
    /// The steps between stones shrink, 2.7, 2.3 and 1.9, along with their thickness, so each still
    /// rests in the one below.
    /// </summary>
    [Model(Triangles = 260, Far = 110)]
    public static Shape Cairn() => Join([.. Enumerable.Range(0, 4).Select(i =>
        Ball(new(i % 2 * 0.6f, 1.2f + i * (2.9f - i * 0.2f), 0), new(4 - i * 0.85f, 1.8f - i * 0.2f, 3.6f - i * 0.75f), i % 2 == 0 ? Stone : Hemp))]);

    [Model]
    public static Facets Tent()
    {
        var tent = new Mason().Taper(new(0, -1, 0), new(9, 8), new(0, 8), 14, Gold).Beam(new(0, 0, 8.4f), new(0, 19, 8.4f), 0.35f, Timber);
        // The dark wedge is smaller than the tent and moved 0.3 forward: it shows at the front as
        // an opening and stays hidden elsewhere.
        return tent.Taper(new(0, -1, 0.3f), new(4, 8), new(0, 8), 10, Rgb(0x6B3A4A)).Block(new(2.2f, 17.4f, 8.4f), new(2, 1.3f, 0.1f), Jade).Work;
    }

    /// <summary>A kite with its tail, around its own middle.</summary>
    [Model]
    public static Facets PaperKite()
    {
        var kite = new Mason();
        // Each quarter has one corner at the origin, and the turns of 45 plus 90 stand the square
        // on its tip. Opposite quarters share a colour.
        for (var i = 0; i < 4; i++) kite.At(default, new(0, 0, 45 + i * 90)).Block(new(2.2f, 2.2f, 0), new(2.2f, 2.2f, 0.15f), Cloths[i % 2 * 2]);
        for (var i = 1; i < 6; i++) kite.At(new(MathF.Sin(i * 1.3f) * 2, -5 - i * 3, 0), new(0, 0, 45)).Block(default, new(0.9f, 0.9f, 0.1f), Cloths[i % 5]);
        return kite.Work;
    }

    /// <summary>A few paper lanterns that drift upwards.</summary>
    [Model(Triangles = 360, Far = 160)]
    public static Shape SkyLanterns() => Join([.. ((Vector3[])[new(0, 0, 0), new(11, 13, 9), new(-8, 22, -14), new(3, 35, 20)]).Select(at =>
        Faded(Drum(at, 6, 1.9f, 2.9f, 1.1f, Gold), Rgb(0xFFF2A8), Rgb(0xFF7A3C)))]);

    /// <summary>Roofs above one another, each smaller than the last, with a golden knob on top.</summary>
    static Mason Roofs(Mason house, float y, float half, int count)
    {
        // Each roof is a flat eave with a steeper part above, and its block rises to y + 10,
        // exactly where the next roof starts. The Pagoda gets half widths of 17, 13.3, 10.3 and
        // 8.1 from 111 upwards. Only the last block is golden and rounded; a count of 0 leaves the
        // house as it was.
        for (var i = 0; i < count; i++, y += 10, half *= 0.78f)
            house.Taper(new(0, y, 0), new(half), new(half * 0.62f), 1.6f, Jade).Taper(new(0, y + 1.6f, 0), new(half * 0.62f), new(half * 0.3f), 4, Jade)
                .Block(new(0, y + 6, 0), new(half * 0.36f, 4, half * 0.36f), i + 1 < count ? Lacquer : Gold, i + 1 < count ? 0 : half * 0.25f);
        return house;
    }
}
