namespace Scamper.Studio.Sounds;

/// <summary>Band-pass filtered noise around a pitch: wind, water, brushes, steps, a crowd.</summary>
/// <param name="Width">The bandwidth, from 0.1, nearly a whistle, to 3, nearly white noise.</param>
public sealed record Rush(float Width) : Instrument
{
    public float Attack { get; init; } = 0.002f;

    /// <summary>Seconds in which it dies away once it is no longer held.</summary>
    public float Release { get; init; } = 0.1f;

    /// <summary>When set, the noise comes in that many grains a second: leaves, gravel, drops, clapping hands.</summary>
    public float Grains { get; init; }

    public override float[] Play(float from, float to, float seconds)
    {
        var tone = new float[Samples(seconds + Release)];
        var noise = new Noise((uint)from);
        Resonance filter = new(), second = new();
        var fall = Fall(0.02f);
        var grain = 0f;
        for (var i = 0; i < tone.Length; i++)
        {
            var sample = noise.Next();
            if (Grains > 0)
            {
                grain *= fall;
                if (noise.Next() > 1 - 2 * Grains / Rate) grain = 0.4f + 0.6f * Math.Abs(noise.Next());
                sample *= grain;
            }
            var hertz = Glide(from, to, seconds, i / (float)Rate);
            tone[i] = 2 * second.Pass(filter.Pass(sample, hertz, Width), hertz, Width);
        }
        return Shape(tone, Attack, seconds, Release);
    }
}
