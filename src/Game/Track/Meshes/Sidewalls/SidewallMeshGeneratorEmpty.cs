namespace Scamper.Game.Track;

/// <summary>A side wall that an author has chosen to be empty.</summary>
public sealed class SidewallMeshGeneratorEmpty() : SidewallMeshGenerator(SidewallMeshGeneratorType.Empty);
