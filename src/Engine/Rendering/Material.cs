using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>How a surface looks. Whoever changes a material changes it for all who show it; <see cref="MeshView.OwnMaterial"/> gives a copy.
/// A file sets the fields by name, and what the shader asks for by names with an underscore.</summary>
public sealed class Material : Resource, IStored<Material>
{
    /// <summary>From this queue on, things are drawn from far to near over all solid ones, and hide nothing.</summary>
    public const int SeeThrough = 3000;

    static int made;

    /// <summary>What everything wears that has its colours in the mesh. Sharing it, equal things are drawn together.</summary>
    public static Material Clay { get; private set; } = new();

    /// <summary>Laid over the surface by its texture coordinates, again and again beyond its edges; none leaves the plain colours.</summary>
    public Picture? Picture;

    /// <summary>Multiplies all colours; with an alpha below 1 the surface is see-through whatever its queue.</summary>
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

    public static string Folder => "materials";
    public static string[] Endings => [".xml"];

    public float Alpha
    {
        get => Tint.A;
        set => Tint = Tint with { A = value };
    }

    internal int DrawnInQueue => Tint.A < 1 ? Math.Max(Queue, SeeThrough) : Queue;

    /// <summary>Whether the shader asks for a value of that name, such as "_WaveOffset".</summary>
    public bool Has(string name) => (Shader ?? Shader.Surface)?.InputQueue.ContainsKey(name) ?? false;

    public void Set(string name, float value) => values[name] = new(value);

    public void Set(string name, Vector4 value) => values[name] = value;

    /// <summary>A value of the shader: the one that was set, or else the shader's own.</summary>
    public Vector4 Get(string name) =>
        values.TryGetValue(name, out var value) ? value : (Shader ?? Shader.Surface)?.InputQueue.GetValueOrDefault(name) ?? default;

    public Material Clone()
    {
        var copy = new Material { Name = Name, Picture = Picture, Tint = Tint, Offset = Offset, Queue = Queue, Shader = Shader };
        foreach (var (name, value) in values) copy.values.Add(name, value);
        return copy;
    }

    public static Material Read(string file)
    {
        var material = new Material();
        foreach (var attribute in XDocument.Load(file).Root!.Attributes())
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
