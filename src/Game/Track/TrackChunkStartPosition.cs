namespace Scamper.Game;

public struct TrackChunkStartPosition : IDataSerializable
{
    public Vector3 position;
}

public sealed class TrackChunkStartPositionFactory : DefaultDataSerializableFactory<TrackChunkStartPosition>;
