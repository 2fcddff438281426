namespace Scamper.Game.Track;

/// <summary>The curve that joins the control waypoints of a chunk. Segment files name it.</summary>
public enum WaypointInterpolatorType
{
    三次插值样条曲线 = 0,
    直线 = 1,
    贝塞尔曲线 = 2,
    圆弧曲线 = 3,
}

/// <summary>Turns the few control waypoints of a chunk into a dense path with a point for each cross-section of its meshes.</summary>
public abstract class WaypointInterpolator(WaypointInterpolatorType type)
{
    public WaypointInterpolatorType type { get; } = type;

    /// <summary>The dense path. The control waypoints learn where their stretch of it begins, and the last one how long it is.</summary>
    /// <param name="waypoints">The control waypoints.</param>
    /// <param name="resolution">The distance between two points of the path.</param>
    /// <param name="isForceY">The road does not bank.</param>
    public abstract TrackWaypoint[] Generate(TrackWaypoint[] waypoints, int resolution, bool isForceY);

    /// <summary>Gives every point its share of the whole length.</summary>
    public static void NormalizeTrackDistance(float distanceAbsolute, TrackWaypoint[] waypoints, TrackWaypoint[] interpolatedWaypoints)
    {
        if (distanceAbsolute <= 0 || waypoints.Length < 2 || interpolatedWaypoints.Length < 2) return;
        foreach (var list in (ReadOnlySpan<TrackWaypoint[]>)[interpolatedWaypoints, waypoints])
        {
            foreach (ref var waypoint in list.AsSpan()) waypoint.trackDistanceNormalized = waypoint.trackDistanceAbsolute / distanceAbsolute;
            list[0].trackDistanceNormalized = 0;
            list[0].trackDistanceAbsolute = 0;
            list[^1].trackDistanceNormalized = 1;
            list[^1].trackDistanceAbsolute = distanceAbsolute;
        }
    }

    /// <summary>The point of a dense path beside a position, as seen from above; the first stretch that the position has not passed counts.</summary>
    /// <param name="waypoints">The dense path.</param>
    /// <param name="pos">The position.</param>
    /// <param name="lastT">Where on that stretch the position lies: below 0 before it, above 1 past the end of the path.</param>
    /// <param name="startAtIndex">Where to begin the search.</param>
    public static TrackWaypoint Interpolate(TrackWaypoint[] waypoints, Vector3 pos, out float lastT, int startAtIndex)
    {
        lastT = 0;
        for (var i = startAtIndex; i + 1 < waypoints.Length; i++)
        {
            ref readonly var from = ref waypoints[i];
            ref readonly var to = ref waypoints[i + 1];
            lastT = RoadSystemMathUtils.ProjectPointToLineSegmentIgnoringYAndReturnT(from.position, to.position, pos);
            // Two points in one place have no stretch between them.
            if (float.IsNaN(lastT)) lastT = i + 2 < waypoints.Length ? float.PositiveInfinity : 0;
            if (lastT <= 1 || i + 2 == waypoints.Length) return Between(from, to, lastT);
        }
        return default;
    }

    public static TrackWaypoint Interpolate(TrackWaypoint[] waypoints, Vector3 pos) => Interpolate(waypoints, pos, out _, 0);

    /// <summary>The point of a dense path at a share of its length.</summary>
    public static TrackWaypoint InterpolateFromTrackDistance(TrackWaypoint[] waypoints, float trackDistance)
    {
        trackDistance = Math.Clamp(trackDistance, 0, 1);
        for (var i = 0; i + 1 < waypoints.Length; i++)
        {
            float from = waypoints[i].trackDistanceNormalized, to = waypoints[i + 1].trackDistanceNormalized;
            if (from <= trackDistance && trackDistance <= to)
                return Between(waypoints[i], waypoints[i + 1], to > from ? (trackDistance - from) / (to - from) : 0);
        }
        return default;
    }

    /// <summary>The cross-section between two waypoints, without position or rotation.</summary>
    protected static TrackWaypoint Profile(in TrackWaypoint from, in TrackWaypoint to, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return default(TrackWaypoint) with
        {
            halfWidth = RoadSystemMathUtils.Lerp(from.halfWidth, to.halfWidth, t),
            height = RoadSystemMathUtils.Lerp(from.height, to.height, t),
            leftSegment = RoadSystemMathUtils.Lerp(from.leftSegment, to.leftSegment, t),
            rightSegment = RoadSystemMathUtils.Lerp(from.rightSegment, to.rightSegment, t),
            trackColor = RoadSystemMathUtils.Lerp(from.trackColor, to.trackColor, t),
            sidewallColor = RoadSystemMathUtils.Lerp(from.sidewallColor, to.sidewallColor, t),
            dontTrackCamera = from.dontTrackCamera || to.dontTrackCamera,
        };
    }

    protected static float AngleBetween(Vector3 a, Vector3 b) => MathF.Atan2(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b));

    /// <summary>Ends a path: its length is known, and its first and last points are those of the road itself.</summary>
    /// <exception cref="InvalidDataException">The length is not finite, as a damaged file can make it.</exception>
    protected static TrackWaypoint[] Finish(TrackWaypoint[] waypoints, TrackWaypoint[] path, in TrackWaypoint last)
    {
        var end = last;
        var length = path[^1].trackDistanceAbsolute;
        if (!float.IsFinite(length)) throw new InvalidDataException("The path of a road leads nowhere");
        NormalizeTrackDistance(length, waypoints, path);
        end.trackDistanceNormalized = path[^1].trackDistanceNormalized;
        end.trackDistanceAbsolute = length;
        path[0] = waypoints[0];
        path[^1] = end;
        return path;
    }

    static TrackWaypoint Between(in TrackWaypoint from, in TrackWaypoint to, float t) => Profile(from, to, t) with
    {
        position = Maths.Lerp(from.position, to.position, t),
        rotation = Maths.Lerp(from.rotation, to.rotation, t),
        trackDistanceNormalized = Maths.Lerp(from.trackDistanceNormalized, to.trackDistanceNormalized, t),
        trackDistanceAbsolute = Maths.Lerp(from.trackDistanceAbsolute, to.trackDistanceAbsolute, t),
    };
}
