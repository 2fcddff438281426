using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>Running over segment roads. The track under the runner gives his direction, and stepping onto another track switches to it.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The damping rate at which the runner turns with the road, per second.</summary>
    const float TrackTurnRate = 10;

    TrackInfo trackInfo;

    // The collider that last decided the runner's track.
    Collider? curCollider;

    /// <summary>Where he is on the segment roads, or was when he left them.</summary>
    public TrackInfo groundTrackInfo => trackInfo;

    bool IsOnTrack => characterState == CharacterState.新版道路普通模式;

    void TurnWithTrack()
    {
        var ahead = trackInfo.GetCurrentTrackRotation().Turn(Maths.Forward) with { Y = 0 };
        Owner.Rotation = Maths.Lerp(Owner.Rotation, Maths.Look(ahead), Clock.Delta * TrackTurnRate);
    }

    bool FindPlaceOnTrack() => MapManager.Instance!.GetMoveDirection(Owner.Position, ref trackInfo);

    /// <summary>Finds, after each step, the segment road that he is on, if any.</summary>
    void FollowGrounds()
    {
        // The path of a template road ends before the next road begins.
        if (MapManager.Instance is not { } chain || ride is PathRide) return;
        if (ride is GuideRide guide) FollowGuideLine(chain, guide);
        else if (IsOnTrack || chain.curGround is not null || chain.nextGround is not null) FollowTrack(chain);
    }

    void FollowTrack(MapManager chain)
    {
        var place = trackInfo;
        if (!chain.GetMoveDirection(Owner.Position, ref place))
        {
            // The track may have ended beside another one.
            if (IsOnTrack && chain.curGround is { } ground) CheckGroundPath(ground);
        }
        else if (place.ground == chain.nextGround) EnterNextGround(chain, place);
        else if (place.ground != chain.curGround)
        {
            // He has been thrown back onto the last road. From a template road he does not return to its tracks.
            if (IsOnTrack) trackInfo = place;
        }
        else
        {
            trackInfo = place;
            if (!IsOnTrack || place.ground!.Track.GetSplineNodesInfo(place.id) is not null) ChangeCharaterState(place.id);
            else CheckGroundPath(place.ground);
        }
    }

    void FollowGuideLine(MapManager chain, GuideRide guide)
    {
        trackInfo = trackInfo.ground!.At(guide.WaypointIndex, guide.DeltaDistance);
        if (!guide.IsOver) return;
        var place = trackInfo;
        if (chain.GetMoveDirection(Owner.Position, ref place) && place.ground == chain.nextGround) EnterNextGround(chain, place);
        else ChangeCharaterState(guide.WaypointIndex + 1);
    }

    void EnterNextGround(MapManager chain, TrackInfo place)
    {
        var ground = place.ground!;
        chain.ChangeMap(ground.Owner.Name, 1, true);
        ZeltoLog.Log("进入新路段：" + ground.Owner.Name);
        mapStartPoint = ground.DefaultStartPoint.Position;
        (trackInfo, curCollider) = (place, null);
        CheckGroundPath(ground);
        var isShifting = IsActionShift() && !ground.isStartPos;
        ChangeCharaterState(trackInfo.id);
        if (ride is not null) return;
        if (isShifting) curOffX = OffsetOf(Owner.Position);
        else FindLane(Owner.Position);
    }

    /// <summary>Follows the guide line to which a segment belongs, or runs freely where there is none.</summary>
    void ChangeCharaterState(int waypointIndex)
    {
        if (trackInfo.ground!.GetSpline(waypointIndex) is { } line)
        {
            var joined = trackInfo.GetDistanceFromStart() - trackInfo.ground.Track.DistanceTo(line.startIndex);
            Lead(new GuideRide(line, joined), CharacterState.新版道路引导线模式);
            return;
        }
        Lead(null, CharacterState.新版道路普通模式);
    }

    /// <summary>Where a road has several tracks, the ground below him says which one he is on.</summary>
    void CheckGroundPath(Ground ground)
    {
        const float Reach = 10;
        if (ground.trackNodes.Length == 1 || IsActionShift() || Master.gameMode is GameMode.HighJump or GameMode.Fly) return;
        if (!Physics.Ray(Owner.Position + Owner.Up, -Owner.Up, Reach, out var hit, groundMask)) return;
        if (hit.Collider == curCollider || hit.Object.GetAbove<Ground>() != ground) return;
        curCollider = hit.Collider;
        var path = TrackUnderfoot.GetPathId(hit, ground);
        var last = ground.roadID;
        if (path < 1 || path == last) return;
        ground.Reset(path);
        if (FindPlaceOnTrack())
        {
            FindLane(Owner.Position);
            ChangeCharaterState(trackInfo.id);
            return;
        }
        // The runner is still on the verge of the new track, so the old one stays.
        ground.Reset(last);
        curCollider = null;
    }
}
