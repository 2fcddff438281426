namespace Scamper.Studio;

/// <summary>A mesh that is being built. Seen from outside, its triangles run clockwise.</summary>
public sealed class MeshData
{
    public readonly List<Vector3> Positions = [], Normals = [], Colours = [];
    public readonly List<int> Triangles = [];

    /// <summary>Places in a picture, for a mesh that wears one.</summary>
    public readonly List<Vector2> Uvs = [];

    public int TriangleCount => Triangles.Count / 3;

    /// <param name="uv">Either every vertex of a mesh has one, or none has.</param>
    public void AddVertex(Vector3 position, Vector3 normal, Vector3 colour, Vector2? uv = null)
    {
        Positions.Add(position);
        Normals.Add(normal);
        Colours.Add(colour);
        if (uv is { } place) Uvs.Add(place);
    }

    /// <summary>Adds a flat convex face whose corners run clockwise. Without a normal it is lit as it lies.</summary>
    public void AddFace(Vector3 colour, Vector3? normal, params ReadOnlySpan<Vector3> corners)
    {
        var first = Positions.Count;
        var facing = Vector3.Cross(corners[2] - corners[0], corners[^1] - corners[1]).Normalized();
        if (facing == Vector3.Zero) return;
        foreach (var corner in corners) AddVertex(corner, normal ?? facing, colour);
        for (var i = 2; i < corners.Length; i++) Triangles.AddRange([first, first + i - 1, first + i]);
    }

    public void Add(MeshData other)
    {
        var first = Positions.Count;
        Positions.AddRange(other.Positions);
        Normals.AddRange(other.Normals);
        Colours.AddRange(other.Colours);
        Uvs.AddRange(other.Uvs);
        Triangles.AddRange(other.Triangles.Select(i => i + first));
    }

    /// <summary>Adds another mesh, moved and turned.</summary>
    public void Add(MeshData other, in Matrix4x4 place)
    {
        var first = Positions.Count;
        Add(other);
        for (var i = first; i < Positions.Count; i++)
        {
            Positions[i] = Vector3.Transform(Positions[i], place);
            Normals[i] = Vector3.TransformNormal(Normals[i], place).Normalized();
        }
    }

    /// <summary>Adds a mesh of the game in its place.</summary>
    public void Add(Mesh other, in Matrix4x4 place)
    {
        var first = Positions.Count;
        foreach (var position in other.Positions) Positions.Add(Vector3.Transform(position, place));
        foreach (var normal in other.Normals) Normals.Add(Vector3.TransformNormal(normal, place).Normalized());
        Colours.AddRange(other.Colours.Select(colour => new Vector3(colour.R, colour.G, colour.B) / 255));
        Uvs.AddRange(other.Uvs);
        Triangles.AddRange(other.Triangles.Select(i => i + first));
    }
}
