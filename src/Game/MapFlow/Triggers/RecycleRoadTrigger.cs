using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The place on a loop from which the road before it is out of sight. Until the runner comes here, that road stays.</summary>
public sealed class RecycleRoadTrigger : RoadTriggerOnce
{
    SceneObject? preMap;

    /// <summary>Remembers the road that has to go later.</summary>
    public void Keep(SceneObject? road) => preMap = road;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        preMap = null;
    }

    protected override void OnDisabled()
    {
        if (PlayerControl.self is { Course.isRecycleRoad: true } runner) LeaveLoop(runner);
    }

    protected override void MeetOnce(PlayerControl runner)
    {
        runner.Course.AdjustPlayerPos(Owner.Position);
        if (runner.Course.isRecycleRoad) LeaveLoop(runner);
        else MapManager.Instance!.ChangeMap(Road, 1, true);
    }

    void LeaveLoop(PlayerControl runner)
    {
        MapManager.Instance?.DestroyMap(preMap);
        preMap = null;
        runner.Course.isRecycleRoad = false;
    }
}
