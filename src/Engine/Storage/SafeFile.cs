using System.Text;

namespace Scamper.Engine;

/// <summary>Atomic file writes: a reader, a crash or a full disk sees the old file or the new one, never a part.</summary>
public static class SafeFile
{
    public static void Write(string path, string text, bool flush = false) => Write(path, Encoding.UTF8.GetBytes(text), flush);

    /// <summary>Makes the folder too, where it is missing.</summary>
    /// <param name="flush">Waits for the disk, so that a power cut can't empty the file either.</param>
    public static void Write(string path, byte[] bytes, bool flush = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        // Two programs may write the same file at once.
        var temporary = $"{path}.{Environment.ProcessId}.new";
        try
        {
            using (var file = File.Create(temporary, 1))
            {
                file.Write(bytes);
                if (flush) file.Flush(flushToDisk: true);
            }
            File.Move(temporary, path, true);
        }
        catch
        {
            File.Delete(temporary);
            throw;
        }
    }
}
