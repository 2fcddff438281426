using Scamper.Game.LevelData;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A trigger that segment roads store. Only the runner's own capsule sets it off.</summary>
public abstract class StoredRoadTrigger : RoadTrigger
{
    protected override void OnEntered(Collider other)
    {
        if (other.IsRunnerBody()) base.OnEntered(other);
    }

    protected void Place(IDataSerializable record)
    {
        Owner.Layer = Layers.Find("Obstacle");
        VolumeForm.Apply(record, Owner);
    }
}
