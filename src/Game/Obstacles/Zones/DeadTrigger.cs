using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Obstacles;

/// <summary>Marks a volume of a segment road in which the runner would die, and his revive point. By itself it does nothing to him.</summary>
public sealed class DeadTrigger : Component
{
    /// <summary>In the volume's own space.</summary>
    public Vector3 resurrectPosition;

    public Vector3 GetResurrectPosition() => Owner.Position + Owner.Rotation.Turn(resurrectPosition);

    public DeadTriggerData Serialize() =>
        VolumeForm.Store(Owner, new DeadTriggerData { name = Owner.Name, resurrectPosition = resurrectPosition });

    public void Deserialize(DeadTriggerData data)
    {
        Owner.Name = data.name ?? "";
        Owner.Layer = Layers.Find("Obstacle");
        VolumeForm.Apply(data, Owner);
        resurrectPosition = data.resurrectPosition;
    }
}
