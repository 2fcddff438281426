namespace Scamper.Game.Runner;

/// <summary>A line that leads the runner, by placing him on its next point in every frame.</summary>
abstract class Ride
{
    public abstract Vector3 Point { get; }

    public abstract Quaternion Rotation { get; }

    /// <summary>Units a second, where the line and not the runner sets the pace.</summary>
    public virtual float? Pace => null;

    /// <summary>The damping rate at which the runner turns with the line, per second.</summary>
    public virtual float TurnRate => 80;

    public abstract void Advance(float distance);
}
