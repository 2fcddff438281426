using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;

namespace Scamper.Game.Football;

/// <summary>Leads the runner through the last of a run-up to the kick, reads the player's tap, and reports how the shot has ended.
/// It steps after the runner and before the follow camera.</summary>
[Order(FrameOrder.Shot)]
public abstract class ShootBallBase : Component
{
    /// <summary>The chance of a goal where no HUD has a meter.</summary>
    const float PlainChance = 0.5f;

    public ShotSetup setup = null!;

    /// <summary>The hints of the lesson, for a runner of the leads' families and for the antagonist.</summary>
    public SceneObject? tutorialMobble, tutorialQorv;

    /// <summary>The cues of the run-up that have not been passed yet. Each returns true once it has done its work.</summary>
    readonly List<Func<bool>> actionList = [];
    readonly ShotPause pause = new();
    ShootAnimData curShootAnimData = null!;
    SceneObject? teammate;
    ShootBallType curShootInType;
    float shootGoalRatio;
    bool isEntered, isWaitShootTutorial;

    public Goalkeeper Keeper => field ??= new(setup);

    /// <summary>The shot of this attempt, from the kick on.</summary>
    public Shot? CurShot { get; private set; }

    public ShotState curState => CurShot?.State ?? ShotState.None;

    protected static PlayerControl Player => PlayerControl.self!;
    protected static MapManager Chain => MapManager.Instance!;
    protected static FootballHud? Hud => GameUI.instnce.Alive() ? GameUI.instnce.football : null;
    protected static ClipPlayer? Kicker => Player.role?.Get<ClipPlayer>();

    /// <summary>In the lesson a tap counts only once the meter asks for it.</summary>
    bool isTouchStop => FootballLessons.isShootGoalTutorial && !isWaitShootTutorial;

    protected virtual void OnEnter() { }

    /// <summary>The boot meets the ball.</summary>
    protected abstract void OnStart();

    /// <summary>The cheering begins.</summary>
    protected abstract void OnResult(bool isSuccess);

    /// <summary>The attempt is over.</summary>
    protected abstract void OnFinish();

    protected virtual void OnExit() { }

    protected sealed override void OnEnabled()
    {
        if (AssetManager.self?.IsLoadingComplete() != true) return;
        isEntered = true;
        ShowTutorial();
        AddActions();
        if (RoleManager.instance is { RoleCount: > 0 }) CreateGoalKeeper();
        setup.m_camera.Owner.Active = false;
        setup.ballNetAnim?.Play(FootballClips.NetStand);
        curShootAnimData = Player.IsRoleQorv() ? setup.qorvShootAnimData : setup.mobbleShootAnimData;
        curShootAnimData.Init();
        curShootAnimData.RegisterShootBallCallBack(OnStart);
        curShootAnimData.RegisterCameraAnimCallBack(SetCameraAnimSpeed);
        curShootAnimData.RegisterSlowDownCallBack(ShowMeter);
        curShootAnimData.RegisterRestoreAnimCallBack(ReadMeter);
        OnEnter();
    }

    protected sealed override void OnDisabled()
    {
        if (!isEntered) return;
        isEntered = false;
        teammate?.Destroy();
        Keeper.Destroy();
        ClearShot();
        OnExit();
    }

    protected sealed override void OnLateUpdate()
    {
        if (!isEntered) return;
        if (Master.gameState == GameState.Pause) PauseGame();
        if (Master.gameState != GameState.Running) return;
        if (!isTouchStop && IsTapped()) curShootAnimData.RestoreAnimSpeed();
        if (isWaitShootTutorial) return;
        ResumeGame();
        for (var i = 0; i < actionList.Count; i++)
            if (actionList[i]()) actionList.RemoveAt(i--);
        Keeper.Step();
        if (Master.gameMode == GameMode.FIFA) UpdateShootLogic();
        curShootAnimData.OnUpdate();
    }

    static bool IsTapped() => (GameHelper.IsIptv ? Hud?.IsConfirmed == true : Keys.Down(Key.Space))
        || Pointer.Down && !Pointer.IsStray && Pointer.Touches.Count == 1 && !Scoll.CheckUIEventSystem(Pointer.Position);

    void UpdateShootLogic()
    {
        if (CurShot is not { State: not ShotState.None and var before } shot) return;
        shot.Step();
        if (shot.State == before) return;
        if (shot.State == ShotState.Wait) OnResult(shot.IsGoal);
        else if (shot.State == ShotState.None) OnFinish();
    }

    /// <summary>Takes the ball from the runner, draws the outcome and starts the flight.</summary>
    public void StartShootBall()
    {
        Player.Footballer.football!.SetParent(null);
        var outcome = ShotOutcome.Draw(setup, Keeper.Catches.Count, shootGoalRatio, curShootInType);
        curShootInType = outcome.Goal ?? curShootInType;
        CurShot = new(setup, Keeper, Kicker!, Player.Footballer.football, outcome);
    }

    /// <summary>Ends the attempt at whatever point it is.</summary>
    public void GameOver()
    {
        ClearShot();
        OnFinish();
    }

