namespace Scamper.Studio.Cast;

/// <summary>What only the chaser does.</summary>
static class ChaserMoves
{
    /// <summary>With a boiler on his back he can't slide on it: he throws himself on his belly, arms first.</summary>
    public static Motion Dive
    {
        get
        {
            var lie = new Pose().Move("Hips", 0, -3.4f, -1).Nod("Hips", 88).Nod("Body", -4).Nod("Head", -58).Nod("Tail", -80).Legs(-8, 0, 10).Arms(150, 0, 10);
            return new("Slide", 0.75f,
                (0, new Pose().Lift("Hips", -0.6f).Nod("Hips", 30).RightLeg(30).Arms(70)),
                (0.12f, lie),
                (0.28f, lie.With(new Pose().LeftLeg(-25, 30).Tilt("Head", 8))),
                (0.42f, lie.With(new Pose().RightLeg(-25, 30).Tilt("Head", -8))),
                (0.58f, lie),
                (0.75f, Running.Start))
            { Wind = 0.8f };
        }
    }

    /// <summary>He has won, for once: he has the spanner point out who lost, holds his sides, laughs at the sky, and takes a bow. By the laugh
    /// the camera has come round; whoever loses often doesn't want to wait for more.</summary>
    public static Motion Taunt
    {
        get
        {
            var proud = new Pose().Legs(0, 0, 8).Spread("Foot", -8).Arms(-22, 62, 6).Twist("Arm", 20).Spread("Hand", -70);
            var laugh = proud.With(new Pose().Nod("Body", -14).Nod("Head", -26).Stretch("Body", 0.04f).Stretch("Eyes", -0.75f));
            var gasp = proud.With(new Pose().Lift("Hips", -0.2f).Nod("Body", -4).Nod("Head", -12).Stretch("Body", -0.05f).Stretch("Eyes", -0.75f));
            var point = new Pose().Nod("Body", 14).Twist("Body", -16).Nod("Head", 4).Twist("Head", 12)
                .RightLeg(18).LeftLeg(-12).RightArm(84, -8).LeftArm(-22, 50, 6).Spread("HandLeft", -70);
            var poke = point.With(new Pose().Nod("Body", -3).Swing("HandRight", 26));
            var bow = new Pose().Nod("Hips", 12).Nod("Body", 44).Nod("Head", 18).RightLeg(8).LeftLeg(-22)
                .RightArm(30).Spread("HandRight", -80).LeftArm(-30, 0, 60);
            return new("游戏失败嘲讽动作", 2.7f,
                (0, proud), (0.2f, point), (0.35f, poke), (0.5f, point),
                (0.75f, laugh), (0.9f, gasp), (1.05f, laugh), (1.2f, gasp), (1.35f, laugh), (1.5f, gasp), (1.7f, laugh),
                (2.1f, bow), (2.35f, bow), (2.65f, proud));
        }
    }
}
