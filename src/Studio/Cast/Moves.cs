/*
 * Builds the shared clips of the runners and fits them to one character. All first drops each
 * shared clip whose Name one of his own clips also has, then puts the rest through In with his
 * manner, and last appends his own clips unchanged, so these must already carry his manner. What
 * counts is the Name string, not the property: the somersault is replaced by a clip named
 * "Jump_rotate". Every property builds its poses anew when it is read, so nothing is shared
 * between characters.
 */
namespace Scamper.Studio.Cast;

/// <summary>What everyone who runs can do.</summary>
static class Moves
{
    /// <param name="manner">How the character holds himself meanwhile.</param>
    /// <param name="own">What only he does, or does differently.</param>
    public static Motion[] All(Pose manner, params Motion[] own) =>
    [
        .. new[] { Run, Jump, Somersault, Slide, JumpRight, Mirrored("JumpLeft", JumpRight), Idle, HitHead }
            .Where(motion => !Array.Exists(own, other => other.Name == motion.Name))
            .Select(motion => motion.In(manner)),
        .. own,
    ];

    /// <summary>
    /// The ground pose under each key of Idle; a change here moves the arms through the whole clip.
    /// </summary>
    static Pose Stand => new Pose().Spread("Arm", -18);

    static Motion Run
    {
        get
        {
            // The right foot lands, the body sinks, the left knee comes through, and off he flies.
            var land = new Pose().Lift("Hips", 0.1f).Nod("Hips", 4).Twist("Hips", -8)
                .Swing("LegRight", 48).Swing("FootRight", -12).Swing("LegLeft", -50).Swing("FootLeft", -55)
                .Nod("Body", 10).Twist("Body", 20).Nod("Head", -8).Twist("Head", -10);
            // The lowest point of the step: hips at -0.45 and the body pressed together, so that
            // the push after it, at 0.5 and stretched, reads as a spring.
            var sink = new Pose().Lift("Hips", -0.45f).Nod("Hips", 6).Tilt("Hips", 4).Stretch("Body", -0.07f)
                .Swing("LegRight", 18).Swing("FootRight", -38).Swing("LegLeft", -18).Swing("FootLeft", -85)
                .Nod("Body", 14).Twist("Body", 8).Nod("Head", -6);
            var push = new Pose().Lift("Hips", 0.5f).Nod("Hips", 6).Twist("Hips", 6).Stretch("Body", 0.05f)
                .Swing("LegRight", -36).Swing("FootRight", -10).Swing("LegLeft", 42).Swing("FootLeft", -70)
                .Nod("Body", 8).Twist("Body", -14).Nod("Head", -8).Twist("Head", 6);
            // Highest point, with the left leg 60 ahead and the right one 56 behind. That nearly
            // is the mirrored landing (48 and 50), so the other half of the run can follow without
            // a jerk.
            var fly = new Pose().Lift("Hips", 1.0f).Nod("Hips", 4).Twist("Hips", 10)
                .Swing("LegRight", -56).Swing("FootRight", -40).Swing("LegLeft", 60).Swing("FootLeft", -40)
                .Nod("Body", 8).Twist("Body", -20).Nod("Head", -10).Twist("Head", 10);
            // The legs are posed above and the arms laid on here, by one number per key. At -1 the
            // right arm stands at 10 - 55 = -45 and the left at 65, while the right leg is in
            // front; at 1 it is the other way round.
            Pose[] step = [land.With(Arms(-1)), sink.With(Arms(-0.4f)), push.With(Arms(0.6f)), fly.With(Arms(1))];
            // The second half repeats the four keys mirrored and 0.24 seconds later, half of 0.48:
            // 0.185 becomes 0.425. Whoever changes the length or one time must move its partner
            // too, or he limps.
            return new("Run", 0.48f,
                (0, step[0]), (0.06f, step[1]), (0.13f, step[2]), (0.185f, step[3]),
                (0.24f, step[0].Mirrored()), (0.3f, step[1].Mirrored()), (0.37f, step[2].Mirrored()), (0.425f, step[3].Mirrored()))
            { Loops = true, Wind = 1 };

            // Elbows stay bent; the right arm goes with the left leg.
            static Pose Arms(float right) => new Pose().Spread("Arm", -22).Swing("Hand", 75)
                .Swing("ArmRight", 10 + 55 * right).Swing("ArmLeft", 10 - 55 * right);
        }
    }

