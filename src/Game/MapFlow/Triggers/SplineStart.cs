using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Where a road begins that leads along a path.</summary>
public sealed class SplineStart : RoadTriggerOnce
{
    public SplineController? splineCtrl;

    /// <summary>Whether the path is to be followed.</summary>
    public bool isSpline;

    RecycleRoadTrigger? recycleRoad;

    protected override void OnCreated() => recycleRoad = Owner.Parent!.GetBelow<RecycleRoadTrigger>(true);

    /// <summary>A transition road handles the runner's entry itself.</summary>
    protected override bool Ignores(PlayerControl runner) => Owner.Parent!.Get<MapNode>() is { isSceneTranslate: true } || IsPassed(runner);

    protected override void MeetOnce(PlayerControl runner)
    {
        Lead(runner, Owner, isSpline ? splineCtrl : null);
        recycleRoad?.Keep(MapManager.Instance!.preMap);
        MapManager.Instance!.ChangeMap(Road, 1, recycleRoad is null);
        if (recycleRoad is not null) runner.Course.isRecycleRoad = true;
    }
}
