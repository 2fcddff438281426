namespace Scamper.Studio;

/// <summary>Triangles in the making. Seen from outside they run clockwise.</summary>
public sealed class MeshData
{
    public readonly List<Vector3> Positions = [], Normals = [], Colours = [];
    public readonly List<int> Triangles = [];

    public int TriangleCount => Triangles.Count / 3;

    public void Add(MeshData other)
    {
        var first = Positions.Count;
        Positions.AddRange(other.Positions);
        Normals.AddRange(other.Normals);
        Colours.AddRange(other.Colours);
        Triangles.AddRange(other.Triangles.Select(i => i + first));
    }
}
