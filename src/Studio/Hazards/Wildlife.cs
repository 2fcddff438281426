/*
 * Builds the animals as trees of named parts, each with a shape, a joint to turn about and perhaps
 * children, and gives them their clips. Shapes and joints are both in the coordinates of the whole
 * figure, so whatever moves one must move the other. Monkey serves the lone monkey and the pair
 * with the banner, and Flier serves the three birds. Part.Both turns one limb into a right and a
 * left one, whose names end in "Right" and "Left"; gaits use those full names.
 */
using static Scamper.Studio.Hazards.Gear;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Hazards;

/// <summary>The animals on the forest's roads.</summary>
static class Wildlife
{
    static Vector3 MonkeyFur => Rgb(0xB0692C);
    static Vector3 Skin => Rgb(0xFFD9AE);

    /// <summary>Small and cheerful: it can be kicked. It walks with a watermelon, and runs without.</summary>
    [Model(Triangles = 1500)]
    public static Figure RoadMonkey()
    {
        // The middle of the melon, used for its shape and its joint alike. It rests over the
        // raised hands of Monkey, which end at (3.1, 11, 0.6), so a change to the arms must move
        // it too.
        Vector3 above = new(0, 12.6f, 0.2f), rind = Rgb(0x1F7A3A);
        var melon = Paint(Ball(above, new(3.3f, 2.3f, 2.3f), Rgb(0x7BD35A)), Band(0, 0.35f, rind), Band(1.7f, 0.3f, rind), Band(-1.7f, 0.3f, rind));
        // The melon hangs on the body and sways with it, but stays a part with its own name.
        return new(Monkey("").With("Body", new("Melon", above, melon)))
        {
            // The 3 in "Walk" is the height of the legs' joint in Monkey. The body rocks with the
            // step: a swing of 28 degrees tilts it by 28 / 7 = 4.
            Motions =
            [
                Cycle("Idle", 1.2f, new Pose().Tilt("Body", 5), new Pose().Tilt("Body", -5)),
                Gait("Walk", 8, 3, 32, ["LegRight"], ["LegLeft"], swing => new Pose().Tilt("Body", swing / 7)),
                Gait("Run", 30, 3.4f, 70, ["LegRight"], ["LegLeft"], swing => new Pose().Nod("Body", 12).Tilt("Body", swing / 12)),
                KickAway,
            ],
        };
    }

    /// <summary>Two monkeys who carry a blue banner on poles.</summary>
    [Model(Triangles = 2000)]
    public static Figure MonkeyPair()
    {
        // A chevron takes no depth, so cloth and chevrons are made at z = 0 and moved together to
        // 1.4, where the poles stand.
        var banner = Join(
            Pair(Limb(new(6.6f, 8, 1.4f), new(6.6f, 24, 1.4f), 0.55f, 0.55f, Wood)), Pair(Sphere(new(6.6f, 24.4f, 1.4f), 1, Yellow)),
            Moved(new(0, 0, 1.4f), Join(Box(new(0, 16.4f, 0), new(6.2f, 7, 0.6f), 0.5f, Blue), Chevron(18.4f, 0.9f), Chevron(13.6f, 0.9f))));
        // The marks keep the two monkeys' part names apart, and leave the bare name "Body" to the
        // banner that carries them both.
        Part[] bearers = [Carrier("A", 7.6f), Carrier("B", -7.6f)];
        // One monkey's right leg steps with the other's left, so the two mirror each other. The
        // 2.7 is the joint height of 3 after scaling by 0.9.
        return new(new Part("Body", Vector3.Zero, banner, bearers))
        {
            Motions = [Gait("Walk", 14, 2.7f, 40, ["LegARight", "LegBLeft"], ["LegALeft", "LegBRight"], swing => new Pose().Tilt("Body", swing / 30))],
        };

        static Part Carrier(string mark, float x) => Shifted(Monkey(mark), new(x, 0, 0));

        // Scales and moves joint and shape alike, then does the same for the children. They get
        // the same shift, not a sum, because their places are not relative to the parent. The
        // right leg of "A" goes from (1, 3, 0) to (0.9 + 7.6, 2.7, 0). Parts must have a shape, as
        // those of Monkey do.
        static Part Shifted(Part part, Vector3 by) =>
            new(part.Name, part.Joint * 0.9f + by, Moved(by, Scaled(0.9f, part.Solid!)), [.. part.Parts.Select(inner => Shifted(inner, by))]);
    }

