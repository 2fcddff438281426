namespace Scamper.Engine;

/// <summary>A clip: decoded once, when it is loaded, or streamed from its file.</summary>
public sealed class Sound : Resource, IStored<Sound>
{
    readonly short[] samples = [];
    readonly SampleStream? stream;

    /// <param name="samples">Interleaved stereo samples.</param>
    internal Sound(int rate, short[] samples)
    {
        if (rate <= 0 || samples.Length < 2) throw new InvalidDataException("there is no sound in it");
        (Rate, this.samples) = (rate, samples);
        Frames = samples.Length / 2;
    }

    internal Sound(int rate, SampleStream stream)
    {
        Rate = rate;
        this.stream = stream;
        Frames = stream.Frames;
    }

    public static string Folder => "sounds";
    public static string[] Endings => [".wav", ".ogg"];

    /// <summary>Seconds.</summary>
    public float Length => (float)Frames / Rate;

    /// <summary>The sample rate, in hertz.</summary>
    public int Rate { get; }

    internal bool IsStreamed => stream is not null;

    /// <summary>The number of stereo sample frames.</summary>
    public int Frames { get; }

    public static Sound Read(string file) => Path.GetExtension(file) == ".ogg" ? OggFile.Read(file) : WaveFile.Read(file);

    /// <summary>The stereo sample at a fractional position, by cubic interpolation.</summary>
    public Vector2 At(double place, bool loop)
    {
        var index = (int)place;
        var t = (float)(place - index);
        Vector2 a = Frame(index - 1, loop), b = Frame(index, loop), c = Frame(index + 1, loop), d = Frame(index + 2, loop);
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    Vector2 Frame(int index, bool loop)
    {
        if ((uint)index >= Frames)
        {
            if (!loop) return Vector2.Zero;
            index = (index + Frames) % Frames;
        }
        return (stream?[index] ?? new Vector2(samples[2 * index], samples[2 * index + 1])) / 32768;
    }
}
