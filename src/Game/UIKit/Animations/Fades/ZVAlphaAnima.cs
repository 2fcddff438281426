namespace Scamper.Game.UIKit;

/// <summary>Fades a widget with all below it.</summary>
public class ZVAlphaAnima : ZVAnimation
{
    /// <summary>The speed is signed, in alpha per second. The outro starts with the intro's last speed, reversed.</summary>
    public float startAlpha, endAlpha, startSpeed, accelerate;

    /// <summary>Fades back and forth without end.</summary>
    public bool revert;

    float alpha, speed;

    public override AnimaType getAnimaType() => AnimaType.ALPHA;

    public override void reset()
    {
        base.reset();
        SetAlpha(startAlpha);
    }

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        speed = IsIntro ? startSpeed : -speed;
        SetAlpha(IsIntro ? startAlpha : endAlpha);
    }

    protected override void onUpdate(float deltaTime)
    {
        speed += deltaTime * accelerate;
        float low = MathF.Min(startAlpha, endAlpha), high = MathF.Max(startAlpha, endAlpha);
        SetAlpha(Math.Clamp(alpha + deltaTime * speed, low, high));
        if (alpha > low && alpha < high) return;
        if (!revert) stop();
        else if (IsIntro) startOutro();
        else startIntro(false);
    }

    void SetAlpha(float value)
    {
        alpha = value;
        target.Get<Widget>()?.Alpha = value;
    }
}
