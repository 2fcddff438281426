namespace Scamper.Game;

/// <summary>The end of a path: from here the runner goes by himself.</summary>
public sealed class EndSpline : Component
{
    /// <summary>The lane in which he comes out of a path without lanes.</summary>
    public int trackID;
}
