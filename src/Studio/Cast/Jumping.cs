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
