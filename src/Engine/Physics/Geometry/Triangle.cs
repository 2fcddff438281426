/*
 * Holds a triangle whose vertex order decides its front, answers ray and point-above tests itself,
 * and gives the collision library a support point and centre for overlap, sweep and distance
 * tests.
 */
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Scamper.Engine;

/// <summary>A triangle of a mesh. Only its front face is solid.</summary>
internal readonly struct Triangle(Vector3 a, Vector3 b, Vector3 c) : ISupportMappable
{
    public readonly Vector3 A = a, B = b, C = c, Normal = Vector3.Cross(b - a, c - a).Normalized();

    public Bounds Bounds => Bounds.Empty.With(A).With(B).With(C);

    /// <summary>Whether a point lies straight above or below a triangle that is visible from above.</summary>
    public bool IsAboveOrBelow(Vector3 point) => Turns(A, B, point) && Turns(B, C, point) && Turns(C, A, point);

    /// <summary>
    /// The y of the edge crossed with the way to the point, so height plays no part. Zero passes,
    /// so neighbours leave no gap along a shared edge.
    /// </summary>
    static bool Turns(Vector3 from, Vector3 to, Vector3 point) =>
        (to.Z - from.Z) * (point.X - from.X) - (to.X - from.X) * (point.Z - from.Z) >= 0;

    /// <summary>Where a ray meets the visible side.</summary>
    public bool Ray(Vector3 from, Vector3 way, out float time)
    {
        Vector3 ab = B - A, ac = C - A, cross = Vector3.Cross(way, ac);
        // Positive only when the ray runs against the normal; back faces and parallel rays end
        // here.
        var facing = Vector3.Dot(ab, cross);
        time = 0;
        if (facing <= 0) return false;
        var start = from - A;
        // u and v stay multiplied by facing, so their limit is facing rather than 1.
        var u = Vector3.Dot(start, cross);
        if (u < 0 || u > facing) return false;
        var other = Vector3.Cross(start, ab);
        var v = Vector3.Dot(way, other);
        if (v < 0 || u + v > facing) return false;
        time = Vector3.Dot(ac, other) / facing;
        // A share of way: 0.5 is halfway, and above 1 the ray ends too early.
        return time is >= 0 and <= 1;
    }

    public void SupportMap(in JVector direction, out JVector result)
    {
        Vector3 way = new(direction.X, direction.Y, direction.Z);
        float a = Vector3.Dot(A, way), b = Vector3.Dot(B, way), c = Vector3.Dot(C, way);
        result = Volume.Jitter(a >= b && a >= c ? A : b >= c ? B : C);
    }

    public void GetCenter(out JVector point) => point = Volume.Jitter((A + B + C) / 3);
}
