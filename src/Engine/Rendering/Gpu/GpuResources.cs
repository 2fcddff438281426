using System.Collections.Concurrent;

namespace Scamper.Engine;

/// <summary>The GPU resources of the open window. They belong to that window's thread.</summary>
internal static class GpuResources
{
    static readonly ConcurrentQueue<GpuResource> Unused = new();

    /// <summary>Counts the windows. What was made for an earlier one is gone with it.</summary>
    public static int Session { get; private set; }

    /// <summary>Whether there is a window to draw in.</summary>
    public static bool Ready { get; private set; }

    public static void Open()
    {
        Session++;
        Ready = true;
    }

    public static void Close() => Ready = false;

    /// <summary>Queues an object for release. It may be called from any thread, such as the finalizer's.</summary>
    public static void Drop(GpuResource unused) => Unused.Enqueue(unused);

    /// <summary>Releases the queued objects.</summary>
    public static void Tidy()
    {
        while (Unused.TryDequeue(out var unused))
            if (unused.Works) unused.Free();
    }
}

/// <summary>A GPU resource. It is released some time after it has been garbage collected.</summary>
internal abstract class GpuResource
{
    readonly int session = GpuResources.Session;

    /// <summary>Whether the window for which it was made is still open.</summary>
    public bool Works => GpuResources.Ready && session == GpuResources.Session;

    internal abstract void Free();

    ~GpuResource() => GpuResources.Drop(this);
}
