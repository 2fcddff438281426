/*
 * Builds the mountain obstacles as still Shapes, joined from simple solids around x = 0 with the
 * road at y = 0. The first four are too high to jump over; the sleeping bag, the windsock and the
 * rope coils stay under the jump of 9, the windsock closely with its knob at 8 + 0.9. Banner, Bats
 * and Gong hang between the posts of HighBars and end above the 7 that a slide needs, the gong at
 * 14 - 6.3 = 7.7. SleepingBag takes its striped body from TownObstacles.Stripes, so a change there
 * shows here too.
 */
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>What stands in the way in the mountains. Nothing to go round is red, as the rock is.</summary>
static class MountainObstacles
{
    /// <summary>
    /// These add to the shared colours of Paints. Green is not the Green of TownObstacles, which
    /// has a value of its own. A colour times a number scales all three parts alike, which is how
    /// StoneFace gets a darker and a lighter Granite for its fade without further fields.
    /// </summary>
    static readonly Vector3 Granite = Rgb(0x8C84A8), Green = Rgb(0x3FA562), Shag = Rgb(0x4E3A44), Cream = Rgb(0xFFEFD2);

    /// <summary>A stone face that has seen many runners.</summary>
    [Model(Triangles = 900)]
    public static Shape StoneFace() => Join(
        Faded(Blend(0.8f, Box(new(0, 9.5f, 0), new(5.4f, 10, 3.6f), 2, Granite), Box(new(0, 15, 3), new(5, 1.1f, 1.4f), 0.8f, Granite),
            Limb(new(0, 14, 3.4f), new(0, 9.4f, 4.2f), 0.9f, 1.7f, Granite)), Granite * 0.8f, Granite * 1.25f),
        Pair(Ball(new(2.7f, 12.8f, 3.4f), new(1.4f, 0.9f, 0.6f), Yellow)), Box(new(0, 5.2f, 3.5f), new(2.8f, 0.5f, 0.5f), 0.4f, Dark),
        Ball(new(-1, 19.4f, 0), new(4.4f, 1.4f, 3.4f), Green));

    /// <summary>
    /// The three volumes of fur are blended and faded first, and the muzzle, brow, horns and feet
    /// are joined on afterwards, so that these keep hard edges and their own colours. The feet
    /// reach from 0 to 3 while the body begins at 2, which sinks them 1 deep into the fur. The
    /// horns are the widest part: 6 and 0.8 of rope make 6.8 to each side, within the 7.5 of half a
    /// lane. Pair mirrors a shape across x = 0, so only the side with positive x is written down.
    /// </summary>
    [Model(Triangles = 1200)]
    public static Shape Yak() => Join(
        Faded(Blend(1.5f, Drum(new(0, 2, -1), 9, 6.2f, 5.4f, 1.5f, Shag), Ball(new(0, 12, -1), new(5.6f, 6, 5), Shag),
            Ball(new(0, 11, 3.6f), new(3.6f, 3.8f, 3), Shag)),
            Shag, Rgb(0x8A6A66)),
        Ball(new(0, 8.8f, 5.8f), new(2.6f, 1.8f, 1.6f), Pink), Ball(new(0, 13.6f, 5), new(3.4f, 1.7f, 1.9f), Cream),
        Pair(Sphere(new(1.6f, 11.6f, 6.2f), 0.55f, White)),
        Pair(Rope(0.8f, Cream, new(2.8f, 13.6f, 3.6f), new(5.6f, 14.6f, 3.8f), new(6, 18, 4))), Pair(Drum(new(3, 0, 2), 3, 1.4f, 1.4f, 0.4f, Dark)),
        Sphere(new(0, 5.4f, 5.4f), 1.2f, Yellow));

    /// <summary>
    /// Both arms start at x = 0, inside the trunk, so that the blend lets them grow out of it
    /// without a gap. They are written one by one and not with Pair, because they differ: one
    /// leaves at 6 and ends at 13, the other leaves at 9 and ends at 15. Each reaches 5 + 1.8 = 6.8
    /// sideways, which still fits a lane. The stone has its centre at y = 0, so only its upper half
    /// shows and hides the foot of the trunk.
    /// </summary>
    [Model(Triangles = 800)]
    public static Shape Cactus() => Join(
        Faded(Blend(0.8f, Limb(new(0, 1, 0), new(0, 16.5f, 0), 3.2f, 3, Green), Rope(1.8f, Green, new(0, 6, 0), new(4.8f, 7, 0), new(5, 13, 0)),
            Rope(1.8f, Green, new(0, 9, 0), new(-4.8f, 10, 0), new(-5, 15, 0))), Green * 0.75f, Rgb(0x8AD66A)),
        Ball(new(1, 19.6f, 0.6f), new(1.7f, 1.1f, 1.7f), Pink), Sphere(new(1, 20.4f, 0.8f), 0.7f, Yellow), Ball(new(0, 0, 0), new(5.8f, 2.4f, 4), Granite));

    /// <summary>Somebody has packed for everything.</summary>
    [Model(Triangles = 1100)]
    public static Shape Rucksack() => Join(
        Box(new(0, 7, 0), new(5, 7.2f, 3.4f), 2.2f, Green), Box(new(0, 12.6f, 0.5f), new(5.2f, 2.2f, 3.6f), 1.6f, Green * 0.8f),
        Box(new(0, 4.8f, 3.2f), new(3.2f, 2.6f, 1.3f), 0.9f, Yellow), Pair(Box(new(2.6f, 10.4f, 3.7f), new(0.6f, 2.4f, 0.5f), 0.3f, Wood)),
        Limb(new(-4, 17, 0), new(4, 17, 0), 2.4f, 2.4f, Rgb(0x9A62D6)), Disc(new(5.4f, 7, 2), 2.1f, 0.8f, Dark),
        Limb(new(5.4f, 8, 2), new(5, 13, 2), 0.4f, 0.4f, Dark));

