namespace Scamper.Engine;

/// <summary>Vector and rotation arithmetic with defined results at the edges: blends clamp, zero lengths give zero.
/// The axes are left-handed: +x right, +y up, +z forward, and a positive turn about up takes forward to right.</summary>
public static class Maths
{
    public const float Radians = MathF.PI / 180;

    public static readonly Vector3 Right = Vector3.UnitX, Up = Vector3.UnitY, Forward = Vector3.UnitZ;

    public static float Lerp(float from, float to, float t) => from + (to - from) * Math.Clamp(t, 0, 1);

    public static Vector3 Lerp(Vector3 from, Vector3 to, float t) => from + (to - from) * Math.Clamp(t, 0, 1);

    /// <summary>Normalised linear interpolation along the shorter arc.</summary>
    public static Quaternion Lerp(Quaternion from, Quaternion to, float t)
    {
        t = Math.Clamp(t, 0, 1);
        var target = Quaternion.Dot(from, to) < 0 ? -to : to;
        return (from * (1 - t) + target * t).OrIdentity();
    }

    /// <summary>Spherical interpolation along the shorter arc.</summary>
    public static Quaternion Slerp(Quaternion from, Quaternion to, float t)
    {
        t = Math.Clamp(t, 0, 1);
        var cos = Quaternion.Dot(from, to);
        if (cos < 0) (to, cos) = (-to, -cos);
        if (cos > 0.9995f) return Lerp(from, to, t);
        var angle = MathF.Acos(cos);
        return (from * MathF.Sin((1 - t) * angle) + to * MathF.Sin(t * angle)) * (1 / MathF.Sin(angle));
    }

    public static float MoveTowards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
    {
        var way = to - from;
        var length = way.Length();
        return length <= step || length == 0 ? to : from + way * (step / length);
    }

    /// <summary>The direction of a vector; the zero vector for one of no length.</summary>
    public static Vector3 Normalized(this Vector3 v)
    {
        var length = v.Length();
        return length > 1e-5f ? v / length : Vector3.Zero;
    }

    /// <summary>Whether two points are the same for all purposes of the game.</summary>
    public static bool Same(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;

    /// <summary>Stored rotations that were never set are all zero and mean "not turned".</summary>
    public static Quaternion OrIdentity(this Quaternion q)
    {
        var length = q.Length();
        return length > 1e-6f ? q * (1 / length) : Quaternion.Identity;
    }

    public static Vector3 Turn(this Quaternion rotation, Vector3 v) => Vector3.Transform(v, rotation);

    /// <summary>The rotation of angles in degrees: roll about z first, then pitch about x, then yaw about y.</summary>
    public static Quaternion Euler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Radians, degrees.X * Radians, degrees.Z * Radians);

    public static Quaternion Euler(float x, float y, float z) => Euler(new Vector3(x, y, z));

    /// <summary>The angles that <see cref="Euler(Vector3)"/> turns back into this rotation, each from 0 to below 360.</summary>
    public static Vector3 ToEuler(this Quaternion rotation)
    {
        Vector3 forward = rotation.Turn(Forward), up = rotation.Turn(Up), right = rotation.Turn(Right);
        var pitch = MathF.Asin(Math.Clamp(-forward.Y, -1, 1));
        // Gimbal lock: looking straight up or down, the whole turn counts as yaw.
        var level = MathF.Abs(forward.Y) < 0.99999f;
        var yaw = level ? MathF.Atan2(forward.X, forward.Z) : MathF.Atan2(-right.Z, right.X);
        var roll = level ? MathF.Atan2(right.Y, up.Y) : 0;
        return new(Degrees(pitch), Degrees(yaw), Degrees(roll));

        static float Degrees(float angle)
        {
            var degrees = angle / Radians;
            return degrees < 0 ? degrees + 360 : degrees;
        }
    }

    /// <summary>Turns forward onto a direction, with up as close to the hint as possible. No direction gives no turn.</summary>
    public static Quaternion Look(Vector3 direction, Vector3 up)
    {
        var forward = direction.Normalized();
        if (forward == Vector3.Zero) return Quaternion.Identity;
        var right = Vector3.Cross(up, forward).Normalized();
        // The direction is parallel to the hint, so any side is valid: take that of a level look.
        if (right == Vector3.Zero) right = Vector3.Cross(forward.Y > 0 ? -Forward : Forward, forward).Normalized();
        if (right == Vector3.Zero) right = Right;
        var top = Vector3.Cross(forward, right);
        return Quaternion.CreateFromRotationMatrix(new(
            right.X, right.Y, right.Z, 0,
            top.X, top.Y, top.Z, 0,
            forward.X, forward.Y, forward.Z, 0,
            0, 0, 0, 1));
    }

    public static Quaternion Look(Vector3 direction) => Look(direction, Up);
}
