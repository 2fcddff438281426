namespace Scamper.Game;

public sealed class ExtraSidewallMeshGeneratorFactory() : KindFactory<ExtraSidewallMeshGenerator, ExtraSidewallMeshGeneratorType>(
    (ExtraSidewallMeshGeneratorType.None, "无", () => new()))
{
    public static ExtraSidewallMeshGeneratorFactory Instance { get; } = new();
}