    /// <summary>
    /// The hips never rise above 0.3, so the clip shows the attitude of a jump and not its height.
    /// It opens and closes in a crouch with both legs alike; between them the right leg leads.
    /// </summary>
    static Motion Jump => new("Jump", 0.9f,
        (0, new Pose().Lift("Hips", -0.5f).Nod("Body", 18).Swing("Leg", 30).Swing("Foot", -55).Swing("Arm", -60).Stretch("Body", -0.1f)),
        (0.12f, new Pose().Lift("Hips", 0.3f).Nod("Hips", 8).Nod("Body", -6).Nod("Head", -14).Swing("LegRight", 55).Swing("FootRight", -75).Swing("LegLeft", -28).Swing("FootLeft", -15).Spread("Arm", 70).Swing("Arm", 40).Stretch("Body", 0.12f)),
        (0.45f, new Pose().Nod("Hips", 4).Nod("Body", 8).Nod("Head", -6).Swing("LegRight", 72).Swing("FootRight", -80).Swing("LegLeft", -20).Swing("FootLeft", -60).Spread("Arm", 62).Swing("Arm", 8)),
        (0.72f, new Pose().Nod("Body", 2).Nod("Head", 10).Swing("LegRight", 30).Swing("FootRight", -14).Swing("LegLeft", 14).Swing("FootLeft", -20).Spread("Arm", 78).Swing("Arm", -12).Stretch("Body", 0.05f)),
        (0.88f, new Pose().Lift("Hips", -0.7f).Nod("Body", 18).Nod("Head", -6).Swing("Leg", 34).Swing("Foot", -60).Spread("Arm", 22).Swing("Arm", -20).Stretch("Body", -0.1f)))
    { Wind = 0.8f };

    /// <summary>
    /// One forward roll in the air. Unlike Jump, this clip lifts the hips itself, up to 3.8.
    /// </summary>
    static Motion Somersault
    {
        get
        {
            // Leaves out the hips, so that each key that uses it sets height and turn by itself.
            var tuck = new Pose().Nod("Body", 40).Nod("Head", 25).Swing("Leg", 95).Swing("Foot", -100).Swing("Arm", 60).Swing("Hand", 60);
            // The angle of the hips counts on through 10, 100, 270 and 362, a touch too far, and
            // settles at 360. Ending on 0 instead would ask for the whole turn back within the
            // last 0.2 seconds.
            return new("Jump_rotate", 0.9f,
                (0, new Pose().Lift("Hips", -0.5f).Nod("Body", 18).Swing("Leg", 30).Swing("Foot", -55).Swing("Arm", -60)),
                (0.1f, new Pose().Lift("Hips", 0.4f).Nod("Hips", 10).Nod("Head", -12).Swing("Leg", -12).Swing("Arm", 150).Stretch("Body", 0.12f)),
                (0.28f, new Pose().Lift("Hips", 3.4f).Nod("Hips", 100).With(tuck)),
                (0.5f, new Pose().Lift("Hips", 3.8f).Nod("Hips", 270).With(tuck)),
                (0.68f, new Pose().Lift("Hips", 0.6f).Nod("Hips", 362).Nod("Head", 8).Swing("Leg", 16).Swing("Foot", -10).Spread("Arm", 80)),
                (0.88f, new Pose().Lift("Hips", -0.7f).Nod("Hips", 360).Nod("Body", 18).Swing("Leg", 34).Swing("Foot", -60).Spread("Arm", 24)))
            { Wind = 0.5f };
        }
    }

    /// <summary>On his back, feet first, low enough for a bar that leaves 7 units free.</summary>
    static Motion Slide
    {
        get
        {
            // The hips lean back by 76 and the head comes forward again by 38, so that he looks
            // where he slides. Height and lean together keep him under the bar: check both when
            // changing either.
            var lie = new Pose().Move("Hips", 0, -2.2f, 1.5f).Nod("Hips", -76).Nod("Body", -3).Nod("Head", 38).Nod("Tail", 60)
                .Swing("LegRight", 14).Swing("FootRight", -10).Swing("LegLeft", 40).Swing("FootLeft", -50).Spread("Arm", 45).Swing("Arm", -15);
            // He is down from 0.1 to 0.58; the small tilts in between keep him from looking
            // frozen. ChaserMoves.Dive bears the same name, so as an own clip it takes the place
            // of this one.
            return new("Slide", 0.75f,
                (0, new Pose().Lift("Hips", -1.0f).Nod("Hips", -20).Nod("Tail", 20).Swing("Leg", 40).Swing("Foot", -20).Spread("Arm", 40)),
                (0.1f, lie.With(new Pose().Stretch("Body", 0.08f))),
                (0.35f, lie.With(new Pose().Tilt("Hips", 4).Nod("Head", -4))),
                (0.58f, lie.With(new Pose().Tilt("Hips", -3))),
                (0.74f, new Pose().Lift("Hips", -0.6f).Nod("Hips", 8).Nod("Body", 14).Swing("Leg", 35).Swing("Foot", -55).Spread("Arm", 20)))
            { Wind = 0.8f };
        }
    }

