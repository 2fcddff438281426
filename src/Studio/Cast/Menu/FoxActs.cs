/*
 * Builds short acts that start and end in the standing pose. Act adds Stand at zero and at the
 * full length and leaves the name empty, so the keys given here belong between those two times.
 * Where something has turned full circle, two keys share one time: the first holds the whole turn,
 * the second the same pose without it. The jump can't be seen, and the blend that follows doesn't
 * unwind the turn. A prop is grown only by the poses that name it, so it comes and goes as they
 * blend with others.
 */
using static Scamper.Studio.Cast.AtHome;

namespace Scamper.Studio.Cast;

/// <summary>The acts with which the foxes and the monkey introduce themselves.</summary>
static class FoxActs
{
    /// <summary>A pirouette in the air, and a wave.</summary>
    public static Motion Wave()
    {
        var round = new Pose().Twist("Hips", 360);
        var wave = new Pose().Tilt("Body", -7).Tilt("Head", -8).RightArm(15, 0, 92).LeftArm(-10, 20, 10).Spread("HandLeft", -85);
        var far = wave.With(new Pose().Spread("HandRight", 50).Tilt("Head", 5));
        // The hips pass 180 at 0.5 and reach 360 at 0.8, where plain Crouch takes over at zero.
        // Without that second key he would spin back on his way to the wave at 1.1.
        return Act(2.4f,
            (0.2f, Crouch), (0.5f, new Pose().Lift("Hips", 3).Twist("Hips", 180).Legs(20, 50).Arms(0, 0, 60)), (0.8f, Crouch.With(round)), (0.8f, Crouch),
            (1.1f, wave), (1.3f, far), (1.5f, wave), (1.7f, far), (1.9f, wave));
    }

    /// <summary>He laughs from the belly and holds out a present.</summary>
    public static Motion Give()
    {
        var laugh = Proud.With(new Pose().Nod("Head", -16).Stretch("Eyes", -0.7f).Stretch("Body", 0.05f));
        var gasp = laugh.With(new Pose().Lift("Hips", -0.2f).Stretch("Body", -0.1f).Nod("Head", 8));
        var offer = new Pose().Arms(62, 15, -32).Grow("Prop", 1).Tilt("Head", 8);
        // The present swells to 1.2 at 1.35, since 0.2 is added to offer's 1, and settles to 1 as
        // he lands.
        return Act(2.8f,
            (0.25f, laugh), (0.4f, gasp), (0.55f, laugh), (0.7f, gasp), (0.85f, laugh), (1.1f, Crouch),
            (1.35f, offer.With(new Pose().Lift("Hips", 0.8f).Grow("Prop", 0.2f))), (1.6f, offer),
            (1.9f, offer.With(new Pose().Tilt("Hips", -6).Tilt("Prop", 12).Tilt("Head", -14))), (2.3f, offer.With(new Pose().Nod("Body", 10))));
    }

    /// <summary>A back flip; then he stands on one leg, with a peach from nowhere.</summary>
    public static Motion Flip()
    {
        var tuck = new Pose().Lift("Hips", 5).Nod("Body", 30).Legs(90, 100).Arms(50, 50);
        var perch = new Pose().Tilt("Hips", -6).LeftLeg(75, 100, 20).RightLeg(6, 12).RightArm(60, 40, 20).LeftArm(60, 70, 75).Tilt("Head", 10).Grow("Prop", 1);
        // The nods are negative because he goes over backwards: -110, -260, then -360 on landing,
        // where plain Crouch resets them.
        return Act(2.7f,
            (0.2f, Crouch), (0.42f, tuck.With(new Pose().Nod("Hips", -110))), (0.64f, tuck.With(new Pose().Nod("Hips", -260))),
            (0.88f, Crouch.With(new Pose().Nod("Hips", -360))), (0.88f, Crouch),
            (1.2f, perch), (1.5f, perch.With(new Pose().Twist("Head", 30))), (1.9f, perch.With(new Pose().Twist("Head", -26))), (2.25f, perch));
    }

