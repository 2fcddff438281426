namespace Scamper.Engine;

/// <summary>The sky: a screen at the end of the view, drawn where nothing solid stands before it.</summary>
internal static class Backdrop
{
    static Material? sky;

    public static void Add(Camera camera)
    {
        sky ??= new() { Queue = 2900, Shader = Content.Load<Shader>("sky") };
        var distance = camera.Far * 0.99f;
        var (half, owner) = (camera.HalfSize * distance, camera.Owner);
        Vector3 right = owner.Right * half.X, up = owner.Up * half.Y, place = owner.Forward * distance;
        DrawList.Add(Quad.Mesh, sky, new(new(right.X, up.X, 0, place.X), new(right.Y, up.Y, 0, place.Y), new(right.Z, up.Z, 0, place.Z), Vector4.One), distance);
    }

    [GameStart]
    internal static void Clear() => sky = null;
}
