namespace Scamper.Engine;

/// <summary>A tree of named parts with meshes, and the clips that move them. A .glb of that name in the content folder takes
/// the place of the baked one.</summary>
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

    /// <summary>The root parts.</summary>
    internal IReadOnlyList<ModelPart> Parts { get; }

    public IReadOnlyList<Clip> Clips { get; }

    internal ModelPart? FindPart(string name) => partsByName.GetValueOrDefault(name);

    internal Clip? FindClip(string name) => clipsByName.GetValueOrDefault(name);

    /// <summary>Reads a model, and its level of detail for the distance, NAME_far.glb.</summary>
    public static Model Read(string file)
    {
        var model = ModelCache.Read(file);
        var far = Path.Combine(Path.GetDirectoryName(file)!, Path.GetFileNameWithoutExtension(file) + "_far.glb");
        if (File.Exists(far)) model.TakeFar(ModelCache.Read(far));
        return model;
    }

    /// <summary>A model that came from elsewhere, such as a download; none where the bytes are no .glb.</summary>
    public static Model? FromBytes(byte[] bytes)
    {
        try
        {
            return new ModelReader(bytes).Read();
        }
        catch (Exception)
        {
            // The library reports damage with exceptions of many kinds.
            return null;
        }
    }

    void TakeFar(Model far)
    {
        foreach (var (name, part) in partsByName)
            if (far.FindPart(name) is { } simple && simple.Meshes.Count == part.Meshes.Count)
                for (var i = 0; i < part.Meshes.Count; i++) part.Meshes[i].Mesh.Far = simple.Meshes[i].Mesh;
    }

    void Enter(ModelPart part)
    {
        partsByName.TryAdd(part.Name, part);
        foreach (var inner in part.Parts) Enter(inner);
    }
}

/// <summary>One part of a model, as it rests below its parent.</summary>
internal sealed class ModelPart(string name)
{
    public string Name { get; } = name;
    public Vector3 Position { get; init; }
    public Quaternion Rotation { get; init; } = Quaternion.Identity;
    public Vector3 Scale { get; init; } = Vector3.One;

    /// <summary>One for each material that the part wears.</summary>
    public List<PartMesh> Meshes { get; } = [];

    public List<ModelPart> Parts { get; } = [];
}

internal readonly record struct PartMesh(Mesh Mesh, Material Material);
