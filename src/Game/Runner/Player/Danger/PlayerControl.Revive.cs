using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;

namespace Scamper.Game.Runner;

/// <summary>The revive.</summary>
public sealed partial class PlayerControl
{
    const float ClearedWay = 10, ProtectedTime = 3;

    /// <summary>The height above the ground at which a revived runner is placed, so that he does not stick in it.</summary>
    const float DropHeight = 5;

    /// <summary>A swimmer goes on this far before the place where he died.</summary>
    const float SwimBack = 200;

    // The road on which the last lesson began.
    string? lessonRoad;

    /// <summary>The revive point of the tutorial: the start of this road's last lesson, or else of the road.</summary>
    public Vector3 surrectionPoint
    {
        get => IsLessonHere ? field : mapStartPoint;
        set
        {
            field = value;
            lessonRoad = CurRoad;
        }
    }

    /// <summary>The lane of that revive point.</summary>
    public int surrectionPath
    {
        get => IsLessonHere ? field : 0;
        set;
    }

    static string? CurRoad => MapManager.Instance?.curMap?.Name;

    bool IsLessonHere => lessonRoad is not null && lessonRoad == CurRoad;

    public void SurrectionPlayer()
    {
        var screens = MobbleGameManager.getInstance().mInf;
        screens?.SetGameDistances();
        screens?.AddSusuivalCount();
        CameraFollow.self?.Owner.SetPose(deadCameraPos, deadCameraRot);
        var clear = resurrectClearObstcleEvent;
        resurrectClearObstcleEvent = null;
        clear?.Invoke(ClearedWay);
        if (role.Alive()) role.LocalRotation = Quaternion.Identity;
        RefillLives();
        if (ropeFlap.CanLift && MapManager.Instance?.curGround is null)
        {
            ropeFlap.OnResurrection();
            screens?.ResumeGame();
            return;
        }
        if (Master.gameMode != GameMode.BossFly)
        {
            (Master.gameState, Master.preGameMode) = (GameState.Resume, Master.gameMode);
            SetMode(GameMode.NormalRun);
        }
        var lane = curPath;
        EndMoves();
        if (IsInStadium) StartOver(Owner.Position, mapStartPoint, lane);
        else if (!LeaveFork()) PutBackOntoRoad();
        MapManager.Instance?.destroyFuliRoad();
        HunterControl.self?.Hide();
        modeCtrl?.StopAllRoutines();
        modeCtrl?.playNormalRun();
        if (!IsInLesson) SetInvincible(ProtectedTime);
        screens?.ResumeGame();
        CameraFollow.self?.Init();
    }

    void PutBackOntoRoad()
    {
        if (IsInLesson)
        {
            controller.Teleport(surrectionPoint);
            curPath = surrectionPath;
            curOffX = LaneOffset;
            PlaceBesideMiddleLane();
        }
        else if (MapManager.Instance?.curGround is { } ground) PutBackOntoTrack(ground);
        else if (IsSwimming)
        {
            controller.Teleport(Owner.Position - Owner.Forward * SwimBack + Maths.Up * DropHeight);
            PlaceBesideMiddleLane();
            preLocation = Owner.Position;
        }
        else if (IsInBossFight) PlaceBesideMiddleLane();
        else if (NextStart() is { } start)
        {
            if (isRecycleRoad) MapManager.Instance!.curMap!.Get<BuildGroup>()?.Reset();
            Owner.Rotation = start.Rotation;
            controller.Teleport(start.Position + start.Up * DropHeight);
            mapStartPoint = preLocation = start.Position;
        }
    }

    /// <summary>The revive point on hand-built roads: the start of the next road, or of a loop's path.</summary>
    SceneObject? NextStart()
    {
        var chain = MapManager.Instance;
        if (chain?.curMap?.Get<MapNode>() is null) return null;
        if (isRecycleRoad) return chain.curMap.GetBelow<SplineStart>()?.Owner;
        var start = chain.nextMap?.Get<IRoad>()?.Entry(null);
        return start?.Get<RecycleRoadTrigger>() is null ? start : chain.nextMap!.GetBelow<SplineStart>()?.Owner;
    }

    /// <summary>On a generated road he goes on where he was. If there is no ground he gets a run-up to the edge.</summary>
    void PutBackOntoTrack(Ground ground)
    {
        const float Stride = 5, RunUp = 60;
        var place = trackInfo.ground == ground ? trackInfo : ground.At(0);
        if (!IsFirm(place))
        {
            while (place.id >= 0 && !IsFirm(place)) place -= Stride;
            if (place.id >= 0) place -= RunUp;
        }
        if (place.id < 0) place = ground.At(0);
        Owner.Rotation = Maths.Look(place.direct with { Y = 0 });
        controller.Teleport(place.GetCurrentTrackPosition() + Maths.Up * DropHeight);
        (preLocation, trackInfo) = (Owner.Position, place);
        // A sidestep in the very next frame is measured from the track, not from the start of the road.
        Lead(null, CharacterState.新版道路普通模式);
    }

    static bool IsFirm(TrackInfo place) =>
        Physics.Ray(place.GetCurrentTrackPosition() + Maths.Up * 10, -Maths.Up, 20, out var hit, triggers: false)
        && !hit.Object.Tag.StartsWith("Dead", StringComparison.Ordinal);
}
