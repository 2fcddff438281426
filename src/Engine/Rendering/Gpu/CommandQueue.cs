using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Flushes OpenGL's commands every so many triangles. A software renderer fills no pixel before a flush, so this lets its
/// threads rasterise one batch while the window's thread transforms the next.</summary>
internal static partial class CommandQueue
{
    const int Batch = 15_000;

    static int queued;

    public static void Add(int triangles)
    {
        queued += triangles;
        if (queued < Batch) return;
        queued = 0;
        if (OperatingSystem.IsLinux()) Flush();
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glFlush")]
    private static partial void Flush();
}
