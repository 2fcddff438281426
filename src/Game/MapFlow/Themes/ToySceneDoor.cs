using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A gate that keeps ahead of the runner along track 1 of the segment roads, and then along the scene-change roads. It waits behind
/// the last of those until he has run through it.</summary>
public sealed class ToySceneDoor : Component
{
    /// <summary>The object is removed once the runner is this far past <see cref="end"/>.</summary>
    const float Passed = 100;

    /// <summary>How far ahead of the runner it keeps.</summary>
    public float distance = 1000;

    public SceneObject end = null!;

    /// <summary>How far before the first segment road it starts, and how far behind the last scene-change road it stops.</summary>
    public float startOffset, endOffset;

    // Its place: so far along a segment road (below 0 before the first one), or along a straight line after it has left them.
    Ground ground = null!;
    Vector3 roadDir, startPoint, endPoint;
    float along;
    bool isNewRoad, isMoveToEnd;

    static MapManager Chain => MapManager.Instance!;
    static SceneObject Runner => PlayerControl.self!.Owner;

    public void OnStart(Ground ground)
    {
        this.ground = ground;
        along = -startOffset;
        isNewRoad = true;
        isMoveToEnd = false;
        StandOnTrack();
    }

    /// <summary>How far it is ahead of the runner, along the road.</summary>
    public float GetDistanceToPlayer()
    {
        if (!isNewRoad) return along + (Chain.curGround is { } last ? RestOf(last) : Vector3.Dot(roadDir, startPoint - Runner.Position));
        if (Chain.curGround is not { } current) return along + Runner.DistanceAhead(ground.FirstTrack.nodes[0].Position);
        return along + RestOf(current) - (current == ground ? current.FirstTrack.Length : 0);
    }

    /// <summary>Takes the line of the next road, if that is a scene-change road.</summary>
    public bool UpdateMapNodePoint()
    {
        if (!Chain.nextMap.Alive() || Chain.nextMap.Get<MapNode>() is not { isSceneTranslate: true, StartPoint: { } start, EndPoint: { } last }) return false;
        roadDir = start.Forward;
        startPoint = start.Position;
        endPoint = last.Position;
        return true;
    }

    protected override void OnLateUpdate()
    {
        if (Master.gameState != GameState.Running || PlayerControl.self is null) return;
        if (isMoveToEnd && Runner.DistanceAhead(end.Position) <= -Passed) Chain.ThemeChange.DestroyToySceneDoor();
        if (isMoveToEnd || !Owner.Active) return;
        // A revive can carry the runner past the door's road.
        if (isNewRoad && ground != Chain.curGround && ground != Chain.nextGround) CatchUp();
        if (!isMoveToEnd) along += MathF.Max(0, distance - GetDistanceToPlayer());
        if (isNewRoad && along > ground.FirstTrack.Length) LeaveGround();
        if (isMoveToEnd) return;
        if (isNewRoad) StandOnTrack();
        else StandOnLine();
    }

    void CatchUp()
    {
        if (Chain.curGround is { } current)
        {
            ground = current;
            along = 0;
        }
        else if (UpdateMapNodePoint())
        {
            isNewRoad = false;
            along = -distance;
        }
        else isMoveToEnd = true;
    }

    /// <summary>Goes on to the next road. Where that is neither a segment road nor a scene-change road, the door stays where it is.</summary>
    void LeaveGround()
    {
        // The road after the next one is not laid yet.
        if (ground == Chain.nextGround)
        {
            along = ground.FirstTrack.Length;
            return;
        }
        along -= ground.FirstTrack.Length;
        if (ground.nextGround is { } next) ground = next;
        else
        {
            isNewRoad = false;
            isMoveToEnd = !UpdateMapNodePoint();
        }
    }

    void StandOnTrack()
    {
        var track = ground.FirstTrack;
        Owner.SetPose(track.PointAt(along), Maths.Look(track.Way(track.SegmentAt(along))));
    }

    void StandOnLine()
    {
        var length = Vector3.Distance(startPoint, endPoint);
        var joint = endPoint;
        if (along >= length + endOffset)
        {
            isMoveToEnd = !UpdateMapNodePoint() || Vector3.Distance(startPoint, joint) > 1;
            along = isMoveToEnd ? length + endOffset : along - length;
            if (isMoveToEnd) startPoint = joint - roadDir * length;
        }
        Owner.SetPose(startPoint + roadDir * along, Maths.Look(roadDir));
    }

    /// <summary>How much of track 1 of a road lies ahead of the runner, whichever track he is on.</summary>
    static float RestOf(Ground road)
    {
        var track = road.FirstTrack;
        var place = Runner.Position;
        var nearest = 0;
        for (var node = 1; node < track.Segments; node++)
            if (Vector3.DistanceSquared(track.nodes[node].Position, place) < Vector3.DistanceSquared(track.nodes[nearest].Position, place)) nearest = node;
        return track.Length - track.DistanceTo(nearest) - Vector3.Dot(track.Way(nearest).Normalized(), place - track.nodes[nearest].Position);
    }
}
