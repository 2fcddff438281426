namespace Scamper.Studio.Cast;

/// <summary>What the cast does in the intro.</summary>
static class IntroMoves
{
    /// <summary>The seconds into "Start" at which the game lets the shot go, and at which it lands on his head.</summary>
    public const float Release = 0.8f, Bonk = 1.5f;

    /// <summary>He skids to a halt, draws the slingshot, fires far too high, and looks after the shot until it comes back.</summary>
    public static Motion Shoot
    {
        get
        {
            var stance = new Pose().LeftLeg(20, 10, 6).RightLeg(-18, 10, 8).Twist("Body", 24).Twist("Head", -22);
            var aim = stance.With(new Pose().LeftArm(88, 0, -20).RightArm(75, 40, -35));
            var drawn = stance.With(new Pose().Nod("Body", -22).Nod("Head", -8).LeftArm(110, 0, -20).RightArm(20, 120, 20).Stretch("Eyes", -0.5f));
            var watch = new Pose().Nod("Body", -10).Nod("Head", -34).Arms(10, 20, 10).Legs(0, 0, 6);
            var dazed = new Pose().Lift("Hips", -1).Legs(34, 64, 12).Arms(0, 20, 50).Stretch("Body", -0.2f).Stretch("Head", -0.2f).Stretch("Eyes", -0.85f);
            var rage = new Pose().Nod("Body", 12).Nod("Head", -8).RightArm(30, 20, 100).LeftArm(-20, 40).Legs(10, 20, 8);
            return new("Start", 2.3f,
                (0, Running.Start), (0.15f, new Pose().Nod("Hips", -18).Legs(34, 10).Arms(20, 20, 50)), (0.38f, aim), (0.72f, drawn), (Release, drawn),
                (Release + 0.08f, drawn.With(new Pose().RightArm(-60, -100, 30).LeftArm(40).Stretch("Eyes", 0.5f))), (1.1f, watch), (Bonk - 0.03f, watch),
                (Bonk + 0.06f, dazed), (1.8f, dazed.With(new Pose().Tilt("Head", 16).Stretch("Head", 0.2f))), (2, rage),
                (2.12f, rage.With(new Pose().Spread("HandRight", 50))),
                (2.3f, Running.Start));
        }
    }

    /// <summary>The run of one who is left behind: he waves and calls "Wait for me!"</summary>
    public static Motion Follow
    {
        get
        {
            var wave = new Pose().RightArm(0, -40, 100).Nod("Head", -8).Tilt("Hips", 5).Swing("Trunk", 30);
            var other = wave.With(new Pose().Spread("HandRight", 45).Tilt("Hips", -10));
            var run = Running.Run.Over!;
            return new("Mobble2Run", run.Seconds, (0, wave), (run.Seconds / 2, other)) { Loops = true, Wind = 1, Over = run };
        }
    }
}
