namespace Scamper.Studio.Cast;

/// <summary>What every role does with a football. The clips move the part "ball", on which the game hangs one.</summary>
static class Footwork
{
    public const float BallRadius = 1.6f;

    /// <summary>Where the ball lies while no clip moves it: beside him, so that it is seen from behind.</summary>
    public static Vector3 BallRest => new(3.6f, BallRadius, 5.5f);

    /// <summary>Where the boot meets it.</summary>
    public static Vector3 KickSpot => new(1.5f, BallRadius, 4.2f);

    public static IEnumerable<Motion> All => [Dribble, Cut, Cut.Mirrored("带球左移") with { Over = Roll(0.3f, 3.6f, -4) }, Hop, Cheer, Mourn];

    /// <summary>Two rounds of the run, in which he passes the ball from one foot to the other and back.</summary>
    static Motion Dribble
    {
        get
        {
            var round = Running.Run.Over!;
            var watch = new Pose().Nod("Head", 10).Spread("Arm", 14);
            var time = 2 * round.Seconds;
            return new("带球跑", time,
                (0, At(3.6f, 0, 4.6f, 0)), (time * 0.2f, At(4.4f, 0.9f, 8.5f, 288)), (time * 0.42f, At(2.4f, 0, 4.6f, 605)),
                (time * 0.56f, At(-3.6f, 0.2f, 6.5f, 806)), (time * 0.7f, At(-4.4f, 0.7f, 8, 1008)), (time * 0.86f, At(-2.4f, 0, 4.6f, 1238)),
                (time, At(3.6f, 0, 4.6f, 1440)))
            { Loops = true, Wind = 1, Over = round };

            Pose At(float x, float hop, float z, float spin) => watch.With(Ball(new(x, BallRadius + hop, z), spin));
        }
    }

    static Motion Cut => Running.JumpRight with { Name = "带球右移", Over = Roll(0.3f, -1, 6) };

    /// <summary>The ball goes out to one side and comes back to his right foot.</summary>
    static Motion Roll(float seconds, float from, float via) => new("Roll", seconds,
        (0, Ball(new(from, BallRadius, 4.6f), 0)), (seconds / 2, Ball(new(via, BallRadius + 0.6f, 6), 180)), (seconds, Ball(new(3.6f, BallRadius, 4.6f), 360)));

    /// <summary>He scoops the ball up and jumps after it.</summary>
    static Motion Hop => Jumping.Jump with
    {
        Name = "上跳",
        Over = new("Scoop", 0.9f, (0, Ball(new(3.6f, BallRadius, 4.6f), 0)), (0.4f, Ball(new(4.4f, 9, 6), -300)),
            (0.9f, Ball(new(3.6f, BallRadius, 4.6f), -720))),
    };

    /// <summary>He winds up between a quarter and nearly half of the clip, where the game slows it down, and meets the ball at 0.66 seconds.</summary>
    /// <param name="reach">The degrees by which his leg has swung forward then: short legs need more.</param>
    public static Motion Shoot(string name, float reach)
    {
        var teed = Ball(KickSpot, 360);
        var plant = teed.With(new Pose().Nod("Body", 10).Nod("Head", 8).LeftLeg(26, 16).RightLeg(-30, 50).LeftArm(40, 10, 50).RightArm(-30, 20, 20));
        var back = teed.With(new Pose().Lift("Hips", -0.2f).Twist("Hips", 18).Tilt("Hips", -10).Nod("Hips", 14).Twist("Body", -24).Nod("Head", -6)
            .LeftLeg(24, 20).RightLeg(-78, 95, 14).LeftArm(50, 0, 80).RightArm(-60, 10, 50));
        var strike = teed.With(new Pose().Tilt("Hips", -6).Nod("Body", 8).Nod("Head", 10).LeftLeg(0, 10).RightLeg(reach, 0).LeftArm(30, 20, 60)
            .RightArm(-30, 0, 50));
        var through = teed.With(new Pose().Lift("Hips", 1.2f).Twist("Hips", -20).Nod("Hips", -18).Twist("Body", 24).Nod("Head", 8)
            .LeftLeg(-16, 30).RightLeg(95, 5).LeftArm(70, 30, 20).RightArm(-50, 0, 60));
        var watch = teed.With(new Pose().Nod("Body", 10).Nod("Head", -12).Legs(10, 22, 8).Arms(20, 70, 10));
        return new(name, 1.2f,
            (0, Running.Start.With(Ball(new(3.6f, BallRadius, 4.6f), 0))), (0.22f, plant), (0.3f, plant.With(new Pose().RightLeg(-14, 14))), (0.54f, back),
            (0.66f, strike), (0.82f, through), (1.2f, watch));
    }

    /// <summary>Two jumps for joy, the second with a spin.</summary>
    public static Motion Cheer
    {
        get
        {
            var down = new Pose().Lift("Hips", -0.9f).Nod("Hips", 14).Nod("Head", -8).Legs(48, 64, 8).Arms(-30, 70, 10).Stretch("Eyes", -0.4f);
            var up = new Pose().Lift("Hips", 4.5f).Nod("Head", -14).Stretch("Body", 0.1f).Legs(0, 40, 26).Arms(0, 0, 80);
            var (half, whole) = (new Pose().Twist("Hips", 180), new Pose().Twist("Hips", 360));
            var proud = whole.With(new Pose().Nod("Body", -8).Nod("Head", -8).Tilt("Head", 8).Legs(0, 0, 10).RightArm(0, 0, 80).LeftArm(10, 90, 10));
            return new("欢呼", 1.9f,
                (0, new()), (0.12f, down), (0.38f, up), (0.62f, down), (0.9f, up.With(half)), (1.2f, down.With(whole)), (1.45f, proud), (1.9f, proud));
        }
    }

    /// <summary>He clutches his head, sinks to his knees and shakes it.</summary>
    public static Motion Mourn
    {
        get
        {
            var shock = new Pose().Nod("Body", -14).Nod("Head", -18).Stretch("Body", 0.06f).Stretch("Eyes", 0.2f).Arms(110, 70, 30);
            var low = new Pose().Lift("Hips", -1.8f).Legs(6, 100, 8).Nod("Body", 20).Nod("Head", 22).Stretch("Eyes", -0.8f).Spread("Ear", -25).Arms(24, 0, -22);
            return new("失败", 1.9f,
                (0, new()), (0.2f, shock), (0.55f, shock), (0.85f, low), (1.1f, low.With(new Pose().Twist("Head", 24))),
                (1.4f, low.With(new Pose().Twist("Head", -24))), (1.7f, low), (1.9f, low));
        }
    }

    static Pose Ball(Vector3 place, float spin)
    {
        var way = place - BallRest;
        return new Pose().Move("ball", way.X, way.Y, way.Z).Nod("ball", spin);
    }
}
