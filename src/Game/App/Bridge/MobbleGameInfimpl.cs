using Scamper.Game.Activities;
using Scamper.Game.Bridge;
using Scamper.Game.Online;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Answers gameplay for the meta-game. It keeps no state: every operation goes to a manager or a panel.</summary>
public sealed class MobbleGameInfimpl : MobbleGameInf
{
    /// <summary>The time of any power-up in a scene without a <see cref="PropManager"/>.</summary>
    const float TimeWithoutManager = 10;

    static GameUI? Hud => GameUI.instnce;
    static int RoleId => RoleManager.instance!.cur_RoleId;
    static int ShoesId => RoleManager.instance!.Current?.shoesID ?? -1;

    static PropManager? Props
    {
        get
        {
            if (PropManager.instance is null) Log.d("wrong");
            return PropManager.instance;
        }
    }

    // Loading and the screens around a run.
    public void LoadSceneAsset() => LoadingUI.instance?.OnLoadComplete();
    public void ShowGameRunUI() => GameUI.Show();
    public bool PauseUIActiveSelf() => PauseUI.instance is { Owner.Active: true };
    public void ShowStartGameUI() => Hud?.is_PushStartFly = true;
    public void OnHurt() => Hud?.onHurt();
    public void playPathTween(SceneObject trans) => trans.Get<Path_tween>()?.startPathDuration(1);
    public SceneObject? GetSkill(string skillTag) => new("obj");

    public void ShowMainUI()
    {
        DemoSceneManager.Instance.CameraMoveFar();
        MainUI.Show(true);
    }

    // The role.
    public SceneObject? CreateRole() => GameModelHelper.MakeModel(ItemID.Role1, RoleId, isGame: true);
    public int GetRoleId() => RoleId - RoleManager.FirstRole;
    public bool IsMonkeyKing() => RoleId == (int)SpecialRoleID.MonkeyKing;
    public int GetCurLife() => GetCurLevel();
    public int GetCurLevel() => RoleManager.instance!.Current?.Level ?? 1;

    // The pet.
    public bool IsFairyHelmet() => Hud is { is_PetSkillShield: true };
    public bool IsSurrection() => PetSkills.OfCompanion().Contains(PetSkills.Revive);
    public bool IsChangeBody() => ItemManager.instance!.GetItem((int)SpecialRoleID.Horse).Level >= PetManager.instance!.horseChangeLevel;

    public bool InitFairy(LoadModelCallback callback)
    {
        var petId = PetManager.instance!.cur_PetId;
        if (petId <= 0 || ItemManager.instance!.GetItem(petId).Level < PetManager.m_PetEquipLevel) return false;
        if (GameModelHelper.MakeModel(ItemID.Pet1, petId) is not { } model) return false;
        callback(petId.ToString(), model);
        return true;
    }

    // The shoes.
    public bool IsShoesUnlock() => IsShoesUnlock(ShoesId);
    public bool IsShoesUnlock(int shoesId) => shoesId >= 0 && ItemManager.CountOf(shoesId) > 0;
    public bool IsCurShoesCanShowOnce() => !IsShoesUnlock() && ShoesManager.instance!.IsShoeCanShowOnce();
    public SceneObject? GenerateShoeEffect() => ShoesManager.instance!.GetShoesEffect(ShoesId);
    public void GetShoesShowTip() => Hud?.GetShoesShowTip();
    public void SetShoesShowAndHide(SceneObject obj, bool isShow) => obj.Get<RoleModelAnimationControl>()?.IsShowShoes(isShow);
    public string ShoesTransName() => "";
    public string ShoesTransNameOld() => "";

    // The tutorial.
    public bool IsGuide() => GameUI.is_Guide;
    public void SetIsGuideValue(bool isGuide) => GameUI.is_Guide = isGuide;
    public void GuideUIShow(Gesture gesture) => GuideUI.Show(gesture);
    public void GuideUIHide() => GuideUI.instance?.HidePage();
    public void GuideUISetData(int type, int targetPath) => GuideUI.instance?.SetData(type, targetPath);
    public void ShowMagnetHint() => Hud?.props.PlayMagnetAnim();
    public void ShowHelmetHint() => Hud?.props.PlayShieldAnim();
    public void StopHelmetHint() => Hud?.props.StopHelmetHint();

