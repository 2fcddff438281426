using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Studio.Maps;

namespace Scamper.Studio.Playing;

/// <summary>Watches a run, and records its roads, the ways to move, and what the runner passes on foot.</summary>
sealed class RunRecorder(RunRecord record)
{
    /// <summary>What is passed within so many seconds stands in one row.</summary>
    const double OneRow = 0.05;

    /// <summary>How near an obstacle has to be to be seen, and how much wider than it looks it is.</summary>
    const float Sight = 60, Girth = 2;

    readonly RoadLine line = new();
    readonly List<Collider> seen = [];
    readonly int obstacles = Layers.Mask("Obstacle"), ground = Layers.Mask("Ground");
    readonly double start = Clock.ExactTime;

    Dictionary<Collider, float> ahead = [], aheadBefore = [];
    SceneObject? road;
    bool isOverGap;

    double Now => Clock.ExactTime - start;

    /// <summary>Call it after every frame.</summary>
    public void Look(MapManager chain, PlayerControl runner)
    {
        if (road != chain.curMap)
        {
            road = chain.curMap;
            var name = RoadName.Resting(road!.Name);
            // The row of the last road stays while roads come that the level order does not name.
            var row = chain.curMapConfig is { } last && RoadName.Of(last.sceneID, last.mapID) == name ? last : null;
            record.Visits.Add(new(name, row?.obstacleID, row?.speed ?? 0, Now));
        }
        var way = WayToMove(chain, runner);
        if (record.Spells is [.., var spell] && spell.Way == way) record.Spells[^1] = spell with { End = Now };
        else record.Spells.Add(new(way, record.Spells.LastOrDefault()?.End ?? 0, Now));
        line.Follow(chain);
        LookForObstacles(runner, way is null);
        LookForGap(chain, runner, way is null);
    }

    static string? WayToMove(MapManager chain, PlayerControl runner) =>
        chain.Fight.isInbossScene ? "fight" : runner.IsSwimming ? "water" : Master.gameMode == GameMode.NormalRun ? null : Master.gameMode.ToString();

    void LookForObstacles(PlayerControl runner, bool isOnFoot)
    {
        (ahead, aheadBefore) = (aheadBefore, ahead);
        ahead.Clear();
        seen.Clear();
        Physics.Overlap(runner.Owner.Position, Sight, seen, obstacles);
        var here = line.PlaceOf(runner.Owner.Position).Along;
        foreach (var thing in seen)
        {
            // What a beaten boss has thrown is still in the air.
            if (Dangers.Asks(thing) is not { } asks || thing.Owner.GetAbove<ThrownThing>() is not null) continue;
            var (along, aside) = line.PlaceOf(thing.Owner.Position);
            ahead[thing] = along - here;
            if (!isOnFoot || along > here || aheadBefore.GetValueOrDefault(thing) <= 0) continue;
            var half = thing.Size().X / 2 + Girth;
            var name = NameOf(thing.Owner);
            for (var lane = 0; lane < 3; lane++)
                if (MathF.Abs((lane - 1) * ObstaclePlans.LaneWidth - aside) < half) Add(lane, Demands.Of(asks), name);
        }
    }

    /// <summary>An obstacle's own name. A hazard is named after its template, with its line and lane, where it stands below the road.</summary>
    string NameOf(SceneObject body)
    {
        if (body.GetAbove<ObstacleComponent>() is { } obstacle) return obstacle.Owner.Name.Replace("(Clone)", "");
        while (body.Parent is { } parent && parent != road) body = parent;
        return body.Name.Split(' ')[0];
    }

    /// <summary>A hole across the road asks for a jump in every lane.</summary>
    void LookForGap(MapManager chain, PlayerControl runner, bool isOnFoot)
    {
        const float High = 80;
        var wasOverGap = isOverGap;
        isOverGap = isOnFoot && chain.curMap?.FindPath("DeadFall") is not null
            && !Physics.Ray(runner.Owner.Position + Maths.Up * High, -Maths.Up, 2 * High, out _, ground);
        for (var lane = 0; lane < 3 && isOverGap && !wasOverGap; lane++) Add(lane, Demand.Jump, "gap");
    }

    void Add(int lane, Demand demand, string name)
    {
        if (record.Encounters is not [.., var row] || Now - row.Time > OneRow)
            record.Encounters.Add(row = new(Now, record.Visits.Count - 1, record.Spells.Count - 1, new Demand[3], []));
        row.Lanes[lane] |= demand;
        if (!row.Obstacles.Contains(name)) row.Obstacles.Add(name);
    }
}
