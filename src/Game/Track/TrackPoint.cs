namespace Scamper.Game.Track;

/// <summary>A cross-section of the road as points in the space of its chunk: what meshes are made of.</summary>
public struct TrackPoint(in TrackWaypoint waypoint)
{
    /// <summary>The edges of the road.</summary>
    public Vector3 left = waypoint.positionLeft, right = waypoint.positionRight;

    public Vector3 normal = waypoint.normal, tangent = waypoint.tangent;

    /// <summary>The corners of the running surface.</summary>
    public Vector3 leftSegment = waypoint.positionSegmentLeft, rightSegment = waypoint.positionSegmentRight;

    public float height = waypoint.height;
    public Colour32 trackColor = waypoint.trackColor, sidewallColor = waypoint.sidewallColor;

    public readonly Vector3 position => left + (right - left) * 0.5f;
    public readonly float width => (right - left).Length();

    /// <summary>Points back along the road.</summary>
    public readonly Vector3 forward => Vector3.Cross(normal, tangent);

    /// <summary>A point beside an edge: so far away from the road, and so far above the edge.</summary>
    public readonly Vector3 Beside(Vector2 offset, bool onLeft) => (onLeft ? left - tangent * offset.X : right + tangent * offset.X) + normal * offset.Y;

    /// <summary>The way up a slope beside the road, of a length and an angle in degrees: away from the road, and up.</summary>
    public static Vector2 Slope(float length, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.Radians);
        return new Vector2(cos, sin) * length;
    }
}
