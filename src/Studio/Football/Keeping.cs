using Scamper.Game.Football;
using Scamper.Studio.Cast;

namespace Scamper.Studio.Football;

/// <summary>The keepers' clips. The dives are made from the catch tables, so that the hands meet the ball however those are tuned.</summary>
static class Keeping
{
    const float DiveTime = 1.2f;

    /// <summary>How far the middle of the hands is behind the ball's when they meet it.</summary>
    const float Grip = Footwork.BallRadius + 0.6f;

    static Pose Ready => new Pose().Lift("Hips", -0.6f).Nod("Body", 14).Nod("Head", -12).Legs(24, 46, 14).Arms(34, 40, 34);

    [BakedList]
    public static IEnumerable<Baked> Clips() =>
    [
        // The fox's arms must grow most to reach beyond his head.
        Bake("FoxKeeping", Foxes.StrikerBrannoc, nameof(ShotSetup.mobbleCatchBallData), 1.1f),
        Bake("StoatKeeping", Stoats.KeeperSawrick, nameof(ShotSetup.qorvCatchBallData), 0.45f),
    ];

    static Baked Bake(string name, Func<Part> role, string table, float armGrowth) => new($"models/{name}.glb", () =>
    {
        var (goal, hips) = (new CatchTable(), role());
        var dives = goal.Catches(table).SelectMany(each => Dives(hips, each, goal, armGrowth));
        return Glb.WriteClips(RoleAttribute.Running(hips) with { Motions = [Wait, Sway, .. dives] });
    }, CatchTable.File);

    static Motion Wait => new(FootballClips.KeeperIdle, 0.7f,
        (0, Ready.With(new Pose().Tilt("Hips", 4))), (0.17f, Ready.With(new Pose().Lift("Hips", 0.9f).Legs(-10, -20).Arms(0, 0, 12))),
        (0.35f, Ready.With(new Pose().Tilt("Hips", -4))), (0.52f, Ready.With(new Pose().Lift("Hips", 0.9f).Legs(-10, -20).Arms(0, 0, 12))))
    { Loops = true };

    /// <summary>He hops from side to side and makes himself big.</summary>
    static Motion Sway
    {
        get
        {
            const float Hop = 0.26f;
            float[] places = [0, 3, 6, 3, 0, -3, -6, -3, 0];
            var aloft = Ready.With(new Pose().Lift("Hips", 2.6f).Legs(-20, -30, 14).Arms(-30, -30, 70));
            var keys = places.Select((x, i) => (i * Hop, (i % 2 == 0 ? Ready : aloft).With(new Pose().Move("Hips", x, 0, 0))));
            return new(FootballClips.GoalKeeperShiftMoveName, Hop * (places.Length - 1), [.. keys]);
        }
    }

    /// <summary>The dive to an entry, and the one in which the ball takes him into the net.</summary>
    static IEnumerable<Motion> Dives(Part hips, Catch target, CatchTable goal, float armGrowth)
    {
        var (entry, caught) = (target.Entry, target.Entry.catchKeyframeTime);
        var ball = SeenByKeeper(target.Point, goal);
        var lean = MathF.Atan2(ball.X, ball.Y - hips.Joint.Y) / Maths.Radians;
        var side = MathF.Sign(ball.X);
        var flatEars = new Pose().Spread("Ear", -60);
        var stretched = flatEars.With(new Pose().Tilt("Hips", lean).Nod("Head", -24).Stretch("Body", 0.1f).Grow("Arm", armGrowth).Swing("Arm", 138)
            .Spread("Arm", -34).RightLeg(-8, 14, 10).LeftLeg(6, 34, 10));
        var way = ball - Maths.Forward * Grip - new Vector3(entry.DiveAt(caught / DiveTime, caught / DiveTime), 0) - Hands(hips, stretched);
        var reach = stretched.With(Shift(way));
        var crouch = Ready.With(new Pose().Lift("Hips", -0.7f).Tilt("Hips", lean / 5).Legs(18, 36).Arms(-50, 0, -10));

        // A late keeper is a tenth of a second behind, so he must be short of the ball's path until it has passed his head.
        var early = side == 0 ? way with { Y = way.Y / 4 } : way;
        var leap = flatEars.With(Shift(early * 0.3f).Tilt("Hips", lean * 0.6f).Arms(80, 60).Legs(0, 20, 10));
        var rise = flatEars.With(Shift(early * 0.4f).Tilt("Hips", lean * 0.8f).Nod("Head", -12).Arms(100, 40).Legs(0, 20, 10));
        var landed = side == 0 ? Ready : new Pose().Move("Hips", way.X * 0.2f, -3, way.Z).Tilt("Hips", side * 88).Legs(24, 44).Arms(110, 20, -20);
        (float, Pose)[] flight = [(0, Ready), (caught - 0.24f, crouch), (caught - 0.1f, leap), (caught - 1 / 30f, rise), (caught, reach)];
        yield return new(entry.catchBallAnimName, DiveTime,
            [.. flight, (caught + 0.12f, reach), (0.95f, landed.With(new Pose().Stretch("Body", -0.1f))), (DiveTime, landed)]);
        yield return new(entry.hitFaceAnimName, DiveTime, [.. flight, .. Carried(hips, target, goal, stretched)]);
    }

