using System.Runtime.InteropServices;
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>A mesh's vertex and index buffers. The winding is flipped at upload, since OpenGL's axes are right-handed.</summary>
internal sealed unsafe class MeshBuffer : GpuResource
{
    // The first attribute location of the instance data; the vertex attributes come before it.
    const uint FirstOfInstance = 4;

    /// <summary>The longest edge along which light and haze may be interpolated.</summary>
    const float FineEdge = 60;

    static Vertex[] vertices = [];
    static ushort[] indices = [];

    uint array, vertexBuffer, indexBuffer;
    int vertexCount, indexCount, version;

    void Upload(Mesh mesh)
    {
        Renew();
        vertexCount = mesh.Positions.Count;
        indexCount = mesh.Triangles.Count / 3 * 3;
        version = mesh.Version;
        FillVertices(mesh);
        FillIndices(mesh);
        IsFine = HasOnlyShortEdges(mesh);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* start = vertices) vertexBuffer = Rlgl.LoadVertexBuffer(start, vertexCount * sizeof(Vertex), true);
        SetAttribute(0, 3, Rlgl.FLOAT, false, nameof(Vertex.Position));
        SetAttribute(1, 3, Rlgl.FLOAT, false, nameof(Vertex.Normal));
        SetAttribute(2, 2, Rlgl.FLOAT, false, nameof(Vertex.Uv));
        SetAttribute(3, 4, Rlgl.UNSIGNED_BYTE, true, nameof(Vertex.Colour));
        fixed (ushort* start = indices) indexBuffer = Rlgl.LoadVertexBufferElement(start, indexCount * sizeof(ushort), false);
        for (var location = FirstOfInstance; location < FirstOfInstance + 4; location++)
        {
            Rlgl.EnableVertexAttribute(location);
            Rlgl.SetVertexAttributeDivisor(location, 1);
        }
        Rlgl.DisableVertexArray();

        static void SetAttribute(uint location, int size, int type, bool scaled, string field)
        {
            Rlgl.SetVertexAttribute(location, size, type, scaled, sizeof(Vertex), (int)Marshal.OffsetOf<Vertex>(field));
            Rlgl.EnableVertexAttribute(location);
        }
    }

    /// <summary>Whether the triangles are small enough to be shaded per vertex.</summary>
    public bool IsFine { get; private set; }

    /// <summary>The buffer of a mesh, with its latest changes.</summary>
    public static MeshBuffer Of(Mesh mesh)
    {
        var buffer = mesh.Buffer;
        if (buffer is not { Works: true } || !buffer.TryUpdate(mesh))
        {
            // A released buffer's object is used again, so that a mesh that comes back into view allocates nothing.
            if (buffer is not { IsReleased: true }) mesh.Buffer = buffer = new();
            buffer.Upload(mesh);
            GpuResources.Cache(buffer);
        }
        buffer.Touch();
        return buffer;
    }

    /// <summary>Draws a range of an instance buffer.</summary>
    public void Draw(uint instances, int first, int count)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(instances);
        for (var row = 0; row < 4; row++)
            Rlgl.SetVertexAttribute(FirstOfInstance + (uint)row, 4, Rlgl.FLOAT, false, sizeof(Instance), first * sizeof(Instance) + row * sizeof(Vector4));
        Rlgl.DrawVertexArrayElementsInstanced(0, indexCount, null, count);
        CommandQueue.Add(indexCount / 3 * count);
    }

    /// <summary>Uploads a changed mesh in place; false if its vertex or triangle count has changed.</summary>
    bool TryUpdate(Mesh mesh)
    {
        if (version == mesh.Version) return true;
        if (vertexCount != mesh.Positions.Count || indexCount != mesh.Triangles.Count / 3 * 3) return false;
        version = mesh.Version;
        FillVertices(mesh);
        fixed (Vertex* start = vertices) Rlgl.UpdateVertexBuffer(vertexBuffer, start, vertexCount * sizeof(Vertex), 0);
        FillIndices(mesh);
        // The index buffer is state of the bound vertex array, so that must be bound first.
        Rlgl.EnableVertexArray(array);
        fixed (ushort* start = indices) Rlgl.UpdateVertexBufferElements(indexBuffer, start, indexCount * sizeof(ushort), 0);
        return true;
    }

    static bool HasOnlyShortEdges(Mesh mesh)
    {
        for (var i = 0; i < mesh.Triangles.Count / 3 * 3; i++)
            if (Vector3.Distance(mesh.Positions[mesh.Triangles[i]], mesh.Positions[mesh.Triangles[i % 3 == 2 ? i - 2 : i + 1]]) > FineEdge) return false;
        return true;
    }

    static void FillVertices(Mesh mesh)
    {
        var count = mesh.Positions.Count;
        if (vertices.Length < count) vertices = new Vertex[count];
        for (var i = 0; i < count; i++)
            vertices[i] = new(
                mesh.Positions[i],
                i < mesh.Normals.Count ? (Vector3)mesh.Normals[i] : Vector3.UnitY,
                i < mesh.Uvs.Count ? mesh.Uvs[i] with { Y = 1 - mesh.Uvs[i].Y } : default,
                i < mesh.Colours.Count ? mesh.Colours[i] : Colour32.White);
    }

    static void FillIndices(Mesh mesh)
    {
        var count = mesh.Triangles.Count / 3 * 3;
        if (indices.Length < count) indices = new ushort[count];
        for (var i = 0; i < count; i += 3)
        {
            indices[i] = mesh.Triangles[i];
            indices[i + 1] = mesh.Triangles[i + 2];
            indices[i + 2] = mesh.Triangles[i + 1];
        }
    }

    internal override void Free()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
    }

    readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector2 Uv, Colour32 Colour)
    {
        public readonly Vector3 Position = Position, Normal = Normal;
        public readonly Vector2 Uv = Uv;
        public readonly Colour32 Colour = Colour;
    }
}
