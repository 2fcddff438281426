/*
 * Decodes a whole .ogg into memory as interleaved 16-bit stereo, block by block until the reader
 * returns no more samples.
 */
using NVorbis;

namespace Scamper.Engine;

internal static class OggFile
{
    public static Sound Read(string file)
    {
        using var reader = new VorbisReader(file);
        var samples = new List<short>();
        var block = new float[4096 * reader.Channels];
        for (int count; (count = reader.ReadSamples(block, 0, block.Length)) > 0;)
            for (var i = 0; i < count; i += reader.Channels)
            {
                samples.Add(WaveFile.ToShort(block[i]));
                // Mono repeats its one channel on the right; channels past the second are dropped.
                samples.Add(WaveFile.ToShort(block[i + Math.Min(1, reader.Channels - 1)]));
            }
        return new(reader.SampleRate, [.. samples]);
    }
}
