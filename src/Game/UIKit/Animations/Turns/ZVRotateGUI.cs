namespace Scamper.Game.UIKit;

/// <summary>Spins frame by frame, and can be told to stop at an angle.</summary>
public sealed class ZVRotateGUI : Component
{
    const float FullTurn = 360;

    public float Speed = 100, angle;
    public Vector3 Axis = Maths.Forward;

    float initialSpeed, targetAngle, turned, wrapAngle = FullTurn;
    bool freeRot = true, greater;

    public void RotateFree()
    {
        freeRot = true;
        Speed = initialSpeed;
        wrapAngle = FullTurn;
    }

    public void RotateTo(float angle) => RotateTo(angle, Speed);

    public void RotateTo(float angle, float newSpeed)
    {
        freeRot = false;
        Speed = newSpeed;
        targetAngle = angle;
        turned = 0;
        wrapAngle = FullTurn;
        greater = Speed > 0 && angle < this.angle || Speed < 0 && angle > this.angle;
    }

    /// <summary>Stops after at least half a turn, and returns the angle that it will have turned by.</summary>
    public float RotateToAtLeastRound(float angle, float newSpeed)
    {
        freeRot = false;
        Speed = newSpeed;
        targetAngle = angle;
        turned = 0;
        greater = false;
        if (angle < FullTurn / 2)
        {
            wrapAngle = 2 * FullTurn;
            targetAngle = angle + FullTurn;
        }
        return targetAngle;
    }

    protected override void OnCreated() => initialSpeed = Speed;

    protected override void OnEnabled()
    {
        angle = 0;
        targetAngle = 0;
        freeRot = true;
        Speed = initialSpeed;
    }

    protected override void OnUpdate()
    {
        var step = Speed * Clock.Delta;
        angle += step;
        if (angle < 0) angle = FullTurn;
        else if (angle > wrapAngle) angle = 0;
        if (!freeRot && Speed != 0)
        {
            var reached = Speed > 0 ? turned >= targetAngle : turned <= targetAngle;
            if (greater) greater = reached;
            else if (reached)
            {
                Speed = 0;
                angle = targetAngle;
            }
        }
        turned += step;
        Owner.LocalRotation = Quaternion.CreateFromAxisAngle(Axis.Normalized(), angle * Maths.Radians);
    }
}
