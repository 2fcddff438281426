using Scamper.Studio.Mounts;

namespace Scamper.Studio.Cast;

/// <summary>On a mount: in the air, on a tiger, on a seal.</summary>
static class Carried
{
    public static IEnumerable<Motion> All =>
    [
        OnKite, OnCloud, OnRocket, OffKite, HopOff, Glide, OnTiger,
        OnSeal, SealRight, SealRight.Mirrored("骑海豹_左滑"), SealJump,
    ];

    /// <summary>The clips in which a stoat, who is tall and has long arms, has to reach differently for what he holds.</summary>
    public static Motion[] WithLongArms =>
    [
        OnKite.In(new Pose().Spread("Arm", 30)), OffKite.In(new Pose().Spread("Arm", 30)), OnRocket.In(new Pose().Swing("Arm", -58).Nod("Body", -4)),
        .. ((Motion[])[OnTiger, OnSeal, SealRight, SealRight.Mirrored("骑海豹_左滑"), SealJump]).Select(ride => ride.In(new Pose().Lift("Hips", -1))),
    ];

    static Pose Hanging => new Pose().Nod("Head", -8).Arms(8, 0, 78);

    static Pose Falling => new Pose().Nod("Body", 6).Nod("Head", 8).RightLeg(35, 40, 8).LeftLeg(-25, 30, 8).RightArm(0, 0, 95).LeftArm(0, 0, 60);

    static Pose Astride => new Pose().Nod("Body", 14).Nod("Head", -14).Legs(48, 40, 38);

    static Pose SealSeat => Astride.With(new Pose().Lift("Hips", 2.9f));

    /// <summary>A grip in each hand, and legs that pedal in the wind.</summary>
    static Motion OnKite
    {
        get
        {
            var kick = Hanging.With(new Pose().RightLeg(-12, 20, 6).LeftLeg(-42, 50, 6));
            return new("Fly", 0.7f, (0, kick), (0.35f, kick.Mirrored())) { Loops = true, Sinks = true, Wind = 1.2f };
        }
    }

    /// <summary>He surfs, and looks out from under one hand.</summary>
    static Motion OnCloud
    {
        get
        {
            var surf = new Pose().Lift("Hips", -0.5f).Twist("Hips", 28).Nod("Body", 12).Twist("Head", -26).Nod("Head", -10)
                .RightLeg(-16, 26, 14).LeftLeg(32, 36, 14).RightArm(-30, 10, 45).LeftArm(110, 60, 10);
            return new("Fly2", 1.2f, (0, surf), (0.6f, surf.With(new Pose().Lift("Hips", -0.3f).Tilt("Body", 6).RightArm(0, 0, 16))))
                { Loops = true, Wind = 1.2f };
        }
    }

    /// <summary>Both hands on the handlebar, one leg out behind.</summary>
    static Motion OnRocket
    {
        get
        {
            var steer = new Pose().Nod("Body", 12).Nod("Head", -14).Arms(86, 6, -8).RightLeg(8, 14).LeftLeg(-50, 40, 8);
            return new("Fly3", 0.8f, (0, steer), (0.4f, steer.With(new Pose().Tilt("Head", 5).LeftLeg(-16, 20)))) { Loops = true, Wind = 1.4f };
        }
    }

    /// <summary>He looks down and feels for the ground, until the kite lets him go.</summary>
    static Motion OffKite
    {
        get
        {
            var feel = Hanging.With(new Pose().Nod("Head", 26).RightLeg(45, 50, 8).LeftLeg(-25, 30, 8));
            return new("EndFly", 1.5f,
                (0, Hanging), (0.25f, feel), (0.5f, feel.Mirrored()), (0.75f, feel), (1, feel.Mirrored()), (1.25f, feel), (1.5f, Falling))
            { Sinks = true, Wind = 1 };
        }
    }

    static Motion HopOff => new("EndFly3", 0.7f,
        (0, new Pose().Nod("Body", 12).Legs(10, 20).Arms(70)),
        (0.3f, new Pose().Lift("Hips", 3.4f).Nod("Hips", 170).Nod("Body", 40).Nod("Head", 25).Legs(95, 100).Arms(60, 60)),
        (0.7f, Falling.With(new Pose().Nod("Hips", 360))))
    { Wind = 0.6f };

    /// <summary>Flat on the wind, with his arms for wings.</summary>
    static Motion Glide
    {
        get
        {
            var soar = new Pose().Lift("Hips", 1).Nod("Hips", 62).Nod("Head", -44).Twist("Hips", 7).Tilt("Hips", 8).RightLeg(-8, 10, 8)
                .LeftLeg(-14, 36, 8).Arms(0, 0, 50);
            return new("Glide", 1.4f, (0, soar), (0.7f, soar.Mirrored())) { Loops = true, Sinks = true, Wind = 1.2f };
        }
    }

    /// <summary>One hand on the collar, the other one in the air.</summary>
    static Motion OnTiger
    {
        get
        {
            var ride = Astride.With(new Pose().LeftArm(70, 10, -22).RightArm(20, 10, 92));
            return new("DriveTiger", Steeds.Gallop,
                (0, ride), (Steeds.Gallop / 2, ride.With(new Pose().Lift("Hips", 0.7f).Nod("Body", -8).Nod("Head", 8).RightArm(-24, 0, -14))))
            { Loops = true, Sinks = true, Wind = 1.2f };
        }
    }

    static Motion OnSeal => new("骑海豹_骑行", Steeds.Paddle,
        (0, SealSeat.With(new Pose().Arms(72, 10, -14))), (Steeds.Paddle / 2, SealSeat.With(new Pose().Lift("Hips", 0.9f).Nod("Body", -6).Arms(66, 10, -14))))
    { Loops = true, Sinks = true, Wind = 1.4f };

    static Motion SealRight => new("骑海豹_右滑", Steeds.Swerve,
        (0, SealSeat.With(new Pose().Arms(72, 10, -14))),
        (0.1f, SealSeat.With(new Pose().Move("Hips", 1, 0, 0).Tilt("Hips", 22).Tilt("Head", -12).RightArm(72, 10, -14).LeftArm(0, 10, 70))),
        (Steeds.Swerve, SealSeat.With(new Pose().Arms(72, 10, -14))))
    { Sinks = true, Wind = 1.4f };

    static Motion SealJump => new("骑海豹_上跳", Steeds.Leap,
        (0, SealSeat.With(new Pose().Arms(72, 10, -14))),
        (0.15f, SealSeat.With(new Pose().Move("Hips", 0, 0.8f, -1.2f).Nod("Hips", -22).Arms(20, 0, 80))),
        (0.7f, SealSeat.With(new Pose().Move("Hips", 0, 1.6f, 1).Nod("Hips", 12).Arms(20, 0, 95))),
        (Steeds.Leap, SealSeat.With(new Pose().Arms(72, 10, -14))))
    { Sinks = true, Wind = 1.2f };
}