    [Model(Triangles = 1100)]
    public static Figure Squirrel()
    {
        Vector3 fur = Rgb(0xE8792B), cream = Rgb(0xFFEBCB);
        // The feet and the nut are in the body shape; only the tail is a part of its own.
        var body = Join(
            Paint(Blend(0.7f, Ball(new(0, 2.9f, 0), new(2.1f, 2.6f, 2), fur), Ball(new(0, 6.1f, 0.7f), new(2.1f, 1.8f, 1.8f), fur),
                    Pair(Limb(new(1.2f, 7.3f, 0.4f), new(1.6f, 9, 0.3f), 0.65f, 0.25f, fur))),
                Ball(new(0, 2.8f, 1.8f), new(1.4f, 1.9f, 1.1f), cream), Ball(new(0, 5.4f, 2.3f), new(1.3f, 0.8f, 0.9f), cream)),
            Eyes(new(0.9f, 6.6f, 2.1f), 0.55f), Sphere(new(0, 5.9f, 2.6f), 0.3f, Dark),
            Sphere(new(0, 3.4f, 2.5f), 1, PaleWood), Ball(new(0, 4.1f, 2.5f), new(1.15f, 0.55f, 1.15f), Wood),
            Pair(Ball(new(1.3f, 0.5f, 1), new(0.8f, 0.5f, 1.4f), fur)));
        // The tail starts at (0, 1.6, -1.8), which is also its joint below, so it wags from its
        // root.
        var tail = Faded(Blend(1, Limb(new(0, 1.6f, -1.8f), new(0, 5, -3.8f), 1, 2.2f, fur), Sphere(new(0, 8, -3.6f), 2.5f, fur)), fur, Rgb(0xFFB765));
        return new(new Part("Body", new(0, 3, 0), body, new Part("Tail", new(0, 1.6f, -1.8f), tail)))
        {
            // With no legs to swing, "Run" is a string of hops: the body is squashed on the
            // ground, then lifted by 3.6 while the tail streams behind.
            Motions =
            [
                Cycle("Idle", 0.9f, new Pose().Tilt("Tail", 16), new Pose().Tilt("Tail", -16).Stretch("Body", 0.08f)),
                Cycle("Run", 0.36f, new Pose().Stretch("Body", -0.15f).Nod("Body", 14), new Pose().Lift("Body", 3.6f).Nod("Body", 22).Nod("Tail", -30)),
                KickAway,
            ],
        };
    }

    /// <summary>Big and cross, with its tail up: go round it. "Idle" is its prowl.</summary>
    [Model(Triangles = 2200)]
    public static Figure WildTiger()
    {
        // Used only as a stencil for paint, so it may be far wider than the trunk. It begins at 14
        // - 4.6 = 9.4, which leaves the belly without stripes.
        Shape Stripe(float z) => Box(new(0, 14, z), new(9, 4.6f, 0.55f), 0, Dark);
        // The head is painted before it is joined to eyes, nose and teeth, so its stripes do not
        // run over them.
        var head = Paint(Blend(1, Ball(new(0, 14.4f, 7), new(5.2f, 4.4f, 4), Orange), Pair(Ball(new(3.8f, 12.8f, 7), new(2.3f, 1.9f, 2), Orange))),
            Pair(Ball(new(3.2f, 11.6f, 9), new(3.4f, 1.9f, 3), White)), Box(new(0, 18, 9), new(0.5f, 1.7f, 4), 0, Dark),
            Pair(Box(new(5.4f, 14.2f, 8), new(1.6f, 0.35f, 4), 0, Dark)), Pair(Box(new(2, 18.4f, 9), new(0.4f, 1.2f, 4), 0, Dark)));
        // The tail is painted by itself, since its dark layers at heights 16 and 21 would
        // otherwise mark the head and ears as well.
        var body = Join(
            Paint(Limb(new(0, 10.4f, 3), new(0, 10, -6), 4.9f, 4.3f, Orange), Stripe(1), Stripe(-2.4f), Stripe(-5.8f),
                Ball(new(0, 8, 7), new(2.8f, 3.4f, 3), White)),
            head, Pair(Paint(Ball(new(3.9f, 18.4f, 6.4f), new(1.6f, 1.6f, 0.8f), Orange), Ball(new(3.9f, 18.4f, 7.2f), new(0.9f, 0.9f, 0.8f), Dark))),
            Pair(Ball(new(1.1f, 12.9f, 10.6f), new(1.5f, 1.1f, 1), White)), Ball(new(0, 13.8f, 11.3f), new(0.9f, 0.6f, 0.6f), Pink),
            Ball(new(0, 11.4f, 10), new(1.7f, 1.1f, 0.9f), Rgb(0x8A1F2B)), Pair(Limb(new(1.2f, 12.1f, 10.9f), new(1.2f, 10.9f, 11), 0.42f, 0.15f, White)),
            Eyes(new(2.1f, 15.3f, 10.3f), 1), Pair(Limb(new(0.9f, 16, 11), new(3.3f, 17, 9.9f), 0.42f, 0.36f, Dark)),
            Paint(Rope(0.95f, Orange, new(0, 12, -9), new(0.6f, 16, -12), new(2.2f, 21, -11)), Layer(16, 0.6f, Dark), Layer(21, 1.6f, Dark)));
        return new(new Part("Body", new(0, 9, 0), body, [.. Part.Both(Leg("Fore", 3.6f)), .. Part.Both(Leg("Hind", -6))]))
        {
            // In "Idle" diagonal legs step together. "Run" moves the legs in pairs, fore against
            // hind. In its second and fourth poses it lifts the pair that is swinging back towards
            // its positive angle, hind first and then fore, so that the feet clear the road.
            Motions =
            [
                Gait("Idle", 22, 8, 32, ["ForeRight", "HindLeft"], ["ForeLeft", "HindRight"]),
                Cycle("Run", 0.44f, new Pose().Swing("Fore", 62).Swing("Hind", -55).Lift("Body", 1.6f).Nod("Body", -6),
                    new Pose().Lift("Hind", 2.4f), new Pose().Swing("Fore", -45).Swing("Hind", 42).Nod("Body", 7), new Pose().Lift("Fore", 2.4f)),
            ],
        };

        // Made for the side where x is positive; Part.Both supplies the other. The limb starts at
        // the joint, so the leg turns at its upper end.
        static Part Leg(string name, float z) => new(name, new(3, 8, z),
            Join(Limb(new(3, 8, z), new(3.2f, 1.8f, z), 2.1f, 1.6f, Orange), Ball(new(3.2f, 1.2f, z + 0.7f), new(1.9f, 1.2f, 2.3f), White)));
    }

