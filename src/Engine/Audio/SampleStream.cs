using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Scamper.Engine;

/// <summary>Stereo samples of 16 bits that stay in their file, and are read block by block as they are mixed. It is used under the mixer's lock.</summary>
/// <param name="offset">The place of the first sample in the file.</param>
internal sealed class SampleStream(SafeFileHandle file, long offset, int frames)
{
    public const int FrameBytes = 2 * sizeof(short);

    const int BlockFrames = 4096;

    /// <summary>A block begins this many frames before the one that is asked for, since interpolation looks back.</summary>
    const int Overlap = 4;

    readonly short[] block = new short[2 * BlockFrames];
    int first = -BlockFrames;

    public int Frames => frames;

    public Vector2 this[int frame]
    {
        get
        {
            if ((uint)(frame - first) >= BlockFrames) ReadFrom(Math.Max(0, frame - Overlap));
            return new(block[2 * (frame - first)], block[2 * (frame - first) + 1]);
        }
    }

    /// <summary>What can't be read is silent: an exception would end the mixer's thread, and with it the program.</summary>
    void ReadFrom(int frame)
    {
        first = frame;
        Array.Clear(block);
        try
        {
            RandomAccess.Read(file, MemoryMarshal.AsBytes(block.AsSpan()), offset + (long)frame * FrameBytes);
        }
        catch (IOException failure)
        {
            EngineLog.WarningOnce($"A sound can't be read: {failure.Message}");
        }
    }
}
