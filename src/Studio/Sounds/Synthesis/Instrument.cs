namespace Scamper.Studio.Sounds;

/// <summary>Something that sounds, described by what it is made of, how it begins and how it dies away.</summary>
public abstract record Instrument
{
    /// <summary>Samples a second of everything that is made here.</summary>
    public const int Rate = 32000;

    public float Volume { get; init; } = 1;

    /// <summary>From -1, left, to 1, right.</summary>
    public float Side { get; init; }

    /// <summary>The pitch in Hz where a beat names none.</summary>
    public float Pitch { get; init; } = 440;

    /// <summary>One tone that goes from one pitch to another while it is held.</summary>
    public abstract float[] Play(float from, float to, float seconds);

    protected static int Samples(float seconds) => (int)(seconds * Rate);

    /// <summary>What a level has to be multiplied by at each sample to fall by 60 dB in some seconds.</summary>
    protected static float Fall(float seconds) => MathF.Pow(0.001f, 1 / (seconds * Rate));

    /// <summary>The pitch at a time of a tone that glides, and then stays where it arrives.</summary>
    protected static float Glide(float from, float to, float seconds, float time) =>
        time >= seconds ? to : from * MathF.Pow(to / from, time / seconds);

    /// <summary>Fades a tone in, and out once it is no longer held.</summary>
    protected static float[] Shape(float[] tone, float attack, float held, float release)
    {
        int rise = Samples(attack), end = Samples(held);
        for (var i = 0; i < Math.Min(rise, tone.Length); i++) tone[i] *= 0.5f - 0.5f * MathF.Cos(MathF.PI * i / rise);
        var fall = Fall(release);
        var level = 1f;
        for (var i = end; i < tone.Length; i++) tone[i] *= level *= fall;
        return tone;
    }
}
