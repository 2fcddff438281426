/*
 * Builds the path in two passes. LayRuns first sets one run between each pair of neighbouring
 * control waypoints, in order, because a run starts from the end of the one before. Generate then
 * counts the points, fills in the steps of each run, and puts two extra points at every bend, one
 * of them from Mitre. Finish closes the path and sets the shares of the length.
 */
namespace Scamper.Game.Track;

/// <summary>Lays straight runs. At a bend the road pivots on its inner edge, and a mitre point closes the outer side.</summary>
public sealed class WaypointInterpolatorLineal() : WaypointInterpolator(WaypointInterpolatorType.直线)
{
    /// <summary>A straight run, and how far it turns to the right (above 0) or left (below 0) from the run before.</summary>
    readonly record struct Run(TrackWaypoint Start, TrackWaypoint End, float Turn)
    {
        public Vector3 Way => End.position - Start.position;

        /// <summary>
        /// This run's turn chooses the side, but the waypoint may belong to the run before, as in
        /// Mitre.
        /// </summary>
        public Vector3 Inner(in TrackWaypoint waypoint) => Turn > 0 ? waypoint.positionRight : waypoint.positionLeft;

        public Vector3 Outer(in TrackWaypoint waypoint) => Turn > 0 ? waypoint.positionLeft : waypoint.positionRight;
    }

    public override TrackWaypoint[] Generate(TrackWaypoint[] waypoints, int resolution, bool isForceY)
    {
        if (waypoints.Length < 2) return [];
        var runs = LayRuns(waypoints);
        // Must match what the loop below writes: two runs of length 10 with a bend between them,
        // at resolution 5, make 1 + 2 + (2 + 2) = 7 points.
        var total = 1;
        foreach (ref readonly var run in runs.AsSpan()) total += StepCount.Of(run.Way.Length(), resolution) + (run.Turn == 0 ? 0 : 2);

        var path = new TrackWaypoint[total];
        var index = 0;
        var distance = 0f;
        for (var j = 0; j < runs.Length; j++)
        {
            ref readonly var run = ref runs[j];
            if (run.Turn != 0)
            {
                // The steps of a run stop short of its end, unless it is the last. Without a bend
                // the next run starts on that spot; with one, the end needs a point of its own.
                path[index++] = runs[j - 1].End with { trackDistanceAbsolute = distance };
                var mitre = Mitre(runs[j - 1], run, waypoints[j]);
                path[index++] = mitre with { trackDistanceAbsolute = distance };
                distance += Vector3.Distance(mitre.position, run.Start.position);
            }
            // Set after the bend's two points, which therefore belong to the stretch before.
            waypoints[j].interpolatedStartAt = index;
            var steps = StepCount.Of(run.Way.Length(), resolution);
            var step = run.Way / steps;
            for (var k = 0; k < (j + 1 < runs.Length ? steps : steps + 1); k++)
            {
                var t = (float)k / steps;
                path[index++] = Profile(run.Start, run.End, t) with
                {
                    position = run.Start.position + step * k,
                    rotation = Maths.Slerp(run.Start.rotation, run.End.rotation, t),
                    trackDistanceAbsolute = distance,
                };
                distance += step.Length();
            }
        }
        // Ends with the last run's own end, because after a bend its rotation is that of the run
        // and not of the control waypoint.
        return Finish(waypoints, path, runs[^1].End);
    }

    static Run[] LayRuns(TrackWaypoint[] waypoints)
    {
        var runs = new Run[waypoints.Length - 1];
        runs[0] = new(waypoints[0], waypoints[1], 0);
        for (var j = 1; j < runs.Length; j++)
        {
            ref readonly var from = ref waypoints[j];
            ref readonly var to = ref waypoints[j + 1];
            // Turn is a dot product, not an angle; only its sign, and whether it is 0, matter. It
            // has to be known before Inner can choose a side.
            var run = new Run(runs[j - 1].End, default, Vector3.Dot(waypoints[j - 1].tangent, (to.position - from.position).Normalized()));
            if (run.Turn != 0)
            {
                var heading = Maths.Look(run.Inner(to) - run.Inner(from));
                // Sets the centre half a width away from the pivot, so that the inner edge stays
                // in place: to the left in a right turn, to the right in a left one.
                var outwards = heading.Turn(Maths.Right) * (run.Turn > 0 ? -from.halfWidth : from.halfWidth);
                run = run with { Start = Profile(from, from, 0) with { position = run.Inner(from) + outwards, rotation = heading } };
            }
            runs[j] = run with { End = Profile(to, to, 0) with { position = to.position, rotation = run.Start.rotation } };
        }
        return runs;
    }

    /// <summary>The cross-section from the pivot to the corner where the outer edges of two runs meet.</summary>
    static TrackWaypoint Mitre(in Run last, in Run run, in TrackWaypoint at)
    {
        Vector3 inner = run.Inner(run.Start), lastOuter = run.Outer(last.End);
        // The angle enclosed by the two inner edges: near 180 degrees for a slight bend, 90 for a
        // square one.
        var angle = AngleBetween(run.Inner(last.Start) - run.Inner(last.End), run.Inner(run.End) - inner);
        // How far the outer edge runs on to the corner. On a road 6 wide with a square bend the
        // outer ends are 8.49 apart, and 4.24 / 0.707 = 6.
        var reach = Vector3.Distance(lastOuter, run.Outer(run.Start)) * 0.5f / MathF.Sin(angle * 0.5f);
        var corner = lastOuter + last.End.forward * reach;
        // Centred between corner and pivot, so it is wider than the road: a half width of 4.24
        // instead of 3 in that bend.
        return Profile(at, at, 0) with
        {
            position = (corner + inner) * 0.5f,
            rotation = Maths.Slerp(last.End.rotation, run.Start.rotation, 0.5f),
            halfWidth = Vector3.Distance(corner, inner) * 0.5f,
        };
    }
}
