/*
 * Copies a scene object's local transform into a value that can be blended and written back.
 */
namespace Scamper.Engine;

/// <summary>A part's local position, rotation and scale.</summary>
internal readonly record struct Pose(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    /// <summary>
    /// Vectors multiply from the left, so scale acts first and the position stays unscaled and
    /// unturned.
    /// </summary>
    public Matrix4x4 Matrix => Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    public static Pose Of(SceneObject part) => new(part.LocalPosition, part.LocalRotation, part.LocalScale);

    public static Pose Lerp(in Pose from, in Pose to, float t) =>
        new(Maths.Lerp(from.Position, to.Position, t), Maths.Lerp(from.Rotation, to.Rotation, t), Maths.Lerp(from.Scale, to.Scale, t));

    /// <summary>
    /// The setters skip equal values, so reapplying an unchanged pose dirties nothing.
    /// </summary>
    public void ApplyTo(SceneObject part) => part.SetLocalPose(Position, Rotation, Scale);
}
