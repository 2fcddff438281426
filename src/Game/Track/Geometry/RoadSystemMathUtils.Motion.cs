/*
 * Finds where a shot meets a moving target, and eases a value towards a goal over many frames.
 * CalculateIntersection turns the aim into a quadratic in time, which SolveQuadratic answers with
 * two roots or null. SmoothDamp stands apart: its only memory is the velocity that the caller
 * keeps and passes back.
 */
namespace Scamper.Game.Track;

/// <summary>Aiming at what moves, and following it smoothly.</summary>
public static partial class RoadSystemMathUtils
{
    /// <summary>Both solutions of a·x² + b·x + c = 0, or none.</summary>
    public static float[]? SolveQuadratic(float a, float b, float c)
    {
        const float Zero = 1e-6f;
        if (MathF.Abs(a) < Zero)
        {
            // A linear equation has one root; it is given twice, so that callers can match on two.
            if (MathF.Abs(b) >= Zero) return [-c / b, -c / b];
            return MathF.Abs(c) < Zero ? [0, 0] : null;
        }
        var discriminant = b * b - 4 * a * c;
        if (discriminant < 0) return null;
        var root = MathF.Sqrt(discriminant);
        return [(-b - root) / (2 * a), (root - b) / (2 * a)];
    }

    /// <summary>Where to aim so that a shot of a given speed meets a target that keeps its velocity.</summary>
    public static bool CalculateIntersection(Vector3 srcPos, Vector3 targetPos, Vector3 targetVelocity, float firingSpeed, out Vector3 shootAtPosition)
    {
        var way = targetPos - srcPos;
        // They meet when |way + targetVelocity·t| = firingSpeed·t; squared, that is this quadratic
        // in t.
        var times = SolveQuadratic(targetVelocity.LengthSquared() - firingSpeed * firingSpeed, 2 * Vector3.Dot(targetVelocity, way), way.LengthSquared());
        var time = 0f;
        // The order of the roots depends on the sign of a, so this picks the earlier one that is
        // not negative. A target at rest 10 away and a shot of speed 5 give 2 and -2, hence 2.
        if (times is [var one, var other]) time = MathF.Min(one, other) >= 0 ? MathF.Min(one, other) : MathF.Max(one, other);
        shootAtPosition = time > 0 ? targetPos + targetVelocity * time : default;
        return time > 0;
    }

    public static bool CalculateIntersection(Vector2 srcPos, Vector2 targetPos, Vector2 targetVelocity, float firingSpeed, out Vector2 shootAtPosition)
    {
        var hits = CalculateIntersection(new Vector3(srcPos, 0), new(targetPos, 0), new(targetVelocity, 0), firingSpeed, out var position);
        shootAtPosition = new(position.X, position.Y);
        return hits;
    }

    /// <summary>Follows a target as a critically damped spring, without overshoot.</summary>
    public static float SmoothDamp(float current, float target, ref float currentVelocity, float smoothTime, float maxSpeed, float deltaTime)
    {
        if (deltaTime <= 0) return current;
        smoothTime = MathF.Max(smoothTime, 1e-4f);
        var pull = 2 / smoothTime;
        var reach = maxSpeed * smoothTime;
        // Limiting the gap limits the speed: from 0 to 10 with maxSpeed 2 and smoothTime 1, the
        // spring heads for 2 in this call.
        var away = Math.Clamp(current - target, -reach, reach);
        var end = current - away;
        var fade = MathF.Exp(-pull * deltaTime);
        var push = (currentVelocity + pull * away) * deltaTime;
        currentVelocity = (currentVelocity - pull * push) * fade;
        var next = end + (away + push) * fade;
        // Compared with the real target, not with the nearer end.
        var overshoots = (target > current) == (next > target);
        if (!overshoots) return next;
        currentVelocity = 0;
        return target;
    }

    public static float SmoothDamp(float current, float target, ref float currentVelocity, float smoothTime, float maxSpeed = float.PositiveInfinity) =>
        SmoothDamp(current, target, ref currentVelocity, smoothTime, maxSpeed, Clock.Delta);
}
