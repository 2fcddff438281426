using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>Small segments for tests: flat tracks, 24 units to each side of their middle.</summary>
static class Pieces
{
    public static SegmentSequence Road(params TrackChunk[] track) => Tracks(track);

    public static SegmentSequence Tracks(params TrackChunk[][] tracks) => new() { chunks = tracks, isForceVerticalY = true };

    /// <summary>A stretch that turns to the right by some degrees and climbs, and begins and ends level.</summary>
    public static TrackChunk Way(float length, float turn = 0, float rise = 0, bool useSpline = false)
    {
        const int Spans = 4;
        var waypoints = new TrackWaypoint[turn == 0 && rise == 0 ? 2 : Spans + 1];
        for (var i = 0; i < waypoints.Length; i++)
        {
            var share = i / (waypoints.Length - 1f);
            var (sin, cos) = MathF.SinCos(turn * share * Maths.Radians);
            var place = turn == 0 ? new Vector3(0, 0, length * share) : new Vector3(1 - cos, 0, sin) * (length / (turn * Maths.Radians));
            place.Y = rise * share * share * (3 - 2 * share);
            waypoints[i] = At(place, Maths.Look(new(sin, rise / length * 6 * share * (1 - share), cos)));
        }
        return new() { waypoints = waypoints, useSpline = useSpline, trackMeshGenerator = new TrackMeshGeneratorDefault() };
    }

    public static TrackWaypoint At(Vector3 position, Quaternion rotation, float halfWidth = 24) => new()
    {
        position = position, rotation = rotation, halfWidth = halfWidth, leftSegment = new(2 - halfWidth, 0), rightSegment = new(halfWidth - 2, 0),
    };
}
