/*
 * Builds the skiers, skaters and toys of the snow country as trees of named parts with their
 * clips. What must move alone is a part with its own joint, and the rest is joined into one body
 * shape. The hare, the soldier and the bear bring their motions with them, while engine and wagon
 * share the chassis made by Carriage and get no clip here. The clips move limbs and body on the
 * spot and hold no travel along the road.
 */
using static Scamper.Studio.Hazards.Gear;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Hazards;

/// <summary>Those who move about on the snow country's roads. All are tall: go round them.</summary>
static class WinterSports
{
    /// <summary>It crosses on skis from the side.</summary>
    [Model(Triangles = 1400)]
    public static Figure SkiingHare()
    {
        var fur = Rgb(0xC9A27C);
        // The yellow stripe is painted before the arms are joined on, so it stays on the trunk.
        // The sticks belong to this shape and lean with the hare.
        var hare = Join(
            Paint(Blend(1, Ball(new(0, 7, 0), new(4, 4.6f, 3.8f), Green), Pair(Limb(new(2, 4, 0), new(2.2f, 1.4f, 0.6f), 1.7f, 1.3f, Green))),
                Layer(7.4f, 0.8f, Yellow)),
            Blend(0.6f, Sphere(new(0, 13.4f, 0.8f), 3.3f, fur), Pair(Limb(new(1.3f, 16, 0), new(2, 22, -2.4f), 1.1f, 1.2f, fur))),
            Eyes(new(1.4f, 14, 3.5f), 0.85f), Sphere(new(0, 12.8f, 4.1f), 0.6f, Pink), Ring(new(0, 10.8f, 0.4f), 2.7f, 0.9f, Orange),
            Sphere(new(0, 5, -4), 1.6f, White),
            Pair(Limb(new(3.4f, 9, 0), new(5, 7.4f, 2.6f), 1.1f, 1, Green)), Pair(Limb(new(5.2f, 8.4f, 3), new(5.4f, 1, -3), 0.3f, 0.3f, Dark)));
        var skis = Pair(Rope(0.6f, Orange, new(2.2f, 0.6f, -6), new(2.2f, 0.6f, 5.4f), new(2.2f, 2, 7.2f)));
        // Skis and body are separate roots: the clip nods only the body, about a joint just above
        // the snow, and the skis stay flat.
        return new(new Part("Skis", Vector3.Zero, skis), new Part("Body", new(0, 1, 0), hare))
        {
            Motions = [Cycle("Ski", 0.8f, new Pose().Nod("Body", 12).Stretch("Body", -0.1f), new Pose().Nod("Body", 2))],
        };
    }

    /// <summary>A toy soldier who marches in from the side, turns to the runner and crashes his cymbals at frame 6 of 14.</summary>
    [Model(Triangles = 1500)]
    public static Figure ToySoldier()
    {
        var body = Join(
            Paint(Drum(new(0, 6, 0), 8, 3.6f, 3.9f, 1.2f, Green), Layer(7.8f, 0.6f, White)), Sphere(new(0, 10.4f, 3.7f), 0.6f, Yellow),
            Sphere(new(0, 12.2f, 3.7f), 0.6f, Yellow),
            Sphere(new(0, 16.2f, 0), 3.1f, Rgb(0xFFD9AE)), Eyes(new(1.2f, 16.6f, 2.6f), 0.7f), Pair(Sphere(new(1.9f, 15.2f, 2.1f), 0.7f, Pink)),
            Drum(new(0, 17.8f, 0), 6, 3, 3.3f, 1, Dark), Sphere(new(0, 21, 3.1f), 1, Yellow));
        // Each cymbal is part of its arm, so turning the arm at the shoulder is enough to bring
        // the pair together.
        var arm = Join(Limb(new(3.8f, 12.6f, 0), new(4.6f, 11.4f, 4.6f), 1.2f, 1, Green), Roller(new(3.6f, 11.4f, 5.4f), 2.9f, 0.4f, 0.3f, Brass));
        var leg = Join(Limb(new(1.7f, 6.4f, 0), new(1.7f, 1.6f, 0), 1.5f, 1.3f, White), Ball(new(1.7f, 1.1f, 0.6f), new(1.5f, 1.1f, 2.3f), Dark));
        return new(new Part("Body", new(0, 6, 0), body,
            [.. Part.Both(new("Arm", new(3.8f, 12.6f, 0), arm)), .. Part.Both(new("Leg", new(1.7f, 6.4f, 0), leg))]))
        {
            // The 6.4 is the height of the hip joint. "Crash" opens the arms to 60 by 0.4 seconds
            // and closes them to -32 at 0.6, which is frame 6 at ten a second. There each cymbal's
            // middle has come from 3.6 to about 0.8 from the centre line.
            Motions =
            [
                Gait("March", 25, 6.4f, 40, ["LegRight"], ["LegLeft"]),
                new("Crash", 1.4f, (0, new Pose()), (0.4f, Facing(60)), (0.6f, Facing(-32).Stretch("Body", 0.1f)), (0.8f, Facing(20)), (1.4f, Facing(0))),
            ],
        };

        // Holds the quarter turn in each pose after the first; a pose without it would turn him
        // back towards his line of march. Arms and legs hang on the body and turn with it.
        static Pose Facing(float arms) => new Pose().Twist("Body", 90).Twist("Arm", arms);
    }

