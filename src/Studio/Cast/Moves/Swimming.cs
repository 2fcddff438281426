namespace Scamper.Studio.Cast;

/// <summary>In the water, which stands 1.5 above his origin. The game waits for the ways in and out, so they are short.</summary>
static class Swimming
{
    public static IEnumerable<Motion> All => [Enter, Paddle, Leap, Surface, Dive, Right, Right.Mirrored("游泳左滑"), Exit, Drown];

    static Pose Prone => new Pose().Move("Hips", 0, -1.9f, -2).Nod("Hips", 62).Nod("Head", -52).Nod("Tail", -30);

    static Pose Stroke => Prone.With(new Pose().Twist("Hips", 5).Tilt("Hips", 5).RightArm(140, 10, 10).LeftArm(30, 70, 20).RightLeg(-48, 40).LeftLeg(-12, 10));

    /// <summary>Stretched out, hands first, pitched by so many degrees.</summary>
    static Pose Arrow(float pitch, float lift) => new Pose().Lift("Hips", lift).Nod("Hips", pitch).Nod("Head", -24).Legs(-12, 8).Arms(150, 0, 10);

    static Motion Enter => new("跑步接游泳", 0.45f, (0, Running.Start), (0.14f, Arrow(70, 2.5f)), (0.3f, Arrow(105, -3.5f)), (0.45f, Stroke)) { Sinks = true };

    static Motion Paddle => new("游泳_狗刨式", 0.5f,
        (0, Stroke), (0.125f, Prone.With(new Pose().Lift("Hips", 0.5f).Arms(85, 40, 16).Legs(-30, 25))),
        (0.25f, Stroke.Mirrored()), (0.375f, Prone.With(new Pose().Lift("Hips", 0.5f).Arms(85, 40, 16).Legs(-30, 25))))
    { Loops = true, Sinks = true, Wind = 0.4f };

    /// <summary>Out and over, as a dolphin does.</summary>
    static Motion Leap => new("游泳上跳", 0.9f, (0, Stroke), (0.14f, Arrow(25, 0)), (0.45f, Arrow(72, 1).Arms(-130, 0, 50)), (0.9f, Arrow(118, 0)))
        { Sinks = true, Wind = 0.6f };

    static Motion Surface => new("游泳上跳出水", 0.3f, (0, Arrow(110, -2)), (0.12f, Prone.With(new Pose().Lift("Hips", -2.4f).Arms(120))),
        (0.3f, Stroke)) { Sinks = true };

    /// <summary>Under, with only the tail to show where he is.</summary>
    static Motion Dive => new("游泳下滑", 0.75f,
        (0, Stroke), (0.12f, Arrow(125, -2.5f)), (0.28f, Arrow(98, -5.4f)), (0.58f, Arrow(86, -5.4f)), (0.75f, Stroke))
    { Sinks = true };

    static Motion Right => new("游泳右滑", 0.3f,
        (0, Stroke),
        (0.12f, Prone.With(new Pose().Lift("Hips", 0.6f).Twist("Hips", 32).Twist("Body", 18).RightArm(140, 0, 20).LeftArm(0, 10, 70).Legs(-30, 30))),
        (0.3f, Stroke))
    { Sinks = true };

    /// <summary>He hops out and shakes himself.</summary>
    static Motion Exit => new("游泳接跑步", 0.4f,
        (0, Stroke), (0.13f, new Pose().Lift("Hips", 2).Twist("Body", 28).Twist("Head", 24).Legs(20, 40).Arms(0, 10, 50)),
        (0.26f, new Pose().Lift("Hips", 1.2f).Twist("Body", -28).Twist("Head", -24).Legs(10, 30).Arms(0, 10, 50)), (0.4f, Running.Start))
    { Sinks = true };

    /// <summary>He bumps, rolls onto his back and drifts.</summary>
    static Motion Drown
    {
        get
        {
            var drift = new Pose().Move("Hips", 0, -1.9f, -3).Nod("Hips", -78).Nod("Head", 24).Stretch("Eyes", -0.7f).Legs(16, 10, 16).Arms(0, 0, 45);
            return new("游泳死亡", 1.6f,
                (0, Stroke), (0.2f, new Pose().Move("Hips", 0, 0.5f, -2).Nod("Hips", -20).Legs(40, 30).Arms(0, 0, 90)),
                (0.55f, drift.With(new Pose().Lift("Hips", -2))), (0.9f, drift.With(new Pose().Lift("Hips", 0.4f).Twist("Hips", 12))),
                (1.6f, drift.With(new Pose().Twist("Hips", 30))))
            { Sinks = true };
        }
    }
}
