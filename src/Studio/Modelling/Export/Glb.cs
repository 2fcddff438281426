using SharpGLTF.Schema2;

namespace Scamper.Studio;

/// <summary>Writes figures as .glb. Its space is right-handed, ours left-handed: x changes its sign, and triangles their order.</summary>
public static partial class Glb
{
    public static byte[] Write(Figure figure, IReadOnlyDictionary<Part, MeshData> meshes)
    {
        var file = ModelRoot.CreateModel();
        var scene = file.UseScene(0);
        var material = file.CreateMaterial("Clay");
        material.InitializePBRMetallicRoughness();
        var nodes = new Dictionary<Part, Node>();
        foreach (var part in figure.Parts) Add(part, Vector3.Zero, scene.CreateNode);
        WriteClips(file, nodes, figure);
        return file.WriteGLB().ToArray();

        void Add(Part part, Vector3 parent, Func<string, Node> create)
        {
            var node = nodes[part] = create(part.Name);
            node.LocalTransform = Matrix4x4.CreateScale(part.RestSize) * Matrix4x4.CreateTranslation(Mirror(part.Joint - parent));
            if (meshes.TryGetValue(part, out var mesh)) node.Mesh = Write(file, material, part, mesh);
            foreach (var child in part.Parts) Add(child, part.Joint, node.CreateNode);
        }
    }

    /// <summary>Meshes a figure within a budget of triangles, and writes it.</summary>
    public static byte[] Sculpt(Figure figure, int triangles) => Write(figure, Sculptor.Mesh(figure, triangles));

    /// <summary>Writes only the clips of a figure, for all models that have parts of the same names.</summary>
    public static byte[] WriteClips(Figure figure) => Write(figure, new Dictionary<Part, MeshData>());

    /// <summary>Writes a model of one part.</summary>
    public static byte[] Write(MeshData mesh)
    {
        var body = new Part("Body", Vector3.Zero, null);
        return Write(new(body), new Dictionary<Part, MeshData> { [body] = mesh });
    }

    /// <summary>Writes an unlit mesh that wears a translucent .png; an empty mesh gives a model without any.</summary>
    public static byte[] WriteDecal(MeshData mesh, byte[] picture)
    {
        var file = ModelRoot.CreateModel();
        var node = file.UseScene(0).CreateNode("Decal");
        var material = file.CreateMaterial("Decal");
        material.InitializeUnlit();
        material.Alpha = AlphaMode.BLEND;
        material.FindChannel("BaseColor")!.Value.SetTexture(0, file.UseImage(picture));
        if (mesh.TriangleCount > 0) node.Mesh = Write(file, material, new("Decal", Vector3.Zero, null), mesh);
        return file.WriteGLB().ToArray();
    }

    static Vector3 Mirror(Vector3 v) => v with { X = -v.X };

    static Quaternion Mirror(Quaternion q) => new(q.X, -q.Y, -q.Z, q.W);
}
