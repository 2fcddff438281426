/*
 * Builds the chaser's own clips from timed keys, each a number of seconds and the pose due then.
 * Each getter makes base poses first and layers small changes on them through With, whose values
 * add to the base. The getters share no state, and each read builds its Motion anew.
 */
namespace Scamper.Studio.Cast;

/// <summary>What only the chaser does.</summary>
static class ChaserMoves
{
    /// <summary>With a boiler on his back he can't slide on it: he throws himself on his belly, arms first.</summary>
    public static Motion Dive
    {
        get
        {
            // The hips tip him 88 degrees, almost level, so the head bends back 58 to let him look
            // ahead.
            var lie = new Pose().Move("Hips", 0, -3.4f, -1).Nod("Hips", 88).Nod("Body", -4).Nod("Head", -58).Nod("Tail", -80).Swing("Leg", -8).Spread("Leg", 10).Swing("Arm", 150).Spread("Arm", 10);
            return new("Slide", 0.75f,
                (0, new Pose().Lift("Hips", -0.6f).Nod("Hips", 30).Swing("LegRight", 30).Swing("Arm", 70)),
                (0.12f, lie),
                (0.28f, lie.With(new Pose().Swing("LegLeft", -25).Swing("FootLeft", -30).Tilt("Head", 8))),
                (0.42f, lie.With(new Pose().Swing("LegRight", -25).Swing("FootRight", -30).Tilt("Head", -8))),
                (0.58f, lie),
                (0.74f, new Pose().Lift("Hips", -1).Nod("Hips", 20).Swing("LegRight", 50).Swing("FootRight", -60).Swing("LegLeft", -20).Swing("Arm", 30)))
            { Wind = 0.8f };
        }
    }

    /// <summary>He has won, for once: he holds his sides, laughs at the sky, and then has the spanner point out who lost.</summary>
    public static Motion Taunt
    {
        get
        {
            var proud = new Pose().Spread("Arm", 6).Swing("Arm", -22).Twist("Arm", 20).Swing("Hand", 62).Spread("Hand", -70).Spread("Leg", 8).Spread("Foot", -8);
            var up = proud.With(new Pose().Nod("Body", -14).Nod("Head", -26).Stretch("Body", 0.04f).Stretch("Eyes", -0.75f));
            var down = proud.With(new Pose().Nod("Body", -4).Nod("Head", -12).Stretch("Body", -0.05f).Stretch("Eyes", -0.75f).Lift("Hips", -0.2f));
            // This does not start from proud, whose -22 would be added to the right arm's 84. The
            // left arm has to repeat 6, -22 and -70 to stay at his side.
            var point = new Pose().Nod("Body", 14).Twist("Body", -16).Nod("Head", 4).Twist("Head", 12).Swing("ArmRight", 84).Swing("HandRight", -8).Spread("ArmLeft", 6).Swing("ArmLeft", -22).Spread("HandLeft", -70).Swing("HandLeft", 50)
                .Swing("LegRight", 18).Swing("LegLeft", -12);
            var bow = new Pose().Nod("Hips", 12).Nod("Body", 44).Nod("Head", 18).Spread("ArmLeft", 60).Swing("ArmLeft", -30).Swing("ArmRight", 30).Spread("HandRight", -80).Swing("LegLeft", -22).Swing("LegRight", 8);
            // The spanner jabs twice as the right hand goes from -8 to 18 and back. Equal keys at
            // 2.7 and 2.95 hold the bow.
            return new("游戏失败嘲讽动作", 3.4f,
                (0, proud), (0.25f, up), (0.42f, down), (0.58f, up), (0.74f, down), (0.9f, up), (1.06f, down), (1.25f, up),
                (1.55f, point), (1.75f, point.With(new Pose().Swing("HandRight", 26).Nod("Body", -3))), (1.95f, point), (2.15f, point.With(new Pose().Swing("HandRight", 26).Nod("Body", -3))), (2.3f, point),
                (2.7f, bow), (2.95f, bow), (3.35f, proud));
        }
    }
}
