using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;
using Scamper.Game.Track;

namespace Scamper.Game.Tools;

/// <summary>What the pool lends: a decoration by its name, or else an obstacle by its number.</summary>
public readonly record struct PoolKey(string? BuildName, int ObstacleID = 0);

/// <summary>A pooled object at its place on a road.</summary>
public readonly record struct Placed(PoolKey Key, Vector3 Position);

public readonly record struct SegmentPointInfo(Vector3 localPosition, Quaternion localRotation);

/// <summary>One way through a road, and the joint at its end.</summary>
public sealed record RoadPath(Polyline Line, SegmentPointInfo End);

/// <summary>A road as the exporter sees it, in the road's own space: its joints, its ways, and the pooled objects of each plan.</summary>
/// <param name="Static">What is borrowed for as long as the road is laid, whatever the plans.</param>
/// <param name="Decorations">One list for each decoration plan. A template road has exactly one, which every row gets.</param>
/// <param name="IsStatic">Whether the decoration plans are borrowed for as long as the road is laid, too.</param>
public sealed record RoadLayout(
    string Name, SegmentPointInfo[] Starts, RoadPath[] Paths, Placed[]?[] Obstacles, Placed[][] Decorations, PoolKey[] Static, bool IsFromSegment, bool IsStatic)
{
    /// <summary>Obstacles that other obstacles throw or catch.</summary>
    PoolKey[] Carried { get; init; } = [];

    /// <summary>Everything that the road can ask the pool for, with any plan.</summary>
    public IEnumerable<PoolKey> Keys =>
        Obstacles.Concat(Decorations).SelectMany(plan => plan ?? []).Select(placed => placed.Key).Concat(Static).Concat(Carried);

    /// <summary>Reads a road's segment or template; none, and a log line, where it is missing or cannot be laid.</summary>
    public static RoadLayout? Read(string name)
    {
        switch (AssetManager.LoadRoadSystemSegment(name))
        {
            case SegmentSequence segment: return Of(name, segment);
            case not null: EngineLog.Error(name + "类型与SegmentSequence类型不匹配"); return null;
        }
        if (RoadFiles.FindTemplate(name)?.Prototype.Get<MapNode>() is { } road) return Of(name, road);
        EngineLog.Error(name + "不存在");
        return null;
    }

    static RoadLayout? Of(string name, SegmentSequence segment)
    {
        List<SegmentPointInfo[]> tracks = [];
        for (var track = 0; track < segment.GetTrackCount(); track++)
            if (GetSegmentWayPoints(segment, track) is { Length: > 0 } points) tracks.Add(points);
            else return null;
        var plans = (segment.obstacles ?? []).Select(plan => plan.obstacleInfoList ?? []).ToArray();
        return new(
            name,
            [.. tracks.Select(track => track[0])],
            [.. tracks.Select(track => new RoadPath(new(track.Select(point => point.localPosition)), track[^1]))],
            [.. plans.Select(plan => plan.Select(Place).ToArray())],
            [.. (segment.builds ?? []).Select(plan => (plan.buildList ?? []).Select(Place)
                .Concat((plan.buildPathSelect ?? []).Select(row => new Placed(new(row.buildName), row.localPosition))).ToArray())],
            Static: [], IsFromSegment: true, IsStatic: segment.buildLoadType == BuildLoadType.仅允许静态加载)
        {
            Carried = CarriedBy(plans),
        };
    }

    static RoadLayout Of(string name, MapNode road)
    {
        var group = road.Owner.Get<BuildGroup>();
        var lists = (group?.buildCfgs ?? []).Select((list, i) => (list.isStatic, Rows: group!.GetBuildInfoData(i).Select(Place))).ToArray();
        var models = road.Owner.GetAllBelow<Component>(inactiveToo: true).OfType<IRoadHazard>().Select(hazard => hazard.BorrowedModel).OfType<string>();
        var plans = road.obstacleGroup.Select(plan => plan?.obstacleInfoList.Select(info => info.Serialize()).ToArray()).ToArray();
        var start = road.StartPoint ?? road.Owner;
        return new(
            name,
            [new(start.LocalPosition, start.LocalRotation)],
            [.. new[] { road.EndPoint, road.Owner.FindPath("End2") }.OfType<SceneObject>().Select((end, path) => PathOf(road.Owner, start, end, path))],
            [.. plans.Select(plan => plan?.Select(Place).ToArray())],
            [[.. lists.Where(list => !list.isStatic).SelectMany(list => list.Rows)]],
            [.. lists.Where(list => list.isStatic).SelectMany(list => list.Rows).Select(placed => placed.Key), .. models.Select(model => new PoolKey(model))],
            IsFromSegment: false, IsStatic: false)
        {
            Carried = CarriedBy(plans),
        };
    }

    static RoadPath PathOf(SceneObject road, SceneObject start, SceneObject end, int path)
    {
        var splines = road.GetAllBelow<StartSpline>(inactiveToo: true);
        var spline = splines is [var only] ? only : splines.Find(each => each.pathID == path + 1);
        var middle = spline?.splineCtrl?.SplineRoot?.Children.Select(node => road.ToLocal(node.Position)) ?? [];
        return new(new([start.LocalPosition, .. middle, end.LocalPosition]), new(end.LocalPosition, end.LocalRotation));
    }

    /// <summary>Lays a track with the game's own builder, and keeps only its path.</summary>
    static SegmentPointInfo[]? GetSegmentWayPoints(SegmentSequence segment, int trackId)
    {
        var track = new SceneObject("track") { Active = false };
        var chunks = TrackLayer.Lay(segment, trackId, track, camera: null);
        track.DestroyNow();
        return chunks?.SelectMany((laid, i) => laid.chunk!.interpolatedWaypoints.Skip(i == 0 ? 0 : 1))
            .Select(waypoint => waypoint.Transformed(waypoint.ModelPosition, waypoint.ModelRotation))
            .Select(waypoint => new SegmentPointInfo(waypoint.position, waypoint.rotation.OrIdentity()))
            .ToArray();
    }

    static Placed Place(ObstacleComponentFieldInfoData row) => new(new(null, row.obstacleID), row.localPosition);

    static Placed Place(BuildInfoData row) => new(new(row.buildName), row.localPosition);

    static PoolKey[] CarriedBy(ObstacleComponentFieldInfoData[]?[] plans) =>
        [.. from plan in plans from row in plan ?? [] where (SpawnType)row.spawnType == SpawnType.障碍物 && row.spawnID > 0 select new PoolKey(null, row.spawnID)];
}
