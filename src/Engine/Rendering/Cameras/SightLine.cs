namespace Scamper.Engine;

/// <summary>The line from a camera to its subject. It tells how far a mesh that crosses the line has faded out.</summary>
internal readonly struct SightLine
{
    /// <summary>A mesh begins to fade once its centre is this much nearer than the subject, and is gone after the further depth.</summary>
    const float FadeStart = 2, FadeDepth = 16;

    /// <summary>A mesh fades fully while the line passes within the first distance of its box, and not at all beyond the second.</summary>
    const float Touching = 1, Clear = 3;

    /// <summary>The line widens towards the eye by this much for each fade depth, so that what has faded stays gone as the line rises over it.</summary>
    const float Widening = 3.2f;

    readonly Vector3 direction;
    readonly float length, largestRadius, margin;

    public SightLine(Camera camera)
    {
        var way = camera.Subject - camera.Owner.Position ?? Vector3.Zero;
        direction = way.Normalized();
        length = way.Length();
        largestRadius = camera.LargestFaded;
        margin = camera.SubjectRadius;
    }

    /// <summary>The opacity of a mesh, from 0 to 1.</summary>
    /// <param name="world">Its rotation and scale.</param>
    /// <param name="place">Its origin, relative to the eye.</param>
    public float Opacity(Mesh mesh, Material material, in Matrix4x4 world, Vector3 place)
    {
        if (length == 0 || material.Picture is not null || mesh.Radius > largestRadius) return 1;
        var centre = place + Vector3.TransformNormal(mesh.Bounds.Centre, world);
        // Where the line passes over or under the centre: seen from above, the top of a tall frame is much nearer than its middle.
        var level = direction with { Y = 0 };
        var along = Vector3.Dot(centre, level) / MathF.Max(level.LengthSquared(), 1e-3f);
        var passed = (length - FadeStart - along) / FadeDepth;
        if (passed <= 0 || !Matrix4x4.Invert(world with { Translation = default }, out var toLocal)) return 1;
        var nearest = Vector3.TransformNormal(direction * MathF.Max(along, 0) - centre, toLocal);
        var outside = Vector3.Max(Vector3.Abs(nearest) - mesh.Bounds.Half, Vector3.Zero);
        var gap = Vector3.TransformNormal(outside, world).Length() - margin - Widening * MathF.Max(passed - 1, 0);
        return 1 - MathF.Min(passed, 1) * Math.Clamp((Clear - gap) / (Clear - Touching), 0, 1);
    }
}
