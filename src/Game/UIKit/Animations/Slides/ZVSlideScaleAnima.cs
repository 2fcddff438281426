namespace Scamper.Game.UIKit;

/// <summary>Slides and scales by its progress.</summary>
public class ZVSlideScaleAnima : ZVSlideAnima2
{
    public Vector3 startScale = Vector3.One, endScale = Vector3.One;

    /// <summary>Above 0, the progress at which the scale has reached its destination and turns back.</summary>
    public float revertProgress;

    Leg scales;

    /// <summary>The squared share of the way that lies behind the element.</summary>
    protected float Progress => Way.SquaredLength > 0 ? Vector3.DistanceSquared(Current, Way.Origin) / Way.SquaredLength : 1;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        scales = LegBetween(startScale, endScale);
        target.LocalScale = scales.Origin;
    }

    protected override void onUpdate(float deltaTime)
    {
        var progress = Progress;
        target.LocalScale = scales.At(revertProgress <= 0 ? progress : (progress >= revertProgress ? 1 - progress : progress) / revertProgress);
        base.onUpdate(deltaTime);
    }

    protected override void onAnimationEnd() => target.LocalScale = revertProgress > 0 ? scales.Origin : scales.Destination;
}
