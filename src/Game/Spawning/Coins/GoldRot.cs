using Scamper.Game.LevelData;

namespace Scamper.Game.Spawning;

/// <summary>Rotates an object while it is visible.</summary>
public sealed class GoldRot : Component
{
    public int Speed = 200;

    /// <summary>In the object's own space.</summary>
    public Vector3 axis = Maths.Forward;

    protected override void OnUpdate()
    {
        if (axis == Vector3.Zero) return;
        if (Authoring.IsOn) DebugLines.Line(Owner.Position, Owner.Position + axis.Normalized() * 2, GuidePen.Blue);
        else Owner.LocalRotation *= Quaternion.CreateFromAxisAngle(axis.Normalized(), Clock.Delta * Speed * 2 * Maths.Radians);
    }

    protected override void OnSeen() => Enabled = true;

    protected override void OnUnseen() => Enabled = false;
}
