namespace Scamper.Game;

public sealed class RoadShoulderMeshGeneratorFactory() : KindFactory<RoadShoulderMeshGenerator, RoadShoulderMeshGeneratorType>(
    (RoadShoulderMeshGeneratorType.None, "无", () => new()))
{
    public static RoadShoulderMeshGeneratorFactory Instance { get; } = new();
}