    /// <summary>A mole in a hard hat, in a red and white ring: jump over it.</summary>
    [Model(Triangles = 1400)]
    public static Figure RoadMole()
    {
        Vector3 fur = Rgb(0x5C5068), earth = Rgb(0x8A5A34);
        // The ring is squeezed to 0.8 in depth to follow the hill, whose radii are 6 and 4.8.
        var hill = Join(Ball(Vector3.Zero, new(6, 2.2f, 4.8f), earth),
            Paint(Stretched(new(1, 1, 0.8f), Vector3.Zero, Ring(new(0, 0.9f, 0), 5.8f, 1.1f, White)), Band(0, 1.3f, Red), Pair(Band(5.4f, 1.5f, Red))));
        var mole = Join(
            Limb(new(0, -1, 0), new(0, 4.4f, 0), 3.1f, 2.9f, fur), Sphere(new(0, 4, 3.1f), 0.9f, Pink), Eyes(new(1.2f, 5.1f, 2.4f), 0.65f),
            Box(new(0, 2.8f, 2.9f), new(0.6f, 0.55f, 0.25f), 0.15f, White), Pair(Ball(new(3.1f, 2.8f, 1.8f), new(1.2f, 1, 0.6f), Pink)),
            Paint(Ball(new(0, 6.5f, 0), new(3, 1.9f, 3), Red), Band(0, 0.6f, White)), Ring(new(0, 6.1f, 0.3f), 2.9f, 0.4f, Red));
        // The mole is modelled standing up, so "up" is the empty pose. Lowered by 5.2, its hat
        // reaches 6.5 + 1.9 - 5.2 = 3.2, and so still peeps out above the hill's top at 2.2.
        Pose down = new Pose().Lift("Mole", -5.2f), up = new();
        // Hill and mole stand side by side rather than one in the other, so the mole can sink and
        // rise while the hill stays. "PopUp" starts from the lowered pose, shoots 2 too high,
        // settles, looks to both sides and ends upright.
        return new(new Part("Hill", Vector3.Zero, hill), new Part("Mole", Vector3.Zero, mole))
        {
            Motions =
            [
                Cycle("Idle", 0.5f, down, down.With(new Pose().Lift("Mole", 0.5f).Stretch("Hill", 0.15f))) with { Sinks = true },
                new("PopUp", 2.4f, (0, down), (0.15f, new Pose().Lift("Mole", 2).Stretch("Mole", 0.2f)), (0.35f, up), (0.8f, new Pose().Twist("Mole", 35)),
                    (1.4f, new Pose().Twist("Mole", -35)), (2.4f, up)) { Sinks = true, Holds = true },
            ],
        };
    }

