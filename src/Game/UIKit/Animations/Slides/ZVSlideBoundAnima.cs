namespace Scamper.Game.UIKit;

/// <summary>Slides, and bounces off its destination until it is slow. Its outro starts at rest.</summary>
public sealed class ZVSlideBoundAnima : SlideAnimation
{
    const float RestingSquaredSpeed = 2;

    public bool boundIntro, boundOutro;

    /// <summary>Multiplies the speed at each bounce.</summary>
    public float boundFactory = -0.2f;

    float speed;
    bool moved = true;

    public ZVSlideBoundAnima() => (startSpeed, accelerate) = (0.2f, 0.1f);

    public override AnimaType getAnimaType() => AnimaType.SLIDEBOUNCE;

    protected override void onAnimaStart()
    {
        StartOn(LegBetween(startPos, endPos));
        speed = IsIntro ? startSpeed : 0;
    }

    protected override void onUpdate(float deltaTime)
    {
        if (mCurve == CURVE.LINE) speed += accelerate * deltaTime;
        Current += Way.Direction * speed * deltaTime;
        if (!Way.IsReachedBy(Current) || Vector3.Dot(Current - Way.Origin, Way.Direction) < 0)
        {
            moved = true;
            target.LocalPosition = Current;
            return;
        }
        target.LocalPosition = Way.Destination;
        if (!(IsIntro ? boundIntro : boundOutro) || speed * speed <= RestingSquaredSpeed || !moved) stop();
        else
        {
            moved = false;
            Current = Way.Destination;
            speed *= boundFactory;
        }
    }
}
