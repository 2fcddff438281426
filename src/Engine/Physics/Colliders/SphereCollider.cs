namespace Scamper.Engine;

/// <summary>A sphere. Under uneven scale its radius follows the largest axis.</summary>
public sealed class SphereCollider : Collider
{
    [Authored] public Vector3 Centre { get; set => Set(ref field, value); }
    [Authored] public float Radius { get; set => Set(ref field, value); } = 0.5f;

    internal override Volume VolumeFrom(Vector3 origin)
    {
        var scale = Vector3.Abs(Owner.Scale);
        return new()
        {
            Centre = PointFrom(origin, Centre),
            Radius = Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)),
        };
    }
}
