namespace Scamper.Studio.Playing;

static class ColliderSizes
{
    /// <summary>The width, height and length of the box around a collider, in its own frame.</summary>
    public static Vector3 Size(this Collider collider) => collider switch
    {
        BoxCollider box => box.Size,
        SphereCollider ball => new(2 * ball.Radius),
        CharacterController capsule => new(2 * capsule.Radius, capsule.Height, 2 * capsule.Radius),
        _ => Vector3.Zero,
    };
}