    /// <summary>A bow first, then two punches and a kick.</summary>
    public static Motion Punch()
    {
        var greet = new Pose().Arms(50, 40, -35).Spread("Hand", -40);
        var horse = new Pose().Lift("Hips", -0.6f).Legs(22, 40, 24).Spread("Foot", -22);
        // The head turns 22 against the body's -26, so he keeps his eyes ahead while the shoulder
        // goes forward.
        var punch = horse.With(new Pose().Twist("Body", -26).Twist("Head", 22).RightArm(88, 0, -25).LeftArm(-35, 95, -15));
        var kick = new Pose().Lift("Hips", 1.8f).Tilt("Hips", -32).Tilt("Head", 22).RightLeg(10, 0, 62).LeftLeg(30, 70).Arms(20, 50, 40);
        // Pairs of equal keys hold each blow for a moment, and the short gap from 1.25 to 1.38
        // makes the change of fists snap.
        return Act(2.9f,
            (0.25f, greet), (0.55f, greet.With(new Pose().Nod("Body", 28).Nod("Head", 14).Stretch("Eyes", -0.85f))), (0.9f, greet),
            (1.1f, punch), (1.25f, punch), (1.38f, punch.Mirrored()), (1.55f, punch.Mirrored()), (1.72f, Crouch), (1.95f, kick), (2.1f, kick),
            (2.35f, horse.With(new Pose().Arms(40, 60))));
    }

    /// <summary>He rises with one fist up, hovers, and lands as heroes do.</summary>
    public static Motion TakeOff()
    {
        var soar = new Pose().Lift("Hips", 3.6f).RightArm(20, 0, 112).LeftArm(-15, 40).LeftLeg(45, 80).Nod("Head", -10).Tilt("Hips", -5).Tilt("Head", -8);
        // Act takes no Wind, so it is set on a copy of the motion it returns.
        return Act(2.8f,
            (0.25f, Crouch), (0.6f, soar), (0.95f, soar.With(new Pose().Lift("Hips", -0.7f).Twist("Hips", 25))),
            (1.3f, soar.With(new Pose().Twist("Hips", -20))),
            (1.6f, Crouch), (1.9f, Proud.With(new Pose().Twist("Head", 22))), (2.45f, Proud.With(new Pose().Twist("Head", 18).Nod("Head", -6)))) with { Wind =
                0.35f };
    }

    public static Motion Dance()
    {
        var up = new Pose().Move("Hips", 0.8f, 0.3f, 0).Tilt("Hips", -9).Tilt("Head", 14).RightArm(15, 0, 100).LeftArm(20, 60, -20).LeftLeg(10, 30, 16);
        var down = new Pose().Lift("Hips", -0.6f).Legs(26, 50, 10).Nod("Head", 12).Arms(30, 70).Stretch("Eyes", -0.7f);
        // The twist is added after Mirrored, so mirroring can't affect its direction. The second
        // key at 1.9 drops the 360 before he moves on.
        return Act(2.8f,
            (0.2f, down), (0.4f, up), (0.6f, down), (0.8f, up.Mirrored()), (1, down), (1.2f, up), (1.4f, down),
            (1.9f, up.Mirrored().With(new Pose().Twist("Hips", 360))), (1.9f, up.Mirrored()), (2.1f, down), (2.3f, up), (2.5f, up));
    }

    /// <summary>He keeps the ball up with one foot and the other.</summary>
    public static Motion Juggle()
    {
        var ready = new Pose().Arms(0, 20, 25).Nod("Head", 12).Grow("Prop", 1);
        // The prop rests by the right foot, so a touch with the left has to shift it by -2.
        Pose Touch(bool right, float spin) => (right ? new Pose().RightLeg(55, 15) : new Pose().LeftLeg(55, 15).Move("Prop", -2, 0, 0))
            .With(ready).Lift("Prop", 2).Nod("Prop", spin);
        // Halfway between the feet, at -1. The head follows the height: ready's 12 less 5 * 2.4 is
        // 0, and at height 13 it is -19.2, looking up.
        Pose High(float height, float spin) => ready.With(new Pose().Move("Prop", -1, height, 1).Nod("Prop", spin).Nod("Head", -height * 2.4f));
        // The spin only grows, up to 720. Proud doesn't grow the prop, so it shrinks away by 2.6
        // with its spin kept, and only then is the spin dropped.
        return Act(2.9f,
            (0.2f, ready), (0.4f, Touch(true, 0)), (0.65f, High(5, 90)), (0.9f, Touch(false, 180)), (1.15f, High(5, 270)), (1.4f, Touch(true, 360)),
            (1.85f, High(13, 540)), (2.3f, ready.With(new Pose().Nod("Prop", 720).Arms(0, 0, 70))), (2.6f, Proud.With(new Pose().Nod("Prop", 720))),
            (2.6f, Proud));
    }
}
