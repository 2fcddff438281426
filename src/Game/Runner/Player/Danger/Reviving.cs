using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Game.Runner;

/// <summary>The revive of a dead runner, and the place where he goes on.</summary>
public sealed class Reviving(PlayerControl runner)
{
    /// <summary>How far ahead of a revived runner obstacles are removed.</summary>
    const float ClearedWay = 10;

    /// <summary>The height above the ground at which a revived runner is placed, so that he does not stick in it.</summary>
    const float DropHeight = 5;

    /// <summary>A swimmer is revived this far back from the place where he died.</summary>
    const float SwimBack = 200;

    /// <summary>Clears the way after a revive; the argument is how far ahead.</summary>
    public Action<float>? resurrectClearObstcleEvent;

    readonly LessonCheckpoint checkpoint = new();

    /// <summary>The revive point of the tutorial: the start of this road's last lesson, or else of the road.</summary>
    public Vector3 surrectionPoint
    {
        get => checkpoint.Point ?? runner.Course.mapStartPoint;
        set => checkpoint.Point = value;
    }

    /// <summary>The lane of that revive point.</summary>
    public int surrectionPath
    {
        get => checkpoint.Lane;
        set => checkpoint.Lane = value;
    }

    SceneObject Body => runner.Owner;

    internal void Revive()
    {
        if (!RunState.Revive()) return;
        var game = MobbleGameManager.Meta;
        game?.SetGameDistances();
        game?.AddSusuivalCount();
        runner.Dying.RestoreCamera();
        var clear = resurrectClearObstcleEvent;
        resurrectClearObstcleEvent = null;
        clear?.Invoke(ClearedWay);
        if (runner.role.Alive()) runner.role.LocalRotation = Quaternion.Identity;
        runner.Wounds.RefillLives();
        if (runner.ropeFlap.CanLift && MapManager.Instance?.curGround is null)
        {
            runner.ropeFlap.OnResurrection();
            Resume();
            return;
        }
        if (!runner.Movement.IsFight)
        {
            Master.preGameMode = Master.gameMode;
            runner.SetMode(GameMode.NormalRun);
        }
        var lane = runner.Lanes.curPath;
        runner.EndMoves();
        if (Footballer.IsInStadium) runner.Detours.StartOver(Body.Position, runner.Course.mapStartPoint, lane);
        else if (!runner.Wounds.LeaveFork()) PutBackOntoRoad();
        MapManager.Instance?.Bonus.destroyFuliRoad();
        HunterControl.self?.Hide();
        runner.modeCtrl?.StopAllRoutines();
        runner.modeCtrl?.playNormalRun();
        if (!Dying.IsInLesson) runner.SetInvincible(runner.invincibility.afterRevive);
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
        if (Dying.IsInLesson)
        {
            runner.Teleport(surrectionPoint);
            runner.Lanes.Enter(surrectionPath);
            runner.Course.PlaceBesideMiddleLane();
        }
        else if (MapManager.Instance?.curGround is { } ground) PutBackOntoTrack(ground);
        else if (runner.IsSwimming)
        {
            runner.Teleport(Body.Position - Body.Forward * SwimBack + Maths.Up * DropHeight);
            runner.Course.PlaceBesideMiddleLane();
            runner.Odometer.preLocation = Body.Position;
        }
        else if (BossManager.self is { IsFighting: true }) runner.Course.PlaceBesideMiddleLane();
        else if (RevivePlaces.OnTemplateRoad(runner.Course.isRecycleRoad) is { } start)
        {
            if (runner.Course.isRecycleRoad) MapManager.Instance!.curMap!.Get<BuildGroup>()?.Reset();
            Body.Rotation = start.Rotation;
            runner.Teleport(start.Position + start.Up * DropHeight);
            runner.Course.mapStartPoint = start.Position;
            runner.Odometer.preLocation = start.Position;
        }
    }

    void PutBackOntoTrack(Ground ground)
    {
        var place = RevivePlaces.OnTrack(ground, runner.Course.groundTrackInfo);
        Body.Rotation = Maths.Look(place.direct with { Y = 0 });
        runner.Teleport(place.GetCurrentTrackPosition() + Maths.Up * DropHeight);
        runner.Odometer.preLocation = Body.Position;
        // A sidestep in the very next frame is measured from the track, not from the start of the road.
        runner.Course.FollowTrack(place);
    }
}
