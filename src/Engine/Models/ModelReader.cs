using SharpGLTF.Schema2;
using SharpGLTF.Validation;

namespace Scamper.Engine;

/// <summary>Reads .glb files. Their axes are right-handed (front +z, right -x), so x is negated and the winding flipped.</summary>
internal sealed class ModelReader
{
    readonly ModelRoot root;
    readonly MeshReader meshes;

    public ModelReader(string file) : this(ModelRoot.Load(file, Unchecked)) { }

    public ModelReader(byte[] bytes) : this(ModelRoot.ParseGLB(bytes, Unchecked)) { }

    ModelReader(ModelRoot root) => (this.root, meshes) = (root, new(root));

    static ReadSettings Unchecked => new() { Validation = ValidationMode.Skip };

    public static Vector3 Mirror(Vector3 v) => v with { X = -v.X };

    public static Quaternion Mirror(Quaternion q) => new(q.X, -q.Y, -q.Z, q.W);

    public Model Read()
    {
        var scene = root.DefaultScene ?? root.LogicalScenes.FirstOrDefault() ?? throw new FormatException("it holds no scene");
        return new([.. scene.VisualChildren.Select(ReadPart)], [.. root.LogicalAnimations.Select(ClipReader.Read)]);
    }

    ModelPart ReadPart(Node node)
    {
        var pose = node.LocalTransform.GetDecomposed();
        var part = new ModelPart(NameOf(node)) { Position = Mirror(pose.Translation), Rotation = Mirror(pose.Rotation), Scale = pose.Scale };
        part.Meshes.AddRange(meshes.Of(node));
        part.Parts.AddRange(node.VisualChildren.Select(ReadPart));
        return part;
    }

    /// <summary>Parts without a name are numbered, so that clips can find them.</summary>
    public static string NameOf(Node node) => string.IsNullOrEmpty(node.Name) ? $"part {node.LogicalIndex}" : node.Name;
}
