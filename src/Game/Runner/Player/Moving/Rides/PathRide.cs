using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The way along a path of a template road, at the average pace of the path in every part of it. Before the first node and after the last one
/// it leads straight on.</summary>
sealed class PathRide : Ride
{
    const int Samples = 50;
    const float Moment = 0.01f;

    readonly SplineController path;
    readonly Vector3 start, intoStart, end, outOfEnd;
    readonly float pace;

    // Along the path; below 0 its first node is still ahead.
    float time;

    /// <param name="from">Where the way begins: at the place of the path that is nearest.</param>
    public PathRide(SplineController path, Vector3 from)
    {
        this.path = path;
        path.Setup();
        var length = 0f;
        for (var i = 1; i <= Samples; i++) length += (path.GetPointAtPercent((float)i / Samples) - path.GetPointAtPercent((i - 1f) / Samples)).Length();
        pace = length / path.Duration;
        start = path.GetPointAtPercent(0);
        end = path.GetPointAtPercent(1);
        intoStart = (path.GetPointAtPercent(Moment) - start).Normalized();
        outOfEnd = (end - path.GetPointAtPercent(1 - Moment)).Normalized();
        Advance(Vector3.Dot(from - start, intoStart));
    }

    public override Vector3 Point => PointAt(time);

    public override Quaternion Rotation => path.GetQuaternionAtTime(Math.Clamp(time, 0, path.Duration));

    public override float? Pace => pace;

    /// <summary>The path's own pace is uneven, so the time that covers the distance is found by iteration.</summary>
    public override void Advance(float distance)
    {
        if (pace <= 0) return;
        var here = Point;
        var seconds = distance / pace;
        for (var tries = 0; tries < 3 && distance > 0; tries++)
            seconds *= distance / MathF.Max((PointAt(time + seconds) - here).Length(), distance / 2);
        time += seconds;
    }

    Vector3 PointAt(float seconds) =>
        seconds < 0 ? start + intoStart * (pace * seconds)
        : seconds > path.Duration ? end + outOfEnd * (pace * (seconds - path.Duration))
        : path.GetPointAtTime(seconds);
}
