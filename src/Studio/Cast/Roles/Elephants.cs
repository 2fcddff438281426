/*
 * Dresses one elephant body in five costumes. Each method sets colours and options on an Elephant,
 * calls Build for the tree of parts, then adds to it: Wearing puts shapes on a named part, and
 * With hangs a further part below one. RoleAttribute turns every method into a run model and a
 * menu model named after the method, so a new name means new file names. Parts that are props are
 * dropped from the run model. Part names matter as well, since the shared run clips in Families
 * are built for them.
 */
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Cast.Wardrobe;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>托宾 in all his clothes.</summary>
static class Elephants
{
    /// <summary>Dungarees, and a slice of melon for a backpack.</summary>
    [Role]
    public static Part Tobbin()
    {
        var seams = Rgb(0xF08A1D);
        var elephant = new Elephant
        {
            Print =
            [
                Band(1.9f, 2.6f, Gold), Box(new(0, 4.6f, 2.5f), new(1.25f, 1.35f, 2), 0.3f, Gold),
                Pair(Turned(new(0, 0, 8), new(0.95f, 5.5f, 0), Box(new(0.95f, 6, 0), new(0.27f, 2, 5), 0.1f, seams))),
            ],
        };
        Vector3 melon = new(0, 6, -2.4f);
        // The box covers y 6 to 10 and takes off the upper half of the disc. The colours are
        // thicker than the slice, 2 against 1.1, so they go right through it. Red comes after
        // cream and is smaller, 1.38 against 1.58, which leaves a cream ring 0.2 wide inside the
        // green rind.
        var slice = Paint(Cut(Disc(melon, 1.9f, 1.1f, Green), Box(melon + new Vector3(0, 2, 0), new(3, 2, 2), 0.02f, Red)),
            Disc(melon, 1.58f, 2, Cream), Disc(melon, 1.38f, 2, Red));
        // The pips lie at z -2.95, the outer face of the slice: -2.4 less half its thickness of
        // 1.1. Move them along with the melon.
        return elephant.Build().Wearing("Body",
            Pair(Ball(new(0.95f, 5.55f, 2), new(0.25f, 0.25f, 0.18f), White)), Ball(new(0, 4.95f, 2.12f), new(0.42f, 0.42f, 0.14f), Red), slice,
            Pair(Ball(new(0.7f, 5.5f, -2.95f), new(0.12f, 0.18f, 0.1f), Ink)), Ball(new(0, 5.1f, -2.95f), new(0.12f, 0.18f, 0.1f), Ink));
    }

    /// <summary>Armour that is a little tight, a plumed helmet, and a shield on his back.</summary>
    [Role]
    public static Part KnightTobbin()
    {
        var elephant = new Elephant { Shirt = Steel, Shoulders = Slate, Gloves = Steel, Boots = Steel, Trousers = Slate, Hems = Gold, HasTuft = false };
        Vector3 crest = new(0, 11.5f, -0.1f), arch = new(0, 12.7f, -1.1f), shield = new(0, 5.1f, -2.4f), grip = new(3.9f, 3.8f, 0.9f);
        // The second part pivots on the point where the first limb ends, so the plume stays joined
        // as it bends. Both are Loose, and Families.Rig copies loose parts into the elephant's
        // clips by name: one whose name the lead already has is passed over, so these names must
        // not be reused for something else.
        var plume = new Part("Crest", crest, Limb(crest, arch, 0.3f, 0.75f, Red),
            new Part("CrestEnd", arch,
                Blend(0.4f, Limb(arch, new(0.3f, 12.2f, -2.6f), 0.76f, 0.7f, Red), Limb(new(0.3f, 12.2f, -2.6f), new(0.6f, 10.6f, -3.2f), 0.7f, 0.2f, Red)))
            { Loose = 5 })
        { Loose = 7 };
        // The cutting box ends at y 9.6, and it turns about a point on that top face, so the rim
        // still passes through 9.6 at the middle when it tilts. The gold ring below uses the same
        // angle and pivot; change both together or it leaves the rim.
        var helmet = Cut(Ball(new(0, 9.3f, -0.05f), new(2.6f, 2.25f, 2.35f), Steel),
            Turned(new(-16, 0, 0), new(0, 9.6f, 0), Box(new(0, 7.6f, 0), new(4, 2, 4), 0.02f, Steel)));
        return elephant.Build().With("Head", plume)
            .Wearing("Head", helmet, Turned(new(-16, 0, 0), new(0, 9.6f, 0),
                Stretched(new(1.1f, 1, 1), Vector3.Zero, Ring(new(0, 9.62f, 0), 2.26f, 0.24f, Gold))),
                Sphere(crest, 0.42f, Gold))
            .Wearing("Body", Emblems.Heart(Front(elephant.Torso, 1.1f, 5.3f), 0.6f, Red), Ring(new(0, 4.3f, 0.05f), 2.15f, 0.24f, Brown),
                Disc(shield, 1.7f, 0.6f, Blue), Hoop(shield - new Vector3(0, 0, 0.15f), 1.65f, 0.22f, Gold),
                    Emblems.Heart(shield - new Vector3(0, 0, 0.3f), 1, Red))
            .Wearing("Arm", Ball(new(2.15f, 5.9f, 0), new(1.05f, 0.8f, 1), Steel))
            .With("HandRight", Prop(grip, Turned(new(70, 0, 0), grip, Toys.Sword(grip))));
    }

