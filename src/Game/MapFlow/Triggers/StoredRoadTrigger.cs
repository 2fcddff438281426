using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A trigger that segment roads store. Only the runner's own capsule sets it off.</summary>
public abstract class StoredRoadTrigger : RoadTrigger
{
    protected override void OnEntered(Collider other)
    {
        if (other.IsRunnerBody()) base.OnEntered(other);
    }

    protected void Place(Vector3 position, Quaternion rotation, Vector3 scale, Vector3 colliderCenter, Vector3 colliderSize)
    {
        Owner.SetLocalPose(position, rotation, scale);
        Owner.Layer = Layers.Find("Obstacle");
        Owner.SetTriggerBox(colliderCenter, colliderSize);
    }
}
