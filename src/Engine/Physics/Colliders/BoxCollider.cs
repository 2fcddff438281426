/*
 * Builds an oriented box from an authored centre and size, which the base class uses for ray,
 * overlap and sweep tests.
 */
namespace Scamper.Engine;

public sealed class BoxCollider : Collider
{
    [Authored] public Vector3 Centre { get; set => Set(ref field, value); }
    [Authored] public Vector3 Size { get; set => Set(ref field, value); } = Vector3.One;

    internal override Volume VolumeFrom(Vector3 origin)
    {
        ref readonly var world = ref Owner.World;
        // The matrix rows below carry the object's scale, so size 2 at scale 3 gives a half axis
        // of 3.
        var half = Size * 0.5f;
        return new()
        {
            Centre = PointFrom(origin, Centre),
            X = new Vector3(world.M11, world.M12, world.M13) * half.X,
            Y = new Vector3(world.M21, world.M22, world.M23) * half.Y,
            Z = new Vector3(world.M31, world.M32, world.M33) * half.Z,
        };
    }
}
