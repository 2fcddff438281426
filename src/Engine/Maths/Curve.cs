using System.Globalization;

namespace Scamper.Engine;

/// <summary>A keyed animation curve with Hermite interpolation. It is clamped outside its keys, and loops without a seam if it ends on its first
/// value.</summary>
public sealed class Curve
{
    readonly float[] times, values, slopes;

    public Curve(params ReadOnlySpan<(float Time, float Value)> keys)
    {
        times = new float[keys.Length];
        values = new float[keys.Length];
        slopes = new float[keys.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            (times[i], values[i]) = keys[i];
            if (i > 0 && times[i] <= times[i - 1]) throw new FormatException("the times of a curve must grow");
        }
        for (var i = 1; i < keys.Length - 1; i++) slopes[i] = (values[i + 1] - values[i - 1]) / (times[i + 1] - times[i - 1]);
        if (keys.Length > 2 && values[0] == values[^1])
            slopes[0] = slopes[^1] = (values[1] - values[^2]) / (times[1] - times[0] + times[^1] - times[^2]);
    }

    /// <summary>The time of the last key.</summary>
    public float End => times.Length > 0 ? times[^1] : 0;

    public float At(float time)
    {
        if (times.Length == 0) return 0;
        if (time <= times[0]) return values[0];
        if (time >= End) return values[^1];
        var next = 1;
        while (times[next] < time) next++;
        var length = times[next] - times[next - 1];
        var t = (time - times[next - 1]) / length;
        // Cubic Hermite interpolation.
        float rest = 1 - t, ease = t * t * (3 - 2 * t);
        return Maths.Lerp(values[next - 1], values[next], ease) + t * rest * length * (rest * slopes[next - 1] - t * slopes[next]);
    }

    /// <summary>Reads pairs such as "0:0 0.5:1 1:0".</summary>
    public static Curve Parse(string text) => new([.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Key)]);

    static (float, float) Key(string text) => text.Split(':') is [var time, var value]
        ? (float.Parse(time, CultureInfo.InvariantCulture), float.Parse(value, CultureInfo.InvariantCulture))
        : throw new FormatException($"\"{text}\" is no key of a curve: write time:value");
}
