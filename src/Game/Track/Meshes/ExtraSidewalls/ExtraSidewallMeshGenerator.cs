namespace Scamper.Game.Track;

public enum ExtraSidewallMeshGeneratorType { None = 0, BigCave = 1 }

/// <summary>A second, larger enclosure around a chunk. This base class generates nothing.</summary>
public class ExtraSidewallMeshGenerator(ExtraSidewallMeshGeneratorType type = default)
    : MeshGenerator<ExtraSidewallMeshGenerator, ExtraSidewallMeshGeneratorType>(type)
{
    protected override ExtraSidewallMeshGenerator? Of(TrackChunk chunk) => chunk.extraSidewallMeshGenerator;
}
