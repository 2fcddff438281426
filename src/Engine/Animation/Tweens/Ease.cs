/*
 * Maps the share of time that has passed to the share of the change to apply; Tween passes each
 * loop's share through At before it writes the property. Results may leave the range 0 to 1.
 */
namespace Scamper.Engine;

/// <summary>An easing function. "Back" and "Elastic" overshoot.</summary>
public enum Ease { Linear, InQuad, OutQuad, InOutQuad, InOutSine, InBack, OutBack, OutElastic, OutBounce }

public static class Eases
{
    /// <summary>
    /// Makes InBack dip to about -0.1 near t = 0.42.
    /// </summary>
    const float Overshoot = 1.70158f;

    /// <summary>How far the value is when a share of the time, from 0 to 1, has passed.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.InQuad => t * t,
        Ease.OutQuad => t * (2 - t),
        Ease.InOutQuad => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
        Ease.InOutSine => 0.5f - 0.5f * MathF.Cos(t * MathF.PI),
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.OutBack => 1 - Ease.InBack.At(1 - t),
        Ease.OutElastic => t is 0 or 1 ? t : 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * MathF.Tau / 0.3f),
        Ease.OutBounce => Bounce(t),
        _ => t,
    };

    static float Bounce(float t)
    {
        const float strength = 7.5625f, part = 2.75f;
        // Picks one of four parabolas by its lowest point. For t = 0.5 that is (0.545, 0.75),
        // giving 7.5625 * 0.045² + 0.75, about 0.766.
        var (middle, height) = t switch
        {
            < 1 / part => (0, 0f),
            < 2 / part => (1.5f / part, 0.75f),
            < 2.5f / part => (2.25f / part, 0.9375f),
            _ => (2.625f / part, 0.984375f),
        };
        t -= middle;
        return strength * t * t + height;
    }
}
