namespace Scamper.Game;

public enum TrackMeshGeneratorType { None = 0, Default = 1, Default3D = 2, Empty = 3, Water = 4 }

/// <summary>The running surface of a chunk. This kind leaves a hole.</summary>
public class TrackMeshGenerator(TrackMeshGeneratorType type = default)
    : MeshGenerator<TrackMeshGenerator, TrackMeshGeneratorType>(type)
{
    protected override TrackMeshGenerator? Of(TrackChunk chunk) => chunk.trackMeshGenerator;
}
