namespace Scamper.Studio.Sounds;

/// <summary>Additive synthesis, a sum of sines: bars, bells, drums and, held, pipes and strings.</summary>
/// <param name="Parts">Each tone's pitch as a multiple of the played one, its level, and the seconds in which it dies away.</param>
public sealed record Chime(params (float Ratio, float Level, float Ring)[] Parts) : Instrument
{
    const int Block = 32;

    public float Attack { get; init; } = 0.002f;

    /// <summary>When set, the tone stays as long as it is held, then takes this time to end.</summary>
    public float Release { get; init; }

    /// <summary>Seconds by which the higher tones come later, as in a horn.</summary>
    public float Bloom { get; init; }

    /// <summary>Semitones that the pitch starts away from where it settles, and how fast it does so.</summary>
    public float Bend { get; init; }

    public float BendTime { get; init; } = 0.03f;

    /// <summary>Semitones that the pitch sways to each side.</summary>
    public float Vibrato { get; init; }

    public float VibratoRate { get; init; } = 5.5f;

    public override float[] Play(float from, float to, float seconds)
    {
        var isHeld = Release > 0;
        // High notes decay faster.
        var ringing = isHeld ? 1 : MathF.Min(MathF.Sqrt(440 / from), 1.6f);
        var tone = new float[Samples(isHeld ? seconds + Release : Parts.Max(part => part.Ring) * ringing)];
        foreach (var (ratio, level, ring) in Parts)
        {
            var fall = isHeld ? 1 : Fall(ring * ringing);
            // At each sample the tone goes this share of the way to its full level.
            var bloom = Bloom > 0 ? 1 / (Bloom * ratio * Rate) : 1;
            float x = level, y = 0, shown = 0;
            for (var start = 0; start < tone.Length; start += Block)
            {
                var time = start / (float)Rate;
                var sway = Bend * MathF.Exp(-time / BendTime) + Vibrato * Math.Min(time * 4, 1) * MathF.Sin(MathF.Tau * VibratoRate * time);
                var hertz = ratio * Glide(from, to, seconds, time) * MathF.Pow(2, sway / 12);
                if (hertz > Rate * 0.45f) break;
                var (sin, cos) = MathF.SinCos(MathF.Tau * hertz / Rate);
                sin *= fall;
                cos *= fall;
                for (var i = start; i < Math.Min(start + Block, tone.Length); i++)
                {
                    (x, y) = (x * cos - y * sin, x * sin + y * cos);
                    shown += (1 - shown) * bloom;
                    tone[i] += y * shown;
                }
            }
        }
        return Shape(tone, Attack, isHeld ? seconds : tone.Length / (float)Rate, isHeld ? Release : 1);
    }
}
