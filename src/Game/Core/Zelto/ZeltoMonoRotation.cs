namespace Scamper.Game.Core;

/// <summary>Turns its object evenly.</summary>
public sealed class ZeltoMonoRotation : Component
{
    /// <summary>Degrees a second about each axis.</summary>
    [ZeltoInspectorLabel("旋转速度")]
    public Vector3 rotSpeed;

    Vector3 rotCurr;

    protected override void OnCreated() => rotCurr = Owner.LocalAngles;

    protected override void OnUpdate() => Rest(rotCurr + rotSpeed * Clock.Delta);

    /// <summary>Goes on from these angles.</summary>
    public void Rest(Vector3 localVec) => Owner.LocalAngles = rotCurr = localVec;

    public void Rest(Quaternion localQuat) => Rest(localQuat.ToEuler());
}
