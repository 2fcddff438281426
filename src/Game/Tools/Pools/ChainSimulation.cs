using System.Runtime.InteropServices;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Tools;

/// <summary>Walks a runner through chains of three roads, and keeps the largest number of copies of each pooled object that are in use at once.</summary>
/// <param name="distances">The map chain, whose show and hide distances count.</param>
sealed class ChainSimulation(MapManager distances)
{
    /// <summary>Added to the square of a show distance.</summary>
    const float Slack = 100;

    readonly Dictionary<PoolKey, int> inUse = [];
    readonly List<Thing> things = [];

    // The takes and returns of one walk, as sort keys: the sample, then takes before returns, then the thing.
    readonly List<long> events = [];

    enum Stage { Waiting, Shown, Passed }

    record struct Thing(PoolKey Key, Vector3 Position, Stage Stage);

    /// <summary>The peaks so far, in the order in which their objects were first taken.</summary>
    public OrderedDictionary<PoolKey, int> Peaks { get; } = [];

    /// <summary>Walks three roads over every combination of their joints.</summary>
    public void CalculateSegment(RoadTurn cur, RoadTurn next, RoadTurn last)
    {
        inUse.Clear();
        foreach (var key in cur.Static.Concat(next.Static).Concat(last.Static)) Take(key);
        foreach (var (c, first) in cur.Road.Paths.Index())
            foreach (var second in next.Road.Starts.Select(start => Join(Pose.Origin, first.End, start)))
                foreach (var (j, middle) in next.Road.Paths.Index())
                    foreach (var third in last.Road.Starts.Select(start => Join(second, middle.End, start)))
                    {
                        things.Clear();
                        foreach (var (turn, pose) in (ReadOnlySpan<(RoadTurn, Pose)>)[(cur, Pose.Origin), (next, second), (last, third)])
                            foreach (var placed in turn.Walked) things.Add(new(placed.Key, pose.ToWorld(placed.Position), Stage.Waiting));
                        MoveSegment(cur.Walks[c], Pose.Origin);
                        MoveSegment(next.Walks[j], second);
                        foreach (var walk in last.Walks)
                        {
                            MoveSegment(walk, third);
                            inUse.Clear();
                        }
                    }
    }

    /// <summary>The pose of a road whose start is joined to the end of another, as the map chain joins them.</summary>
    static Pose Join(Pose before, SegmentPointInfo end, SegmentPointInfo start)
    {
        var rotation = before.Rotation * end.localRotation * Quaternion.Conjugate(start.localRotation);
        return new(before.ToWorld(end.localPosition) - rotation.Turn(start.localPosition), rotation);
    }

    void MoveSegment(Walk walk, Pose pose)
    {
        const long Return = 1L << 31;
        events.Clear();
        var all = CollectionsMarshal.AsSpan(things);
        for (var i = 0; i < all.Length; i++)
        {
            ref var thing = ref all[i];
            if (thing.Stage == Stage.Passed) continue;
            var (show, hide) = thing.Key.BuildName is null
                ? (distances.showObstacleDistance, distances.hideObstacleDistance)
                : (distances.showBuildDistance, distances.hideBuildDistance);
            var point = pose.ToLocal(thing.Position);
            var shown = 0;
            if (thing.Stage == Stage.Waiting)
            {
                shown = walk.FirstNear(point, MathF.Sqrt(show * show + Slack));
                if (shown == walk.Count) continue;
                events.Add(((long)shown << 32) + i);
            }
            var passed = walk.FirstPast(point, hide, shown);
            if (passed < walk.Count) events.Add(((long)passed << 32) + Return + i);
            thing.Stage = passed < walk.Count ? Stage.Passed : Stage.Shown;
        }
        events.Sort();
        foreach (var sortKey in events)
        {
            var key = all[(int)(sortKey % Return)].Key;
            if ((sortKey & Return) == 0) Take(key);
            else CollectionsMarshal.GetValueRefOrAddDefault(inUse, key, out _)--;
        }
    }

    void Take(PoolKey key)
    {
        var count = ++CollectionsMarshal.GetValueRefOrAddDefault(inUse, key, out _);
        if (count > Peaks.GetValueOrDefault(key)) Peaks[key] = count;
    }

    readonly record struct Pose(Vector3 Position, Quaternion Rotation)
    {
        public static readonly Pose Origin = new(Vector3.Zero, Quaternion.Identity);

        public Vector3 ToWorld(Vector3 local) => Rotation.Turn(local) + Position;

        public Vector3 ToLocal(Vector3 world) => Quaternion.Conjugate(Rotation).Turn(world - Position);
    }
}