    // Power-ups. The HUD shows the bar of each that runs.
    public bool IsHelmet() => Props?.m_PropUseState is { isShield: true };
    public bool IsMagnet() => Props?.m_PropUseState is { isMagent: true };
    public bool IsDoubleCoin() => Props?.m_PropUseState is { isDoubleCoin: true };
    public bool IsPlaytimeDoubleCoin() => IsDoubleCoin();
    public void StartMagnet() => Props?.UseMagnet(isFree: true, showBuy: true);
    public void StartDoubleCoin() => Props?.UseDoubleCoin(isFree: true, showBuy: true);
    public void StartFlyer() => Props?.OnStartFly();
    public void DisableAll() => Props?.StopAll();

    public float GetPropTime(PropType type)
    {
        if (PropManager.instance is not { } props) return TimeWithoutManager;
        var isIdle = props.m_PropUseState is null or { isDoubleCoin: false, isStartFly: false, isFreeShield: false, isShield: false, isMagent: false };
        return type == PropType.DoubleCoin && isIdle ? 0 : props.GetPropTime(type);
    }

    public void GetProp(PropType type)
    {
        switch (type)
        {
            case PropType.Magnet: StartMagnet(); break;
            case PropType.DoubleCoin: StartDoubleCoin(); break;
            case PropType.StartFlyer: StartFlyer(); break;
            // A shield from the road uses one of the player's own.
            case PropType.Helmet: Props?.UseShield(isFree: false, showBuy: true); break;
        }
    }

    public void UseHelmetProp()
    {
        if (Hud is not { } hud) return;
        if (ItemManager.CountOf(ItemID.Shield) > 0 || GameUI.is_Guide) hud.props.OnClickShield();
        else Panels.Tip("请购买安全帽!");
    }

    public void DestroyHelmet() => PropManager.instance?.OnDestroyShield();

    // Boxes and puzzle pieces.
    public void LevelInit() => ItemDropMgr.LevelInit();
    public bool IsDropBox() => ItemDropMgr.IsDropBox();
    public void PlayBoxAni() => Hud?.pickups.PlayBoxAnim();
    public bool IsCreatePuzzle() =>
        JewelManager.instance is { } places && MobbleUIManager.Run.GetTotalMapCount() > places.roadsBeforePuzzle && Dice.Chance(places.puzzleChance);

    // Death and revival.
    public void ShowPreDieUI(bool isShowCount) => Death.Begin(isShowCount);
    public void ShowDieUI(bool isShowCount) => Death.OfferRevive(isShowCount);
    public void SetSingleSurvivalCount(int singleSurvivalCount) => Revives.instance!.singleSurvivalCount = singleSurvivalCount;
    public void AddSusuivalCount() => GameDataManager.addVal(G_DataType.Resurrect_Count, 1);
    public void ResumeGame() => GameUI.Resume();

    public void OnSusuivalSuccuss()
    {
        Revives.instance!.singleSurvivalCount++;
        AddSusuivalCount();
    }

    // Achievements.
    public void DefeatBoss() => AchievementManager.instance!.defeatBoss();
    public void KickAnimal() => AchievementManager.instance!.kickAnimal();

    // Competitions.
    public bool isJoinCompetition() => CompetitionUI.Is_JoinCompetition && RoleUI.instance?.CurrentModel == GAME_TYPE.EndLess;
    public bool IsCompetitionMode2() => CompetitionUI.Is_JoinCompetition;
    public void showLimitTime(float time) => Hud?.ShowCompetitionCountDown(time);

    // The winter party.
    public bool IsShowSnowMan() => WinterPartyManager.instance?.IsShowSnowMan() == true;
    public bool IsShowWater() => WinterPartyManager.instance?.IsShowWater() == true;
    public bool IsShowFertilize() => WinterPartyManager.instance?.IsShowFertilize() == true;
    public void PlayerGetSnowMan() => Hud?.pickups.PlayerGetSnowMan();
    public void PlayerGetWater() => Hud?.pickups.PlayerGetWater();
    public void PlayerGetFertilize() => Hud?.pickups.PlayerGetFertilize();

    // Gameplay reports these, and the meta-game has no use for them.
    public void CollectProp(PropType propType) { }
    public void PlayScoreAni() { }
    public void AddLotteryNum(int num) { }
    public void AttackObstacle(ItemType itemType) { }
    public void AddSlideObstacle() { }
    public void ScenePassed(int themeId) { }
    public void InitGameRunUIData() { }
    public void AddCurRoleLife() { }
    public void SetAwardDis(int awardDis) { }
    public void ResetPlayInfo() { }
    public void AddDeadNum() { }
    public void ShowPanelGuideUI() { }
    public void SetGameDistances() { }
    public void activtyActivity() { }
    public void GetHighScoreItem(int type) { }
    public void AddPlayerRedEnvelope(int count) { }
    public void SetShoesInGameId() { }
}
