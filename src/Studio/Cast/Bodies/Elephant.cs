/*
 * Models an elephant as a tree of jointed parts, coloured by the clothes set on the record. Build
 * starts from the hips, which carry body, legs and tail; the body carries head and arms, and the
 * head carries eyes, trunk and ears. Joints and shapes share the coordinates of the whole figure,
 * not those of the parent part, so a limb that is moved needs the joint and the shapes of its
 * child moved with it. Paired parts are described for one side and doubled by Part.Both or Pair.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The body of 托宾, the little elephant, and the colours of what he wears on it.</summary>
sealed record Elephant
{
    static Vector3 Skin => Rgb(0x7FB0E8);
    static Vector3 Inside => Rgb(0xFFADBD);
    static Vector3 Hair => Rgb(0x4C74AD);

    /// <summary>Where one of these is none, the skin shows.</summary>
    public Vector3? Shirt { get; init; }
    /// <summary>
    /// Besides colouring the upper arm, a value here widens its lower end from 0.66 to 0.75, like a
    /// sleeve.
    /// </summary>
    public Vector3? Shoulders { get; init; }
    /// <summary>
    /// Without gloves the hand has skin and white nails; with them both take this colour.
    /// </summary>
    public Vector3? Gloves { get; init; }
    public Vector3? Boots { get; init; }

    /// <summary>Areas that colour his chest and his back.</summary>
    public Shape[] Print { get; init; } = [];

    public Vector3 Trousers { get; init; } = Dyes.Gold;
    public Vector3 Hems { get; init; } = Rgb(0xF08A1D);
    public bool HasTuft { get; init; } = true;

    /// <summary>The size of his ears and his trunk: less than 1 tucks them into a helmet.</summary>
    public float Reach { get; init; } = 1;

    public static Shape Skull => Blend(0.6f,
        Ball(new(0, 8.6f, 0), new(2.5f, 2.25f, 2.2f), Skin),
        Pair(Ball(new(1.2f, 7.6f, 0.75f), new(1.3f, 1, 1.25f), Skin)),
        Ball(new(0, 8, 1.6f), new(0.95f, 0.95f, 0.9f), Skin));

    /// <summary>
    /// The print goes over the shirt, or straight onto the skin if there is none.
    /// </summary>
    public Shape Torso => Paint(Ball(new(0, 4.75f, 0.05f), new(2.35f, 2.45f, 2.1f), Shirt ?? Skin), Print);

    public Part Build()
    {
        // The property builds a new shape at each call, so one is kept. Eyes, brows, cheeks and
        // tusks are all placed on this bare skull.
        var skull = Skull;
        var eyes = new Part("Eyes", new(0, 8.95f, 1.8f), Faces.Eyes(skull, 1.08f, 8.95f, 1.02f, Rgb(0x3C5A8C)));
        // The empty array is typed because a conditional between two bare collection expressions
        // would have no type to spread.
        var head = new Part("Head", new(0, 6.5f, 0), Join([skull, Features(skull), .. HasTuft ? [Tuft] : Array.Empty<Shape>()]),
            [eyes, Trunk, .. Part.Both(Ear)]);
        var body = new Part("Body", new(0, 4, 0), Torso, [head, .. Part.Both(Arm)]);
        return new("Hips", new(0, 3.4f, 0), Ball(new(0, 3.55f, 0.05f), new(2.42f, 1.65f, 2.2f), Trousers), [body, .. Part.Both(Leg), Tail]);
    }

    /// <summary>
    /// The brow runs from x 0.68 to 1.52 at the heights 10.2, 10.26 and 9.96, so it drops outwards.
    /// Cheeks and tusks start a little behind the surface that Front finds, which leaves no gap.
    /// </summary>
    static Shape Features(Shape skull) => Join(
        Faces.Brows(skull, 1.1f, 10.1f, 0.42f, 0.1f, 0.16f, -0.14f, Rgb(0x35507C)),
        Pair(Ball(Front(skull, 1.75f, 7.75f) - new Vector3(0, 0, 0.06f), new(0.5f, 0.34f, 0.2f), Inside)),
        Pair(Limb(Front(skull, 0.95f, 7.05f) - new Vector3(0, 0, 0.2f), new(1.12f, 6.75f, 2.6f), 0.27f, 0.14f, Dyes.White)));

    static Shape Tuft => Blend(0.15f,
        Limb(new(0, 10.6f, 0), new(0.1f, 11.7f, -0.15f), 0.24f, 0.08f, Hair),
        Limb(new(0, 10.6f, 0), new(-0.5f, 11.4f, 0.1f), 0.22f, 0.08f, Hair),
        Limb(new(0, 10.6f, 0), new(0.6f, 11.3f, 0.15f), 0.22f, 0.08f, Hair));

    Part Trunk
    {
        get
        {
            // Reach scales the offsets from the root but not the thickness: the tip lies at (0,
            // 6.75, 4.5) for 1 and at (0, 7.375, 3.2) for 0.5.
            Vector3 root = new(0, 8, 1.9f), middle = At(-1.05f, 1.15f), low = At(-1.65f, 1.85f), tip = At(-1.25f, 2.6f);
            var end = Join(Limb(low, tip, 0.55f, 0.48f, Skin), Pair(Sphere(tip + new Vector3(0.17f, 0.12f, 0.4f), 0.1f, Hair)));
            return new("Trunk", root, Limb(root, middle, 0.86f, 0.64f, Skin),
                new Part("TrunkMiddle", middle, Limb(middle, low, 0.65f, 0.54f, Skin), new Part("TrunkEnd", low, end) { Loose = 4.5f }) { Loose = 5 })
            { Loose = 7 };

            Vector3 At(float up, float forward) => root + new Vector3(0, up, forward) * Reach;
        }
    }

    Part Ear
    {
        get
        {
            Vector3 root = new(2.15f, 8.9f, -0.3f);
            // The pink ball ends at z -0.3, in front of the discs' middle at -0.4, so the back of
            // the ear keeps the skin colour.
            var ear = Paint(
                Blend(0.4f, Disc(new(3.95f, 8.95f, -0.4f), 1.95f, 0.64f, Skin), Disc(new(3.5f, 7.6f, -0.4f), 1.15f, 0.64f, Skin)),
                Ball(new(3.95f, 8.85f, 0.3f), new(1.45f, 1.55f, 0.6f), Inside));
            // Width shrinks by the square of Reach and height by Reach itself: 0.8 leaves 0.64 of
            // the width and 0.8 of the height. Both steps pivot on the root, which keeps the ear
            // on the head.
            return new("Ear", root, Turned(new(0, 14, 0), root, Stretched(new(Reach * Reach, Reach, 1), root, ear))) { Loose = 3.2f };
        }
    }

    Part Arm => new("Arm", new(1.95f, 5.8f, 0), Limb(new(1.8f, 5.8f, 0), new(3, 4.7f, 0.2f), 0.74f, Shoulders is null ? 0.66f : 0.75f, Shoulders ?? Skin),
        new Part("Hand", new(3, 4.7f, 0.2f), Join(
            Limb(new(3, 4.7f, 0.2f), new(3.6f, 3.95f, 0.6f), 0.67f, 0.76f, Gloves ?? Skin),
            Ball(new(4.1f, 3.6f, 0.6f), new(0.17f, 0.17f, 0.2f), Gloves ?? Dyes.White),
            Ball(new(3.95f, 3.5f, 1.05f), new(0.17f, 0.17f, 0.2f), Gloves ?? Dyes.White))));

    /// <summary>
    /// The three toenails stay white even when Boots is set, unlike the nails of the hand.
    /// </summary>
    Part Leg => new("Leg", new(1.15f, 3, 0), Join(
            Limb(new(1.15f, 2.9f, 0), new(1.2f, 2.25f, 0), 1.14f, 1.08f, Trousers),
            Ring(new(1.2f, 1.65f, 0), 0.84f, 0.24f, Hems)),
        new Part("Foot", new(1.2f, 1.7f, 0), Limb(new(1.2f, 1.9f, 0), new(1.22f, 1.3f, 0), 0.8f, 0.76f, Boots ?? Skin), Wardrobe.Sole(1.28f, Join(
            Drum(new(1.25f, 0, 0.12f), 1.25f, 1.14f, 0.86f, 0.3f, Boots ?? Skin),
            Ball(new(1.25f, 0.3f, 1.2f), new(0.28f, 0.26f, 0.16f), Dyes.White),
            Ball(new(0.68f, 0.3f, 1.05f), new(0.26f, 0.25f, 0.16f), Dyes.White),
            Ball(new(1.82f, 0.3f, 1.05f), new(0.26f, 0.25f, 0.16f), Dyes.White)))));

    /// <summary>
    /// A lower Loose swings more freely, so the end moves more than the link it hangs from.
    /// </summary>
    static Part Tail => new("Tail", new(0, 3.4f, -2.05f), Limb(new(0, 3.4f, -2), new(0, 2.9f, -3.2f), 0.26f, 0.18f, Skin),
        new Part("TailEnd", new(0, 2.9f, -3.2f), Blend(0.1f,
            Limb(new(0, 2.9f, -3.2f), new(0, 2.3f, -3.6f), 0.18f, 0.16f, Skin),
            Ball(new(0, 2, -3.7f), new(0.36f, 0.5f, 0.36f), Hair))) { Loose = 3 }) { Loose = 4 };
}
