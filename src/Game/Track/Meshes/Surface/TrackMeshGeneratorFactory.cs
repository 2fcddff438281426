namespace Scamper.Game;

public sealed class TrackMeshGeneratorFactory() : KindFactory<TrackMeshGenerator, TrackMeshGeneratorType>(
    (TrackMeshGeneratorType.None, "无", () => new()))
{
    public static TrackMeshGeneratorFactory Instance { get; } = new();
}
