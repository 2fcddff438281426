using Scamper.Game.Track;

namespace Scamper.Studio.Maps;

/// <summary>Turns the headings of a map into the chunks that all roads are made of.</summary>
public static class RoadShape
{
    /// <summary>Half the road: three lanes and a little more.</summary>
    public const float HalfWidth = 24;

    /// <summary>The height of a cave's walls.</summary>
    public const float WallHeight = 60;

    /// <summary>A curve through two waypoints is round up to about this many degrees.</summary>
    const float MostTurn = 30;

    public static SegmentSequence Segment(RoadMap map) => new()
    {
        chunks = SideRoad.Of(map) is { } side
            ? [[.. Runs(map).Select(Chunk).Select(WithSolidVerge)], [Chunk(side, map.PoseAt(0).Position)]]
            : [[.. Runs(map).Select(Chunk)]],
        obstacles = [],
        builds = [],
        isForceVerticalY = SideRoad.Of(map) is null,
    };

    /// <summary>The stretches that one chunk can hold, since nothing but their way differs.</summary>
    public static IEnumerable<List<Stretch>> Runs(RoadMap map)
    {
        List<Stretch> run = [];
        foreach (var stretch in map.Stretches.Where(stretch => stretch.Rows.Count > 0))
        {
            // A chunk that turns too far paints its road red.
            if (run.Count > 0 && (run[0].Surface != stretch.Surface || run[0].Land != stretch.Land
                || run.Sum(each => each.Turn) + stretch.Turn is < -70 or > 70))
            {
                yield return run;
                run = [];
            }
            run.Add(stretch);
        }
        if (run.Count > 0) yield return run;
    }

    static TrackChunk Chunk(List<Stretch> run)
    {
        var place = new RoadPose(Vector3.Zero, 0);
        List<TrackWaypoint> waypoints = [Waypoint(place, 0)];
        foreach (var stretch in run)
        {
            for (var i = 1; i <= Spans(stretch); i++)
            {
                var share = (float)i / Spans(stretch);
                waypoints.Add(Waypoint(place.After(stretch, share), stretch.Rise / stretch.Length * 6 * share * (1 - share)));
            }
            place = place.After(stretch, 1);
        }
        var (land, surface) = (run[0].Terrain, RoadWords.Surfaces[run[0].Surface].Type);
        var isPipes = surface == TrackMaterialType.钢管;
        return new()
        {
            trackType = surface,
            waypoints = [.. waypoints],
            waypointInterpolatorType = WaypointInterpolatorType.三次插值样条曲线,
            useSpline = isPipes,
            trackMeshGenerator = isPipes ? Pipes() : land.HasFloor ? new TrackMeshGeneratorDefault() : new TrackMeshGeneratorEmpty(),
            roadShoulderMeshGenerator = land.HasVerge ? new RoadShoulderMeshGeneratorDefult() : null,
            sidewallMeshGenerator = land.Walls(),
            extraSidewallMeshGenerator = land.Hall?.Invoke(),
            waypointModifier = land.IsDark ? new WaypointModifierCaveLighting { lightsDistance = 40, noLightColor = new(190, 190, 205) } : null,
        };
    }

    /// <summary>Gives the verge a collider, since the second road runs over it.</summary>
    static TrackChunk WithSolidVerge(TrackChunk chunk)
    {
        if (chunk.roadShoulderMeshGenerator is RoadShoulderMeshGeneratorDefult verge) verge.needMeshCollider = true;
        return chunk;
    }

    static TrackChunk Chunk(SideRoad road, Vector3 start) => new()
    {
        trackType = RoadWords.Surfaces[road.Stretches[0].Surface].Type,
        waypoints = [.. from distance in road.Places()
                        let place = road.PoseAt(distance)
                        select Waypoint(place with { Position = place.Position - start }, 0, road.LeanAt(distance))],
        trackMeshGenerator = new TrackMeshGeneratorDefault(),
    };

    /// <summary>One for each lane, with a collar where it begins and where it ends.</summary>
    static TrackMeshGeneratorDefault3D Pipes() => new()
    {
        trackDis = ObstaclePlans.LaneWidth, trackWidth = 5, trisCount = 8,
        showLeftTrack = true, showCenterTrack = true, showRightTrack = true,
        showLeftTrackStartPipeHead = true, showCenterTrackStartPipeHead = true, showRightTrackStartPipeHead = true,
        showLeftTrackEndPipeHead = true, showCenterTrackEndPipeHead = true, showRightTrackEndPipeHead = true,
    };

    /// <summary>How many curves a stretch is made of.</summary>
    public static int Spans(Stretch stretch) => Math.Max(1, (int)MathF.Ceiling(MathF.Abs(stretch.Turn) / MostTurn));

    static TrackWaypoint Waypoint(RoadPose place, float slope, float lean = 0) => new()
    {
        position = place.Position,
        rotation = Maths.Look(place.Heading + Maths.Up * slope) * Maths.Euler(0, 0, lean),
        halfWidth = HalfWidth,
        height = WallHeight,
        leftSegment = new(2 - HalfWidth, 0),
        rightSegment = new(HalfWidth - 2, 0),
    };
}
