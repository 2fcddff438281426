namespace Scamper.Engine;

/// <summary>A tree of named parts with meshes, and the clips that move them. A .glb of that name in the content folder takes the place of the baked one.</summary>
public sealed class Model : Resource, IStored<Model>
{
    public static string Folder => "models";
    public static string[] Endings => [".glb"];

    readonly Dictionary<string, ModelPart> partsByName = [];
    readonly Dictionary<string, Clip> clipsByName = [];

    internal Model(List<ModelPart> parts, List<Clip> clips)
    {
        (Parts, Clips) = (parts, clips);
        foreach (var part in parts) Enter(part);
        foreach (var clip in clips) clipsByName.TryAdd(clip.Name, clip);
    }

    /// <summary>The parts at the top.</summary>
    public IReadOnlyList<ModelPart> Parts { get; }

    public IReadOnlyList<Clip> Clips { get; }

    public ModelPart? FindPart(string name) => partsByName.GetValueOrDefault(name);

    public Clip? FindClip(string name) => clipsByName.GetValueOrDefault(name);

    public static Model Read(string file) => new ModelReader(file).Read();

    void Enter(ModelPart part)
    {
        partsByName.TryAdd(part.Name, part);
        foreach (var inner in part.Parts) Enter(inner);
    }
}

/// <summary>One part of a model, as it rests below its parent.</summary>
public sealed class ModelPart(string name)
{
    public string Name { get; } = name;
    public Vector3 Position { get; init; }
    public Quaternion Rotation { get; init; } = Quaternion.Identity;
    public Vector3 Scale { get; init; } = Vector3.One;

    /// <summary>One for each material that the part wears.</summary>
    public List<PartMesh> Meshes { get; } = [];

    public List<ModelPart> Parts { get; } = [];
}

public readonly record struct PartMesh(Mesh Mesh, Material Material);
