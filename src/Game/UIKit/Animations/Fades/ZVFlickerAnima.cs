namespace Scamper.Game.UIKit;

/// <summary>Fades in and out a number of times.</summary>
public sealed class ZVFlickerAnima : ZVAlphaAnima
{
    public int times = 3;

    /// <summary>A cycle is in and out, and the element ends hidden; otherwise it is out and in, and the element ends shown.</summary>
    public bool startAtIntro;

    int cycles;

    protected override void onAnimationEnd()
    {
        var shown = mStatus == AnimaStatus.SHOW;
        if (shown != startAtIntro && ++cycles >= times) cycles = 0;
        else if (shown) startOutro();
        else startIntro(false);
    }
}
