using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>Setting up and tearing down a run.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The number of the camera shake on a hit.</summary>
    public int hurtCameraShakeID = 1;

    public bool isDefeatBoss;

    /// <summary>Set at the start of a run, until its treasure has been handed out.</summary>
    public bool canGetActTreature;

    /// <summary>Whether activity boxes lie on the road at all.</summary>
    public bool isShowBox;

    public float disCheck;

    /// <summary>Makes everything ready for an endless run, which begins when <see cref="Master.gameState"/> says so.</summary>
    public void StartGame()
    {
        Init();
        InitRole();
        FairyControl.self?.InitFairy();
        if (MobbleGameManager.IsGuide)
        {
            SetMode(GameMode.Guide);
            MobbleGameManager.Meta!.ResetPlayInfo();
        }
        MapManager.Instance?.AddFirstMap();
    }

    /// <summary>Resets the run's counters.</summary>
    public void Init()
    {
        ResetState();
        var game = MobbleGameManager.Meta;
        game?.SetAwardDis(0);
        game?.SetSingleSurvivalCount(0);
        Wounds.RefillLives();
        game?.LevelInit();
        avoidObstacles.Clear();
        reachItems.Clear();
        PlayCoin = 0;
        RedEnvelope = 0;
        RunTime = 0;
        Distance = 0;
        Score = 0;
        isDefeatBoss = false;
        canGetActTreature = true;
        disCheck = 1;
        effects.ShowShadow(!QualityManager.isLow);
        GameDataManager.setVal(G_DataType.Game_Level, GameDataManager.NoLevel);
        GameDataManager.ResetInGame();
    }

    public void InitRole()
    {
        createRole(null);
        ropeFlap.Init(this);
    }

    /// <summary>Tears the run down. The player can leave at any moment, so this undoes whatever a mode has changed.</summary>
    public void DestroyAll()
    {
        ResetState();
        Footballer.DestroyFootball();
        FairyControl.self?.Dismiss();
        role?.Destroy();
        (role, modeCtrl) = (null, null);
        KeepCloseToGround(false);
        RunState.Finish();
    }

    /// <summary>Resets all of the runner's state: moves, modes, protections and camera.</summary>
    void ResetState()
    {
        this.StopAllRoutines();
        SetMode(GameMode.NormalRun);
        swimming.Clear(this);
        Clock.Scale = 1;
        CameraTarget.height = CameraTarget.UsualHeight;
        CameraFollow.self?.Release();
        Owner.SetParent(null);
        Owner.Rotation = Quaternion.Identity;
        controller.Teleport(Vector3.Zero);
        Odometer.preLocation = default;
        Course.Reset();
        grounds.Reset();
        playTime = 0;
        curSpeed = speed;
        Pace = speed;
        EndMoves();
        StopPlayerBlink();
        HunterControl.self?.Hide();
        Wounds.Reset();
        Reviving.resurrectClearObstcleEvent = null;
        Dying.Reset();
        Contacts.Forget();
        Footballer.Reset();
    }

    /// <summary>Ends jump, slide, path and locks, and returns the runner to the middle lane.</summary>
    internal void EndMoves()
    {
        Course.SetSplineController(false, null);
        Lanes.Reset();
        Steps.End();
        Steps.UnLockAction();
        m_gestureId = Gesture.none;
        moveDirection = new(0, 0, speed);
    }
}
