namespace Scamper.Game.Track;

/// <summary>Draws a curve along each edge of the road and lays the path midway between them, so that the road banks as its control waypoints do.</summary>
public abstract class WaypointInterpolatorCurve(WaypointInterpolatorType type) : WaypointInterpolator(type)
{
    public override TrackWaypoint[] Generate(TrackWaypoint[] waypoints, int resolution, bool isForceY)
    {
        if (waypoints.Length < 2) return [];
        var total = 1;
        for (var j = 0; j + 1 < waypoints.Length; j++) total += Steps(j);

        var path = new TrackWaypoint[total];
        var index = 0;
        var distance = 0f;
        for (var j = 0; j + 1 < waypoints.Length; j++)
        {
            ref var from = ref waypoints[j];
            ref readonly var to = ref waypoints[j + 1];
            from.interpolatedStartAt = index;
            var steps = Steps(j);
            var points = j + 2 < waypoints.Length ? steps : steps + 1;
            var position = from.position;
            for (var k = 0; k < points; k++)
            {
                // Each point looks at the next one, and leans as the road does there.
                var (left, right) = Edges(from, to, (k + 1f) / steps);
                var next = left + (right - left) * 0.5f;
                var way = next - position;
                path[index++] = Profile(from, to, (float)k / steps) with
                {
                    position = position,
                    rotation = Maths.Look(way, isForceY ? Maths.Up : Vector3.Cross(way.Normalized(), (right - left).Normalized())),
                    trackDistanceAbsolute = distance,
                };
                distance += way.Length();
                position = next;
            }
        }
        return Finish(waypoints, path, waypoints[^1]);

        int Steps(int j) => StepCount.Of(Vector3.Distance(waypoints[j].position, waypoints[j + 1].position), resolution);
    }

    /// <summary>The curve that leaves one point along a direction and arrives at another along another. The directions are as long as
    /// the way between the waypoints.</summary>
    protected abstract Vector3 Edge(Vector3 from, Vector3 fromWay, Vector3 to, Vector3 toWay, float t);

    (Vector3 Left, Vector3 Right) Edges(in TrackWaypoint from, in TrackWaypoint to, float t)
    {
        var length = Vector3.Distance(from.position, to.position);
        Vector3 fromWay = from.forward * length, toWay = to.forward * length;
        return (Edge(from.positionLeft, fromWay, to.positionLeft, toWay, t), Edge(from.positionRight, fromWay, to.positionRight, toWay, t));
    }
}

public sealed class WaypointInterpolatorCubicHermitSpline() : WaypointInterpolatorCurve(WaypointInterpolatorType.三次插值样条曲线)
{
    protected override Vector3 Edge(Vector3 from, Vector3 fromWay, Vector3 to, Vector3 toWay, float t) =>
        RoadSystemMathUtils.CubicHermitSpline(from, fromWay, to, toWay, t);
}

public sealed class WaypointInterpolatorDeCasteljau() : WaypointInterpolatorCurve(WaypointInterpolatorType.贝塞尔曲线)
{
    protected override Vector3 Edge(Vector3 from, Vector3 fromWay, Vector3 to, Vector3 toWay, float t) =>
        RoadSystemMathUtils.BezierDeCasteljau(from, from + fromWay * 0.5f, to - toWay * 0.5f, to, t);
}
