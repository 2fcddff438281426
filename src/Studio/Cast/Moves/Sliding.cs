namespace Scamper.Studio.Cast;

static class Sliding
{
    /// <summary>On his belly, head first and a little askew, so that the camera sees all of him. He fits under a bar that leaves 7 units free.</summary>
    public static Motion Slide
    {
        get
        {
            var lie = new Pose().Move("Hips", -1.6f, -1.9f, 0).Nod("Hips", 84).Twist("Hips", 34).Nod("Head", -38).Nod("Tail", -105)
                .RightLeg(-6, 12).LeftLeg(-10, 45).Spread("Leg", 22).Arms(0, 0, 105);
            return new("Slide", 0.75f,
                (0, new Pose().Lift("Hips", -0.6f).Nod("Hips", 40).Nod("Head", -20).Legs(20, 30).Arms(70, 0, 30)),
                (0.1f, lie.With(new Pose().Stretch("Body", 0.12f))),
                (0.35f, lie.With(new Pose().Twist("Hips", 7))),
                (0.6f, lie.With(new Pose().Twist("Hips", -4))),
                (0.75f, Running.Start))
            { Wind = 0.8f };
        }
    }
}
