using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Reads .wav files: PCM of 8 to 32 bits or floats, with any number of channels. A truncated file gives the samples that it has.</summary>
internal static class WaveFile
{
    const int Whole = 1, Float = 3, Extended = 0xFFFE;

    public static Sound Read(string file)
    {
        ReadOnlySpan<byte> bytes = File.ReadAllBytes(file);
        if (bytes.Length < 12 || !bytes[..4].SequenceEqual("RIFF"u8) || !bytes[8..12].SequenceEqual("WAVE"u8)) throw new InvalidDataException("it is no .wav");
        ReadOnlySpan<byte> format = default;
        for (var rest = bytes[12..]; rest.Length >= 8;)
        {
            var size = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]), (uint)rest.Length - 8);
            var chunk = rest.Slice(8, size);
            if (rest[..4].SequenceEqual("fmt "u8)) format = chunk;
            if (rest[..4].SequenceEqual("data"u8)) return Decode(format, chunk);
            // Chunks are padded to even offsets.
            rest = rest[Math.Min(8 + size + (size & 1), rest.Length)..];
        }
        throw new InvalidDataException("it holds no samples");
    }

    static Sound Decode(ReadOnlySpan<byte> format, ReadOnlySpan<byte> data)
    {
        if (format.Length < 16) throw new InvalidDataException("it does not say how it is written");
        int kind = BinaryPrimitives.ReadUInt16LittleEndian(format), channels = BinaryPrimitives.ReadUInt16LittleEndian(format[2..]);
        int rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]), width = BinaryPrimitives.ReadUInt16LittleEndian(format[14..]) / 8;
        if (kind == Extended && format.Length >= 26) kind = BinaryPrimitives.ReadUInt16LittleEndian(format[24..]);
        if (channels == 0 || !(kind == Whole && width is >= 1 and <= 4 || kind == Float && width == 4))
            throw new InvalidDataException("it is compressed or of a rare kind");

        // Fast path: baked files already have the format that is kept in memory.
        if (kind == Whole && width == 2 && channels == 2 && BitConverter.IsLittleEndian)
            return new(rate, MemoryMarshal.Cast<byte, short>(data[..^(data.Length % 4)]).ToArray());

        var samples = new short[data.Length / (width * channels) * 2];
        for (var i = 0; i < samples.Length; i++)
        {
            var channel = Math.Min(i % 2, channels - 1);
            var sample = data.Slice((i / 2 * channels + channel) * width, width);
            samples[i] = kind == Float ? ToShort(BinaryPrimitives.ReadSingleLittleEndian(sample))
                : width == 1 ? (short)((sample[0] - 128) << 8)
                : BinaryPrimitives.ReadInt16LittleEndian(sample[^2..]);
        }
        return new(rate, samples);
    }

    public static short ToShort(float sample) => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
