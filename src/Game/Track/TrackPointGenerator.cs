namespace Scamper.Game.Track;

public enum TrackPointGeneratorType { None = 0, Default = 1 }

/// <summary>Turns the dense path of a chunk into the cross-sections that its meshes are made of. This kind makes none.</summary>
public class TrackPointGenerator(TrackPointGeneratorType type = TrackPointGeneratorType.None)
{
    public TrackPointGeneratorType type { get; } = type;

    public virtual TrackPoint[] GeneratePoints(TrackWaypoint[] waypoints) => [];
}

public sealed class TrackPointGeneratorDefault() : TrackPointGenerator(TrackPointGeneratorType.Default)
{
    public static TrackPoint[] GeneratePointsDefault(TrackWaypoint[] waypoints) => Array.ConvertAll(waypoints, static waypoint => new TrackPoint(waypoint));

    public override TrackPoint[] GeneratePoints(TrackWaypoint[] waypoints) => GeneratePointsDefault(waypoints);
}
