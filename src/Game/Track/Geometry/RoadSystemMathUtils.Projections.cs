/*
 * Measures points against lines and planes with dot products. The methods that return only t do
 * the measuring; the others turn t into a point, on the segment through OnSegment or on the
 * endless line through Lerp. The plane methods take a normal and any one point of the plane.
 */
namespace Scamper.Game.Track;

/// <summary>Points against lines and planes. On a line from a to b the parameter t is 0 at a and 1 at b; "ignoring y" measures it from above.</summary>
public static partial class RoadSystemMathUtils
{
    public static float ProjectPointToLineSegmentAndReturnT(Vector3 a, Vector3 b, Vector3 p) => Vector3.Dot(p - a, b - a) / (b - a).LengthSquared();

    /// <summary>
    /// NaN when a and b coincide as seen from above, which WaypointInterpolator.Interpolate tests
    /// for.
    /// </summary>
    public static float ProjectPointToLineSegmentIgnoringYAndReturnT(Vector3 a, Vector3 b, Vector3 p)
    {
        Vector2 line = new(b.X - a.X, b.Z - a.Z), way = new(p.X - a.X, p.Z - a.Z);
        return Vector2.Dot(line, way) / line.LengthSquared();
    }

    /// <summary>
    /// Only the point is held to the segment; t stays as measured, so 1.5 comes back together with
    /// b.
    /// </summary>
    public static Vector3 ProjectPointToLineSegment(Vector3 a, Vector3 b, Vector3 p, out float t) =>
        OnSegment(a, b, t = ProjectPointToLineSegmentAndReturnT(a, b, p));

    /// <summary>
    /// The place is found from above, but the point has the line's own height there.
    /// </summary>
    public static Vector3 ProjectPointToLineSegmentIgnoringY(Vector3 a, Vector3 b, Vector3 p, out float t) =>
        OnSegment(a, b, t = ProjectPointToLineSegmentIgnoringYAndReturnT(a, b, p));

    public static Vector3 ProjectPointToLineSegmentWithoutClamping(Vector3 a, Vector3 b, Vector3 p) =>
        Lerp(a, b, ProjectPointToLineSegmentAndReturnT(a, b, p));

    public static Vector3 ProjectPointToLineSegmentIgnoringYWithoutClamping(Vector3 a, Vector3 b, Vector3 p) =>
        Lerp(a, b, ProjectPointToLineSegmentIgnoringYAndReturnT(a, b, p));

    /// <summary>Positive on the side to which the normal points.</summary>
    public static float PointPlaneDistance(Vector3 point, Vector3 planeNormal, Vector3 planePoint) => Vector3.Dot(point - planePoint, planeNormal);

    /// <summary>
    /// The normal (0, 1, 0) through height 3 gives (0, 1, 0, -3).
    /// </summary>
    public static Vector4 PlaneEquation(Vector3 planeNormal, Vector3 planePoint) => new(planeNormal, -Vector3.Dot(planeNormal, planePoint));

    /// <summary>
    /// The normal must have length 1; with length 2 the point would move four times the way.
    /// </summary>
    public static Vector3 PointPlaneProjection(Vector3 point, Vector3 planeNormal, Vector3 planePoint) =>
        point - planeNormal * PointPlaneDistance(point, planeNormal, planePoint);

    public static Matrix4x4 CalculateReflectionMatrix(Vector4 plane) => Matrix4x4.CreateReflection(new(plane));

    static Vector3 OnSegment(Vector3 a, Vector3 b, float t) => t < 0 ? a : t > 1 ? b : Lerp(a, b, t);
}
