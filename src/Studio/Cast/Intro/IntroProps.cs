using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The set of the intro, and the moves of its camera.</summary>
static class IntroProps
{
    /// <summary>The leads' home from outside, with its open door at the origin and facing +z. The actors wait behind the dark of the doorway.</summary>
    [Model(Triangles = 7000, Far = ModelAttribute.None)]
    public static Shape LeadsHome()
    {
        var roof = Pair(Turned(new(0, 0, -38), new(0, 48, 0), Faded(Box(new(17, 48, -13), new(19, 2.2f, 18), 1.6f, Red), Rgb(0xD9503F), Rgb(0xFF8566))));
        var gable = Stretched(new(1, 0.78f, 1), new(0, 27, 0), Turned(new(0, 0, 45), new(0, 27, 0), Box(new(0, 27, -14.2f), new(17.5f, 17.5f, 14), 1, Cream)));
        var doorway = Blend(0.01f, Disc(new(0, 11, 0), 7.6f, 1.2f, Rgb(0x4A2A1C)), Box(new(0, 5.5f, 0), new(7.6f, 5.5f, 0.6f), 0.2f, Rgb(0x4A2A1C)));
        var frame = Blend(0.05f, Cut(Hoop(new(0, 11, 0.5f), 8, 1, Wood), Wardrobe.Band(5, 6, Wood)),
            Pair(Limb(new(8, 0.5f, 0.5f), new(8, 11, 0.5f), 1, 1, Wood)));
        var door = Turned(new(0, -70, 0), new(8.6f, 0, 1),
            Join(Box(new(13, 7.5f, 1), new(4.4f, 7.3f, 0.5f), 0.45f, Rgb(0x58C2BA)), Sphere(new(16, 7, 1.7f), 0.7f, Gold)));
        return Join(
            Paint(Box(new(0, 13, -14), new(25, 14.5f, 14), 1.5f, Cream), Box(Vector3.Zero, new(30, 4.5f, 40), 0.1f, Rgb(0x6CCBBD))),
            gable, roof, doorway, frame, door, Box(new(14, 42, -12), new(3, 8, 3), 0.8f, Rgb(0xE07B4A)),
            Window(new(0, 30, 0), 5.2f), Pair(Window(new(17, 14, 0), 3.8f)),
            Pair(Box(new(17, 8.6f, 1.2f), new(4.6f, 1.1f, 1.3f), 0.5f, Wood)),
            Pair(Join([.. new[] { 14f, 16, 18, 20 }.Select((x, i) => Sphere(new(x, 10.2f, 1.5f), 1.1f, i % 2 == 0 ? Pink : Lemon))])));

        static Shape Window(Vector3 centre, float radius) => Moved(centre, Join(
            Hoop(Vector3.Zero, radius, 0.8f, Wood), Disc(Vector3.Zero, radius, 0.8f, Rgb(0xA9E2FF)),
            Limb(new(-radius, 0, 0.4f), new(radius, 0, 0.4f), 0.35f, 0.35f, White), Limb(new(0, -radius, 0.4f), new(0, radius, 0.4f), 0.35f, 0.35f, White)));
    }

    /// <summary>It is held at the origin, with its fork up.</summary>
    [Model(Triangles = 500, Far = ModelAttribute.None)]
    public static Figure Slingshot() => new(new Part("Fork", Vector3.Zero, Join(
        Blend(0.2f, Limb(new(0, -0.9f, 0), new(0, 1, 0), 0.3f, 0.28f, Wood), Pair(Rope(0.25f, Wood, new(0, 1, 0), new(0.8f, 1.7f, 0), new(0.9f, 2.9f, 0)))),
        Pair(Rope(0.13f, Red, new(0.9f, 2.6f, 0), new(0.4f, 2.3f, -0.7f), new(0, 2.25f, -0.85f))))));

    /// <summary>Sawrick's shot, seen from his feet: it goes straight up, and comes down on his own head.</summary>
    [Model(Triangles = 500, Far = ModelAttribute.None)]
    public static Figure Acorn()
    {
        var acorn = Join(Ball(new(0, -0.2f, 0), new(0.85f, 1.05f, 0.85f), Orange), Ball(new(0, 0.5f, 0), new(1.02f, 0.6f, 1.02f), Brown),
            Limb(new(0, 1, 0), new(0.2f, 1.5f, 0), 0.18f, 0.14f, Brown));
        const float Hit = IntroMoves.Bonk - IntroMoves.Release;
        return new(new Part("Nut", Vector3.Zero, acorn))
        {
            Motions =
            [
                new("Fly", 1.4f, (0, At(-1, 12, 4, 0)), (0.1f, At(-1, 28, 4, 200)), (Hit / 2, At(0, 42, 2, 500)), (Hit, At(0, 14, 0.5f, 900)),
                    (Hit, At(0, 14, 0.5f, 900)),
                    (Hit + 0.22f, At(3, 18, 2, 1100)), (Hit + 0.6f, At(7, 1, 4, 1400)), (1.4f, At(8, 1, 5, 1500))),
            ],
        };

        static Pose At(float x, float y, float z, float spin) => new Pose().Move("Nut", x, y, z).Tilt("Nut", spin);
    }

    /// <summary>First the camera backs away from the door before the runners. Then it rises, turns over the orchard, and stops above the runner's head,
    /// who must not be seen before he runs.</summary>
    [Clips]
    public static Figure IntroCamera() => new(new Part("Crane", Vector3.Zero, null))
    {
        Motions =
        [
            new("sceneCamera1", 4, (0, At(0, 13, -186, 180, -4)), (0.5f, At(0, 12, -178, 180, 0)), (1.8f, At(2, 12, -134, 181, 3)),
                (3, At(1, 12, -104, 180, 3)), (4, At(0, 11, -104, 180, 2))),
            new("sceneCamera2", 0.95f, (0, At(0, 11, -104, 180, 2)), (0.3f, At(0, 31, -102, 188, 5)), (0.62f, At(8, 48, -64, 285, 18)),
                (0.95f, At(0, 48, -34, 360, 8))),
        ],
    };

    static Pose At(float x, float y, float z, float yaw, float pitch) => new Pose().Move("Crane", x, y, z).Twist("Crane", yaw).Nod("Crane", pitch);
}
