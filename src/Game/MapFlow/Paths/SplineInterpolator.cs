using Scamper.Game.Track;

namespace Scamper.Game.MapFlow;

/// <summary>The source of a spline's two outer control points: extrapolated, taken from its own loop, or given by the caller.</summary>
public enum eEndPointsMode { AUTO, AUTOCLOSED, EXPLICIT }

/// <summary>A Catmull-Rom spline through timed points. After a reset it is filled and then started; any change needs another reset.</summary>
[AlsoCalled("SplineObstacleInterpolator")]
public sealed class SplineInterpolator : Component
{
    readonly List<SplineNode> mNodes = [];
    eEndPointsMode mEndPointsMode;
    bool started;

    public void Reset()
    {
        mNodes.Clear();
        mEndPointsMode = eEndPointsMode.AUTO;
        started = false;
    }

    /// <summary>Resets the curve and fills it with node objects, evenly spaced in time.</summary>
    /// <param name="isLocal">Whether to take their local positions instead of those in the world.</param>
    /// <param name="lastKeepsRotation">The end of an open curve has no next node to look at: it keeps its own rotation, not that of the one before.</param>
    public void SetNodes(
        IReadOnlyList<SceneObject> nodes, float duration, bool isClosed, eOrientationMode orientation, bool isLocal = false, bool lastKeepsRotation = false)
    {
        Reset();
        var step = duration / (isClosed ? nodes.Count : nodes.Count - 1);
        var rotation = Quaternion.Identity;
        for (var i = 0; i < nodes.Count; i++)
        {
            var node = nodes[i];
            if (orientation == eOrientationMode.NODE) rotation = node.Rotation;
            else if (i + 1 < nodes.Count || isClosed) rotation = Maths.Look(nodes[(i + 1) % nodes.Count].Position - node.Position, node.Up);
            else if (lastKeepsRotation) rotation = node.Rotation;
            AddPoint(isLocal ? node.LocalPosition : node.Position, rotation, step * i, new(0, 1));
        }
        if (isClosed) SetAutoCloseMode(step * nodes.Count);
    }

    public void AddPoint(Vector3 pos, Quaternion quat, float timeInSeconds, Vector2 easeInOut)
    {
        if (started) throw new InvalidOperationException("Cannot add points after start");
        mNodes.Add(new(pos, quat, timeInSeconds, easeInOut));
    }

    /// <summary>The first and the last point only shape the curve; it runs between the others.</summary>
    public void SetExplicitMode() => SetMode(eEndPointsMode.EXPLICIT);

    /// <summary>Leads the curve back to its first point.</summary>
    public void SetAutoCloseMode(float joiningPointTime)
    {
        SetMode(eEndPointsMode.AUTOCLOSED);
        var first = mNodes[0];
        mNodes.Add(first with { Time = joiningPointTime });
        Vector3 away = mNodes[1].Point - first.Point, back = mNodes[^2].Point - first.Point;
        mNodes.Insert(0, first with { Point = first.Point + back.Normalized() * away.Length() });
        mNodes.Add(mNodes[^1] with { Point = first.Point + away.Normalized() * back.Length() });
    }

    void SetMode(eEndPointsMode mode)
    {
        if (started) throw new InvalidOperationException("Cannot change mode after start");
        mEndPointsMode = mode;
    }

    public void StartInterpolation(bool bRotations)
    {
        if (started) throw new InvalidOperationException("First reset, add points and then call here");
        if (mNodes.Count < (mEndPointsMode == eEndPointsMode.EXPLICIT ? 4 : 2)) throw new InvalidOperationException("Invalid number of points");
        started = true;
        // A quaternion and its negative are the same rotation, but interpolate along different arcs.
        for (var i = 1; bRotations && i < mNodes.Count; i++)
            if (Quaternion.Dot(mNodes[i].Rot, mNodes[i - 1].Rot) < 0) mNodes[i] = mNodes[i] with { Rot = -mNodes[i].Rot };
        if (mEndPointsMode != eEndPointsMode.AUTO) return;
        mNodes.Insert(0, mNodes[0]);
        mNodes.Add(mNodes[^1]);
    }

    public Quaternion GetPointQuaternion(int c) => mNodes[c].Rot;

    public Vector3 GetHermiteAtTime(float timeParam)
    {
        if (IsOver(timeParam)) return mNodes[^2].Point;
        var (i, t) = Find(timeParam);
        Vector3 from = mNodes[i].Point, to = mNodes[i + 1].Point;
        Vector3 leaving = (to - mNodes[i - 1].Point) / 2, arriving = (mNodes[i + 2].Point - from) / 2;
        return RoadSystemMathUtils.CubicHermitSpline(from, leaving, to, arriving, t);
    }

    public Quaternion GetQuaternionAtTime(float timeParam)
    {
        if (IsOver(timeParam)) return mNodes[^2].Rot;
        var (i, t) = Find(timeParam);
        Quaternion before = mNodes[i - 1].Rot, from = mNodes[i].Rot, to = mNodes[i + 1].Rot, after = mNodes[i + 2].Rot;
        return MathUtils.GetQuatSquad(t, from, to, MathUtils.GetSquadIntermediate(before, from, to), MathUtils.GetSquadIntermediate(from, to, after));
    }

    // The last node lies behind the end of the curve.
    bool IsOver(float time) => time >= mNodes[^2].Time;

    /// <summary>The node before a time, and the eased share of the way from it to the next one.</summary>
    (int Node, float Share) Find(float time)
    {
        var i = 1;
        while (i + 1 < mNodes.Count - 2 && mNodes[i + 1].Time <= time) i++;
        var node = mNodes[i];
        return (i, MathUtils.Ease((time - node.Time) / (mNodes[i + 1].Time - node.Time), node.EaseIO.X, node.EaseIO.Y));
    }
}
