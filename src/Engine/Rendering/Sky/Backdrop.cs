namespace Scamper.Engine;

/// <summary>The sky: a full-screen quad at the far plane, drawn behind all opaque things.</summary>
internal static class Backdrop
{
    static Material? sky;

    public static void Add(Camera camera)
    {
        sky ??= new() { Queue = 2900, Shader = Content.Load<Shader>("sky") };
        var distance = camera.Far * 0.99f;
        var (half, owner) = (camera.HalfSize * distance, camera.Owner);
        DrawList.Add(Quad.Mesh, sky, Instance.Flat(owner.Right * half.X, owner.Up * half.Y, owner.Forward * distance, Vector4.One), distance);
    }

    [GameStart]
    internal static void Clear() => sky = null;
}
