namespace Scamper.Game.Track;

/// <summary>Where a position lies on a chunk of the road. Points and directions are in the world.</summary>
public struct TrackChunkHitInfo
{
    public bool hitPlatform;

    /// <summary>The point of the cross-section under the position.</summary>
    public Vector3 hitPoint, hitNormal, hitForward;

    /// <summary>The height above the road.</summary>
    public float hitDistance;

    public TrackChunk? chunk;
    public TrackWaypoint waypoint;

    /// <summary>The distance to the right of the road's centre.</summary>
    public float pathTangetDistance;

    public float pathPlaneDistance;

    /// <summary>The distance along the whole track.</summary>
    public float pathDistanceAbsolute;

    /// <summary>Forgets the hit, but not the waypoint and the distance along the track.</summary>
    public void Clear() => this = new() { waypoint = waypoint, pathDistanceAbsolute = pathDistanceAbsolute };

    public void Transform(Vector3 tPosition, Quaternion tRotation)
    {
        waypoint.Transform(tPosition, tRotation);
        hitPoint = tRotation.Turn(hitPoint) + tPosition;
        hitNormal = tRotation.Turn(hitNormal);
        hitForward = tRotation.Turn(hitForward);
    }
}
