using Scamper.Studio.Cast;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Mounts;

/// <summary>The animals that the runner rides. Each has a clip of the same name and length as each of the rider's.</summary>
static class Steeds
{
    public const float Gallop = 0.44f, Paddle = 0.6f, Swerve = 0.3f, Leap = 0.9f;

    static readonly Vector3 Cream = Rgb(0xFFF3DE), Ink = Rgb(0x3A2A2E), Pink = Rgb(0xFF8FA3), Red = Rgb(0xE8392F), Gold = Rgb(0xFFC928);

    /// <summary>A friendly tiger with a saddle cloth. The rider's origin is the part "Bip001 Head".</summary>
    [Model(Triangles = 4200, Far = 1200)]
    public static Figure RidingTiger()
    {
        var fur = Rgb(0xFFA42B);
        var trunk = Paint(
            Blend(1, Ball(new(0, 6.2f, 2.2f), new(3.4f, 3.3f, 4.2f), fur), Ball(new(0, 6.2f, -3.4f), new(3.3f, 3.1f, 3.8f), fur)),
            [Ball(new(0, 3.4f, 1), new(2.4f, 1.8f, 6), Cream), .. ((float[])[4, -4.2f, -5.8f]).Select(z => Ball(new(0, 8.4f, z), new(4.4f, 3.6f, 0.42f), Ink)),
                Box(new(0, 9, -0.6f), new(5, 3.4f, 2.7f), 0.6f, Gold), Box(new(0, 9.4f, -0.6f), new(5, 3.2f, 2.2f), 0.5f, Rgb(0x2FA36B))]);
        var collar = Turned(new(55, 0, 0), new(0, 8.4f, 4.6f), Ring(new(0, 8.4f, 4.6f), 2.9f, 0.5f, Red));
        var body = new Part("Trunk", new(0, 6.2f, 0), Join(trunk, collar),
            [TigerHead(fur), TigerTail(fur), .. Part.Both(Paw("Arm", 3.4f, fur)), .. Part.Both(Paw("Leg", -4.4f, fur)),
                new Part("Bip001 Head", new(0, 6.6f, -0.6f), null)]);
        Pose stretched = new Pose().Lift("Trunk", 1.6f).Nod("Trunk", -4).Swing("Arm", 62).Swing("Leg", -58),
            landing = new Pose().Lift("Trunk", 0.3f).Nod("Trunk", 8).Nod("Skull", -8).Swing("Arm", 8).Swing("Leg", -20),
            gathered = new Pose().Lift("Trunk", 0.5f).Nod("Trunk", 1).Swing("Arm", -48).Swing("Leg", 46),
            pushing = new Pose().Lift("Trunk", 0.4f).Nod("Trunk", -9).Nod("Skull", 8).Swing("Arm", 24).Swing("Leg", -8),
            sitting = new Pose().Nod("Trunk", -6).Tilt("Skull", 10).Twist("Tail", 35);
        return new(body)
        {
            Motions =
            [
                new("DriveTiger", Gallop, (0, stretched), (Gallop * 0.25f, landing), (Gallop * 0.5f, gathered), (Gallop * 0.75f, pushing))
                    { Loops = true, Wind = 0.6f },
                new("Idle", 1, (0, sitting), (0.25f, new Pose().Lift("Trunk", 1.2f)), (0.5f, sitting.Mirrored()),
                    (0.75f, new Pose().Lift("Trunk", 1.2f))) { Loops = true },
            ],
        };
    }

    static Part TigerHead(Vector3 fur)
    {
        var skull = Paint(
            Blend(0.7f, Ball(new(0, 10, 7), new(3.4f, 2.9f, 2.9f), fur), Pair(Limb(new(2.2f, 9, 7.2f), new(4, 8.4f, 6.6f), 1.3f, 0.3f, fur)),
                Ball(new(0, 9, 9.3f), new(1.7f, 1.2f, 1.3f), fur)),
            Ball(new(0, 8.2f, 9), new(4.6f, 1.4f, 3), Cream), Ball(new(0, 13, 7), new(0.4f, 1.7f, 4), Ink),
            Pair(Ball(new(1.4f, 12.8f, 6.6f), new(0.32f, 1.3f, 3.4f), Ink)),
            Pair(Ball(new(3.6f, 10.2f, 6.6f), new(1.2f, 0.3f, 2.4f), Ink)));
        return new("Skull", new(0, 8.6f, 5), Join(
            skull, Faces.Eyes(skull, 1.35f, 10.6f, 1.3f, Rgb(0x3E8E3A)), Ball(new(0, 9.6f, 10.5f), new(0.7f, 0.45f, 0.4f), Pink),
            Faces.Smile(skull, 0, 8.5f, 0.9f, 0.3f),
            Pair(Paint(Ball(new(2.5f, 12.6f, 6.4f), new(1.2f, 1.2f, 0.6f), fur), Ball(new(2.5f, 12.6f, 7), new(0.7f, 0.7f, 0.5f), Pink)))));
    }

