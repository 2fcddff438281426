using Scamper.Studio.Cast;
using static Scamper.Studio.Cast.Dyes;

namespace Scamper.Studio.Football;

/// <summary>Footballs, sewn from their patches: painted clay would need many more triangles for the same seams.</summary>
static class Balls
{
    [Model]
    public static MeshData Football() => Sew(Footwork.BallRadius, White, Navy);

    [Model]
    public static MeshData GoldenFootball() => Sew(4, Gold, Shapes.Rgb(0xE0661A));

    /// <summary>An icosahedron whose corners are cut off, blown up to a ball.</summary>
    static MeshData Sew(float radius, Vector3 leather, Vector3 patch)
    {
        var (mesh, corners) = (new MeshData(), Emblems.Icosahedron);
        var faces =
            from a in corners from b in corners from c in corners
            where AreNeighbours(a, b) && AreNeighbours(b, c) && AreNeighbours(c, a) && Vector3.Dot(Vector3.Cross(b - a, c - a), a) > 0
            select (a, b, c);
        // Each face comes once for each of its corners, and adds its third that lies there.
        foreach (var (a, b, c) in faces)
        {
            Vector3 near = Maths.Lerp(a, b, 1 / 3f), far = Maths.Lerp(a, b, 2 / 3f), other = Maths.Lerp(a, c, 1 / 3f), middle = (a + b + c) / 3;
            Add(patch, a, near, other);
            Add(leather, near, middle, other);
            Add(leather, near, far, middle);
        }
        return mesh;

        static bool AreNeighbours(Vector3 a, Vector3 b) => Vector3.Dot(a, b) is > 0.4f and < 0.5f;

        void Add(Vector3 colour, params Vector3[] ways)
        {
            foreach (var way in ways)
            {
                mesh.Triangles.Add(mesh.Positions.Count);
                mesh.Positions.Add(way.Normalized() * radius);
                mesh.Normals.Add(way.Normalized());
                mesh.Colours.Add(colour);
            }
        }
    }
}
