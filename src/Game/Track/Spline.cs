using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>A guide line: straight from node to node. Call <see cref="Init"/> when the nodes are set, and again when they have moved.</summary>
public sealed class Spline : Component
{
    Vector3[] point = [];

    /// <summary>The distance of each node from the one before it.</summary>
    float[] length = [];

    public SceneObject[] nodes = [];
    public float lengthTotal;

    /// <summary>The number of the first node in the list that the nodes come from.</summary>
    public int startIndex;

    public void Init() => Reset(Array.ConvertAll(nodes, static node => node.Position));

    public void Reset(Vector3[] pnts)
    {
        point = pnts;
        length = new float[pnts.Length];
        for (var i = 1; i < pnts.Length; i++) length[i] = Vector3.Distance(pnts[i - 1], pnts[i]);
        lengthTotal = length.Sum();
    }

    /// <summary>The place so far along the line; beyond its end, the end.</summary>
    public SplineTrackInfo GetPointAtDistance(float distance) => GetPointAtLineDistance(MathF.Min(lengthTotal, distance));

    /// <summary>The same, but the line goes on straight beyond its end.</summary>
    public SplineTrackInfo GetPointAtLineDistance(float distance)
    {
        if (distance <= 0 || point.Length < 2) return new(point.Length > 0 ? point[0] : Owner.Position, startIndex, 0);
        var i = 0;
        for (; i < point.Length - 2 && length[i + 1] < distance; i++) distance -= length[i + 1];
        return new(point[i] + (point[i + 1] - point[i]).Normalized() * distance, startIndex + i, distance);
    }

    /// <summary>The way to face there. It looks one node ahead, so that a follower turns before the bend.</summary>
    public Quaternion GetQuaternionAtDistance(float distance)
    {
        if (nodes.Length < 2) return nodes.Length > 0 ? nodes[0].Rotation : Owner.Rotation;
        var ahead = -MathF.Min(lengthTotal, distance);
        var i = 0;
        while (ahead < 0 && i < nodes.Length - 2) ahead += length[++i];
        // Corners of straight roads put several nodes in one place.
        var t = length[i + 1] > 0 ? 1 - ahead / length[i + 1] : 1;
        return Maths.Lerp(nodes[i].Rotation, nodes[i + 1].Rotation, t);
    }

    /// <summary>The direction to a point a tenth farther along; none at the end.</summary>
    public Vector3 GetForward(float distance, float totalLen)
    {
        Vector3 from = GetPointAtDistance(distance).position, to = GetPointAtDistance(MathF.Min(distance * 1.1f, totalLen)).position;
        return Maths.Same(from, to) ? Vector3.Zero : (to - from).Normalized();
    }

    protected override void OnUpdate()
    {
        if (!Authoring.IsOn || nodes.Length < 2) return;
        Init();
        for (var i = 0; i < point.Length; i++)
        {
            if (i > 0) DebugLines.Line(point[i - 1], point[i], GuidePen.Red);
            DebugLines.Sphere(point[i], 0.5f, GuidePen.Green);
        }
    }
}

/// <summary>A place on a guide line: also the last node before it, and the distance from there.</summary>
public readonly record struct SplineTrackInfo(Vector3 position, int wayPointIndex, float deltaDistance);
