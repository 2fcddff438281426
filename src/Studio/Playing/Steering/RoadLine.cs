using Scamper.Game.MapFlow;

namespace Scamper.Studio.Playing;

/// <summary>The middle lane of the road below the runner and of the next one, as a line.</summary>
sealed class RoadLine
{
    readonly List<Vector3> points = [];
    readonly List<StartSpline> bends = [];
    SceneObject? last;
    GroundTrackNode? track;

    /// <summary>Follows the roads again if others are laid now, or if the runner has changed to another track.</summary>
    public void Follow(MapManager chain)
    {
        var current = AssetManager.self!.worldCupRoad?.GetBelow<MapNode>()?.Owner ?? chain.curMap;
        if (last == (chain.nextMap ?? current) && track == chain.curGround?.Track) return;
        (last, track) = (chain.nextMap ?? current, chain.curGround?.Track);
        points.Clear();
        Add(current);
        Add(chain.nextMap);
    }

    void Add(SceneObject? road)
    {
        if (road?.Get<Ground>() is { } ground) Add(ground);
        else if (road?.Get<MapNode>() is { } built) Add(built);
    }

    void Add(Ground road)
    {
        foreach (var node in road.Track.nodes) points.Add(node.Position);
        // A road beside the first one leads back to that.
        var end = road.Track.nodes[^1];
        foreach (var node in road.trackNodes[0].nodes)
            if (Vector3.Dot(node.Position - end.Position, end.Forward) > 0) points.Add(node.Position);
    }

    void Add(MapNode road)
    {
        points.Add(road.StartPoint?.Position ?? road.Owner.Position);
        bends.Clear();
        road.Owner.GetAllBelow(bends, inactiveToo: true);
        // The line ends where a road forks, until the runner has taken one of its ways.
        var isFork = bends.Exists(static bend => bend.isLockShift);
        if (isFork) points.Add((bends[0].Owner.Position + bends[^1].Owner.Position) / 2 - bends[0].Owner.Forward);
        bends.RemoveAll(static bend => bend is { isLockShift: true, IsTriggered: false });
        if (isFork && bends.Count == 0) return;
        foreach (var bend in bends)
            foreach (var node in bend.splineCtrl?.SplineRoot?.Children ?? []) points.Add(node.Position);
        if (road.Exit(isFork ? bends[0].pathID : 1) is { } end) points.Add(end.Position);
    }

    /// <summary>The point that lies so far along the line.</summary>
    public Vector3 PointAt(float along)
    {
        for (var i = 1; i < points.Count; i++)
        {
            var length = ((points[i] - points[i - 1]) with { Y = 0 }).Length();
            if (along < length) return Maths.Lerp(points[i - 1], points[i], along / length);
            along -= length;
        }
        return points[^1];
    }

    /// <summary>How far along the line a place lies, and how far to its right.</summary>
    public (float Along, float Aside) PlaceOf(Vector3 place)
    {
        var (nearest, start, found) = (float.MaxValue, 0f, (0f, 0f));
        for (var i = 1; i < points.Count; i++)
        {
            Vector3 way = (points[i] - points[i - 1]) with { Y = 0 }, from = (place - points[i - 1]) with { Y = 0 };
            var length = way.Length();
            if (length == 0) continue;
            var along = Vector3.Dot(from, way) / length;
            // The line goes on before its first point and behind its last one.
            along = Math.Clamp(along, i == 1 ? float.MinValue : 0, i == points.Count - 1 ? float.MaxValue : length);
            var apart = (from - way * (along / length)).LengthSquared();
            if (apart < nearest)
            {
                nearest = apart;
                found = (start + along, Vector3.Dot(from, Vector3.Cross(Maths.Up, way)) / length);
            }
            start += length;
        }
        return found;
    }
}
