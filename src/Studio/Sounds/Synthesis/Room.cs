namespace Scamper.Studio.Sounds;

/// <summary>Schroeder's reverb, tuned to a small, warm room: parallel comb filters, then all-pass filters in a row.</summary>
public static class Room
{
    static readonly int[] CombDelays = [811, 863, 927, 984, 1033, 1082, 1130, 1174], AllPassDelays = [404, 321, 247, 163];

    /// <param name="loops">Whether the end goes over into the beginning, and takes its echo along.</param>
    public static void Add(float[] left, float[] right, float amount, bool loops)
    {
        if (amount <= 0) return;
        var dry = left.Zip(right, (a, b) => (a + b) / 2).ToArray();
        // A high-pass filter keeps the bass out of the reverb.
        var low = 0f;
        for (var i = 0; i < dry.Length; i++) dry[i] -= low += (dry[i] - low) * 0.05f;
        // Different delays for the two sides widen the sound.
        AddTo(left, dry, 0);
        AddTo(right, dry, 17);

        void AddTo(float[] side, float[] dry, int spread)
        {
            var echo = new float[dry.Length];
            foreach (var delay in CombDelays) Comb(dry, echo, delay + spread, loops);
            foreach (var delay in AllPassDelays) AllPass(echo, delay + spread, loops);
            for (var i = 0; i < side.Length; i++) side[i] += echo[i] * amount * 0.12f;
        }
    }

    static void Comb(float[] input, float[] output, int delay, bool loops)
    {
        var line = new float[delay];
        var at = 0;
        var dull = 0f;
        for (var pass = loops ? 0 : 1; pass < 2; pass++)
            for (var i = 0; i < input.Length; i++)
            {
                var back = line[at];
                dull += (back - dull) * 0.65f;
                line[at] = input[i] + dull * 0.76f;
                if (++at == delay) at = 0;
                if (pass == 1) output[i] += back;
            }
    }

    static void AllPass(float[] samples, int delay, bool loops)
    {
        var line = new float[delay];
        var at = 0;
        for (var pass = loops ? 0 : 1; pass < 2; pass++)
            for (var i = 0; i < samples.Length; i++)
            {
                var back = line[at];
                line[at] = samples[i] + back * 0.5f;
                if (++at == delay) at = 0;
                if (pass == 1) samples[i] = back - samples[i];
            }
    }
}
