namespace Scamper.Game.UIKit;

/// <summary>Swings about an axis without end, with pauses between series of swings.</summary>
public sealed class ZVShakeAnima : ZVAnimation
{
    public float startSpeed = 10, minAngle = -20, maxAngle = 20, angleAfterOutro;
    public Vector3 direction = Maths.Up;

    /// <summary>Seconds of a pause.</summary>
    public float timeBetween;

    /// <summary>Swings between two pauses.</summary>
    public int timeBeteenTimes;

    float pause, speed, angle;
    int swingsLeft;

    public override AnimaType getAnimaType() => AnimaType.POSITION;

    public override void startOutro()
    {
        stop();
        Turn(angleAfterOutro);
    }

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        speed = startSpeed;
        angle = Vector3.Dot(target.LocalAngles, direction);
    }

    protected override void onUpdate(float deltaTime)
    {
        if (pause > 0)
        {
            pause -= deltaTime;
            Turn(0);
            return;
        }
        angle += deltaTime * speed;
        if (angle < minAngle || angle > maxAngle)
        {
            speed = -speed;
            angle = angle < minAngle ? minAngle : maxAngle;
            if (swingsLeft > 0) swingsLeft--;
            else
            {
                pause = timeBetween;
                swingsLeft = timeBeteenTimes;
            }
        }
        Turn(angle);
    }

    void Turn(float degrees) => target.LocalRotation = Quaternion.CreateFromAxisAngle(direction.Normalized(), degrees * Maths.Radians);
}
