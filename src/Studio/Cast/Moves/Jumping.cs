namespace Scamper.Studio.Cast;

/// <summary>In the air. The game moves him up and down; a jump on level ground takes 0.9 seconds.</summary>
static class Jumping
{
    static Pose Crouch => new Pose().Lift("Hips", -0.5f).Nod("Body", 18).Stretch("Body", -0.1f).Legs(30, 55).Arms(-60);

    static Pose Reach => new Pose().Nod("Head", 10).Stretch("Body", 0.05f).RightLeg(34, 14).LeftLeg(-6, 30).Arms(-12, 10, 74);

    /// <summary>A leap with one knee up, arms spread like wings.</summary>
    public static Motion Jump => new("Jump", 0.9f,
        (0, Crouch),
        (0.12f, new Pose().Lift("Hips", 0.3f).Nod("Hips", 8).Nod("Body", -6).Nod("Head", -14).Stretch("Body", 0.12f)
            .RightLeg(55, 75).LeftLeg(-28, 15).Arms(40, 0, 70)),
        (0.45f, new Pose().Nod("Hips", 4).Nod("Body", 8).Nod("Head", -6).RightLeg(72, 80).LeftLeg(-20, 60).Arms(8, 0, 62)),
        (0.72f, Reach),
        (0.9f, Running.Start))
    { Wind = 0.8f };

    public static Motion Somersault
    {
        get
        {
            var tuck = new Pose().Nod("Body", 40).Nod("Head", 25).Legs(95, 100).Arms(60, 60);
            // Keys that go all the way round, or he would turn back after it.
            var round = new Pose().Nod("Hips", 360);
            return new("Jump_rotate", 0.9f,
                (0, Crouch),
                (0.1f, new Pose().Lift("Hips", 0.4f).Nod("Hips", 10).Nod("Head", -12).Stretch("Body", 0.12f).Legs(-12).Arms(150)),
                (0.28f, new Pose().Lift("Hips", 3.4f).Nod("Hips", 100).With(tuck)),
                (0.5f, new Pose().Lift("Hips", 3.8f).Nod("Hips", 270).With(tuck)),
                (0.7f, Reach.With(round)),
                (0.9f, Running.Start.With(round)))
            { Wind = 0.5f };
        }
    }

    /// <summary>Thrown up by something: fists first, then he turns over twice for joy.</summary>
    public static Motion High
    {
        get
        {
            var rocket = new Pose().Lift("Hips", 0.4f).Nod("Hips", -8).Nod("Head", -16).Stretch("Body", 0.16f).Legs(-14, 8).Arms(165, 0, 8);
            var tuck = new Pose().Lift("Hips", 4).Nod("Body", 40).Nod("Head", 25).Legs(95, 100).Arms(60, 60);
            return new("HighJump", 1,
                (0, Crouch), (0.08f, rocket), (0.3f, rocket),
                (0.45f, tuck.With(new Pose().Nod("Hips", 130))), (0.68f, tuck.With(new Pose().Nod("Hips", 590))),
                (0.85f, Reach.With(new Pose().Nod("Hips", 720))), (1, new Pose().Nod("Hips", 720).Nod("Body", 6).Nod("Head", 8).Legs(10, 30).Arms(0, 0, 80)))
            { Wind = 0.5f };
        }
    }

    /// <summary>Down on one knee and up again, running.</summary>
    public static Motion HighLanding => new("EndHighJump", 0.4f,
        (0, Reach.With(new Pose().Arms(0, 0, 20))),
        (0.1f, new Pose().Lift("Hips", -1.4f).Nod("Hips", 12).Nod("Body", 24).Nod("Head", -16).Stretch("Body", -0.14f).RightLeg(70, 100).LeftLeg(-10, 70)
            .Arms(-40, 0, 50)),
        (0.2f, new Pose().Lift("Hips", -0.8f).Nod("Body", 20).Nod("Head", -10).Stretch("Body", -0.04f).RightLeg(50, 70).LeftLeg(-30, 60).Arms(-30, 20, 20)),
        (0.4f, Running.Start))
    { Wind = 0.6f };

    /// <summary>When the ground is late, arms and legs look for it.</summary>
    public static Motion InSky
    {
        get
        {
            var paddle = new Pose().Nod("Body", 6).Nod("Head", 8).RightLeg(35, 40, 8).LeftLeg(-25, 30, 8).RightArm(0, 0, 95).LeftArm(0, 0, 60);
            return new("JumpInSky", 0.5f, (0, paddle), (0.25f, paddle.Mirrored())) { Loops = true, Wind = 0.8f };
        }
    }
}