    /// <summary>From the catch on, the ball drags him by the hands and swings him round. At the net he lets go and falls beside it.</summary>
    static IEnumerable<(float, Pose)> Carried(Part hips, Catch target, CatchTable goal, Pose stretched)
    {
        const int Steps = 6;
        const float Turn = 75, Beside = 9;
        // A flight that is not the mean one ends up to this far to the side.
        const float Slack = 2.2f;
        var (entry, caught, flight) = (target.Entry, target.Entry.catchKeyframeTime, goal.MeanFlight(target.Point));
        var (side, dragged) = (SeenByKeeper(target.Point, goal).X < 0 ? -1 : 1, flight.NetTime - goal.FlyTime);
        var (way, held) = (Vector3.Zero, stretched);
        for (var step = 0; step <= Steps; step++)
        {
            var share = (float)step / Steps;
            var (time, twist) = (caught + share * dragged, side * Turn * share);
            var pose = stretched.With(new Pose().Twist("Hips", twist).Legs(30 * share, 0, 14 * share).Stretch("Eyes", 0.3f * share));
            way = SeenByKeeper(flight.At(goal.FlyTime + share * dragged), goal) - RootAt(time);
            held = pose.With(Shift(way - Maths.Euler(0, twist, 0).Turn(Maths.Forward) * (Grip + Slack * share) - Hands(hips, pose)));
            yield return (time, held);
        }
        yield return (caught + dragged + 0.1f, held.With(new Pose().Move("Hips", -side * 2, -1, 1)));
        var fallen = new Pose().Move("Hips", way.X - side * Beside, -3, -4).Nod("Hips", -70).Legs(70, 20, 24).Arms(0, 0, 60).Stretch("Eyes", -0.85f);
        yield return (1.05f, fallen);
        yield return (DiveTime, fallen);

        Vector3 RootAt(float time) => new(entry.DiveAt(caught / DiveTime, time / DiveTime), -goal.Push * (time - caught) / DiveTime);
    }

    /// <summary>He faces the kicker, so his right and his front are the goal's left and back.</summary>
    static Vector3 SeenByKeeper(Vector3 point, CatchTable goal) => (point - goal.Keeper) * new Vector3(-1, 1, -1);

    static Pose Shift(Vector3 way) => new Pose().Move("Hips", way.X, way.Y, way.Z);

    /// <summary>The point between the hands in a pose.</summary>
    static Vector3 Hands(Part hips, Pose pose)
    {
        var held = new Motion("Held", 1, (0, pose));
        var hands = new List<Vector3>();
        Follow(hips, null);
        return (hands[0] + hands[1]) / 2;

        void Follow(Part part, Joint? parent)
        {
            var joint = new Joint(part, parent);
            joint.Follow(held, 0, 0);
            if (part.Name is "HandRight" or "HandLeft") hands.Add(joint.Carry(part.Solid!.Bounds.Centre));
            foreach (var child in part.Parts.Where(child => child.Name is "Body" || child.Name.StartsWith("Arm") || child.Name.StartsWith("Hand")))
                Follow(child, joint);
        }
    }
}
