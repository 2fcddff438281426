namespace Scamper.Engine;

/// <summary>The unit quad of all billboards: from -1 to 1 along x and y, facing -z.</summary>
internal static class Quad
{
    public static readonly Mesh Mesh = Make();

    static Mesh Make()
    {
        var mesh = new Mesh { Name = "quad" };
        mesh.Positions.AddRange([new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)]);
        mesh.Uvs.AddRange([new(0, 0), new(0, 1), new(1, 1), new(1, 0)]);
        mesh.AddTriangles([0, 1, 2, 0, 2, 3]);
        mesh.RecalculateNormals();
        mesh.Changed();
        return mesh;
    }
}
