using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Studio.Maps;

/// <summary>The way of the runner's feet after a thing has thrown, lifted or sped him: each point is how far ahead of it and how high.
/// Coins hang along it, and the content check looks for what stands in it.</summary>
sealed class Trajectory
{
    const float Step = 0.02f;

    /// <summary>A runner meets a ball in his way about this far before its middle.</summary>
    const float Early = 8;

    readonly List<Vector2> points = [];

    Trajectory(Vector2 start) => points.Add(start);

    static PlayerControl Runner => Content.Load<Template>("Player/Runner")!.Prototype.Get<PlayerControl>()!;

    /// <summary>How far ahead he is back on the road and on his own, or a flight's time is over.</summary>
    public float Length => points[^1].X;

    /// <summary>Whether it ends in the air.</summary>
    public bool IsFlight => points[^1].Y > 0;

    /// <summary>None for a thing that leaves him as he is.</summary>
    /// <param name="speed">That of the road.</param>
    public static Trajectory? Of(RoadThing thing, float speed)
    {
        if (thing.Prototype is not { } made) return null;
        if (made.Get<FlyItem>() is { } ring) return Flight(ring.flySpeed, ring.flyGravity, ring.flyTime);
        if (made.Get<FlyerItem>() is not null) return Flight(FlyerItem.Speed, FlyerItem.Gravity, FlyerItem.TimeAlone);
        if (made.Get<AccItem>() is { } strip) return new Trajectory(default).Go(strip.accTime, _ => new(Runner.speed * strip.accSpeed, 0));
        if (made.Get<HighJumpItem>() is { } pad) return new Trajectory(default).Land(time => new(Runner.speed, pad.speed - 0.5f * pad.gravity * time));
        if (made.GetBelow<MonkeyJump>(true) is { } monkey) return Monkey(made, monkey);
        return made.GetBelow<RopeFlapTrigger>(true) is null ? null : Rope(Runner.ropeFlap, speed);
    }

    /// <summary>None for an obstacle that does not throw him.</summary>
    public static Trajectory? Of(ObstacleComponent obstacle)
    {
        if (obstacle is not { triggerResult: TriggerResult.弹跳, triggerData: { bounceTarget: { } target } data }) return null;
        var seconds = target.LocalPosition.Z / data.flySpeed;
        return new Trajectory(default).Land(time => new(data.flySpeed, data.gravity * (seconds / 2 - time)));
    }

    /// <summary>None before its start and behind its end.</summary>
    public float? HeightAt(float ahead)
    {
        var next = points.FindIndex(point => point.X >= ahead);
        if (next < 1) return null;
        var (from, to) = (points[next - 1], points[next]);
        return Maths.Lerp(from.Y, to.Y, (ahead - from.X) / (to.X - from.X));
    }

    static Trajectory Flight(float speed, float gravity, float seconds)
    {
        var pace = 2 * Runner.speed;
        return new Trajectory(new(-Early, 0)).Go(seconds, time => new(pace, MathF.Max(0, speed - 0.5f * gravity * time)));
    }

    /// <summary>The template marks where the monkey catches him and where he lets go.</summary>
    static Trajectory Monkey(SceneObject made, MonkeyJump monkey)
    {
        var (launch, pace) = (made.GetBelow<StartMonkeyJump>(true)!, Runner.speed);
        var way = new Trajectory(default).Go(Mark("Catch").X / pace, time => new(pace, launch.upSpeed - 0.5f * launch.gravity * time));
        way.points.Add(Mark("Release"));
        return way.Land(time => new(pace + MathF.Max(0, monkey.forwardSpeed - 0.8f * monkey.gravity * time), monkey.upSpeed - 0.5f * monkey.gravity * time));

        Vector2 Mark(string name) => new(made.FindBelow(name)!.LocalPosition.Z, made.FindBelow(name)!.LocalPosition.Y);
    }

    /// <summary>For a throw at the top of the leap.</summary>
    static Trajectory Rope(PlayerRopeFlap rope, float speed)
    {
        var rise = MathF.Sqrt(2 * rope.jumpHeight * rope.gravity);
        var way = new Trajectory(default).Go(rise / rope.gravity, time => new(speed, rise - rope.gravity * time));
        var (swing, thrown) = (new Pendulum(rope.offset, rope.m_startSpeed, rope.accelerate), way.points[^1]);
        var last = swing.AccAngle + rope.maxAngle;
        for (var angle = 1; angle <= last; angle++) way.points.Add(thrown + new Vector2(swing.PlaceAt(angle).Z, swing.PlaceAt(angle).Y));
        var flung = rope.ReleaseVelocity(swing, last, speed);
        return way.Land(time => new(flung.Z, flung.Y - rope.gravity * time));
    }

    Trajectory Go(float seconds, Func<float, Vector2> velocity)
    {
        for (var time = Step / 2; time < seconds; time += Step) points.Add(points[^1] + velocity(time) * Step);
        return this;
    }

    Trajectory Land(Func<float, Vector2> velocity)
    {
        const float Longest = 10;
        for (var time = Step / 2; time < Longest && points[^1].Y >= 0; time += Step) points.Add(points[^1] + velocity(time) * Step);
        return this;
    }
}
