/*
 * Feeds a preset gesture to the runner when he meets the trigger, and stores or restores it with
 * the trigger's volume.
 */
using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Makes the runner act as if the player had swiped.</summary>
public sealed class RoadChangeTrigger : StoredRoadTrigger
{
    public Gesture swipeDir;

    protected override void Meet(PlayerControl runner) => runner.SetGestureId(swipeDir);

    /// <summary>
    /// The gesture is stored as its enum number, so renumbering Gesture changes what stored roads
    /// mean.
    /// </summary>
    public RoadChangeData Serialize() => VolumeForm.Store(Owner, new RoadChangeData { swipeDir = (int)swipeDir });

    public void Deserialize(RoadChangeData data)
    {
        swipeDir = (Gesture)data.swipeDir;
        Place(data);
    }
}
