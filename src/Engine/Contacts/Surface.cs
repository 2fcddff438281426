namespace Scamper.Engine;

/// <summary>A piece of something solid: a triangle, or a point or line with a round skin.</summary>
internal struct Surface(int solid, Triangle shape, float radius = 0)
{
    /// <summary>The place of what it belongs to in the list of its <see cref="Surroundings"/>.</summary>
    public readonly int Solid = solid;

    public readonly Triangle Shape = shape;
    public readonly float Radius = radius;
    public readonly Bounds Bounds = shape.Bounds.Grown(new(radius));

    /// <summary>The height of a foot that stands on it at the place last looked at.</summary>
    public float Floor;

    /// <summary>Where it is touched from the side or from below at that place, and the direction away from it; none where it is not.</summary>
    public Vector3 Contact, Away;

    /// <summary>Lets a ball down on the surface. False where it passes by, or finds no hold.</summary>
    /// <param name="ball">Where the ball comes down; the height does not matter.</param>
    /// <param name="level">The least height of the normal of what holds.</param>
    /// <param name="height">Where the ball's centre comes to lie.</param>
    public readonly bool Carries(Vector3 ball, float radius, float level, out float height, out Vector3 contact, out Vector3 normal)
    {
        (height, contact, normal) = (float.MinValue, default, Shape.Normal);
        if (Radius == 0 && normal.Y < level) return false;
        radius += Radius;
        if (Radius == 0 && LiesOnFace(ball, radius, ref height, ref contact)) return true;
        LiesOnEdge(Shape.A, Shape.B, ball, radius, ref height, ref contact);
        LiesOnEdge(Shape.B, Shape.C, ball, radius, ref height, ref contact);
        LiesOnEdge(Shape.C, Shape.A, ball, radius, ref height, ref contact);
        if (Radius > 0) normal = ((ball with { Y = height }) - contact).Normalized();
        return height > float.MinValue && normal.Y >= level;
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

    /// <summary>Takes the place on an edge, or on its first corner, where that is higher than what was found so far.</summary>
    static void LiesOnEdge(Vector3 from, Vector3 to, Vector3 ball, float radius, ref float height, ref Vector3 contact)
    {
        Vector3 edge = to - from, aside = (ball - from) with { Y = 0 };
        float distance = aside.LengthSquared(), reach = radius * radius;
        if (distance <= reach && from.Y + MathF.Sqrt(reach - distance) is var onCorner && onCorner > height) (height, contact) = (onCorner, from);

        // The ball's centre is as far from the edge's line as its radius: a quadratic equation for its height.
        // Beside the length of an edge the ball is small, so single precision would not do.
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