    /// <summary>Gives the view, the time and the controls back to the run.</summary>
    protected void ClearShot()
    {
        ResumeGame();
        CurShot?.Clear();
        (CurShot, isWaitShootTutorial) = (null, false);
        curShootAnimData.Init();
        if (setup.m_camera.Owner.Active) ShowShootingCamera(false);
        PlayerControl.self?.Lanes.UnlockShift();
        PlayerControl.self?.Steps.UnLockAction();
    }

    public void AddActions()
    {
        actionList.Clear();
        actionList.AddRange([UpdateLockJumpPoint, UpdateLockShiftPoint, UpdateGoalKeeperMove, UpdatePlayCameraShoot, UpdateBallPoint]);
    }

    public void ShowTutorial()
    {
        tutorialMobble?.Active = FootballLessons.isWorldCupTutorial && !Player.IsRoleQorv();
        tutorialQorv?.Active = FootballLessons.isWorldCupTutorial && Player.IsRoleQorv();
    }

    public void CreateGoalKeeper() => Keeper.Create();

    public void CreateTeammate()
    {
        teammate?.Destroy();
        teammate = Goalkeeper.Stand(RoleManager.instance!.GetProfession(SPORT_PROFESSION.Audience), setup.teammatePoint);
    }

    /// <summary>Before the kick the runner's model holds its own pose in a pause.</summary>
    public void PauseGame() => pause.Begin(curState != ShotState.None, Master.gameMode == GameMode.FIFA ? Kicker : null, setup.CameraAnim, Keeper.Anim);

    public void ResumeGame() => pause.End();

    /// <summary>The meter has stopped at its mark: everything waits for the tap.</summary>
    public void StartTutorial()
    {
        // The meter may reach its mark in the first frame after a pause.
        ResumeGame();
        isWaitShootTutorial = true;
        PauseGame();
    }

    public void SetCameraAnimSpeed(float speed) => setup.CameraAnim[FootballClips.CameraAnim_Ready].Speed = speed;

    void ShowMeter()
    {
        if (FootballLessons.isShootGoalTutorial) Hud?.ShowGuideEnergyProgress(StartTutorial);
        else Hud?.ShowEnergyProgress(true);
    }

    void ReadMeter()
    {
        shootGoalRatio = FootballLessons.isShootGoalTutorial ? 1 : Hud?.GetEnergyRatio() ?? PlainChance;
        if (FootballLessons.isShootGoalTutorial) FootballLessons.ShootGoalTutorialEnd();
        isWaitShootTutorial = false;
        ResumeGame();
        Hud?.ShowEnergyProgress(false);
    }

    /// <summary>How far a point lies in front of the runner; negative once he has passed it.</summary>
    static float Ahead(SceneObject point) => Vector3.Dot(Player.Owner.Forward, point.Position - Player.Owner.Position);

    bool UpdateLockJumpPoint()
    {
        if (Ahead(setup.lockJumpPoint) > 0) return false;
        Player.Steps.LockAction();
        Player.Lanes.TakeMiddleLane();
        return true;
    }

    bool UpdateLockShiftPoint()
    {
        if (Ahead(setup.lockShiftPoint) > 0) return false;
        // A step aside between the two points would carry him past the ball.
        Player.Lanes.TakeMiddleLane();
        Player.Lanes.LockShift();
        return true;
    }

    bool UpdateGoalKeeperMove()
    {
        if (setup.goalKeeperMovePoint is null) return true;
        if (Ahead(setup.goalKeeperMovePoint) > 0) return false;
        Keeper.Sway();
        return true;
    }

    /// <summary>The clip begins at the follow camera's pose, and is entered as far as the runner is past its cue.</summary>
    bool UpdatePlayCameraShoot()
    {
        var camera = setup.CameraAnim;
        var ready = camera[FootballClips.CameraAnim_Ready];
        var late = ready.Length - Ahead(setup.ballPoint) / Player.curSpeed;
        if (late < 0) return false;
        ShowShootingCamera(true);
        HunterControl.self?.Hide();
        camera.Play(ready.Name);
        ready.Speed = 1;
        ready.Time = late;
        camera.Sample();
        // After a jump the follow camera is still a little off its usual pose.
        var followed = CameraFollow.self!.Owner.Position + Player.Owner.Forward * (Player.curSpeed * Clock.Delta);
        camera.Owner.Position += followed - setup.m_camera.Owner.Position;
        camera.Owner.MoveTo(Vector3.Zero, ready.Length / 2);
        return true;
    }

    bool UpdateBallPoint()
    {
        if (Ahead(setup.ballPoint) is not (<= 0 and var ahead)) return false;
        Player.Teleport(Player.Owner.Position + Player.Owner.Forward * ahead);
        Player.SetMode(GameMode.FIFA);
        Player.modeCtrl?.StopAllRoutines();
        curShootAnimData.PlayShootAnim(Kicker!);
        return true;
    }

    /// <summary>The pet would float between this camera and the goal.</summary>
    void ShowShootingCamera(bool show)
    {
        setup.m_camera.Owner.Active = show;
        FairyControl.self?.Owner.Active = !show;
        StartScene.ShowFollowCamera(!show);
    }
}
