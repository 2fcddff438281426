using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The football detour: a short chain from a level order of its own, high above the run's, which waits meanwhile.</summary>
public sealed partial class MapManager
{
    const string DribblingLessonKey = "WorldCupTutorial", ShootingLessonKey = "ShootGoalTutorial";

    /// <summary>How far the detour lies above the run, and how far from the runner things rest during it.</summary>
    const float DetourHeight = 5000, RestDistance = 2000;

    /// <summary>The runner is dropped from this height, and onto a road of the detour so far behind its start.</summary>
    const float DetourDrop = 30, DetourLead = 50;

    /// <summary>The obstacle plans that follow a role row in the dribbling lesson.</summary>
    public const int LessonPlan = 1, AntagonistLessonPlan = 4;

    /// <summary>The runner's place and the chain at the start of a detour, which its end restores.</summary>
    sealed record Departure(
        Vector3 Position, Quaternion Rotation, Vector3 MapStart, int Lane,
        (SceneObject? Pre, SceneObject? Cur, SceneObject? Next) Maps, (MapConfig? Pre, MapConfig? Cur, MapConfig? Next) Rows, string RoadName);

    /// <summary>Whether the next detour has balls to kick, and not one to dribble.</summary>
    public bool isHitBallMode;

    Departure? departure;
    float tmpPlayerSpeed;

    /// <summary>Whether a match is on. It has a road of its own, and no chain.</summary>
    public bool isWorldCupScene { get; set; }

    /// <summary>Whether the runner is in a detour or a match.</summary>
    public bool IsWorldCupMode { get; private set; }

    /// <summary>Whether the lessons of the run-up and of the shot are pending.</summary>
    public bool isWorldCupTutorial { get; private set; }
    public bool isShootGoalTutorial { get; private set; }

    /// <summary>Lessons and fights are not interrupted by a detour.</summary>
    public bool CanLeaveRoad => !(IsWorldCupMode || IsOnBonusRoad || isInbossScene || lessons.IsLaying || skipMapCount > 0 || MobbleGameManager.IsGuide);
    MapRandom worldCupMapRandom => (isHitBallMode ? hitBallMapRandom : dribbleMapRandom)!;

    public bool IsWorldCupDribbleMode() => IsWorldCupMode && !isHitBallMode;

    public void SetWorldCupDribbleMode() => (IsWorldCupMode, isHitBallMode) = (true, false);

    /// <summary>Sets the speed that the runner gets back after the detour.</summary>
    public void SetTempPlayerSpeed(float speed) => tmpPlayerSpeed = speed;

    /// <summary>Whether a place lies on the roads that wait during a detour. Objects there skip their updates.</summary>
    public bool PauseBuildLogic(Vector3 buildPos) => IsWorldCupMode && !PlayerControl.self!.Owner.IsWithin(buildPos, RestDistance);

    /// <summary>Whether the obstacles and decorations at a place wait, because the runner is on a bonus road or a detour.</summary>
    internal bool IsSuspendedAt(Vector3 place) => IsOnBonusRoad || PauseBuildLogic(place);

    public void WorldCupTutorialEnd()
    {
        isWorldCupTutorial = false;
        PlayerPrefsWrapper.SetInt(DribblingLessonKey, 0);
    }

    public void ShootGoalTutorialEnd()
    {
        isShootGoalTutorial = false;
        PlayerPrefsWrapper.SetInt(ShootingLessonKey, 0);
    }

    void ReadFootballLessons()
    {
        isWorldCupTutorial = PlayerPrefsWrapper.GetInt(DribblingLessonKey, 1) == 1;
        isShootGoalTutorial = PlayerPrefsWrapper.GetInt(ShootingLessonKey, 1) == 1;
    }

    public void EnterWorldCupScene()
    {
        if (IsWorldCupMode || PlayerControl.self is not { Owner: var body } runner) return;
        departure = new(
            body.Position with { Y = runner.Course.mapStartPoint.Y + DetourDrop }, body.Rotation, runner.Course.mapStartPoint, runner.Lanes.curPath,
            (preMap, curMap, nextMap), (preMapConfig, curMapConfig, nextMapConfig), nextRoadName);
        preMap = curMap = null;
        preMapConfig = curMapConfig = null;
        IsWorldCupMode = true;
        if (!isHitBallMode) runner.CreateFootball();
        worldCupMapRandom.ResetMapRandom();
        nextMap = TakeDetourRoad()!;
        nextMap.SetPose(body.Position + body.Up * DetourHeight, body.Rotation);
        nextMap.Get<IRoad>()!.Open(nextMapConfig);
        runner.curSpeed = nextMapConfig!.speed;
        ChangeWorldCupMap();
        DropAtStart(runner);
        runner.KeepCloseToGround(true);
        MusicManager.self?.PlayWorldCupBackMusic();
    }

    /// <summary>Advances the detour's chain. Once its order is through, nothing more is laid.</summary>
    public void ChangeWorldCupMap()
    {
        ShiftChain(recyclePreMap: true);
        (preMapConfig, curMapConfig) = (curMapConfig, nextMapConfig);
        Lay(TakeDetourRoad(), 1);
    }

    SceneObject? TakeDetourRoad()
    {
        AddNextMapConfig(worldCupMapRandom);
        if (nextMapConfig is { loop: 0 } row) return AssetManager.self!.GetNormalMapById(row.sceneID, row.mapID);
        nextMapConfig = null;
        return null;
    }

    /// <summary>Lets the runner try the present road of the detour again.</summary>
    public void ResetWorldCupScene()
    {
        if (departure is null) return;
        var road = curMap!.Get<MapNode>()!;
        road.HideObstacles();
        road.ShowObstacles(curMapConfig!.obstacleID);
        DropAtStart(PlayerControl.self!);
        if (RunState.Revive()) RunState.Resume();
    }

    void DropAtStart(PlayerControl runner)
    {
        var start = curMap!.Get<MapNode>()!.StartPoint!;
        runner.StartOver(start.Position + start.Forward * DetourLead + start.Up * DetourDrop, start.Position);
    }

    public void EndWorldCupScene()
    {
        if (departure is not { } left || PlayerControl.self is not { } runner) return;
        LeaveDetour();
        runner.Owner.Rotation = left.Rotation;
        runner.curSpeed = tmpPlayerSpeed;
        runner.DestroyFootball();
        runner.KeepCloseToGround(false);
        runner.ReturnFromDetour(left.Position, left.MapStart, left.Lane);
        MusicManager.self?.PlayBackgroundMusic();
    }

    /// <summary>Takes the detour's roads out, and makes the run's the chain again.</summary>
    void LeaveDetour()
    {
        IsWorldCupMode = false;
        if (departure is not { } left) return;
        DestroyChain();
        ((preMap, curMap, nextMap), (preMapConfig, curMapConfig, nextMapConfig), nextRoadName) = (left.Maps, left.Rows, left.RoadName);
        departure = null;
    }
}
