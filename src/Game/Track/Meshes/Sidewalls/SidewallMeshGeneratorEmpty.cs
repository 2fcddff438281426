namespace Scamper.Game.Track;

/// <summary>Nothing, by an author's choice.</summary>
public sealed class SidewallMeshGeneratorEmpty() : SidewallMeshGenerator(SidewallMeshGeneratorType.Empty);
