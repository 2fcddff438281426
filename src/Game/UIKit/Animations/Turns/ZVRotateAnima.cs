namespace Scamper.Game.UIKit;

/// <summary>Turns from 0 to an angle. The outro turns the other way, with the intro's last speed.</summary>
public class ZVRotateAnima : ZVAnimation
{
    public float rotateAngle, startSpeed, accelerate;
    public Vector3 direct = Maths.Forward;

    float speed, angle;

    public override AnimaType getAnimaType() => AnimaType.SCALE;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        speed = IsIntro ? startSpeed : -speed;
        angle = 0;
    }

    protected override void onUpdate(float deltaTime)
    {
        speed += accelerate * deltaTime;
        angle = Limit(angle + speed * deltaTime);
        target.LocalAngles = angle * direct;
        if (angle >= rotateAngle) stop();
    }

    /// <summary>The angle that a step ends at, given the one that it would reach.</summary>
    protected virtual float Limit(float reached) => MathF.Abs(reached) > rotateAngle ? rotateAngle : reached;
}
