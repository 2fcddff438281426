/*
 * Holds one position as serializable level data, with the factory for it.
 */
using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public struct TrackChunkStartPosition : IDataSerializable
{
    public Vector3 position;
}

public sealed class TrackChunkStartPositionFactory : DefaultDataSerializableFactory<TrackChunkStartPosition>;
