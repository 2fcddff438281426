using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Track;

namespace Scamper.Game.Obstacles;

/// <summary>A walk loop alone, or with a clip whose keyframe is timed.</summary>
public enum KeyframeAnimType { 行走循环, 行走循环加关键帧动画 }

/// <summary>Sets a moving obstacle off so that it reaches its meeting point, and a keyframe of its clip, as the runner arrives, whatever his speed.</summary>
public sealed class KeyframeAnimAttribute
{
    /// <summary>A meeting point further than this to the side of a track is not on it.</summary>
    const float FurthestAside = 20;

    public KeyframeAnimType keyframeAnimType;

    /// <summary>The key moment lies at this many of so many frames of the keyframe clip.</summary>
    public int keyframe, totalFrame;

    /// <summary>Seconds that the mover travels before the keyframe clip starts.</summary>
    public float time;

    /// <summary>The walk loop and the keyframe clip.</summary>
    public string? runAnimName, keyframeAnimName;

    /// <summary>The runner's speed that the authors' preview assumes.</summary>
    public float playerSpeed;

    /// <summary>The track segment that holds the meeting point, or -1, and how far along it the point lies.</summary>
    public int wayPointIndex;
    public float deltaDistance;

    /// <summary>The meeting point in the obstacle's frame.</summary>
    public Vector3 position;

    // The obstacle's road, and the road and segment of the activation point.
    Ground? ground, targetGround;
    int index;

    /// <summary>The activation point: in the world at run time, in the road's frame for authors.</summary>
    public Vector3 targetPos { get; private set; }

    /// <summary>For authors: the point that the runner passes one reaction time before the meeting.</summary>
    public Vector3 respondPos { get; private set; }

    internal static float RespondTime => PlayerControl.self?.respondTime ?? PlayerControl.UsualRespondTime;

    internal bool HasKeyframeClip => keyframeAnimType == KeyframeAnimType.行走循环加关键帧动画 && !string.IsNullOrEmpty(keyframeAnimName);

    /// <summary>Seconds from the start of the keyframe clip to its key moment.</summary>
    internal float LeadTime(ClipPlayer? anim)
    {
        if (!HasKeyframeClip || anim is null) return 0;
        if (totalFrame > 0) return anim[keyframeAnimName!].Length * keyframe / totalFrame;
        EngineLog.ErrorOnce($"The keyframe clip \"{keyframeAnimName}\" has no frames: it is timed by its start");
        return 0;
    }

    /// <summary>Finds the activation point on the road as it is laid now.</summary>
    public void InitTargetPos(Ground? road, ClipPlayer? anim)
    {
        ground = road;
        targetGround = null;
        if (!string.IsNullOrEmpty(runAnimName)) anim?.Play(runAnimName);
        if (road is null || wayPointIndex < 0 || wayPointIndex >= road.FirstTrack.Segments)
        {
            EngineLog.ErrorOnce($"The keyframe obstacle with the clip \"{runAnimName}\" meets the runner on no track, so it stands still");
            return;
        }
        var along = road.FirstTrack.DistanceTo(wayPointIndex) + deltaDistance - road.moveSpeed * (LeadTime(anim) + time + RespondTime);
        targetGround = along < 0 ? road.preGround ?? road : road;
        var track = targetGround.FirstTrack;
        along = MathF.Max(0, targetGround == road ? along : along + track.Length);
        index = track.SegmentAt(along);
        targetPos = track.PointAt(along);
    }

    /// <summary>Whether the runner has reached the activation point.</summary>
    public bool Update()
    {
        if (targetGround is null || PlayerControl.self is not { Course.characterState: CharacterState.新版道路普通模式 } runner) return false;
        // A segment number means something only on its own road and track.
        var place = runner.Course.groundTrackInfo;
        if (place.ground != targetGround) return place.ground == ground;
        if (targetGround.roadID == 1 && place.id != index) return place.id > index;
        return Vector3.Dot(targetGround.FirstTrack.Way(index), targetPos - runner.Owner.Position) <= 0;
    }

    /// <summary>For authors: locates the meeting point on a track of a segment.</summary>
    public void KeyFrameAnimLogic(SceneObject trans, ClipPlayer? anim, SegmentSequence road, int trackId)
    {
        var waypoints = WaypointsOf(road, trackId);
        var meeting = trans.LocalPosition + trans.LocalRotation.Turn(position);
        (wayPointIndex, deltaDistance) = (-1, 0);
        for (var i = 0; i + 1 < waypoints.Count; i++)
        {
            var way = waypoints[i + 1] - waypoints[i];
            var offset = Quaternion.Conjugate(Maths.Look(way)).Turn(meeting - waypoints[i]);
            if (offset.Z < 0 || offset.Z > way.Length() || MathF.Abs(offset.X) >= FurthestAside) continue;
            (wayPointIndex, deltaDistance) = (i, offset.Z);
            targetPos = GetPoint(playerSpeed * (LeadTime(anim) + time + RespondTime), waypoints, offset.X, offset.Y);
            respondPos = GetPoint(playerSpeed * RespondTime, waypoints, offset.X, offset.Y);
            return;
        }
    }

    /// <summary>The point that lies a distance back along the track from the meeting point, with an offset to the right and a height.</summary>
    public Vector3 GetPoint(float distance, IReadOnlyList<Vector3> waypoints, float right, float height)
    {
        var segment = wayPointIndex;
        var along = deltaDistance - distance;
        for (; along < 0 && segment > 0; segment--) along += Vector3.Distance(waypoints[segment - 1], waypoints[segment]);
        return waypoints[segment] + Maths.Look(waypoints[segment + 1] - waypoints[segment]).Turn(new(right, height, along));
    }

    /// <summary>Shows authors the meeting point in green, the activation point in red, and the point of reaction in blue.</summary>
    public void DrawGizmosSelected(SceneObject obstacle)
    {
        const float Radius = 0.5f;
        GuidePen.Ball(obstacle, position, Radius, GuidePen.Green);
        GuidePen.Ball(obstacle.Parent ?? obstacle, targetPos, Radius, GuidePen.Red);
        GuidePen.Ball(obstacle.Parent ?? obstacle, respondPos, Radius, GuidePen.Blue);
    }

    /// <summary>The waypoints of a track's chunks, joined as the nodes of the laid road are.</summary>
    static List<Vector3> WaypointsOf(SegmentSequence road, int trackId)
    {
        List<Vector3> points = [];
        var place = Vector3.Zero;
        var facing = Quaternion.Identity;
        foreach (var chunk in road.chunks?.ElementAtOrDefault(trackId) ?? [])
        {
            chunk.Init(road.isForceVerticalY);
            foreach (var point in chunk.interpolatedWaypoints.AsSpan(points.Count == 0 ? 0 : 1)) points.Add(place + facing.Turn(point.position));
            (place, facing) = chunk.EndFrom(place, facing);
        }
        return points;
    }
}