    static Part TigerTail(Vector3 fur) => new("Tail", new(0, 7.4f, -6.6f), Striped(new(0, 7.4f, -6.6f), new(0.6f, 7.6f, -10), fur),
        new Part("TailEnd", new(0.6f, 7.6f, -10), Striped(new(0.6f, 7.6f, -10), new(2.4f, 10, -11.6f), fur)) { Loose = 3.5f }) { Loose = 4.5f };

    static Shape Striped(Vector3 from, Vector3 to, Vector3 fur) =>
        Paint(Limb(from, to, 0.7f, 0.7f, fur), Sphere(Maths.Lerp(from, to, 0.45f), 0.85f, Ink), Sphere(to, 0.9f, Ink));

    static Part Paw(string name, float z, Vector3 fur) => new(name, new(2.2f, 5.4f, z), Paint(
        Blend(0.5f, Limb(new(2.2f, 5.4f, z), new(2.3f, 1.2f, z), 1.7f, 1.1f, fur), Ball(new(2.3f, 0.9f, z + 0.5f), new(1.3f, 0.9f, 1.6f), fur)),
        Box(new(2.3f, 0.4f, z), new(3, 1.1f, 3), 0, Cream), Box(new(3.4f, 3.4f, z), new(1.4f, 0.3f, 3), 0, Ink)));

    [Model(Triangles = 2800, Far = 800)]
    public static Figure RidingSeal() => Seal(Rgb(0xE9EEF6), Rgb(0xB3C0D6), Red);

    /// <summary>The antagonist's is dark, and wears his colour.</summary>
    [Model(Triangles = 2800, Far = 800)]
    public static Figure RidingSealDark() => Seal(Rgb(0x6C7690), Rgb(0x434B63), Rgb(0xA45CF0));

    /// <summary>It lies in water that stands a little above the origin.</summary>
    static Figure Seal(Vector3 skin, Vector3 spots, Vector3 collar)
    {
        var skull = Blend(0.8f, Ball(new(0, 7, 7.4f), new(2.8f, 2.6f, 2.7f), skin), Pair(Ball(new(0.75f, 6.2f, 9.8f), new(1.1f, 0.9f, 0.9f), Cream)));
        var head = new Part("Skull", new(0, 5, 6), Join(
            skull, Faces.Eyes(skull, 1.2f, 7.7f, 1.25f, Ink), Ball(new(0, 6.9f, 10.4f), new(0.6f, 0.42f, 0.4f), Ink),
            Pair(Limb(new(1.4f, 6.3f, 10.2f), new(3.4f, 6.6f, 10), 0.1f, 0.08f, Ink))));
        var trunk = Paint(
            Blend(1.4f, Ball(new(0, 2.2f, 0.4f), new(4, 3.3f, 6.4f), skin), Limb(new(0, 2.6f, 4), new(0, 5.4f, 6.6f), 3, 2.3f, skin),
                Limb(new(0, 2.2f, -3), new(0, 2.6f, -8), 2.8f, 1.2f, skin)),
            Sphere(new(2.2f, 5, -3), 0.9f, spots), Sphere(new(-1.6f, 4.9f, -4.4f), 0.8f, spots), Sphere(new(0.4f, 4.2f, -6.4f), 0.7f, spots),
            Sphere(new(-3.4f, 4, -1), 0.9f, spots), Sphere(new(3.6f, 3.8f, 1), 0.8f, spots));
        var tail = new Part("Tail", new(0, 2.6f, -8), Pair(Turned(new(0, -35, 0), new(0, 2.6f, -8), Ball(new(0, 2.8f, -10.4f), new(1.4f, 0.5f, 2.9f), spots))));
        var flipper = new Part("Arm", new(3.4f, 2.8f, 2.6f),
            Turned(new(0, 30, 0), new(3.4f, 2.8f, 2.6f), Ball(new(5.8f, 2.6f, 2.6f), new(3, 0.55f, 1.5f), spots)));
        var body = Join(trunk, Turned(new(35, 0, 0), new(0, 4.9f, 5.6f), Ring(new(0, 4.9f, 5.6f), 2.7f, 0.55f, collar)));
        Pose up = new Pose().Lift("Trunk", 0.7f).Nod("Trunk", -4).Nod("Tail", -22).Spread("Arm", 22),
            down = new Pose().Nod("Trunk", 3).Nod("Tail", 28).Spread("Arm", -8);
        var right = new Motion("骑海豹_右滑", Swerve, (0, new()), (0.1f, new Pose().Tilt("Trunk", 18).Twist("Trunk", 12).Twist("Tail", -25)),
            (Swerve, down)) { Sinks = true };
        return new(new Part("Trunk", new(0, 3, 0), body, [head, tail, .. Part.Both(flipper)]))
        {
            Motions =
            [
                new("骑海豹_骑行", Paddle, (0, down), (Paddle / 2, up)) { Loops = true, Sinks = true },
                right, right.Mirrored("骑海豹_左滑"),
                new("骑海豹_上跳", Leap, (0, down), (0.15f, up.With(new Pose().Nod("Trunk", -20))), (0.7f, up.With(new Pose().Nod("Trunk", 22))),
                    (Leap, down)) { Sinks = true },
            ],
        };
    }
}
