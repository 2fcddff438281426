namespace Scamper.Game.Spawning;

/// <summary>Rotates an object while it is visible.</summary>
public sealed class GoldRot : Component
{
    public int Speed = 200;

    /// <summary>In the thing's own space.</summary>
    public Vector3 axis = Maths.Forward;

    protected override void OnUpdate()
    {
        if (axis != Vector3.Zero) Owner.LocalRotation *= Quaternion.CreateFromAxisAngle(axis.Normalized(), Clock.Delta * Speed * 2 * Maths.Radians);
    }

    protected override void OnSeen() => Enabled = true;

    protected override void OnUnseen() => Enabled = false;
}
