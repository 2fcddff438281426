using Scamper.Game.Track;

namespace Scamper.Game.MapFlow;

/// <summary>A chunk of a track: the number of its first node, and what is done there.</summary>
public readonly record struct TrackChunkInfo(int id, TrackChunk.TypeRun runType);
