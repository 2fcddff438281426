namespace Scamper.Game.Tools;

/// <summary>A line through points, measured by distance.</summary>
public sealed class Polyline
{
    readonly List<Vector3> points = [];
    readonly List<float> distances = [];

    /// <summary>Points that repeat the one before are dropped.</summary>
    public Polyline(IEnumerable<Vector3> through)
    {
        foreach (var point in through)
        {
            if (points.Count > 0 && point == points[^1]) continue;
            distances.Add(points.Count > 0 ? Length + Vector3.Distance(points[^1], point) : 0);
            points.Add(point);
        }
    }

    public float Length => distances.Count > 0 ? distances[^1] : 0;

    /// <summary>The position and direction at a distance. A corner belongs to the stretch that begins there.</summary>
    public (Vector3 Position, Vector3 Forward) At(float distance)
    {
        if (points.Count < 2) return (points.FirstOrDefault(), Maths.Forward);
        var found = distances.BinarySearch(distance);
        var i = Math.Clamp(found >= 0 ? found : ~found - 1, 0, points.Count - 2);
        var forward = (points[i + 1] - points[i]).Normalized();
        return (points[i] + forward * (Math.Min(distance, Length) - distances[i]), forward);
    }
}
