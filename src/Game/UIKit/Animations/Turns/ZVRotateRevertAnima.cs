namespace Scamper.Game.UIKit;

/// <summary>Rocks between two angles. It switches between intro and outro by itself, without callbacks.</summary>
public sealed class ZVRotateRevertAnima : ZVAnimation
{
    public float startAngle = -20, endAngle = 20, startSpeed = 50, accelerate = 100;
    public bool loop;
    public Vector3 direct = Maths.Forward;

    float speed, angle;

    public override AnimaType getAnimaType() => AnimaType.SCALE;

    public override void startOutro() { }

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        speed = startSpeed;
    }

    protected override void onUpdate(float deltaTime)
    {
        speed += accelerate * deltaTime;
        angle += speed * deltaTime;
        if (angle > endAngle)
        {
            mStatus = AnimaStatus.OUTRO;
            speed = -startSpeed;
            angle = endAngle;
        }
        else if (angle < startAngle && loop)
        {
            mStatus = AnimaStatus.INTRO;
            speed = startSpeed;
            angle = startAngle;
        }
        else if (angle < startAngle) stop();
        target.LocalAngles = angle * direct;
    }
}
