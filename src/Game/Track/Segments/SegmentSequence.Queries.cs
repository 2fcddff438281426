namespace Scamper.Game.Track;

/// <summary>Looks along a track that begins at the origin and faces forward. Each search starts the walk along the segment anew.</summary>
public sealed partial class SegmentSequence
{
    /// <summary>The chunk under a position, or none and -1.</summary>
    public TrackChunk? FindClosestTrackChunk(Vector3 position, out int chunkNumber, int trackId)
    {
        TrackChunk? best = null;
        var bestDistance = float.PositiveInfinity;
        var number = 0;
        chunkNumber = -1;
        foreach (var chunk in LaidChunks(trackId))
        {
            if (!chunk.IsValid())
            {
                chunkNumber = -1;
                return null;
            }
            if (chunk.IsPointInside(position, out var hit))
            {
                var distance = Vector3.DistanceSquared(position, hit.waypoint.position);
                if (distance < bestDistance)
                {
                    best = chunk;
                    bestDistance = distance;
                    chunkNumber = number;
                }
            }
            number++;
        }
        return best;
    }

    /// <summary>The first chunk that touches a box, or none and -1. A chunk that cannot be laid ends the search with its number.</summary>
    public TrackChunk? FindClosestTrackChunk(Bounds bounds, out int chunkNumber, int trackId)
    {
        chunkNumber = 0;
        foreach (var chunk in LaidChunks(trackId))
        {
            if (!chunk.IsValid()) return null;
            if (chunk.IntersectsBounds(bounds)) return chunk;
            chunkNumber++;
        }
        chunkNumber = -1;
        return null;
    }

    /// <summary>A chunk of a track by its number, placed and interpolated.</summary>
    public TrackChunk? GetTrackChunkByNumber(int chunkNumber, int trackId) => GetTrackChunkByNumber(chunkNumber, true, trackId);

    /// <param name="initWaypoints">Whether a chunk with too few waypoints gives none. Otherwise it is returned as it is.</param>
    public TrackChunk? GetTrackChunkByNumber(int chunkNumber, bool initWaypoints, int trackId) =>
        LaidChunks(trackId).ElementAtOrDefault(chunkNumber) is { } chunk && (!initWaypoints || chunk.IsValid()) ? chunk : null;

    /// <summary>The number of a stored chunk, or -1.</summary>
    public int GetFirstTrackChunkNumber(TrackChunk trackChunk, int trackId) => Array.IndexOf(chunks![trackId], trackChunk);

    public int GetMaxChunkNumber(int trackId) => chunks![trackId].Length;

    /// <summary>Copies of the chunks of a track, each laid after the one before. One with too few waypoints is the last.</summary>
    IEnumerable<TrackChunk> LaidChunks(int trackId)
    {
        Init(0);
        for (TrackChunk? last = null; HasNextChunk(trackId) && last?.IsValid() != false;)
        {
            var chunk = GetNextChunk(trackId);
            if (chunk.IsValid())
            {
                chunk.InitPosition(last);
                chunk.Init(isForceVerticalY);
            }
            yield return last = chunk;
        }
    }
}
