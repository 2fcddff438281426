namespace Scamper.Game;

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
}
