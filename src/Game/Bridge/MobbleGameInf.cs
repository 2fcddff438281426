namespace Scamper.Game.Bridge;

/// <summary>Takes over a model that has been loaded.</summary>
public delegate void LoadModelCallback(string id, SceneObject model);

/// <summary>The bridge from gameplay to the meta-game.</summary>
public interface MobbleGameInf
{
    void DefeatBoss();

    /// <summary>Loads the equipped pet's model; false where none is to come along.</summary>
    bool InitFairy(LoadModelCallback callback);

    bool PauseUIActiveSelf();

    /// <summary>Whether a shield protects the runner; the pet can give him one too.</summary>
    bool IsHelmet();
    bool IsFairyHelmet();

    void GuideUIHide();
    void GuideUIShow(Gesture gesture);
    void GuideUISetData(int type, int targetPath);

    /// <summary>Whether the player has yet to finish the tutorial run.</summary>
    bool IsGuide();

    bool IsDoubleCoin();
    bool IsPlaytimeDoubleCoin();
    bool IsMagnet();
    float GetPropTime(PropType type);
    void StartDoubleCoin();
    void StartFlyer();
    void CollectProp(PropType propType);
    void PlayScoreAni();
    void AddLotteryNum(int num);
    void AttackObstacle(ItemType itemType);
    void KickAnimal();
    void PlayBoxAni();
    void AddSlideObstacle();

    /// <summary>The shield has taken a hit and is gone.</summary>
    void DestroyHelmet();

    /// <summary>Called when all resources of a run have been loaded.</summary>
    void LoadSceneAsset();

    void ShowMainUI();
    void ScenePassed(int themeId);

    /// <summary>A new model of the chosen role.</summary>
    SceneObject? CreateRole();

    /// <summary>The chosen role, counted from 0: its item's number less 100.</summary>
    int GetRoleId();

    void ShowGameRunUI();
    void InitGameRunUIData();
    bool IsMonkeyKing();

    /// <summary>How many lives the chosen role has at the start and after a revive.</summary>
    int GetCurLife();

    void AddCurRoleLife();
    void playPathTween(SceneObject trans);
    int GetCurLevel();
    void SetAwardDis(int awardDis);

    /// <summary>Sets how often the runner has been revived in this run.</summary>
    void SetSingleSurvivalCount(int singleSurvivalCount);

    /// <summary>A run is being made ready.</summary>
    void LevelInit();

    void ResetPlayInfo();

    /// <summary>Stops all power-ups.</summary>
    void DisableAll();

    void AddDeadNum();

    /// <summary>Whether the pet revives the runner.</summary>
    bool IsSurrection();
    void OnSusuivalSuccuss();

    /// <summary>Opens the screens that follow a death.</summary>
    void ShowPreDieUI(bool isShowCount);

    /// <summary>The second screen after a death: the revive offer, or the result.</summary>
    void ShowDieUI(bool isShowCount);

    /// <summary>Goes on with the run after a revive.</summary>
    void ResumeGame();

    void AddSusuivalCount();
    void StartMagnet();
    void OnHurt();

    /// <summary>False says that the tutorial run has been finished.</summary>
    void SetIsGuideValue(bool isGuide);

    void ShowPanelGuideUI();

    /// <summary>Offers a flight at the start.</summary>
    void ShowStartGameUI();

    /// <summary>Draws whether a treasure box lies on the road.</summary>
    bool IsDropBox();

    SceneObject? GetSkill(string skillTag);

    /// <summary>Draws whether a puzzle piece lies on the road.</summary>
    bool IsCreatePuzzle();

    void GetProp(PropType type);

    /// <summary>Whether the pet has changed its form.</summary>
    bool IsChangeBody();

    void SetGameDistances();

    /// <summary>Shows how many seconds of a competition are left.</summary>
    void showLimitTime(float time);

    bool isJoinCompetition();
    void activtyActivity();
    void ShowMagnetHint();
    void ShowHelmetHint();
    void StopHelmetHint();
    void UseHelmetProp();
    void GetHighScoreItem(int type);
    void AddPlayerRedEnvelope(int count);
    bool IsCompetitionMode2();

    /// <summary>Whether the player owns the chosen role's shoes, or the pair with the given id.</summary>
    bool IsShoesUnlock();
    bool IsShoesUnlock(int shoesId);

    string ShoesTransName();
    string ShoesTransNameOld();
    SceneObject? GenerateShoeEffect();

    /// <summary>Whether shoes that the player does not own are to lie on the road now. A yes counts as their one preview for the present role.</summary>
    bool IsCurShoesCanShowOnce();

    void GetShoesShowTip();
    void SetShoesShowAndHide(SceneObject obj, bool isShow);
    void SetShoesInGameId();

    // Whether the season's pickups lie on the road; the operations after these report that one was collected.
    bool IsShowSnowMan();
    void PlayerGetSnowMan();
    bool IsShowWater();
    void PlayerGetWater();
    bool IsShowFertilize();
    void PlayerGetFertilize();
}
