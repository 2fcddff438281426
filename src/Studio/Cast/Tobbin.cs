using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>托宾, the little elephant: big-hearted, round, faster than he looks.</summary>
static class Tobbin
{
    /// <summary>What tells one elephant from another.</summary>
    sealed record Look
    {
        public Vector3 Skin { get; init; } = Rgb(0x7FB0E8);
        public Vector3 Inside { get; init; } = Rgb(0xFFADBD);
        public Vector3 Eyes { get; init; } = Rgb(0x3C5A8C);
        public Vector3 Cloth { get; init; } = Rgb(0xFFC42E);
        public Vector3 Seams { get; init; } = Rgb(0xF08A1D);
        public Vector3 Buttons { get; init; } = Rgb(0xE9483A);
    }

    [Model(nameof(Tobbin), Triangles = 9800, Fine = 34000)]
    public static Figure Himself() => Elephant(new());

    static Figure Elephant(Look look)
    {
        var skull = Skull(look);
        var eyes = new Part("Eyes", new(0, 8.95f, 1.8f), Faces.Eyes(skull, 1.08f, 8.95f, 1.02f, look.Eyes));
        var head = new Part("Head", new(0, 6.5f, 0), Join(skull, Features(skull, look)), [eyes, Trunk(look), .. Part.Both(Ear(look))]);
        var body = new Part("Body", new(0, 4, 0), Torso(look), [head, .. Part.Both(Arm(look))]);
        return new(new Part("Hips", new(0, 3.4f, 0), Trousers(look), [body, .. Part.Both(Leg(look)), Tail(look)]))
        {
            Motions = Moves.All(new Pose().Nod("Body", -3).Spread("Arm", 8)),
        };
    }

    static Shape Skull(Look look) => Blend(0.6f,
        Ball(new(0, 8.6f, 0), new(2.5f, 2.25f, 2.2f), look.Skin),
        Pair(Ball(new(1.2f, 7.6f, 0.75f), new(1.3f, 1, 1.25f), look.Skin)),
        Ball(new(0, 8, 1.6f), new(0.95f, 0.95f, 0.9f), look.Skin));

    static Shape Features(Shape skull, Look look) => Join(
        Faces.Brows(skull, 1.1f, 10.1f, 0.42f, 0.1f, 0.16f, -0.14f, Rgb(0x35507C)),
        Pair(Ball(Front(skull, 1.75f, 7.75f) - new Vector3(0, 0, 0.06f), new(0.5f, 0.34f, 0.2f), look.Inside)),
        Pair(Limb(Front(skull, 0.95f, 7.05f) - new Vector3(0, 0, 0.2f), new(1.12f, 6.75f, 2.6f), 0.27f, 0.14f, Faces.White)),
        Blend(0.15f,
            Limb(new(0, 10.6f, 0), new(0.1f, 11.7f, -0.15f), 0.24f, 0.08f, Rgb(0x4C74AD)),
            Limb(new(0, 10.6f, 0), new(-0.5f, 11.4f, 0.1f), 0.22f, 0.08f, Rgb(0x4C74AD)),
            Limb(new(0, 10.6f, 0), new(0.6f, 11.3f, 0.15f), 0.22f, 0.08f, Rgb(0x4C74AD))));

    static Part Trunk(Look look)
    {
        Vector3 root = new(0, 8, 1.9f), middle = new(0, 6.95f, 3.05f), low = new(0, 6.35f, 3.75f), tip = new(0, 6.75f, 4.5f);
        return new("Trunk", root, Limb(root, middle, 0.86f, 0.64f, look.Skin),
            new Part("TrunkMiddle", middle, Limb(middle, low, 0.65f, 0.54f, look.Skin),
                new Part("TrunkEnd", low, Join(
                    Limb(low, tip, 0.55f, 0.48f, look.Skin),
                    Pair(Sphere(tip + new Vector3(0.17f, 0.12f, 0.4f), 0.1f, Rgb(0x4C74AD))))) { Loose = 4.5f }) { Loose = 5 }) { Loose = 7 };
    }

    static Part Ear(Look look) => new("Ear", new(2.15f, 8.9f, -0.3f), Turned(new(0, 14, 0), new(2.15f, 8.9f, -0.3f), Paint(
        Blend(0.4f, Disc(new(3.95f, 8.95f, -0.4f), 1.95f, look.Skin), Disc(new(3.5f, 7.6f, -0.4f), 1.15f, look.Skin)),
        Ball(new(3.95f, 8.85f, 0.3f), new(1.45f, 1.55f, 0.6f), look.Inside))))
    { Loose = 3.2f };

