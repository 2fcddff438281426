using Scamper.Game.LevelData;

namespace Scamper.Game.Obstacles;

/// <summary>Marks a volume of a generated road where runners are lost, and the place where they could go on. By itself it does nothing to them.</summary>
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
        (Owner.Name, Owner.Layer) = (data.name ?? "", Layers.Find("Obstacle"));
        Owner.SetLocalPose(data.localPosition, data.localRotation, data.localScale);
        var box = Owner.GetOrAdd<BoxCollider>();
        (box.IsTrigger, box.Centre, box.Size) = (true, data.colliderCenter, data.colliderSize);
        resurrectPosition = data.resurrectPosition;
    }
}
