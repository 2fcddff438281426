namespace Scamper.Studio;

/// <summary>A flat-shaded convex solid around its origin, for coins and gems.</summary>
public sealed class Facets
{
    public MeshData Mesh { get; } = new();

    /// <summary>Adds a side with its corners in a row, either way round: it looks away from the origin.</summary>
    public void Side(Vector3 colour, params ReadOnlySpan<Vector3> corners)
    {
        var first = Mesh.Positions.Count;
        var normal = Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]).Normalized();
        var isInsideOut = Vector3.Dot(normal, corners[0]) < 0;
        foreach (var corner in corners) Mesh.AddVertex(corner, isInsideOut ? -normal : normal, colour);
        for (var i = 2; i < corners.Length; i++)
            Mesh.Triangles.AddRange(isInsideOut ? [first, first + i, first + i - 1] : [first, first + i - 1, first + i]);
    }

    /// <summary>Joins two rings of corners by a band of sides.</summary>
    public void Band(Func<int, Vector3> colour, Vector3[] one, Vector3[] other)
    {
        for (var i = 0; i < one.Length; i++)
        {
            var next = (i + 1) % one.Length;
            Side(colour(i), one[i], one[next], other[next], other[i]);
        }
    }

    /// <summary>Corners at even steps around an axis. Every second one can have a radius of its own, as in a star.</summary>
    public static Vector3[] Ring(int count, Func<float, float, Vector3> place, float radius, float second = 0) => [.. Enumerable.Range(0, count).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * i / count);
        var reach = second > 0 && i % 2 == 1 ? second : radius;
        return place(sin * reach, cos * reach);
    })];
}
