namespace Scamper.Game.UIKit;

/// <summary>Slides with a speed and an acceleration per second.</summary>
public class ZVSlideAnima2 : SlideAnimation
{
    /// <summary>The element keeps its height.</summary>
    public bool horizon;

    float speed;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        var height = target.LocalPosition.Y;
        StartOn(horizon ? LegBetween(startPos with { Y = height }, endPos with { Y = height }) : LegBetween(startPos, endPos));
        speed = startSpeed;
    }

    protected override void onUpdate(float deltaTime)
    {
        try
        {
            speed += deltaTime * accelerate;
            Advance(mCurve == CURVE.LINE ? Way.Direction * speed * deltaTime : default);
        }
        catch (Exception failure)
        {
            EngineLog.Warning($"{target}__onUpdate Error : {failure.Message}");
        }
    }
}
