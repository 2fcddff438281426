namespace Scamper.Game.Track;

/// <summary>Where a position lies on a chunk that has been interpolated and placed.</summary>
public sealed partial class TrackChunk
{
    public bool IsPointInside(Vector3 worldPos) => IsPointInside(worldPos, out _, false);

    /// <summary>Whether a position lies beside the chunk's path, however far to the side. Just before its start counts as well.</summary>
    public bool IsPointInside(Vector3 worldPos, out TrackChunkHitInfo hitInfo, bool fillHitInfo = true)
    {
        hitInfo = default;
        var localPos = TransformGlobalPositionToLocal(worldPos);
        for (var i = 0; i + 1 < waypoints!.Length; i++)
        {
            ref readonly var from = ref waypoints[i];
            ref readonly var to = ref waypoints[i + 1];
            if (HasPassed(from.position, to.position) && HasPassed(from.positionLeft, to.positionLeft)
                && HasPassed(from.positionRight, to.positionRight)) continue;
            var waypoint = WaypointInterpolator.Interpolate(interpolatedWaypoints, localPos, out var lastT, from.interpolatedStartAt);
            if (lastT > 1 || (i == 0 && lastT < -1)) return false;
            if (fillHitInfo) hitInfo = FillHitInfo(waypoint, localPos);
            return true;
        }
        return false;

        // Negated, so that a stretch of no length, whose parameter is NaN, counts as passed.
        bool HasPassed(Vector3 a, Vector3 b) => !(RoadSystemMathUtils.ProjectPointToLineSegmentIgnoringYAndReturnT(a, b, localPos) <= 1);
    }

    /// <summary>The track point at a distance from the chunk's start.</summary>
    public TrackChunkHitInfo CalculateHitInfo(float distanceAbsolute)
    {
        var waypoint = WaypointInterpolator.InterpolateFromTrackDistance(interpolatedWaypoints, distanceAbsolute / Length());
        return FillHitInfo(waypoint, waypoint.position);
    }

    /// <summary>The track point under a position, whether it is inside the chunk or not.</summary>
    public TrackChunkHitInfo CalculateHitInfo(Vector3 worldPos)
    {
        var localPos = TransformGlobalPositionToLocal(worldPos);
        return FillHitInfo(WaypointInterpolator.Interpolate(interpolatedWaypoints, localPos), localPos);
    }

    public TrackChunkHitInfo FillHitInfo(TrackWaypoint waypoint, Vector3 localPos)
    {
        var aside = RoadSystemMathUtils.PointPlaneDistance(localPos, waypoint.tangent, waypoint.position);
        waypoint.GetTrackPositionAndNormal(aside, out var point, out var normal);
        var above = RoadSystemMathUtils.PointPlaneDistance(localPos, waypoint.normal, point);
        var hitInfo = new TrackChunkHitInfo
        {
            chunk = this,
            waypoint = waypoint,
            hitPoint = point,
            hitNormal = normal,
            hitForward = waypoint.forward,
            hitDistance = above,
            pathTangetDistance = aside,
            pathPlaneDistance = above,
            pathDistanceAbsolute = absoluteDistance + waypoint.trackDistanceAbsolute,
        };
        hitInfo.Transform(position, rotation);
        return hitInfo;
    }

    /// <summary>Only the centre of the box follows the chunk's rotation.</summary>
    public bool IntersectsBounds(Bounds worldBounds)
    {
        var centre = TransformGlobalPositionToLocal(worldBounds.Centre);
        return bounds.Touches(new(centre - worldBounds.Half, centre + worldBounds.Half));
    }

    /// <summary>The distance to the nearer end of the chunk, as seen from above.</summary>
    public float GetMinDistanceToPosition(Vector3 pos)
    {
        var localPos = TransformGlobalPositionToLocal(pos);
        return MathF.Min(LevelDistance(localPos, FirstWaypoint().position), LevelDistance(localPos, LastWaypoint().position));
    }

    /// <summary>The distance to the farthest point of the chunk's end, as seen from above.</summary>
    public float GetLastWaypointDistanceToPosition(Vector3 pos)
    {
        var localPos = TransformGlobalPositionToLocal(pos);
        var end = LastWaypoint();
        var toEdge = MathF.Max(LevelDistance(localPos, end.positionLeft), LevelDistance(localPos, end.positionRight));
        return MathF.Max(LevelDistance(localPos, end.position), toEdge);
    }

    static float LevelDistance(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Z - b.Z).Length();
}
