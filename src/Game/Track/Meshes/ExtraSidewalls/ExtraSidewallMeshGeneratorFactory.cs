/*
 * Pairs each kind of extra side wall with a name and a delegate that makes a new generator, behind
 * one shared instance.
 */
using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public sealed class ExtraSidewallMeshGeneratorFactory() : KindFactory<ExtraSidewallMeshGenerator, ExtraSidewallMeshGeneratorType>(
    (ExtraSidewallMeshGeneratorType.None, "无", () => new()),
    (ExtraSidewallMeshGeneratorType.BigCave, "大洞穴", () => new ExtraSidewallMeshGeneratorBigCave()))
{
    public static ExtraSidewallMeshGeneratorFactory Instance { get; } = new();
}
