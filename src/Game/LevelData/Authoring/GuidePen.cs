namespace Scamper.Game.LevelData;

/// <summary>Draws guide shapes for authors, in the space of an object.</summary>
static class GuidePen
{
    public static void Line(SceneObject space, Vector3 from, Vector3 to, Colour colour) => DebugLines.Line(space.ToWorld(from), space.ToWorld(to), colour);

    public static void Box(SceneObject space, Vector3 centre, Vector3 size, Colour colour) =>
        DebugLines.Box(Matrix4x4.CreateScale(size / 2) * Matrix4x4.CreateTranslation(centre) * space.World, colour);

    /// <summary>A bar across an object, with a tip that points forward.</summary>
    public static void Arrow(SceneObject space, float width)
    {
        Box(space, Vector3.Zero, new(width, 1, 1), new(1, 0, 1));
        Box(space, Vector3.UnitZ, new(0.5f, 0.5f, 1), new(0, 1, 0));
    }

    /// <summary>The path of a jump from an object in red, and the same path <paramref name="height"/> higher in yellow.</summary>
    /// <param name="floor">The path ends where it comes down to this height.</param>
    public static void Jump(SceneObject from, float upSpeed, float gravity, float runSpeed, float height, float seconds, float floor = float.MinValue)
    {
        const float Step = 0.01f;
        Vector3 feet = from.Position, head = from.Up * height;
        for (var time = Step; time <= seconds; time += Step)
        {
            var next = feet + (from.Up * (upSpeed - gravity * time / 2) + from.Forward * runSpeed) * Step;
            DebugLines.Line(feet, next, new(1, 0, 0));
            DebugLines.Line(feet + head, next + head, new(1, 1, 0));
            if (next.Y <= floor) return;
            feet = next;
        }
    }

    public static void Ball(SceneObject space, Vector3 centre, float radius, Colour colour) => DebugLines.Sphere(space.ToWorld(centre), radius, colour);
}
