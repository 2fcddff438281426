using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Studio.Maps;

namespace Scamper.Studio.Playing;

/// <summary>Tells the bot's foresight what is in the way. It judges as a player does: by where things are, how big they look, and how they have
/// moved since his last look.</summary>
sealed class Dangers(RoadLine line, Foresight foresight, Skill skill)
{
    /// <summary>Half the runner's own thickness, and how much too early or late he may come for one frame more or less.</summary>
    const float Girth = 2, Frame = 0.07f;

    /// <summary>A solid thing up to this height can be jumped, if the jump starts so many seconds before it.</summary>
    const float HighestJump = 9, Rise = 0.16f;

    /// <summary>A gap up to this length is jumped; over longer ones something carries him. The ground is probed in such steps.</summary>
    const float LongestGap = 80, Probe = 8;

    /// <summary>The last seconds of a jump, which the foresight does not count on, still carry him over a gap.</summary>
    const float JumpTail = 0.15f;

    /// <summary>An obstacle that has not been seen for so many seconds is forgotten.</summary>
    const float Memory = 0.5f;

    /// <summary>An obstacle's last seen position and time, and how far it had ranged to the left and right before.</summary>
    readonly record struct Sighting(Vector3 Place, double Time, float Left, float Right);

    readonly Dictionary<Collider, Sighting> known = [];
    readonly List<Collider> seen = [];
    readonly int obstacles = Layers.Mask("Obstacle"), ground = Layers.Mask("Ground");

    // The runner's place along the line, and his speed.
    float here, speed;

    public void Look(PlayerControl runner, MapManager chain, float here, float speed)
    {
        (this.here, this.speed) = (here, speed);
        foreach (var (thing, last) in known)
            if (Clock.ExactTime - last.Time > Memory) known.Remove(thing);
        seen.Clear();
        Physics.Overlap(runner.Owner.Position, speed * skill.Sight, seen, obstacles);
        foreach (var thing in seen)
            if (Asks(thing) is { } asks) Expect(thing, asks);
        if (chain.curMap?.FindPath("DeadFall") is not null) ExpectGaps();
    }

    /// <summary>What the runner must do to get past a collider; none if it does no harm.</summary>
    public static TriggerType? Asks(Collider thing) => thing.Owner switch
    {
        { Tag: "Obstacle" or "Obstacle_Interective" } body =>
            body.GetAbove<ObstacleComponent>() is { } obstacle && obstacle.CheckPlayerHurt() ? obstacle.triggerType : null,
        { Tag: "Dead_xiahua" } => TriggerType.下滑,
        { Tag: "Dead_zhuangtou" } body when body.Get<Hazard>()?.Asks is { } asks => asks,
        { Tag: "Dead" or "Dead_zhuangtou" or "Dead_bomb" or "Dead_jiazi" or "Dead_dishu" } =>
            thing.Size().Y <= HighestJump ? TriggerType.上跳 : TriggerType.普通,
        var body => body.Get<ForkDeadTrigger>() is null ? null : TriggerType.普通,
    };

    void Expect(Collider thing, TriggerType asks)
    {
        var (along, aside) = line.PlaceOf(thing.Owner.Position);
        var (velocity, drift, now) = Track(thing, along, aside);
        var (ahead, half) = (along - here, thing.Size() / 2);
        var (reach, wait) = (Girth + half.Z, 0f);
        if (ahead < -reach) return;
        if (thing.Owner.GetAbove<ObstacleComponent>()?.Mover is MoveObstacleAttribute { activeType: ActiveType.距离激活 } cart)
        {
            // Carts are known by their lamps: they set out when he is near.
            wait = MathF.Max(0, ahead - cart.ActiveDistance) / speed;
            ahead -= speed * wait;
            velocity = -cart.Speed;
        }
        if (speed - velocity is not (> 1 and var closing)) return;
        var (left, right) = (aside + now.Left, aside + now.Right);
        // A mover that comes in from the side will be in the outer lane.
        if (drift * aside < 0 && MathF.Abs(aside) < Bot.RoadWidth + 3 * ObstaclePlans.LaneWidth)
        {
            left = MathF.Min(left, ObstaclePlans.LaneWidth);
            right = MathF.Max(right, -ObstaclePlans.LaneWidth);
        }
        var early = skill.Delay + Frame + (asks == TriggerType.上跳 && thing.Owner.Tag.StartsWith("Dead", StringComparison.Ordinal) ? Rise : 0);
        for (var lane = -1; lane <= 1; lane++)
            if (lane * ObstaclePlans.LaneWidth is var x && x > left - half.X - Girth && x < right + half.X + Girth)
                foresight.Expect(lane, wait + (ahead - reach) / closing - early, wait + (ahead + reach) / closing + Frame, asks);
    }

    /// <summary>Compares an obstacle with its last sighting. Returns its speed along the road, its drift to the right, and the new sighting.</summary>
    (float Velocity, float Drift, Sighting Now) Track(Collider thing, float along, float aside)
    {
        var now = new Sighting(thing.Owner.Position, Clock.ExactTime, 0, 0);
        var (velocity, drift) = (0f, 0f);
        if (known.TryGetValue(thing, out var last) && now.Time > last.Time)
        {
            var before = last.Place == now.Place ? (Along: along, Aside: aside) : line.PlaceOf(last.Place);
            velocity = (along - before.Along) / (float)(now.Time - last.Time);
            drift = aside - before.Aside;
            now = now with { Left = MathF.Min(0, last.Left - drift), Right = MathF.Max(0, last.Right - drift) };
        }
        // A mover that weaves from side to side circles, so its velocity predicts nothing.
        return (now.Right - now.Left > Girth ? 0 : velocity, drift, known[thing] = now);
    }

    void ExpectGaps()
    {
        float? start = null;
        for (var ahead = -LongestGap - Probe; ahead < speed * skill.Sight; ahead += Probe)
            if (!Physics.Ray(line.PointAt(here + ahead) + Maths.Up * LongestGap, -Maths.Up, 2 * LongestGap, out _, ground)) start ??= ahead - Probe;
            else if (start is { } edge)
            {
                for (var lane = -1; lane <= 1 && ahead - edge <= LongestGap && ahead > 0; lane++)
                    foresight.Expect(lane, edge / speed - skill.Delay, ahead / speed - JumpTail, TriggerType.上跳);
                start = null;
            }
    }
}
