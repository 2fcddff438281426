/*
 * Records which segment, chunk number, item set and flip state a chunk came from, for log text or
 * as a compact joined key.
 */
namespace Scamper.Game.Track;

/// <summary>Where a chunk came from.</summary>
public readonly record struct TrackChunkDebugInfo(string segmentId, int chunkNumber = 0, int itemSetNumber = 0, bool flipped = false)
{
    public override string ToString() => $"Segment ID: {segmentId} Chunk Number: {chunkNumber} Item Set Number: {itemSetNumber} Flipped: {flipped}";

    public string GetUniqueId() => $"{segmentId}-{chunkNumber}-{itemSetNumber}-{flipped}";
}
