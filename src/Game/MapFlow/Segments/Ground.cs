using System.Diagnostics.CodeAnalysis;
using Scamper.Game.Runner;
using Scamper.Game.Track;

namespace Scamper.Game.MapFlow;

/// <summary>The root of a road that comes from a segment. It knows the tracks of the road, one of which is run on.</summary>
public sealed partial class Ground : Component, IRoad
{
    /// <summary>The parallel tracks. Their numbers count from 1.</summary>
    public GroundTrackNode[] trackNodes = [];

    /// <summary>Whether the choice of a track also says where other roads are joined.</summary>
    public bool isDefaultChanged;

    /// <summary>Whether the choice of a track holds for the next road too.</summary>
    public bool keepRoadID;

    /// <summary>Whether a runner who enters it gets the nearest lane even in the middle of a lane change.</summary>
    public bool isStartPos;

    public BuildLoadType buildLoadType;

    /// <summary>The authored effect of a lane change on this road's pipes.</summary>
    public PipeRoadType pipeType;

    /// <summary>Where its author has the road begin.</summary>
    public SceneObject? start;

    /// <summary>The segment roads before and behind this one, as long as it is laid.</summary>
    public Ground? preGround, nextGround;

    /// <summary>The track that is run on, and the one at which other roads are joined.</summary>
    public int roadID { get; private set; } = 1;
    public int defaultRoadID { get; private set; } = 1;

    /// <summary>The runner's expected speed, by which moving obstacles time their start.</summary>
    public float moveSpeed { get; private set; }

    public GroundTrackNode Track => trackNodes[roadID - 1];

    /// <summary>Track 1, along which keyframe obstacles and the toy door are measured.</summary>
    public GroundTrackNode FirstTrack => trackNodes[0];

    public SceneObject StartPoint => Track.nodes[0];
    public SceneObject EndPoint => Track.nodes[^1];
    public SceneObject DefaultStartPoint => trackNodes[defaultRoadID - 1].nodes[0];

    public SceneObject? Entry(MapConfig? row) => trackNodes[DefaultFor(row) - 1].nodes[0];

    public SceneObject? Exit(int type) => trackNodes[defaultRoadID - 1].nodes[^1];

    /// <summary>Without a row, as where this road stands in for another one, it has no obstacles.</summary>
    public void Open(MapConfig? row)
    {
        defaultRoadID = DefaultFor(row);
        if (PlayerControl.self is { } runner) moveSpeed = MathF.Min(row is { speed: > 0 } ? row.speed : runner.speed, 2 * runner.speed);
        Owner.Active = true;
        Owner.Get<Obstacles.Obstacles>()?.SetObstacleID(row?.obstacleID ?? 0, row?.decorationID ?? 1, buildLoadType);
        Reset(defaultRoadID);
    }

    public void Close()
    {
        preGround?.nextGround = null;
        nextGround?.preGround = null;
        preGround = nextGround = null;
        if (Owner.Get<Obstacles.Obstacles>() is { } plans) plans.OnDisableObstacle();
        else AssetManager.self!.addObject(Owner);
    }

    /// <summary>Chooses the track that is run on.</summary>
    public void Reset(int id)
    {
        if (!HasTrack(id))
        {
            ZeltoLog.Error("路径点配置错误或路径ID无效！ RoadID:" + id);
            return;
        }
        roadID = id;
        if (isDefaultChanged) defaultRoadID = id;
        if (keepRoadID) nextGround?.Reset(Track.keepRoadID > 0 ? Track.keepRoadID : id);
    }

    /// <summary>Finds a position on the active track, searching from the last known one. False, with nothing changed, if it is not on this road.</summary>
    public bool MoveDirection(Vector3 pos, ref TrackInfo last)
    {
        var segment = Track.GetWaypointIndex(pos, last.ground == this ? Math.Max(0, last.id) : 0);
        if (segment < 0) return false;
        // Projected on the level, so that a jump on a slope adds no progress.
        var way = Track.Way(segment);
        var level = way with { Y = 0 };
        last = At(segment, Vector3.Dot(level, pos - Track.nodes[segment].Position) / level.LengthSquared() * way.Length());
        return true;
    }

    /// <summary>The place so far along the track that is run on.</summary>
    public TrackInfo At(float distance)
    {
        if (distance < 0) return new(this, -1, -distance);
        if (distance > Track.Length) return new(this, -1, distance - Track.Length);
        var segment = Track.SegmentAt(distance);
        return At(segment, distance - Track.DistanceTo(segment));
    }

    /// <summary>The place so far along a segment of that track.</summary>
    public TrackInfo At(int segment, float distance)
    {
        var way = Track.Way(segment);
        var following = segment + 1 < Track.Segments ? Track.Way(segment + 1) : LeadsOnto(nextGround) ? nextGround.Track.Way(0) : way;
        return new(this, segment, distance) { start = Track.nodes[segment].Position, direct = way, nextDirect = following };
    }

    /// <summary>The guide line to which a segment belongs, ready to be followed.</summary>
    public Spline? GetSpline(int segment)
    {
        if (Track.GetSplineNodesInfo(segment) is not var (first, last) || Owner.Get<Spline>() is not { } line) return null;
        line.nodes = Track.nodes[first..(last + 1)];
        line.startIndex = first;
        line.Init();
        return line;
    }

    /// <summary>A track that is only a bypass ends before the road does.</summary>
    bool LeadsOnto([NotNullWhen(true)] Ground? next) => next is not null && Vector3.Distance(EndPoint.Position, next.StartPoint.Position) < 1;

    int DefaultFor(MapConfig? row) => row is not null && HasTrack(row.pathID) ? row.pathID : 1;

    bool HasTrack(int id) => id >= 1 && id <= trackNodes.Length;
}
