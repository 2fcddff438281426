/*
 * Pairs each of the five side wall kinds with a name and a delegate that makes a new generator,
 * behind one shared instance; a new kind needs its own entry here to be offered.
 */
using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public sealed class SidewallMeshGeneratorFactory() : KindFactory<SidewallMeshGenerator, SidewallMeshGeneratorType>(
    (SidewallMeshGeneratorType.None, "无", () => new()),
    (SidewallMeshGeneratorType.Cave, "洞穴", () => new SidewallMeshGeneratorCave()),
    (SidewallMeshGeneratorType.Wall, "墙壁", () => new SidewallMeshGeneratorWall()),
    (SidewallMeshGeneratorType.Empty, "空", () => new SidewallMeshGeneratorEmpty()),
    (SidewallMeshGeneratorType.Hill, "山坡", () => new SidewallMeshGeneratorHill()))
{
    public static SidewallMeshGeneratorFactory Instance { get; } = new();
}
