/*
 * Models a still fountain and a goat with one clip, in which it crouches, turns a somersault and
 * lands where it stood.
 */
using static Scamper.Studio.Hazards.Gear;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Hazards;

/// <summary>Set pieces beside the road.</summary>
static class Sights
{
    /// <summary>
    /// The water is 2.8 high and the rim 4.2, so it lies inside the basin. Its radius of 11 reaches
    /// the middle of the ring, which leaves no gap.
    /// </summary>
    [Model(Triangles = 1100)]
    public static Shape MurmuringFountain() => Join(
        Ring(new(0, 2, 0), 11, 2.2f, Rgb(0xE6D2B5)), Drum(Vector3.Zero, 2.8f, 11, 11, 0.3f, Rgb(0x4FC8E8)),
        Drum(Vector3.Zero, 11, 2.6f, 1.6f, 0.4f, Rgb(0xE6D2B5)), Drum(new(0, 10, 0), 2.6f, 2.4f, 6.4f, 0.6f, Rgb(0xE6D2B5)),
        Blend(0.8f, Ball(new(0, 16, 0), new(2.2f, 3.8f, 2.2f), Brass), Pair(Ball(new(1.8f, 19.6f, 0), new(1.6f, 1, 0.6f), Brass))));

    /// <summary>A goat who leaps for joy when somebody comes. Its feet are 12 above the origin, on a crag.</summary>
    [Model(Triangles = 1000)]
    public static Figure LeapingGoat()
    {
        var goat = Moved(new(0, 12, 0), Join(
            Blend(1, Ball(new(0, 7.4f, 0), new(3.4f, 3.2f, 5.2f), White), Limb(new(0, 9, 3), new(0, 13, 5), 1.8f, 2.2f, White),
                Limb(new(0, 13, 5), new(0, 12, 8), 2, 1.2f, White),
                Pair(Limb(new(2, 6, 3), new(2, 0.6f, 3), 1.1f, 0.7f, White)), Pair(Limb(new(2, 6, -3), new(2, 0.6f, -3), 1.1f, 0.7f, White))),
            Pair(Rope(0.7f, PaleWood, new(1.1f, 14.6f, 5), new(2.2f, 17.4f, 3.6f), new(3, 16.4f, 1.4f))), Eyes(new(1.2f, 13.8f, 6.6f), 0.6f),
            Limb(new(0, 11, 7.4f), new(0, 9, 7.4f), 0.7f, 0.2f, Steel)));
        // The pivot is near the middle of the belly, 12 for the crag and 7 for the goat, so it
        // somersaults about itself and not about its feet.
        return new(new Part("Goat", new(0, 19, 0), goat))
        {
            // A turn of -360 looks like rest. It is repeated at 1.4 so that the goat stands still
            // after landing at 0.9 and doesn't turn back.
            Motions =
            [
                new("Idle", 1.4f, (0, new Pose()), (0.15f, new Pose().Stretch("Goat", -0.2f).Lift("Goat", -1.4f)),
                    (0.5f, new Pose().Lift("Goat", 15).Nod("Goat", -170)),
                    (0.9f, new Pose().Nod("Goat", -360)), (1.4f, new Pose().Nod("Goat", -360))) { Sinks = true },
            ],
        };
    }
}
