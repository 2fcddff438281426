using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;

namespace Scamper.Game.Football;

/// <summary>A match of the tournament: run-up and shot, again and again, until the goals are scored or the shots used up.</summary>
public sealed class ShootPenalty : ShootBallBase
{
    public float playerSpeed = 200;

    /// <summary>Where each run-up begins. The road is laid so that this is the origin.</summary>
    public SceneObject startPoint = null!;

    /// <summary>The run-ups of the three stages, for the leads' families and for the antagonist. The first of each is the lesson's.</summary>
    public List<ObstacleGroup> obstaclesMobbleEasy = [], obstaclesMobbleMedium = [], obstaclesMobbleHard = [];
    public List<ObstacleGroup> obstaclesQorvEasy = [], obstaclesQorvMedium = [], obstaclesQorvHard = [];

    readonly List<(SceneObject Node, Vector3 Position, Quaternion Rotation)> ballHolders = [];
    ObstacleGroup? curObstacleGroup;
    bool isGameOver;

    public List<ObstacleGroup> ObstaclesOf(int stage, bool isQorv) => stage switch
    {
        0 => isQorv ? obstaclesQorvEasy : obstaclesMobbleEasy,
        1 => isQorv ? obstaclesQorvMedium : obstaclesMobbleMedium,
        _ => isQorv ? obstaclesQorvHard : obstaclesMobbleHard,
    };

    protected override void OnEnter()
    {
        Player.Footballer.CreateFootball();
        Player.curSpeed = playerSpeed;
        Player.KeepCloseToGround(true);
        Chain.SetWorldCupDribbleMode();
        Owner.Root.Position -= startPoint.Position;
        for (var node = Player.Footballer.football?.Parent?.Parent; node is not null && ballHolders.Count < 2; node = node.Parent)
            ballHolders.Add((node, node.LocalPosition, node.LocalRotation));
        Hud?.ShowEnergyProgress(false);
        ShowObstacle();
        MusicManager.self?.PlayWorldCupBackMusic();
        LineUp();
    }

    protected override void OnStart()
    {
        StartShootBall();
        isGameOver = Hud?.RoleShootChance(CurShot!.IsGoal) == false;
    }

    protected override void OnResult(bool isSuccess)
    {
        Hud?.RefreshTitle();
        Hud?.NoteWin();
    }

    protected override void OnFinish()
    {
        // The game cannot be paused between two attempts.
        RunState.LineUp();
        if (isGameOver) Hud?.ShowTheShootResult();
        else WhiteScreenUI.Show(ResetGame);
    }

    protected override void OnExit()
    {
        HideObstacle();
        PlayerControl.self?.KeepCloseToGround(false);
    }

    /// <summary>An obstacle has stopped the runner. Outside the lesson that costs a shot.</summary>
    public void SetGameOver() => isGameOver = !FootballLessons.isWorldCupTutorial && Hud?.RoleShootChance(false) == false;

    /// <summary>Sets up the next attempt.</summary>
    public void ResetGame()
    {
        if (!Running) return;
        ClearShot();
        Player.Footballer.ResetFootball();
        foreach (var (node, position, rotation) in ballHolders) node.SetLocalPose(position, rotation);
        ShowTutorial();
        ShowObstacle();
        AddActions();
        Keeper.GetReady();
        LineUp();
        Hud?.UpdateShootTimes();
    }

    public void ShowObstacle()
    {
        var groups = ObstaclesOf(Tournament.Stage, Player.IsRoleQorv());
        ShowObstacle(groups, FootballLessons.isWorldCupTutorial ? 0 : Dice.Range(0, groups.Count));
    }

    public void ShowObstacle(List<ObstacleGroup> obstacles, int obstacleId)
    {
        HideObstacle();
        curObstacleGroup = obstacles.ElementAtOrDefault(obstacleId);
        curObstacleGroup?.Owner.Active = true;
        curObstacleGroup?.ShowObstacles();
        curObstacleGroup?.ShowNearObstacles(startPoint);
    }

    public void HideObstacle()
    {
        curObstacleGroup?.PutbackObstacles();
        curObstacleGroup?.Owner.Active = false;
        curObstacleGroup = null;
    }

    /// <summary>The runner waits at the start for the HUD's signal.</summary>
    void LineUp()
    {
        Player.SetMode(GameMode.NormalRun);
        Player.Detours.StartOver(startPoint.Position, startPoint.Position);
        Player.modeCtrl?.StopAllRoutines();
        Kicker?.Play("Idle");
        RunState.LineUp();
    }
}
