/*
 * Works out how far each moving hazard or container gets before it meets the runner, and complains
 * on the map if that stretch is not free. Run checks the containers of the obstacle plans on all
 * roads, but hazards only on roads that have a template, where their objects can be looked up.
 * Both kinds of check search the lanes with FirstIn, which looks back from where the mover stands
 * towards the start of the road.
 */
using Scamper.Game.Obstacles;
using Scamper.Studio.Maps;
using Scamper.Studio.Playing;
using static Scamper.Studio.RoadRules;

namespace Scamper.Studio;

/// <summary>Checks that whatever drives along a lane, a road's hazard or a plan's container, finds it straight and free until it meets the runner.</summary>
public static class HazardCheck
{
    /// <summary>The room that an obstacle takes along the road, from its middle.</summary>
    const float Depth = 6;

    public static void Run(IEnumerable<RoadMap> maps)
    {
        foreach (var map in maps)
        {
            foreach (var lane in Lane.Of(map).Where(lane => !lane.IsBeside)) CheckContainers(lane);
            if (RoadSegment.IsFor(map) || Content.Load<Template>(RoadTemplate.PathOf(map))?.Prototype is not { } road) continue;
            var hazards = map.Things.Select(thing => (Thing: thing, Made: road.FindPath(thing.ObjectName)!)).ToList();
            // A RandomObstacle is judged by the length of its row: three items have two gaps, each
            // of Gap less 2. Other things count only if they drive, since WayOf gives 0 for those
            // that stand still. The solids are the things whose collider's owner has a tag.
            foreach (var (thing, made) in hazards)
                if (made.Get<RandomObstacle>() is { MaxNum: var count }) CheckRow(map, thing, (count - 1) * (RandomObstacle.Gap - count + 1));
                else if (WayOf(made, map.Speed) is > 0 and var way)
                    CheckWay(map, thing, made, way,
                        hazards.Where(other => other.Made.GetBelow<Collider>(inactiveToo: true) is { Owner.Tag.Length: > 0 }).Select(other => other.Thing));
        }
    }

    /// <summary>How far the front of a hazard gets from where it stands, until it meets a runner at a pace.</summary>
    static float WayOf(SceneObject made, float pace)
    {
        // Without a Hazard, distance and speed are both 0, and so is the way. Half the collider's
        // depth is added because the front arrives before the middle does.
        var (distance, speed) = made.GetBelow<Hazard>(inactiveToo: true)?.Drive ?? default;
        return speed > 0 ? WayToMeeting(distance, speed, pace) + made.GetBelow<Collider>(inactiveToo: true)!.Size().Z / 2 : 0;
    }

    static void CheckWay(RoadMap map, RoadThing thing, SceneObject made, float way, IEnumerable<RoadThing> solids)
    {
        // The far end is held at 0, the start of the road; a way that is longer than the road
        // before the thing is reported below.
        var (from, to) = (map.PoseAt(thing.Along), map.PoseAt(MathF.Max(0, thing.Along - way)));
        var followsSlopes = made.GetBelow<Hazard>(inactiveToo: true)!.FollowsSlopes;
        // Any overlap counts. For a thing at 100 with a way of 60, a gap from 30 to 45 is in the
        // way, while one that ends at 40 is not.
        var isOverGap = map.Where(land => !land.HasFloor).Any(gap => gap.Start < thing.Along && gap.End > thing.Along - way);
        if (thing.Along < way || isOverGap || MathF.Abs(from.Yaw - to.Yaw) > 1 || !followsSlopes && MathF.Abs(from.Position.Y - to.Position.Y) > 1)
            Complain(map, thing.Line, $"needs {MathF.Ceiling(way / MapRow.Length)} straight and level rows before it");
        foreach (var lane in Lane.Of(map).Where(lane => lane.Number == thing.Lane && !lane.IsBeside))
            if (FirstIn(lane, thing.Along, way) is { } square) Complain(map, thing.Line, $"drives through line {square.Row.Line} of obstacle plan {lane.Plan}");
        // Depth widens the stretch at its far end: with the same numbers, things between 34 and
        // 100 are hit. The strict comparison keeps the thing from finding itself.
        foreach (var other in solids.Where(other => other.Lane == thing.Lane && other.Along < thing.Along && other.Along > thing.Along - way - Depth))
            Complain(map, thing.Line, $"drives through what stands in line {other.Line}");
    }

    static void CheckRow(RoadMap map, RoadThing thing, float length)
    {
        var from = map.PoseAt(MathF.Max(0, thing.Along - length));
        // Walks straight on from the far end by the length, which must lead to within 1 of the
        // thing. A bend or a slope leads elsewhere, so one distance tests both.
        if (thing.Along < length || Vector3.Distance(from.Position + from.Heading * length, map.PoseAt(thing.Along).Position) > 1)
            Complain(map, thing.Line, $"needs {MathF.Ceiling(length / MapRow.Length)} straight and level rows before it");
        foreach (var lane in Lane.Of(map))
            if (FirstIn(lane, thing.Along, length) is { } square)
                Complain(map, thing.Line, $"puts its items among line {square.Row.Line} of obstacle plan {lane.Plan}");
    }

    static void CheckContainers(Lane lane)
    {
        // Only containers that move between two points are followed. FirstIn skips the square they
        // start from, so obstacles in that square do not count as being in the way.
        foreach (var square in lane.Squares)
            foreach (var container in square.Containers)
                if (container is { type: ObstacleContainerType.两点移动, moveObstacleAttribute: var mover }
                    && FirstIn(lane, square.Along, WayToMeeting(mover.ActiveDistance, mover.Speed, lane.Map.Speed)) is { } met)
                    lane.Complain(square, $"drives through what stands in line {met.Row.Line}");
    }

    /// <summary>The first square with an obstacle on a way that leads back from a place.</summary>
    static LaneSquare? FirstIn(Lane lane, float from, float way) => lane.Squares.FirstOrDefault(square =>
        square.Obstacles.Count > 0 && square.Along < from && square.Along + MapRow.Length / 2 + Depth > from - way);

    static void Complain(RoadMap map, int line, string what) => map.Complain(line, $"the hazard {what}");
}
