using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>The run's side of the bridge: forwards each call of the meta-game.</summary>
public sealed class MobbleUIInfImpl : MobbleUIInf
{
    static PlayerControl Player => PlayerControl.self!;

    public int GetGameRedEnvelope() => Player.RedEnvelope;
    public float GetGameScore() => Player.Score;
    public float GetGameDistance() => Player.Distance;
    public float GetRunTime() => Player.RunTime;
    public int GetPlayCoin() => Player.PlayCoin;
    public int GetLife() => Player.life;
    public void SetLife() => Player.life--;
    public float GetSpeed() => Player.speed;
    public float GetSpeedMulti() => Player.speedMulti();
    public float GetDisCheck() => Player.disCheck;
    public void AddDisCheck() => Player.disCheck++;
    public int GetReachItem(int id) => Player.GetReachItem(id);
    public void PlayerControlAddCoin(int value) => Player.AddCoin(value);
    public void StartMagnet() => MobbleGameManager.Meta?.StartMagnet();
    public void StopMagnet() => Player.effects.StopMagnet();
    public void IsShowShieldParticle(bool _isShow) => PlayerControl.self?.effects.IsShowShieldParticle(_isShow);

    public bool IsShowRoadName() => AssetManager.self!.isShowRoadName;
    public bool IsShowStartScene() => AssetManager.self!.isShowStartScene;
    public bool IsAwardMap() => MapManager.Instance!.isAwardMap;
    public SceneObject? GetCurMap() => MapManager.Instance!.curMap;
    public int GetTotalMapCount() => MapManager.Instance!.totalMapCount;
    public int getPassedMapCount() => MapManager.Instance!.getPassedMapCount();
    public void MapManagerInit() => MapManager.Instance!.Init();

    public void StartVideo()
    {
        if (Scenes.Find(AssetManager.StartScene) is not { } road) return;
        if (road.Get<StartScene>() is { } intro) intro.StartVideo();
        else
        {
            StartScene.BeginRun();
            StartScene.ShowFollowCamera(true);
        }
    }

    public void StartGame1(GAME_TYPE type)
    {
        MapManager.Instance!.isWorldCupScene = type == GAME_TYPE.WorldCup;
        if (type == GAME_TYPE.WorldCup)
        {
            StartMatch();
            return;
        }
        MapManager.Instance.Init();
        CameraFollow.self!.Init();
        MusicManager.self?.PlayOpenDoor();
        StartGame();
    }

    static void StartMatch()
    {
        var game = MobbleGameManager.Meta;
        game?.ShowGameRunUI();
        game?.InitGameRunUIData();
        StartScene.ShowFollowCamera(true);
        Player.Init();
        Player.InitRole();
        AssetManager.self!.CreateWorldCupRoad();
    }

    public void StartGame() => Player.StartGame();

    public void SurrectionPlayer() => Player.SurrectionPlayer();

    public void EndBoss() => BossManager.self?.EndBoss();

    public void OnMenu()
    {
        EndBoss();
        MapManager.Instance!.DestroyAll();
        Player.DestroyAll();
        CameraFollow.self!.Init();
    }

    public void PlayerMove(Gesture gesture)
    {
        var isFree = Master.gameState == GameState.Running && Master.gameMode != GameMode.SinglePlankBridge;
        if (isFree || MobbleGameManager.IsGuide) Player.SetGestureId(gesture);
    }

    public void StartFly(float speed, float gravity, float time, int type) => Player.StartFly(speed, gravity, time, type);

    public void ChangeLayer(SceneObject tr, string str) => FairyControl.self!.ChangeLayer(tr, str);
}