    /// <summary>A white suit with two tanks. The template puts the glass helmet over his head.</summary>
    [Role]
    public static Part SpaceTobbin()
    {
        var elephant = new Elephant { Shirt = White, Shoulders = White, Gloves = Orange, Boots = Orange, Trousers = White, Hems = Slate, Reach = 0.68f };
        // Pair adds the mirrored tank at x -0.95. With a radius of 0.88 the two stop 0.07 short of
        // the middle, leaving a gap of 0.14.
        Vector3 tank = new(0.95f, 3.9f, -2.7f);
        return elephant.Build().Wearing("Body",
            Ring(new(0, 6.05f, 0.2f), 2.1f, 0.42f, Orange), Box(new(0, 4.7f, 2.05f), new(0.95f, 0.55f, 0.3f), 0.18f, Slate),
            Sphere(new(0.5f, 4.7f, 2.3f), 0.22f, Red), Sphere(new(0, 4.7f, 2.3f), 0.22f, Lemon), Sphere(new(-0.5f, 4.7f, 2.3f), 0.22f, Sky),
            Pair(Paint(Limb(tank, tank + new Vector3(0, 1.7f, 0), 0.88f, 0.88f, Steel), Band(6.4f, 0.9f, Red), Band(4.6f, 0.16f, Orange))),
            Pair(Drum(tank - new Vector3(0, 1.35f, 0), 0.8f, 0.62f, 0.35f, 0.1f, Charcoal)))
            .With("Body", Prop(tank with { X = 0, Y = 2.6f },
                Pair(Faded(Limb(new(0.95f, 2.3f, -2.7f), new(0.95f, -0.6f, -2.7f), 0.6f, 0.1f, Orange), Orange, Lemon))));
    }

    /// <summary>A red singlet and headband, and a barbell that he takes everywhere.</summary>
    [Role]
    public static Part StrongTobbin()
    {
        var elephant = new Elephant { Print = [Band(3, 2.75f, Red), Pair(Stripe(1.05f, 0.34f, Red))], Trousers = Red, Hems = White };
        Vector3 wrist = new(3.2f, 4.45f, 0.33f), bar = new(0, 5.6f, -2.5f);
        // Bar and plates are joined before the turn of -14 about the bar's middle, so they tilt as
        // one piece.
        return elephant.Build()
            .Wearing("Head", Headband(Elephant.Skull, 9.9f, 0.3f, Red))
            .Wearing("Body", Ring(new(0, 4.3f, 0.05f), 2.1f, 0.36f, Brown), Disc(new(0, 4.3f, 2.35f), 0.62f, 0.3f, Gold),
                Turned(new(0, 0, -14), bar,
                    Join(Limb(bar with { X = -4 }, bar with { X = 4 }, 0.24f, 0.24f, Steel), Pair(Plate(2.6f, 1.45f)), Pair(Plate(3.3f, 1.05f)))))
            .Wearing("Arm", Sphere(new(2.5f, 5.45f, 0.2f), 0.85f, Rgb(0x7FB0E8)))
            .Wearing("Hand", Turned(new(-18, 0, 40), wrist, Ring(wrist, 0.66f, 0.24f, White)));

        // A disc faces along z, so a quarter turn about y sets it square on the bar. It turns
        // about its own centre and thus stays at the given x; Pair supplies the plate at the other
        // end.
        Shape Plate(float x, float radius) => Turned(new(0, 90, 0), bar with { X = x }, Disc(bar with { X = x }, radius, 0.66f, Charcoal));
    }

    /// <summary>A green shirt with the number 4, and a ball that never falls off his head.</summary>
    [Role]
    public static Part StrikerTobbin()
    {
        var elephant = new Elephant
        {
            Shirt = Green, Shoulders = Green, Print = [Pair(Stripe(1.6f, 0.16f, White))], Trousers = White, Hems = Pine, Boots = Green, HasTuft = false,
        };
        Vector3 ball = new(0, 12, 0);
        // The ball is a part of its own but not a prop, so it stays on in runs. The 4 is a single
        // stroke through four points: up the stem, down the slant to the left, and across to the
        // right.
        return elephant.Build()
            .With("Head", new("HeadBall", ball, Emblems.Football(ball, 1.25f)))
            .Wearing("Body", Ring(new(0, 6.5f, 0.05f), 1.5f, 0.26f, White),
                Emblems.OnBack(elephant.Torso, 0.18f, White, 0.35f, 4.5f, 0.35f, 6.1f, -0.65f, 5, 0.7f, 5));
    }
}