    /// <summary>
    /// The three birds differ only in two colours and in the number given to Flapping, so a change
    /// to Flier alters them all.
    /// </summary>
    [Model(Triangles = 1000)]
    public static Figure Crow() => Flier(Rgb(0x3B3560), Rgb(0x5A5190), Flapping("Fly", 0.4f));

    /// <summary>It steals coins, and does no other harm.</summary>
    [Model(Triangles = 1000)]
    public static Figure Magpie() => Flier(Rgb(0x24506E), White, Flapping("Fly", 0.3f));

    /// <summary>It carries something in its claws, and lets it fall.</summary>
    [Model(Triangles = 1000)]
    public static Figure SnowOwl() => Flier(Rgb(0xB98A5E), Rgb(0xFFF1DC), Flapping("Fly", 0.6f));

    /// <summary>A bird in flight, around its origin.</summary>
    static Figure Flier(Vector3 coat, Vector3 breast, Motion flight)
    {
        var body = Join(
            Paint(Blend(1, Ball(new(0, 0, -0.6f), new(3.2f, 3, 4.4f), coat), Sphere(new(0, 1.8f, 3), 2.7f, coat),
                Ball(new(0, 0.8f, -6), new(2.4f, 0.6f, 3), coat)),
                Ball(new(0, -1.8f, 2), new(2.6f, 2.4f, 3.4f), breast)),
            Limb(new(0, 1.3f, 5), new(0, 0.6f, 7.6f), 1.1f, 0.2f, Yellow), Eyes(new(1.3f, 2.6f, 4.9f), 0.95f),
            Pair(Limb(new(1.2f, -2.4f, 0), new(1.4f, -4.4f, 0.6f), 0.4f, 0.6f, Yellow)));
        // The wing runs from x = 1.4 to 10.6, so the band at 10.4 colours its tip. Its joint at
        // 2.2 lies within the body, which hides the root as it beats.
        var wing = Paint(Turned(new(-22, 0, 0), Vector3.Zero, Ball(new(6, 0.8f, -0.4f), new(4.6f, 0.7f, 3), coat)), Band(10.4f, 1.8f, breast));
        return new(new Part("Body", Vector3.Zero, body, Part.Both(new("Wing", new(2.2f, 0.8f, 0), wing)))) { Motions = [flight] };
    }

    /// <summary>A monkey with both arms up.</summary>
    /// <param name="mark">Tells its parts from those of another in the same model.</param>
    static Part Monkey(string mark)
    {
        // The raised arms are in the body shape and cannot move alone; what the monkey carries has
        // to fit them.
        var body = Join(
            Paint(Blend(0.6f, Ball(new(0, 4.6f, 0), new(2, 2.4f, 1.7f), MonkeyFur), Ball(new(0, 8.2f, 0.2f), new(2.5f, 2.2f, 2.1f), MonkeyFur)),
                Ball(new(0, 4.3f, 1.5f), new(1.3f, 1.6f, 1), Skin), Ball(new(0, 8.2f, 2), new(1.9f, 1.6f, 1.3f), Skin)),
            Ball(new(0, 7.4f, 1.8f), new(1.4f, 0.9f, 0.9f), Skin), Ball(new(0, 7.2f, 2.55f), new(0.7f, 0.3f, 0.25f), Dark),
            Eyes(new(0.85f, 8.8f, 2.05f), 0.55f),
            Pair(Ball(new(2.8f, 8.3f, 0), new(0.95f, 1.05f, 0.5f), Skin)),
            Pair(Rope(0.55f, MonkeyFur, new(1.6f, 5.8f, 0), new(3.9f, 7.4f, 0.6f), new(3.1f, 11, 0.6f))),
            Rope(0.4f, MonkeyFur, new(0, 3.2f, -1.4f), new(1.4f, 3, -3.4f), new(2.8f, 5.2f, -3.8f)));
        var leg = Blend(0.3f, Limb(new(1, 3, 0), new(1.1f, 0.7f, 0), 0.8f, 0.6f, MonkeyFur), Ball(new(1.1f, 0.5f, 0.5f), new(0.8f, 0.5f, 1.2f), Skin));
        // With the mark "A" the parts are "BodyA", "LegARight" and "LegALeft"; with an empty mark
        // they have the plain names that the lone monkey's clips use.
        return new("Body" + mark, new(0, 4, 0), body, Part.Both(new("Leg" + mark, new(1, 3, 0), leg)));
    }
}
