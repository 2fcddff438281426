namespace Scamper.Game.UIKit;

/// <summary>Moves along a circle or an ellipse whose radius widens in the intro and narrows in the outro.</summary>
public sealed class ZVRoundAnima : ZVAnimation
{
    /// <summary>The centre.</summary>
    public Vector2 origon;

    /// <summary>The first radius, its bounds, and its change per second.</summary>
    public float radio = 1, minRadio = 100, maxRadio = 300, radioAccelerate = 100;

    public float rotateSpeed = 100, accelerate, angleCount = 360, startAngle, xRate = 1, yRate = 1;
    public bool isClockwise = true, stopBaseOnRadio;

    /// <summary>The circle is the one whose diameter joins <see cref="tag1"/> and <see cref="tag2"/>.</summary>
    public bool useTag;

    public SceneObject? tag1, tag2;

    float angle, travelled, speed, radius;

    public override AnimaType getAnimaType() => AnimaType.POSITION;

    public override void reset()
    {
        base.reset();
        angle = startAngle;
        travelled = 0;
        speed = rotateSpeed;
        radius = radio;
    }

    protected override void onAwake()
    {
        if (!useTag || tag1 is null || tag2 is null) return;
        Vector2 one = tag1.LocalPosition.AsVector2(), other = tag2.LocalPosition.AsVector2();
        origon = (one + other) / 2;
        radio = Vector2.Distance(one, other) / 2;
    }

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        angle = IsIntro ? startAngle : 0;
        travelled = 0;
        speed = rotateSpeed;
        radius = radio;
        onUpdate(0);
    }

    protected override void onUpdate(float deltaTime)
    {
        if (travelled >= angleCount)
        {
            stop();
            return;
        }
        var intro = IsIntro;
        speed += accelerate * deltaTime;
        var wanted = radius + (intro ? radioAccelerate : -radioAccelerate) * deltaTime;
        radius = MathF.Max(minRadio, MathF.Min(wanted, maxRadio));
        if (radius != wanted && stopBaseOnRadio) stop();

        var sense = intro == isClockwise ? -1 : 1;
        travelled += speed * deltaTime;
        if (travelled <= angleCount) angle += sense * speed * deltaTime;
        else angle = intro ? startAngle + sense * angleCount : startAngle;
        var (sin, cos) = MathF.SinCos(angle * Maths.Radians);
        target.LocalPosition = new(origon + radius * new Vector2(cos * xRate, sin * yRate), target.LocalPosition.Z);
    }
}
