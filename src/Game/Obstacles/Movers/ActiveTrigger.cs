using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A volume that sets off the obstacle to which it belongs, once each time that it is shown.</summary>
public sealed class ActiveTrigger : Component
{
    protected override void OnEnabled() => Owner.Get<Collider>()?.Enabled = true;

    protected override void OnEntered(Collider other)
    {
        if (!other.IsRunner()) return;
        Owner.Get<Collider>()?.Enabled = false;
        Owner.Parent?.Get<ObstacleComponent>()?.ActiveTriggerResult();
    }

    /// <summary>Puts the volume of an obstacle to its place. It is made once and used again whenever the obstacle is.</summary>
    internal static SceneObject Place(SceneObject? volume, SceneObject obstacle, TriggerTargetInfo info)
    {
        if (!volume.Alive()) volume = new("Trigger_Box") { Layer = Layers.Find("Obstacle"), Parent = obstacle };
        volume.SetLocalPose(info.localPosition, info.localRotation, info.localScale);
        volume.SetTriggerBox(info.center, info.size);
        return volume;
    }
}
