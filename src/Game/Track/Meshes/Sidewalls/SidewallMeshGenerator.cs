namespace Scamper.Game;

public enum SidewallMeshGeneratorType { None = 0, Wall = 1, Cave = 2, Empty = 3, Hill = 4 }

/// <summary>What lies beyond the shoulders on both sides. This kind is nothing.</summary>
public class SidewallMeshGenerator(SidewallMeshGeneratorType type = default)
    : MeshGenerator<SidewallMeshGenerator, SidewallMeshGeneratorType>(type)
{
    protected override SidewallMeshGenerator? Of(TrackChunk chunk) => chunk.sidewallMeshGenerator;
}
