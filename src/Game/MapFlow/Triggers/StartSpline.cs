namespace Scamper.Game;

/// <summary>Takes the runner along a path in the middle of a road.</summary>
public sealed class StartSpline : Component
{
    public SplineController? splineCtrl;

    /// <summary>One of the ways of a fork: it is run in its middle lane, and leads to the exit of its number.</summary>
    public bool isLockShift;
    public int pathID = 1;
}
