namespace Scamper.Game;

public sealed class SidewallMeshGeneratorFactory() : KindFactory<SidewallMeshGenerator, SidewallMeshGeneratorType>(
    (SidewallMeshGeneratorType.None, "无", () => new()))
{
    public static SidewallMeshGeneratorFactory Instance { get; } = new();
}
