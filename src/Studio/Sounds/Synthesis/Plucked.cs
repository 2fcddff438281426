namespace Scamper.Studio.Sounds;

/// <summary>A plucked string by the Karplus-Strong algorithm.</summary>
/// <param name="Ring">Seconds in which a string at 440 Hz dies away.</param>
/// <param name="Edge">From 0, plucked with a thumb, to 1, with a pick.</param>
public sealed record Plucked(float Ring, float Edge) : Instrument
{
    public override float[] Play(float from, float to, float seconds)
    {
        var ring = Ring * Math.Min(MathF.Sqrt(440 / from), 1.6f);
        var tone = new float[Samples(ring)];
        // The loop's low-pass filter is weaker for a harder pluck. It delays by its own weight, which the period allows for.
        var wear = 0.5f - 0.4f * Edge;
        var round = Rate / from - wear;
        var whole = (int)round;
        var rest = round - whole;
        var stretch = MathF.Pow(0.001f, 1 / (ring * from));
        var pluck = Pluck(whole);
        var last = 0f;
        for (var i = 0; i < tone.Length; i++)
        {
            var back = i > whole ? tone[i - whole] * (1 - rest) + tone[i - whole - 1] * rest : 0;
            tone[i] = (i < whole ? pluck[i] : 0) + (back + (last - back) * wear) * stretch;
            last = back;
        }
        return Shape(tone, 0.002f, Math.Min(seconds + 0.4f, ring), 0.5f);
    }

    float[] Pluck(int length)
    {
        var noise = new Noise(17);
        var pluck = new float[length];
        var soft = 0f;
        for (var i = 0; i < length; i++) pluck[i] = soft += (noise.Next() - soft) * (0.08f + 0.6f * Edge);
        // The pluck's DC offset is removed, since it would never decay.
        var middle = pluck.Average();
        return [.. pluck.Select(sample => sample - middle)];
    }
}
