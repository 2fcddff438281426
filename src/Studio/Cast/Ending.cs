/*
 * Builds the clips for a crash, a fall and a plunge into water. Each getter makes one base pose
 * and varies it key by key through With, which adds to the base, so a change to the base shifts
 * the keys made from it. No clip here loops, and the last key is the pose he is left in.
 */
namespace Scamper.Studio.Cast;

/// <summary>How a run can end. It should hurt nobody who watches.</summary>
static class Ending
{
    /// <summary>Into something hard: he flies back onto his seat and sees stars.</summary>
    public static Motion HitHead
    {
        get
        {
            // Body 13 and head 6 nearly cancel the hips' -20, so he leans back on his seat with
            // his face about level.
            var sit = new Pose().Move("Hips", 0, -1.5f, -3.8f).Nod("Hips", -20).Nod("Body", 13).Nod("Head", 6).Nod("Tail", 20).Stretch("Eyes", -0.6f)
                .Legs(76, 0, 8).Arms(10, 10, 8);
            return new("DieHithead", 1.5f,
                (0, new Pose().Nod("Hips", 10).Nod("Head", 20).Stretch("Body", -0.15f).Legs(20).Arms(60)),
                (0.12f, new Pose().Move("Hips", 0, 0.6f, -1.5f).Nod("Hips", -28).Nod("Head", -30).Stretch("Eyes", -0.8f).Legs(40, 20).Arms(0, 0, 80)),
                (0.4f, sit.With(new Pose().Nod("Hips", -18).Nod("Head", 16).Stretch("Body", -0.12f).Arms(0, 0, 30))),
                (0.6f, sit.With(new Pose().Tilt("Head", 18))),
                (0.85f, sit.With(new Pose().Tilt("Head", -18))),
                (1.1f, sit.With(new Pose().Tilt("Head", 12).Nod("Head", 6))),
                (1.4f, sit.With(new Pose().Nod("Head", 12))));
        }
    }

    /// <summary>Over the edge, rowing with all he has.</summary>
    public static Motion FallOff
    {
        get
        {
            var row = new Pose().Nod("Head", -14).RightLeg(50, 60, 10).LeftLeg(-30, 40, 10).RightArm(150, 20).LeftArm(-20, 20, 40);
            // Row leaves the hips alone, so the nods 16, 30, 55, 75 and 90 are his whole tilt,
            // ending head down. Swapping row with its mirror image makes the strokes.
            return new("DieFalloff", 1.2f,
                (0, Running.Start),
                (0.15f, row), (0.3f, row.Mirrored()),
                (0.45f, row.With(new Pose().Nod("Hips", 16))), (0.6f, row.Mirrored().With(new Pose().Nod("Hips", 30))),
                (0.8f, row.With(new Pose().Nod("Hips", 55))), (1, row.Mirrored().With(new Pose().Nod("Hips", 75))),
                (1.2f, row.With(new Pose().Nod("Hips", 90))))
            { Sinks = true };
        }
    }

    /// <summary>Splash: under with him, up again, and nothing but a head that looks about.</summary>
    public static Motion FallInRiver
    {
        get
        {
            var swim = new Pose().Lift("Hips", -5.6f).Nod("Head", -12).Legs(20, 40).Arms(10, 20, 70);
            // Hips go from -1 down to -11, then up to -4.6, because swim's -5.6 gets 1 added, and
            // then bob around the floating depth. The -20 on the arms in alternate keys makes him
            // paddle.
            return new("FallInRiver", 1.6f,
                (0, new Pose().Lift("Hips", -1).Legs(40, 30).Arms(0, 0, 120)),
                (0.25f, new Pose().Lift("Hips", -11).Legs(10, 20).Arms(0, 0, 140).Stretch("Eyes", -0.8f)),
                (0.6f, swim.With(new Pose().Lift("Hips", 1))), (0.85f, swim.With(new Pose().Twist("Head", 35).Arms(0, 0, -20))),
                (1.1f, swim.With(new Pose().Lift("Hips", 0.5f).Twist("Head", -35))), (1.35f, swim.With(new Pose().Arms(0, 0, -20))), (1.6f, swim))
            { Sinks = true };
        }
    }
}
