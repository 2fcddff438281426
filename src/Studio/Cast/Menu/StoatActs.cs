using static Scamper.Studio.Cast.AtHome;

namespace Scamper.Studio.Cast;

/// <summary>The acts with which the stoats introduce themselves.</summary>
static class StoatActs
{
    /// <summary>An entrance: he swings in on a rope, lands at 0.4 of the clip, and sways, for level ground makes him giddy.</summary>
    public static Motion SwingIn()
    {
        const float RopeLength = 24;
        Pose Hang(float degrees)
        {
            var (sin, cos) = MathF.SinCos(degrees * Maths.Radians);
            return new Pose().Move("Hips", RopeLength * sin, 1.5f + RopeLength * (1 - cos), 0).Tilt("Hips", -degrees)
                .RightArm(10, 0, 118).LeftArm(0, 10, 45).RightLeg(30, 50).LeftLeg(0, 20, 20).Grow("Prop", 1);
        }
        var sway = new Pose().Tilt("Hips", 9).Tilt("Head", -16).Arms(0, 10, 25).LeftLeg(0, 15, 14).Stretch("Eyes", -0.4f);
        var salute = Proud.With(new Pose().RightArm(45, 20, 60).Spread("HandRight", 175).Nod("Head", -6));
        return new("", 3,
            (0, Hang(42)), (0.25f, Hang(24)), (0.5f, Hang(-2)), (0.75f, Hang(-13)), (0.95f, Hang(-5)), (0.95f, Hang(-5).Grow("Prop", -1)), (1.2f, Crouch),
            (1.5f, sway), (1.8f, sway.Mirrored()), (2.1f, sway), (2.35f, salute), (2.65f, salute), (3, Stand));
    }

    /// <summary>He takes out a mirror, and likes what he sees from every side.</summary>
    public static Motion Preen()
    {
        var admire = new Pose().LeftArm(62, 45, 10).Twist("Head", -30).Grow("Prop", 1).RightArm(-10, 20, 5).Spread("HandRight", -60);
        return Act(2.9f,
            (0.4f, admire), (0.8f, admire.With(new Pose().Twist("Head", 40).Nod("Head", -14))),
            (1.2f, admire.With(new Pose().Twist("Head", -22).Tilt("Head", 12))),
            (1.5f, admire), (1.8f, admire.With(new Pose().Stretch("Eyes", -0.8f).Nod("Body", -8).Nod("Head", -14).RightLeg(-25, 60))),
            (2.3f, admire.With(new Pose().Stretch("Eyes", -0.8f).Tilt("Hips", -5).Nod("Head", -10).RightLeg(-25, 60))));
    }

    /// <summary>He claps his gloves, covers both corners, and makes himself large.</summary>
    public static Motion Guard()
    {
        var ready = new Pose().Lift("Hips", -0.9f).Legs(28, 55, 16).Nod("Body", 12).Nod("Head", -12);
        Pose open = ready.With(new Pose().Arms(50, 30, 25)), clap = ready.With(new Pose().Arms(70, 20, -42));
        var reach = new Pose().Move("Hips", 2.2f, 1.2f, 0).Tilt("Hips", 20).Tilt("Head", -10).RightArm(10, 0, 70).LeftArm(20, 0, 105).LeftLeg(0, 20, 25);
        var star = new Pose().Lift("Hips", 2).Arms(0, 0, 80).Legs(0, 0, 28).Grow("Hand", 0.3f);
        return Act(2.9f, (0.2f, open), (0.33f, clap), (0.46f, open), (0.6f, clap), (0.95f, reach), (1.25f, open), (1.55f, reach.Mirrored()), (1.85f, open),
            (2.2f, star), (2.5f, open));
    }
}
