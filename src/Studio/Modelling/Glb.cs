/*
 * Builds a glTF model in memory from a tree of parts, their meshes and the motions of the figure,
 * and returns it as binary bytes. Nodes come first, one for each part and nested like the parts;
 * the map from part to node then tells each clip what to animate. Everything that has a place or
 * direction passes through a mirror on its way out, and vertex data ends in buffer views that
 * accessors describe.
 */
using System.Text.Json.Nodes;
using SharpGLTF.Schema2;

namespace Scamper.Studio;

/// <summary>Writes figures as .glb. Its space is right-handed, ours left-handed: x changes its sign, and triangles their order.</summary>
public static class Glb
{
    public static byte[] Write(Figure figure, IReadOnlyDictionary<Part, MeshData> meshes)
    {
        var file = ModelRoot.CreateModel();
        var scene = file.UseScene(0);
        var material = file.CreateMaterial("Clay");
        material.InitializePBRMetallicRoughness();
        var nodes = new Dictionary<Part, Node>();
        // Fills the map of nodes before any clip is written, since clips look their parts up in
        // it. Parts are records and compare by value, so a changed copy of a part finds neither
        // its node nor its mesh.
        foreach (var part in figure.Parts) Add(part, Vector3.Zero, scene.CreateNode);
        foreach (var motion in figure.Motions) Write(file, nodes, motion, Recording.Of(figure, motion));
        return file.WriteGLB().ToArray();

        void Add(Part part, Vector3 parent, Func<string, Node> create)
        {
            var node = nodes[part] = create(part.Name);
            // Joints are given in the space of the figure, but a node is placed relative to its
            // parent: a joint at x = 3 under one at x = 1 gets a translation of -2.
            node.LocalTransform = Matrix4x4.CreateTranslation(Mirror(part.Joint - parent));
            // A part without a mesh still gets its node, so that clips can move it and its
            // children can hang on it.
            if (meshes.TryGetValue(part, out var mesh)) node.Mesh = Write(file, material, part, mesh);
            foreach (var child in part.Parts) Add(child, part.Joint, node.CreateNode);
        }
    }

    static SharpGLTF.Schema2.Mesh Write(ModelRoot file, SharpGLTF.Schema2.Material material, Part part, MeshData mesh)
    {
        var written = file.CreateMesh(part.Name);
        var triangles = written.CreatePrimitive();
        triangles.Material = material;
        // Vertices become relative to the joint, which is the origin of the node, so that turning
        // the node turns the mesh about that point. Normals are directions and are only mirrored.
        triangles.SetVertexAccessor("POSITION", Vectors(file, mesh.Positions.Select(point => Mirror(point - part.Joint))));
        triangles.SetVertexAccessor("NORMAL", Vectors(file, mesh.Normals.Select(Mirror)));
        triangles.SetVertexAccessor("COLOR_0", Colours(file, mesh.Colours));
        var indices = new ushort[mesh.Triangles.Count];
        // The last two corners change places to make up for the mirrored x. The count must be a
        // multiple of three, and an index above 65535 throws rather than wraps.
        for (var i = 0; i < indices.Length; i += 3)
            (indices[i], indices[i + 1], indices[i + 2]) = (checked((ushort)mesh.Triangles[i]), checked((ushort)mesh.Triangles[i + 2]), checked((ushort)mesh.Triangles[i + 1]));
        var accessor = file.CreateAccessor();
        accessor.SetIndexData(View(file, indices, BufferMode.ELEMENT_ARRAY_BUFFER), 0, indices.Length, IndexEncodingType.UNSIGNED_SHORT);
        triangles.SetIndexAccessor(accessor);
        return written;
    }

    static void Write(ModelRoot file, Dictionary<Part, Node> nodes, Motion motion, IEnumerable<Track> tracks)
    {
        var clip = file.CreateAnimation(motion.Name);
        // Only a looping clip carries this extra; others get none.
        if (motion.Loops) clip.Extras = new JsonObject { ["wrap"] = "Loop" };
        foreach (var (part, moves, turns, scales) in tracks)
        {
            clip.CreateTranslationChannel(nodes[part], Keys(moves, motion.Seconds, Mirror));
            clip.CreateRotationChannel(nodes[part], Keys(turns, motion.Seconds, Mirror));
            clip.CreateScaleChannel(nodes[part], Keys(scales, motion.Seconds, scale => scale));
        }
    }

    /// <summary>Values at even steps; of one that never changes only the first and the last.</summary>
    static Dictionary<float, T> Keys<T>(T[] values, float seconds, Func<T, T> convert) where T : struct
    {
        // The step between kept samples: the whole length if all values are equal, otherwise 1. At
        // least two values are needed, or the divisions below have a zero divisor.
        var every = Array.TrueForAll(values, value => value.Equals(values[0])) ? values.Length - 1 : 1;
        // Nine equal values over 2 seconds give keys at 0 and 2 only; nine differing ones give a
        // key every 0.25 seconds.
        return Enumerable.Range(0, (values.Length - 1) / every + 1).ToDictionary(i => seconds * (i * every) / (values.Length - 1), i => convert(values[i * every]));
    }

    static Vector3 Mirror(Vector3 v) => v with { X = -v.X };

    /// <summary>
    /// Mirroring x leaves turns about the x axis as they are and reverses those about y and z.
    /// </summary>
    static Quaternion Mirror(Quaternion q) => new(q.X, -q.Y, -q.Z, q.W);

    static Accessor Vectors(ModelRoot file, IEnumerable<Vector3> values)
    {
        var array = values.ToArray();
        var accessor = file.CreateAccessor();
        accessor.SetVertexData(View(file, array, BufferMode.ARRAY_BUFFER), 0, array.Length, new SharpGLTF.Memory.AttributeFormat(DimensionType.VEC3, EncodingType.FLOAT, false));
        return accessor;
    }

    /// <summary>The format keeps linear light, in 16 bits so that dark colours stay smooth.</summary>
    static Accessor Colours(ModelRoot file, List<Vector3> colours)
    {
        var array = new ushort[colours.Count * 4];
        // The index i / 4 picks the colour and i % 4 its channel, with full alpha as the fourth.
        // Clamping keeps the rounded product within 16 bits.
        for (var i = 0; i < array.Length; i++)
            array[i] = i % 4 == 3 ? ushort.MaxValue : (ushort)MathF.Round(ToLight(Math.Clamp(colours[i / 4][i % 4], 0, 1)) * ushort.MaxValue);
        var accessor = file.CreateAccessor();
        accessor.SetVertexData(View(file, array, BufferMode.ARRAY_BUFFER), 0, colours.Count, new SharpGLTF.Memory.AttributeFormat(DimensionType.VEC4, EncodingType.UNSIGNED_SHORT, true));
        return accessor;
    }

    static float ToLight(float shown) => shown <= 0.04045f ? shown / 12.92f : MathF.Pow((shown + 0.055f) / 1.055f, 2.4f);

    /// <summary>
    /// The values are copied as raw bytes, so the element type must match the format that the
    /// accessor declares.
    /// </summary>
    static BufferView View<T>(ModelRoot file, T[] values, BufferMode mode) where T : unmanaged =>
        file.UseBufferView(System.Runtime.InteropServices.MemoryMarshal.AsBytes(values.AsSpan()).ToArray(), 0, null, 0, mode);
}
