namespace Scamper.Engine;

/// <summary>Draws the meshes within its reach once more with a transparent material, as a slide projector lights what stands before it.</summary>
public sealed class Projector : Component
{
    static readonly ActiveList<Projector> All = new();

    public Material? Material;

    /// <summary>The layers that receive the projection.</summary>
    public LayerMask Mask = LayerMask.All;

    /// <summary>The cone in which it reaches things, along its object's forward direction.</summary>
    public float Near = 1, Far = 1000, FieldOfView = 55;

    internal static void DrawAll(Camera camera, in Place eye)
    {
        foreach (var projector in All)
            foreach (var view in camera.Views)
                if (projector.Material is { } material && view is { Running: true, Mesh: { } mesh } && projector.Reaches(view.Owner, mesh))
                    DrawList.Add(mesh, material, view.Owner.World, view.Owner.Place - eye, default);
    }

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    bool Reaches(SceneObject receiver, Mesh mesh)
    {
        var way = receiver.ToWorld(mesh.Bounds.Centre) - Owner.Position;
        float radius = mesh.Radius * Frustum.LongestAxis(receiver.World), ahead = Vector3.Dot(way, Owner.Forward);
        var (sin, cos) = MathF.SinCos(FieldOfView * Maths.Radians / 2);
        return Mask.Has(receiver.Layer) && ahead + radius > Near && ahead - radius < Far && (way - Owner.Forward * ahead).Length() * cos - ahead * sin < radius;
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}
