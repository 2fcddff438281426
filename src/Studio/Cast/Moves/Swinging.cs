/*
 * Takes him through a ride on a vine: throwing it, hanging and swinging, letting go, falling and
 * landing. The poses Grip and Star tie the clips together, since one clip ends on the pose from
 * which the next sets out.
 */
namespace Scamper.Studio.Cast;

/// <summary>On a vine, which he holds before his chest with his head to one side of it.</summary>
static class Swinging
{
    public static IEnumerable<Motion> All => [OnMonkey, Throw, Swing, LetGo, Fall, Land];

    static Pose Grip => new Pose().Tilt("Head", 10).Twist("Head", 32).Nod("Head", -10).RightArm(104, 14, -52).LeftArm(84, 14, -52);

    /// <summary>
    /// It is alike on both sides, so mirroring it changes nothing; Fall has to add something to one
    /// side.
    /// </summary>
    static Pose Star => new Pose().Nod("Hips", 24).Nod("Head", -20).Legs(-16, 30, 22).Arms(0, 0, 70);

    static Motion OnMonkey => Dangle("MonkeyHang");

    static Motion Swing => Dangle("荡绳子_抓住绳子空中循环一");

    static Motion Throw => new("荡绳子_扔出绳子一", 0.2f,
        (0, new Pose().Twist("Body", 24).RightArm(-40, 40, 70).LeftArm(40, 20, 20).Legs(20, 50)),
        (0.1f, new Pose().Twist("Body", -12).Nod("Head", -20).RightArm(150, 0, 10).LeftArm(60, 20, -20).Legs(-20, 40)),
        (0.2f, Grip.With(new Pose().Legs(-24, 50, 8))))
    { Sinks = true, Wind = 0.8f };

    /// <summary>
    /// He lets go with his legs in front, near Dangle's key at 0.45. The hips then turn on from
    /// -170 by way of a whole -360, so that he goes over backward once instead of unwinding.
    /// </summary>
    static Motion LetGo => new("荡绳子_松开绳子后动作一", 0.55f,
        (0, Grip.With(new Pose().Legs(60, 10))),
        (0.25f, new Pose().Lift("Hips", 3.4f).Nod("Hips", -170).Nod("Body", 40).Nod("Head", 25).Legs(95, 100).Arms(60, 60)),
        (0.55f, Star.With(new Pose().Nod("Hips", -360))))
    { Sinks = true, Wind = 0.6f };

    static Motion Fall
    {
        get
        {
            // Without this lift of the right arm and leg, both keys of the loop would be the same
            // and he would hang still in the air.
            var flutter = Star.With(new Pose().RightLeg(14, 10).RightArm(0, 0, 14));
            return new("荡绳子_松开绳子后下落循环一", 0.4f, (0, flutter), (0.2f, flutter.Mirrored())) { Loops = true, Sinks = true, Wind = 1.2f };
        }
    }

    /// <summary>
    /// Copies the landing with all its keys and changes just the name, so an edit to HighLanding
    /// shows here too.
    /// </summary>
    static Motion Land => Jumping.HighLanding with { Name = "荡绳子_落地缓冲动作" };

    static Motion Dangle(string name) => new(name, 0.9f,
        (0, Grip.With(new Pose().RightLeg(-24, 50, 12).LeftLeg(-10, 40, 12))), (0.45f, Grip.With(new Pose().RightLeg(55, 20, 16).LeftLeg(66, 10, 16))))
    { Loops = true, Sinks = true, Wind = 1 };
}
