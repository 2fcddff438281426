/*
 * Supplies three clips for feet that do not run, which Moves adds to what all characters share
 * unless one brings his own of the same name. The two walks loop and are drawn for one foot, then
 * mirrored for the other; the kick plays once and hands over to the run.
 */
namespace Scamper.Studio.Cast;

/// <summary>On his feet, but not at his usual run.</summary>
static class Striding
{
    public static IEnumerable<Motion> All => [Balance, Stomp, Kick];

    /// <summary>One foot before the other, with arms that tip like scales.</summary>
    static Motion Balance
    {
        get
        {
            var step = new Pose().Tilt("Body", 11).Tilt("Head", -12).Nod("Head", 14).RightLeg(24, 6, -9).LeftLeg(-20, 14, -9)
                .RightArm(0, 0, 34).LeftArm(0, 0, 58);
            var pass = new Pose().Lift("Hips", 0.2f).Nod("Head", 14).RightLeg(0, 4, -6).LeftLeg(16, 52, 14).Arms(0, 0, 46);
            // The mirrored keys come half a clip later, 0 and 0.225 becoming 0.45 and 0.675, so
            // both feet keep the same time. Change one half and the other has to follow.
            return new("WalkSlow", 0.9f, (0, step), (0.225f, pass), (0.45f, step.Mirrored()), (0.675f, pass.Mirrored())) { Loops = true, Wind = 0.1f };
        }
    }

    /// <summary>A giant's steps: wide, slow and heavy.</summary>
    static Motion Stomp
    {
        get
        {
            var down = new Pose().Lift("Hips", -0.4f).Tilt("Hips", 6).Nod("Body", 8).Twist("Body", 16).Stretch("Body", -0.06f)
                .RightLeg(38, 18, 10).LeftLeg(-36, 30, 10).RightArm(-30, 70, 24).LeftArm(50, 70, 24);
            var up = new Pose().Lift("Hips", 0.6f).Tilt("Hips", 8).Nod("Body", 2).RightLeg(-10, 8, 8).LeftLeg(62, 80, 16).Arms(10, 70, 34);
            // Lifting the leg takes 0.22 seconds and dropping it 0.16, which gives the step its
            // weight.
            return new("Titan", 0.76f, (0, down), (0.22f, up), (0.38f, down.Mirrored()), (0.6f, up.Mirrored())) { Loops = true, Wind = 0.6f };
        }
    }

    /// <summary>
    /// The right leg goes from 55 degrees behind to 88 in front within 0.1 seconds. The last key is
    /// the run's first pose, because nothing blends the two.
    /// </summary>
    static Motion Kick => new("Kick", 0.4f,
        (0, new Pose().Nod("Body", 14).RightLeg(-55, 70).LeftLeg(16, 20).Arms(0, 20, 30)),
        (0.1f, new Pose().Lift("Hips", 1).Nod("Hips", -16).Nod("Head", 14).RightLeg(88, 4).LeftLeg(-26, 24).RightArm(-50, 10, 40).LeftArm(50, 10, 50)),
        (0.24f, new Pose().Lift("Hips", 0.8f).Nod("Hips", -8).RightLeg(70, 20).LeftLeg(-34, 44).Arms(0, 30, 30)),
        (0.4f, Running.Start))
    { Wind = 0.8f };
}
