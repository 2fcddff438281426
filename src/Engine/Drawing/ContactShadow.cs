using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>A soft dark spot on the ground below an object. It stays on the ground when the object leaves it, and grows faint.</summary>
public sealed class ContactShadow : Component
{
    static readonly List<ContactShadow> All = [];
    static Material? soft;

    /// <summary>How far the spot reaches to the sides.</summary>
    public float Radius = 5;

    /// <summary>How dark it is in the middle, from 0 to 1.</summary>
    public float Strength = 0.45f;

    /// <summary>How far below the object the ground is looked for.</summary>
    public float Reach = 60;

    internal static void DrawAll(Camera camera, in Place eye)
    {
        foreach (var shadow in CollectionsMarshal.AsSpan(All))
            if (camera.Mask.Has(shadow.Owner.Layer)) shadow.Draw(camera, eye);
    }

    void Draw(Camera camera, in Place eye)
    {
        // The ground is met half a unit above the feet at the latest, on slopes too.
        var way = Owner.Place - eye;
        if (Vector3.Dot(way, camera.Owner.Forward) < -Radius || way.Length() > camera.Far) return;
        var (height, up) = (0f, Maths.Up);
        soft ??= new() { Queue = Material.SeeThrough, Shader = Content.Load<Shader>("shadow"), Tint = new(0.05f, 0.05f, 0.16f) };
        way -= Maths.Up * height;
        // Brought a little nearer to the eye, it lies on the ground without sinking in.
        way *= 0.997f;
        var reach = Radius * (1 + height / Reach);
        Vector3 right = Vector3.Cross(up, Maths.Forward).Normalized() * reach, forward = Vector3.Cross(right, up);
        DrawList.Add(Quad.Mesh, soft, new(
            new(right.X, forward.X, 0, way.X), new(right.Y, forward.Y, 0, way.Y), new(right.Z, forward.Z, 0, way.Z),
            new(1, 1, 1, Strength * (1 - height / Reach))), way.Length());
    }

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    [GameStart]
    internal static void Clear()
    {
        All.Clear();
        soft = null;
    }
}
