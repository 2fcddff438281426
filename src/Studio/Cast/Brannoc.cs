/*
 * Builds the figure of one fox from a set of colours. Himself passes a Look with its default
 * colours to Fox, which has each part made by a method of its own and joins them into a tree: hips
 * with body, legs and tail, body with head, arms and scarf, head with eyes and ears. The shapes
 * are fixed and the methods keep no state; only colours come from the Look. Joints and shapes use
 * the coordinates of the whole figure, so neighbouring parts must agree on the points where they
 * meet.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>布兰, the fox: quick, cheerful, always first.</summary>
static class Brannoc
{
    /// <summary>What tells one fox from another.</summary>
    sealed record Look
    {
        public Vector3 Fur { get; init; } = Rgb(0xF47F2A);
        /// <summary>
        /// Besides chest and muzzle this colours the paws, the insides of the ears and the end of
        /// the tail.
        /// </summary>
        public Vector3 Belly { get; init; } = Rgb(0xFFF0DA);
        /// <summary>
        /// Only the tips of the ears: the brows have a fixed colour of their own.
        /// </summary>
        public Vector3 Tips { get; init; } = Rgb(0x5B3024);
        public Vector3 Eyes { get; init; } = Rgb(0x7A4A1E);
        public Vector3 Shorts { get; init; } = Rgb(0x2C86E4);
        /// <summary>
        /// The rings at the ends of the trouser legs take this colour too.
        /// </summary>
        public Vector3 Belt { get; init; } = Rgb(0x1B5FAE);
        public Vector3 Shoes { get; init; } = Rgb(0xFFC928);
        public Vector3 Soles { get; init; } = Rgb(0xF2922B);
        /// <summary>
        /// Colours the roll round the neck as well as both hanging ends.
        /// </summary>
        public Vector3 Scarf { get; init; } = Rgb(0xFFD23A);
    }

    [Model(nameof(Brannoc), Triangles = 9800, Fine = 34000)]
    public static Figure Himself() => Fox(new());

    static Figure Fox(Look look)
    {
        // Eyes and features are set on the surface of this skull, so a change to its form moves
        // them along.
        var skull = Skull(look);
        var eyes = new Part("Eyes", new(0, 8.85f, 1.8f), Faces.Eyes(skull, 0.98f, 8.85f, 1.08f, look.Eyes));
        var head = new Part("Head", new(0, 6.5f, 0), Join(skull, Features(skull)), [eyes, .. Part.Both(Ear(look))]);
        // The sign of x chooses the side: the long end hangs to the right, the short one to the
        // left.
        Part[] scarf = [ScarfEnd("Scarf", 0.55f, 1, look), ScarfEnd("ShortScarf", -0.35f, 0.6f, look)];
        var body = new Part("Body", new(0, 4.1f, 0), Torso(look), [head, .. Part.Both(Arm(look)), .. scarf]);
        return new(new Part("Hips", new(0, 3.5f, 0), Shorts(look), [body, .. Part.Both(Leg(look)), Tail(look)])) { Motions = Moves.All(new()) };
    }

    /// <summary>
    /// The blend melts head, cheeks, cheek tufts and snout into one form; the last two shapes only
    /// lay the belly colour on cheeks and muzzle.
    /// </summary>
    static Shape Skull(Look look) => Paint(
        Blend(0.7f,
            Ball(new(0, 8.6f, 0), new(2.5f, 2.2f, 2.15f), look.Fur),
            Pair(Ball(new(1.35f, 7.75f, 0.7f), new(1.25f, 0.95f, 1.1f), look.Fur)),
            Pair(Limb(new(1.9f, 7.75f, 0.3f), new(3.05f, 7.45f, -0.1f), 0.65f, 0.08f, look.Fur)),
            Ball(new(0, 7.95f, 1.7f), new(0.95f, 0.72f, 1.35f), look.Fur)),
        Pair(Ball(new(1.7f, 7.1f, 0.9f), new(2.1f, 1.3f, 2.4f), look.Belly)),
        Ball(new(0, 7.55f, 2.4f), new(1.2f, 0.85f, 1.6f), look.Belly));

    /// <summary>
    /// The brow's ends lie at y 10.02 and 9.94 and its middle at 10.16, which gives a glad look.
    /// The corners of the mouth rise by 0.26, from 7.6 to 7.86.
    /// </summary>
    static Shape Features(Shape head) => Join(
        Ball(new(0, 8.4f, 2.95f), new(0.42f, 0.33f, 0.32f), Faces.Ink),
        Faces.Brows(head, 1.05f, 10, 0.42f, 0.02f, 0.16f, -0.06f, Rgb(0x5B3024)),
        Faces.Smile(head, 0, 7.6f, 0.62f, 0.26f));

    static Part Ear(Look look) => new("Ear", new(1.4f, 9.9f, -0.1f), Stretched(new(1, 1, 0.7f), new(0, 0, -0.1f), Join(
        Paint(Limb(new(1.3f, 9.8f, -0.1f), new(2.12f, 11.75f, -0.1f), 1, 0.22f, look.Fur), Sphere(new(2.25f, 12.5f, -0.1f), 1.45f, look.Tips)),
        Limb(new(1.38f, 9.95f, 0.5f), new(1.88f, 11.2f, 0.18f), 0.58f, 0.12f, look.Belly))))
    { Loose = 8 };

    /// <summary>
    /// The roll and the knot belong to the torso and move with it; only the hanging ends are loose
    /// parts.
    /// </summary>
    static Shape Torso(Look look) => Join(
        Paint(Ball(new(0, 5, 0), new(1.75f, 2.1f, 1.5f), look.Fur), Ball(new(0, 4.6f, 1.6f), new(1.15f, 1.7f, 1.2f), look.Belly)),
        Blend(0.2f, Ball(new(0, 6.35f, 0), new(1.85f, 0.55f, 1.7f), look.Scarf), Ball(new(0.1f, 6.3f, -1.6f), new(0.6f, 0.5f, 0.45f), look.Scarf)));

    /// <summary>
    /// Length shortens only the second link. For x 0.55 and length 1 the points are (0.275, 6.35,
    /// -1.75), (0.55, 5.5, -2.5) and (0.825, 4.4, -3); for -0.35 and 0.6 the end lies at (-0.455,
    /// 4.84, -2.8). The second part's name is built from the first, so the two ends need different
    /// names.
    /// </summary>
    static Part ScarfEnd(string name, float x, float length, Look look)
    {
        Vector3 knot = new(x * 0.5f, 6.35f, -1.75f), middle = new(x, 5.5f, -2.5f), end = new(x * (1 + length / 2), 5.5f - length * 1.1f, -2.5f - length / 2);
        return new(name, knot, Cloth(knot, middle, 0.3f, 0.5f, look), new Part($"{name}End", middle, Cloth(middle, end, 0.5f, 0.62f, look)) { Loose = 2.6f })
        {
            Loose = 3.2f,
        };
    }

    /// <summary>
    /// Halving the depth flattens the limb but would also pull in its far end, so the step in z is
    /// doubled first. From z -1.75 to -2.5 the limb is drawn to -3.25, and the squeeze brings it
    /// back to -2.5.
    /// </summary>
    static Shape Cloth(Vector3 from, Vector3 to, float width, float end, Look look) =>
        Stretched(new(1, 1, 0.5f), from, Limb(from, from + (to - from) * new Vector3(1, 1, 2), width, end, look.Scarf));

    static Shape Shorts(Look look) => Join(
        Ball(new(0, 3.55f, 0), new(1.9f, 1.2f, 1.65f), look.Shorts),
        Ring(new(0, 4.32f, 0), 1.45f, 0.26f, look.Belt));

    /// <summary>
    /// The upper arm ends at the hand's joint with the radius 0.48, with which the forearm starts,
    /// so the elbow shows no step.
    /// </summary>
    static Part Arm(Look look) => new("Arm", new(1.5f, 5.85f, 0), Limb(new(1.4f, 5.85f, 0), new(2.4f, 4.95f, 0.1f), 0.6f, 0.48f, look.Fur),
        new Part("Hand", new(2.4f, 4.95f, 0.1f), Blend(0.2f,
            Limb(new(2.4f, 4.95f, 0.1f), new(2.95f, 4.3f, 0.35f), 0.48f, 0.44f, look.Fur),
            Sphere(new(3.15f, 4.05f, 0.45f), 0.62f, look.Belly),
            Limb(new(2.95f, 4.25f, 0.75f), new(2.8f, 4.15f, 1.15f), 0.26f, 0.22f, look.Belly))));

    /// <summary>
    /// The shoe is clay of the foot itself here, not a part of its own as with Wardrobe.Sole.
    /// </summary>
    static Part Leg(Look look) => new("Leg", new(0.9f, 3.2f, 0), Join(
            Limb(new(0.92f, 3.1f, 0), new(0.98f, 2.35f, 0), 0.98f, 0.96f, look.Shorts),
            Ring(new(0.98f, 1.75f, 0), 0.72f, 0.2f, look.Belt)),
        new Part("Foot", new(1, 2, 0), Join(
            Limb(new(1, 2.2f, 0), new(1, 0.8f, 0), 0.54f, 0.46f, look.Fur),
            Blend(0.2f, Ball(new(1.05f, 0.72f, 0.45f), new(0.82f, 0.62f, 1.2f), look.Shoes), Ring(new(1, 1.15f, 0), 0.45f, 0.2f, look.Shoes)),
            Ball(new(1.05f, 0.3f, 0.45f), new(0.9f, 0.3f, 1.3f), look.Soles))));

    /// <summary>
    /// Each link starts where the one before it ends, slightly thicker than that end (1.12 on 1.1).
    /// The pale ball reaches down to y 6.3, so only the lowest 0.4 of the last link stays in fur.
    /// </summary>
    static Part Tail(Look look) => new("Tail", new(0, 3.7f, -1.2f), Limb(new(0, 3.7f, -1.2f), new(0, 4.5f, -2.9f), 0.45f, 1.1f, look.Fur),
        new Part("TailMiddle", new(0, 4.5f, -2.9f), Limb(new(0, 4.5f, -2.9f), new(0, 5.9f, -3.9f), 1.12f, 1.2f, look.Fur),
            new Part("TailEnd", new(0, 5.9f, -3.9f), Paint(
                Limb(new(0, 5.9f, -3.9f), new(0, 8, -4.1f), 1.2f, 0.2f, look.Fur),
                Sphere(new(0, 8.6f, -4.1f), 2.3f, look.Belly))) { Loose = 4 }) { Loose = 5 }) { Loose = 6 };
}
