namespace Scamper.Studio.Sounds;

/// <summary>Mastering: normalises the loudness, and removes clicks and clipping.</summary>
public static class Master
{
    /// <summary>The loudest fifth of a second of every sound, in dB below full scale.</summary>
    const float Loudness = -15;

    public static float[] Finish(float[] left, float[] right, float level, bool isLoop)
    {
        // Removes the DC offset that strings and voices have.
        foreach (var channel in (float[][])[left, right])
        {
            var middle = channel.Average();
            for (var i = 0; i < channel.Length; i++) channel[i] -= middle;
        }
        var gain = Power(Loudness + level) / Loudest(left, right);
        var samples = new float[left.Length * 2];
        for (var i = 0; i < samples.Length; i++) samples[i] = Soften((i % 2 == 0 ? left : right)[i / 2] * gain);
        return isLoop ? samples : Trim(samples);
    }

    static float Power(float decibels) => MathF.Pow(10, decibels / 20);

    /// <summary>Soft clipping; samples below the knee pass unchanged.</summary>
    static float Soften(float sample)
    {
        const float Knee = 0.6f, Top = 0.86f;
        var size = Math.Abs(sample);
        return size < Knee ? sample : MathF.CopySign(Knee + (Top - Knee) * MathF.Tanh((size - Knee) / (Top - Knee)), sample);
    }

    static float Loudest(float[] left, float[] right)
    {
        const int Window = Instrument.Rate / 5;
        float lowLeft = 0, lowRight = 0, loudest = 0;
        var sum = 0.0;
        var powers = new float[left.Length];
        for (var i = 0; i < left.Length; i++)
        {
            // A high-pass filter, since the ear hardly counts the lowest tones.
            var a = left[i] - (lowLeft += (left[i] - lowLeft) * 0.03f);
            var b = right[i] - (lowRight += (right[i] - lowRight) * 0.03f);
            powers[i] = (a * a + b * b) / 2;
            sum += powers[i] - (i >= Window ? powers[i - Window] : 0);
            loudest = Math.Max(loudest, (float)(sum / Window));
        }
        return MathF.Sqrt(loudest) + 1e-9f;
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
