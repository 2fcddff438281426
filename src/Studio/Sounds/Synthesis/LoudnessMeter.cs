namespace Scamper.Studio.Sounds;

/// <summary>Measures loudness by ITU-R BS.1770, in LUFS, from stereo frames that are added one after another.</summary>
public sealed class LoudnessMeter
{
    /// <summary>Blocks of 0.4 s begin every 0.1 s.</summary>
    const int StepsInBlock = 4;

    readonly int stepFrames;
    readonly List<double> energies = [];
    Biquad shelf, highPass;
    int frames;

    public LoudnessMeter(int rate)
    {
        stepFrames = rate / 10;
        shelf = Biquad.HighShelf(1682, 4, 0.7072f, rate);
        highPass = Biquad.HighPass(38.1f, 0.5003f, rate);
    }

    /// <summary>The loudest block. A sound that is shorter than a block counts as one.</summary>
    public float Momentary => Lufs(Blocks().Max());

    /// <summary>The loudness of the whole, in which pauses don't count.</summary>
    public float Integrated
    {
        get
        {
            double[] heard = [.. Blocks().Where(power => Lufs(power) > -70)];
            return heard.Length == 0 ? Lufs(0) : Lufs(heard.Where(power => power > heard.Average() / 10).Average());
        }
    }

    public void Add(Vector2 frame)
    {
        // K-weighting: the head lifts the treble, and the lowest tones hardly count.
        var weighted = highPass.Pass(shelf.Pass(frame));
        if (frames++ % stepFrames == 0) energies.Add(0);
        energies[^1] += weighted.LengthSquared();
    }

    IEnumerable<double> Blocks() => Enumerable.Range(0, Math.Max(energies.Count - StepsInBlock, 0) + 1)
        .Select(first => energies.Skip(first).Take(StepsInBlock).Sum() / (StepsInBlock * stepFrames));

    static float Lufs(double power) => (float)(-0.691 + 10 * Math.Log10(power + 1e-12));
}
