namespace Scamper.Engine;

/// <summary>A camera's view frustum, for culling bounding spheres.</summary>
internal readonly struct Frustum(Camera camera)
{
    public readonly Place Eye = camera.Owner.Place;

    readonly Vector3 right = camera.Owner.Right, up = camera.Owner.Up, forward = camera.Owner.Forward;
    readonly Vector2 half = camera.HalfSize;

    // Turns a sphere's radius into its reach across the slanted side planes.
    readonly Vector2 slant = camera.ForPanels ? Vector2.One : Vector2.SquareRoot(Vector2.One + camera.HalfSize * camera.HalfSize);
    readonly float near = camera.Near, far = camera.Far;
    readonly bool forPanels = camera.ForPanels;

    /// <param name="way">The sphere's centre, relative to the eye.</param>
    /// <param name="radius">The sphere's radius.</param>
    public bool Reaches(Vector3 way, float radius)
    {
        var ahead = Vector3.Dot(way, forward);
        if (!forPanels && (ahead + radius < near || ahead - radius > far)) return false;
        var reach = forPanels ? 1 : ahead;
        return MathF.Abs(Vector3.Dot(way, right)) <= half.X * reach + slant.X * radius
            && MathF.Abs(Vector3.Dot(way, up)) <= half.Y * reach + slant.Y * radius;
    }

    public static float LongestAxis(in Matrix4x4 m) => MathF.Sqrt(MathF.Max(
        m.M11 * m.M11 + m.M12 * m.M12 + m.M13 * m.M13,
        MathF.Max(m.M21 * m.M21 + m.M22 * m.M22 + m.M23 * m.M23, m.M31 * m.M31 + m.M32 * m.M32 + m.M33 * m.M33)));
}
