using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Takes the runner along a path in the middle of a road.</summary>
public sealed class StartSpline : RoadTriggerOnce
{
    public SplineController? splineCtrl;

    /// <summary>One of the ways of a fork: it is run in its middle lane, and leads to the exit of its number.</summary>
    public bool isLockShift;
    public int pathID = 1;

    /// <summary>Sends the runner along the path as if he had come through the gate.</summary>
    public void TriggerResult()
    {
        if (PlayerControl.self is { } runner) Meet(runner);
    }

    protected override void MeetOnce(PlayerControl runner)
    {
        if (isLockShift)
        {
            runner.Lanes.LockShiftPath(0);
            runner.Lanes.curOffX = 0;
            MapManager.Instance!.ChangeMap(Road, pathID, true);
        }
        Lead(runner, Owner, splineCtrl);
    }
}
