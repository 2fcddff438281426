namespace Scamper.Game.UIKit;

/// <summary>Slides, and scales and turns by its progress. It ends upright.</summary>
public sealed class ZVSlideScaleRotAnima : ZVSlideScaleAnima
{
    public float rotaTotal;
    public Vector3 rotaDiect = Maths.Up;

    protected override void onAnimaStart()
    {
        target.LocalAngles = default;
        base.onAnimaStart();
    }

    protected override void onUpdate(float deltaTime)
    {
        target.LocalAngles = Maths.Lerp(0, rotaTotal, Progress) * rotaDiect;
        base.onUpdate(deltaTime);
    }

    protected override void onAnimationEnd()
    {
        target.LocalAngles = default;
        base.onAnimationEnd();
    }
}
