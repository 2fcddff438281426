namespace Scamper.Game.Obstacles;

/// <summary>A volume that sets off the obstacle to which it belongs, once each time that it is shown.</summary>
public sealed class ActiveTrigger : Component
{
    protected override void OnEnabled() => Switch(true);

    protected override void OnEntered(Collider other)
    {
        if (other.Owner.Tag != "Player") return;
        Switch(false);
        Owner.Parent?.Get<ObstacleComponent>()?.ActiveTriggerResult();
    }

    void Switch(bool on)
    {
        if (Owner.Get<Collider>() is { } volume) volume.Enabled = on;
    }

    /// <summary>Puts the volume of an obstacle to its place. It is made once and used again whenever the obstacle is.</summary>
    internal static SceneObject Place(SceneObject? volume, SceneObject obstacle, TriggerTargetInfo info)
    {
        if (!volume.Alive())
        {
            volume = new("Trigger_Box") { Layer = Layers.Find("Obstacle"), Parent = obstacle };
            volume.Add<BoxCollider>().IsTrigger = true;
            volume.Add<ActiveTrigger>();
        }
        volume.SetLocalPose(info.localPosition, info.localRotation, info.localScale);
        var box = volume.Get<BoxCollider>()!;
        (box.Centre, box.Size) = (info.center, info.size);
        return volume;
    }
}
