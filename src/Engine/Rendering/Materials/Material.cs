namespace Scamper.Engine;

/// <summary>How a surface looks. Whoever changes a material changes it for all who show it; <see cref="MeshView.OwnMaterial"/> gives a copy.
/// A file sets the fields by name, and what the shader asks for by names with an underscore.</summary>
public sealed class Material : Resource, IStored<Material>
{
    /// <summary>The first transparent render queue: sorted from far to near, after the opaque ones, without depth writes.</summary>
    public const int SeeThrough = 3000;

    static int made;

    /// <summary>The shared material of all vertex-coloured meshes, which lets equal ones be instanced.</summary>
    public static Material Clay { get; private set; } = new();

    /// <summary>The texture, which repeats; without one only the vertex colours show.</summary>
    public Picture? Picture;

    /// <summary>Multiplies all colours. An alpha below 1 makes the surface transparent whatever its queue.</summary>
    public Colour Tint = Colour.White;

    /// <summary>Moves the picture over the surface, in widths and heights of the picture.</summary>
    public Vector2 Offset;

    /// <summary>Lower numbers are drawn first.</summary>
    public int Queue = 2000;

    /// <summary>None is the plain lit surface.</summary>
    public Shader? Shader;

    /// <summary>Whether it was made for a single <see cref="MeshView"/>.</summary>
    internal bool IsOwn;

    internal readonly int Number = Interlocked.Increment(ref made);
    readonly Dictionary<string, Vector4> values = [];

    internal Dictionary<string, Matrix4x4>? Matrices { get; private set; }
    internal Dictionary<string, RenderTexture>? Textures { get; private set; }

    public static string Folder => "materials";
    public static string[] Endings => [".xml"];

    public float Alpha
    {
        get => Tint.A;
        set => Tint = Tint with { A = value };
    }

    internal int DrawnInQueue => Tint.A < 1 ? Math.Max(Queue, SeeThrough) : Queue;

    /// <summary>Whether the shader has a uniform of that name, such as "_WaveOffset".</summary>
    public bool Has(string name) => (Shader ?? Shader.Surface)?.Uniforms.ContainsKey(name) ?? false;

    public void Set(string name, float value) => values[name] = new(value);

    public void Set(string name, Vector4 value) => values[name] = value;

    public void Set(string name, in Matrix4x4 value) => (Matrices ??= [])[name] = value;

    public void Set(string name, RenderTexture value) => (Textures ??= [])[name] = value;

    /// <summary>A uniform's value: the one that was set, or the shader's default.</summary>
    public Vector4 Get(string name) =>
        values.TryGetValue(name, out var value) ? value : (Shader ?? Shader.Surface)?.Uniforms.GetValueOrDefault(name) ?? default;

    public Material Clone()
    {
        var copy = new Material { Name = Name, Picture = Picture, Tint = Tint, Offset = Offset, Queue = Queue, Shader = Shader };
        foreach (var (name, value) in values) copy.values.Add(name, value);
        copy.Matrices = Matrices?.ToDictionary();
        copy.Textures = Textures?.ToDictionary();
        return copy;
    }

    public static Material Read(string file)
    {
        var material = new Material();
        foreach (var attribute in XmlFile.Load(file).Attributes())
        {
            var name = attribute.Name.LocalName;
            if (name.StartsWith('_')) material.Set(name, Values.Parse<Vector4>(attribute.Value));
            else if (AuthoredValue.Find(typeof(Material), name) is { } value) value.Set(material, Values.Parse(value.Type, attribute.Value));
            else throw new FormatException($"a material has no \"{name}\"");
        }
        return material;
    }

    [GameStart]
    internal static void Renew() => Clay = new() { Name = nameof(Clay) };
}
