/*
 * Models a fox as a tree of jointed parts in the coordinates of the whole figure, coloured by the
 * clothes set on the record. Build makes the fox's own face, ears and tail and hands them to
 * Carrying, which adds the clothed body, arms, legs and hips. Carrying can also be called with the
 * head and tail of another animal, as Monkey does, so a change to body or limbs reaches that
 * animal too.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The body of 布兰, the fox, and the colours of what he wears on it.</summary>
sealed record Fox
{
    static Vector3 Tips => Rgb(0x5B3024);

    /// <summary>
    /// Colours head, ears and tail, and also torso, arms and feet where no clothing covers them.
    /// </summary>
    public Vector3 Fur { get; init; } = Rgb(0xF47F2A);
    public Vector3 Paws { get; init; } = Dyes.Cream;

    /// <summary>Where one of these is none, the fur shows.</summary>
    public Vector3? Shirt { get; init; }
    /// <summary>
    /// Only the forearm: the upper arm follows Shirt, so a shirt without sleeves leaves the forearm
    /// in fur.
    /// </summary>
    public Vector3? Sleeves { get; init; }
    public Vector3? Socks { get; init; }

    /// <summary>Areas that colour the shirt.</summary>
    public Shape[] Print { get; init; } = [];

    public Vector3 Shorts { get; init; } = Dyes.Blue;
    public Vector3 Belt { get; init; } = Rgb(0x1B5FAE);
    /// <summary>
    /// The rings at the ends of the trouser legs take the colour of the belt if this is none.
    /// </summary>
    public Vector3? Hems { get; init; }
    public Vector3 Shoes { get; init; } = Rgb(0xFFC928);
    public Vector3 Soles { get; init; } = Rgb(0xF2922B);

    /// <summary>He trails his tail instead of raising it, so that his back is seen.</summary>
    public bool HasLowTail { get; init; }

    public Shape Skull => Paint(
        Blend(0.7f,
            Ball(new(0, 8.6f, 0), new(2.5f, 2.2f, 2.15f), Fur),
            Pair(Ball(new(1.35f, 7.75f, 0.7f), new(1.25f, 0.95f, 1.1f), Fur)),
            Pair(Limb(new(1.9f, 7.75f, 0.3f), new(3.05f, 7.45f, -0.1f), 0.65f, 0.08f, Fur)),
            Ball(new(0, 7.95f, 1.7f), new(0.95f, 0.72f, 1.35f), Fur)),
        Pair(Ball(new(1.7f, 7.1f, 0.9f), new(2.1f, 1.3f, 2.4f), Dyes.Cream)),
        Ball(new(0, 7.55f, 2.4f), new(1.2f, 0.85f, 1.6f), Dyes.Cream));

    /// <summary>
    /// Print counts only with a shirt. Without one the cream belly is painted instead.
    /// </summary>
    public Shape Torso => Paint(Ball(new(0, 5, 0), new(1.75f, 2.1f, 1.5f), Shirt ?? Fur),
        Shirt is null ? [Ball(new(0, 4.6f, 1.6f), new(1.15f, 1.7f, 1.2f), Dyes.Cream)] : Print);

    /// <param name="mask">Areas that colour his face.</param>
    public Part Build(params Shape[] mask)
    {
        // Eyes and features are placed on the skull before the mask is painted; paint changes
        // colour, not form.
        var skull = Skull;
        var eyes = new Part("Eyes", new(0, 8.85f, 1.8f), Faces.Eyes(skull, 0.98f, 8.85f, 1.08f, Rgb(0x7A4A1E)));
        // Nose, brows and mouth are joined after the mask is painted, so it can't cover them. The
        // ears are parts of their own and keep their colours as well.
        var face = Join(Paint(skull, mask),
            Ball(new(0, 8.4f, 2.95f), new(0.42f, 0.33f, 0.32f), Dyes.Ink),
            Faces.Brows(skull, 1.05f, 10, 0.42f, 0.02f, 0.16f, -0.06f, Tips),
            Faces.Smile(skull, 0, 7.6f, 0.62f, 0.26f));
        return Carrying(face, [eyes, .. Part.Both(Ear)], Tail);
    }

    /// <summary>The body with a head and a tail, which may be those of another animal of his size.</summary>
    public Part Carrying(Shape face, Part[] onHead, Part tail)
    {
        // The head turns about (0, 6.5, 0), so a foreign face has to be modelled around that neck,
        // and a foreign tail has to start at the back of these hips.
        var body = new Part("Body", new(0, 4.1f, 0), Torso, [new("Head", new(0, 6.5f, 0), face, onHead), .. Part.Both(Arm)]);
        var seat = Join(Ball(new(0, 3.55f, 0), new(1.9f, 1.2f, 1.65f), Shorts), Ring(new(0, 4.32f, 0), 1.45f, 0.26f, Belt));
        return new("Hips", new(0, 3.5f, 0), seat, [body, .. Part.Both(Leg), tail]);
    }

    /// <summary>
    /// Squeezes the depth to 0.7 about z -0.1, the plane in which the ear's axis lies, so that it
    /// gets flatter without shifting.
    /// </summary>
    Part Ear => new("Ear", new(1.4f, 9.9f, -0.1f), Stretched(new(1, 1, 0.7f), new(0, 0, -0.1f), Join(
        Paint(Limb(new(1.3f, 9.8f, -0.1f), new(2.12f, 11.75f, -0.1f), 1, 0.22f, Fur), Sphere(new(2.25f, 12.5f, -0.1f), 1.45f, Tips)),
        Limb(new(1.38f, 9.95f, 0.5f), new(1.88f, 11.2f, 0.18f), 0.58f, 0.12f, Dyes.Cream))))
    { Loose = 8 };

    /// <summary>
    /// A shirt widens the elbow end from 0.48 to 0.56, so that the cloth stands out from the
    /// forearm, which starts at 0.48.
    /// </summary>
    Part Arm => new("Arm", new(1.5f, 5.85f, 0), Limb(new(1.4f, 5.85f, 0), new(2.4f, 4.95f, 0.1f), 0.6f, Shirt is null ? 0.48f : 0.56f, Shirt ?? Fur),
        new Part("Hand", new(2.4f, 4.95f, 0.1f), Blend(0.2f,
            Limb(new(2.4f, 4.95f, 0.1f), new(2.95f, 4.3f, 0.35f), 0.48f, 0.44f, Sleeves ?? Fur),
            Sphere(new(3.15f, 4.05f, 0.45f), 0.62f, Paws),
            Limb(new(2.95f, 4.25f, 0.75f), new(2.8f, 4.15f, 1.15f), 0.26f, 0.22f, Paws))));

    Part Leg => new("Leg", new(0.9f, 3.2f, 0), Join(
            Limb(new(0.92f, 3.1f, 0), new(0.98f, 2.35f, 0), 0.98f, 0.96f, Shorts),
            Ring(new(0.98f, 1.75f, 0), 0.72f, 0.2f, Hems ?? Belt)),
        new Part("Foot", new(1, 2, 0), Limb(new(1, 2.2f, 0), new(1, 0.95f, 0), 0.54f, 0.46f, Socks ?? Fur), Wardrobe.Sole(1.03f, Join(
            Blend(0.2f, Ball(new(1.05f, 0.72f, 0.45f), new(0.82f, 0.62f, 1.2f), Shoes), Ring(new(1, 1.15f, 0), 0.45f, 0.2f, Shoes)),
            Ball(new(1.05f, 0.3f, 0.45f), new(0.9f, 0.3f, 1.3f), Soles)))));

    Part Tail
    {
        get
        {
            Vector3 root = new(0, 3.7f, -1.2f);
            // Both poses share the root and differ in the later joints: the raised tail climbs to
            // y 8, the low one swings aside to x 2.6 and stays at y 4 or less.
            var (middle, last, tip) = HasLowTail
                ? (new Vector3(0.3f, 3, -2.8f), new Vector3(1.2f, 2.9f, -4.1f), new Vector3(2.6f, 4, -5.1f))
                : (new Vector3(0, 4.5f, -2.9f), new Vector3(0, 5.9f, -3.9f), new Vector3(0, 8, -4.1f));
            var girth = HasLowTail ? 1.05f : 1.2f;
            // The cream ball is centred beyond the tip by 0.28 of the last link. For the raised
            // tail that is about (0, 8.59, -4.16); with its radius of 2.3 the cream begins some
            // 0.4 after the last joint.
            return Wardrobe.Tail(
                (root, Limb(root, middle, 0.45f, girth - 0.1f, Fur)),
                (middle, Limb(middle, last, girth - 0.08f, girth, Fur)),
                (last, Paint(Limb(last, tip, girth, 0.2f, Fur), Sphere(Maths.Lerp(last, tip, 1) + (tip - last) * 0.28f, 2.3f, Dyes.Cream))));
        }
    }
}
