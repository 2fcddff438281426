namespace Scamper.Game.Core.Dormant;

/// <summary>In covers the picture, Out uncovers it, InOut does one after the other.</summary>
public enum ZeltoCameraFadeType { In = 1, Out, InOut }

public delegate void ZeltoCameraFadeDelegate(ZeltoCameraFadeType fadeType);

/// <summary>How a fade runs over time; what it does to the picture is its subclass's.</summary>
public abstract class ZeltoCameraFadeAction
{
    public float duration = 1;
    public ZeltoCameraFadeType fadeType = ZeltoCameraFadeType.InOut;
    public ZeltoCameraFadeDelegate? fadeDelegate;
    public bool enabled;

    /// <summary>How much the overlay covers, from 0 to 1.</summary>
    public float alpha;

    float progress, timeCurr;

    protected abstract void OnFade();

    protected abstract void OnUpdate(float progressVal);

    public void Fade(ZeltoCameraFadeType fadeTypeVal, float durationVal, ZeltoCameraFadeDelegate? fadeDelegateVal)
    {
        fadeType = fadeTypeVal;
        duration = durationVal;
        fadeDelegate = fadeDelegateVal;
        progress = 0;
        timeCurr = 0;
        enabled = true;
        OnFade();
    }

    public void Update(float deltaTime)
    {
        if (timeCurr >= duration) return;
        timeCurr += deltaTime;
        progress = Math.Clamp(timeCurr / duration, 0, 1);
        OnUpdate(fadeType switch
        {
            ZeltoCameraFadeType.In => progress,
            ZeltoCameraFadeType.Out => 1 - progress,
            _ => progress <= 0.5f ? 2 * progress : 2 - 2 * progress,
        });
        if (progress < 1 || fadeDelegate is not { } callback) return;
        if (fadeType != ZeltoCameraFadeType.In) enabled = false;
        callback(fadeType);
        // The callback may have begun the next fade, which has one of its own.
        if (!enabled) fadeDelegate = null;
    }
}

/// <summary>Fades by covering the picture more and more.</summary>
public sealed class ZeltoCameraFadeAlpha : ZeltoCameraFadeAction
{
    public float to = 1, from;

    protected override void OnFade() => (from, to) = (0, 1);

    protected override void OnUpdate(float progressVal) => alpha = from + (to - from) * progressVal;
}
