namespace Scamper.Game.UIKit;

/// <summary>Scales and moves together: the position follows the scale's progress.</summary>
public sealed class ZVPopUpAnimation : ZVAnimation
{
    public Vector3 startScale, endScale = Vector3.One, startPos = new(0, -350, 0), endPos;

    /// <summary>With <see cref="useTarget"/>, the element comes from this object instead of <see cref="startPos"/>.</summary>
    public SceneObject? mTarget;

    public bool useTarget;
    public float speed = 2, accelerata = 10;

    /// <summary>The outro goes on with the speed at which the intro ended.</summary>
    public bool outroSpeedAtEnd = true;

    Leg scales, positions;
    float currentSpeed;

    Vector3 HiddenPosition =>
        useTarget && mTarget.Alive() && Matrix4x4.Invert(mTarget.World, out var toLocal) ? Vector3.TransformNormal(mTarget.Position, toLocal) : startPos;

    public override AnimaType getAnimaType() => AnimaType.SCALE;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        if (IsIntro || !outroSpeedAtEnd) currentSpeed = speed;
        scales = LegBetween(startScale, endScale);
        positions = LegBetween(HiddenPosition, endPos);
        target.LocalScale = scales.Origin;
        target.LocalPosition = positions.Origin;
    }

    protected override void onUpdate(float deltaTime)
    {
        currentSpeed += accelerata * deltaTime;
        var scale = target.LocalScale + scales.Direction * currentSpeed * deltaTime;
        if (scales.IsReachedBy(scale))
        {
            target.LocalScale = scales.Destination;
            target.LocalPosition = positions.Destination;
            stop();
        }
        else
        {
            target.LocalScale = scale;
            target.LocalPosition = positions.At(Vector3.Distance(scale, scales.Origin) / MathF.Sqrt(scales.SquaredLength));
        }
    }
}
