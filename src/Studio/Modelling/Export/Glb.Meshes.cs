/*
 * Packs the mesh of a part into a glTF primitive: each list is converted to the conventions of the
 * format, copied into a buffer view of its own and described by an accessor that the primitive
 * refers to. Positions, normals, colours and any texture places run in parallel, so one index
 * addresses them all. Mirroring x would turn the triangles inside out, so the index loop swaps two
 * corners of each.
 */
using System.Runtime.InteropServices;
using SharpGLTF.Memory;
using SharpGLTF.Schema2;

namespace Scamper.Studio;

public static partial class Glb
{
    static SharpGLTF.Schema2.Mesh Write(ModelRoot file, SharpGLTF.Schema2.Material material, Part part, MeshData mesh)
    {
        var written = file.CreateMesh(part.Name);
        var triangles = written.CreatePrimitive();
        triangles.Material = material;
        // Positions are those of the whole figure, while the node already stands at the joint;
        // without the subtraction the joint would count twice.
        triangles.SetVertexAccessor("POSITION", Vectors(file, mesh.Positions.Select(point => Mirror(point - part.Joint))));
        triangles.SetVertexAccessor("NORMAL", Vectors(file, mesh.Normals.Select(Mirror)));
        triangles.SetVertexAccessor("COLOR_0", Colours(file, mesh.Colours));
        if (mesh.Uvs.Count > 0) triangles.SetVertexAccessor("TEXCOORD_0", Places(file, mesh.Uvs));
        var indices = new ushort[mesh.Triangles.Count];
        for (var i = 0; i < indices.Length; i += 3)
        {
            indices[i] = Index(i);
            indices[i + 1] = Index(i + 2);
            indices[i + 2] = Index(i + 1);
        }
        var accessor = file.CreateAccessor();
        accessor.SetIndexData(View(file, indices, BufferMode.ELEMENT_ARRAY_BUFFER), 0, indices.Length, IndexEncodingType.UNSIGNED_SHORT);
        triangles.SetIndexAccessor(accessor);
        return written;

        // An index above 65535 throws here instead of wrapping round to a wrong vertex.
        ushort Index(int i) => checked((ushort)mesh.Triangles[i]);
    }

    static Accessor Vectors(ModelRoot file, IEnumerable<Vector3> values)
    {
        var array = values.ToArray();
        var accessor = file.CreateAccessor();
        accessor.SetVertexData(View(file, array, BufferMode.ARRAY_BUFFER), 0, array.Length, new AttributeFormat(DimensionType.VEC3));
        return accessor;
    }

    /// <summary>glTF has v = 0 at the top, our meshes at the bottom.</summary>
    static Accessor Places(ModelRoot file, List<Vector2> uvs)
    {
        var array = uvs.Select(uv => uv with { Y = 1 - uv.Y }).ToArray();
        var accessor = file.CreateAccessor();
        accessor.SetVertexData(View(file, array, BufferMode.ARRAY_BUFFER), 0, array.Length, new AttributeFormat(DimensionType.VEC2));
        return accessor;
    }

    /// <summary>glTF colours are linear; 16 bits avoid banding in the dark ones.</summary>
    static Accessor Colours(ModelRoot file, List<Vector3> colours)
    {
        var array = new ushort[colours.Count * 4];
        // Four entries make one colour: entry 6 is the blue of colour 1, entry 7 its full alpha.
        // Clamping comes first, so that the product fits 16 bits.
        for (var i = 0; i < array.Length; i++)
            array[i] = i % 4 == 3 ? ushort.MaxValue : (ushort)MathF.Round(ushort.MaxValue * ToLight(Math.Clamp(colours[i / 4][i % 4], 0, 1)));
        var accessor = file.CreateAccessor();
        var format = new AttributeFormat(DimensionType.VEC4, EncodingType.UNSIGNED_SHORT, true);
        accessor.SetVertexData(View(file, array, BufferMode.ARRAY_BUFFER), 0, colours.Count, format);
        return accessor;
    }

    /// <summary>
    /// The sRGB decoding curve, straight near black and a power above: 0.5 as shown becomes about
    /// 0.214 of light.
    /// </summary>
    static float ToLight(float shown) => shown <= 0.04045f ? shown / 12.92f : MathF.Pow((shown + 0.055f) / 1.055f, 2.4f);

    static BufferView View<T>(ModelRoot file, T[] values, BufferMode mode) where T : unmanaged =>
        file.UseBufferView(MemoryMarshal.AsBytes(values.AsSpan()).ToArray(), 0, null, 0, mode);
}
