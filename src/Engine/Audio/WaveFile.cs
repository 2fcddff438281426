/*
 * Walks the chunks of a file, keeps the bytes of the format chunk, and stops at the first data
 * chunk, so the format has to come before it. Decode then turns the data into interleaved 16-bit
 * stereo, or leaves a long clip that already has that layout in its file, behind a SampleStream.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Scamper.Engine;

/// <summary>Reads .wav files: PCM of 8 to 32 bits or floats, with any number of channels. A truncated file gives the samples that it has.</summary>
internal static class WaveFile
{
    const int Whole = 1, Float = 3, Extended = 0xFFFE;

    /// <summary>Clips with more bytes than this are streamed, if they are in the mixer's own format.</summary>
    const int MostKept = 128 << 10;

    public static Sound Read(string path)
    {
        var file = File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);
        Sound? sound = null;
        try
        {
            return sound = Read(file);
        }
        finally
        {
            // A streamed sound goes on reading through this handle. After a decoded one, or an
            // exception, which leaves the variable null, it is closed here.
            if (sound is not { IsStreamed: true }) file.Dispose();
        }
    }

    static Sound Read(SafeFileHandle file)
    {
        var length = RandomAccess.GetLength(file);
        ReadOnlySpan<byte> head = Bytes(file, 0, 12), format = default;
        if (!head[..4].SequenceEqual("RIFF"u8) || !head[8..].SequenceEqual("WAVE"u8)) throw new InvalidDataException("it is no .wav");
        for (long at = head.Length; at + 8 <= length;)
        {
            head = Bytes(file, at, 8);
            at += head.Length;
            // A size that runs past the end of the file is cut to what is left; one that exceeds
            // an int throws.
            var size = checked((int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(head[4..]), length - at));
            if (head[..4].SequenceEqual("fmt "u8)) format = Bytes(file, at, size);
            if (head[..4].SequenceEqual("data"u8)) return Decode(format, file, at, size);
            // Chunks are padded to even offsets.
            at += size + (size & 1);
        }
        throw new InvalidDataException("it holds no samples");
    }

    /// <summary>
    /// Bytes past the end of the file stay zero, so a file too short for its header fails the check
    /// for RIFF and WAVE.
    /// </summary>
    static byte[] Bytes(SafeFileHandle file, long offset, int count)
    {
        var bytes = new byte[count];
        RandomAccess.Read(file, bytes, offset);
        return bytes;
    }

    static Sound Decode(ReadOnlySpan<byte> format, SafeFileHandle file, long offset, int size)
    {
        if (format.Length < 16) throw new InvalidDataException("it does not say how it is written");
        int kind = BinaryPrimitives.ReadUInt16LittleEndian(format), channels = BinaryPrimitives.ReadUInt16LittleEndian(format[2..]);
        int rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]), width = BinaryPrimitives.ReadUInt16LittleEndian(format[14..]) / 8;
        // The extended kind keeps the actual one in the first two bytes of its sub-format, at 24.
        if (kind == Extended && format.Length >= 26) kind = BinaryPrimitives.ReadUInt16LittleEndian(format[24..]);
        if (rate <= 0 || channels == 0 || !(kind == Whole && width is >= 1 and <= 4 || kind == Float && width == 4))
            throw new InvalidDataException("it is compressed or of a rare kind");

        // Baked files already have the mixer's format.
        var isReady = kind == Whole && width == 2 && channels == 2 && BitConverter.IsLittleEndian;
        if (isReady && size > MostKept) return new(rate, new SampleStream(file, offset, size / SampleStream.FrameBytes));
        ReadOnlySpan<byte> data = Bytes(file, offset, size);
        if (isReady) return new(rate, MemoryMarshal.Cast<byte, short>(data[..^(size % SampleStream.FrameBytes)]).ToArray());

        // Division drops an incomplete last frame: 100 bytes of 6 channels at 3 bytes give 5
        // frames, so 10 samples.
        var samples = new short[data.Length / (width * channels) * 2];
        for (var i = 0; i < samples.Length; i++)
        {
            // Even samples are left, odd ones right; mono serves both, and channels past the
            // second are skipped.
            var channel = Math.Min(i % 2, channels - 1);
            var sample = data.Slice((i / 2 * channels + channel) * width, width);
            // Single bytes are unsigned around 128, so 255 becomes 32512. Wider whole numbers keep
            // their top two bytes.
            samples[i] = kind == Float ? ToShort(BinaryPrimitives.ReadSingleLittleEndian(sample))
                : width == 1 ? (short)((sample[0] - 128) << 8)
                : BinaryPrimitives.ReadInt16LittleEndian(sample[^2..]);
        }
        return new(rate, samples);
    }

    /// <summary>
    /// Clamping comes first, since louder floats would overflow a short; -1 becomes -32767.
    /// </summary>
    public static short ToShort(float sample) => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
