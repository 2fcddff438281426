namespace Scamper.Studio.Sounds;

/// <summary>Mastering: normalises the loudness, and removes clicks and clipping.</summary>
public static class Master
{
    /// <param name="loudness">In LUFS: of a loop on the whole, of anything else in its loudest 0.4 s.</param>
    public static float[] Finish(float[] left, float[] right, float loudness, bool isLoop)
    {
        // Removes the DC offset that strings and voices have.
        foreach (var channel in (float[][])[left, right])
        {
            var middle = channel.Average();
            for (var i = 0; i < channel.Length; i++) channel[i] -= middle;
        }
        var meter = new LoudnessMeter(Instrument.Rate);
        for (var i = 0; i < left.Length; i++) meter.Add(new(left[i], right[i]));
        var gain = MathF.Pow(10, (loudness - (isLoop ? meter.Integrated : meter.Momentary)) / 20);
        var samples = new float[left.Length * 2];
        for (var i = 0; i < samples.Length; i++) samples[i] = Soften((i % 2 == 0 ? left : right)[i / 2] * gain);
        return isLoop ? samples : Trim(samples);
    }

    /// <summary>Soft clipping; samples below the knee pass unchanged.</summary>
    static float Soften(float sample)
    {
        const float Knee = 0.6f, Top = 0.86f;
        var size = Math.Abs(sample);
        return size < Knee ? sample : MathF.CopySign(Knee + (Top - Knee) * MathF.Tanh((size - Knee) / (Top - Knee)), sample);
    }

    /// <summary>Ends a sound where it can no longer be heard.</summary>
    static float[] Trim(float[] samples)
    {
        var end = Array.FindLastIndex(samples, sample => Math.Abs(sample) > 0.001f);
        var trimmed = samples[..Math.Min((end / 2 + 1) * 2, samples.Length)];
        const int Fade = Instrument.Rate / 50;
        for (var i = 0; i < Math.Min(Fade, trimmed.Length); i++) trimmed[^(i + 1)] *= i / (float)Fade;
        return trimmed;
    }
}
