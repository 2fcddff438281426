namespace Scamper.Studio.Cast;

/// <summary>The run, what is mixed into it, and the steps to the side.</summary>
static class Running
{
    /// <summary>One step: the right foot lands, the body sinks, the left knee comes through, and off he flies.</summary>
    static Pose[] Step =>
    [
        Elbows(-1).Lift("Hips", 0.1f).Nod("Hips", 4).Twist("Hips", -8).Nod("Body", 10).Twist("Body", 20).Nod("Head", -8).Twist("Head", -10)
            .RightLeg(48, 12).LeftLeg(-50, 55),
        Elbows(-0.4f).Lift("Hips", -0.45f).Nod("Hips", 6).Tilt("Hips", 4).Nod("Body", 14).Twist("Body", 8).Nod("Head", -6).Stretch("Body", -0.07f)
            .RightLeg(18, 38).LeftLeg(-18, 85),
        Elbows(0.6f).Lift("Hips", 0.5f).Nod("Hips", 6).Twist("Hips", 6).Nod("Body", 8).Twist("Body", -14).Stretch("Body", 0.05f)
            .Nod("Head", -8).Twist("Head", 6).RightLeg(-36, 10).LeftLeg(42, 70),
        Elbows(1).Lift("Hips", 1).Nod("Hips", 4).Twist("Hips", 10).Nod("Body", 8).Twist("Body", -20).Nod("Head", -10).Twist("Head", 10)
            .RightLeg(-56, 40).LeftLeg(60, 40),
    ];

    /// <summary>Elbows stay bent, and the right arm goes with the left leg.</summary>
    static Pose Elbows(float right) => new Pose().RightArm(10 + 55 * right, 75, -16).LeftArm(10 - 55 * right, 75, -16);

    /// <summary>Long enough not to ask him for a joke at every other step.</summary>
    public static Motion Run => Along("Run", 4, (0, new()));

    /// <summary>A step with each foot.</summary>
    static Motion Round
    {
        get
        {
            var step = Step;
            return new("Round", 0.48f,
                (0, step[0]), (0.06f, step[1]), (0.13f, step[2]), (0.185f, step[3]),
                (0.24f, step[0].Mirrored()), (0.3f, step[1].Mirrored()), (0.37f, step[2].Mirrored()), (0.425f, step[3].Mirrored()))
            { Loops = true, Wind = 1 };
        }
    }

    /// <summary>Faster than legs can go: low, arms back, and everything flies in the wind.</summary>
    public static Motion Dash
    {
        get
        {
            var lean = new Pose().Nod("Hips", 24).Nod("Body", 8).Nod("Head", -24).Arms(-80, 8, 24);
            var stride = lean.With(new Pose().Lift("Hips", 0.5f).RightLeg(64, 14).LeftLeg(-60, 50));
            var pass = lean.With(new Pose().Lift("Hips", -0.3f).RightLeg(4, 20).LeftLeg(6, 100));
            return new("Acc", 0.24f, (0, stride), (0.06f, pass), (0.12f, stride.Mirrored()), (0.18f, pass.Mirrored())) { Loops = true, Wind = 1.5f };
        }
    }

    /// <summary>The pose that the run begins with. Whatever leads back into the run ends on it, since nothing blends the two.</summary>
    public static Pose Start => Step[0];

    /// <summary>Is he still behind me?</summary>
    public static Motion LookBack
    {
        get
        {
            var back = new Pose().Twist("Body", 34).Twist("Head", 66).Tilt("Head", -6).Nod("Head", 4);
            return Along("Run_turnround", 3, (0, new()), (0.3f, back), (0.8f, back.With(new Pose().Nod("Head", -8))), (1.15f, new()));
        }
    }

    /// <summary>He is, so let him see what I think of him.</summary>
    public static Motion MakeFace
    {
        get
        {
            var back = new Pose().Twist("Body", -38).Twist("Head", -70).Nod("Head", 8).Stretch("Eyes", -0.45f).LeftArm(70, 45, 50);
            var wave = back.With(new Pose().Tilt("Head", 14).Spread("HandLeft", 40));
            return Along("Run_makeface", 3, (0, new()), (0.28f, back), (0.42f, wave), (0.56f, back), (0.7f, wave), (0.84f, back), (1.15f, new()));
        }
    }

