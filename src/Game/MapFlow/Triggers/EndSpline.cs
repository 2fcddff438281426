using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The end of a path: from here the runner runs freely.</summary>
public sealed class EndSpline : RoadTrigger
{
    /// <summary>The lane in which he comes out of a path without lanes.</summary>
    public int trackID;

    protected override void Meet(PlayerControl runner)
    {
        if (runner.Lanes.IsLockShift())
        {
            runner.Lanes.UnlockShift();
            runner.Lanes.curPath = trackID;
        }
        Lead(runner, Owner, null);
    }
}
