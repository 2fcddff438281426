namespace Scamper.Game.UIKit;

/// <summary>Slides at a speed per step that grows by the factor 1 + accelerate each step.</summary>
public sealed class ZVSlideAnima : SlideAnimation
{
    float speed;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        StartOn(LegBetween(startPos, endPos));
        speed = startSpeed;
    }

    protected override void onUpdate(float deltaTime)
    {
        speed *= 1 + accelerate;
        Advance(Way.Direction * speed);
    }
}
