namespace Scamper.Game.Track;

/// <summary>Geometry of the road system. Unlike the engine's, these blends do not clamp.</summary>
public static partial class RoadSystemMathUtils
{
    public static float Lerp(float from, float to, float t) => (to - from) * t + from;

    public static Vector2 Lerp(Vector2 from, Vector2 to, float t) => from + (to - from) * t;

    public static Vector3 Lerp(Vector3 from, Vector3 to, float t) => from + (to - from) * t;

    public static Colour32 Lerp(Colour32 a, Colour32 b, float t)
    {
        return new(Part(a.R, b.R), Part(a.G, b.G), Part(a.B, b.B), Part(a.A, b.A));

        byte Part(int from, int to) => unchecked((byte)(int)((to - from) * t + from));
    }

    public static Colour SmoothStep(Colour from, Colour to, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return Colour.Lerp(from, to, t * t * (3 - 2 * t));
    }

    /// <summary>A quadratic Bezier curve.</summary>
    public static Vector3 BezierInterpolation(Vector3 p0, Vector3 p1, Vector3 p2, float t) =>
        (1 - t) * (1 - t) * p0 + 2 * (1 - t) * t * p1 + t * t * p2;

    /// <summary>A cubic curve through p1 and p2 that takes its slopes from the neighbours.</summary>
    public static Vector3 CubicInterpolation(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float x) =>
        p1 + 0.5f * x * (p2 - p0 + x * (2 * p0 - 5 * p1 + 4 * p2 - p3 + x * (3 * (p1 - p2) + p3 - p0)));

    /// <summary>A cubic Hermite curve from p0 to p1 with the tangents m0 and m1.</summary>
    public static Vector3 CubicHermitSpline(Vector3 p0, Vector3 m0, Vector3 p1, Vector3 m1, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * p0 + (t3 - 2 * t2 + t) * m0 + (3 * t2 - 2 * t3) * p1 + (t3 - t2) * m1;
    }

    /// <summary>A cubic Bezier curve, which stays at its ends outside 0 to 1.</summary>
    public static Vector3 BezierDeCasteljau(Vector3 p0, Vector3 tangentP0, Vector3 tangentP1, Vector3 p1, float t)
    {
        Vector3 a = Maths.Lerp(p0, tangentP0, t), b = Maths.Lerp(tangentP0, tangentP1, t), c = Maths.Lerp(tangentP1, p1, t);
        return Maths.Lerp(Maths.Lerp(a, b, t), Maths.Lerp(b, c, t), t);
    }

    /// <summary>The angle from one vector to another in degrees, positive when it turns about the axis.</summary>
    public static float AngleSigned(Vector3 first, Vector3 second, Vector3 axis) =>
        MathF.Atan2(Vector3.Dot(axis, Vector3.Cross(first, second)), Vector3.Dot(first, second)) / Maths.Radians;

    public static Quaternion QuaternionFromMatrix(in Matrix4x4 m) => Maths.Look(new(m.M31, m.M32, m.M33), new(m.M21, m.M22, m.M23));

    public static Quaternion RotateTowards(Quaternion from, Quaternion to, float maxDegreesDelta)
    {
        var angle = 2 * MathF.Acos(Math.Clamp(MathF.Abs(Quaternion.Dot(from, to)), 0, 1)) / Maths.Radians;
        return angle == 0 || maxDegreesDelta == 0 ? from : Maths.Slerp(from, to, maxDegreesDelta / angle);
    }

    public static float SqrMagnitude(float dx, float dy) => dx * dx + dy * dy;

    public static float GetMaxComponent(Vector3 v) => MathF.Max(v.X, MathF.Max(v.Y, v.Z));

    public static Bounds NewBounds(Vector3 center, Vector3 size) => new(center - Vector3.Abs(size) / 2, center + Vector3.Abs(size) / 2);

    /// <summary>The middle between the starts of two lines; where they end does not count.</summary>
    public static Vector3 LineIntersection(Vector3 a1, Vector3 a2, Vector3 b1, Vector3 b2) => a1 + (b1 - a1) * 0.5f;
}