    /// <summary>Catch this!</summary>
    public static Motion PatBottom
    {
        get
        {
            var away = new Pose().Nod("Hips", 12).Nod("Head", -10).Twist("Head", 40).RightArm(-30, -50, 30);
            var pat = away.With(new Pose().Tilt("Hips", 10).RightArm(-6, 0, -38));
            return Along("HitAss", 3, (0, new()), (0.25f, away), (0.36f, pat), (0.48f, away), (0.6f, pat), (0.72f, away), (0.84f, pat), (1.15f, new()));
        }
    }

    /// <summary>Some rounds of the run with something on top.</summary>
    static Motion Along(string name, int rounds, params (float, Pose)[] keys)
    {
        var round = Round;
        return new(name, round.Seconds * rounds, keys) { Loops = true, Wind = 1, Over = round };
    }

    public static Motion JumpRight => new("JumpRight", 0.3f,
        (0, new Pose().Lift("Hips", -0.2f).Tilt("Hips", 6).Nod("Body", 8).RightLeg(20, 30).LeftLeg(-24, 30).Arms(0, 30, 10)),
        (0.09f, new Pose().Lift("Hips", 0.9f).Tilt("Hips", 24).Twist("Hips", 12).Nod("Body", 6).Tilt("Head", -14)
            .RightLeg(0, 30, 30).LeftLeg(0, 50, 12).RightArm(0, 10, 30).LeftArm(0, 10, 60)),
        (0.2f, new Pose().Lift("Hips", 0.7f).Tilt("Hips", 8).Twist("Hips", 4).Nod("Body", 8).Tilt("Head", -4)
            .RightLeg(20, 20, 14).LeftLeg(-20, 45, 10).Arms(0, 40, 25)),
        (0.3f, Start));

    /// <summary>There is no road there: he bounces off, and shakes his head over it.</summary>
    public static Motion HitRightWall => new("HitRightWall", 0.4f,
        (0, new Pose().Tilt("Hips", 14).Nod("Body", 8).RightLeg(20, 30).LeftLeg(-24, 30).RightArm(20, 60, 40)),
        (0.08f, new Pose().Lift("Hips", 0.4f).Tilt("Hips", 4).Tilt("Body", -16).Tilt("Head", -22).Stretch("Eyes", -0.7f).Stretch("Body", -0.08f)
            .RightLeg(10, 40, -6).LeftLeg(-10, 40, 22).RightArm(60, 80, 20).LeftArm(0, 20, 60)),
        (0.24f, new Pose().Lift("Hips", 0.5f).Tilt("Hips", -14).Tilt("Head", 12).Twist("Head", -14).RightLeg(-20, 40).LeftLeg(30, 40, 16).Arms(0, 40, 35)),
        (0.4f, Start));

    /// <summary>Something was in the way of his feet: he dives forward, rows with his arms, and catches himself just in time.</summary>
    public static Motion Stumble => new("Stumble", 0.55f,
        (0, new Pose().Nod("Hips", 14).Nod("Body", 10).Nod("Head", -10).Stretch("Body", -0.1f).RightLeg(30, 20).LeftLeg(-50, 80).Arms(30, 30, 30)),
        (0.1f, new Pose().Lift("Hips", 1.2f).Nod("Hips", 42).Nod("Body", 16).Nod("Head", -34).Tilt("Hips", 8).RightLeg(-50, 60, 10).LeftLeg(-70, 40, 10)
            .Arms(130, 10, 50)),
        (0.24f, new Pose().Lift("Hips", -0.8f).Nod("Hips", 34).Nod("Body", 18).Nod("Head", -30).Tilt("Hips", -12).RightLeg(-50, 30).LeftLeg(60, 50)
            .RightArm(-60, 20, 60).LeftArm(120, 10, 60)),
        (0.38f, new Pose().Lift("Hips", 0.3f).Nod("Hips", 18).Nod("Body", 12).Nod("Head", -18).Tilt("Hips", 8).RightLeg(55, 50).LeftLeg(-45, 40)
            .RightArm(100, 20, 50).LeftArm(-50, 30, 50)),
        (0.55f, Start));
}
