namespace Scamper.Studio.Sounds;

/// <summary>A resonant band-pass filter whose pitch can move.</summary>
public struct Resonance
{
    float low, band;

    /// <param name="width">The bandwidth, as a share of the pitch.</param>
    public float Pass(float sample, float hertz, float width)
    {
        var g = MathF.Tan(MathF.PI * Math.Min(hertz / Instrument.Rate, 0.45f));
        var high = (sample - (width + g) * band - low) / (1 + g * (g + width));
        var middle = g * high + band;
        band = g * high + middle;
        var bottom = g * middle + low;
        low = g * middle + bottom;
        return middle * width;
    }
}
