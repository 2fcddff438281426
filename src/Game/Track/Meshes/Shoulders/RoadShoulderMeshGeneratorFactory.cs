/*
 * Pairs each kind of shoulder with a name and a delegate that makes a new generator, behind one
 * shared instance.
 */
using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public sealed class RoadShoulderMeshGeneratorFactory() : KindFactory<RoadShoulderMeshGenerator, RoadShoulderMeshGeneratorType>(
    (RoadShoulderMeshGeneratorType.None, "无", () => new()),
    (RoadShoulderMeshGeneratorType.Default, "默认", () => new RoadShoulderMeshGeneratorDefult()))
{
    public static RoadShoulderMeshGeneratorFactory Instance { get; } = new();
}
