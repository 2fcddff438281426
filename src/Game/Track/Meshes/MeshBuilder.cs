namespace Scamper.Game;

/// <summary>Collects the rows of a mesh of the road.</summary>
public sealed class MeshBuilder;
