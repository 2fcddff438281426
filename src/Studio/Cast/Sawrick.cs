/*
 * Builds the stoat as a tree of parts that hangs from the hips: the body carries head, arms and
 * boiler, and the hips carry legs, coat tails and tail. Shapes and pivots are all given in one
 * space, that of the standing figure with its soles at y = 0, so a shape that moves needs its
 * pivot moved too. Limbs are described once, at +x, and Part.Both supplies the pair. Himself
 * assembles the tree, then adds the spanner and the clips.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>萨瑞克, the stoat: a tinkerer, vain, never quite fast enough.</summary>
static class Sawrick
{
    /// <summary>
    /// These colours are his own. Cream and Red are also names in Dyes, which is not imported here,
    /// so a change to either side leaves the other as it is.
    /// </summary>
    static readonly Vector3 Fur = Rgb(0xB9824F), Cream = Rgb(0xFFF1DC), Coat = Rgb(0x7B4BC4), Lining = Rgb(0x4D2C8A), Brass = Rgb(0xF2B33D);
    static readonly Vector3 Copper = Rgb(0xD9693B), Leather = Rgb(0x3F3345), Red = Rgb(0xE33B4E), Steel = Rgb(0xC3CED9);
    static readonly Vector3 Glass = Rgb(0x74E4F7), Black = Rgb(0x33262B);

    [Model(nameof(Sawrick), Triangles = 9800, Fine = 34000)]
    public static Figure Himself()
    {
        // One skull serves both as the head's shape and as what Faces gets for eyes, brows and
        // smile, which are given no depth of their own. Nose, whiskers, hair and goggles have
        // fixed places and must be moved by hand if the skull changes.
        var skull = Skull();
        var eyes = new Part("Eyes", new(0, 11.75f, 1.5f), Faces.Eyes(skull, 0.72f, 11.75f, 0.86f, Rgb(0x4E8F3A), Rgb(0x8E5F38)));
        var head = new Part("Head", new(0, 9.3f, 0), Join(skull, Features(skull), Goggles()), [eyes, .. Part.Both(Ear())]);
        var body = new Part("Body", new(0, 5.6f, 0), Torso(), [head, .. Part.Both(Arm()), Boiler()]);
        var hips = new Part("Hips", new(0, 4.8f, 0), Waist(), [body, .. Part.Both(Leg()), .. Part.Both(CoatTail()), Tail()]);
        // The spanner is added after Part.Both has made two hands, since Arm knows only a "Hand".
        // Its pivot is the centre of the fist, so the two places must change together.
        return new(hips.With("HandRight", new("Spanner", new(3.15f, 5.15f, 1.05f), Spanner())))
        {
            // The head hangs from the body, so its 2 counts on top of the body's -4 and leaves it
            // at -2.
            Motions = Moves.All(new Pose().Nod("Body", -4).Nod("Head", 2), ChaserMoves.Dive, ChaserMoves.Taunt),
        };
    }

    /// <summary>
    /// The cream area reaches up to y = 11.25, about the middle of the muzzle, so fur stays above
    /// and cream lies below.
    /// </summary>
    static Shape Skull() => Paint(
        Blend(0.6f,
            Ball(new(0, 11.6f, 0), new(1.85f, 1.75f, 1.75f), Fur),
            Limb(new(0, 11.2f, 0.9f), new(0, 11.05f, 2.5f), 0.95f, 0.5f, Fur),
            Pair(Ball(new(0.95f, 10.9f, 0.7f), new(0.95f, 0.7f, 0.9f), Fur)),
            Limb(new(0, 10.6f, 0), new(0, 9.3f, 0), 0.95f, 0.85f, Fur)),
        Ball(new(0, 10.2f, 1.9f), new(1.5f, 1.05f, 2.6f), Cream));

    static Shape Features(Shape skull) => Join(
        Sphere(new(0, 11.3f, 3), 0.3f, Red),
        Faces.Brows(skull, 0.78f, 12.55f, 0.42f, -0.22f, 0.08f, 0.2f, Black),
        Faces.Smile(skull, 0, 10.62f, 0.45f, 0.16f),
        Pair(Rope(0.1f, Black, new(0.12f, 11, 2.92f), new(0.6f, 10.85f, 2.75f), new(1.1f, 10.95f, 2.5f), new(1.4f, 11.3f, 2.35f), new(1.3f, 11.55f, 2.35f))),
        Blend(0.2f,
            Limb(new(0, 13.1f, 0.5f), new(0.2f, 13.75f, 1.1f), 0.42f, 0.3f, Black),
            Limb(new(0.2f, 13.75f, 1.1f), new(0.65f, 13.9f, 0.7f), 0.3f, 0.1f, Black)));

    /// <summary>
    /// The lenses are built upright, as a drum stands, then turned by 60 degrees about their own
    /// middle. A turn of 90 would point them straight ahead; this leaves them looking 30 degrees
    /// upward.
    /// </summary>
    static Shape Goggles() => Join(
        Turned(new(-14, 0, 0), new(0, 12.7f, 0), Ring(new(0, 12.7f, 0), 1.5f, 0.2f, Leather)),
        Pair(Turned(new(60, 0, 0), new(0.68f, 12.95f, 1.3f), Join(
            Drum(new(0.68f, 12.7f, 1.3f), 0.6f, 0.62f, 0.62f, 0.12f, Brass),
            Ball(new(0.68f, 13.25f, 1.3f), new(0.46f, 0.2f, 0.46f), Glass)))));

    static Part Ear() => new("Ear", new(1.25f, 12.7f, -0.2f), Paint(
        Ball(new(1.5f, 13.1f, -0.2f), new(0.68f, 0.78f, 0.3f), Fur),
        Ball(new(1.52f, 13.1f, 0.2f), new(0.42f, 0.5f, 0.4f), Rgb(0xF3B8A0))))
    { Loose = 9 };

    static Shape Torso() => Join(
        Paint(Limb(new(0, 8.5f, 0), new(0, 6, 0), 1.15f, 1.5f, Coat),
            Ball(new(0, 7.6f, 1.6f), new(0.75f, 2.1f, 1.2f), Cream)),
        Ring(new(0, 9.2f, 0), 0.85f, 0.28f, Lining),
        Pair(Limb(new(0.12f, 8.85f, 1.25f), new(0.62f, 8.95f, 1.15f), 0.13f, 0.32f, Red)),
        Sphere(new(0, 8.85f, 1.3f), 0.2f, Red),
        Pair(Ball(new(0.95f, 6.8f, 1.12f), new(0.17f, 0.17f, 0.12f), Brass)),
        Pair(Ball(new(0.98f, 6, 1.2f), new(0.17f, 0.17f, 0.12f), Brass)));

    /// <summary>The boiler on his back steams, ticks, is wound up with a key, and has never yet helped him.</summary>
    static Part Boiler() => new("Boiler", new(0, 7.4f, -1.2f), Join(
        Limb(new(-0.75f, 7.3f, -1.95f), new(0.75f, 7.3f, -1.95f), 0.95f, 0.95f, Copper),
        Pair(Turned(new(0, 0, 90), new(0.8f, 7.3f, -1.95f), Ring(new(0.8f, 7.3f, -1.95f), 0.92f, 0.13f, Leather))),
        Rope(0.19f, Steel, new(-0.9f, 8, -1.95f), new(-1.1f, 8.9f, -2.1f), new(-1.1f, 9.6f, -2.1f)),
        Drum(new(-1.1f, 9.5f, -2.1f), 0.5f, 0.24f, 0.42f, 0.08f, Copper),
        Limb(new(0, 7.3f, -2.7f), new(0, 7.3f, -3.3f), 0.15f, 0.15f, Steel),
        Pair(Turned(new(90, 0, 0), new(0.48f, 7.3f, -3.4f), Ring(new(0.48f, 7.3f, -3.4f), 0.36f, 0.15f, Steel)))))
    { Loose = 9 };

    /// <summary>
    /// The belt belongs to the hips, at y = 5.65, and reaches out to 1.56. It covers the seam at
    /// 5.6 where the body turns.
    /// </summary>
    static Shape Waist() => Join(
        Ball(new(0, 5.1f, 0), new(1.62f, 1.15f, 1.5f), Coat),
        Ring(new(0, 5.65f, 0), 1.36f, 0.2f, Leather),
        Box(new(0, 5.65f, 1.5f), new(0.36f, 0.3f, 0.14f), 0.08f, Brass));

    /// <summary>
    /// Flattening to 0.45 about z = -1.1 also shortens the backward sweep: the lower end goes from
    /// z = -2.5 to -1.73.
    /// </summary>
    static Part CoatTail() => new("CoatTail", new(0.7f, 5.2f, -1), Stretched(new(1, 1, 0.45f), new(0.7f, 5.2f, -1.1f),
        Limb(new(0.7f, 5.1f, -1.1f), new(1, 2.7f, -2.5f), 0.7f, 0.75f, Coat)))
    { Loose = 3 };

    /// <summary>
    /// "Hand" holds the forearm as well, as its pivot is the elbow, where the upper limb ends. The
    /// radii there, 0.44 and 0.45, nearly match, so a bend shows no step.
    /// </summary>
    static Part Arm() => new("Arm", new(1.15f, 8.3f, 0), Limb(new(1, 8.3f, 0), new(2.5f, 6.75f, 0), 0.56f, 0.44f, Coat),
        new Part("Hand", new(2.5f, 6.75f, 0), Join(
            Limb(new(2.5f, 6.75f, 0), new(3, 5.6f, 0.75f), 0.45f, 0.42f, Coat),
            Blend(0.15f, Limb(new(3, 5.65f, 0.72f), new(3.05f, 5.45f, 0.85f), 0.5f, 0.5f, Brass), Sphere(new(3.15f, 5.15f, 1.05f), 0.52f, Brass)))));

    /// <summary>
    /// The box is cut from the upper side of the disc, from y = 7.5 past its edge at 8.28, and so
    /// opens the jaw.
    /// </summary>
    static Shape Spanner() => Join(
        Limb(new(3.15f, 4.3f, 1.1f), new(3.15f, 7.2f, 1.1f), 0.19f, 0.19f, Steel),
        Cut(Turned(new(90, 0, 0), new(3.15f, 7.6f, 1.1f), Drum(new(3.15f, 7.42f, 1.1f), 0.36f, 0.68f, 0.68f, 0.1f, Steel)),
            Box(new(3.15f, 8.2f, 1.1f), new(0.26f, 0.7f, 1), 0.05f, Steel)),
        Sphere(new(3.15f, 4.2f, 1.1f), 0.28f, Red));

    static Part Leg() => new("Leg", new(0.78f, 4.6f, 0), Limb(new(0.78f, 4.5f, 0), new(0.88f, 2.7f, 0), 0.9f, 0.62f, Lining),
        new Part("Foot", new(0.88f, 2.6f, 0), Join(
            Limb(new(0.88f, 2.6f, 0), new(0.92f, 0.85f, 0), 0.56f, 0.5f, Leather),
            Ring(new(0.88f, 2.25f, 0), 0.5f, 0.22f, Brass),
            Blend(0.3f,
                Ball(new(0.95f, 0.55f, 0.35f), new(0.62f, 0.55f, 1), Leather),
                Limb(new(0.97f, 0.45f, 0.8f), new(1, 0.75f, 1.9f), 0.42f, 0.16f, Leather)))));

    /// <summary>
    /// Each part's pivot is the end of the limb before it, and the radii on both sides differ by
    /// only 0.01, so the tail bends without gaps. The black sphere colours the tip from about y =
    /// 6.6 up.
    /// </summary>
    static Part Tail() => new("Tail", new(0, 4.7f, -1.2f), Limb(new(0, 4.7f, -1.1f), new(0, 4.6f, -2.8f), 0.42f, 0.52f, Fur),
        new Part("TailMiddle", new(0, 4.6f, -2.8f), Limb(new(0, 4.6f, -2.8f), new(0, 5.7f, -4.2f), 0.53f, 0.56f, Fur),
            new Part("TailEnd", new(0, 5.7f, -4.2f), Paint(
                Limb(new(0, 5.7f, -4.2f), new(0, 7.8f, -4.5f), 0.57f, 0.3f, Fur),
                Sphere(new(0, 8.6f, -4.5f), 2, Black))) { Loose = 4 }) { Loose = 5 }) { Loose = 6 };
}
