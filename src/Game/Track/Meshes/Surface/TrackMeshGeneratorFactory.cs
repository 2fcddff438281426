/*
 * Gives KindFactory a table with a label and a constructor call for each surface type. Each call
 * makes a new object, which matters because a generator holds its own collider builder and
 * settings.
 */
using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public sealed class TrackMeshGeneratorFactory() : KindFactory<TrackMeshGenerator, TrackMeshGeneratorType>(
    (TrackMeshGeneratorType.None, "无", () => new()),
    (TrackMeshGeneratorType.Default, "默认", () => new TrackMeshGeneratorDefault()),
    (TrackMeshGeneratorType.Default3D, "默认3D", () => new TrackMeshGeneratorDefault3D()),
    (TrackMeshGeneratorType.Water, "水", () => new TrackMeshGeneratorWater()),
    (TrackMeshGeneratorType.Empty, "空", () => new TrackMeshGeneratorEmpty()))
{
    public static TrackMeshGeneratorFactory Instance { get; } = new();
}
