using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Game.Runner;

/// <summary>The revive.</summary>
public sealed partial class PlayerControl
{
    /// <summary>How far ahead of a revived runner obstacles are removed.</summary>
    const float ClearedWay = 10;

    /// <summary>The height above the ground at which a revived runner is placed, so that he does not stick in it.</summary>
    const float DropHeight = 5;

    /// <summary>A swimmer is revived this far back from the place where he died.</summary>
    const float SwimBack = 200;

    readonly LessonCheckpoint checkpoint = new();

    /// <summary>The revive point of the tutorial: the start of this road's last lesson, or else of the road.</summary>
    public Vector3 surrectionPoint
    {
        get => checkpoint.Point ?? Course.mapStartPoint;
        set => checkpoint.Point = value;
    }

    /// <summary>The lane of that revive point.</summary>
    public int surrectionPath
    {
        get => checkpoint.Lane;
        set => checkpoint.Lane = value;
    }

    public void SurrectionPlayer()
    {
        if (!RunState.Revive()) return;
        var game = MobbleGameManager.Meta;
        game?.SetGameDistances();
        game?.AddSusuivalCount();
        CameraFollow.self?.Owner.SetPose(deadCameraPos, deadCameraRot);
        var clear = resurrectClearObstcleEvent;
        resurrectClearObstcleEvent = null;
        clear?.Invoke(ClearedWay);
        if (role.Alive()) role.LocalRotation = Quaternion.Identity;
        RefillLives();
        if (ropeFlap.CanLift && MapManager.Instance?.curGround is null)
        {
            ropeFlap.OnResurrection();
            Resume();
            return;
        }
        if (!Movement.IsFight)
        {
            Master.preGameMode = Master.gameMode;
            SetMode(GameMode.NormalRun);
        }
        var lane = Lanes.curPath;
        EndMoves();
        if (IsInStadium) StartOver(Owner.Position, Course.mapStartPoint, lane);
        else if (!LeaveFork()) PutBackOntoRoad();
        MapManager.Instance?.Bonus.destroyFuliRoad();
        HunterControl.self?.Hide();
        modeCtrl?.StopAllRoutines();
        modeCtrl?.playNormalRun();
        if (!IsInLesson) SetInvincible(invincibility.afterRevive);
        Resume();
        CameraFollow.self?.Init();
    }

    static void Resume()
    {
        if (MobbleGameManager.Meta is { } game) game.ResumeGame();
        else RunState.Resume();
    }

    void PutBackOntoRoad()
    {
        if (IsInLesson)
        {
            controller.Teleport(surrectionPoint);
            Lanes.Enter(surrectionPath);
            Course.PlaceBesideMiddleLane();
        }
        else if (MapManager.Instance?.curGround is { } ground) PutBackOntoTrack(ground);
        else if (IsSwimming)
        {
            controller.Teleport(Owner.Position - Owner.Forward * SwimBack + Maths.Up * DropHeight);
            Course.PlaceBesideMiddleLane();
            preLocation = Owner.Position;
        }
        else if (BossManager.self is { IsFighting: true }) Course.PlaceBesideMiddleLane();
        else if (RevivePlaces.OnTemplateRoad(Course.isRecycleRoad) is { } start)
        {
            if (Course.isRecycleRoad) MapManager.Instance!.curMap!.Get<BuildGroup>()?.Reset();
            Owner.Rotation = start.Rotation;
            controller.Teleport(start.Position + start.Up * DropHeight);
            Course.mapStartPoint = start.Position;
            preLocation = start.Position;
        }
    }

    void PutBackOntoTrack(Ground ground)
    {
        var place = RevivePlaces.OnTrack(ground, Course.groundTrackInfo);
        Owner.Rotation = Maths.Look(place.direct with { Y = 0 });
        controller.Teleport(place.GetCurrentTrackPosition() + Maths.Up * DropHeight);
        preLocation = Owner.Position;
        // A sidestep in the very next frame is measured from the track, not from the start of the road.
        Course.FollowTrack(place);
    }
}
