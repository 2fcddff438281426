namespace Scamper.Studio;

/// <summary>Makes the triangles of a figure, part by part, with normals, colours and the shade that its shapes cast on each other.</summary>
public static class Sculptor
{
    /// <summary>The mesh of each part that has clay, with no more triangles altogether than the budget.</summary>
    public static Dictionary<Part, MeshData> Mesh(Figure figure, int triangles)
    {
        var parts = figure.All.Where(part => part.Solid is not null).ToArray();
        var whole = new Shape(parts.Select(part => part.Solid!));
        var size = (whole.Bounds.Max - whole.Bounds.Min).Length();
        var cell = size / 30;
        while (true)
        {
            var meshes = parts.ToDictionary(part => part, part => Net(part.Solid!, size, cell));
            var count = meshes.Values.Sum(mesh => mesh.TriangleCount);
            if (count <= triangles && count > triangles * 0.85f)
            {
                foreach (var mesh in meshes.Values) Finish(mesh, whole, size);
                return meshes;
            }
            // Triangles go with the square of the cells' fineness.
            cell *= MathF.Sqrt(count / (triangles * 0.93f));
        }
    }

    static MeshData Net(Shape solid, float size, float cell)
    {
        var mesh = new MeshData();
        foreach (var piece in solid.Pieces)
        {
            // Small things, as eyes and buttons, want finer cells than a body.
            var share = (piece.Bounds.Max - piece.Bounds.Min).Length() / size;
            var net = SurfaceNets.Build(piece, cell * MathF.Sqrt(share));
            net.Colours.AddRange(net.Positions.Select(point => piece.At(point).Colour));
            net.Normals.AddRange(net.Positions.Select(point => SurfaceNets.Slope(piece, point, size * 0.001f)));
            mesh.Add(net);
        }
        return mesh;
    }

    static void Finish(MeshData mesh, Shape whole, float size)
    {
        for (var i = 0; i < mesh.Positions.Count; i++) mesh.Colours[i] *= Openness(whole, mesh.Positions[i], mesh.Normals[i], size / 60);
    }

    /// <summary>How freely light comes to a point: 1 in the open, less where other surfaces are near.</summary>
    static float Openness(Shape whole, Vector3 point, Vector3 normal, float step)
    {
        float blocked = 0, weight = 1;
        for (var i = 1; i <= 5; i++, weight *= 0.7f)
            blocked += weight * MathF.Max(0, i - whole.At(point + normal * step * i).Distance / step);
        return Math.Clamp(1 - 0.13f * blocked, 0.35f, 1);
    }
}
