namespace Scamper.Engine;

/// <summary>A GPU resource. It is released some time after it has been garbage collected, or, if it is cached, once it is idle.</summary>
internal abstract class GpuResource
{
    int session = GpuResources.Session;

    public bool IsReleased { get; private set; }

    /// <summary>Whether it has not been released, and the window for which it was made is still open.</summary>
    public bool Works => !IsReleased && GpuResources.Ready && session == GpuResources.Session;

    /// <summary>The frame of the last <see cref="Touch"/>.</summary>
    public long LastUse { get; private set; }

    public void Touch() => LastUse = Clock.Frame;

    public void Release()
    {
        if (Works) Free();
        IsReleased = true;
    }

    /// <summary>Tells that a released resource is being made anew, in the open window.</summary>
    protected void Renew()
    {
        session = GpuResources.Session;
        IsReleased = false;
    }

    internal abstract void Free();

    ~GpuResource() => GpuResources.Drop(this);
}