    /// <summary>
    /// He leans into the leap, 24 at the most, and tips to -6 on landing to catch himself. The clip
    /// has no sideways movement of its own. JumpLeft is made from it, so a change here shows on
    /// both sides.
    /// </summary>
    static Motion JumpRight => new("JumpRight", 0.3f,
        (0, new Pose().Lift("Hips", -0.2f).Tilt("Hips", 6).Nod("Body", 8).Swing("LegRight", 20).Swing("FootRight", -30).Swing("LegLeft", -24).Swing("FootLeft", -30).Spread("Arm", 10)),
        (0.09f, new Pose().Lift("Hips", 0.9f).Tilt("Hips", 24).Twist("Hips", 12).Nod("Body", 6).Tilt("Head", -14).Spread("LegRight", 30).Swing("FootRight", -30).Spread("LegLeft", 12).Swing("FootLeft", -50).Spread("ArmLeft", 60).Spread("ArmRight", 30)),
        (0.2f, new Pose().Lift("Hips", 0.7f).Tilt("Hips", 10).Twist("Hips", 6).Nod("Body", 6).Tilt("Head", -6).Spread("LegRight", 20).Swing("FootRight", -20).Spread("LegLeft", 14).Swing("FootLeft", -40).Spread("Arm", 45)),
        (0.29f, new Pose().Lift("Hips", -0.2f).Tilt("Hips", -6).Nod("Body", 10).Swing("LegRight", 34).Swing("FootRight", -30).Swing("LegLeft", -20).Swing("FootLeft", -40).Spread("Arm", 5)))
    { Wind = 0.8f };

    /// <summary>
    /// Times, length, Loops and Wind stay as they are; the poses change sides. The new name is
    /// needed because All compares names: with the old one, an own "JumpRight" would drop both
    /// clips. As it is, whoever brings his own "JumpRight" keeps the shared "JumpLeft" unless he
    /// brings that too.
    /// </summary>
    static Motion Mirrored(string name, Motion motion) => motion with { Name = name, Keys = [.. motion.Keys.Select(key => (key.At, key.Pose.Mirrored()))] };

    /// <summary>
    /// Two breaths a round: the body goes from -0.015 to 0.025 twice, and the step from 2.5 back to
    /// the first key lets the second breath out. The keys at 1.6 and 1.8 hold the eyes open around
    /// the blink at 1.7; without them the lids would creep shut from 0.8 on and open as slowly.
    /// </summary>
    static Motion Idle => new("Idle", 3.2f,
        (0, Stand.With(new Pose().Stretch("Body", -0.015f).Tilt("Hips", 2).Twist("Head", -5))),
        (0.8f, Stand.With(new Pose().Stretch("Body", 0.025f).Spread("Arm", 4).Nod("Head", -3).Twist("Head", 4))),
        (1.6f, Stand.With(new Pose().Stretch("Body", -0.015f).Tilt("Hips", -2).Tilt("Head", 7).Twist("Head", 12))),
        (1.7f, Stand.With(new Pose().Stretch("Body", -0.01f).Tilt("Hips", -2).Tilt("Head", 7).Twist("Head", 12).Stretch("Eyes", -0.85f))),
        (1.8f, Stand.With(new Pose().Stretch("Body", -0.005f).Tilt("Hips", -2).Tilt("Head", 7).Twist("Head", 12))),
        (2.5f, Stand.With(new Pose().Stretch("Body", 0.025f).Spread("Arm", 4).Nod("Head", -3).Twist("Head", -4))))
    { Loops = true };

    /// <summary>
    /// From 0.6 on the hips stay at one place, so that he sits still while his head sways by 16,
    /// -16 and 12 and then sinks forward. Ending.HitHead has the same name and replaces this clip
    /// when it is passed to All as an own one.
    /// </summary>
    static Motion HitHead => new("DieHithead", 1.5f,
        (0, new Pose().Nod("Hips", 10).Nod("Head", 20).Swing("Leg", 20).Swing("Arm", 60).Stretch("Body", -0.15f)),
        (0.12f, new Pose().Move("Hips", 0, 0.6f, -1.5f).Nod("Hips", -28).Nod("Head", -30).Swing("Leg", 40).Swing("Foot", -20).Spread("Arm", 80).Stretch("Eyes", -0.8f)),
        (0.4f, new Pose().Move("Hips", 0, -1.6f, -3.5f).Nod("Hips", -40).Nod("Body", 12).Nod("Head", 20).Swing("Leg", 70).Swing("Foot", -20).Spread("Arm", 40).Stretch("Eyes", -0.8f).Stretch("Body", -0.1f)),
        (0.6f, new Pose().Move("Hips", 0, -1.5f, -3.8f).Nod("Hips", -22).Nod("Body", 12).Tilt("Head", 16).Swing("Leg", 76).Spread("Arm", 16).Stretch("Eyes", -0.6f)),
        (0.85f, new Pose().Move("Hips", 0, -1.5f, -3.8f).Nod("Hips", -20).Nod("Body", 12).Tilt("Head", -16).Nod("Head", 6).Swing("Leg", 76).Spread("Arm", 10).Stretch("Eyes", -0.6f)),
        (1.1f, new Pose().Move("Hips", 0, -1.5f, -3.8f).Nod("Hips", -20).Nod("Body", 14).Tilt("Head", 12).Nod("Head", 10).Swing("Leg", 76).Spread("Arm", 8).Stretch("Eyes", -0.6f)),
        (1.45f, new Pose().Move("Hips", 0, -1.5f, -3.8f).Nod("Hips", -20).Nod("Body", 16).Nod("Head", 14).Swing("Leg", 76).Spread("Arm", 6).Stretch("Eyes", -0.4f)));
}
