using Raylib_cs;

namespace Scamper.Engine;

/// <summary>The GPU buffer of one camera's instances.</summary>
internal sealed unsafe class InstanceBuffer(int size) : GpuResource
{
    public readonly uint Id = Rlgl.LoadVertexBuffer(null, size * sizeof(Instance), true);
    public readonly int Size = size;

    public void Fill(Instance[] instances, int count)
    {
        fixed (Instance* start = instances) Rlgl.UpdateVertexBuffer(Id, start, count * sizeof(Instance), 0);
    }

    internal override void Free() => Rlgl.UnloadVertexBuffer(Id);
}