    static Shape Disc(Vector3 centre, float radius, Vector3 colour) =>
        Turned(new(90, 0, 0), centre, Drum(centre - new Vector3(0, 0.32f, 0), 0.64f, radius, radius, 0.3f, colour));

    static Shape Torso(Look look) => Join(
        Paint(Ball(new(0, 4.75f, 0.05f), new(2.35f, 2.45f, 2.1f), look.Skin),
            Box(new(0, 1.9f, 0), new(4, 2.6f, 4), 0.1f, look.Cloth),
            Box(new(0, 4.6f, 2.5f), new(1.25f, 1.35f, 2), 0.3f, look.Cloth),
            Pair(Turned(new(0, 0, 8), new(0.95f, 5.5f, 0), Box(new(0.95f, 6, 2.5f), new(0.27f, 2, 2.5f), 0.1f, look.Seams))),
            Turned(new(0, 0, 24), new(0, 5.1f, 0), Box(new(0, 5.9f, -2.5f), new(0.27f, 2.2f, 2.5f), 0.1f, look.Seams)),
            Turned(new(0, 0, -24), new(0, 5.1f, 0), Box(new(0, 5.9f, -2.5f), new(0.27f, 2.2f, 2.5f), 0.1f, look.Seams))),
        Pair(Ball(new(0.95f, 5.55f, 2), new(0.25f, 0.25f, 0.18f), Faces.White)),
        Ball(new(0, 4.95f, 2.12f), new(0.42f, 0.42f, 0.14f), look.Buttons));

    static Shape Trousers(Look look) => Join(
        Ball(new(0, 3.55f, 0.05f), new(2.42f, 1.65f, 2.2f), look.Cloth),
        Turned(new(8, 0, 0), new(0, 3.6f, -2.1f), Box(new(0, 3.6f, -2.1f), new(0.75f, 0.6f, 0.2f), 0.15f, look.Buttons)));

    static Part Arm(Look look) => new("Arm", new(1.95f, 5.8f, 0), Limb(new(1.8f, 5.8f, 0), new(3, 4.7f, 0.2f), 0.74f, 0.66f, look.Skin),
        new Part("Hand", new(3, 4.7f, 0.2f), Join(
            Limb(new(3, 4.7f, 0.2f), new(3.6f, 3.95f, 0.6f), 0.67f, 0.76f, look.Skin),
            Ball(new(4.1f, 3.6f, 0.6f), new(0.17f, 0.17f, 0.2f), Faces.White),
            Ball(new(3.95f, 3.5f, 1.05f), new(0.17f, 0.17f, 0.2f), Faces.White))));

    static Part Leg(Look look) => new("Leg", new(1.15f, 3, 0), Join(
            Limb(new(1.15f, 2.9f, 0), new(1.2f, 1.95f, 0), 1.14f, 1.08f, look.Cloth),
            Ring(new(1.2f, 1.3f, 0), 0.84f, 0.24f, look.Seams)),
        new Part("Foot", new(1.2f, 1.7f, 0), Join(
            Blend(0.3f, Limb(new(1.2f, 1.8f, 0), new(1.25f, 1.1f, 0.05f), 0.9f, 0.95f, look.Skin), Drum(new(1.25f, 0, 0.15f), 0.9f, 1.12f, 1, 0.3f, look.Skin)),
            Ball(new(1.25f, 0.3f, 1.25f), new(0.28f, 0.26f, 0.16f), Faces.White),
            Ball(new(0.68f, 0.3f, 1.1f), new(0.26f, 0.25f, 0.16f), Faces.White),
            Ball(new(1.82f, 0.3f, 1.1f), new(0.26f, 0.25f, 0.16f), Faces.White))));

    static Part Tail(Look look) => new("Tail", new(0, 3.9f, -2.05f), Limb(new(0, 3.9f, -2), new(0, 3.3f, -3.2f), 0.26f, 0.18f, look.Skin),
        new Part("TailEnd", new(0, 3.3f, -3.2f), Blend(0.1f,
            Limb(new(0, 3.3f, -3.2f), new(0, 2.6f, -3.6f), 0.18f, 0.16f, look.Skin),
            Ball(new(0, 2.3f, -3.7f), new(0.36f, 0.5f, 0.36f), Rgb(0x4C74AD)))) { Loose = 3 }) { Loose = 4 };
}
