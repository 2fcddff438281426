using SharpGLTF.Schema2;
using FileImage = SharpGLTF.Schema2.Image;

namespace Scamper.Engine;

/// <summary>Reads the meshes of a .glb. Skinned meshes become rigid pieces: each triangle goes to the bone with the greatest weight.</summary>
internal sealed class MeshReader
{
    readonly Dictionary<Node, List<PartMesh>> meshes = [];
    readonly Dictionary<(FileImage? Picture, bool SeeThrough), Material> materials = [];

    public MeshReader(ModelRoot root)
    {
        foreach (var node in root.LogicalNodes)
            foreach (var primitive in node.Mesh?.Primitives ?? [])
                if (primitive.GetVertexAccessor("POSITION") is not null) Read(node, primitive);
        foreach (var (mesh, _) in meshes.Values.SelectMany(list => list))
        {
            if (mesh.Normals.Count == 0) mesh.RecalculateNormals();
            mesh.Changed();
        }
    }

    public IReadOnlyList<PartMesh> Of(Node node) => meshes.GetValueOrDefault(node) ?? [];

    void Read(Node node, MeshPrimitive primitive)
    {
        var corners = new Corners(primitive);
        var material = MaterialOf(primitive);
        var bones = node.Skin is null ? null : new Bones(node.Skin, primitive);
        // A mirrored node flips the winding once more.
        var isMirrored = bones is null && node.WorldMatrix.GetDeterminant() < 0;
        // The mesh into which each corner was last copied, and its index there.
        var copies = new (Mesh? Mesh, int Index)[corners.Count];
        Mesh? mesh = null;
        foreach (var (a, b, c) in primitive.GetTriangleIndices())
        {
            var (target, place) = bones is null ? (node, Matrix4x4.Identity) : bones[bones.Of(a, b, c)];
            if (mesh is null || bones is not null || IsFull(mesh)) mesh = MeshFor(target, material, corners);
            if (bones is null && mesh.Triangles.Count == 0) corners.Reserve(mesh);
            foreach (var corner in (ReadOnlySpan<int>)(isMirrored ? [a, b, c] : [a, c, b]))
            {
                // Without normals, glTF asks for flat shading, so vertices are not shared.
                if (!corners.HasNormals || copies[corner].Mesh != mesh) copies[corner] = (mesh, corners.CopyTo(mesh, corner, place));
                mesh.Triangles.Add((ushort)copies[corner].Index);
            }
        }
    }

    static bool IsFull(Mesh mesh) => mesh.Positions.Count > Mesh.MostVertices - 3;

    /// <summary>Primitives of one material are merged into one mesh; base colours go into the vertices.</summary>
    Mesh MeshFor(Node node, Material material, Corners corners)
    {
        if (!meshes.TryGetValue(node, out var list)) meshes[node] = list = [];
        foreach (var (known, worn) in list)
            if (worn == material && corners.Fit(known) && !IsFull(known)) return known;
        var mesh = new Mesh { Name = ModelReader.NameOf(node) };
        list.Add(new(mesh, material));
        return mesh;
    }

    Material MaterialOf(MeshPrimitive primitive)
    {
        var picture = primitive.Material?.FindChannel("BaseColor")?.Texture?.PrimaryImage;
        var seeThrough = primitive.Material?.Alpha == AlphaMode.BLEND;
        if (picture is null && !seeThrough) return Material.Clay;
        if (materials.TryGetValue((picture, seeThrough), out var known)) return known;
        var made = new Material { Picture = picture is null ? null : Picture.FromBytes(picture.Content.Content.ToArray()) };
        if (primitive.Material is { Unlit: true }) made.Shader = Content.Load<Shader>("flat");
        if (seeThrough) made.Queue = Material.SeeThrough;
        return materials[(picture, seeThrough)] = made;
    }

    /// <summary>A primitive's vertex attributes, with defaults for those that it lacks.</summary>
    sealed class Corners(MeshPrimitive primitive)
    {
        readonly IList<Vector3> positions = primitive.GetVertexAccessor("POSITION").AsVector3Array();
        readonly IList<Vector3>? normals = primitive.GetVertexAccessor("NORMAL")?.AsVector3Array();
        readonly IList<Vector4>? colours = primitive.GetVertexAccessor("COLOR_0")?.AsColorArray();
        readonly IList<Vector2>? uvs = primitive.GetVertexAccessor("TEXCOORD_0")?.AsVector2Array();
        readonly Vector4 paint = primitive.Material?.FindChannel("BaseColor")?.Color ?? Vector4.One;

        public int Count => positions.Count;

        public bool HasNormals => normals is not null;

        public bool Fit(Mesh mesh) => mesh.Normals.Count > 0 == HasNormals && mesh.HasUvs == uvs is not null;

        /// <summary>Sizes an empty mesh's lists for the whole primitive.</summary>
        public void Reserve(Mesh mesh)
        {
            mesh.Positions.Capacity = mesh.Normals.Capacity = mesh.Colours.Capacity = Count;
            mesh.Uvs.Capacity = uvs?.Count ?? 0;
            mesh.Triangles.Capacity = primitive.IndexAccessor?.Count ?? Count;
        }

        /// <returns>The index of the new vertex.</returns>
        public int CopyTo(Mesh mesh, int corner, in Matrix4x4 place)
        {
            mesh.Positions.Add(ModelReader.Mirror(Vector3.Transform(positions[corner], place)));
            if (normals is not null) mesh.Normals.Add(ModelReader.Mirror(Vector3.TransformNormal(normals[corner], place)).Normalized());
            // glTF has v = 0 at the top, our meshes at the bottom.
            if (uvs is not null) mesh.Uvs.Add(uvs[corner] with { Y = 1 - uvs[corner].Y });
            mesh.Colours.Add(ToScreen((colours?[corner] ?? Vector4.One) * paint));
            return mesh.Positions.Count - 1;
        }

        /// <summary>glTF colours are linear, ours are sRGB.</summary>
        static Colour32 ToScreen(Vector4 light) => new(ToScreen(light.X), ToScreen(light.Y), ToScreen(light.Z), ToByte(light.W));

        static byte ToScreen(float light) => ToByte(light <= 0.0031308f ? light * 12.92f : 1.055f * MathF.Pow(light, 1 / 2.4f) - 0.055f);

        static byte ToByte(float part) => (byte)MathF.Round(255 * Math.Clamp(part, 0, 1));
    }

    /// <summary>The skin of a mesh.</summary>
    sealed class Bones(Skin skin, MeshPrimitive primitive)
    {
        readonly IList<Vector4> joints = primitive.GetVertexAccessor("JOINTS_0").AsVector4Array();
        readonly IList<Vector4> weights = primitive.GetVertexAccessor("WEIGHTS_0").AsVector4Array();

        readonly (Node Node, Matrix4x4 FromMesh)[] bones = [.. Enumerable.Range(0, skin.JointsCount).Select(skin.GetJoint)];

        public (Node Node, Matrix4x4 FromMesh) this[int bone] => bones[bone];

        public int Of(int a, int b, int c)
        {
            var held = new Dictionary<int, float>();
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
                for (var i = 0; i < 4; i++)
                    held[(int)joints[corner][i]] = held.GetValueOrDefault((int)joints[corner][i]) + weights[corner][i];
            return held.MaxBy(bone => bone.Value).Key;
        }
    }
}
