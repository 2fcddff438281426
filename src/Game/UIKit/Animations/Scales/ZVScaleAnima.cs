/*
 * Steps the target's scale along a straight leg, by an amount per update that ignores deltaTime,
 * until it is at least the leg's length from the origin.
 */
namespace Scamper.Game.UIKit;

/// <summary>Scales at a speed per step that grows by the factor 1 + <see cref="accelerate"/> each step.</summary>
public sealed class ZVScaleAnima : ZVAnimation
{
    public Vector3 startScale, endScale;
    public float startSpeed, accelerate;

    Leg leg;
    float speed;

    public override AnimaType getAnimaType() => AnimaType.POSITION;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        leg = LegBetween(startScale, endScale);
        speed = startSpeed;
        target.LocalScale = leg.Origin;
    }

    protected override void onUpdate(float deltaTime)
    {
        // With startSpeed 0.1 and accelerate 0.5, the first step is already 0.15, the next 0.225.
        speed *= 1 + accelerate;
        target.LocalScale += leg.Direction * speed;
        if (leg.IsReachedBy(target.LocalScale)) stop();
    }

    /// <summary>
    /// The last step can overshoot, so the exact end scale is set here.
    /// </summary>
    protected override void onAnimationEnd() => target.LocalScale = leg.Destination;
}
