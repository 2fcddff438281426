using static Scamper.Studio.Cast.AtHome;

namespace Scamper.Studio.Cast;

/// <summary>The clips of the red packets: those of the monkey who throws them, and the pose of a role who is offered.</summary>
static class PacketActs
{
    public static Motion Pose2
    {
        get
        {
            var cheer = new Pose().RightArm(15, 0, 92).LeftArm(-10, 20, 10).Spread("HandLeft", -85).Tilt("Body", -6).Tilt("Head", -8);
            return new("Pose2", 1.2f, (0, cheer), (0.6f, cheer.With(new Pose().Spread("HandRight", 45).Lift("Hips", 0.4f).Tilt("Head", 10)))) { Loops = true };
        }
    }

    /// <summary>He tumbles down from the sky.</summary>
    static Motion Descend
    {
        get
        {
            var tuck = new Pose().Nod("Body", 30).Legs(90, 100).Arms(50, 50);
            return new("Descend", 0.8f,
                (0, tuck.With(new Pose().Lift("Hips", 26).Nod("Hips", -360))), (0.25f, tuck.With(new Pose().Lift("Hips", 12).Nod("Hips", -180))),
                (0.45f, new Pose().Lift("Hips", 2).Arms(0, 0, 80)), (0.55f, Crouch), (0.8f, Stand));
        }
    }

    static Motion ThrowPackets => Act(0.9f,
        (0.18f, Crouch.With(new Pose().Arms(80, 40, -30))),
        (0.4f, new Pose().Lift("Hips", 1.8f).Arms(20, 0, 95).Legs(10, 30, 14).Nod("Head", -10)),
        (0.65f, new Pose().Arms(35, 0, 50).Nod("Body", 8))) with { Name = "ThrowPackets" };

    /// <summary>He points at one packet and at the other.</summary>
    static Motion Beckon
    {
        get
        {
            var point = new Pose().RightArm(35, 0, 30).LeftArm(-10, 20, 10).Spread("HandLeft", -85).Twist("Head", 18).Nod("Head", 8).Tilt("Body", 5);
            return new("Beckon", 3, (0, Stand), (0.5f, point), (1.1f, point), (1.5f, Stand), (2, point.Mirrored()), (2.6f, point.Mirrored())) { Loops = true };
        }
    }

    [BakedList]
    public static IEnumerable<Baked> Files() =>
        [new("models/PacketThrower.glb", () => Glb.WriteClips(new(Foxes.MonkeyKing()) { Motions = [Descend, ThrowPackets, Beckon] }))];
}
