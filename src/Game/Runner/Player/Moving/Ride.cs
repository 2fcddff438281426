namespace Scamper.Game.Runner;

/// <summary>A line that leads the runner: in every frame it puts him onto its next point.</summary>
abstract class Ride
{
    public abstract Vector3 Point { get; }

    public abstract Quaternion Rotation { get; }

    /// <summary>Units a second, where the line and not the runner sets the pace.</summary>
    public virtual float? Pace => null;

    /// <summary>How fast he turns to where it leads: the share of the turn still left, counted for a second.</summary>
    public virtual float TurnRate => 80;

    public abstract void GoOn(float distance);
}
