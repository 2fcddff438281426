using Scamper.Game.Track;

namespace Scamper.Game.MapFlow;

/// <summary>A chunk of a track: the number of its first node, and the kind of running on it.</summary>
public readonly record struct TrackChunkInfo(int id, TrackChunk.TypeRun runType);
