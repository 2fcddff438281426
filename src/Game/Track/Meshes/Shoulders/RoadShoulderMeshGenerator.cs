namespace Scamper.Game.Track;

public enum RoadShoulderMeshGeneratorType { None = 0, Default = 1 }

/// <summary>The strips beside the running surface. This kind has none.</summary>
public class RoadShoulderMeshGenerator(RoadShoulderMeshGeneratorType type = default)
    : MeshGenerator<RoadShoulderMeshGenerator, RoadShoulderMeshGeneratorType>(type)
{
    protected override RoadShoulderMeshGenerator? Of(TrackChunk chunk) => chunk.roadShoulderMeshGenerator;
}
