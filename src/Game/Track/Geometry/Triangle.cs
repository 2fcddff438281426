/*
 * Works from the sides of the triangle and divides by its area, so the three points must be apart
 * and not in one line.
 */
namespace Scamper.Game.Track;

/// <summary>The circle through three points.</summary>
public static class Triangle
{
    /// <summary>The centre of the circle.</summary>
    public static Vector3 Excenter(Vector3 p1, Vector3 p2, Vector3 p3)
    {
        Vector3 a = p3 - p2, b = p1 - p3, c = p2 - p1;
        var scale = -1 / (2 * Vector3.Cross(c, a).LengthSquared());
        return scale * (a.LengthSquared() * Vector3.Dot(c, b) * p1 + b.LengthSquared() * Vector3.Dot(c, a) * p2 + c.LengthSquared() * Vector3.Dot(b, a) * p3);
    }

    public static float CircumcircleRaduis(Vector3 p1, Vector3 p2, Vector3 p3)
    {
        Vector3 a = p2 - p1, b = p3 - p2, c = p1 - p3;
        // Sides of 3, 4 and 5 give 60 / (2 · 12) = 2.5.
        return a.Length() * b.Length() * c.Length() / (2 * Vector3.Cross(a, c).Length());
    }
}
