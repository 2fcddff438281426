namespace Scamper.Game.Obstacles;

/// <summary>Where the volume stands that sets a moving obstacle off.</summary>
public sealed class TriggerTargetInfo
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;

    /// <summary>The box itself.</summary>
    public Vector3 center, size;

    public static TriggerTargetInfo Of(SceneObject volume) => new()
    {
        localPosition = volume.LocalPosition, localRotation = volume.LocalRotation, localScale = volume.LocalScale,
        center = volume.Get<BoxCollider>()?.Centre ?? default, size = volume.Get<BoxCollider>()?.Size ?? default,
    };
}
