namespace Scamper.Game.UIKit;

/// <summary>Scales, and bounces around the end size. It stops at the first bounce within the tolerance: with the defaults at 1.1 times the end size.</summary>
public sealed class ZVScaleBoundAnima : ZVAnimation
{
    public Vector3 startScale, endScale;
    public float startSpeed = 0.2f, accelerate = 0.1f, BounceFactor = 0.2f;
    public bool boundInIntro = true, boundInOutro = true;
    public int limitRate = 1000, boundLimitRate = 50, changeRate = 2;

    Leg leg;
    float speed, arrivalTolerance, bounceTolerance;
    int power;
    bool upper = true, bounding;

    public override AnimaType getAnimaType() => AnimaType.SCALEBOUND;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        power = 1;
        bounding = !IsIntro && boundInOutro;
        Take(bounding ? new(endScale, endScale * (1 + BounceFactor)) : LegBetween(startScale, endScale));
        bounceTolerance = (leg.Destination * (1 - BounceFactor)).LengthSquared() / boundLimitRate;
    }

    protected override void onUpdate(float deltaTime)
    {
        speed *= 1 + accelerate;
        var scale = target.LocalScale += leg.Direction * speed;
        if (Vector3.DistanceSquared(scale, leg.Destination) > arrivalTolerance && !leg.IsReachedBy(scale)) return;
        var bouncesOn = bounding ? Vector3.DistanceSquared(leg.Destination, endScale) > bounceTolerance : IsIntro && boundInIntro;
        if (bouncesOn) Bounce();
        else if (bounding && !IsIntro)
        {
            bounding = false;
            leg = new(endScale, startScale);
        }
        else stop();
    }

    protected override void onAnimationEnd()
    {
        power = 0;
        target.LocalScale = leg.Destination;
    }

    void Bounce()
    {
        bounding = true;
        if (!upper) power++;
        var swing = BounceFactor / (power * changeRate);
        Take(new(leg.Destination, endScale * (upper ? 1 + swing : 1 - swing)));
        upper = !upper;
    }

    void Take(Leg next)
    {
        leg = next;
        speed = startSpeed;
        arrivalTolerance = next.SquaredLength / limitRate;
        target.LocalScale = next.Origin;
    }
}
