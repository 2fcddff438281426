namespace Scamper.Studio.Cast;

static class Sliding
{
    /// <summary>On his back, feet first, low enough for a bar that leaves 7 units free.</summary>
    public static Motion Slide
    {
        get
        {
            var lie = new Pose().Move("Hips", 0, -2.2f, 1.5f).Nod("Hips", -76).Nod("Body", -3).Nod("Head", 38).Nod("Tail", 60)
                .RightLeg(14, 10).LeftLeg(40, 50).Arms(-15, 0, 45);
            return new("Slide", 0.75f,
                (0, new Pose().Lift("Hips", -1).Nod("Hips", -20).Nod("Tail", 20).Legs(40, 20).Arms(0, 0, 40)),
                (0.1f, lie.With(new Pose().Stretch("Body", 0.08f))),
                (0.35f, lie.With(new Pose().Tilt("Hips", 4).Nod("Head", -4))),
                (0.58f, lie.With(new Pose().Tilt("Hips", -3))),
                (0.75f, Running.Start))
            { Wind = 0.8f };
        }
    }
}
