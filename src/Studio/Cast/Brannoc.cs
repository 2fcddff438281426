using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>布兰, the fox: quick, cheerful, always first.</summary>
static class BrannocTheFox
{
    static readonly Vector3 Fur = Rgb(0xF07C2C), Cream = Rgb(0xFFEDD6), Brown = Rgb(0x5A2E1E), Blue = Rgb(0x2F86E0), Yellow = Rgb(0xFFCB2E), Dark = Rgb(0x2E2426), White = Rgb(0xFFFFFF);

    [Model(Triangles = 9800, Fine = 34000)]
    public static Figure Brannoc() => new(
        new Part("Hips", new(0, 3.4f, 0), Shorts(),
            new Part("Body", new(0, 4.1f, 0), Torso(),
                new Part("Head", new(0, 6.5f, 0), Head(),
                    new Part("Eyes", new(0, 8.95f, 1.9f), Eyes()),
                    Ear("EarLeft", -1), Ear("EarRight", 1)),
                Arm("Left", -1), Arm("Right", 1),
                new Part("Scarf", new(0.5f, 6.5f, -1.3f), Limb(new(0.5f, 6.45f, -1.3f), new(0.7f, 5.5f, -2.3f), 0.42f, 0.5f, Yellow),
                    new Part("ScarfEnd", new(0.7f, 5.5f, -2.3f), Limb(new(0.7f, 5.5f, -2.3f), new(0.9f, 4.2f, -2.9f), 0.5f, 0.62f, Yellow)) { Loose = 2.5f }) { Loose = 3 }),
            Leg("Left", -1), Leg("Right", 1),
            new Part("Tail", new(0, 3.7f, -1.2f), Limb(new(0, 3.7f, -1.2f), new(0, 4.6f, -3), 0.5f, 1.1f, Fur),
                new Part("TailEnd", new(0, 4.6f, -3), Blend(0.5f,
                    Limb(new(0, 4.6f, -3), new(0, 6, -3.9f), 1.12f, 1.05f, Fur),
                    Limb(new(0, 6.6f, -4.1f), new(0, 7.8f, -4), 0.95f, 0.3f, Cream))) { Loose = 3 }) { Loose = 4 }))
    {
        Motions = Moves.All(new()),
    };

    static Shape Head() => Join(
        Blend(0.6f,
            Ball(new(0, 8.5f, 0), new(2.45f, 2.15f, 2.15f), Fur),
            Pair(Ball(new(1.45f, 7.75f, 0.95f), new(1.2f, 0.95f, 1.05f), Cream)),
            Pair(Limb(new(1.9f, 7.75f, 0.5f), new(2.95f, 7.3f, 0.2f), 0.6f, 0.1f, Cream)),
            Ball(new(0, 7.95f, 1.85f), new(1.0f, 0.78f, 1.2f), Cream)),
        Ball(new(0, 8.42f, 3.0f), new(0.4f, 0.32f, 0.32f), Dark),
        Pair(Limb(new(0.6f, 9.95f, 1.95f), new(1.35f, 10.05f, 1.55f), 0.14f, 0.08f, Brown)),
        Rope(0.075f, Dark, new(-0.55f, 7.72f, 2.68f), new(-0.28f, 7.55f, 2.92f), new(0, 7.5f, 3.0f), new(0.28f, 7.55f, 2.92f), new(0.55f, 7.72f, 2.68f)));

    static Shape Eyes() => Pair(Join(
        Ball(new(0.88f, 8.95f, 1.83f), new(0.46f, 0.66f, 0.36f), White),
        Ball(new(0.83f, 8.92f, 2.1f), new(0.31f, 0.48f, 0.2f), Dark),
        Ball(new(0.71f, 9.12f, 2.26f), new(0.12f, 0.15f, 0.08f), White)));

    static Part Ear(string name, float side) => new(name, new(side * 1.35f, 9.8f, -0.1f), Join(
        Paint(
            Limb(new(side * 1.3f, 9.9f, -0.1f), new(side * 2, 11.8f, -0.2f), 0.85f, 0.15f, Fur),
            Sphere(new(side * 2.1f, 12.3f, -0.2f), 1.25f, Brown)),
        Limb(new(side * 1.33f, 9.95f, 0.32f), new(side * 1.75f, 11.1f, 0.12f), 0.5f, 0.12f, Cream)))
    { Loose = 5 };

    static Shape Torso() => Join(
        Blend(0.6f,
            Ball(new(0, 5, 0), new(1.72f, 2.1f, 1.5f), Fur),
            Ball(new(0, 4.9f, 0.65f), new(1.15f, 1.65f, 1.05f), Cream)),
        Ball(new(0, 6.42f, 0), new(1.75f, 0.6f, 1.6f), Yellow));

    static Shape Shorts() => Ball(new(0, 3.55f, 0), new(1.85f, 1.15f, 1.65f), Blue);

    static Part Arm(string side, float x) => new($"Arm{side}", new(x * 1.5f, 5.95f, 0), Limb(new(x * 1.45f, 5.95f, 0), new(x * 2.4f, 4.95f, 0.1f), 0.58f, 0.48f, Fur),
        new Part($"Hand{side}", new(x * 2.4f, 4.95f, 0.1f), Blend(0.25f,
            Limb(new(x * 2.4f, 4.95f, 0.1f), new(x * 3, 4.25f, 0.4f), 0.48f, 0.42f, Fur),
            Sphere(new(x * 3.15f, 4.05f, 0.5f), 0.64f, Cream))));

    static Part Leg(string side, float x) => new($"Leg{side}", new(x * 0.9f, 3.1f, 0), Limb(new(x * 0.92f, 3, 0), new(x * 0.98f, 2.25f, 0), 0.98f, 0.98f, Blue),
        new Part($"Foot{side}", new(x * 1, 2, 0), Join(
            Limb(new(x * 1, 2.1f, 0), new(x * 1, 0.8f, 0), 0.52f, 0.46f, Fur),
            Ball(new(x * 1.05f, 0.62f, 0.42f), new(0.8f, 0.6f, 1.2f), Yellow),
            Ball(new(x * 1.05f, 0.25f, 0.42f), new(0.84f, 0.25f, 1.24f), White))));
}
