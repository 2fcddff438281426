/*
 * Derives chunks from other chunks: plain copies, mirrored ones and straight ones. SegmentSequence
 * copies a stored chunk with CloneConfiguration and flips only the copy. The copy starts out with
 * the same waypoint array as its source, so Flip and MatchLastChunkLastWaypoint put a new array in
 * place instead of writing into the shared one.
 */
namespace Scamper.Game.Track;

public sealed partial class TrackChunk
{
    /// <summary>An unplaced copy.</summary>
    public TrackChunk CloneConfiguration() => new()
    {
        startPosition = startPosition,
        waypoints = waypoints,
        waypointInterpolatorType = waypointInterpolatorType,
        useSpline = useSpline,
        trackMeshGenerator = trackMeshGenerator,
        roadShoulderMeshGenerator = roadShoulderMeshGenerator,
        sidewallMeshGenerator = sidewallMeshGenerator,
        extraSidewallMeshGenerator = extraSidewallMeshGenerator,
        waypointModifier = waypointModifier,
        trackType = trackType,
        runType = runType,
        keepRoadID = keepRoadID,
        bounds = bounds,
    };

    /// <summary>Lets the chunk begin with the cross-section with which the last one ends.</summary>
    public void MatchLastChunkLastWaypoint(TrackChunk? lastChunk)
    {
        // Nothing changes if either chunk has no waypoints, or if the two cross-sections already
        // agree in all but place and heading.
        if (waypoints is not [var first, ..] || lastChunk?.waypoints is not [.., var last] || first.EqualsIgnoringPositionAndRotation(last)) return;
        waypoints = [last with { position = first.position, rotation = first.rotation }, .. waypoints.AsSpan(1)];
    }

    /// <summary>Mirrors the chunk: left becomes right.</summary>
    public void Flip()
    {
        startPosition.position.X *= -1;
        // Copied before the loop writes through references; otherwise the stored chunk would be
        // mirrored too. Null becomes an empty array.
        waypoints = [.. waypoints ?? []];
        foreach (ref var waypoint in waypoints.AsSpan())
        {
            waypoint.position.X *= -1;
            waypoint.rotation = MirrorRotation(waypoint.rotation);
            (waypoint.leftSegment, waypoint.rightSegment) = (Mirror(waypoint.rightSegment), Mirror(waypoint.leftSegment));
        }

        // Flip also swaps the corners, so that left stays left: X of -5 and 7 becomes -7 and 5.
        static Vector2 Mirror(Vector2 corner) => corner with { X = -corner.X };
    }

    /// <summary>
    /// Mirroring across X keeps a turn about X and reverses those about Y and Z: 30 degrees about Y
    /// becomes -30, while a slope stays.
    /// </summary>
    public static Quaternion MirrorRotation(Quaternion rotation) => new(rotation.X, -rotation.Y, -rotation.Z, rotation.W);

    /// <summary>A straight chunk that looks like the end of another one, or plain.</summary>
    public static TrackChunk GetStraightChunk(float len, TrackChunk? chunkCopyLookFrom)
    {
        var model = chunkCopyLookFrom ?? Plain();
        var end = model.LastWaypoint();
        // Takes only the size and corners from the model, not its place or heading, so the new
        // chunk runs straight along Z.
        var start = new TrackWaypoint
        {
            rotation = Quaternion.Identity,
            halfWidth = end.halfWidth,
            height = end.height,
            leftSegment = end.leftSegment,
            rightSegment = end.rightSegment,
        };
        return new()
        {
            waypoints = [start, start with { position = new(0, 0, len) }],
            waypointInterpolatorType = model.waypointInterpolatorType,
            trackMeshGenerator = model.trackMeshGenerator,
            roadShoulderMeshGenerator = model.roadShoulderMeshGenerator,
            sidewallMeshGenerator = model.sidewallMeshGenerator,
        };
    }

    /// <summary>
    /// One waypoint is enough, as GetStraightChunk reads only the last one.
    /// </summary>
    static TrackChunk Plain() => new()
    {
        waypoints = [new() { halfWidth = 17, height = 17, leftSegment = new(-5, -2), rightSegment = new(5, -2) }],
        trackMeshGenerator = TrackMeshGeneratorFactory.Instance.GetGenerator(TrackMeshGeneratorType.Default),
        roadShoulderMeshGenerator = RoadShoulderMeshGeneratorFactory.Instance.GetGenerator(RoadShoulderMeshGeneratorType.Default),
        sidewallMeshGenerator = SidewallMeshGeneratorFactory.Instance.GetGenerator(SidewallMeshGeneratorType.Wall),
    };
}
