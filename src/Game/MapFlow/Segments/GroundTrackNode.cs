using Scamper.Game.Track;

namespace Scamper.Game.MapFlow;

/// <summary>One of the parallel tracks of a segment road: a line from node to node. A segment of it bears the number of the node where it begins.</summary>
public sealed class GroundTrackNode
{
    /// <summary>A level turn of more degrees than this is a corner.</summary>
    const float SharpestBend = 85;

    /// <summary>The distance of each node from the first.</summary>
    readonly float[] distances;

    /// <summary>Whether the line turns a corner at each node.</summary>
    readonly bool[] roadBreakPoint;

    public GroundTrackNode(SceneObject[] nodes, TrackWaypoint[] waypoints)
    {
        (this.nodes, this.waypoints) = (nodes, waypoints);
        distances = new float[nodes.Length];
        roadBreakPoint = new bool[nodes.Length];
        for (var i = 1; i < nodes.Length; i++)
        {
            distances[i] = distances[i - 1] + Way(i - 1).Length();
            roadBreakPoint[i - 1] = i > 1 && IsCorner(Way(i - 2), Way(i - 1));
        }

        static bool IsCorner(Vector3 last, Vector3 next) =>
            last.Y < 1 && next.Y < 1 && Vector3.Dot(last.Normalized(), next.Normalized()) < MathF.Cos(SharpestBend * Maths.Radians);
    }

    public SceneObject[] nodes { get; }
    public TrackWaypoint[] waypoints { get; }
    public TrackChunkInfo[] trackChunks { get; init; } = [];

    /// <summary>The track on which the next road goes on from this one; 0 for that of the same number.</summary>
    public int keepRoadID { get; init; }

    /// <summary>The first and the last node of each part that is run along a guide line.</summary>
    public (int First, int Last)[] splineSegmentInfo { get; init; } = [];

    public float Length => distances[^1];
    public int Segments => nodes.Length - 1;

    public Vector3 Way(int segment) => nodes[segment + 1].Position - nodes[segment].Position;

    public float DistanceTo(int node) => distances[node];

    /// <summary>The segment in which a distance from the first node ends.</summary>
    public int SegmentAt(float distance)
    {
        var found = Array.BinarySearch(distances, distance);
        return Math.Clamp(found < 0 ? ~found - 1 : found, 0, Segments - 1);
    }

    /// <summary>The point at a distance from the first node. Before the first segment and after the last one the line goes on straight.</summary>
    public Vector3 PointAt(float distance)
    {
        var segment = SegmentAt(distance);
        return nodes[segment].Position + Way(segment).Normalized() * (distance - distances[segment]);
    }

    /// <summary>The part with a guide line to which a segment belongs. The last segment of a part is no place to begin with it.</summary>
    public (int First, int Last)? GetSplineNodesInfo(int segment)
    {
        foreach (var part in splineSegmentInfo)
            if (segment >= part.First && segment < part.Last - 1) return part;
        return null;
    }

    /// <summary>The segment below or above a place, or -1. They are tried from the given one on, and then from the first.</summary>
    public int GetWaypointIndex(Vector3 pos, int from = 0)
    {
        for (var i = 0; i < Segments; i++)
            if (IsOver((from + i) % Segments, pos)) return (from + i) % Segments;
        return -1;
    }

    /// <summary>Whether a place lies between the edges of the road and the lines across it at both nodes. Heights don't count.</summary>
    bool IsOver(int segment, Vector3 pos)
    {
        var (way, (left, right), (farLeft, farRight)) = (Way(segment), EdgesAt(segment), EdgesAt(segment + 1));
        return IsRightOf(farLeft, farRight) && IsRightOf(right, left)
            && (IsFolded(left, farLeft) || IsRightOf(left, farLeft))
            && (IsFolded(right, farRight) || IsRightOf(farRight, right));

        // In a very narrow bend the inner edge runs backwards. There the lines across the road meet before it.
        bool IsFolded(Vector3 from, Vector3 to) => Vector3.Dot(to - from, way) < 0;

        bool IsRightOf(Vector3 from, Vector3 to)
        {
            // The tolerance for rounding far from the origin, and for the zero-length inner edge of a corner.
            const float Slack = 0.05f;
            Vector3 edge = to - from, way = pos - from;
            return edge.X * way.Z - edge.Z * way.X <= Slack * (MathF.Abs(edge.X) + MathF.Abs(edge.Z) + MathF.Abs(way.X) + MathF.Abs(way.Z));
        }
    }

    /// <summary>Neighbours share the line across the road between them. Where two roads meet, or the road turns a corner, it follows the node.</summary>
    internal (Vector3 Left, Vector3 Right) EdgesAt(int node)
    {
        var middle = nodes[node].Position;
        var across = node == 0 || node == Segments || roadBreakPoint[node] ? nodes[node].Right : Vector3.Cross(Maths.Up, Way(node));
        across = (across with { Y = 0 }).Normalized() * waypoints[node].halfWidth;
        return (middle - across, middle + across);
    }
}
