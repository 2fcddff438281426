using System.Runtime.CompilerServices;

namespace Scamper.Engine;

/// <summary>A bounding volume hierarchy (BVH) over a mesh's triangles, shared by all its colliders.</summary>
internal sealed class TriangleBvh
{
    const int MostInALeaf = 4;

    static readonly ConditionalWeakTable<Mesh, TriangleBvh> Known = [];

    readonly int version;
    readonly List<Corners> corners = [];
    readonly List<Node> nodes = [];

    readonly record struct Corners(Vector3 A, Vector3 B, Vector3 C)
    {
        public Bounds Bounds => Bounds.Empty.With(A).With(B).With(C);
        public Vector3 Middle => (A + B + C) / 3;
    }

    /// <summary>A leaf holds a range of triangles; an inner node holds two adjacent child nodes.</summary>
    readonly record struct Node(Bounds Bounds, int First, int Count);

    TriangleBvh(Mesh mesh)
    {
        version = mesh.Version;
        for (var i = 0; i + 2 < mesh.Triangles.Count; i += 3)
        {
            Corners triangle = new(mesh.Positions[mesh.Triangles[i]], mesh.Positions[mesh.Triangles[i + 1]], mesh.Positions[mesh.Triangles[i + 2]]);
            // Road meshes contain degenerate triangles, which have no normal.
            if (Vector3.Cross(triangle.B - triangle.A, triangle.C - triangle.A).Normalized() != Vector3.Zero) corners.Add(triangle);
        }
        nodes.Add(default);
        Build(0, 0, corners.Count);
    }

    public static TriangleBvh Of(Mesh mesh)
    {
        if (Known.TryGetValue(mesh, out var tree) && tree.version == mesh.Version) return tree;
        tree = new(mesh);
        Known.AddOrUpdate(mesh, tree);
        return tree;
    }

    /// <summary>Adds the triangles whose bounds touch a box. The mesh's place is given by a matrix, the box in the mesh's own space.</summary>
    public void Find(Bounds box, in Matrix4x4 place, List<Triangle> found)
    {
        if (corners.Count == 0) return;
        // A mirroring transform flips the winding.
        var mirrored = place.GetDeterminant() < 0;
        Span<int> open = stackalloc int[64];
        var count = 1;
        open[0] = 0;
        while (count > 0)
        {
            var node = nodes[open[--count]];
            if (!node.Bounds.Touches(box)) continue;
            if (node.Count == 0)
            {
                open[count++] = node.First;
                open[count++] = node.First + 1;
                continue;
            }
            for (var i = node.First; i < node.First + node.Count; i++)
            {
                var triangle = corners[i];
                if (!triangle.Bounds.Touches(box)) continue;
                Vector3 a = Vector3.Transform(triangle.A, place), b = Vector3.Transform(triangle.B, place), c = Vector3.Transform(triangle.C, place);
                found.Add(mirrored ? new(a, c, b) : new(a, b, c));
            }
        }
    }

    void Build(int at, int first, int count)
    {
        Bounds bounds = Bounds.Empty, middles = Bounds.Empty;
        for (var i = first; i < first + count; i++)
        {
            bounds = bounds.With(corners[i].Bounds);
            middles = middles.With(corners[i].Middle);
        }
        if (count <= MostInALeaf)
        {
            nodes[at] = new(bounds, first, count);
            return;
        }
        var split = Split(first, count, middles);
        var below = nodes.Count;
        nodes.Add(default);
        nodes.Add(default);
        nodes[at] = new(bounds, below, 0);
        Build(below, first, split - first);
        Build(below + 1, split, first + count - split);
    }

    /// <summary>Partitions the triangles at the midpoint of the longest axis, and returns the index of the second half.</summary>
    int Split(int first, int count, Bounds middles)
    {
        var size = middles.Half;
        var axis = size.X >= size.Y && size.X >= size.Z ? 0 : size.Y >= size.Z ? 1 : 2;
        var middle = middles.Centre[axis];
        var split = first;
        for (var i = first; i < first + count; i++)
            if (corners[i].Middle[axis] < middle)
            {
                (corners[i], corners[split]) = (corners[split], corners[i]);
                split++;
            }
        // Triangles with one centroid are split by count.
        return split == first || split == first + count ? first + count / 2 : split;
    }
}
