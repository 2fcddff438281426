namespace Scamper.Game.Track;

/// <summary>A corner of the road's meshes.</summary>
public readonly record struct MeshVertex(Vector3 Position, Colour32 Colour = default, Vector2 Uv = default);
