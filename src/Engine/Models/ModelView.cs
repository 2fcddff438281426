namespace Scamper.Engine;

/// <summary>Shows a model: its parts become objects below this one, each with its name and its meshes.
/// <para>A child object that bears a part's name becomes that part, with all that hangs on it. So a template puts a hat on a head:
/// <c>&lt;Object name="Head"&gt;&lt;Template path="Hat"/&gt;&lt;/Object&gt;</c>.</para></summary>
public sealed class ModelView : Component
{
    /// <summary>What a template shows. Later, <see cref="Show"/> changes it.</summary>
    public Model? Model;

    /// <summary>Overrides the materials of all parts.</summary>
    public Material? Material;

    /// <summary>The parts that were built. Copies of a living object take theirs over.</summary>
    public List<SceneObject> Parts = [];

    Colour tint = Colour.White;
    bool hidden;

    /// <summary>Multiplies all colours of this one object.</summary>
    [Authored]
    public Colour Tint
    {
        get => tint;
        set
        {
            if (tint == value) return;
            tint = value;
            ForEachView(static (view, model) => view.OwnMaterial.Tint = model.tint);
        }
    }

    /// <summary>Hides the meshes and nothing else, as for blinking.</summary>
    [Authored]
    public bool Hidden
    {
        get => hidden;
        set
        {
            hidden = value;
            ForEachView(static (view, model) => view.Enabled = !model.hidden);
        }
    }

    /// <summary>Visits the mesh views without allocating, since blinking and fading happen during a run.</summary>
    void ForEachView(Action<MeshView, ModelView> change)
    {
        foreach (var part in Parts)
            foreach (var component in part.Parts)
                if (component is MeshView view) change(view, this);
    }

    /// <summary>The object of a part, or none.</summary>
    public SceneObject? Part(string name) => Parts.Find(part => part.Alive() && part.Name == name);

    /// <summary>Shows another model in the place of this one. What hung on a part goes with it.</summary>
    public void Show(Model? model)
    {
        foreach (var part in Parts) part.DestroyNow();
        Parts.Clear();
        Model = model;
        Build();
    }

    protected internal override void OnCreated()
    {
        if (Parts.Count == 0) Build();
    }

    void Build()
    {
        if (Model is null) return;
        foreach (var part in Model.Parts) Build(part, Owner);
        Owner.GetAbove<ClipPlayer>()?.Rebind();
    }

    void Build(ModelPart part, SceneObject parent)
    {
        var made = Owner.Children.FirstOrDefault(child => child.Name == part.Name && !Parts.Contains(child));
        if (made is null)
        {
            made = SceneObject.OutsideScene(part.Name);
            made.Layer = Owner.Layer;
            made.EnterScene(parent);
        }
        else made.SetParent(parent);
        new Pose(part.Position, part.Rotation, part.Scale).ApplyTo(made);
        foreach (var (mesh, material) in part.Meshes) Add(made, mesh, Material ?? material);
        Parts.Add(made);
        foreach (var inner in part.Parts) Build(inner, made);
    }

    void Add(SceneObject part, Mesh mesh, Material material)
    {
        var view = part.Add<MeshView>();
        view.Mesh = mesh;
        view.Material = material;
        view.Enabled = !hidden;
        if (tint != Colour.White) view.OwnMaterial.Tint = tint;
    }
}
