namespace Scamper.Game;

/// <summary>Where a road begins that leads along a path.</summary>
public sealed class SplineStart : Component
{
    public SplineController? splineCtrl;

    /// <summary>Whether the path is to be followed.</summary>
    public bool isSpline;
}
