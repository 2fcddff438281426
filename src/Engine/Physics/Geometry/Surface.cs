namespace Scamper.Engine;

/// <summary>A primitive of a solid collider: a triangle, or a point or segment with a radius.</summary>
internal struct Surface(int solid, Triangle shape, float radius = 0)
{
    /// <summary>The index of its collider in <see cref="NearbySurfaces"/>.</summary>
    public readonly int Solid = solid;

    public readonly Triangle Shape = shape;
    public readonly float Radius = radius;
    public readonly Bounds Bounds = shape.Bounds.Grown(new(radius));

    /// <summary>The height of a foot standing on it at the last tested position.</summary>
    public float Floor;

    /// <summary>The side or ceiling contact at that position, and its normal; zero if there is none.</summary>
    public Vector3 Contact, Away;

    /// <summary>Adds all surfaces of a volume.</summary>
    public static void AddAll(int solid, in Volume volume, List<Surface> surfaces)
    {
        if (volume.Radius > 0)
        {
            // A sphere or a capsule is a segment with a radius.
            var end = volume.Centre + volume.Y;
            surfaces.Add(new(solid, new(volume.Centre - volume.Y, end, end), volume.Radius));
            return;
        }
        AddSides(solid, volume.Centre, volume.X, volume.Y, volume.Z, surfaces);
        AddSides(solid, volume.Centre, volume.Y, volume.Z, volume.X, surfaces);
        AddSides(solid, volume.Centre, volume.Z, volume.X, volume.Y, surfaces);
    }

    /// <summary>Adds the two opposite faces of a box along one half axis, facing outwards.</summary>
    static void AddSides(int solid, Vector3 centre, Vector3 outwards, Vector3 along, Vector3 across, List<Surface> surfaces)
    {
        if (Vector3.Dot(Vector3.Cross(along, across), outwards) < 0) across = -across;
        AddSide(solid, centre + outwards, along, across, surfaces);
        AddSide(solid, centre - outwards, across, along, surfaces);
    }

    static void AddSide(int solid, Vector3 middle, Vector3 along, Vector3 across, List<Surface> surfaces)
    {
        Vector3 from = middle - along - across, to = middle + along + across;
        Triangle one = new(from, middle + along - across, to), other = new(from, to, middle - along + across);
        // A box may be flat.
        if (one.Normal == default) return;
        surfaces.Add(new(solid, one));
        surfaces.Add(new(solid, other));
    }

    /// <summary>Whether the surface blocks a contact with this normal: a triangle on its front face, a round shape where it is too steep to stand
    /// on.</summary>
    public readonly bool Blocks(Vector3 away, float leastNormalY) => Radius == 0 ? Vector3.Dot(away, Shape.Normal) > 1e-3f : away.Y < leastNormalY;

    /// <summary>Drops a sphere onto the surface. False if it misses, or the contact is too steep.</summary>
    /// <param name="ball">Where the ball comes down; the height does not matter.</param>
    /// <param name="leastNormalY">The least y of a walkable normal.</param>
    /// <param name="height">Where the ball's centre comes to lie.</param>
    public readonly bool Carries(Vector3 ball, float radius, float leastNormalY, out float height, out Vector3 contact, out Vector3 normal)
    {
        height = float.MinValue;
        contact = default;
        normal = Shape.Normal;
        if (Radius == 0 && normal.Y < leastNormalY) return false;
        radius += Radius;
        if (Radius == 0 && LiesOnFace(ball, radius, ref height, ref contact)) return true;
        LiesOnEdge(Shape.A, Shape.B, ball, radius, ref height, ref contact);
        LiesOnEdge(Shape.B, Shape.C, ball, radius, ref height, ref contact);
        LiesOnEdge(Shape.C, Shape.A, ball, radius, ref height, ref contact);
        if (Radius > 0) normal = ((ball with { Y = height }) - contact).Normalized();
        return height > float.MinValue && normal.Y >= leastNormalY;
    }

    readonly bool LiesOnFace(Vector3 ball, float radius, ref float height, ref Vector3 contact)
    {
        var normal = Shape.Normal;
        var from = ball - Shape.A;
        var centre = ball with { Y = Shape.A.Y + (radius - normal.X * from.X - normal.Z * from.Z) / normal.Y };
        var point = centre - normal * radius;
        if (!Shape.IsAboveOrBelow(point)) return false;
        (height, contact) = (centre.Y, point);
        return true;
    }

    /// <summary>Drops the sphere onto an edge or its first vertex, and keeps the result if it is the highest so far.</summary>
    static void LiesOnEdge(Vector3 from, Vector3 to, Vector3 ball, float radius, ref float height, ref Vector3 contact)
    {
        Vector3 edge = to - from, aside = (ball - from) with { Y = 0 };
        float distance = aside.LengthSquared(), reach = radius * radius;
        if (distance <= reach && from.Y + MathF.Sqrt(reach - distance) is var onCorner && onCorner > height) (height, contact) = (onCorner, from);

        // Solves a quadratic for the height at which the sphere touches the edge's line. Edges are long beside the radius, so it needs double precision.
        double length = edge.X * (double)edge.X + edge.Y * (double)edge.Y + edge.Z * (double)edge.Z;
        var level = length == 0 ? 0 : 1 - edge.Y * edge.Y / length;
        if (level < 1e-6) return;
        var along = aside.X * (double)edge.X + aside.Z * (double)edge.Z;
        var gap = aside.X * (double)aside.X + aside.Z * (double)aside.Z - along * along / length;
        double half = along * edge.Y / length, root = half * half - level * (gap - reach);
        if (root < 0) return;
        var above = (half + Math.Sqrt(root)) / level;
        var share = (along + above * edge.Y) / length;
        if (share is > 0 and < 1 && from.Y + above > height) (height, contact) = ((float)(from.Y + above), from + edge * (float)share);
    }
}
