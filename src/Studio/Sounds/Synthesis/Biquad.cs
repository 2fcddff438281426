namespace Scamper.Studio.Sounds;

/// <summary>A second-order filter for both channels, as ITU-R BS.1770 has them.</summary>
public struct Biquad
{
    readonly Vector3 b;
    readonly float a1, a2;
    Vector2 first, second;

    Biquad(Vector3 b, float k, float q)
    {
        var a0 = A0(k, q);
        this.b = b;
        a1 = 2 * (k * k - 1) / a0;
        a2 = (1 - k / q + k * k) / a0;
    }

    /// <summary>Lifts what lies above a frequency by some decibels.</summary>
    public static Biquad HighShelf(float hertz, float decibels, float q, int rate)
    {
        float k = Warp(hertz, rate), high = MathF.Pow(10, decibels / 20), middle = MathF.Sqrt(high) * k / q;
        return new(new Vector3(high + middle + k * k, 2 * (k * k - high), high - middle + k * k) / A0(k, q), k, q);
    }

    /// <summary>The standard leaves out the normalisation of this one, which adds 0.04 dB.</summary>
    public static Biquad HighPass(float hertz, float q, int rate) => new(new(1, -2, 1), Warp(hertz, rate), q);

    public Vector2 Pass(Vector2 frame)
    {
        var result = b.X * frame + first;
        first = b.Y * frame - a1 * result + second;
        second = b.Z * frame - a2 * result;
        return result;
    }

    static float Warp(float hertz, int rate) => MathF.Tan(MathF.PI * hertz / rate);

    static float A0(float k, float q) => 1 + k / q + k * k;
}
