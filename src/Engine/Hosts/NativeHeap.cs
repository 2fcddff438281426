using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Tunes glibc's malloc, which holds all textures and buffers under software rendering. With another C library it does nothing.</summary>
internal static unsafe class NativeHeap
{
    const int TrimThreshold = -1, TopPad = -2;

    /// <summary>Makes malloc keep freed memory. Software rendering allocates tens of megabytes a frame, and returning them to the system costs more than
    /// drawing.</summary>
    public static void KeepFreedMemory()
    {
        var set = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (set is null) return;
        _ = set(TrimThreshold, 256 << 20);
        _ = set(TopPad, 16 << 20);
    }

    /// <summary>Returns the free pages of all arenas to the system.</summary>
    public static void Trim()
    {
        var trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
        if (trim is not null) _ = trim(0);
    }

    static nint Find(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var address)
            ? address : 0;
}
