using Scamper.Game.MapFlow;
using Scamper.Studio.Maps;
using static Scamper.Studio.RoadRules;

namespace Scamper.Studio;

/// <summary>Walks along every template road as the game lays it. Any road can follow any other, so all must begin and end alike, level and flat.</summary>
static class RoadCheck
{
    /// <summary>How uneven a joint may be, and how far the ground may be off the way that the map draws.</summary>
    const float Step = 0.05f, Swerve = 0.6f;

    /// <summary>A gate must be this high, so that no flyer passes over it.</summary>
    const float GateHeight = 150;

    static readonly int Ground = Layers.Mask("Ground");

    public static void Run(IEnumerable<RoadMap> maps)
    {
        Content.Load<Template>("Track/Materials")?.Copy();
        foreach (var map in maps)
            if (RoadSegment.IsFor(map))
            {
                using var road = new LaidRoad(map);
                CheckGround(map);
            }
            else if (!Rainbow.IsOne(map) && Content.Load<Template>(RoadTemplate.PathOf(map)) is { } template)
            {
                var road = template.CopyTo(Vector3.Zero);
                CheckGround(map);
                CheckObjects(map, road);
                road.DestroyNow();
            }
    }

    static void Complain(RoadMap map, string problem) => EngineLog.Error($"{map.Name}: {problem}");

    static void CheckGround(RoadMap map)
    {
        var gaps = map.Where(land => !land.HasFloor).ToList();
        for (var along = 0f; along <= map.Length; along += MapRow.Length / 4)
            if (!gaps.Exists(gap => gap.Start <= along && along <= gap.End)
                && WrongGround(map, along, along == 0 || along == map.Length ? Step : Swerve) is { } problem)
            {
                Complain(map, problem);
                return;
            }
    }

    static void CheckObjects(RoadMap map, SceneObject road)
    {
        if (road.FindPath("Start") is { } start && Vector3.Distance(start.Position, road.FindPath("End")!.Position) is < Sight and var length)
            Complain(map, $"it ends {length:0} from where it begins, and one can see {Sight}");
        var placed = map.Things.Where(thing => thing.IsTemplate).Select(thing => thing.ObjectName).ToHashSet();
        foreach (var gate in road.GetAllBelow<BoxCollider>(inactiveToo: true).Where(gate =>
            gate.IsTrigger && gate.Owner.Parent == road && !placed.Contains(gate.Owner.Name) && map.ForkAt is null))
            if (gate.Size.X < 2 * RoadShape.HalfWidth || gate.Size.Y < GateHeight) Complain(map, $"one can pass {gate.Owner.Name}");
        foreach (var bend in road.GetAllBelow<StartSpline>(inactiveToo: true)) CheckPath(map, bend.splineCtrl!);
    }

    static string? WrongGround(RoadMap map, float along, float tolerance)
    {
        var pose = map.PoseAt(along);
        // Right on an edge, or on the seam between two chunks, a ray could miss the triangles.
        var inwards = along == map.Length ? -0.01f : 0.01f;
        for (var aside = 3 - RoadShape.HalfWidth; aside < RoadShape.HalfWidth - 2; aside += 2)
        {
            var place = pose.ToWorld(new(aside, 0, inwards));
            if (!Physics.Ray(place + Maths.Up * 20, -Maths.Up, 40, out var hit, Ground)) return $"there is a hole {along:0} along the road";
            if (MathF.Abs(hit.Point.Y - place.Y) > tolerance) return $"the ground {along:0} along the road is {hit.Point.Y - place.Y:0.00} too high";
        }
        return null;
    }

    /// <summary>A path sets the pace of whoever is on it, so it must be that of the road.</summary>
    static void CheckPath(RoadMap map, SplineController path)
    {
        const int Parts = 400;
        path.Setup();
        var points = Enumerable.Range(0, Parts + 1).Select(i => path.GetPointAtPercent((float)i / Parts)).ToList();
        var speed = points.Zip(points.Skip(1), Vector3.Distance).Sum() / path.Duration;
        if (MathF.Abs(speed / map.Speed - 1) > 0.02f) Complain(map, $"{path.Owner.Name} is run at {speed:0}, the road at {map.Speed}");
        foreach (var point in points.SkipLast(1))
            if (!Physics.Ray(point + Maths.Up * 10, -Maths.Up, 20, out var hit, Ground) || MathF.Abs(hit.Point.Y - point.Y) > Swerve)
            {
                Complain(map, $"{path.Owner.Name} leaves the ground");
                return;
            }
    }
}