    /// <summary>A polar bear who skates in circles.</summary>
    [Model(Triangles = 1400)]
    public static Figure SkatingBear()
    {
        var fur = Rgb(0xFFF3DC);
        // The legs are not a mirrored pair: one stands on the only skate, and the other is
        // stretched out behind.
        var bear = Join(
            Paint(Blend(1, Ball(new(0, 9, 0), new(4.6f, 5, 4.2f), Violet), Pair(Limb(new(3.6f, 11.6f, 0), new(6.4f, 13.4f, -1), 1.5f, 1.2f, Violet))),
                Layer(9, 0.8f, Yellow)),
            Blend(0.6f, Sphere(new(0, 16, 0.6f), 3.4f, fur), Ball(new(0, 15.2f, 3.4f), new(1.7f, 1.3f, 1.5f), fur),
                Pair(Sphere(new(2.6f, 18.6f, 0), 1.1f, fur))),
            Sphere(new(0, 15.7f, 4.8f), 0.7f, Dark), Pair(Sphere(new(1.4f, 17, 3.4f), 0.5f, Dark)), Drum(new(0, 18.6f, 0), 3.4f, 2.2f, 0.5f, 0.3f, Orange),
            Limb(new(1.2f, 5, 0), new(0.6f, 1.8f, 0), 1.9f, 1.5f, fur), Box(new(0.6f, 0.5f, 0.4f), new(0.4f, 0.5f, 2.8f), 0.3f, Steel),
            Limb(new(-2, 6, -1), new(-2.4f, 6.4f, -6), 1.9f, 1.5f, fur));
        // Both poses tilt to the same side, 10 and then 3 degrees, so the bear keeps leaning one
        // way as in a curve. The joint is on the ice, so it leans from the foot.
        return new(new Part("Body", Vector3.Zero,
            bear)) { Motions = [Cycle("Skate", 1.2f, new Pose().Nod("Body", 10).Tilt("Body", 10), new Pose().Nod("Body", 6).Tilt("Body", 3))] };
    }

    /// <summary>
    /// The cab starts at 11.6 - 6 = 5.6, a little below the top of the chassis at 5.8, so no gap
    /// shows between them.
    /// </summary>
    [Model(Triangles = 1500)]
    public static Figure ToyEngine() => Carriage(Join(
        Tube(new(0, 9.4f, 2.4f), 4.4f, 5, Green), Tube(new(0, 9.4f, 7.4f), 3.4f, 0.6f, Brass), Tube(new(0, 9.4f, 7.8f), 2.2f, 0.7f, Rgb(0xFFF6B8)),
        Drum(new(0, 13, 4), 6.4f, 1.3f, 2.4f, 0.4f, Dark), Box(new(0, 11.6f, -4.6f), new(5, 6, 3), 0.8f, Orange),
        Box(new(0, 18, -4.6f), new(5.8f, 0.7f, 3.8f), 0.5f, Yellow)));

    /// <summary>Loaded with building blocks.</summary>
    [Model(Triangles = 1000)]
    public static Figure ToyWagon() => Carriage(Join(
        Box(new(0, 9, 0), new(5, 3.4f, 6), 0.7f, Violet), Turned(new(0, 18, 0), Vector3.Zero, Box(new(0, 15.6f, 0), new(3.3f), 0.6f, Yellow))));

    /// <summary>
    /// The load is not moved to fit: it must be modelled in its final place, reaching down to the
    /// chassis top at 4.6 + 1.2 = 5.8. Both axles are children of the body and follow it.
    /// </summary>
    static Figure Carriage(Shape load) => new(new Part("Body", Vector3.Zero, Join(Box(new(0, 4.6f, 0), new(4.8f, 1.2f, 7.8f), 0.5f, Wood), load),
        Axle("WheelFront", 4.4f, 2.9f, 5.7f), Axle("WheelBack", -4.4f, 2.9f, 5.7f)));
}
