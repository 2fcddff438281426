using Raylib_cs;

namespace Scamper.Engine;

/// <summary>One camera's draw list: opaque meshes are instanced by material and mesh, transparent ones are sorted from far to near.</summary>
internal static class DrawList
{
    static ulong[] keys = new ulong[256];
    static Entry[] entries = new Entry[256];
    static Instance[] instances = new Instance[256], sorted = new Instance[256];
    static int count;
    static InstanceBuffer? buffer;

    /// <summary>The draw calls since the frame began.</summary>
    public static int Calls { get; set; }

    /// <summary>Raised for every instance that is added.</summary>
    public static event Action<Mesh, Instance>? Added;

    /// <summary>Adds a mesh at the level of detail of its distance, faded where it crosses the line of sight.</summary>
    /// <param name="place">Its origin, relative to the eye.</param>
    public static void Add(Mesh mesh, Material material, in Matrix4x4 world, Vector3 place, in SightLine sight)
    {
        if (material.Shader is null && IsLostInHaze(mesh, world, place)) return;
        var (distance, opacity) = (place.Length(), sight.Opacity(mesh, material, world, place));
        if (opacity > 0) Add(mesh.SeenFrom(distance), material, new(world, place, new(1, 1, 1, opacity)), distance);
    }

    /// <param name="distance">From the eye.</param>
    public static void Add(Mesh mesh, Material material, in Instance instance, float distance)
    {
        if (mesh.Triangles.Count == 0) return;
        if (count == keys.Length) Grow();
        var blends = material.DrawnInQueue >= Material.SeeThrough || instance.Tint.W < 1;
        var queue = (ulong)Math.Clamp(material.DrawnInQueue, blends ? Material.SeeThrough : 0, 0xFFF) << 52;
        var far = BitConverter.SingleToUInt32Bits(MathF.Max(distance, 0));
        // Textured surfaces are the ground and cost most, so they come after what hides parts of them.
        var order = (material.Picture is null ? 0 : 0x8000) | material.Number & 0x7FFF;
        // The index in the lowest bits keeps the sort stable, or equal keys would flicker.
        keys[count] = queue | (blends
            ? (ulong)(~far >> 8) << 28 | (uint)count
            : (ulong)order << 36 | (ulong)(mesh.Number & 0xFFFF) << 20 | far >> 12);
        entries[count] = new(mesh, material, blends, count);
        instances[count++] = instance;
        Added?.Invoke(mesh, instance);
    }

    public static void Draw(in View view)
    {
        if (count == 0) return;
        Array.Sort(keys, entries, 0, count);
        for (var i = 0; i < count; i++) sorted[i] = instances[entries[i].Instance];
        if (buffer is not { Works: true } || buffer.Size < sorted.Length) buffer = new(sorted.Length);
        buffer.Fill(sorted, count);

        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        ShaderProgram? program = null;
        (Material? Material, bool Blends, bool IsFine) state = default;
        for (var i = 0; i < count;)
        {
            var first = i;
            var (mesh, material, blends, _) = entries[i];
            do i++;
            while (i < count && entries[i].Mesh == mesh && entries[i].Material == material && entries[i].Blends == blends);
            var buffers = MeshBuffer.Of(mesh);
            if (state != (material, blends, buffers.IsFine))
            {
                state = (material, blends, buffers.IsFine);
                program = Begin(material, blends, buffers.IsFine, view);
            }
            if (program is null) continue;
            buffers.Draw(buffer.Id, first, i - first);
            Calls++;
        }
        End();
    }

    /// <summary>Beyond the end of the haze a plain surface has the colour of the sky.</summary>
    static bool IsLostInHaze(Mesh mesh, in Matrix4x4 world, Vector3 place) => Atmosphere.Current is { Fog: true } air
        && (place + Vector3.TransformNormal(mesh.Bounds.Centre, world)).Length() - mesh.Radius * Frustum.LongestAxis(world) > air.FogEnd;

    static ShaderProgram? Begin(Material material, bool blends, bool isFine, in View view)
    {
        if (blends)
        {
            Rlgl.EnableColorBlend();
            Rlgl.DisableDepthMask();
        }
        else
        {
            Rlgl.DisableColorBlend();
            Rlgl.EnableDepthMask();
        }
        var program = ShaderProgram.Of(material, isFine);
        program?.Use(view);
        program?.Set(material);
        return program;
    }

    /// <summary>Restores the render state that 2D drawing expects.</summary>
    static void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableVertexBuffer();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        // Drops the references, so that drawn meshes can be collected.
        Array.Clear(entries, 0, count);
        count = 0;
    }

    static void Grow()
    {
        var size = count * 2;
        Array.Resize(ref keys, size);
        Array.Resize(ref entries, size);
        Array.Resize(ref instances, size);
        Array.Resize(ref sorted, size);
    }

    readonly record struct Entry(Mesh Mesh, Material Material, bool Blends, int Instance);
}
