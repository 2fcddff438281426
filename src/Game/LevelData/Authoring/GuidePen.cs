namespace Scamper.Game;

/// <summary>Draws guide shapes for authors, in the space of an object.</summary>
static class GuidePen
{
    public static void Line(SceneObject space, Vector3 from, Vector3 to, Colour colour) => DebugLines.Line(space.ToWorld(from), space.ToWorld(to), colour);

    public static void Box(SceneObject space, Vector3 centre, Vector3 size, Colour colour) =>
        DebugLines.Box(Matrix4x4.CreateScale(size / 2) * Matrix4x4.CreateTranslation(centre) * space.World, colour);

    public static void Ball(SceneObject space, Vector3 centre, float radius, Colour colour) => DebugLines.Sphere(space.ToWorld(centre), radius, colour);
}