    /// <summary>A marmot who sleeps late.</summary>
    [Model(Triangles = 1100, Far = 420)]
    public static Shape SleepingBag() => Join([
        .. TownObstacles.Stripes(-4.6f, 5, 1.8f, 3.2f, 3.2f), Sphere(new(-4.9f, 3.1f, 0), 2.9f, Red),
        Blend(0.4f, Sphere(new(4.8f, 4, 0.4f), 2.8f, Wood), Sphere(new(3.6f, 6.6f, 0.4f), 0.9f, Wood), Sphere(new(6.4f, 6.4f, 0.4f), 0.9f, Wood)),
        Ball(new(5, 3.3f, 2.7f), new(1.5f, 1.1f, 0.9f), Cream), Sphere(new(5, 3.9f, 3.5f), 0.45f, Dark),
        Limb(new(3.4f, 4.9f, 2.7f), new(4.3f, 4.8f, 3), 0.25f, 0.25f, Dark), Limb(new(5.6f, 4.8f, 3), new(6.5f, 4.9f, 2.5f), 0.25f, 0.25f, Dark)]);

    /// <summary>A windsock on a pole that is far too short.</summary>
    [Model(Triangles = 900, Far = 360)]
    public static Shape Windsock() => Join([
        Limb(new(-6.6f, 0, 0), new(-6.6f, 7.6f, 0), 0.7f, 0.6f, Dark), Sphere(new(-6.6f, 8, 0), 0.9f, Yellow),
        Ball(new(-6.4f, 0, 0), new(2, 1.4f, 2.4f), Granite),
        Turned(new(0, 0, -96), new(-6, 4.6f, 0), Join([.. Enumerable.Range(0, 5).Select(i =>
            Drum(new(-6, 4.6f + i * 2.6f, 0), 2.65f, 3.4f - i * 0.3f, 3.1f - i * 0.3f, 0.2f, i % 2 == 0 ? Red : White))]))]);

    /// <summary>Two coils of climbing rope.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape RopeCoils() => Join([
        .. Enumerable.Range(0, 4).Select(i => Pair(Ring(new(3.7f, 0.9f + i * 1.6f, 0), 2.7f - i * 0.15f, 1, i % 2 == 0 ? Red : White))),
        Limb(new(3.7f, 2, 0), new(4.4f, 8, 0), 0.45f, 0.45f, Wood), Limb(new(2.4f, 8.2f, 0), new(6.2f, 7.7f, 0), 0.3f, 0.6f, Granite)]);

    /// <summary>A banner with the sign of the mountain.</summary>
    [Model(Triangles = 1100, Far = 440)]
    public static Shape Banner() => Join([
        HighBars.Posts(), Limb(new(-7.4f, 23.4f, 0), new(7.4f, 23.4f, 0), 0.6f, 0.6f, Yellow), Box(new(0, 16.6f, 0), new(6.2f, 6.6f, 0.7f), 0.5f, Blue),
        Rope(0.6f, White, new(-4.2f, 14, 0.6f), new(-1.4f, 20, 0.6f), new(0.8f, 16, 0.6f), new(2.2f, 18, 0.6f), new(4.2f, 14, 0.6f)),
        .. Enumerable.Range(-2, 5).Select(i => Limb(new(i * 2.5f, 10.4f, 0), new(i * 2.5f, 8, 0), 1.1f, 0.5f, PaleBlue))]);

    /// <summary>Two bats, asleep at last.</summary>
    [Model(Triangles = 1200, Far = 460)]
    public static Shape Bats() => Join(
        HighBars.Posts(), Limb(new(-7.4f, 23, 0), new(7.4f, 23, 0), 0.7f, 0.7f, Wood),
        Pair(Join(
            Blend(0.5f, Limb(new(3.2f, 21.4f, 0), new(3.2f, 15.6f, 0), 1.2f, 3.1f, Blue), Sphere(new(3.2f, 11.4f, 0.5f), 2.6f, Blue),
                Limb(new(1.9f, 10, 0.5f), new(1.2f, 7.8f, 0.5f), 1, 0.3f, Blue), Limb(new(4.5f, 10, 0.5f), new(5.2f, 7.8f, 0.5f), 1, 0.3f, Blue)),
            Ball(new(3.2f, 16.4f, 2), new(1.5f, 2.6f, 1.3f), PaleBlue), Sphere(new(2.2f, 11, 2.7f), 0.6f, White), Sphere(new(4.2f, 11, 2.7f), 0.6f, White))));

    /// <summary>A gong of blue bronze.</summary>
    [Model(Triangles = 1000, Far = 400)]
    public static Shape Gong() => Join(
        HighBars.Posts(), Limb(new(-7.4f, 23.4f, 0), new(7.4f, 23.4f, 0), 0.9f, 0.9f, Wood),
        Pair(Limb(new(3.6f, 23, 0), new(2.6f, 19, 0), 0.35f, 0.35f, White)),
        Disc(new(0, 14, 0), 6.3f, 1.2f, Blue), Hoop(new(0, 14, 0.5f), 4.2f, 0.5f, PaleBlue), Ball(new(0, 14, 0.5f), new(1.9f, 1.9f, 1.2f), PaleBlue));
}
