namespace Scamper.Game.Track;

/// <summary>Collects the rows of a mesh of the road. Each row runs across the road from left to right, as seen from the visible
/// side, and is joined to the row before it.</summary>
public sealed class MeshBuilder
{
    public enum TriangleOrder { Clockwise = 0, Counterclockwise = 1 }

    Mesh mesh = new();
    MeshStrip kind;
    bool joins;

    public bool IsEmpty() => mesh.Positions.Count == 0;

    /// <summary>Begins a build that refills a mesh.</summary>
    public void ReuseMesh(Mesh mesh)
    {
        this.mesh = mesh;
        mesh.Clear();
    }

    /// <summary>Hands out the mesh, and begins another one.</summary>
    public Mesh GetMesh()
    {
        var built = mesh;
        mesh = new();
        built.RecalculateNormals();
        built.Changed();
        return built;
    }

    /// <summary>Begins a strip: its first row is joined to nothing.</summary>
    public void Start(MeshStrip kind = MeshStrip.Whole)
    {
        this.kind = kind;
        joins = false;
    }

    /// <summary>Adds a row to the strip. All rows of a strip are equally long.</summary>
    public void Add(params ReadOnlySpan<MeshVertex> row)
    {
        int first = Append(row), last = first - row.Length;
        for (var i = 0; joins && i < row.Length - 1; i++)
            if (i != 1 || kind != MeshStrip.TwoBands)
                mesh.AddTriangles([last + i + 1, last + i, first + i, first + i, first + i + 1, last + i + 1]);
        joins = true;
    }

    /// <summary>Adds four corners that are joined to nothing else.</summary>
    public void AddQuadNCT(MeshVertex p1, MeshVertex p2, MeshVertex p3, MeshVertex p4, TriangleOrder order)
    {
        var b = Append([p1, p2, p3, p4]);
        mesh.AddTriangles(order == TriangleOrder.Clockwise ? [b, b + 1, b + 2, b + 2, b + 3, b] : [b + 2, b + 1, b, b, b + 3, b + 2]);
    }

    int Append(ReadOnlySpan<MeshVertex> vertices)
    {
        var first = mesh.Positions.Count;
        foreach (var (position, colour, uv) in vertices)
        {
            mesh.Positions.Add(position);
            if (kind == MeshStrip.Unseen) continue;
            mesh.Colours.Add(colour);
            mesh.Uvs.Add(uv);
        }
        return first;
    }
}
