using Scamper.Game.Football;
using static Scamper.Game.Football.FootballClips;

namespace Scamper.Studio.Football;

/// <summary>The clips of the shooting camera, in the goal's space: the ball point is the origin. One is made for each catch entry.</summary>
static class ShotCamera
{
    const string Name = "ShotCamera";

    /// <summary>The speed of every run-up, and the seconds before the ball at which this camera takes over.</summary>
    public const float RunUpSpeed = 120, ReadyTime = 0.9f;

    /// <summary>Where the follow camera is and what it looks at, seen from the runner.</summary>
    static Vector3 Following => new(0, 28, -50);
    static Vector3 FollowingAim => new(0, 11, 15);

    /// <summary>The view of the kick: the runner below, the whole goal above him.</summary>
    static Vector3 Behind => new(14, 22, -50);
    static Vector3 BehindAim => new(-1, 4, 50);

    [BakedList]
    public static IEnumerable<Baked> Clips() => [new($"models/{Name}.glb", () =>
    {
        var goal = new CatchTable();
        var flights = goal.Catches(nameof(ShotSetup.qorvCatchBallData)).Select((each, index) => Flight(index + 1, each.Point, goal.FlyTime));
        return Glb.WriteClips(new(new Part(Name, Vector3.Zero, null)) { Motions = [Ready, .. flights, Player, Keeper(goal.Keeper)] });
    }, CatchTable.File)];

    /// <summary>It sets out with the follow camera's pose and speed, and brakes to a halt.</summary>
    static Motion Ready
    {
        get
        {
            const int Steps = 27;
            var run = Maths.Forward * (RunUpSpeed * ReadyTime);
            return new(CameraAnim_Ready, ReadyTime, [.. Enumerable.Range(0, Steps + 1).Select(step =>
            {
                var t = (float)step / Steps;
                var (ease, coast) = (t * t * (3 - 2 * t), run * (t * (1 - t) * (1 - t)));
                return (t * ReadyTime, Look(Maths.Lerp(Following - run, Behind, ease) + coast, Maths.Lerp(FollowingAim - run, BehindAim, ease) + coast));
            })]);
        }
    }

    /// <summary>It chases the ball until it sees the keeper and the corner. Then it rises, to show the ball in the net and where he has landed.</summary>
    static Motion Flight(int number, Vector3 point, float flyTime)
    {
        var aim = new Vector3(point.X * 0.55f, 5 + point.Y * 0.3f, point.Z);
        var near = new Vector3(point.X * 0.3f + 5, 15, 6);
        var whole = Look(new(point.X < 0 ? -21 : 21, 28, -4), new(point.X * 0.15f, 3, point.Z));
        return new(CameraAnim_Shoot + number, 2,
            (0, Look(Behind, BehindAim)), (flyTime * 0.4f, Look(new(14, 21, -24), Maths.Lerp(BehindAim, aim, 0.4f))), (flyTime, Look(near, aim)),
            (flyTime + 0.2f, Look(near + Maths.Up, aim)), (flyTime + 0.7f, whole), (2, whole));
    }

    static Motion Player => new(CameraAnim_Player, 1.9f, (0, Look(new(14, 9, 34), new(0, 10, 0))), (1.9f, Look(new(4, 8, 30), new(0, 8, 0))));

    static Motion Keeper(Vector3 place) => new(CameraAnim_GoalKeeper, 1.9f,
        (0, Look(place + new Vector3(-6, 9, -60), place + Maths.Up * 9)), (1.9f, Look(place + new Vector3(3, 10, -54), place + Maths.Up * 9)));

    static Pose Look(Vector3 from, Vector3 at)
    {
        var way = at - from;
        var yaw = MathF.Atan2(way.X, way.Z) / Maths.Radians;
        // A look back must not swing round through the front between two keys.
        if (yaw < -90) yaw += 360;
        return new Pose().Move(Name, from.X, from.Y, from.Z).Twist(Name, yaw).Nod(Name, -MathF.Atan2(way.Y, (way with { Y = 0 }).Length()) / Maths.Radians);
    }
}
