namespace Scamper.Engine;

/// <summary>A capsule along the object's up axis.</summary>
public sealed class CapsuleCollider : Collider
{
    [Authored] public Vector3 Centre { get; set => Set(ref field, value); }
    [Authored] public float Radius { get; set => Set(ref field, value); } = 0.5f;

    /// <summary>From end to end, the round caps included.</summary>
    [Authored] public float Height { get; set => Set(ref field, value); } = 2;

    internal override Volume VolumeFrom(Vector3 origin)
    {
        var scale = Vector3.Abs(Owner.Scale);
        var radius = Radius * MathF.Max(scale.X, scale.Z);
        return new()
        {
            Centre = PointFrom(origin, Centre),
            Y = Owner.Up * MathF.Max(0, Height * scale.Y / 2 - radius),
            Radius = radius,
        };
    }
}
