namespace Scamper.Studio.Cast;

/// <summary>What every role does in the room. Places are measured from where he stands, facing the player.</summary>
static class AtHome
{
    /// <summary>The top of the bench where he sits, and the foot of the mirror's glass.</summary>
    public static Vector3 Seat => new(-1.5f, 3.2f, -8);

    public static Vector3 Mirror => new(7, 1.5f, -15);

    /// <summary>The pose in which an act begins and ends.</summary>
    public static Pose Stand => new Pose().Arms(0, 12, -18);

    /// <summary>Knees bent, before a leap or after it.</summary>
    public static Pose Crouch => new Pose().Lift("Hips", -0.8f).Nod("Body", 14).Nod("Head", -8).Stretch("Body", -0.1f).Legs(38, 70, 6).Arms(-35, 20);

    /// <summary>Fists on the hips.</summary>
    public static Pose Proud => new Pose().Legs(0, 0, 8).Spread("Foot", -8).Arms(-10, 20, 10).Spread("Hand", -85).Nod("Body", -5).Nod("Head", -4);

    /// <summary>An act from the standing pose back into it. <see cref="Showcase"/> gives it its name.</summary>
    public static Motion Act(float seconds, params (float, Pose)[] keys) => new("", seconds, [(0, Stand), .. keys, (seconds, Stand)]);

    /// <summary>Dangles his legs, looks at his friend, and blinks.</summary>
    public static Motion Sit(Part hips)
    {
        var sit = new Pose().Move("Hips", Seat.X, Seat.Y - hips.Solid!.Bounds.Min.Y - 0.3f, Seat.Z).Nod("Body", -3).Legs(78, 42, 7).Arms(14, 22, -12);
        var left = sit.With(new Pose().RightLeg(6, -32).LeftLeg(0, 14).Tilt("Body", 2));
        var right = sit.With(new Pose().LeftLeg(6, -32).RightLeg(0, 14).Tilt("Body", -2));
        var aside = new Pose().Twist("Head", -24).Tilt("Head", -6);
        var wave = new Pose().RightArm(10, 0, 95).Tilt("Head", -7);
        return new("", 6,
            (0, left), (0.6f, right), (1.2f, left.With(aside)), (1.8f, right.With(aside)), (2.4f, left), (2.5f, left.With(new Pose().Stretch("Eyes", -0.85f))),
            (2.6f, left), (3.1f, right), (3.6f, left.With(wave)), (3.85f, sit.With(wave).Spread("HandRight", 45)), (4.1f, right.With(wave)),
            (4.35f, sit.With(wave).Spread("HandRight", 45)), (4.8f, left), (5.4f, right))
        { Loops = true };
    }

    /// <summary>Something clatters outside: he starts, and turns to it.</summary>
    public static Motion LookLeft
    {
        get
        {
            var look = new Pose().Twist("Hips", -20).Twist("Body", -18).Twist("Head", -32).Grow("Eyes", 0.1f).Arms(20, 50, 10);
            return new("LookLeft", 1.2f,
                (0, Stand), (0.2f, look.With(new Pose().Lift("Hips", 1.4f).Stretch("Body", 0.1f).Legs(16, 40, 10).Arms(0, -30, 50))),
                (0.45f, look), (0.8f, look.With(new Pose().Tilt("Body", -8).Tilt("Head", -8))), (1.2f, look.With(Crouch)));
        }
    }

    /// <summary>He turns and leaps into the mirror, shrinking to fit.</summary>
    public static Motion Leave
    {
        get
        {
            var away = new Pose().Twist("Hips", 155);
            return new("WalkOutMirror", 0.45f,
                (0, Stand), (0.1f, OnWay(0.08f, Running.Start.With(away))), (0.2f, OnWay(0.38f, Running.Start.Mirrored().With(away))),
                (0.32f, OnWay(0.8f, Running.Start.With(away))), (0.45f, OnWay(1.3f, Running.Start.Mirrored().With(away))))
            { Wind = 0.3f };
        }
    }

    public static Motion Arrive
    {
        get
        {
            var here = new Pose().Twist("Hips", -25);
            return new("WalkIntoMirror", 0.55f,
                (0, OnWay(1.3f, Running.Start.With(here))), (0.13f, OnWay(0.8f, Running.Start.Mirrored().With(here))),
                (0.27f, OnWay(0.35f, Running.Start.With(here))), (0.42f, Crouch), (0.55f, Stand))
            { Wind = 0.3f };
        }
    }

    /// <summary>A pose at some share of the way to the mirror's glass; beyond 1 he is behind it, and hidden.</summary>
    static Pose OnWay(float share, Pose pose) =>
        pose.With(new Pose().Move("Hips", Mirror.X * MathF.Min(share, 1), 3 * MathF.Min(share, 1), Mirror.Z * share).Grow("Hips", -0.5f * share * share));
}
