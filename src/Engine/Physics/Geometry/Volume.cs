using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Scamper.Engine;

/// <summary>A convex shape: a box, segment or point, given by its half axes, with a radius. It covers boxes, capsules and spheres.</summary>
internal struct Volume : ISupportMappable
{
    public Vector3 Centre, X, Y, Z;
    public float Radius;

    /// <summary>Half the displacement along which the shape is swept.</summary>
    Vector3 sweep;

    public readonly Bounds Bounds
    {
        get
        {
            var reach = Vector3.Abs(X) + Vector3.Abs(Y) + Vector3.Abs(Z) + Vector3.Abs(sweep) + new Vector3(Radius);
            return new(Centre - reach, Centre + reach);
        }
    }

    public static Volume Box(Bounds box) =>
        new() { Centre = box.Centre, X = new(box.Half.X, 0, 0), Y = new(0, box.Half.Y, 0), Z = new(0, 0, box.Half.Z) };

    // The bounds reject most pairs before the exact test.
    public readonly bool Overlaps(in Volume other) => Bounds.Touches(other.Bounds) && OverlapsShape(other);

    public readonly bool Overlaps(in Triangle other) =>
        MathF.Abs(Vector3.Dot(Centre - other.A, other.Normal)) <= ReachAlong(other.Normal) && OverlapsShape(other);

    /// <summary>Sweeps this volume against a static one. The time of impact is 0 if they overlap.</summary>
    public readonly bool Meets(in Volume other, Vector3 path, out Impact impact)
    {
        impact = default;
        if (!SweptAlong(path).Overlaps(other)) return false;
        impact = FirstImpact(other, path);
        return true;
    }

    public readonly bool Meets(in Triangle other, Vector3 path, out Impact impact)
    {
        impact = default;
        if (!SweptAlong(path).Overlaps(other)) return false;
        impact = FirstImpact(other, path);
        return true;
    }

    /// <summary>Where a ray enters; never where it starts inside.</summary>
    public readonly bool Ray(Vector3 from, Vector3 way, out Impact impact)
    {
        var met = NarrowPhase.RayCast(this, Jitter(from), Jitter(way), out var time, out var normal);
        impact = new(time, from + way * time, Ours(normal));
        return met && time <= 1 && normal.LengthSquared() > 0;
    }

    /// <summary>The way from the nearest point of a triangle to this volume; false where they overlap.</summary>
    public readonly bool IsApartFrom(in Triangle other, out Vector3 point, out Vector3 way)
    {
        var apart = NarrowPhase.Distance(this, other, JQuaternion.Identity, JVector.Zero, out var ours, out var theirs, out _, out _);
        point = Ours(theirs);
        way = Ours(ours) - point;
        return apart;
    }

    public readonly void SupportMap(in JVector direction, out JVector result)
    {
        var way = Ours(direction);
        var point = Centre + Towards(X, way) + Towards(Y, way) + Towards(Z, way) + Towards(sweep, way);
        if (Radius > 0) point += way.Normalized() * Radius;
        result = Jitter(point);
    }

    public readonly void GetCenter(out JVector point) => point = Jitter(Centre);

    internal static JVector Jitter(Vector3 v) => new(v.X, v.Y, v.Z);

    static Vector3 Ours(JVector v) => new(v.X, v.Y, v.Z);

    static Vector3 Towards(Vector3 edge, Vector3 way) => Vector3.Dot(edge, way) < 0 ? -edge : edge;

    /// <summary>The swept volume along a displacement.</summary>
    readonly Volume SweptAlong(Vector3 path) => this with { Centre = Centre + path / 2, sweep = path / 2 };

    readonly float ReachAlong(Vector3 way) =>
        MathF.Abs(Vector3.Dot(X, way)) + MathF.Abs(Vector3.Dot(Y, way)) + MathF.Abs(Vector3.Dot(Z, way)) + MathF.Abs(Vector3.Dot(sweep, way)) + Radius;

    readonly bool OverlapsShape<T>(in T other) where T : struct, ISupportMappable =>
        NarrowPhase.Overlap(this, other, JQuaternion.Identity, JVector.Zero);

    /// <summary>The first impact with a shape that the sweep is known to hit; time 0 for a graze.</summary>
    readonly Impact FirstImpact<T>(in T other, Vector3 path) where T : struct, ISupportMappable =>
        NarrowPhase.Sweep(other, this, JQuaternion.Identity, JVector.Zero, Jitter(path), out var point, out _, out var normal, out var time) && time <= 1
            ? new(time, Ours(point), Ours(normal))
            : default;
}

/// <summary>The result of a sweep: the share of the displacement, the contact point and the normal of the shape that was hit.</summary>
internal readonly record struct Impact(float Time, Vector3 Point, Vector3 Normal);
