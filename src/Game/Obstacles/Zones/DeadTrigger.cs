using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Obstacles;

/// <summary>Marks a volume of a segment road in which the runner would die, and his revive point. By itself it does nothing to him.</summary>
public sealed class DeadTrigger : Component
{
    /// <summary>In the volume's own space.</summary>
    public Vector3 resurrectPosition;

    public Vector3 GetResurrectPosition() => Owner.Position + Owner.Rotation.Turn(resurrectPosition);

    public DeadTriggerData Serialize()
    {
        var box = Owner.Get<BoxCollider>();
        return new()
        {
            name = Owner.Name,
            localPosition = Owner.LocalPosition,
            localRotation = Owner.LocalRotation,
            localScale = Owner.LocalScale,
            colliderCenter = box?.Centre ?? default,
            colliderSize = box?.Size ?? default,
            resurrectPosition = resurrectPosition,
        };
    }

    public void Deserialize(DeadTriggerData data)
    {
        Owner.Name = data.name ?? "";
        Owner.Layer = Layers.Find("Obstacle");
        Owner.SetLocalPose(data.localPosition, data.localRotation, data.localScale);
        Owner.SetTriggerBox(data.colliderCenter, data.colliderSize);
        resurrectPosition = data.resurrectPosition;
    }
}
