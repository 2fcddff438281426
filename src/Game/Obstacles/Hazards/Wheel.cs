namespace Scamper.Game.Obstacles;

/// <summary>Turns its object about its own right axis by the distance that it has rolled, so that a wheel fits any speed.</summary>
public sealed class Wheel : Component
{
    /// <summary>A longer way in one frame means that the road was laid somewhere else.</summary>
    const float LongestRoll = 40;

    public float radius = 1;

    Vector3 last;

    protected override void OnLateUpdate()
    {
        var way = Vector3.Dot(Owner.Position - last, Owner.Parent!.Forward);
        last = Owner.Position;
        if (way != 0 && MathF.Abs(way) < LongestRoll) Owner.LocalRotation *= Quaternion.CreateFromAxisAngle(Maths.Right, way / radius);
    }
}
