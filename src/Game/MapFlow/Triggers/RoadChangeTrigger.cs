using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Makes the runner act as if the player had swiped.</summary>
public sealed class RoadChangeTrigger : StoredRoadTrigger
{
    public Gesture swipeDir;

    protected override void Meet(PlayerControl runner) => runner.SetGestureId(swipeDir);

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
        Place(data.localPosition, data.localRotation, data.localScale, data.colliderCenter, data.colliderSize);
    }
}
