namespace Scamper.Game.Bridge;

/// <summary>The bridge from the meta-game to gameplay.</summary>
public interface MobbleUIInf
{
    int GetGameRedEnvelope();
    float GetGameScore();
    float GetGameDistance();
    int GetLife();

    /// <summary>Takes one life away.</summary>
    void SetLife();

    float GetSpeed();
    float GetSpeedMulti();
    int GetPlayCoin();
    float GetDisCheck();
    void AddDisCheck();

    /// <summary>Starts the intro, where there is one.</summary>
    void StartVideo();

    void PlayerControlAddCoin(int value);
    bool IsShowRoadName();
    bool IsAwardMap();
    SceneObject? GetCurMap();
    void StartMagnet();
    void StartFly(float speed, float gravity, float time, int type);
    void StopMagnet();

    /// <summary>Revives the runner.</summary>
    void SurrectionPlayer();

    int GetTotalMapCount();
    int GetReachItem(int id);
    void ChangeLayer(SceneObject tr, string str);

    /// <summary>Whether a run begins with the intro that <see cref="StartVideo"/> starts.</summary>
    bool IsShowStartScene();

    /// <summary>Makes a run ready; it begins when <see cref="Master.gameState"/> is set to running.</summary>
    void StartGame1(GAME_TYPE type);

    void StartGame();

    /// <summary>Tears the run down.</summary>
    void OnMenu();

    void EndBoss();
    void MapManagerInit();
    int getPassedMapCount();
    void IsShowShieldParticle(bool _isShow);
    float GetRunTime();

    /// <summary>A gesture from a button.</summary>
    void PlayerMove(Gesture gesture);
}
