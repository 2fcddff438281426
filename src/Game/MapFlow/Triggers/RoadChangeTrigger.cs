namespace Scamper.Game;

/// <summary>Has the runner do what a swipe would.</summary>
public sealed class RoadChangeTrigger : RoadTrigger
{
    public Gesture swipeDir;

    protected override void Meet(PlayerControl runner) => runner.SetGestureId(swipeDir);

    /// <summary>Whatever else belongs to the runner comes by without effect.</summary>
    protected override void OnEntered(Collider other)
    {
        if (other.Owner.Name == "Player") base.OnEntered(other);
    }

    public RoadChangeData Serialize()
    {
        var box = Owner.Get<BoxCollider>();
        return new()
        {
            swipeDir = (int)swipeDir,
            localPosition = Owner.LocalPosition,
            localRotation = Owner.LocalRotation,
            localScale = Owner.LocalScale,
            colliderCenter = box?.Centre ?? default,
            colliderSize = box?.Size ?? default,
        };
    }

    public void Deserialize(RoadChangeData data)
    {
        swipeDir = (Gesture)data.swipeDir;
        Owner.LocalPosition = data.localPosition;
        Owner.LocalRotation = data.localRotation;
        Owner.LocalScale = data.localScale;
        Owner.Layer = Layers.Find("Obstacle");
        var box = Owner.GetOrAdd<BoxCollider>();
        (box.IsTrigger, box.Centre, box.Size) = (true, data.colliderCenter, data.colliderSize);
    }
}
