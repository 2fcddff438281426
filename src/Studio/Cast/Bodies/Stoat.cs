/*
 * Models a stoat as a tree of jointed parts in the coordinates of the whole figure, dressed either
 * in a tailcoat or in a jersey. Build assembles the hips with body, legs and tail, and the body
 * with head and arms. For a tailcoat WithTails then returns an extended copy of that tree, with
 * coat tails, belt, buckle and buttons.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The body of 萨瑞克, the stoat, and the colours of what he wears on it.</summary>
sealed record Stoat
{
    static Vector3 Fur => Rgb(0xB59A7C);
    static Vector3 Black => Rgb(0x33262B);

    /// <summary>
    /// The four required colours have no default, so leaving one out is a compile error.
    /// </summary>
    public required Vector3 Coat { get; init; }
    public required Vector3 Collar { get; init; }
    public required Vector3 Trousers { get; init; }
    public required Vector3 Gloves { get; init; }
    /// <summary>
    /// Also the colour of the tailcoat's belt.
    /// </summary>
    public Vector3 Boots { get; init; } = Rgb(0x3F3345);
    /// <summary>
    /// Used for sleeve cuffs and boot tops, and on a tailcoat for buckle and buttons.
    /// </summary>
    public Vector3 Trim { get; init; } = Rgb(0xF2B33D);

    /// <summary>Areas that colour the coat.</summary>
    public Shape[] Print { get; init; } = [];

    /// <summary>A tailcoat has a belt and two tails; a jersey has neither.</summary>
    public bool IsTailcoat { get; init; } = true;

    /// <summary>
    /// Includes the neck, which runs down to y 9.3, the joint of the head. The pale area covers the
    /// underside of the snout and the throat.
    /// </summary>
    public static Shape Skull => Paint(
        Blend(0.6f,
            Ball(new(0, 11.6f, 0), new(1.85f, 1.75f, 1.75f), Fur),
            Limb(new(0, 11.2f, 0.9f), new(0, 11.05f, 2.5f), 0.95f, 0.5f, Fur),
            Pair(Ball(new(0.95f, 10.9f, 0.7f), new(0.95f, 0.7f, 0.9f), Fur)),
            Limb(new(0, 10.6f, 0), new(0, 9.3f, 0), 0.95f, 0.85f, Fur)),
        Ball(new(0, 10.2f, 1.9f), new(1.9f, 1.2f, 2.6f), Rgb(0xFFF8EE)));

    /// <summary>The shirt front that a tailcoat leaves open.</summary>
    public static Shape ShirtFront => Ball(new(0, 7.6f, 1.6f), new(0.75f, 2.1f, 1.2f), Dyes.Cream);

    public Shape Torso => Paint(Limb(new(0, 8.5f, 0), new(0, 6, 0), 1.15f, 1.5f, Coat), Print);

    public Part Build()
    {
        var skull = Skull;
        // The last colour gives him half-closed lids, which the other animals' eyes are built
        // without.
        var eyes = new Part("Eyes", new(0, 11.75f, 1.5f), Faces.Eyes(skull, 0.72f, 11.75f, 0.86f, Rgb(0x4E8F3A), Rgb(0x8A7058)));
        var head = new Part("Head", new(0, 9.3f, 0), Join(skull, Features(skull)), [eyes, .. Part.Both(Ear)]);
        // The collar is joined after the torso is painted, so Print doesn't colour it.
        var body = new Part("Body", new(0, 5.6f, 0), Join(Torso, Ring(new(0, 9.2f, 0), 0.85f, 0.28f, Collar)), [head, .. Part.Both(Arm)]);
        // A tailcoat reaches over the hips and so colours them; under a jersey they belong to the
        // trousers.
        var hips = new Part("Hips", new(0, 4.8f, 0), Ball(new(0, 5.1f, 0), new(1.62f, 1.15f, 1.5f), IsTailcoat ? Coat : Trousers),
            [body, .. Part.Both(Leg), Tail]);
        return IsTailcoat ? WithTails(hips) : hips;
    }

    Part WithTails(Part hips)
    {
        // Squeezing the depth to 0.45 about the upper end makes a flat flap of the limb: its lower
        // end moves from z -2.5 to about -1.73.
        var tail = Stretched(new(1, 1, 0.45f), new(0.7f, 5.2f, -1.1f), Limb(new(0.7f, 5.1f, -1.1f), new(1, 2.7f, -2.5f), 0.7f, 0.75f, Coat));
        // Wearing is called on the root of the tree with a part's name, so Build must have put the
        // body in before. The result has to be returned, as the with expression leaves the given
        // hips unchanged.
        return (hips with { Parts = [.. hips.Parts, .. Part.Both(new("CoatTail", new(0.7f, 5.2f, -1), tail) { Loose = 3 })] })
            .Wearing("Hips", Ring(new(0, 5.65f, 0), 1.36f, 0.2f, Boots), Box(new(0, 5.65f, 1.5f), new(0.36f, 0.3f, 0.14f), 0.08f, Trim))
            .Wearing("Body", Pair(Ball(new(0.95f, 6.8f, 1.12f), new(0.17f, 0.17f, 0.12f), Trim)),
                Pair(Ball(new(0.98f, 6.2f, 1.16f), new(0.17f, 0.17f, 0.12f), Trim)));
    }

    /// <summary>
    /// The brow rises outwards from y 12.33 to 12.75, which makes him look cross. The black rope
    /// starts beside the nose and curls up at its outer end, from y 10.85 to 11.55.
    /// </summary>
    static Shape Features(Shape skull) => Join(
        Sphere(new(0, 11.3f, 3), 0.3f, Rgb(0xEE5A78)),
        Faces.Brows(skull, 0.78f, 12.55f, 0.42f, -0.22f, 0.08f, 0.2f, Black),
        Faces.Smile(skull, 0, 10.62f, 0.45f, 0.16f),
        Pair(Rope(0.1f, Black, new(0.12f, 11, 2.92f), new(0.6f, 10.85f, 2.75f), new(1.1f, 10.95f, 2.5f), new(1.4f, 11.3f, 2.35f), new(1.3f, 11.55f, 2.35f))));

    static Part Ear => new("Ear", new(1.25f, 12.7f, -0.2f), Paint(
        Ball(new(1.6f, 12.95f, -0.2f), new(0.68f, 0.78f, 0.3f), Fur),
        Ball(new(1.62f, 12.95f, 0.2f), new(0.42f, 0.5f, 0.4f), Rgb(0xF3B8A0))))
    { Loose = 9 };

    /// <summary>
    /// Upper arm and forearm meet at (2.5, 6.75, 0), which is also the joint of the hand; a change
    /// to one needs all three.
    /// </summary>
    Part Arm => new("Arm", new(1.15f, 8.3f, 0), Limb(new(1, 8.3f, 0), new(2.5f, 6.75f, 0), 0.56f, 0.44f, Coat),
        new Part("Hand", new(2.5f, 6.75f, 0), Join(
            Limb(new(2.5f, 6.75f, 0), new(3, 5.6f, 0.75f), 0.45f, 0.42f, Coat),
            Blend(0.15f, Limb(new(3, 5.65f, 0.72f), new(3.05f, 5.45f, 0.85f), 0.5f, 0.5f, Trim), Sphere(new(3.15f, 5.15f, 1.05f), 0.52f, Gloves)))));

    /// <summary>
    /// The boot's shaft belongs to the foot, its lower part to the sole, so replacing the shoe
    /// leaves the shaft.
    /// </summary>
    Part Leg => new("Leg", new(0.78f, 4.6f, 0), Limb(new(0.78f, 4.5f, 0), new(0.88f, 2.7f, 0), 0.9f, 0.62f, Trousers),
        new Part("Foot", new(0.88f, 2.6f, 0), Join(
                Limb(new(0.88f, 2.6f, 0), new(0.92f, 0.95f, 0), 0.56f, 0.46f, Boots),
                Ring(new(0.88f, 2.25f, 0), 0.5f, 0.22f, Trim)),
            Wardrobe.Sole(0.95f, Blend(0.3f,
                Ball(new(0.95f, 0.55f, 0.35f), new(0.62f, 0.55f, 1), Boots),
                Limb(new(0.97f, 0.45f, 0.8f), new(1, 0.75f, 1.9f), 0.42f, 0.16f, Boots)))));

    static Part Tail
    {
        get
        {
            Vector3 root = new(0, 4.7f, -1.1f), middle = new(0.2f, 4.4f, -2.8f), last = new(1.1f, 5.1f, -4.1f), tip = new(2.3f, 6.8f, -4.5f);
            // The black ball is centred 0.38 of the last link beyond the tip. The link is about
            // 2.12 long, so with a radius of 2 the black begins some 0.92 after the last joint.
            return Wardrobe.Tail(
                (root, Limb(root, middle, 0.42f, 0.52f, Fur)),
                (middle, Limb(middle, last, 0.53f, 0.56f, Fur)),
                (last, Paint(Limb(last, tip, 0.57f, 0.3f, Fur), Sphere(tip + (tip - last) * 0.38f, 2, Black))));
        }
    }
}
