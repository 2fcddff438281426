namespace Scamper.Game.LevelData;

/// <summary>Draws guide shapes for authors. Where a shape is given an object, its points are in that object's space.</summary>
static class GuidePen
{
    public static readonly Colour Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1), Yellow = new(1, 1, 0), Magenta = new(1, 0, 1);

    /// <summary>A curve in the world, given as its point for each share from 0 to 1.</summary>
    public static void Curve(Func<float, Vector3> pointAt, Colour colour, Vector3 offset = default)
    {
        const float Pieces = 100;
        for (var i = 0; i < Pieces; i++) DebugLines.Line(offset + pointAt(i / Pieces), offset + pointAt((i + 1) / Pieces), colour);
    }

    public static void Line(SceneObject space, Vector3 from, Vector3 to, Colour colour) => DebugLines.Line(space.ToWorld(from), space.ToWorld(to), colour);

    public static void Box(SceneObject space, Vector3 centre, Vector3 size, Colour colour) =>
        DebugLines.Box(Matrix4x4.CreateScale(size / 2) * Matrix4x4.CreateTranslation(centre) * space.World, colour);

    /// <summary>A bar across an object, with a tip that points forward.</summary>
    public static void Arrow(SceneObject space, float width)
    {
        Box(space, Vector3.Zero, new(width, 1, 1), Magenta);
        Box(space, Vector3.UnitZ, new(0.5f, 0.5f, 1), Green);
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
            DebugLines.Line(feet, next, Red);
            DebugLines.Line(feet + head, next + head, Yellow);
            if (next.Y <= floor) return;
            feet = next;
        }
    }

    public static void Ball(SceneObject space, Vector3 centre, float radius, Colour colour) => DebugLines.Sphere(space.ToWorld(centre), radius, colour);
}
