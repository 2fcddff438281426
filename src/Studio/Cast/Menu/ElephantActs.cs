using static Scamper.Studio.Cast.AtHome;

namespace Scamper.Studio.Cast;

/// <summary>The acts with which the elephants introduce themselves. The hub's template knows at which share of an entrance he lands.</summary>
static class ElephantActs
{
    /// <summary>He draws breath, trumpets with flapping ears, and pats his belly.</summary>
    public static Motion Trumpet()
    {
        var blow = new Pose().Nod("Body", -8).Nod("Head", -18).Swing("Trunk", 50).Swing("TrunkMiddle", 30).Arms(0, 0, 55).Stretch("Eyes", -0.7f)
            .Stretch("Body", 0.06f);
        var flap = blow.With(new Pose().Twist("Ear", -35).Lift("Hips", 0.8f));
        var pat = new Pose().RightArm(45, 30, -30).Spread("HandRight", -50).LeftArm(30, 20, 15).Tilt("Hips", 4).Tilt("Head", -8);
        return Act(2.8f,
            (0.3f, Crouch), (0.55f, flap), (0.75f, blow), (0.95f, flap), (1.15f, blow), (1.35f, flap),
            (1.7f, pat), (1.9f, pat.Mirrored()), (2.1f, pat), (2.3f, pat.Mirrored()));
    }

    /// <summary>He draws his sword, nearly topples under it, and bows.</summary>
    public static Motion Salute()
    {
        var raise = new Pose().RightArm(70, 20, 50).LeftArm(-10, 20, 10).Spread("HandLeft", -80).Nod("Head", -10).Twist("Head", 14).Grow("Prop", 1);
        var bow = new Pose().Nod("Body", 24).Nod("Head", 14).RightArm(10, 0, 40).LeftArm(45, 30, -30).Stretch("Eyes", -0.85f).Grow("Prop", 1);
        return Act(2.8f,
            (0.25f, Crouch), (0.55f, raise.With(new Pose().Lift("Hips", 0.8f))), (0.9f, raise),
            (1.2f, raise.With(new Pose().Tilt("Hips", 16).LeftLeg(0, 20, 25).LeftArm(0, 0, 50).Grow("Eyes", 0.1f))),
            (1.5f, raise.With(new Pose().Tilt("Hips", -6))), (1.95f, bow), (2.35f, bow));
    }

    /// <summary>An entrance: he sinks from the ceiling on his jets and lands at 0.6 of the clip.</summary>
    public static Motion FloatDown()
    {
        Pose Adrift(float height, float lean) =>
            new Pose().Move("Hips", lean / 8, height, 0).Tilt("Hips", lean).Twist("Hips", lean * 3).Arms(0, 10, 45).Legs(14, 30, 10).Grow("Prop", 1);
        return new("", 2.8f,
            (0, Adrift(19, 14)), (0.55f, Adrift(9, -14)), (1.15f, Adrift(3.5f, 10)), (1.68f, Crouch),
            (2.1f, new Pose().Lift("Hips", 1.2f).RightArm(15, 0, 85).Legs(8, 20).Tilt("Head", -8)), (2.5f, Stand.With(new Pose().RightArm(10, 0, 70))),
            (2.8f, Stand));
    }

    /// <summary>An entrance: he drops like a rock, lands at 0.2 of the clip, and shows his muscles.</summary>
    public static Motion Land()
    {
        var fall = new Pose().Arms(0, 0, 100).Legs(30, 40, 16).Stretch("Body", 0.12f);
        var flex = new Pose().Legs(0, 0, 12).Spread("Foot", -12).Arms(0, 0, 48).Spread("Hand", 80).Nod("Body", -5).Grow("Arm", 0.2f);
        return new("", 2.6f,
            (0, fall.With(new Pose().Lift("Hips", 24))), (0.2f, fall.With(new Pose().Lift("Hips", 21))), (0.52f, fall),
            (0.52f, Crouch), (0.62f, Crouch.With(new Pose().Stretch("Hips", -0.25f).Lift("Hips", -0.8f).Stretch("Eyes", -0.8f))), (0.95f, Crouch),
            (1.3f, flex.With(new Pose().Twist("Head", 28))), (1.55f, flex.With(new Pose().Grow("Arm", -0.15f))),
            (1.85f, flex.With(new Pose().Twist("Head", -28))),
            (2.15f, flex), (2.6f, Stand));
    }

    /// <summary>He heads the ball three times, ever higher.</summary>
    public static Motion Head()
    {
        Pose Meet(float spin) => new Pose().Lift("Hips", -0.5f).Legs(24, 45, 8).Arms(0, 20, 25).Stretch("Head", -0.08f).Stretch("Eyes", -0.6f)
            .Tilt("HeadBall", spin);
        Pose Watch(float height, float spin) => new Pose().Lift("Hips", 0.6f).Arms(0, 10, 50).Nod("Head", -8).Lift("HeadBall", height).Tilt("HeadBall", spin);
        return Act(2.9f,
            (0.25f, Meet(0)), (0.5f, Watch(2, 90)), (0.75f, Meet(180)), (1.05f, Watch(3.5f, 270)), (1.35f, Meet(360)), (1.75f, Watch(6, 540)),
            (2.15f, Meet(720)), (2.15f, Meet(0)), (2.5f, Proud));
    }
}
