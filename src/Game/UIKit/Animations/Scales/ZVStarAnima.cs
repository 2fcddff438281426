namespace Scamper.Game.UIKit;

/// <summary>Scales one way, at a speed per second. It has no outro motion.</summary>
public sealed class ZVStarAnima : ZVAnimation
{
    public Vector3 startScale = Vector3.One, endScale = Vector3.One;
    public float startSpeed, accelerate;

    float speed;

    public override AnimaType getAnimaType() => AnimaType.SCALE;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        if (IsIntro)
        {
            speed = startSpeed;
            target.LocalScale = startScale;
        }
    }

    protected override void onUpdate(float deltaTime)
    {
        var leg = new Leg(startScale, endScale);
        speed += accelerate * deltaTime;
        target.LocalScale += leg.Direction * speed * deltaTime;
        if (IsIntro && !leg.IsReachedBy(target.LocalScale)) return;
        target.LocalScale = endScale;
        stop();
    }
}
