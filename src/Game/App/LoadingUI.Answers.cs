using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.App;

/// <summary>What gameplay asks beyond the screens. The answers are those of a player who owns nothing yet; what only a shop or an album would
/// count is not counted.</summary>
public sealed partial class LoadingUI
{
    public int GetCurLife() => AssetManager.self!.life;
    public SceneObject? CreateRole() => Content.Load<Template>("Player/GameModel/Player_1")?.Copy();
    public SceneObject? GenerateShoeEffect() => new("ShoeEffect");

    public bool InitFairy(LoadModelCallback callback) => false;
    public bool PauseUIActiveSelf() => false;
    public bool IsHelmet() => false;
    public bool IsFairyHelmet() => false;
    public bool IsGuide() => false;
    public bool IsDoubleCoin() => false;
    public bool IsPlaytimeDoubleCoin() => false;
    public bool IsMagnet() => false;
    public bool IsMonkeyKing() => false;
    public bool IsSurrection() => false;
    public bool IsDropBox() => false;
    public bool IsCreatePuzzle() => false;
    public bool IsChangeBody() => false;
    public bool isJoinCompetition() => false;
    public bool IsCompetitionMode2() => false;
    public bool IsShoesUnlock() => false;
    public bool IsShoesUnlock(int shoesId) => false;
    public bool IsCurShoesCanShowOnce() => false;
    public bool IsShowSnowMan() => false;
    public bool IsShowWater() => false;
    public bool IsShowFertilize() => false;
    public float GetPropTime(PropType type) => 10;
    public int GetRoleId() => 0;
    public int GetCurLevel() => 1;
    public SceneObject? GetSkill(string skillTag) => null;
    public string ShoesTransName() => "";
    public string ShoesTransNameOld() => "";

    public void DefeatBoss() { }
    public void GuideUIHide() { }
    public void GuideUIShow(Gesture gesture) { }
    public void GuideUISetData(int type, int targetPath) { }
    public void StartDoubleCoin() { }
    public void StartFlyer() { }
    public void CollectProp(PropType propType) { }
    public void PlayScoreAni() { }
    public void AddLotteryNum(int num) { }
    public void AttackObstacle(ItemType itemType) { }
    public void KickAnimal() { }
    public void PlayBoxAni() { }
    public void AddSlideObstacle() { }
    public void DestroyHelmet() { }
    public void ShowMainUI() { }
    public void ScenePassed(int themeId) { }
    public void InitGameRunUIData() { }
    public void AddCurRoleLife() { }
    public void playPathTween(SceneObject trans) { }
    public void SetAwardDis(int awardDis) { }
    public void SetSingleSurvivalCount(int singleSurvivalCount) { }
    public void LevelInit() { }
    public void ResetPlayInfo() { }
    public void DisableAll() { }
    public void AddDeadNum() { }
    public void OnSusuivalSuccuss() { }
    public void AddSusuivalCount() { }
    public void StartMagnet() { }
    public void OnHurt() { }
    public void SetIsGuideValue(bool isGuide) { }
    public void ShowPanelGuideUI() { }
    public void ShowStartGameUI() { }
    public void GetProp(PropType type) { }
    public void SetGameDistances() { }
    public void showLimitTime(float time) { }
    public void activtyActivity() { }
    public void ShowMagnetHint() { }
    public void ShowHelmetHint() { }
    public void StopHelmetHint() { }
    public void UseHelmetProp() { }
    public void GetHighScoreItem(int type) { }
    public void AddPlayerRedEnvelope(int count) { }
    public void GetShoesShowTip() { }
    public void SetShoesShowAndHide(SceneObject obj, bool isShow) { }
    public void SetShoesInGameId() { }
    public void PlayerGetSnowMan() { }
    public void PlayerGetWater() { }
    public void PlayerGetFertilize() { }
}
