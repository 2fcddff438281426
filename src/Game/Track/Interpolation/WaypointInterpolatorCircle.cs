/*
 * Measures the arc from each control waypoint to the next, fills the path along it point by point,
 * and lets Finish set the shares of the length. CheckPointsInSameLine guards the way in, since
 * Triangle.Excenter finds no centre for points in one line. The caller's control waypoints are
 * written to as well.
 */
namespace Scamper.Game.Track;

/// <summary>Lays the arc of the circle through exactly three control waypoints. Others give no path at all.</summary>
public sealed class WaypointInterpolatorCircle() : WaypointInterpolator(WaypointInterpolatorType.圆弧曲线)
{
    public override TrackWaypoint[] Generate(TrackWaypoint[] waypoints, int resolution, bool isForceY)
    {
        if (waypoints.Length != 3 || !CheckPointsInSameLine(waypoints[0].position, waypoints[1].position, waypoints[2].position)) return [];
        var centre = Triangle.Excenter(waypoints[0].position, waypoints[1].position, waypoints[2].position);
        var radius = Vector3.Distance(centre, waypoints[0].position);

        // A quarter of a circle of radius 10 is 15.7 long, so at resolution 5 it takes 4 steps;
        // two of them make 4 + 4 + 1 = 9 points.
        var path = new TrackWaypoint[Steps(0) + Steps(1) + 1];
        var index = 0;
        var distance = 0f;
        for (var j = 0; j < 2; j++)
        {
            ref var from = ref waypoints[j];
            ref readonly var to = ref waypoints[j + 1];
            from.interpolatedStartAt = index;
            var steps = Steps(j);
            var position = from.position;
            // The second arc also writes its end point; the end of the first is the start of the
            // second.
            for (var k = 0; k < steps + j; k++)
            {
                path[index] = Profile(from, to, (float)k / steps) with
                {
                    position = position,
                    rotation = index > 0 ? Maths.Look(position - path[index - 1].position) : default,
                    trackDistanceAbsolute = distance,
                };
                index++;
                // Points on the straight line between the waypoints are pushed out to the radius,
                // so the steps are not quite equal.
                var next = centre + Maths.Lerp(from.position - centre, to.position - centre, (k + 1f) / steps).Normalized() * radius;
                distance += Vector3.Distance(position, next);
                position = next;
            }
        }
        // Finish puts control waypoints in the first and last places, so the rotations below must
        // be set after it.
        Finish(waypoints, path, waypoints[2]);
        // The control waypoints' own rotations need not follow the arc.
        path[0].rotation = Maths.Look(path[1].position - path[0].position);
        path[^1].rotation = Maths.Look(path[^1].position - path[^2].position);
        return path;

        int Steps(int j) => StepCount.Of(radius * AngleBetween(waypoints[j].position - centre, waypoints[j + 1].position - centre), resolution);
    }

    /// <summary>Whether a circle leads through the three points: they are apart, and not in one line.</summary>
    public static bool CheckPointsInSameLine(Vector3 p1, Vector3 p2, Vector3 p3)
    {
        if (Maths.Same(p1, p2) || Maths.Same(p2, p3) || Maths.Same(p1, p3)) return false;
        Vector3 far = (p3 - p1).Normalized(), near = (p2 - p1).Normalized();
        // The opposite direction counts too, because p1 may lie between the other two.
        return !Maths.Same(far, near) && !Maths.Same(far, -near);
    }
}
