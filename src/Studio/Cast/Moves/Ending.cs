/*
 * Gives the clips for the ways a run is lost. Each is built in the same manner: one or two base
 * poses hold what lasts, and the keys lay on them what changes, such as height, turn or a swaying
 * head. None of them loops, so the last key is the pose in which he is left. Sinks is set on the
 * three clips that take the hips more than 5 units down; the two that end on his seat do without
 * it.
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
            // Fixes the seat for all keys from 0.4 on, so he doesn't slide about while his head
            // sways.
            var sit = new Pose().Move("Hips", 0, -1.9f, -2).Nod("Hips", -20).Nod("Body", 13).Nod("Head", 6).Nod("Tail", 20).Stretch("Eyes", -0.6f)
                .Legs(76, 0, 8).Arms(10, 10, 8);
            // He is squashed against the obstacle, thrown up and back, and lands at 0.4 with the
            // body pressed together. The sway of the head, 18, -18, 12 and then none, dies away.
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

    /// <summary>A trap has snapped shut on his foot: he hops about on the other one until he falls over.</summary>
    public static Motion Trapped
    {
        get
        {
            var hold = new Pose().Nod("Body", 26).Nod("Head", -20).RightLeg(95, 70).LeftLeg(0, 8).Arms(70, 30, -10).Stretch("Eyes", -0.7f);
            // Built on hold, so the caught right foot stays up in his hands during the hop.
            var hop = hold.With(new Pose().Lift("Hips", 2).Tilt("Hips", 8).Nod("Head", -16));
            var sit = new Pose().Move("Hips", 0, -1.5f, -2).Nod("Hips", -20).Nod("Body", 22).Nod("Head", 10).Nod("Tail", 20).Legs(76, 0, 8).Arms(50, 20, -8);
            // He turns as he hops, by 60, 120 and 150 degrees. Both sitting keys must repeat the
            // 180, since sit itself has no turn and he would whirl back while falling.
            return new("DieJiazi", 1.7f,
                (0, new Pose().Lift("Hips", 1.6f).Nod("Head", -24).Stretch("Body", 0.15f).Legs(30, 50).Arms(150, 0, 20)),
                (0.2f, hold), (0.35f, hop), (0.5f, hold.With(new Pose().Twist("Hips", 60))), (0.65f, hop.With(new Pose().Twist("Hips", 120))),
                (0.8f, hold.With(new Pose().Twist("Hips", 150))), (1.1f, sit.With(new Pose().Twist("Hips", 180).Stretch("Body", -0.1f))),
                (1.7f, sit.With(new Pose().Twist("Hips", 180))));
        }
    }

    /// <summary>Where he wanted to step, somebody has dug a hole: down he spins, and one hand waves.</summary>
    public static Motion Sink
    {
        get
        {
            // Has neither height nor turn of the hips: each key below sets its own.
            var spin = new Pose().Nod("Head", -12).Stretch("Eyes", 0.1f).Legs(4).Arms(172, 0, 8);
            // Two full turns, 270, 540 and 720, while he goes down to -11. The last key keeps 720,
            // so the spin has stopped when the right arm waves from 20 to -20 and he drops to -18.
            return new("SinkintuHole", 1.5f,
                (0, new Pose().Lift("Hips", 0.8f).Nod("Head", 24).Legs(20, 30).Arms(20, 20, 60)),
                (0.2f, spin.With(new Pose().Lift("Hips", -3))),
                (0.5f, spin.With(new Pose().Lift("Hips", -6).Twist("Hips", 270))),
                (0.8f, spin.With(new Pose().Lift("Hips", -8.5f).Twist("Hips", 540))),
                (1.1f, spin.With(new Pose().Lift("Hips", -11).Twist("Hips", 720).Tilt("ArmRight", 20))),
                (1.5f, spin.With(new Pose().Lift("Hips", -18).Twist("Hips", 720).Tilt("ArmRight", -20))))
            { Sinks = true };
        }
    }

    /// <summary>Over the edge, rowing with all he has.</summary>
    public static Motion FallOff
    {
        get
        {
            // Lopsided on purpose: mirrored, it swaps the raised arm and the leading leg, so this
            // one pose is enough for the rowing.
            var row = new Pose().Nod("Head", -14).RightLeg(50, 60, 10).LeftLeg(-30, 40, 10).RightArm(150, 20).LeftArm(-20, 20, 40);
            // Plain and mirrored keys must keep taking turns, or a stroke is lost. From 0.6 on
            // they are 0.2 seconds apart and the drops grow by 10, 15 and 20 units, from -7 to
            // -52, so he falls faster and faster while he tips over to 90 degrees.
            return new("DieFalloff", 1.2f,
                (0, Running.Start),
                (0.15f, row), (0.3f, row.Mirrored()),
                (0.45f, row.With(new Pose().Nod("Hips", 16).Lift("Hips", -2))), (0.6f, row.Mirrored().With(new Pose().Nod("Hips", 30).Lift("Hips", -7))),
                (0.8f, row.With(new Pose().Nod("Hips", 55).Lift("Hips", -17))), (1, row.Mirrored().With(new Pose().Nod("Hips", 75).Lift("Hips", -32))),
                (1.2f, row.With(new Pose().Nod("Hips", 90).Lift("Hips", -52))))
            { Sinks = true };
        }
    }

    /// <summary>Splash: under with him, up again, and nothing but a head that looks about.</summary>
    public static Motion FallInRiver
    {
        get
        {
            var swim = new Pose().Lift("Hips", -5.6f).Nod("Head", -12).Legs(20, 40).Arms(10, 20, 70);
            // He goes under to -11, well below the height of swim, and bobs up a little above it.
            // The arms dip in every other key to tread water, and the plain swim at the very end
            // leaves him afloat.
            return new("FallInRiver", 1.6f,
                (0, new Pose().Lift("Hips", -1).Legs(40, 30).Arms(0, 0, 120)),
                (0.25f, new Pose().Lift("Hips", -11).Legs(10, 20).Arms(0, 0, 140).Stretch("Eyes", -0.8f)),
                (0.6f, swim.With(new Pose().Lift("Hips", 1))), (0.85f, swim.With(new Pose().Twist("Head", 35).Arms(0, 0, -20))),
                (1.1f, swim.With(new Pose().Lift("Hips", 0.5f).Twist("Head", -35))), (1.35f, swim.With(new Pose().Arms(0, 0, -20))), (1.6f, swim))
            { Sinks = true };
        }
    }
}
