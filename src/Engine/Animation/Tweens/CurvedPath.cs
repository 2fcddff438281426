namespace Scamper.Engine;

/// <summary>A Catmull-Rom spline through points, parameterised by arc length.</summary>
internal sealed class CurvedPath
{
    const int StepsBetween = 16;

    readonly Vector3[] places;
    readonly float[] lengths;

    public CurvedPath(Vector3[] points)
    {
        places = new Vector3[(points.Length - 1) * StepsBetween + 1];
        lengths = new float[places.Length];
        for (var i = 0; i < places.Length; i++)
        {
            places[i] = Between(points, i / StepsBetween, i % StepsBetween / (float)StepsBetween);
            if (i > 0) lengths[i] = lengths[i - 1] + Vector3.Distance(places[i - 1], places[i]);
        }
    }

    public float Length => lengths[^1];

    /// <summary>The point of the curve at a distance from its start.</summary>
    public Vector3 At(float distance)
    {
        var next = Array.BinarySearch(lengths, distance);
        if (next >= 0) return places[next];
        next = ~next;
        if (next == 0) return places[0];
        if (next >= places.Length) return places[^1];
        return Maths.Lerp(places[next - 1], places[next], (distance - lengths[next - 1]) / (lengths[next] - lengths[next - 1]));
    }

    /// <summary>A point of one segment. The tangent at each control point is parallel to the line between its neighbours.</summary>
    static Vector3 Between(Vector3[] points, int segment, float t)
    {
        Vector3 a = Point(segment - 1), b = Point(segment), c = Point(segment + 1), d = Point(segment + 2);
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));

        Vector3 Point(int i) => points[Math.Clamp(i, 0, points.Length - 1)];
    }
}
