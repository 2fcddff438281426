using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Scamper.Engine;

/// <summary>A convex shape: a box, a line or a point, given by half its edges, with a round skin. Boxes, capsules and spheres are all of this kind.</summary>
internal struct Volume : ISupportMappable
{
    public Vector3 Centre, X, Y, Z;
    public float Radius;

    public readonly Bounds Bounds
    {
        get
        {
            var reach = Vector3.Abs(X) + Vector3.Abs(Y) + Vector3.Abs(Z) + new Vector3(Radius);
            return new(Centre - reach, Centre + reach);
        }
    }

    public static Volume Box(Bounds box) =>
        new() { Centre = box.Centre, X = new(box.Half.X, 0, 0), Y = new(0, box.Half.Y, 0), Z = new(0, 0, box.Half.Z) };

    public readonly bool Overlaps<T>(in T other) where T : struct, ISupportMappable =>
        NarrowPhase.Overlap(this, other, JQuaternion.Identity, JVector.Zero);

    /// <summary>The way from the nearest point of another shape to this one; false where they overlap.</summary>
    public readonly bool IsApartFrom<T>(in T other, out Vector3 point, out Vector3 way) where T : struct, ISupportMappable
    {
        var apart = NarrowPhase.Distance(this, other, JQuaternion.Identity, JVector.Zero, out var ours, out var theirs, out _, out _);
        point = Ours(theirs);
        way = Ours(ours) - point;
        return apart;
    }

    /// <summary>When this volume, on its way, first meets another shape that stands still; at once where they overlap.</summary>
    public readonly bool Meets<T>(in T other, Vector3 path, out Impact impact) where T : struct, ISupportMappable
    {
        var met = NarrowPhase.Sweep(other, this, JQuaternion.Identity, JVector.Zero, Jitter(path), out var point, out _, out var normal, out var time);
        impact = new(time, Ours(point), Ours(normal));
        return met && time <= 1;
    }

    /// <summary>Where a ray enters; never where it starts inside.</summary>
    public readonly bool Ray(Vector3 from, Vector3 way, out Impact impact)
    {
        var met = NarrowPhase.RayCast(this, Jitter(from), Jitter(way), out var time, out var normal);
        impact = new(time, from + way * time, Ours(normal));
        return met && time <= 1 && normal.LengthSquared() > 0;
    }

    public readonly void SupportMap(in JVector direction, out JVector result)
    {
        var way = Ours(direction);
        var point = Centre + Towards(X, way) + Towards(Y, way) + Towards(Z, way);
        if (Radius > 0) point += way.Normalized() * Radius;
        result = Jitter(point);
    }

    public readonly void GetCenter(out JVector point) => point = Jitter(Centre);

    static Vector3 Towards(Vector3 edge, Vector3 way) => Vector3.Dot(edge, way) < 0 ? -edge : edge;

    internal static JVector Jitter(Vector3 v) => new(v.X, v.Y, v.Z);

    static Vector3 Ours(JVector v) => new(v.X, v.Y, v.Z);
}

/// <summary>Where something on its way met something else: the share of the way, the point, and the normal of what was met.</summary>
internal readonly record struct Impact(float Time, Vector3 Point, Vector3 Normal);
