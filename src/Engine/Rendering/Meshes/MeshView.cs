namespace Scamper.Engine;

/// <summary>Shows a mesh with a material where its object stands. Disabled, it hides the mesh and nothing else.</summary>
public sealed class MeshView : Component
{
    internal static readonly ActiveList<MeshView> All = new();

    public Mesh? Mesh;

    /// <summary>Shared with everything else that shows it; see <see cref="OwnMaterial"/>.</summary>
    public Material? Material;

    /// <summary>The lightmap assignment: its number, -1 for none, and scale and offset in it. It is kept, but not drawn.</summary>
    public int LightmapIndex { get; set; } = -1;

    public Vector4 LightmapScaleOffset { get; set; } = new(1, 1, 0, 0);

    internal int SeenInFrame;
    internal bool Seen;
    Material? own;

    /// <summary>A copy of the material that only this view shows, made when first asked for.</summary>
    public Material OwnMaterial => own is not null && own == Material ? own : MakeOwn();

    protected internal override void OnCreated()
    {
        // A copy does not share what was made for one view alone.
        if (Material is { IsOwn: true }) MakeOwn();
    }

    Material MakeOwn()
    {
        own = Material = Material?.Clone() ?? new Material();
        own.IsOwn = true;
        return own;
    }

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled()
    {
        All.Remove(this);
        Visibility.Lose(this);
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}
